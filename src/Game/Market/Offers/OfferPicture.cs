using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The best thing of a pack as a large picture: a ship flies, a currency is a heap.</summary>
static class OfferPicture
{
    public const float High = 270;

    public static Element Of(PackItem[] items, float height = High) => Of(items.OrderByDescending(static item => Worth(item.Kind)).First(), height);

    public static Element Of(PackItem item, float height = High) => RewardName.Of(item.Kind) switch
    {
        { Family: RewardFamily.Ship } ship => new ShipPicture(ship.Item, 0, height * 0.85f),
        { Family: RewardFamily.ShipSkin } skin => new ShipPicture(skin.Owner, skin.Item, height * 0.85f),
        { Family: RewardFamily.Costume } costume => new ShipPicture(costume.Owner, 0, height * 0.85f, costume.Item),
        { Family: RewardFamily.DroneSkin } drone => new DronePicture(height * 0.6f, drone.Owner, drone.Item),
        { Family: RewardFamily.Pilot } pilot => new PilotPicture(height * 0.85f, pilot.Item),
        _ => item.Kind switch
        {
            CRYSTAL => new Pile("crystal", item.Amount >= 200 ? 6 : 4, height * 0.8f),
            GOLD => new Pile("gold", item.Amount >= 200_000 ? 6 : 4, height * 0.8f),
            _ => new Icon("gift", height * 0.75f) { Picture = RewardLook.Of(item.Kind).Icon },
        },
    };

    /// <summary>Unlocked things before counted ones, then by how precious they look; gold comes last.</summary>
    static int Worth(TypeRewardAll kind) => kind switch
    {
        GOLD => -1,
        _ when RewardName.Of(kind).Family is RewardFamily.Ship or RewardFamily.ShipSkin or RewardFamily.Pilot or RewardFamily.Costume => 100
            + (int)RewardLook.Of(kind).Tier,
        _ => (int)RewardLook.Of(kind).Tier,
    };
}
