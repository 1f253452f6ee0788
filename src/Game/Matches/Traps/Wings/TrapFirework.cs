/*
 * Sends 24 rockets to random places, one every 0.4 seconds. Active resets the hit count and starts
 * Fire, which runs one Launch for each rocket, so several are under way at the same time. Launch
 * shows the mark, drops the rocket, swaps it for burst and smoke, and then tests the ship. The
 * launches share hitTime, which decides between stun and heavy hit.
 */
namespace Torvane;

/// <summary>Rockets that burst all over the field, each where a mark shows it. The first two that hit stun the ship, any other destroys it.</summary>
public sealed class TrapFirework : Component
{
    const int totalAttack = 24, Stuns = 2;
    const float Gap = 0.4f, Rise = 0.45f, Marked = 1, Top = 6.8f, radius = 1.3f;

    static readonly string[] bursts = ["#FF7AB8", "#FFC24A", "#C08AFF", "#FF6A5A"];

    /// <summary>How often this volley has hit the ship.</summary>
    public int hitTime;

    Routine volley;

    [Attacks(PvpAttackType.Wing, SuperWings.Viper)]
    static PvpAttack Attack() => new("firework", "txt_attack_firework", static _ => TrapManager.instance.Trap<TrapFirework>().Active());

    public void Active()
    {
        Halt(volley);
        hitTime = 0;
        volley = Run(Fire());
    }

    IEnumerator<Wait> Fire()
    {
        for (var left = totalAttack; left > 0; left--)
        {
            yield return Gap;
            Run(Launch(new(Rand.Range(-2.6f, 2.6f), Rand.Range(-5f, 2))));
        }
    }

    IEnumerator<Wait> Launch(Vector2 at)
    {
        var rocket = PoolUtils.Spawn("FireworkBomb", at);
        var body = rocket.Find("Rocket");
        body.Position = new(at.X, Top);
        // The mark is up for the whole second: 0.55 of waiting here and 0.45 of falling.
        yield return Marked - Rise;
        body.MoveTo(at, Rise).With(Ease.InQuad);
        yield return Rise;
        PoolUtils.Despawn(rocket, false);
        PoolUtils.Spawn<Particles>("FireworkBurst", at).StartColor = Color.Hex(bursts[Rand.Range(0, bursts.Length)]);
        PoolUtils.Spawn("SmokeGrey", at);
        // The ship's place counts at the moment of the burst, so it can leave the marked circle
        // until then.
        if (Player.Instance is not { } ship || Vector2.Distance(ship.Transform.Position, at) > radius)
            yield break;
        // Counted before the comparison: hits 1 and 2 stun, and hit 3 is the first above Stuns.
        if (++hitTime > Stuns)
            ship.TakeHit(null, Player.LargeHit, "Firework Attack");
        else
            PlayerController.Instance.ApplyDebuff(PlayerDebuff.Stun, 1, canStack: true);
    }

    [Template("Traps/TrapFirework")]
    static SceneObject Build() => new("TrapFirework") { new TrapFirework() };

    /// <summary>
    /// EffectRelease is set to 1.2 seconds, past the 1 second after which Launch despawns the
    /// rocket itself.
    /// </summary>
    [Template("Pools/FireworkBomb")]
    static SceneObject Bomb()
    {
        var mark = Warnings.Spot(radius * 2);
        mark.SetActive(true);
        return new("FireworkBomb")
        {
            new EffectRelease { time = Marked + 0.2f }, mark,
            new SceneObject("Rocket") { new SpriteRenderer("rivals/attacks/firework") { Size = new(0.9f), Order = 31 } },
        };
    }

    [Template("Pools/FireworkBurst")]
    static SceneObject Burst() => new("FireworkBurst")
    {
        new EffectRelease { time = 1.2f },
        new AudioSource { Clip = "Small Explosion 2", PlayOnEnabled = true, Volume = 0.6f },
        new Particles("engine/spark")
        {
            Loop = false, Bursts = [new(46)], From = Emitter.Circle(0.1f), Lifetime = (0.5f, 1), Speed = (1.5f, 3.4f),
            Drag = 2, Size = (0.12f, 0.3f), Gravity = new(0, -1), Stretch = 0.1f, Look = new() { Additive = 1 }, Order = 32,
        },
    };
}
