namespace Torvane;

/// <summary>What the objects of skills are made of. They are soft and cool beside the enemies' shots.</summary>
static class SkillParts
{
    /// <summary>The edges of the field, where shots end; those of the sides can throw some back.</summary>
    public const string WALL_TAG = "BoundaryWall", SIDE_TAG = "Wall";

    /// <summary>A hit does not use it up.</summary>
    public const string DAMAGE_TAG = "RaduvizoZDamage";

    public const float HalfWidth = 3.6f, HalfHeight = 6.5f;

    /// <summary>The colour of shots at their last level: no enemy fires green ones.</summary>
    public static readonly Color Top = Color.Hex("#8CFFB4");

    /// <summary>Makes a fire of what is drawn in the blue of the ships.</summary>
    public static readonly Look Fiery = new() { Hue = 0.52f };

    static readonly Look light = new() { Additive = 1 }, soft = new() { Additive = 0.4f };

    /// <summary>An object that tells its skill what it touches, hidden at first.</summary>
    public static SceneObject Toucher(string name, Collider shape, params Component[] others)
    {
        var toucher = new SceneObject(name, Layers.PlayerBullet, tag: DAMAGE_TAG, active: false) { new Body(), shape, new Collide2DModule() };
        foreach (var other in others)
            toucher.Add(other);
        return toucher;
    }

    public static SceneObject Shot(string picture, float width, float height, params Component[] others) =>
        Toucher("Shot", new BoxCollider(width, height),
            [new SpriteRenderer("run/shots/" + picture) { Order = BulletController.DEFAULT_SORTORDER, Look = soft }, .. others]);

    public static SceneObject Missile(float size) => Toucher("Missile", new BoxCollider(0.3f * size, 0.7f * size),
        new SpriteRenderer("bullets/rocket") { Size = new Vector2(0.3f, 0.74f) * size, Order = BulletController.DEFAULT_SORTORDER },
        new TrailRenderer("engine/trail", 0.16f * size)
        {
            Lifetime = 0.25f, Color = Color.Hex("#5FDCFF").Fade(0.5f), Order = BulletController.DEFAULT_SORTORDER - 1,
        });

    /// <summary>A skill with the objects that it brings along: of each kind one, and how many it needs.</summary>
    /// <param name="picture">Of its shots, where they are those of all ships.</param>
    public static SceneObject Arm(TimedSkill skill, string picture, params (SceneObject One, int Count)[] kinds)
    {
        if (picture != null)
            skill.Data.SkillSprites = ByLevel("run/shots/" + picture);
        var arm = new SceneObject(skill.GetType().Name) { skill };
        if (kinds.Length == 0)
            return arm;
        arm.Add(skill.objCon = new() { MainObjects = [.. kinds.Select(static kind => kind.One)], Amounts = [.. kinds.Select(static kind => kind.Count)] });
        arm.Add(kinds.Select(static kind => kind.One));
        return arm;
    }

    /// <summary>A picture for each level. At the top it is green, like <see cref="Top"/>.</summary>
    public static Picture[] ByLevel(string picture) =>
        [.. Enumerable.Range(1, RaduvizoZSkill.MAX_LEVEL).Select(level => Atlas.Load(picture, level < RaduvizoZSkill.MAX_LEVEL ? null : "turn10"))];

    /// <summary>Goes off whenever it is shown. At scale 1 it reaches one unit far, and so does its picture.</summary>
    public static SceneObject Blast(string name, Color color, AOEDamage area = null)
    {
        Particles ring = Wave("engine/ring", color, 2.1f, 0.32f, 0.9f), flash = Wave("engine/glow", color, 2.4f, 0.26f, 0.7f);
        Particles sparks = new("engine/spark")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(7)],
            From = Emitter.Circle(0.2f), Lifetime = (0.2f, 0.4f), Speed = (2, 4), Drag = 4,
            Size = (0.15f, 0.35f), FaceWay = true, InWorld = false, Look = light, Order = 14, Colors = Fading(color, 0.9f),
        };
        area ??= new();
        (area.AOERange, area.existTime, area.particleSystems) = (1, 0.6f, [ring, flash, sparks]);
        return new(name, active: false) { area, ring, new SceneObject("Flash") { flash }, new SceneObject("Sparks") { sparks } };
    }

    /// <summary>Waits for who spawns it to set it off, and goes back by itself.</summary>
    public static SceneObject Pooled(SceneObject blast, float radius)
    {
        var area = blast.Get<AOEDamage>();
        (area.autoTrigger, area.autoPushToPool, area.AOERange) = (false, true, radius);
        blast.Transform.LocalScale = new(radius);
        blast.SetActive(true);
        return blast;
    }

    /// <summary>A picture that grows and fades once, at each play.</summary>
    public static Particles Wave(string picture, Color color, float size, float life, float alpha, float from = 0.2f) => new(picture)
    {
        Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(),
        Speed = 0, Lifetime = life, Size = size, InWorld = false, Look = light, Order = 14,
        Sizes = new() { { 0, from }, { 0.5f, 0.9f }, { 1, 1 } }, Colors = Fading(color, alpha),
    };

    public static Gradient Fading(Color color, float alpha) => new Gradient(Color.White, color).Fade((0, alpha), (0.4f, alpha), (1, 0));

    /// <summary>Shows it there; what is shown already begins anew.</summary>
    public static void ShowAt(this Transform thing, Vector2 at, float turn = 0)
    {
        thing.Host.SetActive(false);
        (thing.Position, thing.Rotation) = (at, turn);
        thing.Host.SetActive(true);
    }

    [Template("Battle/Walls")]
    static SceneObject Walls()
    {
        const float Thick = 2, Beyond = 0.6f;
        var walls = new SceneObject("Walls");
        foreach (var side in new[] { -1, 1 })
        {
            walls.Add(new SceneObject("Side", Layers.Wall, new(side * (HalfWidth + Thick / 2), 0), tag: SIDE_TAG) { new BoxCollider(Thick, 4 * HalfHeight) });
            walls.Add(new SceneObject("Edge", Layers.Wall, new(side * (HalfWidth + Beyond + Thick / 2), 0), tag: WALL_TAG) { new BoxCollider(Thick, 4 * HalfHeight) });
            walls.Add(new SceneObject("Edge", Layers.Wall, new(0, side * (HalfHeight + Beyond + Thick / 2)), tag: WALL_TAG) { new BoxCollider(4 * HalfWidth, Thick) });
        }
        return walls;
    }
}
