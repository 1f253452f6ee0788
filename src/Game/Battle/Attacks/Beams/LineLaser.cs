namespace Torvane;

/// <summary>
/// The beam of ships, drones, bosses and traps. It starts at its object, points along its up axis, and hurts what it touches while it is shown.
/// </summary>
public partial class LineLaser : Component
{
    const float Reach = 14, LeastScale = 0.25f, MostScale = 1, WarningWidth = 0.06f;

    static readonly Look light = new() { Additive = 1 };

    // Whom and how much.
    public int mask = Layers.Mask(Layers.Enemy);  // Layers.Player for a beam that is meant for the ship
    public float damagePerSecond = 10;
    public float powerDamage;                     // what each weapon level adds to it
    public float bossMult = 1;
    public DamageType damageType = DamageType.Beam;
    public float pierce;                          // what is left of it behind each target; 0 ends at the first
    public float warning;                         // seconds at first that it only shows its way

    // How it looks.
    public float length = Reach, width = 0.3f;
    public float powerSize;                       // what each weapon level adds to its width
    public LineRenderer line;                     // made when there is none
    public Color color = Color.Hex("#9CEBFF");
    public int order = -2;
    public Particles impact;                      // plays where it ends on something

    readonly List<Hit> hits = [];
    double shownAt;

    /// <summary>It touches something that it can hurt, the first at <see cref="HitPoint"/>; else that is its end.</summary>
    public bool IsHit { get; private set; }

    public Vector2 HitPoint { get; private set; }

    public Enemy HitEnemy { get; private set; }

    public bool IsWarning => Time.Now - shownAt < warning;

    static int Power => PlayerController.Instance != null ? PlayerController.Instance.levelBull : 0;

    float Width => width + powerSize * Power;

    /// <summary>A stronger beam shows its picture longer.</summary>
    public void ScaleTexture(float level) => line.TextureLength = TextureLength / Math.Clamp(1 / Math.Max(level, 1), LeastScale, MostScale);

    protected override void OnWake()
    {
        if (line == null)
            Host.Add(line = new("engine/beam", width) { TextureLength = TextureLength, ScrollSpeed = 3, Color = color, Order = order, Look = light });
    }

    protected override void OnEnabled()
    {
        shownAt = Time.Now;
        Aim(0);
    }

    protected override void OnDisabled()
    {
        impact?.Stop();
        if (GameManager.isPlaying && !IsWarning && line.Count == 2)
            PoolUtils.Spawn<BeamEnd>("BeamEnd", Transform.Position).Show(line);
    }

    protected override void OnFrame() => Aim(IsWarning ? 0 : Time.Delta);

    /// <summary>Finds what it touches, hurts that for some seconds' worth, and draws itself up to there.</summary>
    void Aim(float seconds)
    {
        Vector2 from = Transform.Position, way = Transform.Up;
        IsHit = false;
        HitEnemy = null;
        var end = from + way * length;
        HitPoint = end;
        var left = (damagePerSecond + powerDamage * Power) * seconds;
        Physics.CastCircle(from, IsWarning ? 0 : Width / 4, way, length, mask, hits);
        foreach (var hit in hits)
        {
            var blocks = hit.Object.Tag == "ShieldEnemy";
            var enemy = hit.Collider.GetEnemy(true);
            if (!blocks && (IsWarning || enemy is { isInsideScreen: false } or { isProtectedByThickCloud: true }))
                continue;
            if (!blocks && left > 0 && GameManager.state == GameManager.State.Playing && !Harm.Do(hit.Collider, left, damageType, bossMult, source: Host.Name))
                continue;
            if (!IsHit)
                (IsHit, HitPoint, HitEnemy) = (true, hit.Point, enemy);
            left *= pierce;
            if (pierce > 0 && !blocks)
                continue;
            end = from + way * Vector2.Dot(hit.Point - from, way);
            break;
        }
        Draw(from, end);
    }

    void Draw(Vector2 from, Vector2 end)
    {
        line.Width = IsWarning ? WarningWidth : Width;
        line.Set(from, end);
        DrawSubBeams(from, end);
        if (impact == null)
            return;
        impact.Transform.Position = HitPoint;
        if (IsHit)
            impact.Play();
        else
            impact.Stop();
    }
}
