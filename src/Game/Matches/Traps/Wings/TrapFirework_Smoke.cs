/*
 * Runs a cloud from the pool through one of two lives. OnEnabled shows the grey smoke and starts
 * Fade, which gives it back after 2 seconds. If Ignite finds it before that, Explode swaps Fade
 * for Burn, which shows the toxic cloud, waits, adds goo to a ship within reach and then gives the
 * cloud back. SmokeIgniter calls Ignite in every physics step from the object it sits on.
 */
namespace Torvane;

/// <summary>What a firework leaves behind. It does no harm, unless something sets it on fire: then it is poison for a while.</summary>
public sealed class TrapFirework_Smoke : Component
{
    const float Stays = 2, Warning = 0.8f, Burns = 2.5f, Radius = 0.9f;

    static readonly List<Hit> hits = [];

    public SceneObject smokeCloud, toxicCloud;

    Routine life;

    static float Reach => Radius * PvpConfig.instance.s5k7csca;

    /// <summary>Sets on fire what smoke there is about a place.</summary>
    public static void Ignite(Vector2 at, float radius)
    {
        Physics.OverlapCircle(at, radius, Layers.Mask(0), hits);
        // Walks a copy, since the list is shared and a change to it during the loop would throw.
        foreach (var hit in hits.ToArray())
            hit.Object.Get<TrapFirework_Smoke>()?.Explode();
    }

    public void Explode()
    {
        // An igniter calls in every step it touches; without this Burn would start over each time
        // and not get past its warning.
        if (toxicCloud.ActiveSelf)
            return;
        // Otherwise Fade would take the cloud away in the middle of burning.
        Halt(life);
        life = Run(Burn());
    }

    protected override void OnEnabled()
    {
        // The object is reused, so what the last life left switched must be set back.
        smokeCloud.SetActive(true);
        toxicCloud.SetActive(false);
        life = Run(Fade());
    }

    IEnumerator<Wait> Fade()
    {
        yield return Stays;
        PoolUtils.Despawn(Transform, false);
    }

    IEnumerator<Wait> Burn()
    {
        smokeCloud.SetActive(false);
        toxicCloud.SetActive(true);
        yield return Warning;
        for (var end = Time.Now + Burns; Time.Now < end;)
        {
            if (Player.Instance is { SafeLife: false } ship && Vector2.Distance(ship.Transform.Position, Transform.Position) < Reach)
                ship.AddGooInFrame(Player.gooPerSec * Time.Delta, false);
            yield return Wait.Frame;
        }
        PoolUtils.Despawn(Transform, false);
    }

    [Template("Pools/SmokeGrey")]
    static SceneObject Build()
    {
        var smoke = new SceneObject("Smoke") { Cloud(Radius, "#8A8C98") };
        var toxic = new SceneObject("Toxic", active: false)
        {
            Cloud(Reach, "#B43CE0"), new SpriteRenderer("engine/ring") { Size = new(Reach * 2.1f), Color = Color.Hex("#FF3DC8"), Order = 30 },
        };
        return new("SmokeGrey") { new CircleCollider(Radius), smoke, toxic, new TrapFirework_Smoke { smokeCloud = smoke, toxicCloud = toxic } };
    }

    static Particles Cloud(float radius, string color) => new("engine/smoke")
    {
        Rate = 14, From = Emitter.Circle(radius * 0.6f), Lifetime = (0.5f, 0.9f), Speed = 0.2f,
        Size = (radius * 0.7f, radius * 1.2f), Spin = (-40, 40), StartColor = Color.Hex(color).Fade(0.45f), Order = 29,
    };
}

/// <summary>On what sets smoke on fire by flying through it.</summary>
sealed class SmokeIgniter : Component
{
    const float Radius = 0.2f;

    protected override void OnPhysicsStep() => TrapFirework_Smoke.Ignite(Transform.Position, Radius);
}
