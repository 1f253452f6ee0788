/*
 * Numbers the causes of a progress upload, with gaps between some values.
 */
namespace Torvane;

/// <summary>Why the progress is uploaded.</summary>
public enum SendSaveReason
{
    /// <summary>
    /// Names without a number count on from the one before, so Win is 18 and ChestGear 40.
    /// </summary>
    LevelReset = 2, PvpSetInfo = 10, ChestVideo = 13, ChestNormal, ChestEpic, ChestMyth, EmptyPw, Win,
    SetExp, ObtainCrystal, SpendCrystal, UpdateCp, AddPiece, SetTicketMS, SetStone, UnlockEvolve,
    UpgradeLimit, MatrixFree, SetName = 31, RavuReset, RavuResource, RavuWatchAdsCount,
    RavuBuySapphireCount, RavuChapterStats, RavuTalentActive = 38, RavuTest, ChestGear,
}
