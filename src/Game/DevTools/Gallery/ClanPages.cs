/*
 * Shows the clan's screens with made-up news in place of a server's answer. Each page writes that
 * news into static fields which the screens read, and then builds or opens the screen; the writing
 * has to come first. Screen and Be serve the boss, Help the gifts among members.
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
    static SceneObject Preparation() => ShopPages.Lent(static () => Be(2, 31_204, 0), PopupPages.Page(UiCustomClanBoss.Show));

    [GalleryPage("Clan/Help wanted")]
    static SceneObject Wanted() => Help(null);

    [GalleryPage("Clan/Help on its way")]
    static SceneObject OnItsWay() => Help(new() { aidId = -1, aidType = ClanAidType.CHEST_EPIC, aidedName = "Sanne", aidedTime = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddHours(5)) });

    [GalleryPage("Clan/Help come")]
    static SceneObject Come() => Help(new() { aidId = -1, aidType = ClanAidType.CHEST_EPIC, aidedName = "Sanne", approved = true });

    [GalleryPage("Clan/Members")]
    static SceneObject Members() => PopupPages.Page(PavoRequestBehaviour.InitClan);

    [GalleryPage("Clan/Duels")]
    static SceneObject Duels() => ShopPages.Lent(static () => ClanPvPChat.here =
        [.. People.All.Take(4).Select(static (person, i) => new MemberInfo { userId = person.Id, name = person.Name, avaOff = person.Avatar, won = i * 2, lost = i })],
        PopupPages.Page(static () => ClanPvPChat.Instance.Open()));

    /// <summary>
    /// With no wish of one's own, or one still open, four members ask for help, each for a type two
    /// further on in the enum. Once the own wish is approved the list is empty.
    /// </summary>
    static SceneObject Help(ClanAid mine) => ShopPages.Lent(() => UIClanAid.news = new()
    {
        mine = mine,
        records = mine is { approved: true } ? [] : [.. People.All.Take(4).Select(static (person, i) => new ClanAid { aidId = i, name = person.Name, avaOff = person.Avatar, aidType = ClanAidType._1_CRYSTAL + i * 2 })],
    }, PopupPages.Page(static () => UIClanAid.Instance.Open()));

    /// <summary>
    /// Borrowed is created before Be overwrites the shared values, and the parts are built after
    /// it, so that they find the new ones.
    /// </summary>
    static SceneObject Screen(int free, long left, int fallen)
    {
        var page = new SceneObject("Page") { new ResultPages.Borrowed() };
        Be(free, left, fallen);
        foreach (var part in ClanBossHome.Build())
            page.Add(part);
        return page;
    }

    /// <summary>
    /// The boss is stored first, because the news refers to the same object. It ends in 52 hours;
    /// the members' points fall by 480 each, from 6200 to 2360 for the ninth.
    /// </summary>
    static void Be(int free, long left, int fallen)
    {
        GAMESTATE.clanBoss = new() { id = 7, level = 80, startHp = 62_000, currHp = left, maxDamage = 7_000, endTime = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddHours(52)) };
        ClanBossHome.FreeTurns = free;
        ClanBossHome.news = new()
        {
            boss = GAMESTATE.clanBoss, freeTurn = free, fallen = fallen,
            members = [.. People.All.Take(9).Select(static (person, i) => new MemberInfo { userId = person.Id, name = person.Name, avaOff = person.Avatar, point = 6_200 - i * 480 })],
        };
    }
}
