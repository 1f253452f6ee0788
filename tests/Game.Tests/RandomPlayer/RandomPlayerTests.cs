namespace Torvane.Tests;

/// <summary>No error may come of anything that a player does, nothing may get lost, and there is always a way on.</summary>
public class RandomPlayerTests
{
    const int Seeds = 8;

    /// <summary>Where the long run begins to count, for who wants to see new ones.</summary>
    static readonly int firstSeed = int.Parse(Environment.GetEnvironmentVariable("TORVANE_SEED") ?? "100");

    public static IEnumerable<object[]> ManySeeds => Enumerable.Range(firstSeed, Seeds).Select(static seed => new object[] { seed });

    [Theory, InlineData(1, 1), InlineData(2, 5), InlineData(3, 9), InlineData(4, 12), InlineData(5, 60)]
    public void Nothing_breaks_whatever_a_player_does(int seed, int level) => Play(seed, level, 300);

    [Theory, MemberData(nameof(ManySeeds)), Trait("Category", "Long")]
    public void Nothing_breaks_however_long_he_goes_on(int seed)
    {
        foreach (var level in new[] { 1, 5, 7, 9, 12, 30, 80, 200 })
            Play(seed, level, 2000);
        Play(seed, 12, 1000, "BossCampaign");
    }

    [Fact, Trait("Category", "Long")]
    public void Nothing_piles_up_over_a_thousand_screens()
    {
        using var player = new RandomPlayer(1, 9) { MayQuit = false };
        player.Play(9000); // by then nearly everything has been seen once; what comes for the first time later is no pile
        var known = Kept().Select(static root => root.Name).ToHashSet();
        var (parts, memory) = Least();
        player.Play(3000);
        var (partsLater, memoryLater) = Least();
        Assert.True(partsLater < parts * 1.1, $"{parts} parts have become {partsLater}.");
        Assert.True(memoryLater < memory + 10_000_000, $"{memory:N0} bytes have become {memoryLater:N0}.");

        // What one visit of the home screen shows, the next one may not. It goes with the screen; what outlives screens is what can pile up.
        (int Parts, long Memory) Least()
        {
            var left = new (int Parts, long Memory)[3];
            foreach (ref var visit in left.AsSpan())
            {
                player.Play(1000);
                player.GoHome();
                visit = (Kept().Count(root => known.Contains(root.Name)), GC.GetTotalMemory(forceFullCollection: true) - SoundLibrary.Bytes);
            }
            return (left.Min(static visit => visit.Parts), left.Min(static visit => visit.Memory));
        }

        static IEnumerable<SceneObject> Kept() =>
            Scenes.FindAll<Component>(inactive: true).Select(static part => Root(part.Transform).Host).Where(static root => root.IsKept);

        static Transform Root(Transform part) => part.Parent == null ? part : Root(part.Parent);
    }

    static void Play(int seed, int level, int steps, string scene = null)
    {
        using var player = new RandomPlayer(seed, level, scene);
        player.Play(steps);
    }
}
