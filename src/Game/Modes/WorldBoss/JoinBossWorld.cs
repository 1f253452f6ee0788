namespace Torvane;

/// <summary>Tells that the player takes part in the fight against the world boss, or leaves it. Nobody waits for an answer.</summary>
public static class JoinBossWorld
{
    public static void RequestJoinBossWorld(bool user, int bossId) =>
        RequestBehaviour.PostRequest(new JoinWorldBossRequest { left = user, bossId = bossId }, static _ => { }, ReadDataBossWorld.TimeLimit, tries: 1);
}
