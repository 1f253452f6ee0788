/*
 * Sends a rival's or a mate's deeds into real battles and writes down what the player gets to see
 * of them. The two large tests walk through tables of matches and deeds, note for each deed
 * whether it hits, is blocked, helps or does nothing, and compare the account with a kept file.
 * The others follow the crown, the countdown, a revival and a flight together through single
 * matches. A deed is a change in the rival's record that takes effect once it is published, so the
 * record is put back between deeds.
 */
using Torvane.Tests;
using Torvane.TZScript;
using static Torvane.PvPPlayerData;

namespace Torvane;

// What comes of a rival's attacks, one after the other: in each kind of match, under each rule, and for each player.
public sealed partial class MatchResultTests
{
    /// <summary>
    /// Each entry only changes the record it is given; sending it is left to the caller. The last
    /// repeats the first, to show whether the same attack comes through again after others.
    /// </summary>
    static readonly (string Name, Action<PvPPlayerData> Send)[] attacks =
    [
        ("ship 2 in look 5", static rival => (rival.ownedShip, rival.shipSkill) = (2, 5)), ("ship 4 in look 5", static rival => (rival.ownedShip, rival.shipSkill) = (4, 5)),
        ("ship 3 in look 7", static rival => (rival.ownedShip, rival.shipSkill) = (3, 7)), ("a core item", static rival => (rival.ownedShip, rival.expertSkillPvP) = (5, 3)),
        ("wing 6", static rival => (rival.isSuperWingPVP, rival.wingPvP) = (true, 6)), ("wing 2", static rival => (rival.isSuperWingPVP, rival.wingPvP) = (true, 2)),
        ("drone 3", static rival => (rival.dronePvP, rival.skinDronePvP) = (3, 4)), ("drone 4", static rival => (rival.dronePvP, rival.skinDronePvP) = (4, 4)),
        ("bomb", static rival => rival.AddCustomEvent(CustomEventId.OnDFBombAttack, "3")), ("shield", static rival => rival.AddCustomEvent(CustomEventId.OnLAShieldAttack, "10")),
        ("corruption", static rival => rival.AddCustomEvent(CustomEventId.OnCorruptSuper, "10")), ("chicken", static rival => rival.AddCustomEvent(CustomEventId.OnTKWSuppActivate, "0")),
        ("present", static rival => rival.AddCustomEvent(CustomEventId.OnGWActivate, "18")), ("firework", static rival => rival.AddCustomEvent(CustomEventId.OnVWActivate, "")),
        ("arrow", static rival => rival.AddCustomEvent(CustomEventId.OnCVS4Activate, "")), ("clover", static rival => rival.AddCustomEvent(CustomEventId.OnCCS5Activate, "")),
        ("wormhole", static rival => rival.AddCustomEvent(CustomEventId.OnS15K3Attack, "{\"Level4-1\":[0,1]}")), ("ship 2 again", static rival => (rival.ownedShip, rival.shipSkill) = (2, 5)),
    ];

    static TrapManager Traps => TrapManager.instance;

    /// <summary>
    /// For each kind of match the attacks are sent twice within the same battle, because hits and
    /// blocks of the first time may change the answer to the second.
    /// </summary>
    [Fact]
    public void What_comes_of_each_attack_of_a_rival()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        ItemManager.SetPVPEnergy(500);
        game.Load(UIMultiplayer.Scene);
        game.Run(2);
        List<string> found = [];
        PvPGameConfig two = DuelKind.Two.Ask(PVPType.PvP1vs1), arena = null;
        // A rule of 0 means that none is set up, and a missing prepare that the battle is taken as
        // it is. The arena is entered with no config at all.
        foreach (var (name, config, rule, prepare) in new (string, PvPGameConfig, PvpMultiverseModeType, Action)[]
        {
            ("a duel", two, 0, null), ("four", DuelKind.Four.Ask(PVPType.PvP1vs3), 0, null), ("teams", DuelKind.Teams.Ask(PVPType.PvP2vs2), 0, null),
            ("the super league", DuelKind.Two.Ask(PVPType.PvP1vs1Super), 0, null), ("champions", DuelKind.Two.Ask(PVPType.PvP1vs1Champion), 0, null),
            ("friends", DuelKind.Two.Ask(PVPType.PvP1vs1, code: "Ann"), 0, null), ("the arena", arena, 0, null), ("together", DuelKind.Two.Ask(PVPType.PvPCoUp), 0, null),
            ("peace", two, PvpMultiverseModeType.NoAttack, null), ("attacks without end", two, PvpMultiverseModeType.Unlimited, null),
            ("a duel, weak", two, 0, static () => WKEncryptedData.SetInt("CombatPower", 200_000)), ("a duel, with nine hearts", two, 0, static () => Traps.trapAngelHeart.TotalHeart = 9),
            ("a duel, with a squad that keeps them off", two, 0, static () => Traps.squadImmune = true), ("a duel, with a shield against ships", two, 0, static () => Traps.trapCorruptAttack.Active()),
            ("champions, with a squad that keeps them off", DuelKind.Two.Ask(PVPType.PvP1vs1Champion), 0, static () => Traps.squadImmune = true),
            ("champions, with a shield against ships", DuelKind.Two.Ask(PVPType.PvP1vs1Champion), 0, static () => Traps.trapCorruptAttack.Active()),
        })
        {
            // Set in both places for each match, so the 200,000 of the weak duel does not reach
            // into the next one.
            WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = 300_000);
            // The rule has to be in force before the match is entered, and is taken back only
            // after it has been left.
            if (rule != 0)
                PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 600_000, modes = [(int)rule] });
            // He must outlive two rounds of 18 attacks at 3 seconds each, 108 seconds in all, so
            // he cannot die.
            Enter(config);
            (Player.Instance.canDie, Player.Instance.Host.Tag) = (false, ""); // it takes no pickups
            Run(12); // drones do not come at once
            // Comes after entering, because most of these reach for the traps of the running
            // battle.
            prepare?.Invoke();
            var first = Attack();
            found.Add($"In {name}: {string.Join(", ", first)}");
            // Only answers that did not occur in the first round are written; if there are none,
            // the line is left out.
            if (string.Join(", ", Attack().Except(first)) is { Length: > 0 } changed)
                found.Add($"    and again: {changed}");
            PvPGameFlowHandler.Instance.LeaveRoom(static () => Scenes.Load(UIMultiplayer.Scene));
            Run(1);
            if (rule != 0)
                PvpMultiverseManager.Init(new());
        }
        Kept.Check("Matches", "Attacks", found);
    }

    List<string> Attack()
    {
        var (battle, mine) = ((PvPGameManager)GameManager.Instance, PvPGameManager.localPlayerData);
        List<string> told = [];
        foreach (var (name, send) in attacks)
        {
            var record = rivals[0].Record;
            // The counters only tell how much has come so far, so they are read before and after a
            // deed and compared.
            var before = Answers();
            send(record);
            rivals[0].Publish();
            Run(0.3);
            // The notice is looked for soon after the sending, before the longer wait in which the
            // attack has time to arrive and the notice may be gone.
            var isTold = battle.notice.Host.ActiveSelf;
            Run(2.2);
            var now = Answers();
            // Written only while there are hearts, which keeps the account of the other matches
            // short.
            var hearts = Traps is { trapAngelHeart: { TotalHeart: > 0 } shield } ? $" ({shield.totalShield} shields, {shield.TotalHeart} hearts)" : "";
            // The strongest answer is named: a hit before a block, a block before a mere notice,
            // and a dash if nothing came.
            told.Add($"{name} {(now.Hit != before.Hit ? "hits" : now.Blocked != before.Blocked ? "is blocked" : isTold ? "comes" : "–")}{hearts}");
            (record.ownedShip, record.shipSkill, record.expertSkillPvP, record.isSuperWingPVP, record.dronePvP, record.skinDronePvP) = (1, 0, 0, false, 0, 0);
            // Back to the plain ship 1 and sent, so that the next deed is a change again, even if
            // it is the same ship.
            rivals[0].Publish();
            Run(0.5);
        }
        return told;

        (float Hit, float Blocked) Answers() => (mine.customEvents[(int)CustomEventId.OnAttacked], mine.customEvents[(int)CustomEventId.OnBlockAttack]);
    }

    /// <summary>Whose crown it is after each step, and what is called out.</summary>
    [Theory]
    [InlineData("Duel", "I 2, Ann 3, I 3, I 5, Ann 7", "I, Ann Ann leads, I You lead!, I, Ann Ann leads")]
    [InlineData("Duel of four", "I 2, Ann 3, Cid 4, Cid leaves, I 6, Bob 7", "I, Ann Ann leads, Cid Cid leads, Ann Ann leads, I You lead!, Bob Bob leads")]
    [InlineData("Duel of teams", "I 4, Ann 3, Bob 3, Cid 4, Ann 7, Cid leaves", "I+Cid, I+Cid, Bob+Ann Red Team leads, I+Cid You lead!, Bob+Ann Red Team leads, Bob+Ann")]
    public void The_crown_goes_where_the_lead_goes(string kind, string course, string expected)
    {
        Meet(kind);
        Run(10); // at first nobody is called out
        var battle = (PvPGameManager)GameManager.Instance;
        List<string> told = [];
        foreach (var step in course.Split(", "))
        {
            // Emptied before each step, so that an old call is not taken for a new one: "I 4" in a
            // team match gives just "I+Cid".
            battle.txtLead.Text = "";
            Do(step);
            Run(4);
            // Names all panels that wear a crown, since in teams both mates wear it; place 0 is
            // the player himself.
            told.Add($"{string.Join('+', battle.playerInGames.Where(static panel => panel.crown.Host.ActiveSelf).Select(static panel => panel.Position == 0 ? "I" : panel.playerData?.name ?? "nobody"))} {battle.txtLead.Text}".Trim());
        }
        Assert.Equal(expected, string.Join(", ", told));
    }

    /// <summary>The last seconds of a match and those after a leader's fall share a place; whichever is there first keeps it.</summary>
    [Theory]
    [InlineData(1, "Ann 5", 30, 1), InlineData(1, "Ann falls first", 44, 0), InlineData(250, "Ann falls first", 44, 0), InlineData(280, "Ann falls first", 15, 1)]
    public void The_count_runs_down_to_the_end(int after, string step, int first, int last)
    {
        Meet("Duel");
        // The player reaches wave 4 and Ann wave 5 first, so that she is the leader when she
        // falls.
        Do("I 4");
        Do("Ann 5");
        Run(after);
        Do(step);
        // The empty text at the start gives the loop something to compare with, and is skipped in
        // the end.
        List<string> counts = [""];
        Until(() =>
        {
            // The text is looked at again and again but noted only when it changes, so each number
            // stands once.
            if (((PvPGameManager)GameManager.Instance).countDown.Text is var count && count != counts[^1])
                counts.Add(count);
            return UIGameplay.instance.dialogWin.Active || UIGameplay.instance.dialogLose.Active;
        }, 310);
        // For 44 and 0 this expects 44, 43 and so on down to 0, then an empty text. A fall after
        // 250 seconds keeps its own count to 0 although the clock's last 30 seconds begin
        // meanwhile; after 280 the clock is there first and runs from 15 to 1.
        Assert.Equal([.. Enumerable.Range(last, first - last + 1).Reverse().Select(static count => $"{count}"), ""], counts.Skip(1));
    }

    [Fact]
    public void Who_has_fallen_asks_his_mate_who_brings_him_back_once()
    {
        Meet("Duel of teams");
        var battle = (PvPGameManager)GameManager.Instance;
        // The second place in the match's list is his mate; which of the rivals that is depends on
        // how the teams were drawn.
        var mate = rivals.Find(static rival => rival.Record.name == Match.mCachedPlayerDatas[1].name);
        Do("I 4");
        mate.Record.bSupport = 0;
        mate.Publish();
        Run(1);
        // After the first fall he may ask and is brought back; after the second he still waits for
        // his mate but has nothing to ask with.
        for (var fall = 1; fall <= 2; fall++)
        {
            Do("I fall");
            Run(3);
            var ask = battle.waitFinishMsg.InChildren<UIRevivable>(inactive: true).revivable;
            Assert.Equal((true, fall == 1), (battle.waitFinishMsg.Active, ask.Host.Active));
            if (fall == 2)
                break;
            ask.Click();
            Run(0.5);
            Assert.Equal((ChatMood.RevivePlease, true), (Player().chatCode, Player().isDefeat));
            (PvPGameManager.localPlayerData.ownedShip, PvPGameManager.localPlayerData.shipSkill) = (2, 5);
            mate.Record.bSupport = -1;
            // The mate's answer is an event in his record, and it is this that must lift the
            // defeat and close the waiting message.
            mate.Record.AddCustomEvent(CustomEventId.OnCBSuppActivate, "1");
            mate.Publish();
            Run(3);
            Assert.Equal((false, false, false), (Torvane.Player.Instance.IsDeath, Player().isDefeat, battle.waitFinishMsg.Active));
            Assert.True(Traps.pvpTrapCtrls[0].skillTargetTime > 0); // his ship attacks again
        }

        // Reads the player's record as it has arrived at the mate, so it proves that the state was
        // sent and not merely set on his own side.
        PvPPlayerData Player() => PvPPlayerData.Parse(mate.Link.Others.Find(static other => other.Id == Match.LocalPlayer.id).Get<Dictionary<string, object>>(PvPConst.KEY_PLAYER_DATA));
    }

    [Fact]
    public void Who_flies_together_sees_the_other_until_he_falls()
    {
        Meet("Duel together");
        var (mate, ship) = (rivals[0], Scenes.Find<CoUpCharacter>());
        // Two places far apart show that the ship follows each message and does not just happen to
        // stand there.
        foreach (var place in new Vector2[] { new(-2, 1), new(3, -4) })
        {
            mate.Link.Raise(CoUpCharacter.Moved, new[] { place.X, place.Y });
            Run(2);
            Assert.InRange(Vector2.Distance(place, ship.Transform.Position), 0, 0.1f);
            // His shots must start from where he is now, so one is looked for in line with the new
            // place.
            Assert.Contains(Scenes.FindAll<BulletController>(), shot => shot.Running && MathF.Abs(shot.Transform.Position.X - place.X) < 0.1f);
        }
        // The paths of the pictures stand for the look of the ship, so another ship shows as
        // another text.
        string Look() => string.Join(' ', ship.Host.AllInChildren<SpriteRenderer>().Select(static sprite => sprite.Picture?.Path));
        var before = Look();
        mate.Record.ownedShip = 5;
        mate.Publish();
        Run(0.5);
        Assert.NotEqual(before, Look());
        Do("Ann falls");
        Run(1);
        Assert.Null(Scenes.Find<CoUpCharacter>());
        Assert.False(DialogConfirm.hasInstance); // he flies on
        Do("I fall");
        Assert.True(Until(static () => DialogConfirm.hasInstance, 5));
    }

    /// <summary>What the player sees of all that his mate does, the second time as well.</summary>
    [Fact]
    public void What_a_mate_does_is_help_or_nothing()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = 300_000);
        game.Load(UIMultiplayer.Scene);
        game.Run(2);
        Enter(DuelKind.Teams.Ask(PVPType.PvP2vs2));
        (Player.Instance.canDie, Player.Instance.Host.Tag) = (false, "");
        Run(12); // drones do not come at once
        var mate = rivals.Find(static rival => rival.Record.name == Match.mCachedPlayerDatas[1].name);
        // Each kind of event is sent with the parameter "1"; three of the rival's attacks and two
        // more ships are added, to see what they do when they come from a mate.
        var deeds = Enum.GetValues<CustomEventId>().Select(static sent => ($"{sent}", (Action<PvPPlayerData>)(mate => mate.AddCustomEvent(sent, "1"))))
            .Concat(attacks.Where(static attack => attack.Name is "wing 6" or "drone 4" or "ship 2 in look 5"))
            .Append(("ship 9 in look 5", static mate => (mate.ownedShip, mate.shipSkill) = (9, 5))).Append(("ship 10 in look 5", static mate => (mate.ownedShip, mate.shipSkill) = (10, 5)));
        List<string> found = [];
        foreach (var (name, deed) in deeds)
            found.Add($"{name}: {See(deed)}, {See(deed)}");
        Kept.Check("Matches", "Mates", found);

        string See(Action<PvPPlayerData> deed)
        {
            const double Seen = 2.5, Longest = 20;
            HashSet<string> seen = [];
            var record = mate.Record;
            deed(record);
            mate.Publish();
            // The condition is never true, so the full time is watched and even what shows only
            // briefly is gathered.
            Until(() =>
            {
                seen.UnionWith(Comes());
                return false;
            }, Seen);
            (record.ownedShip, record.shipSkill, record.isSuperWingPVP, record.dronePvP, record.skinDronePvP) = (1, 0, false, 0, 0);
            mate.Publish();
            // Waits until nothing is to be seen any more, 20 seconds at the longest, or the rest
            // of this deed would be counted for the next.
            Until(static () => !Comes().Any(), Longest);
            return seen.Count == 0 ? "–" : string.Join(" and ", seen);
        }

        static IEnumerable<string> Comes()
        {
            // Only shots in flight count, so those lying unused do not pass for gifts.
            var gifts = Scenes.FindAll<EBull>().FindAll(static shot => shot.Running);
            return from one in new[]
                   {
                       ("hearts", gifts.Exists(static shot => shot.isSupHeartBull)), ("shields", gifts.Exists(static shot => shot.isGainShieldBull)),
                       ("super power", PlayerController.Instance.super), ("a ring", Player.Instance.ship10ShieldBuff.Host.Active),
                       ("an attack", ((PvPGameManager)GameManager.Instance).notice.Host.ActiveSelf),
                   }
                   where one.Item2
                   select one.Item1;
        }
    }
}
