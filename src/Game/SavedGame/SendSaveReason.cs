/*
 * Tells each call that saves progress apart by its cause.
 */
namespace Torvane;

/// <summary>Why the progress is uploaded.</summary>
[StandIn]
public enum SendSaveReason
{
    /// <summary>
    /// Names without a number count on: Win is 18, MatrixFree 28, RavuChapterStats 36.
    /// </summary>
    LevelReset = 2, EmptyPw = 17, Win, SetExp, ObtainCrystal, SpendCrystal, UpdateCp, AddPiece, SetTicketMS, SetStone, UnlockEvolve, UpgradeLimit, MatrixFree, SetName = 31, RavuReset = 32, RavuResource, RavuWatchAdsCount, RavuBuySapphireCount, RavuChapterStats, RavuTalentActive = 38,
}
