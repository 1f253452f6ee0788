/*
 * Plays whole survival matches against a local service and checks how they start, end and pay. The
 * constructor ties the machine's clock to the field now and the web to LocalWorld.Answer; Until
 * then moves clock and game together, frame by frame. A typical test sets energy and the kind of
 * match, joins through SurvivalHomeManager, waits for the room and the battle, brings about an end
 * and reads SurvivalGameManager.Result or the result page. Energy and kind must be set before
 * joining. Adding to now without running frames stands for a machine that sleeps.
 */
using static Torvane.Localization.GameText;

namespace Torvane;

public sealed partial class SurvivalBattleTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The one source of time for a test. It begins at noon, far from midnight, so a match stays
    /// within its day unless a test moves it.
    /// </summary>
    DateTime now = new(2026, 12, 28, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// The field has already made the game when this body runs, so clock and service are put in
    /// place after it and before any step of the test. xUnit makes a new instance for each case,
    /// which brings the time back to the same noon.
    /// </summary>
    public SurvivalBattleTests()
    {
        // The start is kept aside, since elapsed seconds are counted from it while now moves on. A
        // jump of 600 seconds is thus seen at once both in the time of day and in the elapsed
        // time.
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
    }

    public void Dispose() => game.Dispose();

    /// <summary>The world's time goes with the game's.</summary>
    bool Until(Func<bool> condition, int seconds)
    {
        // Sixty frames make a second, and the condition is asked before each of them. One that
        // never holds is the way to let time pass: Until(static () => false, 2) runs 120 frames.
        for (var frame = 0; frame < seconds * 60 && !condition(); frame++)
        {
            now = now.AddSeconds(1 / 60d);
            game.Step();
        }
        // Asked once more, so a condition met by the very last frame counts. One that has ended
        // the loop is therefore asked twice in a row, and a condition that also changes something
        // must bear that.
        return condition();
    }

    /// <summary>
    /// Follows one lost match from joining to the result page, alone and in a squad. What is set up
    /// before joining is there to be checked later: the evolved ship must start unevolved, the free
    /// play must be used up, and the saved endless run must still be waiting at the end.
    /// </summary>
    [Theory]
    [InlineData(PvPSurvivalType.Survival100), InlineData(PvPSurvivalType.SurvivalSquad)]
    public void From_the_door_to_the_result(PvPSurvivalType type)
    {
        ItemManager.SetShipUnlockEvolve(1, 2);
        ItemManager.SetPVPEnergy(50);
        WKEncryptedData.SetInt("SaveGameNew", 1); // an endless run waits to be continued
        GAMESTATE.survivalSetting.type = type;
        GameContext.Instance.videoFreePlay = true; // this match, and no other
        // Read before joining, since the join itself takes the price.
        var energy = ItemManager.GetPVPEnergy();
        if (type == PvPSurvivalType.SurvivalSquad)
            SurvivalHomeManager.SendQuickJoinSquad();
        else
            SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null, 90));
        Assert.Equal(energy - ItemManager.costEnergyPVP, ItemManager.GetPVPEnergy());
        Assert.Equal((0, 1, false), (ItemManager.evolveLevel[0], SurvivalJoinCost.MatchCount, GameContext.Instance.videoFreePlay));
        var battle = (SurvivalGameManager)GameManager.Instance;
        // The first pickup shows that the drop has begun. One more second lets the rest of it come
        // before exactly three are counted.
        Assert.True(Until(() => battle.GetSurvivalItemManager.itemList.Count > 0, 20));
        Until(static () => false, 1);
        Assert.Equal(3, battle.GetSurvivalItemManager.itemList.Count);
        Assert.Contains(battle.GetSurvivalItemManager.itemList, static pickup => pickup.item.type is SurvivalItem.Ship or SurvivalItem.Skin
            or SurvivalItem.Drone or SurvivalItem.DroneSkin1 or SurvivalItem.Super or SurvivalItem.Bomb or SurvivalItem.Shield);
        game.PressBack();
        Assert.True(DialogConfirm.hasInstance); // it is answered by what happens
        battle.Mode.LoseShip(battle);
        // Alone, losing the ship ends the match. In a squad the result page must stay away for two
        // seconds, and the player has to confirm that he leaves before it comes.
        if (type == PvPSurvivalType.SurvivalSquad)
        {
            Assert.False(Until(() => battle.uiLose.ActiveSelf, 2)); // his mates fly on
            game.PressBack(); // the question is still there
            game.Settle();
            game.PressBack();
            game.Settle();
            game.Press(DialogConfirm.Instance.YesButton);
        }
        // Written as a failure with a text instead of a plain assertion, so that a battle that
        // hangs tells in which state it does.
        if (!Until(() => battle.uiLose.ActiveSelf, 10))
            Assert.Fail($"{GameManager.state} {battle.checkDelay} {battle.checkGameOver} {battle.Host.Active} {SurvivalGameManager.Result}");
        // The question about leaving must go by itself when the result is there; nobody answers it
        // in a match flown alone.
        Assert.True(Until(static () => !DialogConfirm.hasInstance, 1));
        Assert.True(battle.timeController.timebonus > 0);
        Assert.Equal(battle.timeController.timebonus.ToStringMMSS(), battle.uiLose.InChildren<UISurvialEndgame>().txtTime.Text);
        var result = SurvivalGameManager.Result;
        // Alone, the place follows from those still flying: with 60 alive he is 61st. A squad's
        // place is kept by the manager.
        var place = type == PvPSurvivalType.SurvivalSquad ? SurvivalManager.instance.SquadRank : SurvivalManager.instance.room.alive + 1;
        Assert.Equal((false, place), (result.IsWin, result.Rank));
        Assert.Equal(1, WKEncryptedData.GetInt("SaveGameNew"));
        Assert.False(MatchLedger.LoseOpen());
    }

    /// <summary>
    /// Each row names an end and the full text the result page must show for it. "is slow" has no
    /// branch of its own: the player just stays in wave 1 until the room puts him out. "flies on"
    /// is held at wave 20 until all others are gone.
    /// </summary>
    [Theory]
    [InlineData(PvPSurvivalType.Survival100, "falls", "DEFEAT: 1 vs 100, WAVE 1 · Your ship has fallen.")]
    [InlineData(PvPSurvivalType.Survival100, "is struck", "DEFEAT: 1 vs 100, WAVE 1 · Somebody brought you down.")]
    [InlineData(PvPSurvivalType.Survival100, "is slow", "DEFEAT: 1 vs 100, WAVE 1 · You were too slow.")]
    [InlineData(PvPSurvivalType.Survival100, "leaves", "DEFEAT: 1 vs 100, WAVE 1")]
    [InlineData(PvPSurvivalType.Survival100, "flies on", "VICTORY: You are the last one flying!, WAVE 20")]
    [InlineData(PvPSurvivalType.SurvivalSquad, "flies on", "VICTORY: Your squad is the last one flying!, WAVE 20")]
    public void The_result_tells_what_has_happened(PvPSurvivalType type, string end, string told)
    {
        // The rows spell this number out in "WAVE 20", so both must change together.
        const int Wave = 20;
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = type;
        if (type == PvPSurvivalType.SurvivalSquad)
            SurvivalHomeManager.SendQuickJoinSquad();
        else
            SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 90));
        GAMESTATE.miniEventInfor = [new() { enable = true, type = MiniEvent.PVP_CHAMPION }];
        var battle = (SurvivalGameManager)GameManager.Instance;
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true);
        // The trap comes before the ship is lost, because the result names whoever struck last.
        // Without it the same fall reads "Your ship has fallen."
        if (end == "is struck")
            SurvivalManager.instance.OnPlayerGetTrap(new() { id = "x", name = "Somebody", trapId = 1 });
        // Leaving goes through the question and its yes. The state must have changed to
        // LoseSurvival before the ship is lost below, or the result would tell of a fall.
        if (end == "leaves")
        {
            battle.LeaveTeam();
            game.Settle();
            DialogConfirm.Instance.OnClickYes();
            Assert.True(Until(static () => GameManager.state == GameManager.State.LoseSurvival, 2));
        }
        if (end is "falls" or "is struck" or "leaves") // who has left is still under fire while the room answers
            battle.Mode.LoseShip(battle);
        // Gathers what the feed of the fallen shows. last holds one text for each of its two
        // lines, so a text that stands for many frames is added once, when it appears.
        var (feed, fallen, last) = (Scenes.Find<SurvivalFeed>(), new List<string>(), new string[2]);
        // The wait does work on each frame, too: it holds the wave and reads the feed. The 450
        // seconds leave room for a whole match to run out.
        Assert.True(Until(() =>
        {
            if (end == "flies on")
                LevelManager.Instance.coutWave = Wave;
            for (var line = 0; line < last.Length; line++)
                if (feed.lines[line].Text is { Length: > 0 } text && text != last[line])
                    fallen.Add(last[line] = text);
            return battle.uiLose.ActiveSelf || battle.uiWin.ActiveSelf;
        }, 450));
        Until(static () => false, 2);
        var result = (battle.uiWin.ActiveSelf ? battle.uiWin : battle.uiLose).InChildren<UISurvialEndgame>();
        Assert.Equal(told, $"{result.frame.title.Text}: {result.txtHead.Text}, {result.txtBelow.Text}");
        // Nobody may be told as fallen twice. A text that moved from one line to the other would
        // also be added again and fail here.
        Assert.Distinct(fallen);
        if (end == "is struck")
            Assert.Equal("Somebody", SurvivalManager.instance.room.Players.First(SurvivalManager.IsMe).kN);
        // Of 100 in the room, one who flies alone has beaten 99, and a squad of four has beaten
        // 96.
        if (end == "flies on")
            Assert.Equal(type == PvPSurvivalType.SurvivalSquad ? 96 : 99, ItemManager.GetOPDefeatedSurvival()); // nobody beats his own mates
        game.Press(result.btnOn);
        Assert.True(Until(static () => UISurvivalPlayCost.hasInstance, 10));
    }

    /// <summary>The service refuses what comes after so many answers.</summary>
    [Fact]
    public void Each_way_into_a_room_can_be_tried_again_once_it_has_failed()
    {
        // Counts down with each request. At 1 the first request is answered and the second gets a
        // 500; at 0 the first is already refused; int.MaxValue is as good as no limit.
        var answers = 0;
        Web.Server = request => answers-- > 0 ? LocalWorld.Answer(request) : new(500, "");
        ItemManager.SetPVPEnergy(100);
        game.Load(UIMultiplayer.Scene);
        Until(static () => false, 1);
        // Every way in is paired with the scene it must reach. The last one reads the squad's id
        // only when it is called, after the way before it has created a squad, so these two must
        // keep their order.
        foreach (var (type, scene, join) in new (PvPSurvivalType, string, Action)[]
        {
            (PvPSurvivalType.Survival100, "SurvivalRoom", SurvivalHomeManager.SendJoinCmd), (PvPSurvivalType.SurvivalSquad, "SurvivalSquadRoom", SurvivalHomeManager.SendQuickJoinSquad),
            (PvPSurvivalType.SurvivalSquad, "SurvivalSquadLobby", SurvivalHomeManager.SendCreateSquad),
            (PvPSurvivalType.SurvivalSquad, "SurvivalSquadLobby", static () => SurvivalHomeManager.SendJoinSquad(GameContext.Instance.survivalSquadData.squadId)),
        })
        {
            GAMESTATE.survivalSetting.type = type;
            // The join is broken at its first request and then at its second, for a failure
            // halfway must leave the player as free to try again as one at the start.
            foreach (var heard in new[] { 0, 1 })
            {
                answers = heard;
                join();
                Assert.True(Until(static () => DialogConfirm.hasInstance, 25), $"{scene} after {heard}");
                game.Settle();
                // A failed join shows the message and leaves the player at the door. Had the scene
                // changed, the next try would start from the wrong place.
                Assert.Equal((Text("jon_fail_msg"), UIMultiplayer.Scene), (DialogConfirm.Instance.textContent.Text, Scenes.Current));
                DialogConfirm.Instance.OnClickOk();
                Until(static () => !DialogConfirm.hasInstance, 2);
            }
            answers = int.MaxValue;
            join();
            Assert.True(Until(() => Scenes.Current == scene, 10), scene);
            game.Load(UIMultiplayer.Scene);
            Until(static () => false, 1);
        }
    }

    /// <summary>A line that comes back in time costs nothing, however often.</summary>
    [Theory, InlineData(PvPSurvivalType.Survival100), InlineData(PvPSurvivalType.SurvivalSquad)]
    public void Whom_his_room_does_not_hear_any_more_is_out_after_a_while(PvPSurvivalType type)
    {
        // The service looks at this flag with each request, so the line can be cut and mended in
        // the middle of a match.
        var isHeard = true;
        Web.Server = request => isHeard ? LocalWorld.Answer(request) : new(500, "");
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = type;
        if (type == PvPSurvivalType.SurvivalSquad)
            SurvivalHomeManager.SendQuickJoinSquad();
        else
            SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 90));
        var battle = (SurvivalGameManager)GameManager.Instance;
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true);
        // Two silences of 18 seconds make 36 together and still cost nothing, because the line is
        // back for 6 seconds after each. Only the unbroken silence below, within 40 seconds, puts
        // him out; a count that did not start again would fail here.
        foreach (var (isOn, seconds) in new[] { (false, 18), (true, 6), (false, 18), (true, 6) })
        {
            isHeard = isOn;
            Assert.False(Until(IsOver, seconds));
        }
        isHeard = false;
        Assert.True(Until(IsOver, 40));
        Assert.False(SurvivalGameManager.Result.IsWin);

        bool IsOver()
        {
            // Held beyond the gates, so that the lost line is the only thing that can end this
            // match.
            LevelManager.Instance.coutWave = 20; // beyond all gates
            return battle.uiLose.ActiveSelf || battle.uiWin.ActiveSelf;
        }
    }

    /// <summary>No frames pass while the window is put aside or the machine sleeps, and the others fall by the clock.</summary>
    /// <param name="wave">He has passed all gates by the 9th, and in the 1st misses the next one.</param>
    [Theory, InlineData(40, 9, false), InlineData(600, 9, true), InlineData(600, 1, true)]
    public void Nobody_wins_by_being_away(int seconds, int wave, bool isLost)
    {
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 90));
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true);
        Frame.Focus(false); // who looks elsewhere is in the match all the same
        // A minute without focus must not end the match. IsOver leaves the wave alone here, unlike
        // its namesakes in the other tests, since the wave is what the rows vary.
        Assert.False(Until(IsOver, 60));
        LevelManager.Instance.coutWave = wave;
        // The clock jumps and no frame runs, as when the machine sleeps. The game learns of the
        // whole gap in its next frame.
        now = now.AddSeconds(seconds);
        // After 40 seconds away he must still be flying ten seconds later; after 600 he must have
        // lost, whichever wave he had reached.
        Assert.Equal(isLost, Until(IsOver, 10));
        // He takes the last place of the hundred. The others who fell by the clock while he was
        // away do not lift him.
        if (isLost)
            Assert.Equal((false, 100), (SurvivalGameManager.Result.IsWin, SurvivalGameManager.Result.Rank));

        // The pattern with var always matches and only gives the battle a name, which keeps the
        // function static and in one expression.
        static bool IsOver() => (SurvivalGameManager)GameManager.Instance is var battle && (battle.uiLose.ActiveSelf || battle.uiWin.ActiveSelf);
    }

    /// <summary>All others fall meanwhile, too.</summary>
    [Theory, InlineData(0), InlineData(600)]
    public void Who_has_fallen_and_sleeps_while_his_squad_flies_on_has_its_place(int slept)
    {
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = PvPSurvivalType.SurvivalSquad;
        SurvivalHomeManager.SendQuickJoinSquad();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 90));
        var battle = (SurvivalGameManager)GameManager.Instance;
        Player.Instance.canDie = false;
        // Half a minute of flight lets some squads fall first, so that the place is neither the
        // first nor the last.
        Until(static () => false, 30);
        battle.Mode.LoseShip(battle);
        Until(static () => false, 1);
        now = now.AddSeconds(slept);
        Assert.True(Until(() => battle.uiLose.ActiveSelf, 90));
        // The same range holds for both rows: ten minutes of sleep, in which the other squads go
        // down, must not carry the fallen player's squad up to the top.
        Assert.InRange(SurvivalGameManager.Result.Rank, 15, 24); // of 25
    }

    [Fact]
    public void Who_sleeps_in_the_waiting_room_still_has_his_match()
    {
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        SurvivalHomeManager.SendJoinCmd();
        // Two seconds are enough to be in the waiting room but not yet in battle. The jump then
        // passes the whole countdown at once, and the match must start all the same.
        Until(static () => false, 2);
        now = now.AddHours(9);
        Assert.True(Until(static () => GameManager.isPlaying, 60));
    }

    /// <summary>
    /// Quits while the mates are still flying, before any result page. The place is read first,
    /// because after the quit it must be found in the records, and no frame runs in between that
    /// could still write it.
    /// </summary>
    [Fact]
    public void Who_has_fallen_and_closes_the_game_while_his_squad_flies_on_has_his_place()
    {
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = PvPSurvivalType.SurvivalSquad;
        SurvivalHomeManager.SendQuickJoinSquad();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 90));
        GameManager.Instance.Mode.LoseShip(GameManager.Instance);
        Until(static () => false, 2);
        var place = SurvivalManager.instance.SquadRank;
        Frame.Quit();
        Assert.Equal((place, false), (ItemManager.GetTopSurvivalSquad(), MatchLedger.LoseOpen()));
    }

    /// <summary>After midnight the door begins a new day, and would know nothing of it. The masters' wins end with the player's own day.</summary>
    /// <param name="end">The hour at which the match ends.</param>
    /// <param name="east">How many hours the player is before Greenwich.</param>
    [Theory, InlineData(13, 0), InlineData(24, 0), InlineData(23, 1), InlineData(24, -1)]
    public void What_the_day_has_won_waits_at_the_door_or_comes_at_once_after_midnight(int end, int east)
    {
        const int Place = 20, Prize = 5000;
        // True when the match ends at the player's own midnight: 24 + 0 and 23 + 1 give 24, while
        // 13 + 0 and 24 - 1 do not. In the last case it is midnight in Greenwich but only 23
        // o'clock for him.
        var isLate = end + east == 24;
        TimeFromToGoogle.utcDif = east * 3600;
        // Starts 70 seconds before the hour: 24 gives 23:58:50 of the same day. Joining uses part
        // of that time, and the match is under way when the hour strikes.
        now = now.Date.AddHours(end).AddSeconds(-70);
        _ = Calendar.Instance;
        Until(static () => false, 1);
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 90));
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true);
        // The minute turns to 0 at the full hour, so from here on the late rows are in the new
        // day.
        Assert.True(Until(() => now.Minute == 0, 70));
        ItemManager.SetTopSurvival1vs100(Place);
        for (var win = 0; win < 2; win++)
            ItemManager.SetTop1Master(1);
        // Read before the ship is lost, so that whatever the end of the match pays shows as a
        // difference.
        var (gold, stones) = (GoldInapp.ReadGold(), Stones());
        var battle = (SurvivalGameManager)GameManager.Instance;
        battle.Mode.LoseShip(battle);
        Assert.True(Until(() => battle.uiLose.ActiveSelf, 10));
        Until(static () => false, 1);
        gold += SurvivalGameManager.Result.Gold;
        // Late, the prize of 5000 and the three stones are there at once and nothing waits.
        // Otherwise only the match's own gold has come, and one prize waits at the door.
        Assert.Equal(isLate ? (gold + Prize, 0, stones + 3) : (gold, 1, stones), (GoldInapp.ReadGold(), SurvivalPrize.Waiting, Stones()));
        _ = new SurvivalJoinCost(); // as the door does
        SurvivalPrize.Claim(PvPSurvivalType.Survival100);
        UISurvivalPlayCost.ClaimMasterPrize();
        // Both roads must meet in the same sums. For the late rows this also shows that the claims
        // at the door pay nothing a second time.
        Assert.Equal((gold + Prize, stones + 3), (GoldInapp.ReadGold(), Stones()));

        // Summed over all ships, since it does not matter here which of them the stones are for.
        static int Stones() => Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Sum(ItemManager.GetEvolveStone);
    }

    [Fact]
    public void Each_kind_of_trap_brings_its_hazard()
    {
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        ItemManager.SetPVPEnergy(50);
        SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && Player.Instance != null, 90));
        // Name beginnings in the order of TrapType, found by value minus one: the kind with value
        // 1 looks for "EnemyBomb". A kind added to the enum within the loop's range needs its
        // entry at the same place.
        string[] hazards =
        [
            "EnemyBomb", "FxTrapExplose", "Cloud", "Pair", "Bull_StickyBomb", "Portal", "Drone1_Gift", "TrapTotem", "TrapWallThunder", "BlackHole",
        ];
        for (var kind = TrapType.TrapRocket; kind <= TrapType.TrapBlackHole; kind++)
        {
            var hazard = hazards[(int)kind - 1];
            bool IsThere() => Scenes.FindAll<Drawable>().Exists(part => part.Running && IsOf(hazard, part.Transform));
            // Nothing of the kind may be on the field yet, or the wait below would prove nothing
            // about this trap.
            Assert.False(IsThere(), $"{kind}");
            // Given anew for each trap and longer than the 12 seconds of waiting, so the hazards
            // cannot end the match before all kinds have been tried.
            Player.Instance.SetInvul(20);
            SurvivalManager.instance.OnPlayerGetTrap(new() { id = "x", name = "Somebody", trapId = (int)kind });
            Assert.True(Until(IsThere, 12), $"{kind}");
        }
    }

    /// <summary>
    /// Checks both edges of a match: joining must clear the marks on dropped cards, so that some
    /// remain to be found, and leaving must set the damage card back to 0. Both live outside the
    /// battle and would otherwise reach into the next one.
    /// </summary>
    [Fact]
    public void Its_cards_stay_behind_when_a_match_is_left()
    {
        Array.ForEach(SurvivalItemManager.Cards, static card => SurvivalItemManager.SetCardDropedState(card, true)); // by the last one
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        ItemManager.SetPVPEnergy(50);
        SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && Player.Instance != null, 90));
        Assert.True(SurvivalItemManager.GetRemainCardPercentage() > 0);
        SurvivalItemController.applyDamageCard = 3;
        GameManager.Instance.Mode.WayOut();
        Assert.True(Until(static () => Scenes.Current == UIMultiplayer.Scene && !GameManager.hasInstance, 10));
        Assert.Equal(0, SurvivalItemController.applyDamageCard);
    }

    /// <summary>
    /// Climbs from a drawn part through its parents until a name begins with the hazard's, for the
    /// part that draws may lie deep inside it. Past the topmost parent at is null, and the answer
    /// is no.
    /// </summary>
    static bool IsOf(string hazard, Transform at) => at != null && (at.Host.Name.StartsWith(hazard) || IsOf(hazard, at.Parent));
}
