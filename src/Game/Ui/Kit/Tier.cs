namespace Torvane;

/// <summary>How precious a thing looks.</summary>
public enum Tier { Common, Rare, Epic, Legend, Mythic, Immortal }

public static class TierExtensions
{
    /// <summary>The palette that "ui/cell" and "ui/hex" wear.</summary>
    public static string Palette(this Tier tier) => tier switch
    {
        Tier.Rare => "rare",
        Tier.Epic => "epic",
        Tier.Legend => "legend",
        Tier.Mythic => "mythic",
        Tier.Immortal => "immortal",
        _ => null,
    };
}
