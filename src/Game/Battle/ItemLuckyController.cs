namespace Torvane;

/// <summary>What a lucky enemy leaves.</summary>
[StandIn]
public partial class ItemLuckyController : Component
{
    public void RollItem(bool isXmas) { }
}
