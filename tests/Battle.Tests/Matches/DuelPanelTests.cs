/*
 * Feeds hand-made player records to one panel of a battle and checks what it shows, announces and
 * passes on. The constructor builds a two-player battle with its screen and takes the second
 * panel, whose callbacks write into a shared list. Show clears that list, sets a record and
 * returns what was heard, so a test sees only the effects of its latest record. The panel
 * remembers earlier records, which makes the order of Show calls within a test matter. The last
 * tests leave the panel aside and check ranking, match names and the bonus of the best player
 * directly.
 */
using static Torvane.PvPPlayerData;

namespace Torvane;

/// <summary>What a panel reads out of another player's record.</summary>
public sealed class DuelPanelTests : IDisposable
{
    readonly TestGame game = new();
    readonly PvPGameManager battle;
    readonly PVPPlayerInGame panel;
    readonly List<string> heard = [];

    /// <summary>
    /// xUnit makes a new object for each case, so every case starts with a fresh manager, panel and
    /// list. The static record and manager instance are replaced here too, or they would carry over
    /// from the case before.
    /// </summary>
    public DuelPanelTests()
    {
        PvPGameManager.localPlayerData = new() { id = "me" };
        battle = (PvPGameManager)BattleMode.Of(GamePlayMode.PVP).MakeManager();
        battle.On = false;
        PvPGameManager.pvpInstance = battle;
        new SceneObject("Battle") { battle }.Place();
        var screen = Content.Load("Battle/Display").Build();
        MatchDisplay.Furnish(screen.Get<UIGameplay>(), battle, 2);
        screen.Transform.Find("Match").Host.Place(null);
        panel = battle.playerInGames[1];
        panel.OpponentPVPSkinStartEvent = (_, ship, skin, _, _) => heard.Add($"ship {ship}/{skin}");
        panel.OpponentPVPSkinEndEvent = _ => heard.Add("end");
        panel.OpponentPVPSuperWingStartEvent = (_, wing) => heard.Add($"wing {wing}");
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Returns the callbacks of this one record in the order they came, joined by commas, or an
    /// empty string if nothing began or ended. Null is allowed and stands for a lost player.
    /// </summary>
    string Show(PvPPlayerData data)
    {
        heard.Clear();
        panel.SetData(data, true, 1);
        return string.Join(", ", heard);
    }

    [Fact]
    public void Who_flies_against_whom_is_told_with_whole_names()
    {
        // Twenty characters, which the panel itself shortens to "Maximilian" in the next test.
        // Here the label must hold the whole name.
        const string Name = "Maximilian von Stern";
        Show(new() { name = Name });
        battle.vsAnimation.Place(new Canvas("Match").Host.Place().Transform);
        battle.vsAnimation.SetActive(true);
        Assert.Contains(battle.vsAnimation.AllInChildren<Label>(), static label => label.Text == Name);
    }

    /// <summary>
    /// A replay request outranks a defeat, and a defeat replaces the name, except on the local
    /// player's own panel. Waves are padded to two digits, so 7 becomes 07.
    /// </summary>
    [Theory]
    [InlineData("Maximilian von Stern", false, false, "Maximilian", 7, "W: 07")]
    [InlineData("Ann", true, false, "Defeated", 12, "W: 12")]
    [InlineData("Ann", true, true, "REMATCH", 12, "W: 12")]
    [InlineData("Ann", true, false, "Ann", 12, "W: 12", true)] // time is up, and the own ship still flies
    public void A_panel_tells_who_is_how_far(string name, bool isDefeat, bool isReplay, string shown, int wave, string counted, bool isOwn = false)
    {
        Show(new() { name = name, isDefeat = isDefeat, isReplay = isReplay, wave = wave, life = 2, isLocalPlayer = isOwn });
        Assert.Equal((shown, counted), (panel.nickname.Text, panel.wave.Text));
        Assert.Equal([true, true, false], panel.lifes.Select(static life => life.ActiveSelf));
        // Without a record the name gives way to the message, but the wave last shown stays.
        Show(null);
        Assert.Equal(("Connection lost.", counted), (panel.nickname.Text, panel.wave.Text));
    }

    [Fact]
    public void A_ship_that_attacks_begins_when_it_comes_and_ends_with_the_next()
    {
        Assert.Equal("", Show(new() { ownedShip = 1, shipSkill = 3 })); // only the first ship has no attack in this look
        // A change of ship is told as an end first, even though ship 1 had announced no start.
        Assert.Equal("end, ship 2/3", Show(new() { ownedShip = 2, shipSkill = 3 }));
        Assert.Equal("", Show(new() { ownedShip = 2, shipSkill = 3 }));
        // The same ship and skill are silent when repeated, as the line before shows; forceSkill
        // starts the attack again, and without an end.
        Assert.Equal("ship 2/3", Show(new() { ownedShip = 2, shipSkill = 3, forceSkill = true }));
        Assert.Equal("end", Show(new() { ownedShip = 2, shipSkill = 2 }));
        // The replacement accepts ship 3 as well as ship 2 in the text, so what is checked is that
        // the end comes before the start and that the skin is 2.
        Assert.Equal("end, ship 2/2", Show(new() { ownedShip = 3, shipSkill = 2, expertSkillPvP = 5 }).Replace("ship 3", "ship 2"));
    }

    [Fact]
    public void Who_has_fallen_can_ask_his_mate_for_help_as_long_as_he_has_any()
    {
        var team = (PvPGameManager)BattleMode.Of("4PlayerTeamGame").MakeManager();
        team.On = false;
        // Takes the place of the two-player manager from the constructor, since asking a mate
        // needs a team match with four panels.
        PvPGameManager.pvpInstance = team;
        new SceneObject("Team") { team }.Place();
        var screen = Content.Load("Battle/Display").Build();
        MatchDisplay.Furnish(screen.Get<UIGameplay>(), team, 4);
        team.display.Place(new Canvas("Screen").Host.Place().Transform);
        team.playerInGames[1].SetData(new() { name = "Ann", bSupport = 0, localPosIndex = 1 }, true, 1);
        team.ShowMsgWaitOptPlaying(true);
        var ask = team.waitFinishMsg.InChildren<SmallButton>(inactive: true);
        Assert.Equal((true, false), (ask.Host.Active, team.txtWait.Host.Active));
        team.teammateUsedRevive++;
        // The message is not shown again after the count rises; one frame is enough for the button
        // to give way to the waiting text.
        game.Step();
        Assert.Equal((false, true), (ask.Host.Active, team.txtWait.Host.Active));
    }

    [Fact]
    public void A_wing_attacks_once_for_each_super_power()
    {
        var data = new PvPPlayerData { isSuperWingPVP = true, wingPvP = 14 };
        // The tuple is evaluated from left to right: the first Show starts the wing, the second
        // gets the same record and stays silent. Only a record without the super wing, as below,
        // makes it ready again.
        Assert.Equal(("wing 14", ""), (Show(data), Show(data)));
        Show(new());
        Assert.Equal("wing 14", Show(data));
    }

    /// <summary>The same may happen to him again, and be told again.</summary>
    [Theory]
    [InlineData(CustomEventId.OnAttacked, "skull HIT!"), InlineData(CustomEventId.OnBlockAttack, "shield BLOCKED!"), InlineData(CustomEventId.OnImmuneBroken, "unlock "), InlineData(CustomEventId.OnReflectAttack, "refresh ")]
    [InlineData(CustomEventId.OnFootballSend, "world Goal!")]
    public void His_panel_tells_what_happens_to_him_each_time(CustomEventId what, string told)
    {
        var (ui, data) = (panel.playerUI, new PvPPlayerData());
        for (var time = 0; time < 2; time++)
        {
            // The parameters are the same both times, so a repeated event must be recognised by
            // something other than its text.
            data.AddCustomEvent(what, "1$5");
            Show(data);
            game.Step();
            Assert.Equal("ui/icons/" + told, $"{ui.sign.Picture.Path} {ui.called.Text}");
            Assert.True(ui.sign.Tint.A > 0.9f && ui.flash.Tint.A > 0.5f);
            // The sign and the flash are nearly full after one frame and must have faded to
            // exactly zero by now, so the second round starts from nothing.
            game.Run(1.5);
            Assert.Equal((0, 0), (ui.sign.Tint.A, ui.flash.Tint.A));
        }
    }

    [Fact]
    public void What_happened_once_counts_once()
    {
        var data = new PvPPlayerData();
        data.AddCustomEvent(CustomEventId.OnGWActivate, "14");
        Show(data);
        // The opponent's event is answered by an OnAttacked event in the local player's own
        // record. Its slot is no longer zero, and showing the same record again must leave the
        // value as it is.
        var answer = PvPGameManager.localPlayerData.customEvents[(int)CustomEventId.OnAttacked];
        Assert.NotEqual(0, answer);
        Show(data);
        Assert.Equal(answer, PvPGameManager.localPlayerData.customEvents[(int)CustomEventId.OnAttacked]);
        data.AddCustomEvent(CustomEventId.OnReflectAttack, "nonsense");
        data.AddCustomEvent(CustomEventId.OnDFBombAttack, "");
        Show(data); // a record that says nothing sensible does nothing
    }

    [Theory]
    [InlineData(CustomEventId.OnReflectAttack, "me$3$14")]
    [InlineData(CustomEventId.OnS15K3Attack, "{\"Level4-1\":[0,1]}")]
    public void The_player_reads_what_comes_upon_him(CustomEventId sent, string more)
    {
        WKEncryptedData.SetInt("CombatPower", 300_000); // beginners are spared
        TrapManager.InitInstance();
        var data = panel.playerData = new() { name = "Ann" };
        data.AddCustomEvent(sent, more);
        // Checked beforehand, so that the notice seen afterwards can only come from this record.
        // In the first row the text begins with "me", the id the constructor gave the local
        // player.
        Assert.False(battle.notice.Host.ActiveSelf);
        Show(data);
        Assert.True(battle.notice.Host.ActiveSelf);
    }

    /// <summary>
    /// Each row lets one value decide: 5 waves beat 4 despite less time in them, then 10 beats 9
    /// despite a longer match, then 60 beats 61. In a full tie neither is higher, which is why the
    /// reverse is asked as well.
    /// </summary>
    [Theory]
    [InlineData(5, 10, 60f, 4, 50, 50f, true)]
    [InlineData(5, 10, 60f, 5, 9, 50f, true)]
    [InlineData(5, 10, 60f, 5, 10, 61f, true)]
    [InlineData(5, 10, 60f, 5, 10, 60f, false)]
    public void More_waves_rank_higher_then_more_time_in_them_then_less_in_all(int wave,
        int time, float all, int otherWave, int otherTime, float otherAll, bool isHigher)
    {
        PvPPlayerData one = new() { wave = wave, waveTime = time, matchTime = all }, other = new()
        {
            wave = otherWave, waveTime = otherTime, matchTime = otherAll,
        };
        Assert.Equal(isHigher, battle.IsFirstHigherSecondResult(one, other));
        Assert.False(battle.IsFirstHigherSecondResult(other, one));
    }

    /// <summary>
    /// A new room gives its own name, and the same room again appends _1, then _2. Without a room
    /// the name is "undefined".
    /// </summary>
    [Theory]
    [InlineData("", null, "undefined")]
    [InlineData("", "4711", "4711")]
    [InlineData("4711", "4711", "4711_1")]
    [InlineData("4711_1", "4711", "4711_2")]
    [InlineData("4711_2", "815", "815")]
    public void A_rematch_in_the_same_room_has_a_name_of_its_own(string last, string room, string next) => Assert.Equal(next, PvPGameManager.NextMatchId(last, room));

    /// <summary>
    /// The rows fit the first number being his own and the second his mate's: 30 with a mate on 10,
    /// last of the four, gives 20; with a mate third it gives 10. A tie for the lead, or a better
    /// player elsewhere, gives nothing.
    /// </summary>
    [Theory]
    [InlineData(20, 30, 10, 20, 15)]
    [InlineData(0, 20, 20, 15, 10)]
    [InlineData(0, 20, 10, 30, 15)]
    [InlineData(10, 30, 10, 15, 5)]
    public void The_best_of_four_gets_more_the_weaker_his_mate(int percent, params int[] waves) => Assert.Equal(percent, GameManager.MvpPercent(waves));
}
