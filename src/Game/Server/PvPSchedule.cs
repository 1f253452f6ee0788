namespace Torvane;

/// <summary>One of the live modes that open at times.</summary>
public record PvPModeSetting(bool enable, bool ontime, long tillEndMs, long tillNextMs);

/// <summary>Which live modes are open, as the game's service tells it.</summary>
[StandIn]
public record PvPSchedule(PvPModeSetting random, PvPModeSetting survival100, PvPModeSetting survivalSquad, PvPModeSetting survivalMaster, PvPChampionRoomSetting championRoom,
    PvpMultiverseSetting multiverse);
