/*
 * Checks the tabs at the foot of pages and the ways between screens: which tabs show, where a
 * press, Enter, Tab or back leads, and what is found there on return. Most tests set a level in
 * the stored data, load a scene, let time run until it has settled, act as a player would, and
 * compare the scene, the open popups and the next scene. Level and server have to be set before
 * the scene loads. FirstPage, SecondPage and Detail are small popups with a foot bar of their own,
 * and PressTab presses a tab of the bar found last.
 */
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>What stands at the foot of a place and on its cards.</summary>
public sealed class PlaceTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no case shares its game with
    /// another.
    /// </summary>
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_victory_tells_of_one_new_thing()
    {
        for (var level = 2; level <= 60; level++)
        {
            DecodeData.Set(GAMESTATE.LEVEL, level);
            // Level 5 may open two things, other levels one at most; on failure the message names
            // the level and what it opens.
            Assert.True(Entry.OpenedBy(level).Length <= (level == 5 ? 2 : 1), $"{level}: {string.Join(", ", Entry.OpenedBy(level))}");
        }
    }

    /// <summary>
    /// At level 3 the tabs from 9, 13 and 21 are closed and only "b", from 9, joins "a". At 9 it is
    /// open and "c" is the next one. From 21 on nothing is closed.
    /// </summary>
    [Theory]
    [InlineData(3, "a,b"), InlineData(9, "a,b,c"), InlineData(21, "a,b,c,d"), InlineData(30, "a,b,c,d")]
    public void Of_the_closed_tabs_only_the_next_is_there(int level, string shown)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        // The tabs are not in the order of their levels, so the next one has to be found by
        // FromLevel.
        PlaceTab[] all = [new("ship", "a"), new("ship", "d") { FromLevel = 21 }, new("ship", "b") { FromLevel = 9 }, new("ship", "c") { FromLevel = 13 }];
        // Sorted by name, so the place of a tab within the bar plays no part here.
        Assert.Equal(shown, string.Join(',', new FootBar(all, "a").tabs.Select(static tab => tab.Name).Order()));
    }

    /// <summary>
    /// A -1 takes nothing from a number: 2, -1, 3 and 0 make 5. Without a number above zero a
    /// single -1 is enough for -1, however many there are, and no signs at all make 0.
    /// </summary>
    [Theory]
    [InlineData(0), InlineData(-1, 0, -1, -1), InlineData(5, 2, -1, 3, 0)]
    public void One_sign_stands_for_all_behind_it(int sum, params int[] signs) =>
        Assert.Equal(sum, Entry.Sum(signs.Select(static sign => new PlaceTab("ship", "a") { Sign = () => sign })));

    [Fact]
    public void A_closed_tab_asks_for_nothing_and_leads_nowhere()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 4);
        var isOpen = false;
        var tab = new PlaceTab("ship", "a", () => isOpen = true) { FromLevel = 5, Sign = static () => 3 };
        tab.Press();
        // Below its level the tab reports 0 although its sign says 3, and the press shows the
        // needed level in place of opening.
        Assert.Equal((0, false, LocalizationManager.GetLocalizedValue("msg_require_level", 5)), (tab.Waiting, isOpen, ToastManager.Instance.textToast.Text));
        // The tab is the same object as before, so it must look at the level anew at each use.
        DecodeData.Set(GAMESTATE.LEVEL, 5);
        tab.Press();
        Assert.Equal((3, true), (tab.Waiting, isOpen));
    }

    [Fact]
    public void A_tab_of_another_scene_goes_on_there()
    {
        game.Load("Home");
        // The action uses the instance of the Upgrade screen, so it may run only once that scene
        // has loaded.
        new PlaceTab("ship", "tab_ships", static () => IconPickUpgrade.instance.HandClickSpaceship(2)) { Scene = "Upgrade" }.Press();
        // The pattern is false while the instance is still null, so the wait goes on until the
        // screen is there.
        Assert.True(game.RunUntil(static () => IconPickUpgrade.instance is { index: 2 }, 2));
    }

    [Fact]
    public void Whoever_needs_a_name_for_the_duels_goes_on_once_he_has_one()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        Web.Server = LocalWorld.Answer;
        game.Load("DailyTask");
        // No name has been set here, so the dialog for it comes between the press and the duels.
        QuestWay.Of(GoSceneQuest.PVP).Press();
        Assert.True(game.RunUntil(static () => TZScript.UI.DialogInputName.Instance.IsShowed, 5));
        TZScript.UI.DialogInputName.Instance.inputName.Text = "Stranger";
        TZScript.UI.DialogInputName.Instance.ClickOk();
        // The quest is not pressed again: giving the name has to carry on the way that was begun.
        Assert.True(game.RunUntil(static () => Scenes.Current == UIMultiplayer.Scene, 5));
    }

    [Theory]
    [InlineData("EndLessChose"), InlineData("Event"), InlineData("BossRushHome"), InlineData("RaduvizoZHome"), InlineData("BossClan"), InlineData("BossWorldLoopy")]
    public void Enter_begins_a_battle_in_each_mode(string home)
    {
        (GAMESTATE.user_id, GAMESTATE.name) = ("me", "Me");
        SyncDataUtil.SetNameUser("Me");
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        Web.Server = LocalWorld.Answer;
        game.Load(home);
        game.Run(2);
        // Rewards that show on arrival are gone through first, because Enter would go to them and
        // not to the battle.
        while (UIRewardAll.GoOn())
            game.Run(1);
        Assert.True(PopupManager.IsScreenFree);
        Input.PressKey(Key.Enter);
        game.Step();
        Input.ReleaseKey(Key.Enter);
        // Some modes open a popup first and others leave for another scene; either one counts as a
        // beginning.
        Assert.True(game.RunUntil(() => PopupManager.Instance.popupStacks.Count > 0 || Scenes.Current != home, 3));
    }

    [Theory, InlineData("BossClan"), InlineData("BossWorldLoopy")]
    public void Enter_claims_what_a_boss_has_brought_before_it_begins_a_battle(string home)
    {
        GAMESTATE.user_id = "me";
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        Web.Server = LocalWorld.Answer;
        game.Load(home);
        game.Run(2);
        Stored.Note("ClanBossSharesDue", "1");
        // The prize is added after the first visit, and the scene is loaded again so that it finds
        // the prize on opening.
        BossPrizes.Add(4_000);
        game.Load(home);
        game.Run(1);
        Input.PressKey(Key.Enter);
        game.Step(2);
        Input.ReleaseKey(Key.Enter);
        Assert.True(UIRewardAll.IsShowing());
    }

    [Fact]
    public void Tab_leads_to_the_hangar_and_on_from_page_to_page()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 15); // pilots, before the talents, are still locked
        game.Load("Home");
        Assert.True(game.RunUntil(static () => PopupManager.IsScreenFree, 5));
        foreach (var page in new[] { "tab_ships", "tab_drones", "tab_wings", "tab_gear", "tab_talents" })
        {
            Input.PressKey(Key.Tab);
            game.Step(2);
            Input.ReleaseKey(Key.Tab);
            // The pattern does not match an empty list, so it waits through the change of scene
            // until a bar is there. The last bar found is the one that counts.
            Assert.True(game.RunUntil(() => Scenes.FindAll<FootBar>() is [.., var foot] && foot.Lit == page, 5), page);
            // The next Tab is pressed only when the page has had a second to open.
            game.Run(1);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Tab_turns_no_page_under_a_reward_or_a_chest_that_opens(bool isOpening)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        // One chest is in stock, so ClickMain has something to open.
        DecodeData.Set(GAMESTATE.NORMAL_CHEST, 1);
        game.Load("Home");
        UIChestController.Show();
        game.Run(1);
        if (isOpening)
            UIChestController.Instance.ClickMain();
        else
            UIRewardAll.ShowItem(TypeRewardAll.GOLD, 10);
        Input.PressKey(Key.Tab);
        game.Step(2);
        Input.ReleaseKey(Key.Tab);
        game.Run(1);
        // The chest page must still be there, and the page of the spin must not have come in its
        // place.
        Assert.Equal((true, false), (UIChestController.hasInstance, SpinController.hasInstance));
    }

    [Fact]
    public void Back_leaves_a_page_of_cards_before_it_asks_to_quit()
    {
        game.Load("Home");
        game.Run(0.7);
        CardPage.Show(Shelf.Solo);
        game.Run(0.3);
        Input.PressKey(Key.Enter);
        game.Step(2);
        Input.ReleaseKey(Key.Enter);
        // No next scene is set, so Enter did not go through the cards to the button beneath them.
        Assert.Null(WaitScene.Instance.nameSceneNext); // the golden button lies below
        game.PressBack();
        // Read without a step in between: the cards count as closed as soon as back is pressed,
        // and no question to quit has come.
        Assert.Equal((false, false), (CardPage.IsOpen, DialogConfirm.hasInstance));
        game.Run(0.5);
        game.PressBack();
        Assert.True(DialogConfirm.hasInstance);
    }

    [Fact]
    public void A_page_of_cards_that_is_drawn_anew_stays_where_it_was()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set("TRVKGifts_TotalCrystal", 1);
        DecodeData.Set("AniversaryPurchase_SpendCash", 1);
        game.Load("Home");
        CardPage.Show(Shelf.Offers);
        game.Run(0.5);
        List().Place = new(0, 0.2f);
        // The page is built again, so the test looks up the scroll view anew before and after and
        // keeps no reference to it.
        CardPage.Refresh();
        game.Step(2);
        Assert.Equal(0.2f, List().Place.Y, 0.01f);

        static ScrollView List() => Scenes.Find<CardPage>().Host.AllInChildren<ScrollView>().First();
    }

    /// <summary>Whatever lay open there when the battle began.</summary>
    [Theory, InlineData("Loading"), InlineData("LoadingEndLess"), InlineData("LoadingBoss"), InlineData("LoadingTerra"), InlineData("LoadingHell")]
    public void Home_on_a_result_is_the_home_screen_alone(string battle)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        game.Load("Home");
        game.Run(3);
        PopupManager.Instance.HideAllPopup(null); // the gift of the day
        game.Settle();
        // The cards lie open when the battle begins, and that is the state which the way home must
        // not bring back.
        CardPage.Show(Shelf.Solo);
        Sortie.Renew(1);
        WaitScene.LoadScene(battle);
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
        // The end is set by hand, so no battle has to be played to get to the result.
        GameManager.state = GameManager.State.GameOver;
        UIGameplay.instance.ClickHome();
        // The name of the scene alone is not enough, since the change may still be under way;
        // IsLeaving has to be false too.
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home" && !WaitScene.IsLeaving, 5));
        game.Run(1);
        Assert.False(CardPage.IsOpen);
    }

    [Fact]
    public void Back_leads_to_the_page_on_which_a_screen_was_found()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        Web.Server = LocalWorld.Answer;
        game.Load("Home");
        game.Run(3);
        PopupManager.Instance.HideAllPopup(null); // the gift of the day
        game.Settle();
        CardPage.Show(Shelf.Solo);
        WaitScene.LoadScene("DailyTask");
        game.Run(2);
        PressTab("btn_awards"); // a neighbour
        game.Run(2);
        // Joined to a string, so a failure names the popups that were left open.
        Assert.Equal("", string.Join(",", PopupManager.Instance.popupStacks));
        game.PressBack();
        game.Run(2);
        // The tabs of a place count as one step, so back leads to the cards on which the place was
        // found and not to the first tab.
        Assert.Equal(("Home", Shelf.Solo), (Scenes.Current, CardPage.Opened));

        // Next a popup over the cards: a battle begun from the missions has to bring back both the
        // cards and the missions.
        UIMissions.Show();
        game.Settle();
        ItemManager.levelSpecial = 1;
        Missions.Begin(1, isDrone: false, 0);
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
        UIGameplay.instance.ClickNextLevel();
        game.Run(3);
        Assert.Equal(("Home", Shelf.Solo, true), (Scenes.Current, CardPage.Opened, UIMissions.hasInstance));

        // The last way starts with the cards closed and the clan open over the home screen, and
        // back from the boss must open the clan again.
        PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        PavoRequestBehaviour.InitClan();
        game.Run(2);
        PavoRequestBehaviour.InitClanBoss();
        Assert.True(game.RunUntil(static () => Scenes.Current == "BossClan", 5));
        game.Run(1);
        game.PressBack();
        game.Run(3);
        Assert.Equal(("Home", true), (Scenes.Current, UIClanInfor.hasInstance));
    }

    [Fact]
    public void Back_leads_from_the_neighbours_of_a_page_to_the_screen_over_which_it_lay()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        game.Load("ChoseLevel");
        game.Run(2);
        UIPilotForce.Show();
        game.Run(1);
        // The tab belongs to another scene, so a popup over the map is left for the scene Card.
        PressTab("tab_talents");
        game.Run(2);
        Assert.Equal("Card", Scenes.Current);
        // Each press may close just what lies on top, so it is repeated until the scene changes.
        while (Scenes.Current == "Card") // a guide lies over it
        {
            game.PressBack();
            game.Run(2);
        }
        Assert.Equal("ChoseLevel", Scenes.Current);
    }

    [Fact]
    public void Who_does_not_come_back_to_the_map_sees_the_map_itself()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        game.Load("ChoseLevel");
        game.Run(2);
        UIPilotForce.Show();
        game.Run(1);
        // The quest leads to the map, which is already the scene below, so the popup over it has
        // to go although no other screen comes.
        QuestWay.Of(GoSceneQuest.Campain).Press();
        game.Run(2);
        Assert.Equal(("ChoseLevel", 0), (Scenes.Current, PopupManager.Instance.popupStacks.Count));

        UIPilotForce.Show();
        game.Run(1);
        // The popup is left open on the way to another scene, which would bring it back on return.
        WaitScene.LoadScene("Upgrade");
        game.Run(2);
        // Going home ends that way, so the map loaded after it opens without the pilots.
        WayBack.GoHome();
        game.Run(2);
        WaitScene.LoadScene("ChoseLevel");
        game.Run(1);
        Assert.Equal(("ChoseLevel", false), (Scenes.Current, UIPilotForce.hasInstance));
    }

    [Fact]
    public void The_map_stays_where_the_player_left_it_for_the_tournament()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        SyncDataUtil.SetNameUser("Me");
        game.Load("ChoseLevel");
        game.Run(3);
        var map = UIChooseLevel.instance;
        map.scrollRect.Offset = map.scrollRect.OffsetOf((RectTransform)map.listLevel[20].Transform);
        // Read back from the list and not calculated, so it is the place that the list has really
        // taken.
        var place = map.scrollRect.Offset.Y;
        map.GoTournament();
        game.Run(2);
        Assert.Equal("Tournament", Scenes.Current);
        game.PressBack();
        game.Run(3);
        // The scene has been loaded anew, so the map is taken from the instance again and not from
        // the variable above.
        Assert.Equal(("ChoseLevel", place), (Scenes.Current, UIChooseLevel.instance.scrollRect.Offset.Y));
    }

    [Fact]
    public void What_lies_open_is_left_behind_and_a_last_message_comes_along()
    {
        game.Load("Upgrade");
        FirstPage.Instance.Open();
        UIZarozedWays.Show();
        game.Run(1);
        // Opening a page of the same place starts the move away from what lies open, and the new
        // scene is asked for in the midst of it.
        SecondPage.Instance.Open();
        game.Step(); // he was on his way already
        // A message is the one popup here that may outlive the change of scene.
        DialogConfirm.Show("Farewell");
        WaitScene.LoadScene("Achivement");
        Detail.Instance.Open(); // too late
        game.Run(2);
        // Single throws if anything besides the message has come along, so this also proves that
        // both pages, the popup over them and the late Detail are gone.
        Assert.Equal(("Achivement", DialogConfirm.Instance), (Scenes.Current, PopupManager.Instance.popupStacks.Single()));
    }

    [Fact]
    public void A_message_reaches_who_is_on_his_way_already()
    {
        game.Load("Upgrade");
        WaitScene.LoadScene("Achivement");
        // One step puts the change of scene under way before the message is shown.
        game.Step();
        DialogConfirm.Show("Your match is off");
        game.Run(2);
        Assert.Equal(("Achivement", true), (Scenes.Current, DialogConfirm.hasInstance));
    }

    /// <summary>
    /// Stands in the place of the map and lights tab "a", the first one in Tabs.
    /// </summary>
    sealed class FirstPage : SingletonPopup<FirstPage>
    {
        protected override Element Build() => new PlacePage(Place.Map, "a") { new FootBar(Tabs, "a") };
    }

    /// <summary>
    /// The neighbour of FirstPage: the same place, with tab "b" lit.
    /// </summary>
    sealed class SecondPage : SingletonPopup<SecondPage>
    {
        protected override Element Build() => new PlacePage(Place.Map, "b") { new FootBar(Tabs, "b") };
    }

    /// <summary>Opened on the second page.</summary>
    sealed class Detail : SingletonPopup<Detail>
    {
        /// <summary>
        /// Lights "b" like SecondPage though no tab opens it, so pressing the lit tab here has
        /// somewhere to lead.
        /// </summary>
        protected override Element Build() => new PlacePage(Place.Map, "b") { new FootBar(Tabs, "b") };
    }

    /// <summary>
    /// Built anew at each call, so each bar has tabs of its own. The pages are named only inside
    /// the actions, and so building the tabs opens none of them.
    /// </summary>
    static PlaceTab[] Tabs => [new("ship", "a", static () => FirstPage.Instance.Open()), new("ship", "b", static () => SecondPage.Instance.Open())];

    [Fact]
    public void A_page_that_is_a_popup_makes_room_for_the_next_and_gives_the_wallet_back()
    {
        game.Load("Upgrade");
        game.Run(0.3);
        // The wallet of the screen below, kept to see whether it is the current one again at the
        // end.
        var wallet = GoldInapp.Instance;
        FirstPage.Instance.Open();
        game.Run(0.5);
        game.Press(FirstPage.Instance.InChildren<FootBar>().buttons[1]);
        game.Run(0.5);
        // Neighbours replace each other and do not pile up.
        Assert.Equal((false, true), (FirstPage.hasInstance, SecondPage.hasInstance));
        // The gold changes while the popup is open, so the wallet that returns must show the new
        // sum and not the one it was left with.
        GoldInapp.UpdateGold(500, CollectGold.DeepLink, PVPType.PvP1vs1);
        game.PressBack();
        game.Settle();
        Assert.Equal((false, true, (long)DecodeData.Get(GAMESTATE.GOLD)), (SecondPage.hasInstance, GoldInapp.Instance == wallet, wallet.goldPill.Value));
    }

    [Fact]
    public void The_wallet_goes_back_to_the_page_below_and_not_to_the_screen_below_that()
    {
        game.Load("Upgrade");
        game.Run(0.3);
        FirstPage.Instance.Open();
        game.Settle();
        // Taken after the page has opened, so this is the wallet in use there, and the shop above
        // must give it back to this page and not to the screen.
        var wallet = GoldInapp.Instance;
        DialogInapp.ShowItems();
        game.Settle();
        GoldInapp.UpdateGold(500, CollectGold.DeepLink, PVPType.PvP1vs1);
        game.PressBack();
        game.Settle();
        Assert.Equal((true, (long)DecodeData.Get(GAMESTATE.GOLD)), (GoldInapp.Instance == wallet, wallet.goldPill.Value));
    }

    /// <summary>Tabs are neighbours, whether a page is a popup or not; what was found on a page leads back to it.</summary>
    [Theory, InlineData("DailyTask", "btn_mission", "btn_battle_pass"), InlineData("NewLeaderBoard", "tab_me"), InlineData("DailyTask"), InlineData(TalentManager.Scene, "tab_gear")]
    public void Back_from_a_tab_leaves_the_place(string scene, params string[] tabs)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        Web.Server = LocalWorld.Answer;
        game.Load(scene);
        game.Run(1);
        PopupManager.Instance.HideAllPopup(null); // the help of the talents
        game.Settle();
        foreach (var name in tabs)
        {
            PressTab(name);
            game.Run(1);
        }
        // With no tabs named, the pass is opened straight from the page, as something found there
        // and not as a neighbour.
        if (tabs.Length == 0)
            UIBattlePass.Show();
        game.Run(1);
        // Exactly one popup may lie open, or one press on back could not tell the two cases apart.
        Assert.Single(PopupManager.Instance.popupStacks);
        game.PressBack();
        // After a tab, back closes the page and heads for Home. What was found on the page only
        // closes, and no next scene is set.
        Assert.Equal((0, tabs.Length > 0 ? "Home" : null), (PopupManager.Instance.popupStacks.Count, WaitScene.Instance.nameSceneNext));
    }

    void PressTab(string name)
    {
        // The last bar found is taken for the one on top. Tabs and buttons share their index, and
        // a name that is not there gives -1 and fails at once.
        var foot = Scenes.FindAll<FootBar>()[^1];
        game.Press(foot.buttons[Array.FindIndex(foot.tabs, tab => tab.Name == name)]);
    }

    /// <summary>The tabs from the home screen on, a quest by its picture, and where it is done.</summary>
    [Theory]
    [InlineData("Rewards,tab_today", "swords", UIMultiplayer.Scene), InlineData("Rewards,tab_week", "swords", UIMultiplayer.Scene)]
    [InlineData("Rewards,tab_week", "target", "ChoseLevel"), InlineData("Rewards,tab_today", "up", "Upgrade")]
    [InlineData("Rewards,btn_mission,3", null, UIMultiplayer.Scene), InlineData("Rewards,btn_seven_days,1", "planet", "ChoseLevel")]
    [InlineData("Event,tab_quests", "swords", UIMultiplayer.Scene)]
    public void Back_from_where_a_quest_is_done_everything_is_as_it_was_left(string way, string quest, string screen)
    {
        MachineClock.UtcNow = static () => new DateTime(2027, 1, 6, 10, 0, 0, DateTimeKind.Utc).AddSeconds(Time.Real); // a week of the lottery
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        SyncDataUtil.SetNameUser("Me");
        Web.Server = LocalWorld.Answer;
        game.Load("Home");
        game.Run(3);
        PopupManager.Instance.HideAllPopup(null); // the gift of the day
        game.Settle();
        if (way.StartsWith("Event", StringComparison.Ordinal))
            PopupLuckLotteryControl.Show();
        else
            WaitScene.LoadScene("DailyTask");
        game.Run(2);
        // After the first word each part is one press: a name is a tab at the foot, a number is
        // the index in the last other tab bar. "Rewards,btn_mission,3" presses btn_mission and
        // then button 3 of the bar inside.
        foreach (var tab in way.Split(',')[1..])
        {
            if (int.TryParse(tab, out var number))
                game.Press(Scenes.FindAll<TabBar>().Last(static bar => bar is not FootBar).buttons[number]);
            else
                PressTab(tab);
            game.Run(1);
        }
        // The list is moved off its start, so a return to the top would be noticed; it is left
        // alone when a popup covers it.
        if (Scenes.Find<UINewQuest>() is { list: var list } && PopupManager.Instance.Top == null)
            list.Place = new(0, 0.3f);
        // Taken just before the quest is pressed, as the state that back has to restore.
        var left = Look();
        (quest == null ? Scenes.FindAll<MissionRow>()[0].go : Scenes.FindAll<QuestRow>().Last(row => row.icon.Shows(quest)).go).Click();
        Assert.True(game.RunUntil(() => Scenes.Current == screen, 5));
        game.Run(2);
        for (var presses = 0; Scenes.Current == screen && presses < 4; presses++) // a guide or an offer may lie over it
        {
            game.PressBack();
            game.Run(2);
        }
        // If four presses on back did not leave the screen, the difference shows here.
        Assert.Equal(left, Look());

        // Scene, open popups, chosen tabs and scroll places in one string; two decimals keep tiny
        // differences of place from counting.
        static string Look() => string.Join(' ', [Scenes.Current, .. PopupManager.Instance.popupStacks, .. Scenes.FindAll<TabBar>().Select(static bar => bar.Selected),
            .. Scenes.FindAll<ScrollView>().Select(static list => $"{list.Place.Y:0.00}")]);
    }

    [Fact]
    public void Back_leads_to_the_same_tab_though_a_level_has_opened_one_before_it()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        game.Load("DailyTask");
        game.Run(1);
        PressTab("btn_seven_days");
        game.Run(1);
        WaitScene.LoadScene("ChoseLevel");
        game.Run(2);
        // The new level puts a tab before the one that was left, so a remembered index would now
        // point to its neighbour; the tab has to be known by more than its position.
        DecodeData.Set(GAMESTATE.LEVEL, 13);
        WaitScene.LoadScene("DailyTask");
        game.Run(2);
        Assert.Equal(("DailyTask", true), (Scenes.Current, UINewbieEvent.hasInstance));
    }

    [Fact]
    public void The_lit_tab_leads_back_to_its_page_and_not_beyond()
    {
        game.Load("Upgrade");
        game.Run(0.3);
        SecondPage.Instance.Open();
        game.Run(0.5);
        Detail.Instance.Open();
        game.Run(0.5);
        // Both pages are put in the array before the first press. The first round leads from
        // Detail back to SecondPage, and the second presses the lit tab of SecondPage itself,
        // which must stay open.
        foreach (var page in new BasePopup[] { Detail.Instance, SecondPage.Instance })
        {
            game.Press(page.InChildren<FootBar>().buttons[1]);
            game.Run(0.5);
            Assert.Equal((false, true), (Detail.hasInstance, SecondPage.hasInstance));
        }
    }
}
