namespace Torvane;

/// <summary>
/// Where the levels of the campaign lie, from the middle of the map: one region above the other, each with a world at which its boss waits.
/// </summary>
static class CampaignMap
{
    const float RegionHeight = 620, Foot = 300, Head = 420;

    static readonly Vector2 world = new(165, 490);
    static readonly Vector2[] places = [new(-70, 30), new(-205, 170), new(-150, 335), new(105, 440)];

    public static readonly float Height = Foot + Regions * RegionHeight + Head;

    public const int Regions = SyncDataUtil.MAX_LEVEL / LevelManager.BossEvery;

    public static Vector2 PlaceOf(int level) => In((level - 1) / LevelManager.BossEvery, places[(level - 1) % LevelManager.BossEvery]);

    public static Vector2 WorldOf(int region) => In(region, world);

    /// <summary>Each region is the mirror image of the one below it.</summary>
    static Vector2 In(int region, Vector2 place) => new(region % 2 == 0 ? place.X : -place.X, Foot - Height / 2 + region * RegionHeight + place.Y);
}
