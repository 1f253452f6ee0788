namespace Torvane;

/// <summary>Shows what a ship has only while it is evolved, and hides it however that ends.</summary>
sealed class EvolveForm : Component
{
    /// <summary>The number of the ship.</summary>
    public int ship;
    public SceneObject form;

    /// <param name="form">Is hung on the ship, hidden.</param>
    public static void Add(PlayerController gun, int ship, SceneObject form)
    {
        form.SetActive(false);
        gun.Host.Get<Player>()?.evolveOutDisableObjs.Add(form);
        gun.Host.Add(new SceneObject("Evolve form") { new EvolveForm { ship = ship, form = form }, form });
    }

    /// <summary>Things grow with the evolve level: a little smaller at the first, a little larger at the third.</summary>
    public static WKEvolveSetup Growing(params Transform[] things) =>
        new() { scalePairs = [new() { scaleTargets = things, scales = [new(0.82f), new(0.82f), Vector2.One, new(1.22f)] }] };

    /// <summary>Things that fly round the ship, each with its tip outwards.</summary>
    /// <param name="counts">At each evolve level, from the first.</param>
    /// <param name="seconds">For one turn; below 0 clockwise.</param>
    public static SceneObject Orbit(string picture, int[] counts, float radius, Vector2 size, float seconds)
    {
        var rings = Array.ConvertAll(counts, count => Ring(picture, count, radius, size));
        return new("Orbit")
        {
            new WKEvolveSetup { levelOnlyObjs = [rings[..1], .. rings.Select(static ring => new[] { ring })] },
            new SceneObject("Ring") { rings },
            new Animator
            {
                new Clip("Out", 0.4f).Scale("Ring", (0, 0.2f), (0.4f, 1)).With(Ease.OutBack).Next("Round"),
                new Clip("Round", Math.Abs(seconds), loop: true).Turn("Ring", (0, 0), (Math.Abs(seconds), seconds < 0 ? -360 : 360)).With(Ease.Linear),
            },
        };
    }

    static SceneObject Ring(string picture, int count, float radius, Vector2 size)
    {
        var ring = new SceneObject($"{count}");
        for (var i = 0; i < count; i++)
        {
            var angle = i * 360f / count;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            ring.Add(new SceneObject("One", at: new Vector2(-sin, cos) * radius, turn: angle) { new SpriteRenderer(picture) { Size = size, Order = 5 } });
        }
        return ring;
    }

    protected override void OnFrame() =>
        form.SetActive(Player.Instance is { IsDeath: false, evolve_currentActiveTime: > 0 } player && player.GetTypeShip() == ship - 1);
}
