/*
 * Drops one large bomb on a fixed place and kills the ship if it is still inside the ring when the
 * bomb lands. Plan sets the order: Warn shows the ring, Drop starts the fall, and Detonate chooses
 * between healing and death, then ends the activation itself. The ring, spot and bomb are single
 * objects used again in the next activation, so StopActivation has to leave them hidden and with
 * their tweens stopped.
 */
namespace Torvane;

/// <summary>A siren, a red ring, and three seconds to leave it. At last a green spot within heals who dares to stay.</summary>
public sealed class MassGenocideSkill : TimedSkill
{
    /// <summary>
    /// Index of the blast in the list that Build hands to SkillParts.Arm; a new entry before it
    /// would shift this number.
    /// </summary>
    const int NUKE = 0;
    const float Falling = 1, Shake = 0.5f, ShakeTime = 0.5f, Pulse = 0.8f, HealRadius = 0.55f, HealAway = 1.1f;

    static readonly Vector2 place = new(0, -2);

    public SceneObject dangerCircle, healZone, nuke;
    public SpriteRenderer dangerSprite;

    CameraShaking.ShakingData shakingData;

    /// <summary>How far the ring reaches.</summary>
    float Radius => SkillLevel < 3 ? 1.9f : 2.3f;

    protected override void Prepare()
    {
        shakingData = new(this, true, Shake);
        updateProperty = () => Size(NUKE);
    }

    protected override void Plan()
    {
        At(0, Warn);
        At(SkillData.WaitTime, Drop);
        // Falling is also the length of the bomb's tween in Drop, so the blast comes just as the
        // bomb reaches the place.
        At(SkillData.WaitTime + Falling, Detonate);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        // An activation can end halfway through a blink or a fall, so both tweens are stopped
        // before their objects are hidden.
        Tweens.Stop(dangerSprite);
        Tweens.Stop(nuke.Transform);
        foreach (var part in new[] { dangerCircle, healZone, nuke })
            part.SetActive(false);
    }

    void Warn()
    {
        Tweens.Stop(dangerSprite);
        // The collider has radius 1, so this scale is the radius in world units: 1.9 below level
        // 3, then 2.3, the same number Detonate measures against.
        dangerCircle.Transform.LocalScale = new(Radius);
        dangerCircle.Transform.ShowAt(place);
        dangerSprite.Alpha = 0.25f;
        dangerSprite.FadeTo(1, Pulse).BackAndForth();
        SoundManager.Instance.PlaySoundFx("Run Siren");
        if (SkillLevel >= MAX_LEVEL)
            healZone.Transform.ShowAt(place + new Vector2(HealAway * MathF.Sin(Rand.Value * MathF.Tau)));
    }

    void Drop()
    {
        nuke.Transform.LocalScale = new(SkillLevel < 3 ? 0.8f : 1.2f);
        nuke.Transform.ShowAt(place + new Vector2(0, 11));
        nuke.Transform.MoveTo(place, Falling).With(Ease.InQuad);
    }

    void Detonate()
    {
        ShowNext(NUKE, place);
        SoundManager.Instance.PlaySoundFx("Boss Explosion");
        CameraShaking.Inst?.StartShake(shakingData, ShakeTime);
        // The spot may lie inside the ring, so healing is tested first. A ship 1 from the centre
        // and 0.4 from the spot is healed; without the spot it would die.
        if (SkillLevel >= MAX_LEVEL && Vector2.Distance(Ship, healZone.Transform.Position) < HealRadius)
            Heal();
        else if (Vector2.Distance(Ship, place) < Radius)
            Player.Instance?.Die(killSource: "MassGenocide");
        StopActivation();
    }

    [Template("Run/MassGenocide")]
    static SceneObject Build()
    {
        var skill = new MassGenocideSkill { dangerSprite = new("ships/skills/nuke-ring") { Size = new(2.1f), Order = -5 }, acFire = ["Run Alarm"] };
        // The tag keeps the ring from counting as a shot: cadets of MiniReinforcementSkill ignore
        // colliders that carry it.
        skill.dangerCircle = new("Ring", Layers.EnemyBullet, tag: Warnings.Tag, active: false) { skill.dangerSprite, new CircleCollider(1) };
        skill.healZone = new("Spot", active: false)
        {
            new SpriteRenderer("engine/disc") { Size = new(2 * HealRadius), Color = Color.Hex("#5FE08A").Fade(0.55f), Order = -4 },
            new SceneObject("Heart") { new SpriteRenderer("ui/icons/heart") { Size = new(0.4f), Order = -3 } },
        };
        skill.nuke = new("Bomb", active: false) { new SpriteRenderer("ships/skills/meteor") { Size = new(0.9f, 1.4f), Order = 20, Look = SkillParts.Fiery } };
        var blast = SkillParts.Blast("Blast", Color.Hex("#FFD27A"));
        blast.Add(new SceneObject("Light")
        {
            new Particles("engine/glow")
            {
                Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.5f, Size = 2.6f,
                InWorld = false, Order = 30, Look = new() { Additive = 1 }, Colors = SkillParts.Fading(Color.White, 0.8f),
            },
        });
        var arm = SkillParts.Arm(skill, null, (blast, 1));
        arm.Add([skill.dangerCircle, skill.healZone, skill.nuke]);
        return arm;
    }
}
