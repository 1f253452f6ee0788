/*
 * Handles the buttons that leave or repeat a battle. A click first resets what the battle had
 * borrowed or chosen, then passes the rest of the exit as a callback through at most one
 * interruption: a rating prompt, a spin or an ad. The battle's mode decides where home, the next
 * level and a replay lead. AfterSpin and AfterInter carry the callbacks, so whatever must wait for
 * the interruption belongs inside them.
 */
namespace Torvane;

/// <summary>The ways out of a battle, and what is reset, spent or shown on them.</summary>
public partial class UIGameplay
{
    const float AfterAd = 0.01f;
    /// <summary>
    /// The first is the lowest player level that gets a spin. The second is the value of indexShow
    /// for which HelpPage reads that entry instead of the current level's.
    /// </summary>
    const int SpinFromLevel = 5, HelpPages = 161;

    public bool isClickReplay;

    /// <summary>The battle is left, with all that was chosen for it but its level, which the screen still tells.</summary>
    public void ClearCacheItem()
    {
        ItemManager.isReplayPvP = false;
        Sortie.Renew(GameManager.levelScene);
    }

    public void ClickHome()
    {
        ClearCacheItem();
        ResetLoans();
        Audio.Volume = SoundManager.MAX_VOLUME;
        // A room match is tested first because the room must be left before another scene loads;
        // it gets neither ad nor spin. Otherwise the spin is tried only where ads are not allowed,
        // and an allowed ad that is not ready means going home directly.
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
        // The tutorial ends here: it skips the rating, the ad, the spin and the save below. The
        // name dialog comes first when tutPVPFirst is set, and PassTutorial then runs as its
        // callback.
        if (GameContext.Instance.isTutorial)
        {
            if (GAMESTATE.tutPVPFirst)
                TZScript.UI.DialogInputName.Show(PassTutorial);
            else
                PassTutorial();
            return;
        }
        if (IsRatePromptDue && GameManager.Instance.Mode.MayAskForRating)
            DialogRateGame.Show(LoadHomeOrEvent);
        else
            LeaveResult();
        // Runs right after the exit has been started, without waiting for a prompt or ad to close.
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
        // Goes home directly, with no ad or spin in between.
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

    public void LoadHomeOrEvent() => GameManager.Instance.Mode.GoHome(this);

    public void ClickNextLevel() => GameManager.Instance.Mode.GoOn(this);

    public void ClickReplayWin()
    {
        isClickReplay = true;
        // The order matters: the rating prompt replaces both spin and ad, and only its path hides
        // the win dialog itself before the mode prepares the replay.
        if (IsRatePromptDue)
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

        void PrepareAgain() => GameManager.Instance.Mode.PlayAgain(this);
    }

    public void ClickReplayLose()
    {
        isClickReplay = true;
        if (IronSourceManager.IsAllowInter())
            AfterInter(PlacementName.Replay, EndReplay);
        else
            AfterSpin(EndReplay);
    }

    /// <summary>Where a lost battle is played again from.</summary>
    public void EndReplay()
    {
        CheckDontWatchVideo();
        GameManager.Instance.Mode.PlayAgain(this);
    }

    /// <summary>The level is prepared anew.</summary>
    internal void PrepareLevelAgain()
    {
        Show(dialogLose, false);
        UICustomItem.Show(false);
    }

    internal void PrepareRunAgain()
    {
        Show(dialogEndless, false);
        UICustomItem.Show(true);
    }

    public void ClickReplaySurvival()
    {
        ItemManager.isShowSurvival = true;
        AfterSpin(() => WaitScene.LoadScene("EndLessChose"));
    }

    public void ClickUpgrade()
    {
        CrossAdsManager.HideFloatAds();
        ItemManager.shipRecommend = ItemManager.shipNotiRequire; // the one for which the button has its sign
        // Only 0 becomes 1; another value stays as it is.
        if (ItemManager.clickUpgradeGame == 0)
            ItemManager.clickUpgradeGame = 1;
        GameManager.Instance.Mode.LeaveForHangar();
        WaitScene.LoadScene("Upgrade");
        CheckDontWatchVideo();
    }

    /// <summary>Where it stands how the level is won; null for most.</summary>
    public string HelpPage => GAMESTATE.Url.ElementAtOrDefault((indexShow == HelpPages ? HelpPages : GameManager.levelScene) - 1);

    /// <summary>
    /// HelpPage counts from 1 while its table counts from 0: level 1 reads entry 0, and indexShow
    /// 161 reads entry 160. Outside the table it gives null.
    /// </summary>
    public void ClickHelp() => Links.Open(HelpPage);

    /// <summary>Only where there is a store whose visitors could read it.</summary>
    static bool IsRatePromptDue => ServiceSettings.Instance.store != ""
        && ItemManager.statusFirstGame && GameManager.levelScene is 4 or 8 && WKEncryptedData.GetInt("RateGame") == 0;

    internal void GoToNextLevel()
    {
        // There is no level after the last one, so the sortie is renewed for the same level and
        // the player goes home.
        if (GameManager.levelScene >= SyncDataUtil.MAX_LEVEL)
        {
            ClearCacheItem();
            Audio.Volume = SoundManager.MAX_VOLUME;
            WayBack.GoHome();
            return;
        }
        if (IsRatePromptDue)
        {
            // The next level is set only when the prompt closes. After level 4, for example, the
            // callback renews the sortie for level 5 and then opens the level choice.
            DialogRateGame.Show(() =>
            {
                Sortie.Renew(GameManager.levelScene + 1);
                ChooseLevel();
            });
            return;
        }
        // Set before any ad or spin, so that the scene which follows finds the new level whichever
        // branch leads there.
        Sortie.Renew(GameManager.levelScene + 1);
        if (IronSourceManager.IsAllowInter())
            AfterInter(PlacementName.ClickHome, ChooseLevel);
        else if (IsSpinDue)
            UISpinEndgame.Show(static () => WaitScene.LoadScene("ChoseLevel"));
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
        // An ad and a spin exclude each other: the spin is considered only when no ad is allowed.
        if (IronSourceManager.IsAllowInter())
            AfterInter(PlacementName.ClickHome, LoadHomeOrEvent);
        else
            AfterSpin(LoadHomeOrEvent);
    }

    internal static void SpendEnergyFor(string scene, int energy)
    {
        // Too little energy shows the popup and leaves the sortie untouched, with nothing paid.
        // The scene loads only after payment.
        if (!EnergyTimeManager.CheckEnoughEnergy(energy))
        {
            PopupBonusEnergy.Show(energy);
            return;
        }
        Sortie.Repeat();
        BattleFare.Pay(energy);
        WaitScene.LoadScene(scene);
    }

    /// <summary>What a match or a league had put on or taken off.</summary>
    static void ResetLoans()
    {
        ItemManager.isPvpFullSkill = false;
        ItemManager.CheckResetPVPRandomShip();
    }

    // What may come between a result and the next scene. It only delays the exit, which then goes on once.

    bool IsSpinDue => !hasComeUp && uiDoubleGold != null && uiDoubleGold.isShowSpinEndgame && UISpinEndgame.CanSpin && ItemManager.PlayerLevel >= SpinFromLevel;

    /// <summary>
    /// Runs the exit at once unless a spin is due; otherwise the spin screen receives it. An offer
    /// that has already come up sets hasComeUp and so rules out the spin, as does a player level of
    /// 4 or less.
    /// </summary>
    internal void AfterSpin(Action next)
    {
        if (IsSpinDue)
            UISpinEndgame.Show(next);
        else
            next();
    }

    static void AfterInter(PlacementName place, Action next)
    {
        // The ad manager gets a routine rather than the callback itself, so the exit runs one
        // short wait after the routine starts.
        IronSourceManager.ShowInterAd(GoOn(), place.ToString());

        IEnumerator<Wait> GoOn()
        {
            yield return AfterAd;
            next();
        }
    }

    internal void CheckDontWatchVideo()
    {
        if (uiDoubleGold != null)
            uiDoubleGold.CheckTurnDontWatchVideo();
    }
}
