namespace Torvane;

/// <summary>Tells the analytics services what is played.</summary>
[StandIn]
public static partial class AnalysticManager
{
    public static void PlayMode(ModePlay mode, int level) { }

    public static void CampaignPlay(int level, int ship) { }

    public static void SetGameStateProperties(int state) { }

    public static void LogEvent_TutorialBegin() { }

    public static void ShowSaveMe() { }

    public static void ClickSaveMe() { }

    public static void Click_Revive_Boss(int level, string typeClick) { }

    public static void VideoPopupShow(PlacementName place) { }

    public static void VideoPopupClick(PlacementName place) { }

    public static void VideoWatched(PlacementName place) { }
}
