/*
 * Holds a bubble round the ship that removes enemy bullets and counts two return shots for each,
 * up to a limit. Plan raises it, tints it as a warning, breaks it, and then starts ShootBullet,
 * which reschedules itself until the count is spent. hitNum carries the catch from the collision
 * handler to the shooting, so it must outlive the bubble and is cleared when the activation stops.
 */
namespace Torvane;

/// <summary>A bubble in which nothing hurts the ship. What it caught it gives back.</summary>
public sealed class FeedbackFieldSkill : TimedSkill
{
    const float ANIM_TIME = 2.1f, Turning = 2, Growing = 0.3f, Ahead = 1, Away = 0.1f, Radius = 1.1f;
    const int Stray = 10, Caught = 2;

    static readonly Color calm = Color.Hex("#5FDCFF").Fade(0.55f), alarmed = Color.Hex("#C08CFF").Fade(0.9f);

    public SceneObject shield;
    public SpriteRenderer shieldSprite;

    int hitNum;

    public override int Id => 6;

    /// <summary>
    /// At two for each bullet, 20 catches fill the lower limit and 60 the higher.
    /// </summary>
    int hitLimit => SkillLevel < MAX_LEVEL ? 40 : 120;

    protected override void Prepare() => shield.Get<Collide2DModule>()._OnTriggerEnter2D = OnGetHit;

    protected override void Plan()
    {
        At(0, Raise);
        At(SkillData.ExistTime, () => shieldSprite.ColorTo(alarmed, Turning));
        At(SkillData.ExistTime + ANIM_TIME, Break);
        // The return fire waits 0.1 seconds after the break, when the bubble is already gone.
        At(SkillData.ExistTime + ANIM_TIME + Away, () => ShootBullet());
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        shield.SetActive(false);
        // An emptied count also ends the chain of return shots, since ShootBullet gives up below
        // one.
        hitNum = 0;
    }

    protected override void OnPhysicsStep()
    {
        if (shield.ActiveSelf)
            shield.Transform.Position = Ship;
    }

    void Raise()
    {
        // Lasts exactly until Break: ExistTime plus the 2.1 seconds of warning.
        Player.Instance?.SetInvul(SkillData.ExistTime + ANIM_TIME);
        // A colour tween still running from the last activation would pull the bubble away from
        // its calm colour.
        Tweens.Stop(shieldSprite);
        shieldSprite.Color = calm;
        shield.Transform.LocalScale = new(0.3f);
        shield.Transform.ShowAt(Ship);
        shield.Transform.ScaleTo(1, Growing).With(Ease.OutBack);
    }

    void Break()
    {
        shield.SetActive(false);
        BulletController.SpawnImpact("ExplosionSpecial", Ship, 0, ImpactType.BulletImpact, true, 2);
        SoundManager.Instance.PlaySoundFx("Shield Break");
    }

    void OnGetHit(Collider other, SceneObject shield, Body body)
    {
        // Objects tagged as warnings pass through: they neither count nor vanish.
        if (other.Host.Layer != Layers.EnemyBullet || other.Host.Tag == Warnings.Tag)
            return;
        // The limit stops the counting, not the protection; bullets beyond it are still removed
        // below.
        if (hitNum < hitLimit)
            hitNum += Caught;
        other.Get<IDealDamageable>()?.Despawn();
        SoundManager.Instance.PlaySoundFx("Run Catch", 0.7f, 0.04f);
    }

    /// <summary>One after another, until nothing is left.</summary>
    void ShootBullet()
    {
        if (hitNum < 1)
            return;
        hitNum--;
        Shoot(Ship + new Vector2(0, Ahead), Rand.Range(-Stray, Stray), SkillLevel < MAX_LEVEL ? 0 : BulletController.RADUVIZOZ_PENETRATE);
        // One shot is fired per DamagingInterval, so a full count of 40 takes 39 intervals from
        // first to last.
        Later(SkillData.DamagingInterval, ShootBullet);
    }

    [Template("Run/FeedbackField")]
    static SceneObject Build()
    {
        var sprite = new SpriteRenderer("ships/bubble") { Size = new(2.4f * Radius), Color = calm, Order = 12 };
        var shield = SkillParts.Toucher("Bubble", new CircleCollider(Radius), sprite);
        // Set after Toucher has built the object, so this layer is the one the bubble collides
        // with.
        shield.Layer = Layers.Breaker;
        var arm = SkillParts.Arm(new FeedbackFieldSkill { shield = shield, shieldSprite = sprite, acFire = ["Run Bubble"] }, "soul");
        arm.Add(shield);
        return arm;
    }
}
