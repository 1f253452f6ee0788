namespace Torvane;

/// <summary>An event in the summary of a match. The numbers are stored.</summary>
public enum PvpSumEventType
{
    NONE, Game_Start, Wave_Start, Wave_End, Drop, Pick_Up, Die, Revived, Use_Booster,
    Win, Lose, Disconnect, Opp_Disconnect, Attacked, Reflect, Reflected, Revived2,
}
