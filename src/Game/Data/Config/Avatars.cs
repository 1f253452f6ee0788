namespace Torvane;

/// <summary>
/// Which picture stands at which place of the avatars. Saves
/// and other players know an avatar by its place, so nothing
/// in this list ever moves: new ones go into the gaps.
/// </summary>
static class Avatars
{
    /// <summary>The first places, from 0. Faces come first.</summary>
    public const int Emotes = 20, Ships = 120, Bosses = 500, Vips = 560, Chosen = 600;

    public const int FirstVip = 12;

    const int OfOneShip = 25, GoldenShip = 8, Places = 620;

    /// <param name="skin">0 is its first look.</param>
    public static int OfShip(int ship, int skin) => Ships + (ship - 1) * OfOneShip + skin;

    public static int OfGolden(int ship) => OfShip(ship, GoldenShip);

    public static int OfCostume(int ship, ShipCostume costume) => OfShip(ship, GoldenShip + (int)costume);

    /// <param name="boss">From 1.</param>
    public static int OfBoss(int boss) => Bosses + boss - 1;

    /// <summary>What others see; a gap shows the first face.</summary>
    /// <param name="avatar">Counts from 1, as saves do.</param>
    public static Picture PictureOf(int avatar)
    {
        var all = GAMESTATE.avatarOffline;
        var place = avatar - 1;
        if (place is >= Bosses and < Vips && place < all.Count)
            all[place] ??= Portrait.FaceOfBoss(LevelOutlook.BossOf((place - Bosses + 1) * LevelManager.BossEvery));
        return all.ElementAtOrDefault(place) ?? all[0];
    }

    /// <summary>Bosses are drawn when somebody asks for them.</summary>
    internal static List<Picture> Load()
    {
        var all = new Picture[Places];
        PictureFolder.Load("avatars/players").CopyTo(all);
        PictureFolder.List("emoji").Order(Comparer<string>.Create(ItemManager.EmoteSpriteComparison)).Select(static name => Atlas.Load("emoji/" + name))
            .ToArray().CopyTo(all, Emotes);
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            for (var skin = 0; skin <= SyncDataUtil.MAX_SKIN_SHIP_NEW; skin++)
                all[OfShip(ship, skin)] = IconConfig.GetShipSkinSprite(ship, skin);
            all[OfGolden(ship)] = IconConfig.GetShipSprite(ship, "golden");
            foreach (var costume in CostumeLook.OfShip(ship))
                all[OfCostume(ship, costume.Costume)] = IconConfig.GetShipCostumeSprite(ship, (int)costume.Costume);
        }
        PictureFolder.Load("rivals/avatars").CopyTo(all, Vips);
        return [.. all];
    }
}
