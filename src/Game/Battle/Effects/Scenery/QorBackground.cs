namespace Torvane;

/// <summary>
/// Space behind a battle: one of several skies of its region, drawn by lot; a new level among the first has its own. The ship arrives at a
/// great speed, fights at a calm one, and leaves as it came. In a long battle it may leap on to another region.
/// </summary>
public class QorBackground : QorMonoBehaviour
{
    const int LevelsWithOwnSky = 5;
    const float Jump = 70, Return = 16, Cruise = 40; // the latter for each sky a second
    const float Braking = 2.2f, Leaving = 1.4f;      // how fast the speed follows, a second
    const float Near = 0.55f, Ahead = 11, Wrap = 24; // the nearest stars' pace; what is gone below comes again from above
    const float LeanShare = 0.12f;

    /// <summary>The height of one sky.</summary>
    public const float Height = 12.8f;

    public static QorBackground instance;

    /// <summary>Where the star of each region burns, once it is free.</summary>
    internal static readonly Vector2[] starPlaces =
    [
        new(-2.9f, 5.2f), new(-1.4f, 3.6f), new(2.7f, 5.6f), new(-2.3f, 1), new(0.4f, 0.2f), new(3, 0.9f), new(-3, -2.4f), new(1.6f, -3.4f), new(-0.6f, -5.2f),
    ];

    /// <summary>Skies that it passes in a second.</summary>
    public float _Speed = 0.1f;

    /// <summary>What the sky is drawn from.</summary>
    internal List<Region> mater = [];

    /// <summary>Time runs backwards, and the sky with it.</summary>
    internal bool runsBack;

    readonly List<Drifter> drifters = [];
    StarBackground sky;
    float speed = Jump, gone;
    bool isLeaping;

    readonly record struct Drifter(Transform Thing, Vector2 At, float Depth);

    /// <summary>How many skies have passed: what stands in front of them drifts along.</summary>
    public float totalOffset => (float)Time.Now * _Speed;

    public float Speed => _Speed;

    /// <summary>How much faster than in the battle all passes: more than 1 while the ship arrives or leaves.</summary>
    public float Haste => speed / (_Speed * Cruise);

    protected override void OnEnabled() => instance = this;

    protected override void OnBegin()
    {
        if (mater.Count == 0)
            return;
        var level = GameManager.levelScene;
        var isNew = level is > 0 and <= LevelsWithOwnSky && DecodeData.Get(GAMESTATE.LEVEL) == level;
        var region = mater[isNew && level <= mater.Count ? level - 1 : Rand.Looks.Range(0, mater.Count)];
        Show(region, SkyOf(region));
    }

    protected override void OnLateFrame()
    {
        if (sky == null)
            return;
        var isLeaving = GameManager.hasInstance && GameManager.Instance.countMove >= ShipFlight.Outro;
        var aim = isLeaving || isLeaping ? Jump : runsBack ? -Return : _Speed * Cruise;
        speed += (aim - speed) * (1 - MathF.Exp(-(isLeaving ? Leaving : Braking) * Time.Delta));
        gone += speed * Time.Delta;
        sky.Speed = speed;
        if (PlayerController.hasInstance)
            sky.Lean = -LeanShare * PlayerController.Instance.Transform.Position;
        Drift();
    }

    /// <summary>While the stars draw out into streaks one sky goes dark with all that stands in it, and another one rises.</summary>
    internal IEnumerator<Wait> Leap(Region region)
    {
        const float Dark = 0.9f, Bright = 1.2f;
        var next = SkyOf(region); // its pictures are drawn meanwhile
        isLeaping = true;
        Tweens.Drive(this, 1, 0, Dark, Shine);
        yield return Dark;
        sky.Host.Destroy();
        drifters.Clear();
        LevelEnvironment.instance.Host.Destroy();
        Sceneries.Of(region, this).Place();
        Show(region, next);
        Tweens.Drive(this, 0, 1, Bright, Shine);
        yield return Bright / 2;
        isLeaping = false;
    }

    void Shine(float light)
    {
        sky.CloudLight = light;
        foreach (var (thing, _, _) in drifters)
            Fade(thing.Host);
        foreach (var thing in LevelEnvironment.instance.envObjects)
            Fade(thing.Host);

        void Fade(SceneObject thing)
        {
            if (thing.Get<SpriteRenderer>() is { } sight)
                sight.Color = sight.Color with { A = light };
        }
    }

    static StarBackground SkyOf(Region region) => new(region.light, region.otherLight, region.seed, region.ground) { SortingLayer = Behind };

    void Show(Region region, StarBackground above)
    {
        sky = above;
        Host.Add(new SceneObject("Sky") { sky });
        if (region.isRuined)
            AddFreedStars(); // farther than any world
        foreach (var sight in region.sights)
            Add(sight);
        Drift();
    }

    /// <summary>The light comes from below and from the battle's side: enemies fly before the dark half of a world.</summary>
    void Add(Region.Sight sight)
    {
        var world = sight.world with { Sun = new(sight.x > 0 ? -0.6f : 0.6f, -0.5f, 0) };
        var sprite = new SpriteRenderer { Picture = world.Picture(sight.diameter), Color = Region.Dusk, SortingLayer = Behind, Order = drifters.Count };
        var thing = new SceneObject("Sight") { sprite };
        sky.Host.Add(thing);
        drifters.Add(new(thing.Transform, sight.at, sight.depth));
    }

    /// <summary>Nine regions lie behind the player, and in each of them a star burns again. Nothing else does here.</summary>
    void AddFreedStars()
    {
        const float Farthest = 0.004f, Brightness = 0.5f;
        var light = new Look { Additive = 1 };
        for (var i = 0; i < starPlaces.Length; i++)
        {
            var star = new SceneObject("Star", scale: 0.8f + 0.1f * (i % 4))
            {
                new SpriteRenderer("engine/flare")
                {
                    Size = new(0.42f), Color = Color.Lerp(Region.LightOf(i), Color.White, 0.65f).Fade(Brightness), Look = light, SortingLayer = Behind,
                },
                new SceneObject("Halo")
                {
                    new SpriteRenderer("engine/glow") { Size = new(1.1f), Color = Region.LightOf(i).Fade(0.16f), Look = light, SortingLayer = Behind },
                },
            };
            sky.Host.Add(star);
            drifters.Add(new(star.Transform, starPlaces[i], Farthest));
        }
    }

    void Drift()
    {
        foreach (var (thing, at, depth) in drifters)
        {
            var y = (at.Y - gone * Near * depth - Ahead) % Wrap;
            thing.LocalPosition = new Vector2(at.X, (y < 0 ? y + Wrap : y) + Ahead - Wrap) + sky.Lean * depth * 2;
        }
    }

    internal static int Behind => SortingLayers.Of("background");
}
