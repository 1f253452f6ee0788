namespace Torvane;

/// <summary>What the everyday part of the chrono shop sells: things of events that are over.</summary>
public sealed class ChronoNormalShopConfig : WKRemoteScriptableObject<ChronoNormalShopConfig>
{
    const int Parts = 5, EventWing = 25, UniversalPrice = 10, FirstWing = 17, LastWing = 30, OldLook = 7, LastOldShip = 6;

    static readonly int[] prices = [4, 8, 15, 25];

    /// <summary>The looks of the last five ships.</summary>
    static readonly int[] lateLooks = [114, 124, 125, 132, 133, 142, 143, 144, 152, 153];

    /// <summary>How often a day the player can ask for other things.</summary>
    public int maxCountRefresh = 3;

    /// <summary>What is complete is sold as fragments, of which other things can be made.</summary>
    public bool enableCustom = true;

    public ChronoShopItem[] listPastItems;

    protected internal override void Complete() => listPastItems ??=
    [
        .. from kind in Enum.GetValues<TypeRewardAll>()
        let name = RewardName.Of(kind)
        let rare = name switch
        {
            { Family: RewardFamily.DroneSkin } drone when UIMiniShip.Exists(drone.Owner) => 0,
            { Family: RewardFamily.SuperWing, Item: >= FirstWing and <= LastWing and not EventWing } => 1,
            { Family: RewardFamily.ShipSkin, Item: OldLook, Owner: <= LastOldShip } => 2,
            { Family: RewardFamily.ShipSkin } skin when lateLooks.Contains(skin.Owner * 10 + skin.Item) => 3,
            { Family: RewardFamily.Costume, Item: not (int)ShipCostume.VIP15 } costume when CostumeLook.Of(costume.Owner, costume.Item) != null => 3,
            _ => -1,
        }
        where rare >= 0
        select new ChronoShopItem { typeReward = kind, rare = rare, price = prices[rare], limitCount = [Parts] },
        new() { typeReward = TypeRewardAll.CUSTOM_PART_CHRONO_V, rare = ChronoManager.Universal, price = UniversalPrice },
    ];
}
