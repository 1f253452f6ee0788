/*
 * Carries a finished match from its booking to the choice of what comes next. Settle books the
 * result once, possibly while the dialog is still hidden, and leaves points, medals, gold, coins
 * and letters in fields. The first OnEnabled calls Settle again in case that has not happened,
 * then Fill turns those fields into texts and icons. Fill starts ShowLeague, which counts the
 * points and then calls ShowWays, or for clan matches calls ShowWays directly. The rematch methods
 * change the buttons and their message meanwhile.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>
/// The end of a match against others: how far both came, what it means for the player's league and his
/// wins in a row, and the way to a rematch. What it gives is the player's before it comes.
/// </summary>
public partial class MultiDialogWinLose : SimpleSingleton<MultiDialogWinLose>
{
    /// <summary>
    /// GoldOfLevel is both the divisor and the cap of the bonus for the player's level. Ads begin
    /// one level above LastLevelWithoutAds, at 10.
    /// </summary>
    const int GoldOfMatch = 600, GoldOfLevel = 300, LastLevelWithoutAds = 9, GiftSize = 92;

    public bool isWin, isPvPTeam, isClanTour;

    public Label txtWaveTimes, wave, waveOther, txtModePVP, txtTime, bonusPoint, totalPoint, txtBeatUser, txtWinStreak, replayMsg, cause, unit;
    public SceneObject btnSummary, btnShare, objWinStreak, uiButton, own, other, sides, confetti, boosterX2, boosterZero, testBug;
    public Row rewards;

    /// <summary>A row for each of four who have flown for themselves.</summary>
    public Column places;

    /// <summary>Whose points are just below and just above the player's.</summary>
    public Row nextFr;
    public MainButton replayBtn, nextBtn;
    public SideButton btnNewRival;
    public Well league;
    public ProgressBar imgProgressPoint;
    public LeagueMark imgMedal;
    public SegmentBar streak;
    public ItemCell streakGift, nextGift;

    // What the match has brought.
    int pointChange, medals, gold, coins;
    /// <summary>
    /// Found in Settle and kept, because ShowRejoindCount writes them again when the count falls
    /// back to zero.
    /// </summary>
    int[] letters;
    bool hasStageGift;

    /// <summary>
    /// Settled and filled are separate, as the battle can settle before the dialog is seen.
    /// isHurried holds a press until ShowLeague clears it.
    /// </summary>
    bool isSettled, isFilled, isHurried;

    /// <summary>Chicken has decided, and not the waves.</summary>
    bool isByItems;

    static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    static PvPGameConfig Config => Flow.Config;

    static GameManager Battle => GameManager.Instance;

    static UIGameplay Screen => UIGameplay.instance;

    static bool IsArena => Config?.pvpType == PVPType.PVPArena;

    public void OnClickSummary() => UIPvpMatchSummary.ShowLast();

    public void ShareWin() => Share.ShareScreenshotWithText(Text("popup_victory"));

    // The rematch

    /// <summary>How many of the others want one.</summary>
    public void ShowRejoindCount(int count)
    {
        // The && binds before the ||: the arena ignores each call, while a zero is ignored just as
        // long as the ways on are hidden.
        if (IsArena || !uiButton.ActiveSelf && count == 0)
            return;
        replayMsg.Text = count == 0
            ? NewbieEventManager.WriteLetters(letters)
            : Config?.maxPlayer == 2 ? Text("txt_opt_rejoined")
            : Text(count == 1 ? "txt_replay_rejoind_1" : "txt_replay_rejoind", count);
    }

    /// <summary>The golden button counts down.</summary>
    public void ShowReplayTime(int remainSeconds)
    {
        if (replayBtn.Interactable)
            replayBtn.Text = $"{Text("pvp_button_replay")} ({remainSeconds})";
    }

    /// <param name="why">What the player reads in place of the offer.</param>
    public void ReplayTimeOut(string why = "")
    {
        replayBtn.Interactable = false;
        replayBtn.Host.SetActive(false);
        // ActiveSelf, because uiButton above it may still be hidden when Fill calls this. In an
        // arranged match the side button is off, so nextBtn stays off too and the way back
        // remains. A second call finds the side button off and changes the text alone.
        if (btnNewRival.Host.ActiveSelf) // now that is the way on
        {
            btnNewRival.Host.SetActive(false);
            nextBtn.Host.SetActive(true);
        }
        replayMsg.Text = why;
    }

    protected override void OnEnabled()
    {
        if (Screen != null)
            Screen.bgDark.SetActive(true);
        if (ItemManager.PlayerLevel > LastLevelWithoutAds)
            CrossAdsManager.ShowFloatAds();
        // Enabling again brings back the background and the ads, but filling twice would add the
        // children of the rows a second time.
        if (isFilled)
            return;
        isFilled = true;
        Settle();
        Fill();
        SoundManager.instance.PlayMusic(isWin ? GAMESTATE.MUSIC_VICTORY2 : GAMESTATE.MUSIC_DEFEAT, false);
        confetti.SetActive(isWin);
    }

    protected override void OnDisabled()
    {
        if (Screen != null)
            Screen.bgDark.SetActive(false);
        CrossAdsManager.HideFloatAds();
    }

    protected override void OnFrame()
    {
        // The |= keeps a short press until the coroutine looks at it; a plain assignment would
        // lose it on the next frame.
        isHurried |= Input.PointerDown || Input.Down(Key.Enter);
        // GoToArena puts its own button into replayBtn, so Enter works there without a case of its
        // own.
        var way = replayBtn.Interactable ? replayBtn : nextBtn;
        if (way.Host.Active && PopupManager.IsScreenFree && Input.Down(Key.Enter))
            EnterKey.Press(way);
    }

    /// <summary>Books once what the match means for the player. The battle calls it as soon as the match is decided.</summary>
    public void Settle()
    {
        if (isSettled)
            return;
        // Set before the bookings, so that a call during or after them books nothing twice.
        isSettled = true;
        // Kept without its sign; isWin tells the direction. GiveRewards and BookPoints read it, so
        // it has to be set before them.
        pointChange = Math.Abs(MatchStake.Points);
        Battle.UpdateEndingGameProfile(false);
        ItemManager.SetFirstPvPMatch(1);
        if (!IsArena && Config?.maxPlayer == 2)
            Stored.Once("TrackFirstPVP", static () => AnalysticManager.LogAttribution("Start_Play_PVP", "af_quantity", 1));
        letters = NewbieEventManager.FindLetters(isWin);
        if (isWin)
            CountWin();
        else
            CountLoss();
        GiveRewards();
        BookPoints();
        AchivermentManager.timesPlayPVP++;
        NewQuestManager.CountBattle(GamePlayMode.PVP);
        SetWinStreak(); // as it stood before its gifts
        PayStreak();
    }

    /// <summary>Shows what was booked, and what else follows from it: until now the battle was on the screen.</summary>
    void Fill()
    {
        btnSummary.SetActive(UIPvpMatchSummary.sumEnabled);
        ShowPlayers();
        // Copied into locals, so that the text function below depends neither on Config nor on the
        // mode, which is reset right after.
        var (isArena, size) = (IsArena, isPvPTeam ? "txt_2vs2" : Config?.maxPlayer == 4 ? "txt_1vs3" : "txt_1vs1");
        var rule = PvpMultiverseManager.instanceExists ? PvpMultiverseManager.Instance.PvpMultiverseModeType : PvpMultiverseModeType.None;
        txtModePVP.Text = Text(() =>
            (isArena ? Text("txt_arena") : Capitals(Text(size))) + (rule == PvpMultiverseModeType.None ? "" : $" · {PanelVoteMultiverse.NameOf(rule)}"));
        // ShowPlayers and rule have read the mode by now; an earlier reset would lose the chicken
        // and race cases.
        if (PvpMultiverseManager.instanceExists)
            PvpMultiverseManager.Instance.ResetMode();
        txtTime.Text = Flow.TotalMatchTime.ToStringMMSS();
        ShowRewards();
        ShowChange();
        boosterX2.SetActive(isWin && ItemManager.boosterX2);
        boosterZero.SetActive(!isWin && ItemManager.boosterZero);
        testBug.SetActive(ItemManager.forceWinTest);
        AchivermentManager.Instance.UpdateData();
        ShowGifts();
        if (IsArena)
            ShowRun();
        var isOfClan = Config?.pvpType == PVPType.PvP1vs1Clan;
        league.Host.SetActive(!isOfClan); // it stays out of it
        // Has to stand before the call of ReplayTimeOut below, which looks at this button to
        // decide whether nextBtn appears.
        btnNewRival.Host.SetActive(Config is not { IsArranged: true });
        if (isOfClan)
            rewards.At(0, -100);
        ShowPrice();
        // Either path reaches ShowWays once: here directly, as no points are counted up, otherwise
        // at the end of ShowLeague.
        if (isClanTour || isOfClan)
            ShowWays();
        else
            Run(ShowLeague());
        // Without isPvP22Invite a team gets no rematch offer. The empty reason clears the message,
        // and the next check fills it with the letters.
        if (isPvPTeam && !ItemManager.isPvP22Invite)
            ReplayTimeOut();
        if (replayMsg.Text == "") // there is no news of a rematch yet
            replayMsg.Text = NewbieEventManager.WriteLetters(letters);
    }

    /// <summary>Another match costs as much as this one, unless this one has brought too much.</summary>
    void ShowPrice()
    {
        const float Size = 30, OfEnergy = 112, OfStake = 144;
        var (energy, stake) = (MatchStake.EnergyFor(Config), Config == null || PVPFeeManager.IsFree(Config.pvpType) ? 0 : Config.bet);
        if (energy + stake == 0)
            return;
        // Both buttons get a tag, since ReplayTimeOut may swap them later. Its width is 112 for
        // energy, 144 for a stake and 256 for both.
        foreach (var way in new[] { replayBtn, nextBtn })
            way.row.Add(new Image("ui/well", (energy > 0 ? OfEnergy : 0) + (stake > 0 ? OfStake : 0), 58)
            {
                new Row(14)
                {
                    energy > 0 ? new PriceTag("energy", energy, Size) : null,
                    stake > 0 ? new PriceTag(Config.betType == BetType.Gold ? "gold" : "crystal", stake, Size) : null,
                },
            });
    }

    /// <summary>Two sides stand face to face, teams with the sum of what both have reached. Of four each has his place.</summary>
    void ShowPlayers()
    {
        var all = Flow.PVPController.Everybody.ToArray();
        var mine = all.FirstOrDefault(static player => player.isLocalPlayer) ?? PvPGameManager.localPlayerData ?? new();
        // False sorts before true, so those who stayed come first, led by the one who got
        // furthest. Cause, ByPlace and Take(1) below rely on others[0] being that one.
        var others = all.Where(player => isPvPTeam ? player.teamId != mine.teamId : player.id != mine.id).OrderBy(HasLeft).ThenByDescending(static player => player.Reached).ToArray();
        PvPPlayerData[] side = isPvPTeam ? [.. all.Except(others).OrderByDescending(static player => player.Reached)] : [mine];
        // Without teams just the best rival counts: 12 waves against 10, 8 and 5 are compared as
        // 12 to 10.
        var rivals = isPvPTeam ? others : others.Take(1);
        var (waves, hisWaves) = (side.Sum(static player => player.wave), rivals.Sum(static player => player.wave));
        var (items, hisItems) = (side.Sum(static player => player.countItem), rivals.Sum(static player => player.countItem));
        // Equal counts, 0 to 0 included, leave the decision to the waves. Must be set before
        // Cause, PlaceRow and NumberOf, which read it.
        isByItems = items != hisItems;
        cause.Text = Cause(side, others, waves, hisWaves);
        var hasPlaces = !isPvPTeam && others.Length > 1;
        sides.SetActive(!hasPlaces);
        if (hasPlaces)
        {
            foreach (var (i, player) in ByPlace(mine, others).Index())
                places.Add(PlaceRow(i + 1, player, player == mine));
            places.Rebuild();
            return;
        }
        wave.Text = isByItems ? $"x{items}" : $"{waves}";
        own.Add(Portraits(side, "rare", Ink.Cyan).Host);
        if (others.Length == 0)
            return;
        waveOther.Text = isByItems ? $"x{hisItems}" : $"{hisWaves}";
        other.Add(Portraits(others, "mythic", Ink.Rival).Host);
        if (isByItems)
        {
            unit.Text = "";
            sides.Add(Chicken(60).At(0, 96).Host);
        }
        else if (PvpMultiverseManager.IsRunning(PvpMultiverseModeType.ChickenDinner)) // both have as much, so the waves decide
            txtWaveTimes.Text = $"x{items} – x{hisItems}";
        else if (!isPvPTeam && mine.wave == others[0].wave && !IsOut(mine) && !IsOut(others[0])) // who was there first has won
            txtWaveTimes.Text = $"{ReachedAt(mine)} – {ReachedAt(others[0])}";

        // A total of 600 seconds and a waveTime of 45 show as 555 seconds; the floor of 0 prevents
        // a negative time.
        static string ReachedAt(PvPPlayerData player) => Math.Max(0, Flow.TotalMatchTime - player.waveTime).ToStringMMSS();
    }

    static Image Chicken(float size) => new("pickups/chicken", size, size);

    /// <summary>Whoever still flies stands before those who are out, and the winner before all.</summary>
    IEnumerable<PvPPlayerData> ByPlace(PvPPlayerData mine, PvPPlayerData[] others)
    {
        // After a defeat the best of those who stayed is taken for the winner. ShowPlayers calls
        // this with at least two others, so others[0] exists.
        var first = isWin ? mine : others[0];
        return others.Append(mine).OrderByDescending(player => player == first).ThenBy(IsOut).ThenByDescending(static player => player.Reached);
    }

    Image PlaceRow(int place, PvPPlayerData player, bool isOwn) => new("ui/glass", Inner, 48, (isOwn ? Ink.Cyan : Ink.Rival).Fade(isOwn ? 1 : 0.55f))
    {
        new Label($"{place}", 32, place == 1 ? Ink.Gold : null, 50, 44) { Outline = 3 }.Pin(0, 0.5f).At(8, 0),
        new Face(player.avaOff, 42, player.countryCode).Pin(0, 0.5f).At(66, 0),
        new Label(SyncDataUtil.ShownName(player.name), 23, isOwn ? Ink.Cyan : null, 230, 32, Align.Left) { Outline = 2, Rich = false }.Pin(0, 0.5f).At(122, 0),
        new Row(8, 200, 40, Align.Right)
        {
            HasFallen(player) ? new Icon("skull", 28) : HasLeft(player) ? new Icon("exit", 28) : null,
            isByItems ? Chicken(32) : new Label(Text("txt_wave"), 20, Ink.Ice),
            new Label(NumberOf(player), 32) { Outline = 3 },
        }.Pin(1, 0.5f).At(-16, 0),
    };

    string NumberOf(PvPPlayerData player) => isByItems ? $"x{player.countItem}" : $"{player.wave}";

    /// <summary>In a team each one has his own number below him.</summary>
    Row Portraits(PvPPlayerData[] players, string frame, Color ink)
    {
        var (isAlone, row) = (players.Length == 1, new Row(6));
        foreach (var player in players)
            row.Add(new Column(2)
            {
                new Face(player.avaOff, isAlone ? 100 : 70, player.countryCode, frame: frame),
                new Label(SyncDataUtil.ShownName(player.name), isAlone ? 22 : 18, ink, isAlone ? 210 : 112, 28) { Outline = 2, Capitals = true, Rich = false },
                isAlone ? null : new Label(NumberOf(player), 28, null, 112, 34) { Outline = 3 },
            });
        return isAlone ? row : row.At(0, -14);
    }

    void CountWin()
    {
        // The comparison is strict: with a MostBonus of 10, a win of 17 points does not count for
        // the streak and one of 18 does. The champions' event hangs on the same condition.
        if (AllowWinStreakPoint() && RoomManager.winPointEnd > new PVPPointCalculator().MostBonus + 7)
        {
            ItemManager.SetWinStreak(1);
            if (ItemManager.CheckMiniEvent(MiniEvent.PVP_CHAMPION))
                CountForChampions();
        }
        if (RoomManager.winPointEnd > 0)
            OnlineQuestManager.Count(TypeBattleQuest.PVP_QUEST);
        // In a duel the win counts here only while the play count against this opponent is at most
        // 1; larger rooms skip that test.
        if (Config?.maxPlayer != 2 || new PVPPointCalculator().GetPlayCountThisOpponent(RoomManager.opponentId) <= 1)
            AchivermentManager.timeWinPVPConsecutive++;
    }

    void CountLoss()
    {
        ItemManager.SetWinStreak(0);
        AchivermentManager.timeWinPVPConsecutive = 0;
    }

    void CountForChampions()
    {
        if (isPvPTeam)
            ItemManager.SetOPDefeatedPvP2vs2(2, 0);
        else if (Config.maxPlayer == 4)
            ItemManager.SetOPDefeatedPvP1vs3(3, 0);
        else
            ItemManager.SetOPDefeatedPvP1vs1(1, 0);
    }

    void GiveRewards()
    {
        GiveMedals();
        if (!IsArena)
            gold = GetGoldRewardPvP();
        if (gold > 0)
        {
            GoldInapp.UpdateGold(gold, CollectGold.PvP, PVPType.PvP1vs1);
            DailyTaskManager.UpdateData(0, 0, 0, gold);
        }
        if (isWin)
            coins = UIEndgameController.EarnEventCoins(EventCoinSource.Pvp);
    }

    /// <summary>A boss may still burst after the end.</summary>
    void GiveMedals()
    {
        // The field medals holds what has been given so far, so a later call hands out the
        // difference: 3 at Settle and 5 at ShowRewards give 2 more.
        if (Battle.bossMedal > medals)
            ItemManager.SetBossMedal(Battle.bossMedal - medals);
        medals = Battle.bossMedal;
    }

    void ShowRewards()
    {
        GiveMedals();
        // A lost stake shows as a red amount. Show skips what is not above 0, so the next line
        // adds a cell just for a gain.
        if (MatchStake.Payout < 0)
            rewards.Add(new PriceTag(MatchStake.PayoutType == BetType.Gold ? "gold" : "crystal", "−" + Grouped(-MatchStake.Payout), 44, Ink.Danger));
        Show(MatchStake.PayoutType == BetType.Gold ? TypeRewardAll.GOLD : TypeRewardAll.CRYSTAL, MatchStake.Payout);
        Show(TypeRewardAll.BOSS_MEDAL, medals);
        Show(TypeRewardAll.GOLD, gold);
        Show(TypeRewardAll.COIN_EVENT, coins);
        foreach (var thing in Battle.Caught) // the player has had it since then
            Show(thing.Kind, thing.Amount);
        if (Battle.eventStones > 0)
            rewards.Add(new ItemCell("stone", $"x{Battle.eventStones}", Tier.Rare, GiftSize));
        rewards.Rebuild();
        // Rebuild comes first, since the width is that of the laid-out row. A row 725 wide shrinks
        // to 0.8; one narrower than Inner keeps its size.
        rewards.Transform.LocalScale = new(Math.Min(1, Inner / rewards.Rect.Width));
    }

    void Show(TypeRewardAll kind, int amount)
    {
        if (amount > 0)
            rewards.Add(RewardLook.Cell(kind, amount, GiftSize));
    }

    /// <summary>The points themselves have moved with the result; the day, the race and the clan count them, too.</summary>
    void BookPoints()
    {
        if (isWin && RoomManager.winPointEnd > 0)
            PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.PvP, RoomManager.winPointEnd * 2);
        // Taken before the points are counted; a higher number afterwards means that this match
        // has added a gift.
        var gifts = PvPSeason.OfToday.Waiting;
        if (pointChange != 0)
            MatchStake.CountForToday(isWin ? pointChange : -pointChange);
        hasStageGift = PvPSeason.OfToday.Waiting > gifts;
    }

    void ShowChange()
    {
        // After a win ShowLeague names the MVP points on their own, so they are taken off here: 25
        // points with 5 for the MVP read +20.
        bonusPoint.Text = pointChange == 0 ? "" : (isWin ? "+" : "−") + (pointChange - Battle.mvpPoint);
        bonusPoint.Tint = isWin ? Ink.Green : Ink.Danger;
        // This takes one of the two places in nextFr, so ShowNeighbours, which runs later, has
        // room for one entry less.
        if (hasStageGift)
        {
            var done = PvPSeason.StagesDone;
            nextFr.Add(new PriceTag("gift", Text(() => $"{Text("tab_today")} {done}/10"), 32, Ink.Gold));
        }
    }

    /// <summary>For the waves, and for the points of a win. A room among friends brings a third.</summary>
    internal int GetGoldRewardPvP()
    {
        // Worked through: league 4, 20 waves and a win of 15 points give 20 * 7 + 15 * 7 = 245.
        // Level 30 adds 245 * 30 / 300 = 24, and isPvPRandom a fifth of 269, which is 53. The 322
        // are rounded down to 320, or with a password become 322 / 30 * 10 = 100.
        var league = PVPPointCalculator.GetLevelPvP(DecodeData.Get(GAMESTATE.PVP_POINT));
        var gold = (LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0) * (league / 2 + 5);
        if (isWin)
            gold += pointChange * (league + 3);
        // The cap comes before the other bonuses, so 600 can still grow to 900 by level, and to
        // 1080 with isPvPRandom.
        gold = Math.Min(gold, GoldOfMatch);
        gold += Math.Min(gold * Inventory.GetUserProfileLevel() / GoldOfLevel, GoldOfLevel);
        if (ItemManager.isPvPRandom)
            gold += gold / 5;
        return string.IsNullOrEmpty(Config?.password) ? gold / 10 * 10 : gold / 30 * 10;
    }

    /// <summary>Friends cannot give each other wins in a row.</summary>
    static bool AllowWinStreakPoint() => Config?.pvpType switch
    {
        PVPType.PvP2vs2 or PVPType.PvP2vs2Super => !ItemManager.isPvP22Invite,
        PVPType.PvP1vs1 => string.IsNullOrEmpty(Config.password),
        _ => true,
    };

    void ShowWays()
    {
        EventBackButton.endGameSuccess = true;
        if (MatchStake.HasReachedLimit && !IsArena)
            PVPPlayLimitDialog.Show(limit40: !PVPFeeManager.IsNoBetPlay(), static isLeaving =>
            {
                if (isLeaving)
                    Flow.LeaveRoom(null);
            });
        if (IsArena)
            Run(GoToArena());
        // Without a chat instance the pattern does not match, so the buttons appear; in the arena
        // GoToArena makes its own.
        uiButton.SetActive(!IsArena && InGameChatManager.Instance.OrNull() is not { IsAgreed: true });
    }
}
