namespace Torvane;

/// <summary>What an expert item is.</summary>
[StandIn]
public partial class ExpertItemInfo
{
    public ExpertItemId itemId;
}
