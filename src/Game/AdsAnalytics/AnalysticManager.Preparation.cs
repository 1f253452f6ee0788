/*
 * Takes a campaign's level, type and starting ship, and keeps none.
 */
namespace Torvane;

public static partial class AnalysticManager
{
    [StandIn]
    public static void PlayCampaignType(int level, int type, int startShip) { }
}
