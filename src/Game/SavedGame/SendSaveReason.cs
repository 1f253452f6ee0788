namespace Torvane;

/// <summary>Why the progress is uploaded.</summary>
[StandIn]
public enum SendSaveReason
{
    ObtainCrystal = 20, SpendCrystal, UpdateCp, AddPiece, SetTicketMS, SetStone, UnlockEvolve,
}
