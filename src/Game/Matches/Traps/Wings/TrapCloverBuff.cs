/*
 * Sends two clovers along fixed paths and has them stir up the enemies nearby. Activate starts
 * Wander, which sets how enemies fire, spawns a CloverObject for each path and leads them all from
 * point to point. Meanwhile each clover pulses by itself, and in its physics step sets off any
 * CloverEnemy it touches. Stop takes the clovers back, at the end of the way or when the trap is
 * disabled.
 */
namespace Torvane;

/// <summary>Two clovers that wander over the field. Again and again they make the enemies about them fire.</summary>
public sealed class TrapCloverBuff : Component, IRivalTrap
{
    const float moveIntervalTime = 2, waitIntervalTime = 2;

    // Where most enemies are.
    static readonly Vector2[][] cloverPos = [[new(-2, 4), new(-0.7f, 3.2f), new(-1.4f, 2.4f)], [new(2, 4), new(0.7f, 3.2f), new(1.4f, 2.4f)]];

    public List<CloverObject> clovers = [];

    [Attacks(PvpAttackType.NONE, (int)PvPPlayerData.CustomEventId.OnCCS5Activate)]
    static PvpAttack Attack() => PvpAttack.By<TrapCloverBuff>("clover-buff", "txt_attack_cloverenemy") with { Sound = "Warp In" };

    public void Activate(int level)
    {
        // The list also tells whether a run is on: while it holds clovers, a further call changes
        // nothing.
        if (clovers.Count == 0)
            Run(Wander());
    }

    IEnumerator<Wait> Wander()
    {
        const float Above = 8;
        // Set before the clovers come, as their first pulse makes enemies fire as soon as they are
        // enabled.
        EnemyNImpact.IsBuffASCanFire = PvpConfig.instance.s5cpCF;
        EnemyNImpact.BulletSpeed = PvpConfig.instance.s5cpBS;
        foreach (var path in cloverPos)
            clovers.Add(PoolUtils.Spawn<CloverObject>("CloverCCS5", new(path[0].X, Above)));
        // A round visits three points at 4 seconds each, so 2 rounds last 24 seconds. Both paths
        // need equally many points, since the first one's length is used for both.
        for (var left = PvpConfig.instance.s5cpMC; left > 0; left--)
            for (var point = 0; point < cloverPos[0].Length; point++)
            {
                for (var i = 0; i < clovers.Count; i++)
                    clovers[i].Transform.MoveTo(cloverPos[i][point], moveIntervalTime).With(Ease.OutBack);
                yield return moveIntervalTime + waitIntervalTime;
            }
        foreach (var clover in clovers)
            if (clover.Host.Active)
                BulletController.SpawnImpact("EffHitBull10", clover.Transform.Position, 0, ImpactType.BulletImpact, false, 1);
        Stop();
    }

    protected override void OnDisabled() => Stop();

    void Stop()
    {
        foreach (var clover in clovers)
            if (clover != null)
                PoolUtils.Despawn(clover.Transform, false);
        // Emptying the list is what allows the next Activate.
        clovers.Clear();
    }

    [Template("Traps/TrapCloverBuff")]
    static SceneObject Build() => new("TrapCloverBuff") { new TrapCloverBuff() };
}

public sealed class CloverObject : Component
{
    const float buffRange = 1, colliderRange = 0.3f;

    /// <summary>
    /// One list serves all clovers, so its content is good only until the next query.
    /// </summary>
    static readonly List<Hit> touched = [];

    public Enemy enemy;
    public SceneObject buffParticle;

    protected override void OnEnabled()
    {
        enemy.SetHp(PvpConfig.instance.s5cpHp * (LevelManager.instanceExists ? Math.Max(1, LevelManager.Instance.coutWave) : 1));
        Run(Pulse());
    }

    /// <summary>It sets off the clovers of another attack that it touches.</summary>
    protected override void OnPhysicsStep()
    {
        Physics.OverlapCircle(Transform.Position, colliderRange, Layers.Mask(Layers.Enemy), touched);
        // Goes through a copy, because InflictDebuff makes a blast and despawns objects, and the
        // shared list could be filled anew meanwhile.
        foreach (var hit in touched.ToArray())
            hit.Object.Get<CloverEnemy>()?.InflictDebuff();
    }

    IEnumerator<Wait> Pulse()
    {
        const float Shown = 0.5f;
        while (true)
        {
            buffParticle.SetActive(true);
            // Without a GameManager the list is empty and the clover only pulses. It is an enemy
            // itself, and so has to leave itself out.
            foreach (var near in GameManager.Instance?.GetAliveEnemiesInCircleByRaycast(Transform.Position, buffRange, noBCtrl: true) ?? [])
                if (near != enemy)
                    near.raduvizoZImpact?.StartEffect(AOEDamage.EFFECT.IMMEDIATELY_ATTACK, 1, 0);
            yield return Shown;
            buffParticle.SetActive(false);
            // The time shown counts as part of the period: with s5cpFT at 3, the ring shows for
            // 0.5 seconds and is gone for 2.5. A period below 0.5 is raised to 0.5, so the wait is
            // never negative.
            yield return Math.Max(Shown, PvpConfig.instance.s5cpFT) - Shown;
        }
    }

    [Template("Pools/CloverCCS5")]
    static SceneObject Build()
    {
        var sprite = new SpriteRenderer("rivals/traps/clover-buff") { Size = new(1.2f, 1.25f), Order = 7 };
        var enemy = new Enemy { enemy18 = true, isNotInWave = true, timeDelayAnim = -1, hp = 1, maxHp = 1, maxHpOnEnable = true, sprBody = sprite };
        // The ring is 2.1 wide, a little more than the circle of radius 1 in which enemies are
        // stirred, so changing buffRange changes both.
        var pulse = new SceneObject("Pulse", active: false)
        {
            new SpriteRenderer("engine/ring") { Size = new(buffRange * 2.1f), Color = Color.Hex("#FFC24A"), Order = 6 },
            new Animator { new Clip("Grow", 0.5f).Scale("", (0, 0.3f), (0.5f, 1)).Fade("", (0, 1), (0.5f, 0)) },
        };
        return new("CloverCCS5", Layers.Enemy, tag: "Ebull")
        {
            enemy, new CircleCollider(0.5f), new SceneObject("Body") { sprite }, pulse, new CloverObject { enemy = enemy, buffParticle = pulse },
        };
    }
}
