/*
 * Takes reports of campaign results, the tutorial, frozen videos and returning players. The bodies
 * are empty, so nothing is written, whatever level, ship, wave or number of days is passed.
 */
namespace Torvane;

// Results and the gifts that come with them.
public static partial class AnalysticManager
{
    [StandIn]
    public static void UseSpaceshipWinCampaign(int level, int ship) { }

    [StandIn]
    public static void UseSpaceshipLoseCampaign(int level, int ship) { }

    [StandIn]
    public static void CampaignLose(int level, int wave) { }

    [StandIn]
    public static void LogEvent_TutorialComplete() { }

    [StandIn]
    public static void VideoFrozenShow(int level) { }

    [StandIn]
    public static void VideoFrozenClick(int level) { }

    [StandIn]
    public static void VideoFrozenWatched(int level) { }

    [StandIn]
    public static void WelcomeBack(int days) { }
}
