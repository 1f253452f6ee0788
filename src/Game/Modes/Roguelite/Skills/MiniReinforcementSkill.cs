/*
 * Keeps a small escort beside the ship that shoots upwards at a steady interval. Build makes one
 * cadet for each entry of places, and the index ties a cadet to its place throughout. Plan first
 * calls in the missing cadets, then schedules the volleys; OnPhysicsStep pulls them after the
 * ship, and Fall hides one that is hit until SetReinforcer shows it again.
 */
namespace Torvane;

/// <summary>Cadets who fall in beside the ship and fire straight ahead. One falls with the first shot that hits him, and is back with the next call.</summary>
public sealed class MiniReinforcementSkill : TimedSkill
{
    const float Follows = 6, Ahead = 0.4f;

    static readonly int[] BASE_SKILL_NUM = [1, 1, 2, 3, 3, 3];

    /// <summary>Beside and behind the ship.</summary>
    static readonly Vector2[] places = [new(0, -1), new(1, -1), new(-1, -1), new(2, -3), new(-2, -3), new(3, -2), new(-3, -2)];

    public SceneObject[] reinforcers = [];

    int bossDefeatedNum;

    /// <summary>
    /// Level 5 with three bosses gives 3 + 3 = 6, still below the seven places; the minimum guards
    /// the arrays should either table grow.
    /// </summary>
    int totalSkillNum => Math.Min(places.Length, BASE_SKILL_NUM[SkillLevel] + bossDefeatedNum);

    protected override void Prepare()
    {
        foreach (var cadet in reinforcers)
            cadet.Get<Collide2DModule>()._OnTriggerEnter2D = Fall;
    }

    protected override void Plan()
    {
        At(0, SetReinforcer);
        // They fire until the next call, and it may be late.
        for (var at = SkillData.DamagingInterval; at <= SkillData.CoolDown + 1; at += SkillData.DamagingInterval)
            At(at, Fire);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        foreach (var cadet in reinforcers)
            cadet.SetActive(false);
    }

    protected override void OnPhysicsStep()
    {
        for (var i = 0; i < reinforcers.Length; i++)
            if (reinforcers[i].ActiveSelf)
                reinforcers[i].Transform.Position += (Ship + places[i] * 0.75f - reinforcers[i].Transform.Position) * Math.Min(1, Follows * Time.Delta);
    }

    /// <summary>One more for each boss of the run.</summary>
    void SetReinforcer()
    {
        bossDefeatedNum = Math.Min(3, LevelManager.GetWaveIndex() / RaduvizoZ.CONSTANTS.WAVE_BOSS);
        for (var i = 0; i < totalSkillNum; i++)
            if (!reinforcers[i].ActiveSelf)
                reinforcers[i].Transform.ShowAt(new(places[i].X * 2, -8));
    }

    void Fire()
    {
        // Without this a volley with no cadet left would still be heard.
        if (!Array.Exists(reinforcers, static cadet => cadet.ActiveSelf))
            return;
        foreach (var cadet in reinforcers)
            if (cadet.ActiveSelf)
                Shoot(cadet.Transform.Position + new Vector2(0, Ahead), 0);
        SoundManager.Instance.PlaySoundFx("Run Cadet", 0.7f);
    }

    void Fall(Collider other, SceneObject cadet, Body body)
    {
        // Warning areas share the layer of enemy bullets, so the tag has to be tested too.
        if (other.Host.Layer != Layers.EnemyBullet || other.Host.Tag == Warnings.Tag)
            return;
        other.Get<IDealDamageable>()?.Despawn();
        cadet.SetActive(false);
        BulletController.SpawnImpact("ExplosionSpecial", cadet.Transform.Position, 0, ImpactType.BulletImpact, true, 1);
        SoundManager.Instance.PlaySoundFx("Small Explosion 3");
    }

    [Template("Run/MiniReinforcement")]
    static SceneObject Build()
    {
        SceneObject[] cadets = [.. places.Select(static _ => SkillParts.Toucher("Cadet", new CircleCollider(0.22f),
            new SpriteRenderer("ships/skills/cadet") { Size = new(0.62f, 0.64f), Order = 3 }))];
        foreach (var cadet in cadets)
            cadet.Layer = Layers.Breaker;
        var arm = SkillParts.Arm(new MiniReinforcementSkill { reinforcers = cadets, acFire = ["Run Salute"] }, "dart");
        arm.Add(cadets);
        return arm;
    }
}
