/*
 * Shows the invented players, the clan emblems and the clan popup as gallery pages. The list of
 * players is worked out from People and the present time of LocalWorld, so its order and figures
 * can differ from one opening to the next, while the emblems come straight from the two lists in
 * GAMESTATE.
 */
namespace Torvane;

/// <summary>The gallery's pages on the world outside.</summary>
static class WorldPages
{
    const float Width = 660, RowHeight = 84;

    /// <summary>The invented players as they stand today, best first: every third, so that all kinds are on the page.</summary>
    [GalleryPage("World/People")]
    static SceneObject Players()
    {
        var list = new ScrollView(Width, 1080, gap: 8);
        // Counts everyone, shown or not, so a row bears the true rank. The test uses the count
        // before it goes up and the row the count after: 0, 3 and 6 pass and are shown as 1, 4 and
        // 7.
        var place = 0;
        foreach (var (person, record) in People.All.Select(person => (person, person.Record(LocalWorld.Now))).OrderByDescending(row => row.Item2.weight))
            if (place++ % 3 == 0)
                list.Add(Row(place, person, record));
        return KitPages.Page(list.At(0, -10));
    }

    /// <summary>What clans are shown as, those for patrons last.</summary>
    [GalleryPage("World/Emblems")]
    static SceneObject Emblems()
    {
        var all = new Grid(new(150), 14, 4);
        foreach (var emblem in GAMESTATE.avatarClan.Concat(GAMESTATE.avatarVipClan))
            all.Add(new Image(emblem, 150, 150));
        return KitPages.Page(all.At(0, -10));
    }

    [GalleryPage("World/Clan")]
    static SceneObject Clan() =>
        ShopPages.Lent(static () => DecodeData.Set(GAMESTATE.LEVEL, 30), PopupPages.Page(static () => PavoRequestBehaviour.InitClan()));

    /// <summary>
    /// The offsets and widths fit each other: the name starts at 184 and is 230 wide, so it ends at
    /// 414, just short of the ship at 420. Widen one column and the next must move.
    /// </summary>
    static Element Row(int place, Person person, UserScore record) => new Well(Width, RowHeight)
    {
        new Label($"{place}", 24, Ink.Dim, 54).Pin(0, 0.5f).At(4, 0),
        new Image(Avatars.PictureOf(person.Avatar), 72, 72).Pin(0, 0.5f).At(60, 0),
        new Image(FlagManager.GetCountryFlag(person.Country), 30, 30).Pin(0, 0.5f).At(146, 14),
        new Label(person.Name, 26, width: 230, align: Align.Left).Pin(0, 0.5f).At(184, 14),
        new Label(person.Clan, 20, Ink.Ice, 260, align: Align.Left).Pin(0, 0.5f).At(146, -20),
        new ShipPicture(person.Ship, person.Skin, 66).Pin(0, 0.5f).At(420, 0),
        new Label($"LEVEL {record.c}", 24, width: 130, align: Align.Right).Pin(1, 0.5f).At(-16, 14),
        new Label($"{record.e:N0}", 22, Ink.Gold, 130, align: Align.Right).Pin(1, 0.5f).At(-16, -18),
    };
}
