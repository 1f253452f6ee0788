/*
 * Activate spawns a clover from the pool at each place in initPos, and from then on each
 * CloverEnemy runs by its own routine. It grows, wanders, swells and ends in InflictDebuff, which
 * stuns the ship, makes a blast and returns the clover to the pool. A CloverObject that touches it
 * can call InflictDebuff earlier.
 */
namespace Torvane;

/// <summary>Clovers that wander about. Whichever has not been shot by its end stuns the ship, wherever that is.</summary>
public sealed class TrapClover : Component
{
    public Vector2[] initPos = [new(-2, 4), new(0, 2.5f), new(2, 4)];

    [Attacks(PvpAttackType.Wing, SuperWings.Fortune)]
    static PvpAttack Attack() => new("clover-enemy", "txt_attack_cloverenemy", static _ => TrapManager.instance.Trap<TrapClover>().Activate()) { Sound = "Warp In" };

    public void Activate()
    {
        foreach (var at in initPos)
            PoolUtils.Spawn("CloverEnemy", at);
    }

    [Template("Traps/TrapClover")]
    static SceneObject Build() => new("TrapClover") { new TrapClover() };
}

/// <summary>
/// Comes from a pool, so whatever a life changes has to be set again in OnEnabled or at the start
/// of Live.
/// </summary>
public sealed class CloverEnemy : Component
{
    const int moveNum = 3;
    const float moveTime = 2, waitTime = 2, Grows = 1, Swells = 1;

    public Enemy enemy;
    public Transform body;

    Routine life;
    bool exploded;

    protected override void OnEnabled()
    {
        // Health grows with the wave: in wave 5 it is five times hpScale. Wave 0, or no level at
        // all, counts as 1.
        enemy.SetHp(PvpConfig.instance.hpScale * (LevelManager.instanceExists ? Math.Max(1, LevelManager.Instance.coutWave) : 1));
        exploded = false;
        life = Run(Live());
    }

    IEnumerator<Wait> Live()
    {
        body.LocalScale = default;
        body.ScaleTo(1, Grows).With(Ease.OutBack);
        for (var left = moveNum; left > 0; left--)
        {
            // Each round waits first and then starts a move, so a clover stays put for its first 4
            // seconds. Three rounds make 12 seconds; the last move takes 2 and the swelling 1, 15
            // in all.
            yield return moveTime + waitTime;
            Transform.MoveTo(new(Rand.Range(-3f, 3), Rand.Range(0, 5.5f)), moveTime).With(Ease.InOutSine);
        }
        yield return moveTime;
        body.ScaleTo(1.6f, Swells);
        SoundManager.instance.PlaySoundFx("Charge");
        yield return Swells;
        InflictDebuff();
    }

    /// <summary>Once, however many set it off.</summary>
    public void InflictDebuff()
    {
        if (exploded)
            return;
        exploded = true;
        // When another clover sets it off early, its routine must not go on to the end, nor a
        // running move drag the clover about after it is back in the pool.
        Halt(life);
        Tweens.Stop(Transform);
        PlayerController.Instance?.ApplyDebuff(PlayerDebuff.Stun, PvpConfig.instance.debuffTime, canStack: true);
        AreaBlast.At(Transform.Position, 0, 1.2f, isEnemy: true);
        PoolUtils.Despawn(Transform, false);
    }

    [Template("Pools/CloverEnemy")]
    static SceneObject Build()
    {
        var sprite = new SpriteRenderer("rivals/attacks/clover-enemy") { Size = new(1.1f), Order = 7 };
        var body = new SceneObject("Body") { sprite };
        var enemy = new Enemy { enemy18 = true, isNotInWave = true, timeDelayAnim = -1, hp = 1, maxHp = 1, maxHpOnEnable = true, sprBody = sprite };
        return new("CloverEnemy", Layers.Enemy, tag: "Ebull")
        {
            enemy, new CircleCollider(0.5f), body, new CloverEnemy { enemy = enemy, body = body.Transform },
        };
    }
}
