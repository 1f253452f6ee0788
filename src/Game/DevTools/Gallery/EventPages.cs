/*
 * Shows the list of events and each event's own screen, as a newcomer and as a seasoned player
 * would see them. List and Mini both pass Begin to ShopPages.Lent as the preparation and a popup
 * page as what to show. Begin writes the running event and the player's belongings into the game's
 * shared state, where the screens look for them. The gift boxes need no such event and set their
 * own counters.
 */
using static Torvane.MiniEvent;

namespace Torvane;

/// <summary>The gallery's pages on events: with nothing yet, and with much to take.</summary>
static class EventPages
{
    [GalleryPage("Events/List, on a Monday")]
    static SceneObject Monday() => List(DRONE_FORCE, 0.3);

    [GalleryPage("Events/List, on the last day")]
    static SceneObject Sunday() => List(BOSS_HUNTER, 6.4);

    [GalleryPage("Events/Drones")]
    static SceneObject Drones() => Mini(DRONE_FORCE, UIEventDrone.Show);

    [GalleryPage("Events/Drones, nothing yet")]
    static SceneObject NoDrones() => Mini(DRONE_FORCE, UIEventDrone.Show, isNew: true);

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

    [GalleryPage("Events/Duellists")]
    static SceneObject Duels() => Mini(PVP_CHAMPION, UIEventPVP.Show);

    [GalleryPage("Events/Duellists, exchange")]
    static SceneObject DuelTrades() => Mini(PVP_CHAMPION, UIEventPVP.Show, "tab_exchange");

    [GalleryPage("Events/Duellists, shop")]
    static SceneObject DuelShop() => Mini(PVP_CHAMPION, UIEventPVP.Show, "btn_shop");

    [GalleryPage("Events/Gift boxes")]
    static SceneObject Boxes() => ShopPages.Lent(static () =>
    {
        // Written before the popup opens, so that it shows boxes broken and a reward claimed.
        ItemManager.SetTotalEasterEgg(4, "", default);
        ItemManager.SetEasterEggBreak(34);
        ItemManager.SetEasterEggClaimed(0, 1);
    }, PopupPages.Page(UIEasterHoliday.Show));

    /// <param name="day">Of the week that the event has.</param>
    static SceneObject List(MiniEvent kind, double day) => ShopPages.Lent(() => Begin(kind, day, isNew: false), PopupPages.Page(static () => new Canvas("List")
    {
        new PageBackground(), UIEventList.List(CardAttribute.Of(Shelf.Events), 1280 - 162 - FootBar.Room).Pin(0.5f, 1).At(0, -162), new PlaceHead(Text("btn_events")), new FootBar(Place.Modes, "btn_events"),
    }.Host.Place()));

    /// <summary>
    /// Runs each event on its third day, with five left. A tab is pressed only after the screen is
    /// open, because its foot bar does not exist before.
    /// </summary>
    static SceneObject Mini(MiniEvent kind, Action show, string tab = null, bool isNew = false) => ShopPages.Lent(() => Begin(kind, 2, isNew), PopupPages.Page(() =>
    {
        show();
        // More than one foot bar may be there, so the last tab of that name is taken. A name that
        // no bar has throws.
        if (tab != null)
            Scenes.FindAll<FootBar>().SelectMany(static bar => bar.tabs).Last(one => one.Name == tab).Press();
    }));

    /// <summary>
    /// Makes this event the only one, seven days long and begun the given number of days ago.
    /// </summary>
    static void Begin(MiniEvent kind, double day, bool isNew)
    {
        var begin = TimeFromToGoogle.UtcNow.AddDays(-day);
        GAMESTATE.miniEventInfor = [new() { type = kind, enable = true, beginTime = ItemManager.ConvertUTCtimeToTimestamp(begin), endTime = ItemManager.ConvertUTCtimeToTimestamp(begin.AddDays(7)) }];
        // Set for both kinds of player: 12 for a new one, 64 for the other.
        DecodeData.Set(GAMESTATE.LEVEL, isNew ? 12 : 64);
        EventController.CheckPilotSaling(2, GAMESTATE.versionMiniEvent);
        // A new player keeps the level and the event but is given none of the coins, medals and
        // counts below.
        if (isNew)
            return;
        DecodeData.Set(GAMESTATE.CRYSTAl, 212);
        DecodeData.Set(GAMESTATE.TICKET, 46);
        ItemManager.SetItemWeekyQuestEvent(264);
        ItemManager.SetItemWeekyQuest(8);
        ItemManager.SetBossMedal(860);
        ItemManager.SetEventCoinPVP(1240);
        ItemManager.SetOPDefeatedPvP1vs1(4, 0);
        ItemManager.SetOPDefeatedSurvival(31, 0);
        ItemManager.SetDroneSkin(5, 2, 1, default, "");
        // The amounts go round from 1 to 4 so that neighbours differ: stones 1 to 4 get 2, 3, 4
        // and 1.
        for (var stone = 1; stone <= 10; stone++)
            ItemManager.SetMiniEventStone(stone, stone % 4 + 1);
        UIEventDrone.SetCountExchange(2, add: true);
    }
}
