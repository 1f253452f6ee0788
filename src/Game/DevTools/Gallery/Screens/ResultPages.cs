/*
 * Shows the screens that end or interrupt a battle, each over a battle that is switched off, along
 * with a few popups that follow a level. Page is the core: it lends the store through Borrowed,
 * builds the battle scene for a game mode, and ends with an Opener that runs the page's own action
 * once the scene stands. Won, OfChallenge, OfMatch and OfRush prepare the numbers for their kind
 * of result and pass through Page. Much of the state is static, in GameManager, ItemManager and
 * LevelManager, so an action sets its values first and turns on the dialog last. Borrowed copies
 * the stored game at the start and puts it back at the end.
 */
namespace Torvane;

/// <summary>The gallery's pages on the results of levels, each in a battle that stands still. The player's own game is put back when a page closes.</summary>
static class ResultPages
{
    [GalleryPage("Results/First win")]
    static SceneObject OneStar() => Won(5, 1);

    [GalleryPage("Results/A ship joins")]
    static SceneObject Joined() => Won(2, 1);

    [GalleryPage("Results/Two stars")]
    static SceneObject TwoStars() => Won(7, 2);

    [GalleryPage("Results/Three stars")]
    static SceneObject ThreeStars() => Won(10, 3);

    /// <summary>
    /// The extra values are handed over as Won's prepare action, which runs after the gold is
    /// worked out and before the dialog is turned on, so the dialog finds them in place.
    /// </summary>
    [GalleryPage("Results/First win of a boss")]
    static SceneObject Boss() => Won(32, 1, static () =>
    {
        GameManager.Instance.firstWinLevelBoss = true;
        GameManager.Instance.stonesTaken = [1, 4];
        GameManager.Instance.eventStones = 3;
        GameManager.goldBossMake = 1800;
    });

    [GalleryPage("Results/A new booster")]
    static SceneObject Booster() => Won(8, 1);

    [GalleryPage("Results/The first gift")]
    static SceneObject FirstGift() => Won(3, 1);

    [GalleryPage("Results/A ship to buy")]
    static SceneObject Ship() => Won(11, 1, static () => DecodeData.Set(GAMESTATE.GOLD, 24000));

    [GalleryPage("Results/Double gold")]
    static SceneObject Offer() => Won(15, 1, static () => DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1));

    [GalleryPage("Results/Pilots learn")]
    static SceneObject Pilots() => Won(25, 1, static () =>
    {
        // Seats 0, 1 and 2 get pilots 1, 2 and 3, so pilot 3, who is given EXP below, sits in the
        // last seat.
        for (var seat = 0; seat < 3; seat++)
            PilotManager.Seat(seat, seat + 1);
        PilotManager.SetPilotEXP(3, 25, "");
        ItemManager.isActivePilot = ItemManager.isActiveCoPilot1 = ItemManager.isActiveCoPilot2 = true;
        UIGameplay.instance.pilotExpAdd = 60;
    });

    /// <summary>
    /// Not built with Won, since a lost level has no stars: level 2 is kept at 0 stars and is also
    /// the highest level reached.
    /// </summary>
    [GalleryPage("Results/Lost at level 2")]
    static SceneObject LostEarly() => Page(2, 0, 2, () =>
    {
        (GameManager.goldMake, LevelManager.Instance.coutWave) = (12, 2);
        LevelDifficultController.Instance.loseCount = 1;
        UIGameplay.instance.fxLose.SetActive(true);
        UIGameplay.instance.dialogLose.SetActive(true);
    });

    [GalleryPage("Results/Lost")]
    static SceneObject Lost() => Page(9, 0, 9, () =>
    {
        (GameManager.goldMake, LevelManager.Instance.coutWave) = (133, 8);
        (ItemManager.numShield, ItemManager.numLife) = (2, 0);
        DecodeData.Set(GAMESTATE.GOLD, 4860);
        UIGameplay.instance.fxLose.SetActive(true);
        UIGameplay.instance.dialogLose.SetActive(true);
    });

    /// <summary>
    /// The counter is indexed by level, so its index 25 has to stay the same as the level given to
    /// Page.
    /// </summary>
    [GalleryPage("Results/Lost for the seventh time")]
    static SceneObject LostAgain() => Page(25, 0, 25, () =>
    {
        (GameManager.goldMake, LevelManager.Instance.coutWave) = (420, 6);
        (ItemManager.numShield, ShipRecommender.isFistRecommended, ShipRecommender.levelLoseCounters[25]) = (2, true, 6);
        DecodeData.Set(GAMESTATE.GOLD, 4860);
        UIGameplay.instance.dialogLose.SetActive(true);
    });

    [GalleryPage("Results/An endless run")]
    static SceneObject Endless() => Page(9, 0, 12, static () =>
    {
        // The level is generated before the wave and the gold are set, so that the values shown
        // are the ones written here.
        EndlessLevelGenerator.Instance.GenerateLevel(0, false);
        (GameManager.goldMake, LevelManager.Instance.coutWave) = (420, 7);
        // SaveHighestWave returns whether the wave is a new best, and the dialog is turned on only
        // after that answer is stored.
        Sortie.Now.isBest = EndlessLevelGenerator.SaveHighestWave(6);
        UIGameplay.instance.dialogEndless.SetActive(true);
    }, GamePlayMode.Endless);

    /// <summary>
    /// The generator sits beside the battle under one parent and comes first, so it is part of the
    /// scene before the inner page's Opener sends the match info.
    /// </summary>
    [GalleryPage("Results/A tournament run")]
    static SceneObject Tournament() => new("Tournament")
    {
        new TournamentLevelGenerator(),
        Page(9, 0, 12, static () =>
        {
            TournamentHandler.SendUserMatchInfo(19, "08:20", null);
            UIGameplay.instance.dialogEndless.SetActive(true);
        }, GamePlayMode.Tournament),
    };

    [GalleryPage("Results/A stage of an endless run")]
    static SceneObject Stage() => Page(9, 0, 12, static () =>
    {
        EndlessLevelGenerator.WinStage();
        GameManager.goldMake = 640;
        UIGameplay.instance.fxWin.SetActive(true);
        UIGameplay.instance.dialogWin.SetActive(true);
    }, GamePlayMode.Endless);

    [GalleryPage("Battle/A lost ship")]
    static SceneObject Revive() => Page(9, 0, 9, static () =>
    {
        GameManager.countSave = UIGameplay.instance.countRelife = 1;
        DecodeData.Set(GAMESTATE.CRYSTAl, 12);
        foreach (var drone in new[] { 1, 4 })
            ItemManager.SetMiniShip(drone);
        UIGameplay.instance.ShowSaveMe();
    });

    [GalleryPage("Battle/A ship to take over")]
    static SceneObject BackUp() => Page(12, 0, 12, static () =>
    {
        // The key is that of ship 4, and 1 marks it as owned, so that there is a ship to offer as
        // a back-up.
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(4), 1);
        LevelManager.Instance.isBossWave = true;
        UIGameplay.instance.Offer(isBackUp: true);
    });

    [GalleryPage("Battle/Ready to go on")]
    static SceneObject Ready() => PopupPages.Page(static () => DialogPauseAds.Instance.Show(-1));

    [GalleryPage("Results/The tutorial")]
    static SceneObject Tutorial() => Page(1, 0, 1, static () =>
    {
        UIGameplay.instance.fxWin.SetActive(true);
        UIGameplay.instance.endgameTutorial.SetActive(true);
    });

    [GalleryPage("Battle/A surprise")]
    static SceneObject Surprise() => Page(1, 0, 1, static () => UIShipTalk.instance.ShowTalk(0, 500));

    [GalleryPage("Results/The wheel")]
    static SceneObject Wheel() => Page(6, 1, 7, static () => UISpinEndgame.Show(null));

    [GalleryPage("Results/A spin")]
    static SceneObject Spin() => Page(6, 1, 7, static () =>
    {
        UISpinEndgame.Show(null);
        // The click waits half a second after the wheel is shown, so the wheel can be seen at rest
        // before it turns.
        UISpinEndgame.Instance.After(0.5f, UISpinEndgame.Instance.ClickSpin);
    });

    [GalleryPage("Results/The wheel of an endless run")]
    static SceneObject EndlessWheel() => Page(6, 1, 12, static () => UISpinEndless.Show(null), GamePlayMode.Endless);

    [GalleryPage("Results/A planet")]
    static SceneObject Planet() => OfChallenge(TypeChallenge.Ticket, isWin: false, 2, 3);

    [GalleryPage("Results/A whole planet")]
    static SceneObject WholePlanet() => OfChallenge(TypeChallenge.Piece, isWin: true, 4, 4);

    [GalleryPage("Results/A hard hunt")]
    static SceneObject HardHunt() => OfChallenge(TypeChallenge.Crystal, isWin: true, 4, 4, CampaignDifficulty.Hard);

    /// <summary>
    /// Builds the result of a planet's challenge. The planet, the difficulty and the hunt flag are
    /// set at once, while the page is being built, because Page already makes the battle for this
    /// mode. The wave times and the reward wait for the Opener, as they need GameManager.Instance.
    /// A hunt is any difficulty above 0.
    /// </summary>
    static SceneObject OfChallenge(TypeChallenge planet, bool isWin, int stage, int wave, int difficulty = 0)
    {
        (ItemManager.typeChallenge, ItemManager.DificultMode, ItemManager.Challenge.isHunt) = (planet, difficulty, difficulty > 0);
        return Page(25, 0, 30, () =>
        {
            // One time of 17 seconds for each wave up to the one reached, at five waves a stage:
            // stage 2 and wave 3 give 5 * 2 + 3 = 13 entries, stage 4 and wave 4 give 24.
            GameManager.Instance.dailyChWaveTimes = [.. Enumerable.Repeat(17f, 5 * stage + wave)];
            (LevelManager.dailyChStage, LevelManager.dailyChWave) = (stage, wave);
            ItemManager.totalRewardGold = 140;
            Show(isWin);
        }, GamePlayMode.DailyChallenge);
    }

    [GalleryPage("Results/A boss once more")]
    static SceneObject Rematch() => Page(24, 0, 30, () => Show(isWin: true), GamePlayMode.BossCampaign);

    [GalleryPage("Results/A boss of the rush")]
    static SceneObject Rush() => OfRush(isWin: true);

    [GalleryPage("Results/A lost boss of the rush")]
    static SceneObject LostRush() => OfRush(isWin: false);

    [GalleryPage("Results/A hero level")]
    static SceneObject Hero() => Page(5, 0, 60, () =>
    {
        DecodeData.Set(GAMESTATE.LEVEL_HERO, 15);
        ItemManager.planetHero = 2;
        Show(isWin: true);
    }, GamePlayMode.Biotox);

    [GalleryPage("Results/A match won")]
    static SceneObject MatchWon() => OfMatch(isWin: true);

    [GalleryPage("Results/A match lost")]
    static SceneObject MatchLost() => OfMatch(isWin: false);

    [GalleryPage("Results/Second of four")]
    static SceneObject FourLost() => OfMatch(isWin: false, PVPType.PvP1vs3);

    [GalleryPage("Results/A team has won")]
    static SceneObject TeamWon() => OfMatch(isWin: true, PVPType.PvP2vs2);

    [GalleryPage("Results/Less chicken than the others")]
    static SceneObject ChickenLost()
    {
        // The multiverse mode is set up before OfMatch builds the page, so that it already counts
        // when the match dialog asks for it.
        TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 60_000, modes = [(int)TZScript.PvpMultiverseModeType.ChickenDinner] });
        TZScript.PvpMultiverseManager.Instance.SetPvpMultiverseModeType(0);
        return OfMatch(isWin: false, PVPType.PvP2vs2, chicken: 200);
    }

    /// <param name="chicken">What the first player has, and each other one some more.</param>
    static SceneObject OfMatch(bool isWin, PVPType type = PVPType.PvP1vs1, int chicken = 0) => Page(25, 0, 26, () =>
    {
        // The points are those after the match, which is why they depend on the outcome.
        DecodeData.Set(GAMESTATE.PVP_POINT, isWin ? 1506 : 1240);
        DecodeData.Set(GAMESTATE.WIN_STREAK_PVP, 0); // the first prize is not due yet
        ItemManager.combatPower = 900_000;
        (RoomManager.winPointEnd, RoomManager.losePointEnd) = (22, 11); // a stage of the day is reached
        var match = PvPGameFlowHandler.Instance.PVPController;
        var kind = DuelKind.Of(type);
        // The config comes first: the stake below is taken from it and then won or lost by it. The
        // players are made to the same number, kind.Players, so config and list agree.
        match.mPvPGameConfig = PvPGameConfig.CreateGameConfig(kind.Players, 1000, BetType.Gold, "", type, 3);
        match.mCachedPlayerDatas = [.. Enumerable.Range(0, kind.Players).Select(MatchPages.Player)];
        // Seat 0 is the player and is never marked as defeated. In a match of four alone, seats 1
        // to 3 are all defeated; otherwise it is the second half of the seats, which is seat 1 in
        // a duel and seats 2 and 3 with four players in teams. The team is seat / 2, so seats 0
        // and 1 share one.
        foreach (var (seat, player) in match.mCachedPlayerDatas.Index())
        {
            (player.teamId, player.localPosIndex, player.isDefeat) = (seat / 2, seat, seat > 0 && (kind == DuelKind.Four || seat >= kind.Players / 2));
            // Each further seat has a tenth more of the first amount: 200 gives 200, 220, 240 and
            // 260, which leaves the player last. With the default of 0 all have none.
            player.countItem = chicken + seat * chicken / 10;
        }
        // Skips three players, so in a match of four alone only the last one counts as
        // disconnected; for the other kinds the list is empty.
        match.mDisconnectedPlayerDatas = [.. match.mCachedPlayerDatas.Skip(3).Where(_ => kind == DuelKind.Four)];
        // Stops one player at wave 12, below the 15 of LevelManager: the one in seat 1 after a
        // win, the player himself after a loss.
        match.mCachedPlayerDatas[isWin ? 1 : 0].wave = 12;
        MatchStake.Take(match.mPvPGameConfig);
        // The stake has to be taken before it is settled. The result is discarded, since a
        // conditional expression cannot stand as a statement of its own.
        _ = isWin ? MatchStake.Win(match.mPvPGameConfig) : MatchStake.Lose(match.mPvPGameConfig);
        LevelManager.Instance.coutWave = 15;
        GameManager.Instance.crystalsDropped = 2;
        // The match dialog is added to the UI before Show turns anything on, so that it is there
        // when the result appears.
        MultiDialogWinLose.AddTo(UIGameplay.instance, kind.IsOfTeams);
        Show(isWin);
    });

    /// <summary>
    /// The rush level, its ship and its drones are static and are set before Page builds the
    /// battle. The boss level 23 stands in two places, bossRushLevel and raidLeague, and both
    /// should change together. The end time is the largest long, so the league does not run out
    /// while the page is open.
    /// </summary>
    static SceneObject OfRush(bool isWin)
    {
        NewbieEventManager.bossRushLevel = 23;
        NewbieEventManager.SetBossRushShip(9);
        NewbieEventManager.SetBossRushDrone(0, 4);
        NewbieEventManager.SetBossRushDrone(1, 7);
        GAMESTATE.raidLeague = new() { league = 2, lvBoss = 23, timeEnd = long.MaxValue };
        var page = Page(25, 0, 26, () => Show(isWin), GamePlayMode.BossRush);
        page.Add(BossRushGameManager.Build());
        return page;
    }

    /// <summary>
    /// Turns on the effect and the dialog of one outcome. It reads UIGameplay.instance, so it has
    /// to be called from an open action, when the scene is running, and not while a page is built.
    /// </summary>
    static void Show(bool isWin)
    {
        var ui = UIGameplay.instance;
        (isWin ? ui.fxWin : ui.fxLose).SetActive(true);
        (isWin ? ui.dialogWin : ui.dialogLose).SetActive(true);
    }

    [GalleryPage("Popups/One more try")]
    static SceneObject Retry() => PopupPages.Page(static () => UIRetryBooster.Show(null));

    [GalleryPage("Popups/An invitation")]
    static SceneObject Invitation() => PopupPages.Page(static () => UIRecommendPlay.Show(TypeRecommendPlay.Tournament));

    [GalleryPage("Popups/Rating")]
    static SceneObject Rating() => Rating(8);

    [GalleryPage("Popups/Rating, early")]
    static SceneObject EarlyRating() => Rating(4);

    static SceneObject Rating(int level) => PopupPages.Page(() =>
    {
        // Set inside the action, not when the page is built, so that each opening starts from its
        // own level.
        GameManager.levelScene = level;
        DialogRateGame.Show(null);
    });

    [GalleryPage("Popups/Support")]
    static SceneObject Support() => PopupPages.Page(AboutUs.Show);

    [GalleryPage("Popups/A new ship")]
    static SceneObject Unlocked() => PopupPages.Page(static () => UIShipUnlocked.Show(7));

    [GalleryPage("Popups/Offline gold")]
    static SceneObject Offline() => Lent(static () =>
    {
        // Puts the start of the absence 570 minutes back, that is nine and a half hours, so there
        // is gold to collect.
        ItemManager.WriteTimestamp(GAMESTATE.TIME_OFFLINE_GOLD, ItemManager.Now.AddMinutes(-570));
        UIOfflineReward.Show(null);
    });

    [GalleryPage("Popups/Welcome back")]
    static SceneObject Back() => Lent(static () => UIWelcomeBack.Show(16, null));

    [GalleryPage("Popups/Thanks for a purchase")]
    static SceneObject Paid() => Lent(static () => UIWelcomePaid.Show(true, false, false, false));

    /// <summary>What it gives is taken back.</summary>
    static SceneObject Lent(Action open)
    {
        var page = PopupPages.Page(open);
        // No level is given, so Borrowed changes no progress: it only keeps the copy of the store
        // and puts it back.
        page.Add(new Borrowed());
        return page;
    }

    /// <summary>
    /// A won level has the next one reached, so level 5 is shown to a player at level 6. The gold
    /// is worked out with stars - 1 as the difficulty, counted from 0: one star is 0, three stars
    /// are 2. A null prepare is skipped.
    /// </summary>
    static SceneObject Won(int level, int stars, Action prepare = null) => Page(level, stars, level + 1, () =>
    {
        GameManager.goldMake = new EndGameGoldManager().TotalCampainGoldReward(level, stars - 1, 1);
        prepare?.Invoke();
        UIGameplay.instance.fxWin.SetActive(true);
        UIGameplay.instance.dialogWin.SetActive(true);
    });

    /// <summary>
    /// Builds the scene in which a result is shown. Here level is the one played, stars is what it
    /// is passed with, and reached is the player's highest level. The battle and the LevelManager
    /// are switched off, so nothing moves behind the dialog. Borrowed stands first and Opener last,
    /// so that the store is lent before open runs.
    /// </summary>
    internal static SceneObject Page(int level, int stars, int reached, Action open, GamePlayMode kind = GamePlayMode.Campaign)
    {
        var mode = BattleMode.Of(kind);
        var battle = mode.MakeManager();
        battle.On = false;
        return new("Result")
        {
            new Borrowed { level = level, stars = stars, reached = reached },
            battle,
            new LevelManager { On = false, level = 1, waveLength = 1, coutWave = 10 },
            new SceneObject("Space") { new QorBackground { mater = Region.Of(battle) } },
            BattleScenes.Display(mode, battle, camera: null),
            new SceneObject("Opener") { new Opener { open = open } },
        };
    }

    /// <summary>Sets the store to how the page wants it, without touching what is on the disk.</summary>
    internal sealed class Borrowed : Component
    {
        /// <summary>
        /// A level of 0 means that the store is lent without any change to it.
        /// </summary>
        public int level, stars, reached;

        /// <summary>
        /// The whole store as a string, taken before the page writes anything.
        /// </summary>
        string own;

        protected override void OnWake()
        {
            own = WKEncryptedData.GetDataString();
            // From here on changes stay in memory, so even a crash leaves the player's saved game
            // as it was.
            WKEncryptedData.canWriteToDisk = false;
            if (level == 0)
                return;
            DecodeData.Set(GAMESTATE.LEVEL, reached);
            // The stars are kept under a key for each level. Below, the difficulty is one less
            // than the stars but not under 0, so a lost level with 0 stars counts as difficulty 0.
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, stars);
            (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, Math.Max(0, stars - 1));
        }

        /// <summary>
        /// Closing the game with the page still open has to restore the store too. Should both
        /// calls come, the second puts back the same copy.
        /// </summary>
        protected override void OnQuit() => OnDestroyed();

        protected override void OnDestroyed()
        {
            // The own data goes back before writing is allowed again; the other way round, the
            // page's values could reach the disk.
            WKEncryptedData.SetDataString(own);
            WKEncryptedData.canWriteToDisk = true;
        }
    }

    sealed class Opener : Component
    {
        public Action open;

        /// <summary>
        /// Brings the scene to the state of a finished level before open runs. The state is Win for
        /// lost levels too; which outcome is seen depends on the effect and the dialog that open
        /// turns on.
        /// </summary>
        protected override void OnBegin()
        {
            LevelManager.Instance.waveLength = 10;
            UIGameplay.instance.HideUiObj();
            GameManager.state = GameManager.State.Win;
            open();
        }

        protected override void OnDestroyed()
        {
            // The boosters' canvas and the popups are cleared by hand, so that they do not stay
            // behind over the next page. The canvas is looked for first, since not every page has
            // one.
            if (Scenes.Find<WKCanvasHUD>() is { } boosters)
                boosters.Host.DestroyNow();
            PopupPages.CloseAll();
        }
    }
}
