/*
 * Each click handler here turns a button of the battle or its result into the next scene. Several
 * first reset static flags in ItemManager, then test the battle's mode in a fixed order, so that
 * the first match decides where to go. Where an ad or the spin may come between, the exit is
 * handed on as a callback to AfterInter or AfterSpin, so code after such a call cannot count on
 * the exit having happened. LoadHomeOrEvent is the common end of the ways home, EndReplay of a
 * replay after a loss, and GoToNextLevel of an ordinary win.
 */
namespace Torvane;

/// <summary>The ways out of a battle, and what is reset, spent or shown on them.</summary>
public partial class UIGameplay
{
    /// <summary>
    /// The wait before the exit goes on, after an ad as well as where ClickHome has none to show.
    /// </summary>
    const float AfterAd = 0.01f;
    /// <summary>
    /// The spin limit is inclusive: player level 5 can get it, 4 cannot. HelpPages is also the
    /// value of indexShow that makes ClickHelp ignore the level.
    /// </summary>
    const int SpinFromLevel = 5, HelpPages = 161;

    public bool isClickReplay;

    /// <summary>Takes the boosters chosen for this battle off again.</summary>
    public void ClearCacheItem()
    {
        // Static flags keep their values when a scene is loaded, so one that is left on here would
        // still be set when the next battle begins.
        ItemManager.isPause = ItemManager.isInvi = ItemManager.life = ItemManager.powerUp = ItemManager.superPower = false;
        ItemManager.activeBoom = ItemManager.activeInvi = ItemManager.isReplayPvP = false;
        ItemManager.maxTimeFuel = 0;
    }

    public void ClickHome()
    {
        ClearCacheItem();
        ResetLoans();
        Audio.Volume = SoundManager.MAX_VOLUME;
        // A room has to be left first, so this test precedes ad and spin. Otherwise there are
        // three cases: no ad allowed gives the spin its chance, allowed and ready shows the ad,
        // allowed but not ready goes home after the short wait with neither.
        if (IsRoomMatch)
            LeaveRoomFor(PvPHome);
        else if (!ItemManager.isAllowInter())
            AfterSpin(() => After(AfterAd, GoHome));
        else if (IronSourceManager.IsInterAvailable)
            AfterInter(PlacementName.ClickHome, GoHome);
        else
            After(AfterAd, GoHome);

        void GoHome()
        {
            LoadHomeOrEvent();
            CheckDontWatchVideo();
        }
    }

    public void ClickHomeWin()
    {
        ItemManager.isReplayPvP = false;
        ResetLoans();
        CrossAdsManager.HideFloatAds();
        // The tutorial ends at the choice of levels and not at home, and returns before the rating
        // prompt and the save below. With tutPVPFirst the name dialog receives PassTutorial as its
        // callback.
        if (GameContext.Instance.isTutorial)
        {
            if (GAMESTATE.tutPVPFirst)
                TZScript.UI.DialogInputName.Show(PassTutorial);
            else
                PassTutorial();
            return;
        }
        if (GameManager.Instance.isHellMode)
        {
            LeaveResult();
            return;
        }
        // The prompt takes the place of ad and spin: its callback is LoadHomeOrEvent itself, not
        // LeaveResult.
        if (IsRatePromptDue && !GameManager.Instance.isEvent)
            DialogRateGame.Show(LoadHomeOrEvent);
        else
            LeaveResult();
        // Does not wait for a dialog, ad or spin begun above; what their callbacks change later is
        // not part of this save.
        WKEncryptedData.Save(false, false);

        static void PassTutorial()
        {
            Player.PassFirstToutorial();
            WaitScene.LoadScene("ChoseLevel");
        }
    }

    public void ClickHomeLose()
    {
        ResetLoans();
        CrossAdsManager.HideFloatAds();
        ClearCacheItem();
        // A room match gets no ad or spin here; LoadHomeOrEvent leaves the room.
        if (IsRoomMatch)
            LoadHomeOrEvent();
        else
            LeaveResult();
    }

    public void ClickHomeTournament()
    {
        if (ItemManager.isAllowInter() && IronSourceManager.IsInterAvailable)
            AfterInter(PlacementName.ClickHome, () => WaitScene.LoadScene("Tournament"));
        else
            WaitScene.LoadScene("Tournament");
    }

    /// <summary>
    /// The order of the tests is the priority of the modes: a survival battle goes to EndLessChose
    /// even if isEvent is set as well.
    /// </summary>
    public void LoadHomeOrEvent()
    {
        var battle = GameManager.Instance;
        if (battle.survival)
            WaitScene.LoadScene("EndLessChose");
        else if (battle.isHellMode)
            WaitScene.LoadScene("Home");
        else if (battle.isEvent || isEvent)
            WaitScene.LoadScene("Event");
        else if (IsRoomMatch)
            LeaveRoomFor(() =>
            {
                // Config is read once the callback runs, not at the click. If it is null,
                // multiClanTour alone chooses the scene.
                if (PvPGameFlowHandler.Instance.Config is { } config)
                    LoadPvPHome(config);
                else
                    WaitScene.LoadScene(battle.multiClanTour ? "ClanFightHome" : "EndLessChose");
            });
        else
        {
            WaitScene.LoadScene("Home");
            CheckDontWatchVideo();
        }
    }

    public void ClickNextLevel()
    {
        var battle = GameManager.Instance;
        // Modes with their own way back are taken first. What remains for GoToNextLevel is the
        // plain level and the boss level of endless.
        if (ItemManager.isSpecialMode)
        {
            ClearCacheItem();
            Audio.Volume = SoundManager.MAX_VOLUME;
            WaitScene.LoadScene("ChoseLevel");
        }
        else if (battle.bossCampaign || battle.miniBossMode)
        {
            // Each line can only switch its flag on. With bossCampaign true the first becomes true
            // and the second keeps its value; in a mini boss battle it is the other way round.
            ItemManager.isBackBoss |= battle.bossCampaign;
            ItemManager.isBackMiniBoss |= !battle.bossCampaign;
            WaitScene.LoadScene("ChoseLevel");
        }
        else if (battle.bossRush)
            JoinBossRush();
        else if (IsHeroBattle)
        {
            ItemManager.isGoHeroMode = true;
            AfterSpin(() => WaitScene.LoadScene("ChoseLevel"));
        }
        else if (endless && !bossLevel)
        {
            NewQuestManager.isGoEndless = true;
            AfterSpin(() => WaitScene.LoadScene("ChoseLevel"));
        }
        else
            GoToNextLevel();
    }

    public void ClickReplayWin()
    {
        isClickReplay = true;
        // A campaign boss is paid for with energy again and meets neither prompt, ad nor spin.
        // Level 0 outside endless goes to Upgrade instead of being replayed.
        if (GameManager.Instance.bossCampaign)
            SpendEnergyFor("LoadingBoss", ItemManager.costEnergyCampaign);
        else if (GameManager.levelScene == 0 && !endless)
            WaitScene.LoadScene("Upgrade");
        else if (IsRatePromptDue)
            DialogRateGame.Show(() =>
            {
                Show(dialogWin, false);
                PrepareAgain();
            });
        else if (!ItemManager.isAllowInter())
            AfterSpin(PrepareAgain);
        else if (IronSourceManager.IsInterAvailable)
            AfterInter(PlacementName.Replay, PrepareAgain);
        else
            PrepareAgain();

        void PrepareAgain() => UICustomItem.Show(endless);
    }

    public void ClickReplayLose()
    {
        isClickReplay = true;
        // Clears less than ClearCacheItem does: life, powerUp and superPower, among others, stay
        // as they are for the replay.
        ItemManager.activeBoom = ItemManager.activeInvi = false;
        ItemManager.maxTimeFuel = 0;
        if (IronSourceManager.IsAllowInter())
            AfterInter(PlacementName.Replay, EndReplay);
        else
            AfterSpin(EndReplay);
    }

    /// <summary>Where a lost battle is played again from.</summary>
    public void EndReplay()
    {
        CheckDontWatchVideo();
        // The order matters where flags overlap: with isSpecialDrone and isSpecialMode both set,
        // the drone's popup opens.
        var battle = GameManager.Instance;
        if (battle.bossCampaign)
            SpendEnergyFor("LoadingBoss", ItemManager.costEnergyCampaign);
        else if (battle.miniBossMode)
            SpendEnergyFor("LoadingMiniBoss", ItemManager.costEnergyPVP);
        else if (battle.bossRush)
            JoinBossRush();
        else if (endless)
        {
            Show(dialogEndless, false);
            UICustomItem.Show(true);
        }
        else if (ItemManager.isSpecialDrone)
        {
            Show(dialogSpecialDroneResult, false);
            // The popup is given one less than the stored level: 3 opens it with 2.
            UIPopupSpecialDrone.Show(ItemManager.levelDroneSpecial - 1);
        }
        else if (ItemManager.isSpecialMode)
        {
            Show(dialogSpecialResult, false);
            UILevelSpecial.Show(ItemManager.levelSpecial);
        }
        else if (IsHeroBattle)
            UICustomHero.Show();
        else
        {
            Show(dialogLose, false);
            UICustomItem.Show(false);
        }
    }

    public void ClickReplaySurvival()
    {
        ItemManager.isShowSurvival = true;
        AfterSpin(() => WaitScene.LoadScene("EndLessChose"));
    }

    public void ClickUpgrade()
    {
        CrossAdsManager.HideFloatAds();
        ItemManager.shipRecommend = 0;
        // Only 0 becomes 1; a later value is kept.
        if (ItemManager.clickUpgradeGame == 0)
            ItemManager.clickUpgradeGame = 1;
        WaitScene.LoadScene("Upgrade");
        CheckDontWatchVideo();
    }

    /// <summary>Opens the level's help page; levels beyond the pages have none.</summary>
    public void ClickHelp()
    {
        // Pages count from 1 and the list from 0, so level 3 reads entry 2. Level 0 gives index
        // -1, for which ElementAtOrDefault returns null, as it does past the end, and nothing
        // opens.
        var page = indexShow == HelpPages ? HelpPages : GameManager.levelScene;
        if (GAMESTATE.Url.ElementAtOrDefault(page - 1) is { Length: > 0 } address)
            Links.Open(address);
    }

    /// <summary>For buttons of a scene: 1 again after a win, 2 after a loss, 3 the levels, 4 home, 5 the world boss.</summary>
    public void CheckClickClose(int kind)
    {
        // Another number does nothing.
        switch (kind)
        {
            case 1:
                Show(dialogWin, false);
                UICustomItem.Show(false);
                break;
            case 2: EndReplay(); break;
            case 3: WaitScene.LoadScene("ChoseLevel"); break;
            case 4: LoadHomeOrEvent(); break;
            case 5: WaitScene.LoadScene("BossWorldLoopy"); break;
        }
    }

    static bool IsHeroBattle => GameManager.Instance.isHellMode || GameManager.Instance.isHeroMode;

    /// <summary>
    /// "4 or 8" is one pattern, so all three conditions must hold: level 8 with RateGame at 1 gives
    /// false.
    /// </summary>
    static bool IsRatePromptDue => ItemManager.statusFirstGame && GameManager.levelScene is 4 or 8 && WKEncryptedData.GetInt("RateGame") == 0;

    void GoToNextLevel()
    {
        GameManager.difficultLevelCampaign = 0;
        if (GameManager.levelScene >= SyncDataUtil.MAX_LEVEL)
        {
            ClearCacheItem();
            Audio.Volume = SoundManager.MAX_VOLUME;
            if (endless && bossLevel)
                TournamentHandler.UpdateOnlyTournamentDetail();
            Scenes.Load("Home");
            return;
        }
        // Asked before the level is raised, since it looks at the level just won: after the step 4
        // would be 5 and never match. The callback therefore raises the level itself.
        if (IsRatePromptDue)
        {
            DialogRateGame.Show(() =>
            {
                GameManager.levelScene++;
                ChooseLevel();
            });
            return;
        }
        // Raised before the ad or spin, so ChoseLevel finds the new level whichever way it is
        // reached.
        GameManager.levelScene++;
        if (IronSourceManager.IsAllowInter())
            AfterInter(PlacementName.ClickHome, ChooseLevel);
        else if (IsSpinDue)
            UISpinEndgame.Show(() => WaitScene.LoadScene("ChoseLevel"));
        else
            ChooseLevel();

        void ChooseLevel()
        {
            WaitScene.LoadScene("ChoseLevel");
            CheckDontWatchVideo();
        }
    }

    /// <summary>Home from a result.</summary>
    void LeaveResult()
    {
        if (IronSourceManager.IsAllowInter())
            AfterInter(PlacementName.ClickHome, LoadHomeOrEvent);
        else
            AfterSpin(LoadHomeOrEvent);
    }

    static void SpendEnergyFor(string scene, int energy)
    {
        // Energy is checked before it is taken. If it falls short, the popup opens, nothing is
        // spent and the player stays where he is.
        if (!EnergyTimeManager.CheckEnoughEnergy(energy))
        {
            PopupBonusEnergy.Show();
            return;
        }
        // The cost goes in as a negative change: a cost of 5 is passed as -5.
        ItemManager.SetPVPEnergy(-energy);
        WaitScene.LoadScene(scene);
    }

    /// <summary>What a match or a league had put on or taken off.</summary>
    static void ResetLoans()
    {
        ItemManager.isPvpFullSkill = false;
        ItemManager.EnableSkinSuperLeague();
        ItemManager.CheckResetPVPRandomShip();
    }

    static void JoinBossRush()
    {
        JoinBossRushBehaviour.JoinBossRush(GAMESTATE.user_id, reply =>
        {
            if (reply == null)
                return;
            // League, season and boss level are stored before UIBossRush opens below; keep that
            // order.
            GAMESTATE.raidLeague = new()
            {
                season = reply.ss, league = reply.lg, point = reply.p, lvBoss = reply.lv, claimable = reply.cl, timeBegin = reply.tB, timeEnd = reply.tE,
            };
            NewbieEventManager.SetBossRushSeason(reply.ss);
            DecodeData.Set(GAMESTATE.BOSS_RUSH_LV, reply.lv);
            WaitScene.HideLoading();
            UIBossRush.Show();
        }, error =>
        {
            if (string.IsNullOrEmpty(error))
                return;
            WaitScene.HideLoading();
            ToastManager.Show("Load Boss Raid failed!");
            Log.Error(error);
        });
    }

    // What may come between a result and the next scene. It only delays the exit, which then goes on once.

    bool IsSpinDue => uiDoubleGold != null && uiDoubleGold.isShowSpinEndgame && UISpinEndgame.CanSpin && ItemManager.PlayerLevel >= SpinFromLevel;

    /// <summary>
    /// Without a spin, next runs before this method returns; otherwise the spin screen is given it
    /// to call.
    /// </summary>
    void AfterSpin(Action next)
    {
        if (IsSpinDue)
            UISpinEndgame.Show(next);
        else
            next();
    }

    static void AfterInter(PlacementName place, Action next)
    {
        // GoOn() only creates the iterator. Its body, and so next, starts when ShowInterAd's side
        // steps through it.
        IronSourceManager.ShowInterAd(GoOn(), place.ToString());

        IEnumerator<Wait> GoOn()
        {
            yield return AfterAd;
            next();
        }
    }

    void CheckDontWatchVideo()
    {
        // The double gold panel may be missing, and then there is no turn to check.
        if (uiDoubleGold != null)
            uiDoubleGold.CheckTurnDontWatchVideo();
    }
}
