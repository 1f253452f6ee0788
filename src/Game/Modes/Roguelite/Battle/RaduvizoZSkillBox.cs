/*
 * Runs the box that brings a card choice: it drops in, takes ten hits and breaks. OnEnabled gives
 * it full health and shuts out damage for a while. After that a player bullet in OnContactEnter,
 * or a call to TakeDamage, takes one off CurrentHealth, whose setter is the gate for hits and
 * calls Break at zero. Break plays the blast, tells the battle screen, schedules the wave update
 * that follows and returns the box to its pool.
 */
namespace Torvane;

/// <summary>Falls into the field after some waves. It takes a number of hits, however strong, and then there are cards.</summary>
public class RaduvizoZSkillBox : Component, IDamageable
{
    const string UNIVERSE_X_TAG = "RaduvizoZDamage";
    /// <summary>
    /// Hits count from 2.5 seconds, a tenth after a fall of 2.4 seconds is over, so a box that
    /// starts falling when it is enabled has landed by then.
    /// </summary>
    const float CAN_TAKE_DAME_TIME = 2.5f, DropTime = 2.4f, Drop = 5, CardsAfter = 1, Blast = 6;
    const int maxHp = 10;

    static readonly Picture[] sprites = [Atlas.Load("run/box"), Atlas.Load("run/box-2")];

    SpriteRenderer spriteRenderer;
    SceneObject look;
    int currentHealth;
    bool isCanTakeDame;

    public float Hp => currentHealth;

    /// <summary>A broken one stays so.</summary>
    public int CurrentHealth
    {
        get => currentHealth;
        set
        {
            // Zero is final here, so Break can't run twice for one life of the box, even when
            // several bullets land together.
            if (currentHealth <= 0 || !isCanTakeDame)
                return;
            currentHealth = Math.Clamp(value, 0, maxHp);
            if (currentHealth == 0)
                Break();
            else
                look.Transform.PunchScale(0.1f, 0.2f);
        }
    }

    /// <param name="type">0 for one card, 1 for more.</param>
    public void SetBoxType(int type) => spriteRenderer.Picture = sprites[type];

    /// <param name="code">0 lets it fall to its place.</param>
    public void PlayAnimation(int code)
    {
        if (code == 0)
            Transform.MoveYTo(Transform.Position.Y - Drop, DropTime).With(Ease.OutBack);
    }

    /// <summary>One hit, whatever the damage.</summary>
    public float TakeDamage(int damage, SceneObject source)
    {
        // The setter may refuse the hit, so during the first 2.5 seconds the result stays at 10;
        // the first hit that counts returns 9.
        CurrentHealth--;
        return currentHealth;
    }

    public void RunTakeDamageAnim(float intensity) { }

    public void StartEffect(AOEDamage.EFFECT type, float time, float damage) { }

    public void SpawnHitImpact(IDamageable.HitImpactType type, float scale)
    {
        var (id, isOneShot) = type switch
        {
            IDamageable.HitImpactType.Laser => ("EffHitBull8", true),
            IDamageable.HitImpactType.ExplodeSpecial => ("ExplosionSpecial", true),
            IDamageable.HitImpactType.Penetrate => ("EffHitBull8Skin1", false),
            _ => default,
        };
        // Types without a case leave id null and spawn nothing. The scale counts for
        // ExplodeSpecial alone, where Break passes 6; the others keep 1.
        if (id != null)
            BulletController.SpawnImpact(id, Transform.Position, 0, ImpactType.BulletImpact,
                isOneShot, type == IDamageable.HitImpactType.ExplodeSpecial ? scale : 1);
    }

    /// <summary>
    /// Writes the fields and not the property, whose setter would refuse the new health while the
    /// old one is 0. A box reused from the pool depends on this.
    /// </summary>
    protected override void OnEnabled()
    {
        (currentHealth, isCanTakeDame) = (maxHp, false);
        After(CAN_TAKE_DAME_TIME, () => isCanTakeDame = true);
    }

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Layer != Layers.PlayerBullet)
            return;
        // Bullets with this tag fly on through the box, but their contact still counts as a hit.
        if (other.Host.Tag != UNIVERSE_X_TAG)
            PoolUtils.Despawn(other.Transform, true);
        CurrentHealth--;
        SpawnHitImpact(IDamageable.HitImpactType.Laser, 1);
    }

    void Break()
    {
        SpawnHitImpact(IDamageable.HitImpactType.ExplodeSpecial, Blast);
        SoundManager.Instance.PlaySoundFx("Big Explosion");
        var screen = RaduvizoZEvent.ReadPost<UIRaduvizoZGameplay.Post>();
        screen?.PlayCharacterVFX?.Invoke(0);
        screen?.SetCardChoosing?.Invoke(true);
        // The wait runs on TimerManager, not on the box, which is despawned right after.
        TimerManager.inst.WaitForTime(CardsAfter, LevelManager.Instance.RaduvizoZWaveUpdate);
        PoolUtils.Despawn(Transform, true);
    }

    [Template("Pools/RaduvizoZSkillBox")]
    static SceneObject Build()
    {
        var box = new RaduvizoZSkillBox { spriteRenderer = new("run/box") { Size = new(1.5f), Order = 8 } };
        box.look = new("Look")
        {
            new SceneObject("Glow")
            {
                new SpriteRenderer("engine/glow") { Size = new(3.4f), Color = Ink.Gold.Fade(0.4f), Look = new() { Additive = 1 }, Order = 7 },
            },
            box.spriteRenderer,
            new Animator { new Clip("Float", 1.8f, loop: true).Turn("", (0, -5), (0.9f, 5), (1.8f, -5)).With(Ease.InOutSine) },
        };
        return new("RaduvizoZSkillBox", Layers.Enemy) { box, new CircleCollider(0.72f), box.look };
    }
}
