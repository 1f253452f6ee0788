/*
 * Throws bolas at a steady interval and moves them by hand in the physics step, with two lists
 * telling which fly out and which fly home. A wall moves a bola from the first list to the second,
 * and reaching the ship hides it. Enemies touched are remembered in a third list for a limited
 * time, and a second touch within it sets off a blast. Whatever takes a bola out of play must hide
 * it and drop it from its list.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Bolas that fly up and come home. Who is touched twice explodes.</summary>
public sealed class EnergyBolaSkill : TimedSkill
{
    const int BOLA = 0, EXPLOSION = 1;
    const float Recalled = 4.5f, HomeRate = 4 / 3f, Home = 0.1f, Silence = 2;

    /// <summary>
    /// Indexed by SkillLevel, so the six entries cover levels 0 to 5.
    /// </summary>
    static readonly int[] counts = [2, 2, 3, 3, 4, 5];

    readonly Picture[] pictures = SkillParts.ByLevel("run/shots/bola");
    readonly List<Transform> outBola = [], backBola = [];
    readonly List<IDamageable> enemys = [];

    protected override void Prepare()
    {
        Listen(BOLA, OnCollide);
        updateProperty = () => Size(EXPLOSION);
    }

    protected override void SetLevel(int level)
    {
        foreach (var bola in objCon.Data[BOLA])
        {
            bola.Tf.Host.Get<SpriteRenderer>().Picture = pictures[SkillData.Level];
            bola.Tf.Host.Get<TrailRenderer>().On = level >= MAX_LEVEL;
        }
    }

    protected override void Plan()
    {
        for (var i = 1; i <= counts[SkillLevel]; i++)
            At(i * SkillData.DamagingInterval, Throw);
        // Only homebound bolas are cleared here; those still on their way out keep flying.
        At(Recalled, () => Hide(backBola));
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        Hide(outBola);
        Hide(backBola);
    }

    protected override void OnPhysicsStep()
    {
        foreach (var bola in outBola)
            bola.Position += new Vector2(0, SkillData.Speed * Time.Delta);
        // Runs backwards because arrived bolas are removed on the way, which would make a forward
        // loop skip the next one.
        for (var i = backBola.Count - 1; i >= 0; i--)
        {
            var bola = backBola[i];
            var way = Ship - bola.Position;
            // The step is capped at the distance left, so a bola never overshoots the ship: with
            // 0.05 to go and a step of 0.2 it moves 0.05.
            bola.Position += WKUtils.Normalized(way) * Math.Min(way.Length(), SkillData.Speed * HomeRate * Time.Delta);
            // The distance was measured before the move, so a bola is hidden in the step that it
            // starts within 0.1 of the ship.
            if (way.Length() >= Home)
                continue;
            bola.Host.SetActive(false);
            backBola.RemoveAt(i);
        }
    }

    static void Hide(List<Transform> bolas)
    {
        foreach (var bola in bolas)
            bola.Host.SetActive(false);
        bolas.Clear();
    }

    void Throw()
    {
        var bola = ShowNext(BOLA, Ship).Tf;
        // The pool may hand back a bola that is still listed. Taking it out of both lists first
        // keeps it from being moved twice in a step or in two directions.
        backBola.Remove(bola);
        outBola.Remove(bola);
        bola.LocalScale = new(SkillLevel < MAX_LEVEL ? 0.9f : 1.8f);
        outBola.Add(bola);
        SoundManager.Instance.PlaySoundFx("Run Bola", 0.8f);
    }

    void OnCollide(Collider other, SceneObject bola, Body body)
    {
        if (other.Host.Layer != Layers.Enemy)
        {
            // Remove succeeds just for a bola on its way out, so one flying home can touch a wall
            // without being listed twice.
            if (other.Host.Tag == SkillParts.WALL_TAG && outBola.Remove(bola.Transform))
                backBola.Add(bola.Transform);
        }
        else if (other.Get<IDamageable>() is { } target)
        {
            target.SpawnHitImpact(IDamageable.HitImpactType.Penetrate, 1);
            // A marked target loses its mark as it explodes, so the next touch marks it afresh.
            if (enemys.Remove(target))
            {
                ShowNext(EXPLOSION, target.Transform.Position);
                SoundManager.Instance.PlaySoundFx("Small Explosion 1", 0.8f, 0.05f);
                return;
            }
            enemys.Add(target);
            var mark = PoolUtils.Spawn<WKEffectAttacher>("MarkEffect", target.Transform.Position);
            (mark.target, mark.detachDelay) = (target.Transform, SkillData.ExistTime);
            // The mark on the enemy is given the same ExistTime, so what is seen agrees with what
            // is remembered.
            Later(SkillData.ExistTime, () => enemys.Remove(target));
        }
    }

    [Template("Run/EnergyBola")]
    static SceneObject Build()
    {
        var bola = SkillParts.Toucher("Bola", new CircleCollider(0.45f), new SpriteRenderer("run/shots/bola") { Order = 3 },
            new TrailRenderer("engine/trail", 0.35f) { Lifetime = 0.25f, Color = Color.Hex("#5FDCFF").Fade(0.5f), Order = 2 });
        // The order of the pools must match BOLA and EXPLOSION, which index them.
        return SkillParts.Arm(new EnergyBolaSkill(), null, (bola, 12),
            (SkillParts.Blast("Blast", Color.Hex("#5FDCFF"), new() { effects = [new(EFFECT.WIND, Silence, 0)] }), 10));
    }
}
