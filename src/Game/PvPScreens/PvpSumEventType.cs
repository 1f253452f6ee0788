namespace Torvane;

/// <summary>An event in the summary of a match.</summary>
[StandIn]
public enum PvpSumEventType { Wave_Start = 2, Wave_End, Drop, Pick_Up, Die, Use_Booster = 8, Revived2 = 16 }
