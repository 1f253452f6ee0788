/*
 * Builds the display over the field for a match of two or four, and hands its parts to the battle,
 * the chat and the player panels. Furnish makes the panels first, since the chat takes its control
 * button from the first of them and the speech bubbles hang on them. Place 0 is the player's own
 * panel and, in a team, place 1 the mate's. A duel puts its panels in the corners with the clock
 * between; four stand in one row with the clock below. The finished sheet joins the screen last.
 */
namespace Torvane;

/// <summary>
/// The screen of a match: all players at its head, the clock between them, and below it what comes from the others. The field itself stays free.
/// </summary>
static class MatchDisplay
{
    const float Width = 268, SmallWidth = 169, High = 104, SmallHigh = 80;

    /// <param name="players">2 or 4.</param>
    public static void Furnish(UIGameplay screen, PvPGameManager battle, int players)
    {
        // Height of the chat panel, not of the attack notice. In a duel the own panel ends at 22 +
        // 104 = 126, which leaves a gap of 8.
        const float NoticeAt = -134;
        // HasMate and Mode.HasTeams are separate questions, and both are asked below. The cast
        // fails for a battle whose mode is not a MatchMode.
        var (isDuel, hasMate) = (players == 2, ((MatchMode)battle.Mode).HasMate);
        screen.Host.Transform.Find("Head").Host.SetActive(false);
        // Searched among inactive objects too, so that the bar is found before it is switched on.
        screen.Host.InChildren<BossHealthBar>(inactive: true).At(0, isDuel ? -142 : -176);
        var clock = new TimeController { isCountdown = true, mesh = new("5:00", isDuel ? 46 : 40, null, 150, 60) { Outline = 3 } };
        battle.timeController = clock;
        var chat = new InGameChatManager();
        // The order is by place, and the code below relies on it: index 0 for the own panel,
        // Skip(1) for the others.
        battle.playerInGames = [.. Enumerable.Range(0, players).Select(place => Panel(place, isDuel, hasMate))];
        // The chat's OnWake subscribes to this button, so it has to be set before the chat wakes.
        chat.controlButton = battle.playerInGames[0].Host.Get<Button>();
        var display = new Sheet("Match") { clock, chat, new NetworkStabilityMonitor() };
        if (isDuel)
        {
            display.Add(At(battle.playerInGames[0], 0, 14));
            display.Add(At(battle.playerInGames[1], 1, -14));
        }
        else
        {
            var row = new Row(6).Pin(0.5f, 1).At(0, -22);
            foreach (var panel in battle.playerInGames)
                row.Add(panel.Get<Element>());
            display.Add(row);
        }
        display.Add(clock.mesh.Pin(0.5f, 1).At(0, isDuel ? -10 : -106));
        display.Add(new IconButton("exit", battle.AskToLeave, 64).Pin(1, 0).At(-14, 14));
        display.Add(AttackNotice.Build(battle.notice = new()).Pin(1, 1).At(-14, isDuel ? -170 : -204)); // below the boss's health
        display.Add(new Label("", 120, Ink.Gold, 300, 150) { Outline = 5 }.Pin(0.5f, 1).At(0, -300).Out(out battle.countDown));
        display.Add(new Label("", 44, Ink.Gold, 680, 60) { Outline = 4 }.Pin(0.5f, 1).At(0, -250).Out(out battle.txtLead));
        display.Add(new Image("ui/pill", 460, 64) { new Label(Text(battle.Mode.HasTeams ? "txt_mate_flies_on" : "txt_waiting"), 26, Ink.Ice, 430, 50).Out(out battle.txtWait) }.Pin(0.5f, 1).At(0, -450).Hidden().Out(out battle.waitFinishMsg));
        // Left out only when there is a mate but the mode has no teams.
        if (!hasMate || battle.Mode.HasTeams)
            display.Add(VersusSign.Build().Out(out battle.vsAnimation));
        if (battle.Mode.HasTeams)
        {
            var ask = new SmallButton(Text("msg_revive_please"), chat.AskRevive, 400, "gold", "heart", 56);
            // A child of the waiting message, so it cannot be seen before that message is.
            battle.waitFinishMsg.Add(ask);
            battle.waitFinishMsg.Add(new UIRevivable { txt = battle.txtWait, revivable = ask });
        }
        var sign = new Icon("chat", 38) { TakesPresses = true }.Pin(1, 0).At(isDuel ? 2 : -54, isDuel ? -22 : -44); // a press on the own panel opens it
        // Sits on the own panel and not inside the chat's, so that it can be seen while that is
        // closed.
        sign.Add(new Badge(-1).Pin(1, 0).At(6, -6).Hidden().Out(out chat.panelNoti));
        sign.Add(new Label(BoosterButton.NameOf(InGameChatManager.OpeningKey), 18, Ink.Ice) { Outline = 2 }.Pin(0, 0.5f).At(-16, 0));
        battle.playerInGames[0].Host.Add(sign.Host);
        (chat.myChatMood, chat.optChatMoods) = (Bubble(battle.playerInGames[0], true, isDuel),
            [null, .. battle.playerInGames.Skip(1).Select(panel => Bubble(panel, false, isDuel))]);
        // Asked when a message is shown, so the words fit that moment; the default would count the
        // sender as alive.
        chat.myChatMood.isSenderDead = static () => Player.Instance is { IsDeath: true };
        if (battle.Mode.HasTeams)
        {
            display.Add(Sum(Ink.Cyan, out battle.waveTeamA).At(-130, -106));
            display.Add(Sum(Ink.Rival, out battle.waveTeamB).At(130, -106));
            // Place 1 is the mate. Without a teammate or his data the pattern does not match, and
            // he counts as alive.
            chat.optChatMoods[1].isSenderDead = () => battle.teammate?.playerData is { isDefeat: true };
        }
        // Also fills the chat's buttons and controlPanel, which its own methods use, so it comes
        // before the sheet joins the screen.
        display.Add(InGameChatManager.Build(chat, hasMate).Pin(0, 1).At(14, NoticeAt));
        screen.Host.Add(display);
        battle.display = display.Host;
    }

    static Element At(PVPPlayerInGame panel, float side, float x) => panel.Get<Element>().Pin(side, 1).At(x, -22);

    static ChatMood Bubble(PVPPlayerInGame panel, bool isMine, bool isDuel)
    {
        const float BelowClock = -162; // of four, the clock and the way out stand right below the panels
        var bubble = new ChatMood();
        var image = ChatMood.Build(bubble, isMine);
        // ChatMood.Build has placed it at -92, which a duel keeps; for four this moves it further
        // down.
        panel.Host.Add(isDuel ? image : image.At(0, BelowClock));
        return bubble;
    }

    static Label Sum(Color ink, out Label wave) => new Label("0", 50, ink, 110, 64) { Outline = 4 }.Pin(0.5f, 1).Out(out wave);

    /// <summary>
    /// Makes one panel and leaves it to the caller to place. Its root is the button, which holds
    /// the PVPPlayerInGame, so panel.Host leads back to that button.
    /// </summary>
    internal static PVPPlayerInGame Panel(int place, bool isDuel, bool isTeam)
    {
        // In a duel place 1 is a rival; in a team it is the mate, who gets the player's own
        // colour.
        var ink = place == 0 || isTeam && place == 1 ? Ink.Cyan : Ink.Rival;
        // The sign turns offsets away from the outer edge. The second panel of a duel is mirrored,
        // so its ship stands at -6 from the right instead of 6 from the left.
        var (side, inward) = isDuel && place == 1 ? (1, -1) : (0, 1);
        var align = side == 0 ? Align.Left : Align.Right;
        var (width, high, ship) = isDuel ? (Width, High, 82f) : (SmallWidth, SmallHigh, 56f);
        // In a duel the text ends at 94 + 134 = 228 of 268, and the wave leaves 134 - 84 = 50 for
        // its time.
        var (textAt, textWidth, waveWidth) = isDuel ? (94, 134, 84) : (62, 92, 56); // the wave's time has the rest
        const float BelowClock = -106; // it stands right below the own panel of four
        var panel = new PVPPlayerInGame { playerUI = new(), localPlayerPositionIndex = place };
        var lives = Enumerable.Range(0, isDuel ? 3 : 0).Select(static _ => new Icon("heart", 25)).ToArray(); // four have one life each
        panel.lifes = [.. lives.Select(static life => life.Host)];
        var hearts = new Column(2);
        foreach (var life in lives)
            hearts.Add(life);
        var button = new Button(width, high)
        {
            panel, panel.playerUI,
            new Image("ui/glass", width, high, ink.Fade(0.9f)).Out(out panel.frame),
            new Image("ui/glass", width, high, ink.Fade(0)) { Look = new() { Additive = 1 } }.Out(out panel.playerUI.flash),
            new Icon("wing", ship).Pin(side, 0.5f).At(4 * inward, 24).Hidden().Out(out panel.playerUI.imgSuper),
            new Image(IconConfig.GetShipSkinSprite(1, 0), ship, ship) { KeepAspect = true }.Pin(side, 0.5f).At(6 * inward, 4).Out(out panel.shipIcon),
            new Label(Text("txt_waiting"), isDuel ? 18 : 16, Ink.Ice, textWidth, 26, align) { Outline = 2, Rich = false, Capitals = true }.Pin(side, 1)
                .At(textAt * inward, -9).Out(out panel.nickname),
            new Label(Text("txt_match_wave", 0), isDuel ? 30 : 21, ink, waveWidth, 38, align) { Outline = 2.5f }.Pin(side, 0.5f)
                .At(textAt * inward, -2).Out(out panel.wave),
            new Label(Text("txt_match_time", 0), isDuel ? 19 : 13, Ink.Ice, textWidth - waveWidth, 26, Flip(align)) { Outline = 2 }.Pin(side, 0.5f)
                .At((textAt + waveWidth) * inward, isDuel ? -6 : -4).Out(out panel.waveTime),
            new ProgressBar(textWidth, 0, ink, isDuel ? 16 : 13).Pin(side, 0).At(textAt * inward, 9).Out(out panel.playerUI.progImmune),
            new ProgressBar(textWidth, 0, Ink.Danger, isDuel ? 16 : 13).Pin(side, 0).At(textAt * inward, 9).Hidden().Out(out panel.playerUI.progBreak),
            hearts.Pin(1 - side, 0.5f).At(-8 * inward, 1),
            new Icon("evolve", isDuel ? 26 : 20)
            {
                new Label("", isDuel ? 19 : 15, null, 30, 24) { Outline = 2.5f }.At((isDuel ? 13 : 10) * inward, -5).Out(out panel.evolved),
            }
                .Pin(side, 0).At(4 * inward, 4).Hidden().Out(out panel.imgEvolve),
            new Icon("crown", 42).Pin(side, 1).At(24 * inward, 20).Hidden().Out(out panel.crown),
            new Label("", isDuel ? 34 : 26, null, isDuel ? 240 : width, 44) { Outline = 3.5f }.Pin(0.5f, 0).At(0, isDuel || place > 0 ? -48 : BelowClock)
                .Out(out panel.playerUI.called),
            new ProgressBar(textWidth, 0, Ink.Gold, 8).Pin(side, 0).At(textAt * inward, 2).Hidden().Out(out panel.playerUI.progSkillCd),
            new Icon("shield", ship * 0.7f, Color.White.Fade(0)).At(0, 0).Out(out panel.playerUI.sign),
            new Icon("world", 20)
            {
                new Label("", 17, null, 70, 24, align) { Outline = 2 }.Pin(1 - side, 0.5f).At(74 * inward, 0).Out(out panel.playerUI.txtNetwork),
            }
                .Pin(side, 0).At(8 * inward, -26).Out(out panel.playerUI.imgNetwork),
            new Label("x0", 22, Ink.Gold, 60, 30) { Outline = 2 }.Pin(1 - side, 0).At(-30 * inward, 4).Hidden().Out(out panel.txtCountChickenItem),
        };
        _ = button.Named($"Player {place}");
        return panel;
    }

    /// <summary>
    /// Sets the wave's time against the far end of the text, while the wave itself keeps to the
    /// near one.
    /// </summary>
    static Align Flip(Align align) => align == Align.Left ? Align.Right : Align.Left;
}
