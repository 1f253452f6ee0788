/*
 * Builds sample screens of the weekly events and of the large tide event. Begin writes one running
 * event and, unless the player is new, the currencies and progress to spend on it. List, Mini and
 * Tide call it in the setup they hand to ShopPages.Lent, with a page that opens the screen as the
 * second argument. Mini may then press a tab, and Tide turns to a section and may run a further
 * step. To add a page, it is usually enough to pick one of these three and its arguments.
 */
using static Torvane.MiniEvent;

namespace Torvane;

/// <summary>The gallery's pages on events: with nothing yet, and with much to take.</summary>
static class EventPages
{
    /// <summary>
    /// No calendar is involved: the event began 0.3 days before now, so 6.7 of its 7 days remain.
    /// </summary>
    [GalleryPage("Events/List, on a Monday")]
    static SceneObject Monday() => List(DRONE_FORCE, 0.3);

    /// <summary>
    /// Started 6.4 days ago, the event has 0.6 of a day left.
    /// </summary>
    [GalleryPage("Events/List, on the last day")]
    static SceneObject Sunday() => List(BOSS_HUNTER, 6.4);

    [GalleryPage("Events/Drones")]
    static SceneObject Drones() => Mini(DRONE_FORCE, UIEventDrone.Show);

    [GalleryPage("Events/Drones, nothing yet")]
    static SceneObject NoDrones() => Mini(DRONE_FORCE, UIEventDrone.Show, isNew: true);

    /// <summary>
    /// The tab is given by the name of a button in the foot bar, which Mini presses once the screen
    /// is open.
    /// </summary>
    [GalleryPage("Events/Drones, exchange")]
    static SceneObject DroneTrades() => Mini(DRONE_FORCE, UIEventDrone.Show, "tab_exchange");

    [GalleryPage("Events/Bosses")]
    static SceneObject Bosses() => Mini(BOSS_HUNTER, UIEventBoss.Show);

    [GalleryPage("Events/Bosses, exchange")]
    static SceneObject BossTrades() => Mini(BOSS_HUNTER, UIEventBoss.Show, "tab_exchange");

    [GalleryPage("Events/Bosses, shop")]
    static SceneObject HunterShop() => Mini(BOSS_HUNTER, UIEventBoss.Show, "btn_shop");

    [GalleryPage("Events/Stones")]
    static SceneObject Stones() => Mini(INFINITY_STONE, UIEventStone.Show);

    [GalleryPage("Events/Stones, exchange")]
    static SceneObject StoneTrades() => Mini(INFINITY_STONE, UIEventStone.Show, "tab_exchange");

    [GalleryPage("Events/Stones, shop")]
    static SceneObject StoneShop() => Mini(INFINITY_STONE, UIEventStone.Show, "btn_shop");

    [GalleryPage("Events/Stones, what their pieces become")]
    static SceneObject StoneGifts() => Mini(INFINITY_STONE, UIListMatrixEvent.Show);

    [GalleryPage("Events/Duellists")]
    static SceneObject Duels() => Mini(PVP_CHAMPION, UIEventPVP.Show);

    [GalleryPage("Events/Duellists, exchange")]
    static SceneObject DuelTrades() => Mini(PVP_CHAMPION, UIEventPVP.Show, "tab_exchange");

    [GalleryPage("Events/Duellists, shop")]
    static SceneObject DuelShop() => Mini(PVP_CHAMPION, UIEventPVP.Show, "btn_shop");

    [GalleryPage("Events/Gift boxes")]
    static SceneObject Boxes() => ShopPages.Lent(static () =>
    {
        ItemManager.SetTotalEasterEgg(4, "", default);
        ItemManager.SetEasterEggBreak(34);
        ItemManager.SetEasterEggClaimed(0, 1);
    }, PopupPages.Page(UIEasterHoliday.Show));

    [GalleryPage("Tide/Voyage")]
    static SceneObject Voyage() => Tide(Manager.Voyage);

    [GalleryPage("Tide/Voyage, first visit")]
    static SceneObject FirstVoyage() => Tide(Manager.Voyage, isNew: true);

    /// <summary>
    /// The extra step runs after the setup, so its status 3 and rank 7 replace the 2 and 84 that
    /// Tide wrote. The screen is already built by then, hence the Refresh.
    /// </summary>
    [GalleryPage("Tide/Voyage, an award waits")]
    static SceneObject Award() => Tide(Manager.Voyage, then: static () =>
    {
        (TimeEvent.status, GAMESTATE.rank, GAMESTATE.CheckClamGive) = (3, 7, 1);
        Manager.Refresh();
    });

    [GalleryPage("Tide/Pass")]
    static SceneObject Pass() => Tide(Manager.Pass);

    [GalleryPage("Tide/Tasks")]
    static SceneObject Tasks() => Tide(Manager.Tasks);

    [GalleryPage("Tide/Board")]
    static SceneObject Board() => Tide(Manager.Board);

    /// <summary>
    /// Popups over the tide are passed as the extra step, so they open on top of a section that is
    /// already showing.
    /// </summary>
    [GalleryPage("Tide/Past rolls")]
    static SceneObject Rolls() => Tide(Manager.Board, then: UIEventMatrixHistory.Show);

    [GalleryPage("Tide/Shared boosters")]
    static SceneObject Boosters() => Tide(Manager.Voyage, then: DialogEventBoosterStorage.Ask);

    [GalleryPage("Tide/Exchange")]
    static SceneObject Exchange() => Tide(Manager.Exchange);

    [GalleryPage("Tide/Summons")]
    static SceneObject Summons() => Tide(Manager.Summons);

    [GalleryPage("Tide/Trials")]
    static SceneObject Trials() => Tide(Manager.Summons, then: UITideTrials.Show);

    [GalleryPage("Tide/Summoned")]
    static SceneObject Summoned() => Tide(Manager.Summons, then: static () =>
    {
        var present = new Present(TransactionSource.Event, DetailSource.Gacha);
        // The piece count is stored before the ten ids are given, so giving can take it into
        // account. All ten results are collected, in the order listed, before the result screen is
        // shown.
        Gacha.GachaManager.SetRewardPieceCount(Gacha.GachaManager.Immortal, 1);
        Gacha.UI.UIGachaResult.Show([.. new[] { 1, 4, 0, 9, 12, 2, 6, 16, 20, 11 }.Select(id => Gacha.GachaManager.Give(present, id))]);
        Gacha.UI.UIGachaResult.Instance.Hide();
    });

    [GalleryPage("Tide/Chances")]
    static SceneObject Chances() => Tide(Manager.Summons, then: Gacha.UI.UIGachaHelper.Show);

    [GalleryPage("Tide/Trader")]
    static SceneObject Trader() => Tide(Manager.Summons, then: Gacha.UI.UIEventTrader.Show);

    [GalleryPage("Tide/Letters")]
    static SceneObject Letters() => Tide(Manager.Voyage, then: UILetterManager.Show);

    [GalleryPage("Tide/Its ship")]
    static SceneObject TideShip() => Tide(Manager.Voyage, then: UITideShip.Show);

    [GalleryPage("Tide/Coins")]
    static SceneObject Coins() => Tide(Manager.Voyage, then: UIEventCoins.Show);

    [GalleryPage("Tide/Three packs")]
    static SceneObject Combo() => Tide(Manager.Voyage, then: UIEventCombo.Show);

    [GalleryPage("Tide/Offer of the pass")]
    static SceneObject PassOffer() => Tide(Manager.Pass, then: UITidePass.Show);

    [GalleryPage("Tide/High tide")]
    static SceneObject SubEvent() => Tide(Manager.Voyage, then: UISubEvent.Show);

    [GalleryPage("Tide/Best players")]
    static SceneObject Best() => Tide(Manager.Voyage, then: static () => UITideBoard.Instance.Open());

    [GalleryPage("Tide/Awards")]
    static SceneObject Awards() => Tide(Manager.Voyage, then: PopupDetailEventReward.Show);

    /// <summary>
    /// Opens the tide at one section. The first lambda writes the state and the second builds the
    /// screen, turns to the tab and runs the extra step, if there is one. C# evaluates the page
    /// argument before it enters Lent, so anything the screen depends on belongs in the first
    /// lambda and anything that touches the open screen in the second.
    /// </summary>
    static SceneObject Tide(string tab, bool isNew = false, Action then = null) => ShopPages.Lent(() =>
    {
        // Begin also sets the general level and stock, so it comes first and the tide's own values
        // are added to it.
        Begin(DRONE_FORCE, 2, isNew);
        TimeEvent.status = 2;
        TimeEvent.seconds = 1_570_000;
        // The board has 50 players. Points fall by 131 a place, from 18,420 to 12,001, and integer
        // division lowers the level-like number by one every four places, from 20 to 8.
        GAMESTATE.EV = [.. People.All.Take(50).Select(static (person, place) => new EventGame(0, person.Name,
            person.Id, 20 - place / 4, 18_420 - 131 * place, person.Vip, person.Country, person.Avatar))];
        // Rank 84 lies beyond the 50 players listed, so the player is not among them.
        GAMESTATE.rank = 84;
        // A first visit still gets the running event, the board and the rank, but none of the
        // progress below.
        if (isNew)
            return;
        DecodeData.Set("Level" + GAMESTATE.version, 8);
        ItemManager.SetEventCoin(5420, default, default, "");
        ItemManager.SetSubEventCoin(85);
        DecodeData.Set(GAMESTATE.BIG_EVENT_MATRIX + GAMESTATE.version, 31);
        ItemManager.SetSlotEventProgress(9, 12);
        ItemManager.SetSlotEventProgress(4, 7);
        ItemManager.SetProgressTaskHalloween(0, 1);
        ItemManager.SetProgressTaskHalloween(2, 41);
        Gacha.GachaManager.SetRewardPieceCount(18, 1);
        foreach (var letter in new[] { 0, 0, 1, 3, 3, 4, 5, 7, 8, 9, 11 })
            NewbieEventManager.SetLetterNum(letter, 1);
    }, PopupPages.Page(() =>
    {
        foreach (var part in Manager.Build())
            part.Place();
        // The manager is looked up in the scene, so its parts have to be placed before this.
        Scenes.Find<Manager>().place.Turn(tab);
        then?.Invoke();
    }));

    /// <param name="day">Of the week that the event has.</param>
    static SceneObject List(MiniEvent kind, double day) => ShopPages.Lent(() => Begin(kind, day, isNew: false), PopupPages.Page(static () => new Canvas("List")
    {
        new PageBackground(), UIEventList.List(CardAttribute.Of(Shelf.Events), 1280 - 162 - FootBar.Room).Pin(0.5f, 1).At(0, -162),
        new PlaceHead(Text("btn_events")), new FootBar(Place.Modes, "btn_events"),
    }.Host.Place()));

    /// <summary>
    /// Opens a weekly event two days after its start, with five left, and optionally presses a tab.
    /// A null tab leaves the screen on the section it opens with.
    /// </summary>
    internal static SceneObject Mini(MiniEvent kind, Action show, string tab = null, bool isNew = false) =>
        ShopPages.Lent(() => Begin(kind, 2, isNew), PopupPages.Page(() =>
    {
        show();
        // The foot bars exist only once show has run. If several tabs share the name, the last one
        // found is pressed; Last throws if none matches, so a mistyped name fails at once.
        if (tab != null)
            Scenes.FindAll<FootBar>().SelectMany(static bar => bar.tabs).Last(one => one.Name == tab).Press();
    }));

    /// <summary>
    /// Replaces the list of weekly events with a single one that began the given number of days ago
    /// and lasts seven. Counting from now keeps the time left the same whenever the page is opened.
    /// </summary>
    static void Begin(MiniEvent kind, double day, bool isNew)
    {
        var begin = TimeFromToGoogle.UtcNow.AddDays(-day);
        GAMESTATE.miniEventInfor = [new()
        {
            type = kind, enable = true, beginTime = ItemManager.ConvertUTCtimeToTimestamp(begin),
            endTime = ItemManager.ConvertUTCtimeToTimestamp(begin.AddDays(7)),
        }];
        // A new player stops here at level 12 and gets nothing else; the others have level 64 and
        // the stock below.
        DecodeData.Set(GAMESTATE.LEVEL, isNew ? 12 : 64);
        if (isNew)
            return;
        DecodeData.Set(GAMESTATE.CRYSTAl, 212);
        DecodeData.Set(GAMESTATE.TICKET, 46);
        ItemManager.SetItemWeekyQuestEvent(264);
        ItemManager.SetItemWeekyQuest(8);
        ItemManager.SetBossMedal(860);
        ItemManager.SetEventCoinPVP(2140);
        ItemManager.SetOPDefeatedPvP1vs1(11, 0);
        ItemManager.SetOPDefeatedSurvival(131, 0);
        ItemManager.SetDroneSkin(5, 2, 1, default, "");
        // The stones run from 25 of the first down to 7 of the tenth, so each kind shows a
        // different count.
        for (var stone = 1; stone <= 10; stone++)
            ItemManager.SetMiniEventStone(stone, 27 - 2 * stone);
        UIEventDrone.SetCountExchange(2, add: true);
    }
}
