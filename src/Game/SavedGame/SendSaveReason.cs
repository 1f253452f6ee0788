namespace Torvane;

/// <summary>Why the progress is uploaded.</summary>
[StandIn]
public enum SendSaveReason
{
    Win = 18, SetExp, ObtainCrystal, SpendCrystal, UpdateCp, AddPiece, SetTicketMS, SetStone, UnlockEvolve,
}
