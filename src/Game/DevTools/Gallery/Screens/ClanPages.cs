/*
 * Builds sample screens of the clan: its boss, mutual help, tournament and duels. The boss pages
 * put their numbers into static state through Be, and Help does the same for requests and gifts.
 * Where ShopPages.Lent is used, its first argument writes that state and its second is the page
 * that opens the popup. Members, Clans and the tournament pages load their content instead of
 * having it written here.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>The gallery's pages on the clan: its boss, and what its members give each other.</summary>
static class ClanPages
{
    [GalleryPage("Clan/Boss")]
    static SceneObject Boss() => Screen(free: 2, left: 31_204, fallen: 0);

    [GalleryPage("Clan/Boss for crystals")]
    static SceneObject Paid() => Screen(free: 0, left: 8_204, fallen: 0);

    [GalleryPage("Clan/Boss fallen")]
    static SceneObject Fallen() => Screen(free: 0, left: 0, fallen: int.MaxValue);

    [GalleryPage("Clan/Boss preparation")]
    static SceneObject Preparation() => ShopPages.Lent(static () => Be(0, 31_204, 0), PopupPages.Page(UiCustomClanBoss.Show));

    /// <summary>
    /// Scores are (14 - i) squared times 50, from 9,800 down to 50. Entry 3 carries the player's
    /// own id, so the list holds one row of theirs, with 6,050 points.
    /// </summary>
    [GalleryPage("Clan/In the tide")]
    static SceneObject Tide() => PopupPages.Page(static () => UIClanBigEvent.Show(
        [.. Enumerable.Range(0, 14).Select(static i => new ClanBigEventScore
        {
            userId = i == 3 ? GAMESTATE.user_id : $"{i}", name = People.All[i].Name,
            country = People.All[i].Country, avaOff = People.All[i].Avatar, score = (14 - i) * (14 - i) * 50,
        })]));

    [GalleryPage("Clan/Help wanted")]
    static SceneObject Wanted() => Help(null);

    [GalleryPage("Clan/Help in the tide")]
    static SceneObject InTide() => Help(null, isTide: true);

    /// <summary>
    /// The help is due five hours from now and approved stays false, whereas Come sets approved and
    /// gives no time.
    /// </summary>
    [GalleryPage("Clan/Help on its way")]
    static SceneObject OnItsWay() => Help(new()
    {
        aidId = -1, aidType = ClanAidType.CHEST_EPIC, aidedName = "Sanne",
        aidedTime = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddHours(5)),
    });

    [GalleryPage("Clan/Help come")]
    static SceneObject Come() => Help(new() { aidId = -1, aidType = ClanAidType.CHEST_EPIC, aidedName = "Sanne", approved = true });

    [GalleryPage("Clan/Members")]
    static SceneObject Members() => PopupPages.Page(PavoRequestBehaviour.InitClan);

    [GalleryPage("Clan/All clans")]
    static SceneObject Clans() => PopupPages.Page(UIClans.Load);

    [GalleryPage("Clan/Tournament")]
    static SceneObject Tournament() => PopupPages.Page(UIClanTour.Load);

    /// <summary>
    /// The board arrives in a callback, which stores it before making a row and clicking it. The
    /// pattern matches exactly one user, in line with size = 1, so an empty answer opens nothing
    /// further.
    /// </summary>
    [GalleryPage("Clan/Tournament, somebody's fights")]
    static SceneObject Fights() => PopupPages.Page(static () =>
        RequestBehaviour.PostRequest(new ReadTopClanTourRequest { userId = GAMESTATE.user_id, size = 1 }, static board =>
        {
            GAMESTATE.clanTourInfo = board;
            if (board.users is [var best])
                new UiShowUserTourInfor(1, best).Row.Click();
        }));

    [GalleryPage("Clan/Duels")]
    static SceneObject Duels() => ShopPages.Lent(static () => ClanPvPChat.here =
        [.. People.All.Take(4).Select(static (person, i) => new MemberInfo
        {
            userId = person.Id, name = person.Name, avaOff = person.Avatar, won = i * 2, lost = i,
        })],
        PopupPages.Page(static () => ClanPvPChat.Instance.Open()));

    /// <summary>
    /// Sets up the help popup in or outside the tide, with mine as the player's own request or null
    /// for none.
    /// </summary>
    static SceneObject Help(ClanAid mine, bool isTide = false) => ShopPages.Lent(() =>
    {
        (ItemManager.isCurrentEvent, TimeEvent.status) = (isTide, isTide ? 2 : 0);
        // Letter 0 is listed twice, so SetLetterNum is called twice for it.
        foreach (var letter in isTide ? [0, 0, 1, 3, 7, 11] : Array.Empty<int>())
            NewbieEventManager.SetLetterNum(letter, 1);
        // A null request does not match the approved pattern, so it gets the four ordinary wishes;
        // an approved one gets none. Zip stops at the shorter side, so the number of wishes limits
        // the records to three, four or zero.
        ClanAidType[] wishes = isTide ? [ClanAidType.LETTER_4, ClanAidType.EVENT_BOOSTER_10, ClanAidType.LETTER_7]
            : mine is { approved: true } ? [] : [ClanAidType._1_CRYSTAL, ClanAidType._2000_GOLD, ClanAidType.BOOSTER_SUPER, ClanAidType.BOOSTER_BOMB];
        UIClanAid.news = new()
        {
            mine = mine,
            records = [.. People.All.Zip(wishes, static (person, type) => new ClanAid { name = person.Name, avaOff = person.Avatar, aidType = type })],
        };
    }, PopupPages.Page(static () => UIClanAid.Instance.Open()));

    static SceneObject Screen(int free, long left, int fallen)
    {
        var page = new SceneObject("Page") { new ResultPages.Borrowed() };
        Be(free, left, fallen);
        foreach (var part in ClanBossHome.Build())
            page.Add(part);
        return page;
    }

    /// <summary>
    /// Writes the state that ClanBossHome shows. The boss is assigned first because news takes it
    /// from GAMESTATE, and the free turns are stored in two places that must agree. Of 62,000
    /// starting points, 31,204 leave the boss about half its strength. Members' points fall by 480
    /// each, from 6,200 to 2,360 for the ninth.
    /// </summary>
    static void Be(int free, long left, int fallen)
    {
        GAMESTATE.clanBoss = new()
        {
            id = 7, level = 80, startHp = 62_000, currHp = left, maxDamage = 7_000,
            endTime = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddHours(52)),
        };
        ClanBossHome.FreeTurns = free;
        ClanBossHome.news = new()
        {
            boss = GAMESTATE.clanBoss, freeTurn = free, fallen = fallen,
            members = [.. People.All.Take(9).Select(static (person, i) => new MemberInfo
            {
                userId = person.Id, name = person.Name, avaOff = person.Avatar, point = 6_200 - i * 480,
            })],
        };
    }
}
