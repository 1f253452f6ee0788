namespace Torvane;

/// <summary>Something that chrono shards buy, part by part.</summary>
public sealed record ChronoShopItem
{
    public TypeRewardAll typeReward;
    public int amount = 1;

    /// <summary>0 common to 3 legendary.</summary>
    public int rare;

    /// <summary>In shards.</summary>
    public int price;

    /// <summary>The parts that each of its levels takes.</summary>
    public int[] limitCount = [];
}
