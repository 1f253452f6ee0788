namespace Torvane.Clan;

/// <summary>The boss that the clan fights.</summary>
[StandIn]
public class ClanBossInfo
{
    /// <summary>By part of the boss.</summary>
    public long[] startHp = [], currHp = [];
}
