/*
 * Runs the tabs of the campaign screen and decides which mode it shows. A click passes the level
 * check, waits for a running introduction to close, then opens the tab, which shows its own group
 * and hides the others. Other screens ask for a mode by raising a static flag before they load
 * this scene, and OpenFirstMode takes the flag down again. If no flag is up, a coroutine may show
 * an introduction or press the next level's button. First visits to endless, boss and hero also
 * bring a gift of energy.
 */
namespace Torvane;

/// <summary>The modes and their tabs: from which level each opens, what it gives the first time, and which one the screen begins with.</summary>
public partial class UIChooseLevel
{
    public const int EndlessFrom = 10, BossFrom = 5, HeroFrom = 45;

    internal const int TournamentAfter = 10;
    const float AfterTutorial = 0.5f;
    /// <summary>
    /// GoBoss hands this key to the gift, and WaitShowNextLv reads it to decide whether the boss
    /// introduction is still due.
    /// </summary>
    const string FirstBossVisit = "FirstEnergyBoss";

    /// <summary>The row of the tabs.</summary>
    public LayoutGroup gridMode;

    public ModeTab btnCampaign, btnEndless, btnBoss, btnHero;
    public Button btnPlayEndless;

    ModeTab[] Modes => [btnCampaign, btnEndless, btnBoss, btnHero];

    /// <summary>"Campaign", "Endless", "Boss" or "Hero"; any other name closes all.</summary>
    public void ActiveStateMode(string mode)
    {
        // Setting IsOpen also switches the tab's group, so this one loop shows the chosen mode and
        // hides the rest.
        foreach (var tab in Modes)
            tab.IsOpen = tab.mode.ToString() == mode;
        sides.SetActive(btnCampaign.IsOpen);
        if (!btnCampaign.IsOpen && GoldInapp.instanceExists)
            GoldInapp.Instance.HideReminder();
    }

    public void ClickCampaign()
    {
        CheckShowQuest();
        ojStar.SetActive(true);
        ActiveStateMode(nameof(Type.Campaign));
    }

    [Card(Shelf.Solo, 20)]
    static PlaceCard EndlessCard() => new("btn_endless", static () => GoTo(ref NewQuestManager.isGoEndless))
    {
        FromLevel = EndlessFrom, Palette = "card-teal", Line = static () => Text("txt_stage_x", EndlessLevelGenerator.GetSaveMileStone),
        Picture = static () => new Icon("map/endless", 170),
    };

    public void ClickEndless()
    {
        if (!MayEnter(btnEndless))
            return;
        CheckShowQuest();
        ojStar.SetActive(true);
        AfterIntroduction(GoEndless);
    }

    [Card(Shelf.Solo, 30)]
    static PlaceCard BossCard() => new("btn_boss", static () => GoTo(ref NewQuestManager.isGoBoss))
    {
        FromLevel = BossFrom, Palette = "card-red", Line = static () => Text("txt_boss_stars", OnlyBossTypeManager.Stars.Won, OnlyBossTypeManager.Stars.All),
        Picture = static () => Portrait.OfBoss(LevelOutlook.BossOf(OnlyBossTypeManager.LastMet), 260, 190),
    };

    public void ClickBoss()
    {
        if (!MayEnter(btnBoss))
            return;
        questObject.SetActive(false);
        ojStar.SetActive(true);
        AfterIntroduction(GoBoss);
    }

    [Card(Shelf.Solo, 35)]
    static PlaceCard HeroCard() => new("txt_hero", static () => GoTo(ref NewQuestManager.isGoHero))
    {
        FromLevel = HeroFrom, Palette = "card-gold", Line = static () => Text("txt_stages_completed", HeroWorld.Won, HeroWorld.Count * HeroWorld.Levels),
        Picture = static () => new Image(HeroWorld.Of(HeroWorld.Reached).Globe.Picture(150)),
    };

    public void ClickHero()
    {
        if (!MayEnter(btnHero))
            return;
        questObject.SetActive(false);
        Enter(Type.Hero);
        GiveFirstEnergy("FirstEnergyHero", "txt_online_hero", 10);
    }

    public void ClickTournament() => AfterIntroduction(GoTournament);

    public void ClickDaily()
    {
        if (HasEnergy(ItemManager.costEnergyCampaign))
            WaitScene.LoadScene("DailyChallenge");
    }

    public void ClickPlayEndless()
    {
        const int LastShipped = 9;
        // A saved run goes on without the energy check; only a new one needs the cost at hand.
        if (!GameManager.HasSavedRun && !HasEnergy(ItemManager.costEnergyEndless))
            return;
        if (ItemManager.PlayerLevel < EndlessFrom)
            ToastManager.Show(Text("msg_pass_level", EndlessFrom));
        else if (EndlessLevelGenerator.GetSaveMileStone <= LastShipped || !WKLoadBundle.DownloadAll(GoOn))
            UICustomItem.Show(true);

        void GoOn(bool isLoaded)
        {
            // The whole click runs again, so energy and level are checked anew; a failed download
            // ends here.
            if (isLoaded)
                ClickPlayEndless();
        }
    }

    public void GoEndless()
    {
        GiveFirstEnergy("FirstEnergyEndless", "title_endless", 20);
        Enter(Type.Endless);
    }

    public void GoBoss()
    {
        // Below the level the tab still opens, but the gift is not touched and stays for a later
        // visit.
        if (ItemManager.PlayerLevel >= BossFrom)
            GiveFirstEnergy(FirstBossVisit, "txt_online_boss", 10);
        Enter(Type.Boss);
        // OpenFirstMode only reads this flag and leaves it up, because it is needed here, once the
        // boss tab is open, to change the mode within it.
        if (!ItemManager.isBackMiniBoss)
            return;
        ItemManager.isBackMiniBoss = false;
        if (UIChooseBoss.instance != null)
            UIChooseBoss.instance.ClickChangeMode();
    }

    public void GoTournament()
    {
        ItemManager.isLoginFBInvite = false;
        // Level 10 is refused, level 11 goes on.
        if (ItemManager.PlayerLevel <= TournamentAfter)
            ToastManager.Show(Text("msg_pass_x_lv_campaign_first", TournamentAfter));
        else if (!Web.Reachable)
            ToastManager.Show(Text("msg_check_internet"));
        else if (SyncDataUtil.GetNameUser("") == "")
            TZScript.UI.DialogInputName.Show(GoTournament);
        else
        {
            // The place is read before the screen is left. The way back looks up the instance only
            // when it runs, and so places the map that exists then.
            var place = scrollRect.Place;
            WayBack.Over(() => instance.StayAt(place));
            TournamentManager.Enter();
        }
    }

    internal static void GoTo(ref bool mode)
    {
        // Raised before the scene loads, since OpenFirstMode reads it there.
        mode = true;
        WaitScene.LoadScene("ChoseLevel");
    }

    void WireModes()
    {
        btnCampaign.Clicked = ClickCampaign;
        btnEndless.Clicked = ClickEndless;
        btnBoss.Clicked = ClickBoss;
        btnHero.Clicked = ClickHero;
        btnPlayEndless.Clicked = ClickPlayEndless;
    }

    /// <summary>Other screens lead to a mode; else the map goes on by itself after a level was won, or on PLAY.</summary>
    void OpenFirstMode()
    {
        // The first raised flag wins and the rest are not looked at, so they stay raised. Take
        // lowers a flag as it reads it, which keeps the next visit from opening the same mode
        // again.
        if (Take(ref NewQuestManager.isGoEndless))
            ClickEndless();
        else if (Take(ref NewQuestManager.isGoBoss))
            ClickBoss();
        else if (Take(ref NewQuestManager.isGoHero))
            ClickHero();
        else if (Take(ref ItemManager.isBackBoss) || ItemManager.isBackMiniBoss)
            ClickBoss();
        else if (Take(ref ItemManager.isGoHeroMode))
            ClickHero();
        else
            Run(WaitShowNextLv());

        static bool Take(ref bool flag)
        {
            var was = flag;
            flag = false;
            return was;
        }
    }

    public IEnumerator<Wait> WaitShowNextLv()
    {
        const int BossIntroduction = 24, EndlessIntroduction = 36;
        yield return 1.2f;
        // The player may be quicker than this.
        if (!ZELPlugins.PopupManager.IsScreenFree || !btnCampaign.IsOpen)
        {
            // Lowered here too, or the level would open by itself at a later visit.
            ItemManager.isPassCampaign = false;
            yield break;
        }
        // Introductions come before the next level: the boss from level 24, endless from 36 while
        // the milestone is at most 1. Neither interrupts a player who comes back from an upgrade.
        if (!isBackFromHangar && btnBoss.group != null && ItemManager.PlayerLevel >= BossIntroduction && WKEncryptedData.GetInt(FirstBossVisit) == 0
            && WKEncryptedData.GetInt(GAMESTATE.FIRST_PLAY_BOSS) == 0)
            tutorialMode.ShowTutorial(TutorialMode.Boss);
        else if (!isBackFromHangar && EndlessLevelGenerator.GetSaveMileStone <= 1 && ItemManager.PlayerLevel >= EndlessIntroduction
            && WKEncryptedData.GetInt(GAMESTATE.FIRST_PLAY_ENDLESS) == 0)
            tutorialMode.ShowTutorial(TutorialMode.Endless);
        else if (ItemManager.isPassCampaign || isBackFromHangar || collectsStars)
        {
            var level = isBackFromHangar ? ItemManager.levelShowRecommend : levelAhead;
            ItemManager.isPassCampaign = false;
            Log.Info("--levelRequire:" + level);
            // Levels count from 1 and the list from 0: level 7 is at index 6. The press goes
            // through the button, so the level's own checks of energy and download still apply.
            listLevel[level - 1].btnLevel.Click();
        }
    }

    bool MayEnter(ModeTab tab)
    {
        if (passlevel < tab.fromLevel)
            ToastManager.Show(Text("msg_require_level", tab.fromLevel));
        // Reaching the level is enough: 45 opens a tab that starts from 45. A tab without a group
        // is refused with no message.
        return passlevel >= tab.fromLevel && tab.group != null;
    }

    void Enter(Type mode)
    {
        ItemManager.shipRecommend = 0;
        ActiveStateMode(mode.ToString());
    }

    /// <summary>What introduces the mode goes first.</summary>
    void AfterIntroduction(Action go)
    {
        // With no introduction running the action goes at once; otherwise it follows half a second
        // after the introduction is hidden.
        if (!ItemManager.isTutorial)
        {
            go();
            return;
        }
        tutorialMode.HideTutorial();
        After(AfterTutorial, go);
    }

    /// <summary>
    /// Shows the popup for more energy itself when the cost is not met, so callers need only stop.
    /// </summary>
    static bool HasEnergy(int cost)
    {
        if (EnergyTimeManager.CheckEnoughEnergy(cost))
            return true;
        PopupBonusEnergy.Show(cost);
        return false;
    }

    /// <summary>Who enters a mode for the first time gets energy for it.</summary>
    static void GiveFirstEnergy(string given, string mode, int energy) => Stored.Once(given, () =>
    {
        // Set before the reward is shown, because that popup reads the name and clears it.
        ItemManager.unlockedMode = Text(mode);
        ItemManager.SetPVPEnergy(energy);
        UIRewardAll.ShowItem(TypeRewardAll.ENERGY, energy);
    });
}
