namespace Torvane;

/// <summary>How much a player cares for videos, in the words that all games of the makers use. The last ten that were offered to him count.</summary>
public static class WatchVideoSegment
{
    public const string ExtremelyIntertested = "ExtremelyIntertested", VeryIntertested = "VeryIntertested", SomewhatIntertested = "SomewhatIntertested",
        NotIntertested = "NotIntertested", NotAtAllIntertested = "NotAtAllIntertested";

    public static void OnVideoPopupShow() => ItemManager.SetCountVideoShow();

    /// <param name="offer">Its number, from 1.</param>
    public static void SetCountVideoWatched(int offer, int value) => ItemManager.SetCountVideoWatched(offer, value);

    public static string GetStateUserCareVideo() => ItemManager.GetStateUserCareVideo() switch
    {
        "Dont Care 1" => NotAtAllIntertested,
        "Dont Care 2" => NotIntertested,
        "Care 1" => VeryIntertested,
        "Care 2" => ExtremelyIntertested,
        _ => SomewhatIntertested,
    };

    public static void BecomeCareVideo() => EventLog.Add("BecameVeryIntertested");
}
