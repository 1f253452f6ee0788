namespace Torvane;

/// <summary>An expert item as a ship carries it: a kind and its rarity. An empty slot is NONE.</summary>
public readonly record struct ExpertItem(ExpertItemId itemId, ExpertItemRarity rarity)
{
    public ExpertItemInfo info => WKExpertItemManager.expertItemInfoDic[itemId];

    public float checkInterval => ExpertItemInfo.Tiered(info.checkInterval, rarity);

    public float cooldown => ExpertItemInfo.Tiered(info.cooldown, rarity);

    public float cooldownMax => ExpertItemInfo.Tiered(info.cooldownMax, rarity);

    /// <summary>Seconds that the effects last; 0 is for good.</summary>
    public float duration => ExpertItemInfo.Tiered(info.duration, rarity);

    public int loops => ExpertItemInfo.Tiered(info.loops, rarity);
}
