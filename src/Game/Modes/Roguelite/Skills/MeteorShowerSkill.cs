/*
 * Rains meteors on the upper part of the field, one after another, once a short charge has closed
 * round the ship. SetLevel picks the count and the interval, and Plan turns them into a timetable
 * of Fall calls. Fall shows a mark with its stone and, CAST_TIME later, swaps it for an explosion.
 * Subclasses can replace the place and the sizing, and hand themselves to the shared Build.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Marks, then burning stones. At last the sky drums.</summary>
public class MeteorShowerSkill : TimedSkill
{
    /// <summary>
    /// Positions in the list given to SkillParts.Arm: marks first, impacts second. Keep both orders
    /// alike.
    /// </summary>
    protected const int CAST = 0, EXPLOSION = 1;
    protected const float CAST_TIME = 0.55f;
    const float CHARGE_TIME = 0.5f;

    static readonly Vector2 DAMAGE_AREA = new(2.5f, 4.2f);

    /// <summary>By level: how many, and seconds between them.</summary>
    static readonly (int Count, float Every)[] rows = [(24, 0.3f), (24, 0.3f), (30, 0.25f), (36, 0.2f), (48, 0.15f), (60, 0.12f)];

    /// <summary>A ring that closes round the ship before the first stone.</summary>
    public Particles charge;

    protected int numOfMeteors;
    protected float betweenMeteorTime;

    /// <summary>
    /// Levels 0 to 5 have a row; another level throws. More stones come closer together, so a
    /// shower stays near 7.2 seconds: 24 * 0.3 and 60 * 0.12 give the same.
    /// </summary>
    protected override void SetLevel(int level) => (numOfMeteors, betweenMeteorTime) = rows[level];

    protected override void Prepare() => updateProperty = SizeBlasts;

    protected virtual void SizeBlasts() => Size(EXPLOSION);

    protected override void Plan()
    {
        At(0, charge.Restart);
        // At level 5 the last stone starts at 0.5 + 59 * 0.12 = 7.58 seconds.
        for (var i = 0; i < numOfMeteors; i++)
            At(CHARGE_TIME + i * betweenMeteorTime, Fall);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        objCon.ResetContainer(ObjectContainer.RESET_ACTION.SET_ACTIVE_FALSE);
    }

    protected override void OnPhysicsStep() => charge.Transform.Position = Ship;

    protected virtual Vector2 RandomPos() => new(Rand.Range(-DAMAGE_AREA.X, DAMAGE_AREA.X), Rand.Range(0, DAMAGE_AREA.Y));

    void Fall()
    {
        var stone = ShowNext(CAST, RandomPos()).Tf.Host;
        Later(CAST_TIME, () =>
        {
            // It may have been stopped on its way.
            if (!stone.Active)
                return;
            // The host stands on the landing point from the start, as the clip moves just its
            // Stone child, so its position is right for the blast.
            stone.SetActive(false);
            ShowNext(EXPLOSION, stone.Transform.Position);
            SoundManager.Instance.PlaySoundFx("Run Drum", 0.8f, 0.03f, Rand.Looks.Range(0.8f, 1.25f));
        });
    }

    [Template("Run/MeteorShower")]
    static SceneObject Build() => Build(new MeteorShowerSkill());

    internal static SceneObject Build(MeteorShowerSkill shower)
    {
        var fire = StatusTemplates.Of(EFFECT.BURN);
        var mark = new SceneObject("Meteor", active: false)
        {
            new SceneObject("Mark") { new SpriteRenderer("engine/ring") { Size = new(1.1f), Color = fire.Fade(0.7f), Order = 1 } },
            new SceneObject("Stone") { new SpriteRenderer("ships/skills/meteor") { Size = new(0.62f, 0.97f), Order = 9, Look = SkillParts.Fiery } },
            new Animator { new Clip("Fall", CAST_TIME).Move("Stone", (0, 1.6f, 7), (CAST_TIME, 0, 0)).With(Ease.InQuad).Turn("Stone", (0, 13)).Scale("Mark", (0, 1.5f), (CAST_TIME, 0.7f)) },
        };
        shower.acFire = ["Run Sky"];
        shower.charge = SkillParts.Wave("engine/ring", fire, 2.6f, CHARGE_TIME, 1);
        shower.charge.Sizes = Curve.Linear(0, 1, 1, 0.2f);
        // At 0.12 seconds apart and 0.55 in the air, at most five stones fall at once, well within
        // the twelve marks.
        var arm = SkillParts.Arm(shower, null, (mark, 12), (SkillParts.Blast("Impact", fire, new() { effects = [new(EFFECT.BURN, 1, 1)] }), 14));
        arm.Add(new SceneObject("Charge") { shower.charge });
        return arm;
    }
}
