namespace Torvane;

/// <summary>What the profile service draws for a player, the game must be able to draw, too. Each run asks once whether it does.</summary>
static class ConsistencyTest
{
    public static void Run()
    {
        const int LargestBound = 1000;
        var (seed, bound) = ((ulong)Rand.Looks.Range(1, int.MaxValue), Rand.Looks.Range(2, LargestBound));
        var request = new RandomLogRequest { s = seed, b = bound, r = JavaRandom.SeededRndAt(seed, bound) };
        RequestBehaviour.PostRequest(request, reply =>
        {
            if (reply.status is not (Reply.OK or Reply.NO_ANSWER))
                Log.Error($"The profile service draws otherwise: seed {seed}, below {bound}, here {request.r}");
        });
    }
}
