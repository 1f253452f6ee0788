using Torvane.BrisaEvent.Model;

namespace Torvane;

/// <summary>A look that the grand prize may bring.</summary>
public class GrandPrizePool
{
    /// <summary>The ship's number, followed by that of the look.</summary>
    public int skinIndex;

    public TypeRewardAll typeIndex;

    /// <summary>The looks 2 to 5, and behind them the first ones of the later ships.</summary>
    internal int Rarity => skinIndex % 10 is >= 2 and <= 5 and var look ? look - 2 : 4;
}

/// <summary>The nests of the dragon-nest event, and the looks that chance brings in all board events.</summary>
public partial class DragonNestAssetData : WKRemoteScriptableObject<DragonNestAssetData>
{
    public List<float> grandPrizeRates = [40, 30, 15, 10, 5];

    public List<GrandPrizePool> grandPrizePool =
    [
        .. from ship in Enumerable.Range(1, 14)
           from look in ship <= 10 ? Enumerable.Range(2, 4) : [1]
           let skin = ship * 10 + look
           where Enum.TryParse<TypeRewardAll>($"SKIN_SHIP_{skin}", out _)
           select new GrandPrizePool { skinIndex = skin, typeIndex = Enum.Parse<TypeRewardAll>($"SKIN_SHIP_{skin}") },
    ];
}
