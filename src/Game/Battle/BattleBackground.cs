/*
 * Moves a star field and a list of drifting things by one shared speed. OnWake makes the stars,
 * the region's sights and its rocks, and notes where each began. OnLateFrame then eases the speed,
 * adds it to the distance gone, and Drift works out each place anew from that distance, so no
 * position is summed up frame by frame.
 */
namespace Torvane;

/// <summary>Space behind a battle. The ship arrives at a great speed, fights at a calm one, and leaves as it came.</summary>
sealed class BattleBackground : Component
{
    const float Cruise = 4, Jump = 70;
    /// <summary>
    /// Used as exponential rates, which makes the easing independent of the frame rate: a second
    /// after the start the speed is 4 + 66 * e^-2.2, about 11.
    /// </summary>
    const float Braking = 2.2f, Leaving = 1.4f;      // how fast the speed follows, a second
    const float Near = 0.55f, Ahead = 11, Wrap = 24; // the nearest stars' pace; what is gone below comes again from above
    const float LeanShare = 0.12f;

    public Region region;

    readonly List<Drifter> drifters = [];
    StarBackground stars;
    float speed = Jump, gone;

    sealed record Drifter(Transform thing, Vector2 at, float depth, float spin);

    protected override void OnWake()
    {
        stars = new StarBackground(region.light, region.otherLight, region.seed) { SortingLayer = SortingLayers.Of("background"), Brightness = region.brightness };
        Host.Add(stars);
        var order = 0;
        foreach (var sight in region.sights)
            Add(sight.make(), sight.at, sight.depth, 0, ++order);
        // Seeded by the region, so the same region gets the same rocks. Another draw, or another
        // order of draws, changes the whole layout.
        var chance = new RandomStream(region.seed);
        for (var i = 0; i < region.rocks; i++)
            AddRock(chance, i / (float)region.rocks, ++order);
        // Puts everything in place before the first frame; it reads the lean of the stars, which
        // must exist by now.
        Drift();
    }

    protected override void OnLateFrame()
    {
        var isLeaving = GameManager.hasInstance && GameManager.Instance.countMove >= 3;
        speed += ((isLeaving ? Jump : Cruise) - speed) * (1 - MathF.Exp(-(isLeaving ? Leaving : Braking) * Time.Delta));
        gone += speed * Time.Delta;
        stars.Speed = speed;
        if (Player.Instance != null)
            stars.Lean = -LeanShare * Player.Instance.Transform.Position;
        Drift();
    }

    /// <summary>Far rocks are small and dark, near ones large and a little brighter.</summary>
    void AddRock(RandomStream chance, float near, int order)
    {
        const int Kinds = 4;
        var size = 0.2f + near * near * 0.6f + chance.Range(0, 0.12f);
        var rock = new SceneObject("Rock", scale: size, turn: chance.Range(0f, 360))
        {
            new SpriteRenderer($"space/rock-{chance.Range(1, Kinds + 1)}") { SortingLayer = SortingLayers.Of("background"), Color = Color.Lerp(region.rockTint, Color.Black, 0.55f - near * 0.2f) with { A = 1 } },
        };
        // Nearness runs from 0 to just below 1, and depth with it from 0.05 to 0.27, so near rocks
        // pass faster.
        Add(rock, new(chance.Range(-3.9f, 3.9f), chance.Range(-Wrap / 2, Wrap / 2)), 0.05f + near * 0.22f, chance.Range(-14f, 14), order);
    }

    void Add(SceneObject thing, Vector2 at, float depth, float spin, int order)
    {
        thing.Get<SpriteRenderer>().Order = order;
        Host.Add(thing);
        drifters.Add(new(thing.Transform, at, depth, spin));
    }

    void Drift()
    {
        foreach (var (thing, at, depth, spin) in drifters)
        {
            // The remainder keeps the sign of a negative value, hence the added Wrap below.
            // Heights stay from -13 up to 11: a thing from height 0 that has sunk by 14 gives -25
            // % 24 = -1, then 23, and stands at 10.
            var y = (at.Y - gone * Near * depth - Ahead) % Wrap;
            thing.LocalPosition = new Vector2(at.X, (y < 0 ? y + Wrap : y) + Ahead - Wrap) + stars.Lean * depth * 2;
            if (spin != 0)
                thing.LocalRotation += spin * Time.Delta;
        }
    }
}
