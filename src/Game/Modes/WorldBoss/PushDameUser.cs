namespace Torvane;

/// <summary>Reports the damage of a battle against the world boss, and learns what it has left.</summary>
public static class PushDameUser
{
    /// <param name="tellPlace">Is told the player's place among all who have hurt it.</param>
    public static void RequestDataBoss(WorldBossUser user, Action<bool> result, Action<string> tellPlace = null)
    {
        Log.Info($"World boss {user.bossId}: {user.damage} damage, {user.totalDamage} in all");
        RequestBehaviour.PostRequest(new DamageWorldBossRequest { user = user, size = ReadTopBossWorld.Rows }, reply =>
        {
            GAMESTATE.bossWorld = reply.boss ?? GAMESTATE.bossWorld;
            if (!string.IsNullOrEmpty(reply.rank))
                tellPlace?.Invoke(reply.rank);
            result(reply.boss != null);
        }, ReadDataBossWorld.TimeLimit, tries: 1);
    }
}
