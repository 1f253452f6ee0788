namespace Torvane;

/// <summary>Finds the sale pack that suits the player.</summary>
[StandIn]
public static partial class SalePackRecommender
{
    public static SalePackType GetRecommendSalePack() => SalePackType.OfferPack;
}
