namespace Torvane;

/// <summary>
/// Posts in the order in which somebody is about to leap from one to the next, with wires between them. These blink until he comes, and behind
/// him they stay under current for a while.
/// </summary>
public sealed class PostLine : Component
{
    const float Thin = 0.12f;
    const int Order = 13;

    static readonly Color warning = Color.Hex("#FF5AC8");
    static readonly Look light = new() { Additive = 0.85f };

    public WKAttack_ElectroDash dash;
    public float warningTime = 1.3f;
    public float current = 0.3f;                  // seconds that a wire stays deadly

    public WKSimpleLineChain wires;
    public SceneObject[] posts = [], lit = [], landings = [], marks = [], areas = [];

    readonly List<Vector2> places = [];

    public bool IsOver { get; private set; } = true;

    /// <summary>The first post is the place from where he leaps, and is not seen.</summary>
    /// <param name="size">Of the mark where he will stand: all that he fills there.</param>
    /// <param name="above">How far its middle lies above the post.</param>
    public static PostLine Make(WKAttack_ElectroDash dash, int most, float size = 1.3f, float above = 0)
    {
        var line = new PostLine
        {
            dash = dash, posts = new SceneObject[most + 1], lit = new SceneObject[most + 1],
            landings = new SceneObject[most], marks = new SceneObject[most], areas = new SceneObject[most],
        };
        var root = new SceneObject("Posts") { line };
        for (var i = 0; i <= most; i++)
        {
            line.lit[i] = new("Lit", active: false) { new SpriteRenderer("engine/glow") { Size = new(1.1f), Color = warning, Look = light, Order = Order } };
            line.posts[i] = new("Post", active: false) { line.lit[i] };
            if (i > 0)
            {
                var landing = line.landings[i - 1] = Warnings.Spot(size);
                landing.Transform.LocalPosition = new(0, above);
                line.posts[i].Add(landing);
                line.posts[i].Add(new SpriteRenderer("enemies/post") { Order = Order + 1 });
            }
            root.Add(line.posts[i]);
        }
        line.wires = new() { loop = false, nodes = Array.ConvertAll(line.lit, static post => post.Transform), lrs = new LineRenderer[most] };
        root.Add(line.wires);
        for (var i = 0; i < most; i++)
        {
            line.marks[i] = Warnings.Line(1, warning);
            line.areas[i] = new("Current", Layers.EnemyBullet, tag: "Ebull", active: false) { new BoxCollider(Thin, 1) };
            line.wires.lrs[i] = new("engine/lightning", 0.5f)
            {
                On = false, Color = Color.Hex("#FFC8F4"), TextureLength = 1.6f, Jitter = 0.1f, ScrollSpeed = 2, Look = light, Order = Order,
            };
            root.Add(line.marks[i]);
            root.Add(line.areas[i]);
            root.Add(new SceneObject("Wire") { line.wires.lrs[i] });
        }
        return line;
    }

    /// <summary>Puts the posts up, and sends him on his way a little later.</summary>
    public void Lay(IEnumerable<Vector2> wanted)
    {
        Host.SetActive(true);
        IsOver = false;
        places.Clear();
        places.Add(dash.dashingObject.Position);
        var left = wanted.Take(marks.Length).ToList();
        while (left.Count > 0)
        {
            var next = left.MaxBy(place => Vector2.DistanceSquared(place, places[^1]));
            left.Remove(next);
            places.Add(next);
        }
        for (var i = 0; i < places.Count; i++)
        {
            posts[i].SetActive(true);
            posts[i].Transform.LocalScale = new(0.01f);
            posts[i].Transform.ScaleTo(1, 0.4f).With(Ease.OutBack);
            if (i == 0)
                continue;
            landings[i - 1].SetActive(true);
            marks[i - 1].SetActive(true);
        }
        Arrange();
        SoundManager.instance.PlaySoundFx("Lock On", 0.6f);
        dash.playDelay = warningTime;
        dash.SetObjectArray(posts[1..places.Count]);
    }

    protected override void OnWake()
    {
        dash.onStartPlay += () => lit[0].SetActive(true);
        dash.onReachPoint += _ => Reach(dash.currentIndex + 1);
        dash.onFinishPlay += () =>
        {
            IsOver = true;
            Leave(dash.currentIndex + 1);
        };
    }

    /// <summary>Whoever is hit on the way, or dies, takes his wires along.</summary>
    protected override void OnDisabled()
    {
        CancelAll();
        IsOver = true;
        foreach (var thing in new[] { posts, lit, marks, areas }.SelectMany(static things => things))
            thing.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (places.Count == 0)
            return;
        Arrange();
        for (var i = 0; i < places.Count - 1; i++)
            areas[i].SetActive(lit[i].Active && lit[i + 1].Active);
    }

    void Reach(int reached)
    {
        Leave(reached - 1);
        lit[reached].SetActive(true);
        SoundManager.instance.PlaySoundFx("Zap", 0.8f);
        After(current, () => TakeDown(reached - 1));
        if (reached == places.Count - 1)
            After(current + 0.1f, () => TakeDown(reached));
    }

    /// <summary>There only his wires still hurt.</summary>
    void Leave(int post)
    {
        if (post > 0)
            landings[post - 1].SetActive(false);
    }

    void TakeDown(int post)
    {
        lit[post].SetActive(false);
        posts[post].SetActive(false);
        if (post < marks.Length)
            marks[post].SetActive(false);
    }

    /// <summary>They stand still in the field, whatever their owner does.</summary>
    void Arrange()
    {
        for (var i = 0; i < places.Count; i++)
        {
            posts[i].Transform.Position = places[i];
            if (i == 0)
                continue;
            Warnings.Span(marks[i - 1].Transform, places[i - 1], places[i]);
            Warnings.Span(areas[i - 1].Transform, places[i - 1], places[i]);
        }
    }
}
