/*
 * Lays out a whole visit of the imp in advance: it appears low on the field, then hops, swells and
 * blasts two or three times, and leaves. Plan derives each moment from SkillData.WaitTime, and the
 * blasts come from one of two pools depending on the level. One spirit object serves all
 * activations, so its tweens are stopped both on leaving and on appearing.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>An imp that hops about and stamps. At last its fire is blue, and burns all that it touches.</summary>
public sealed class FireSpiritSkill : TimedSkill
{
    const int EXPLOSION = 0, BLUE_EXPLOSION = 1;
    const float MOVE_TIME = 0.6f, Swelling = 0.2f, INIT_SCALE = 0.7f, ALT_SCALE = 1.5f, Between = 0.5f, Vanishing = 0.5f;

    public SceneObject spirit;

    public override int Id => 3;

    protected override void Prepare()
    {
        spirit.Get<Collide2DModule>()._OnTriggerEnter2D = OnHit;
        // Both pools are resized whatever the level, so either is ready when Explode picks it.
        updateProperty = () =>
        {
            Size(EXPLOSION);
            Size(BLUE_EXPLOSION);
        };
    }

    /// <summary>
    /// A null look drops the fiery tint, so at the highest level the sprite shows in its own
    /// colours.
    /// </summary>
    protected override void SetLevel(int level) => spirit.Get<SpriteRenderer>().Look = level < MAX_LEVEL ? SkillParts.Fiery : null;

    protected override void Plan()
    {
        var wait = SkillData.WaitTime;
        var stamps = SkillLevel < 4 ? 2 : 3;
        At(0, Appear);
        for (var i = 1; i <= stamps; i++)
        {
            // With a WaitTime of 1 the hops start at 2.1 and 4.2, and their blasts follow 1.8
            // seconds later at 3.9 and 6. The next hop is thus always 0.3 seconds after a blast,
            // whatever the wait.
            var hop = i * (wait + MOVE_TIME + Between);
            At(hop, Move);
            At(hop + wait + MOVE_TIME, () => spirit.Transform.ScaleTo(ALT_SCALE, Swelling).BackAndForth(2));
            At(hop + wait + MOVE_TIME + Swelling, Explode);
        }
        // This is the last blast plus half a second: 6.5 in the same example.
        At(stamps * (wait + MOVE_TIME + Between) + wait + MOVE_TIME + Swelling + Vanishing, StopActivation);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        Tweens.Stop(spirit.Transform);
        spirit.SetActive(false);
    }

    void Appear()
    {
        Tweens.Stop(spirit.Transform);
        spirit.Transform.LocalScale = default;
        // It appears in the lower half, while Move picks targets from -1 upwards, so the first hop
        // usually carries it forward.
        spirit.Transform.ShowAt(new(Rand.Range(-3f, 3f), Rand.Range(-5.5f, 0f)));
        spirit.Transform.ScaleTo(INIT_SCALE, Swelling).With(Ease.OutBack);
    }

    void Move()
    {
        spirit.Transform.JumpTo(new(Rand.Range(-3f, 3f), Rand.Range(-1f, 5.5f)), 1, 1, MOVE_TIME);
        SoundManager.Instance.PlaySoundFx("Run Hop");
    }

    void Explode()
    {
        ShowNext(SkillLevel < MAX_LEVEL ? EXPLOSION : BLUE_EXPLOSION, spirit.Transform.Position);
        SoundManager.Instance.PlaySoundFx("Run Stamp");
    }

    void OnHit(Collider other, SceneObject spirit, Body body)
    {
        // Below the highest level touching the imp does nothing; only its blasts matter.
        if (SkillLevel >= MAX_LEVEL && other.Host.Layer == Layers.Enemy)
            TryEffect(other.Get<IDamageable>(), Chance, EFFECT.BURN);
    }

    [Template("Run/FireSpirit")]
    static SceneObject Build()
    {
        var spirit = SkillParts.Toucher("Spirit", new CircleCollider(0.5f), new SpriteRenderer("ships/skills/fire-spirit") { Order = 5 });
        // The pools stand in the order of EXPLOSION and BLUE_EXPLOSION, and three of each are
        // enough for the most stamps in one visit.
        var arm = SkillParts.Arm(new FireSpiritSkill { spirit = spirit, acFire = ["Run Imp"] },
            null, (Fire(StatusTemplates.Of(EFFECT.BURN)), 3), (Fire(Color.Hex("#35B4FF")), 3));
        arm.Add(spirit);
        return arm;

        static SceneObject Fire(Color color) => SkillParts.Blast("Fire", color, new() { effects = [new(EFFECT.BURN, 1, 1)] });
    }
}
