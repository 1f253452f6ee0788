namespace Torvane;

// The expert items that exist.
public partial class WKExpertItemManager
{
    public static List<ExpertItemInfo> readyExpertItemInfos = [];
}
