namespace Torvane;

/// <summary>A duel from the lobby to the rematch, with everything real but the people.</summary>
public sealed class DuelWayTests : IDisposable
{
    readonly TestGame game = new();

    public DuelWayTests()
    {
        Web.Server = LocalWorld.Answer;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        // Static, and switched off by the test with two games, so it has to be set again for each
        // test.
        RoomHub.HasBots = true;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(GAMESTATE.PVP_POINT, 300);
        WKEncryptedData.SetInt("FirstEnergyPVP", 1);
        GoldInapp.UpdateGold(5000, CollectGold.Campaign, PVPType.PvP1vs1);
    }

    /// <summary>
    /// Asks the flow handler anew at each use, so a controller that is replaced on the way, as for
    /// a rematch, is not missed.
    /// </summary>
    static PVPBaseController Match => PvPGameFlowHandler.Instance.PVPController;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The message is built after the run, and even when the condition was met, so it tells the
    /// final state; the waiting scene and the match's player list must be readable by then.
    /// </summary>
    void Until(string what, Func<bool> condition, double atMost = 40) => Assert.True(game.RunUntil(condition, atMost),
        $"{what}: {WaitScene.Instance.nameSceneNext}, {GameManager.state}, {Match.mCachedPlayerDatas.Count(static player => player != null)} players");

    /// <summary>
    /// Loses the ship again and again until no life is left or the match is over. The three seconds
    /// between give the ship time to return, and invulnerability is cleared before each death so
    /// that protection still running plays no part.
    /// </summary>
    void Fall()
    {
        while (!Match.isMatchEnded && PvPGameManager.localPlayerData.life > 0)
        {
            Player.Instance.ClearInvulStatus();
            Player.Instance.Die(true, "a test");
            game.Run(3);
        }
    }

    [Fact]
    public void The_blessing_of_a_mate_brings_a_fallen_ship_back()
    {
        game.Load("Duel of teams");
        Until("the start", static () => Match.isGameStarted, 60);
        game.Run(5);
        Fall();
        Until("the fall", static () => Match.isDeath);
        var battle = (PvPGameManager)GameManager.Instance;
        game.Run(1);
        Assert.True(battle.waitFinishMsg.Active);
        // Plays the mate's blessing into his panel directly, as if his record had brought it;
        // isOpponent is false because he flies on the same side.
        battle.playerInGames[1].ProcessCustomEvent(PvPPlayerData.CustomEventId.OnCBSuppActivate, 1, 0.5f, isOpponent: false, "0");
        game.Run(3);
        // The revival must undo all of it: the match's death mark, the ship's own and the waiting
        // message. It is also counted, and that count decides whether help can be asked for again.
        Assert.Equal((false, false, false, 1), (Match.isDeath, Player.Instance.IsDeath, battle.waitFinishMsg.Active, battle.teammateUsedRevive));
        Assert.False(PvPGameManager.localPlayerData.isDefeat);
    }

    [Fact]
    public void Who_leaves_a_match_has_lost_it_as_if_he_had_seen_the_end()
    {
        game.Load("Duel");
        Until("the start", static () => Match.isGameStarted, 60);
        // Starts above zero, so that the zero found after leaving shows that the streak was
        // broken.
        ItemManager.SetWinStreak(1);
        game.Run(5);
        ((PvPGameManager)GameManager.Instance).AskToLeave();
        // Lets the question appear before it is answered.
        game.Settle();
        DialogConfirm.Instance.OnClickYes();
        Until("the lobby", static () => !GameManager.hasInstance);
        ReadPvPUserHistoryResponse past = null;
        RequestBehaviour.PostRequest(new ReadPvPUserHistoryRequest { id = GAMESTATE.user_id }, reply => past = reply);
        game.Run(1);
        // Exactly one record: leaving must be entered in the history, and not twice.
        var match = Assert.Single(past.records);
        Assert.Equal((false, 0, 0), (match.win, ItemManager.GetWinStreak(), WKEncryptedData.GetInt(GAMESTATE.PVP_SAVE_STATE)));
        // The match ran about five seconds before the question; the range leaves room for the
        // dialog and the way out.
        Assert.InRange(match.playTime, 4, 12);
        // The opponents are the winners, although the match was not played to its end.
        Assert.Equal(match.opIds, match.winIds);
        Assert.Equal(PvpSumEventType.Lose, UIPvpMatchSummary.GetSummary(false).ps[0].e[^1].Type);
    }

    /// <summary>His rival is there; it is he who is not. In the clan he would win by it.</summary>
    [Fact]
    public void Who_loses_the_line_while_the_battle_loads_hears_that_at_once()
    {
        // Keeps the callback through which the hub speaks to the game, so the test can speak in
        // its place. Passing null to it below is how the lost line is told.
        Action<byte[]> hear = null;
        PvPPhotonEventHandler.Service = tell => RoomHub.Rooms.Connect(hear = tell);
        game.Load("Duel");
        Until("the loading", static () => Scenes.Current == "LoadingEndLessMulti", 60);
        hear(null);
        Until("the battle", static () => GameManager.Instance is PvPGameManager);
        // The runs add up, so the message is checked after 3 and after 23 seconds: it must come
        // soon and must not be replaced later by another outcome.
        foreach (var seconds in (int[])[3, 20])
        {
            game.Run(seconds);
            Assert.Equal(LocalizationManager.GetLocalizedValue("popup_disconnected"), DialogConfirm.Instance.textContent.Text);
        }
    }

    [Fact]
    public void From_the_lobby_to_the_rematch()
    {
        game.Load(UIMultiplayer.Scene);
        game.Run(2);
        PvPGameFlowHandler.Instance.SetPhotoEventCallback(PVPMode.PVPSingle);
        var config = PvPGameConfig.CreateGameConfig(2, 0, BetType.Gold, "", PVPType.PvP1vs1, 3);
        config.roomFilters = [69];
        PvPGameFlowHandler.Instance.QuickPlay(config);
        Until("the waiting room", static () => RoomManager.Instance != null);
        // The rival is a bot that joins by itself, which is why the test only waits for a second
        // player.
        Until("a rival", static () => Match.Everybody.Count() == 2);
        Until("the battle", static () => GameManager.Instance is PvPGameManager);
        Until("the start", static () => Match.isGameStarted);
        game.Run(20);
        var wave = Match.mCachedPlayerDatas[1].wave;
        Assert.InRange(wave, 1, 3);
        var flown = Match.mCachedPlayerDatas[1];
        // The ship is looked up from the rival's id and counts as at least 3, so a person with
        // ship 1 is still shown with 3.
        Assert.Equal(Math.Max(3, People.Find(flown.id).Ship), PvPGameManager.GetBestUnlockShip(flown)); // which the list of past matches shows
        Fall();
        Until("a result", static () => UIGameplay.instance.dialogLose.Active || UIGameplay.instance.dialogWin.Active, 60);
        var dialog = MultiDialogWinLose.Instance;
        // The buttons come later than the dialog itself, so pressing replay must wait for them.
        Until("the ways on", () => dialog.uiButton.Active, 15);
        // The summary is filled from the logs here and has to be loaded before it is read.
        UIPvpMatchSummary.GetPlayerDataFromLogs();
        var rival = UIPvpMatchSummary.GetSummary(false).ps[1]; // he has no game, and tells of his match all the same
        Assert.Equal(PvpSumEventType.Game_Start, rival.e[0].Type);
        Assert.Contains(rival.e[^1].Type, new[] { PvpSumEventType.Win, PvpSumEventType.Lose });
        Assert.InRange(rival.d, 0, rival.h); // nobody deals more damage than there was health
        game.Press(dialog.replayBtn);
        // Both conditions are needed: a waiting room must be there and the old battle's manager
        // must be gone, or the checks that follow could read the finished match.
        Until("the waiting room again", static () => RoomManager.Instance != null && !GameManager.hasInstance);
        Until("another match, with him or with the next one", static () => Match.isGameStarted && !Match.isMatchEnded, 90);
        game.Run(2);
        Assert.Equal(GameManager.State.Playing, GameManager.state);
        // Fall left no life, so two or three show that the new match gave fresh ones; one may
        // already be lost again.
        Assert.InRange(PvPGameManager.localPlayerData.life, 2, 3);
    }

    /// <summary>
    /// Each row names a button of the lobby and the match type it must end in. The type passed to a
    /// button can differ from it: free play is asked for PvP1vs1 and leads to PVP1vs1Random.
    /// </summary>
    [Theory]
    [InlineData("a stake", PVPType.PvP1vs1), InlineData("the super league", PVPType.PvP1vs1Super), InlineData("the champions", PVPType.PvP1vs1Champion), InlineData("a ship by chance", PVPType.PVP1vs1Random),
     InlineData("four ships by chance", PVPType.PVP1vs3Random), InlineData("four on such a day", PVPType.PvP1vs3),
     InlineData("my code", PVPType.PvP1vs1), InlineData("a friend's code", PVPType.PvP1vs1),
     InlineData("two teams of friends", PVPType.PvP2vs2), InlineData("together", PVPType.PvPCoUp)]
    public void Each_way_of_the_lobby_leads_into_a_battle(string way, PVPType type)
    {
        WKEncryptedData.SetInt("PvP1Played", 1);
        DecodeData.Set(GAMESTATE.PVP_POINT, 2000);
        LocalWorld.Keep<MetRivals>().Add(People.All[4].Id); // who is told a code, and brings others
        game.Load(UIMultiplayer.Scene);
        game.Run(3);
        ItemManager.combatPower = 500_000;
        WKEncryptedData.SetInt("CombatPower", 500_000);
        // Read before the way is taken, so the difference at the end shows what entering cost.
        var gold = GoldInapp.ReadGold();
        PvPBooster.Shield.Arm();
        switch (way)
        {
            case "a stake":
                UIQuickPlay1vs1.Show(isCreate: false);
                UIQuickPlay1vs1.Instance.ClickGoldQuickPlay(1000);
                break;
            case "the super league":
                UINewPlay1vs1.Show();
                UINewPlay1vs1.Instance.ClickSuperLeague();
                break;
            case "the champions":
                // The limits lie below what the player was given above, 500,000 combat power and
                // 2000 points, so the room lets him in.
                GAMESTATE.championRoomSetting = new() { enable = true, cp = 400_000, vCp = 300_000, pvpP = 1500 };
                UINewPlay1vs1.Show();
                UINewPlay1vs1.Instance.OnClickChampionRoom();
                break;
            case "a ship by chance":
                PVPRandomModeController.Init(true, 3_600_000);
                UIFreePlay.Show();
                UIFreePlay.Instance.OnClickFreePlay(PVPType.PvP1vs1);
                break;
            case "four ships by chance":
                PVPRandomModeController.Init(true, 3_600_000);
                UIFreePlay.Show();
                UIFreePlay.Instance.OnClickFreePlay(PVPType.PvP1vs3);
                break;
            case "four on such a day":
                PVPRandomModeController.Init(true, 3_600_000);
                UINewPlay1vs3.Show();
                UINewPlay1vs3.Instance.ClickFreeLeague();
                break;
            case "my code":
                UIPlayWithFriend.Show();
                UIPlayWithFriend.Instance.ClickCreateFree();
                break;
            case "a friend's code":
                // The room and a person in it must exist before the code is entered, since joining
                // looks for an open room.
                RoomHub.Rooms.Open("4711", 2, PvPConst.version);
                RoomBot.Invite("4711", People.All[9]);
                UIDialogJoin.Show();
                UIDialogJoin.Instance.OnValueChange("4711");
                UIDialogJoin.Instance.ClickJoin();
                break;
            case "two teams of friends":
                UiPlayWithFriend22.Show();
                UiPlayWithFriend22.Instance.ClickCreate22Free();
                break;
            case "together":
                UIPlayWithFriend.Show();
                UIPlayWithFriend.Instance.ClickTogether();
                // Sets up the rule vote although this way must not show it; otherwise its absence
                // would prove nothing.
                PvPLevelGenerator.IncreaseMatchCount();
                TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 1_000_000, modes = [1, 2, 3, 4] }); // which is for duels
                break;
        }
        Until("the waiting room", static () => RoomManager.Instance != null);
        Until("the start", () =>
        {
            // Asserted within the polled condition, so a vote that opens and closes again before
            // the start is noticed too.
            Assert.False(way == "together" && RoomManager.Instance is { panelVoteMultiverse.Host.Active: true });
            return Match.isGameStarted;
        }, 120);
        game.Run(5);
        Assert.Equal((type, GameManager.State.Playing), (Match.mPvPGameConfig.pvpType, GameManager.state));
        // Only the stake of 1000 may be taken; the other ways leave the gold untouched.
        Assert.Equal(way == "a stake" ? 1000 : 0, gold - GoldInapp.ReadGold());
        Assert.Equal(way == "the super league", ItemManager.isPvpFullSkill);
        Assert.Equal(way == "together", PvPBooster.Shield.IsArmed); // who flies for nothing uses nothing up, and has nothing to get back
        Assert.NotEqual(way == "together", MatchStake.NobodyCame("").Contains(LocalizationManager.GetLocalizedValue("msg_stake_returned"), StringComparison.Ordinal));
        if (type == PVPType.PvP2vs2)
            Assert.Equal(2, Match.mCachedPlayerDatas.Count(static player => player.isRedTeam));
        if (type is PVPType.PvP1vs1) // nobody loses by a tie
        {
            // Makes a perfect tie in waves and in time within them, so that only the total time is
            // left to decide.
            var (mine, his) = (Match.mCachedPlayerDatas[0], Match.mCachedPlayerDatas[1]);
            (his.wave, his.waveTime) = (mine.wave, mine.waveTime);
            Assert.False(Scenes.Find<PvPGameManager>().IsFirstHigherSecondResult(his, mine));
            // Looking for another rival after a paid or a private match must start a plain search
            // and not create or join a room by code.
            Match.QuickPlayOther();
            Assert.False(ItemManager.createOrJoinRoom); // whose fee is not for strangers
        }
    }

    [Fact]
    public void On_some_days_the_players_vote_for_the_rule_of_their_match()
    {
        PvPLevelGenerator.IncreaseMatchCount();
        ReadSettingResponse setting = null;
        // The schedule depends on the day, so the clock is fixed; it must be set before the
        // settings are requested.
        MachineClock.UtcNow = static () => new(2026, 12, 29, 12, 0, 0); // a Tuesday
        PavoRequestBehaviour.RequestPvPSetting(reply => setting = reply);
        game.Step(5);
        // The settings arrive through the callback during the five steps above, so they cannot be
        // handed on earlier.
        HomeController.TakeSchedule(setting);
        var rules = TZScript.PvpMultiverseManager.Instance;
        Assert.True(rules.isOnTime);
        game.Load(UIMultiplayer.Scene);
        game.Run(2);
        MatchSearch.QuickPlay(DuelKind.Two.Ask(PVPType.PvP1vs1));
        Until("the vote", static () => RoomManager.Instance is { panelVoteMultiverse.Host.Active: true });
        var panel = RoomManager.Instance.panelVoteMultiverse;
        // One vote of several, so the result need not be this rule. The next lines compare the
        // text shown with the rule the manager holds, and that rule with the ones on offer.
        panel.listBtnSelect[3].Click();
        Until("a rule", () => panel.txtResult.Text != "", 8);
        Assert.Equal(TZScript.PanelVoteMultiverse.NameOf(rules.PvpMultiverseModeType), panel.txtResult.Text);
        Until("the start", static () => Match.isGameStarted);
        Assert.Contains(rules.PvpMultiverseModeType, rules.PvpMultiverseModeTypeRandom);
        game.Run(3);
    }

    /// <summary>Rivals of the highest leagues have all kinds of wings, drones and ships.</summary>
    [Fact, Trait("Category", "Long")]
    public void Strong_rivals_attack_and_every_attack_ends_well()
    {
        // High points and combat power bring rivals from the top leagues, whose attacks this test
        // needs.
        DecodeData.Set(GAMESTATE.PVP_POINT, 30_000);
        WKEncryptedData.SetInt("CombatPower", 400_000);
        PvPGameFlowHandler.Instance.SetPhotoEventCallback(PVPMode.PVPSingle);
        var config = DuelKind.Four.Ask(PVPType.PvP1vs3);
        config.roomFilters = [369];
        PvPGameFlowHandler.Instance.QuickPlay(config);
        Scenes.Load("RoomPvP");
        Until("the start", static () => Match.isGameStarted, 90);
        HashSet<string> seen = [];
        var frame = 0;
        game.RunUntil(() =>
        {
            // Renewed every frame, so the ship outlasts whatever the rivals send.
            Player.Instance?.SetInvul(10);
            // Every 600 frames, ten seconds at 60 a second, all enemies take huge damage so that
            // the waves go on. The list is copied first because enemies that die may leave it
            // during the loop.
            if (++frame % 600 == 0)
                foreach (var enemy in GameManager.aliveEnemies.ToArray())
                    enemy.TakeDamageByLazer(1e7f, 0, DamageType.Beam, 1);
            if (GameManager.Instance is PvPGameManager { notice.Host.Active: true } battle)
                seen.Add(battle.notice.text.Text);
            // A notice stands for many frames, but the set keeps each text once, so the count
            // below is of different attacks.
            return Match.isMatchEnded;
        }, 320);
        Assert.True(seen.Count >= 2, string.Join(", ", seen));
    }

    [Fact]
    public void Two_whole_games_fly_the_same_waves_and_one_of_them_wins()
    {
        RoomHub.HasBots = false;
        using Twin other = new(typeof(DuelSide));
        // This side plays in the test's own game and the other in its twin, which is spoken to in
        // plain values only. Enter fills the gold up to 5000 on both sides, which the sums at the
        // end rest on.
        DuelSide.Enter(RoomHub.Rooms.Connect, "ann", 0);
        other.Enter(tell => RoomHub.Rooms.Connect(tell), "bob", 0);
        // Steps both games one frame in turn, so that neither clock runs ahead. Without isOver it
        // runs the full time; otherwise it stops as soon as that is true.
        void Run(double seconds, Func<bool> isOver = null)
        {
            for (var frame = 0; frame < seconds * 60 && isOver?.Invoke() != true; frame++)
            {
                game.Step();
                other.Step();
            }
        }

        Run(1);
        DuelSide.Do("play");
        Run(2);
        other.Do("play");
        Run(30, () => DuelSide.Heard(true).StartsWith("True", StringComparison.Ordinal) && other.Heard(true).StartsWith("True", StringComparison.Ordinal));
        // The text holds the match's key and its waves, so equality means that both joined the
        // same match and generated the same enemies.
        Assert.Equal(DuelSide.Heard(true), other.Heard(true));
        Assert.StartsWith("True", other.Heard(true));
        Run(8);
        other.Do("fall");
        Run(8);
        DuelSide.Do("fall"); // if the other was ahead, he has won by now
        Run(50, () => GameManager.state != GameManager.State.Playing && other.Heard(false) != "Playing");
        string[] results = [DuelSide.Heard(false), other.Heard(false)];
        // Sorted, because either side may win: it depends on who was ahead when the ships fell.
        Assert.Equal(["LoseMulti", "WinMulti"], results.Order());
        // The 2 is appended to the state's name, giving a key such as WinMulti2, and it is read
        // from this side's own store.
        Assert.Equal(1, WKEncryptedData.GetInt(results[0] + 2)); // his rating asks for it
        // The first word of each answer is the gold. Sorting puts the loser first: 5000 less 1000
        // makes 4000, and 5000 plus 1000 makes 6000.
        int[] gold = [.. new[] { DuelSide.Owned(), other.Owned() }.Select(static owned => int.Parse(owned.Split(' ')[0])).Order()];
        Assert.InRange(gold[0], 4000, 4500); // the stake changed hands, and waves bring a little
        Assert.InRange(gold[1], 6000, 6500);
    }
}
