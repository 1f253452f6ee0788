namespace Torvane;

/// <summary>Asks who has hurt the world boss most; the rows go to <see cref="GAMESTATE.usLB"/>.</summary>
public static class ReadTopBossWorld
{
    internal const int Rows = 20;

    public static void RequestTopBossWorld(string id, int bossId, Action<bool> result) =>
        RequestBehaviour.PostRequest(new ReadTopWorldBossRequest { id = id, bossId = bossId, size = Rows }, reply =>
        {
            if (reply.records != null)
                (GAMESTATE.usLB, GAMESTATE.bossPlace) = (reply.records, reply.rank);
            result(reply.records != null);
        }, ReadDataBossWorld.TimeLimit, tries: 1);
}
