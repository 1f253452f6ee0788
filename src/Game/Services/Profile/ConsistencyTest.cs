namespace Torvane;

/// <summary>What the profile service draws for a player, the game must be able to draw, too. Each run asks once whether it does.</summary>
static class ConsistencyTest
{
    const int LargestBound = 1000, DrawsOtherwise = 409;

    public static void Run()
    {
        // Both sides go on from the last draw of a seed, so it has to be a new one.
        var (seed, bound) = ((ulong)Random.Shared.NextInt64(1, long.MaxValue), Random.Shared.Next(2, LargestBound));
        var request = new RandomLogRequest { s = seed, b = bound, r = JavaRandom.SeededRndAt(seed, bound) };
        RequestBehaviour.PostRequest(request, reply =>
        {
            if (reply.status == DrawsOtherwise)
                Log.Error($"The profile service draws otherwise: seed {seed}, below {bound}, here {request.r}");
        });
    }
}
