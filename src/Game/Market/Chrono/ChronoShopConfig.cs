using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Gear that is crafted level by level.</summary>
public sealed record ChronoFeaturedItem
{
    /// <summary>The keys of its name, and of what it does.</summary>
    public string featureItemName, descriptionKey;

    public ChronoShopItem[] listFeaturedItems = [];
}

/// <summary>What the chrono shop crafts, and what it pays for pieces of the summons.</summary>
public sealed class ChronoShopConfig : WKRemoteScriptableObject<ChronoShopConfig>
{
    /// <summary>Shards for a piece, by its rarity.</summary>
    public Dictionary<Gacha.RARITY, int> quantityShardsExchange = new() { [Gacha.RARITY.LEGENDARY] = 30, [Gacha.RARITY.IMMORTAL] = 60 };

    public List<ChronoFeaturedItem> features =
    [
        Gear("title_booster_shield_la", "desc_booster_shield_la", (ITEM_SHIELD_LA, 40), (ITEM_SHIELD_LA_AUG, 80)),
        Gear("title_booster_bomb_dragon", "desc_booster_bomb_dragon", (ITEM_BOMB_DRAGONFIRE, 50), (ITEM_BOMB_DRAGONFIRE_AUG, 100)),
        Gear("title_celestial_blessing", "desc_celestial_blessing", (ITEM_SUPP_CELESTIAL_BLESSING, 60), (ITEM_SUPP_CELESTIAL_BLESSING_AUG, 120)),
    ];

    static ChronoFeaturedItem Gear(string name, string description, params (TypeRewardAll Kind, int Price)[] levels) => new()
    {
        featureItemName = name, descriptionKey = description,
        listFeaturedItems = [.. levels.Select(static (level, i) => new ChronoShopItem { typeReward = level.Kind, price = level.Price, rare = 2 + i })],
    };
}
