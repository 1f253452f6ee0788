namespace Torvane;

/// <summary>Joins the fight against the world boss.</summary>
[StandIn]
public static partial class JoinBossWorld
{
    public static void RequestJoinBossWorld(bool user, int bossId) { }
}
