namespace Torvane;

/// <summary>Events of a live match that its players tell one another.</summary>
[StandIn]
public enum PvPSyncDataCode { GameDataChange = 3, LoadGamePlayCompleted = 4, WinOnReachTargetFirst = 7, Death = 8 }
