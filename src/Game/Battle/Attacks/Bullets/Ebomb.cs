/*
 * Drops a bomb that arms once, explodes and goes back to the pool. OnFrame moves it and calls
 * ActiveBomb near the ship or low on the field; ActiveBomb only starts the animation, at whose end
 * Explosive opens the blast and sets the timer for HitFlore. Dynamite skips the fall and the
 * contacts, and is lit by DynamiteFire or DynamiteFloat instead. A reused bomb needs SetNew first,
 * because the armed flag, the hidden pictures and the wide collider outlast the last blast.
 */
namespace Torvane;

/// <summary>
/// A bomb of the enemies: it falls, and goes off near the ship or at the bottom. The dynamite of big enemies flies to a place of its own
/// and goes off there.
/// </summary>
public class Ebomb : Component
{
    const float ArmDistance = 3, ArmBelow = -4;
    internal const float BlastRadius = 1.05f;
    const float BombRadius = 0.2f, BlastGrowth = 0.25f;
    const float GoneAfter = 0.75f, ZoneGoneAfter = 2.3f;
    const float DynamiteSpeed = 5.5f;

    public bool isDynamite;
    public Animator animBomb;
    public SpriteRenderer bomb1, bomb2;           // the bomb, and its glow
    public CircleCollider collider;
    public SceneObject effect, effectDynamite;
    public Sound bomdExplo = "Explosion 1";
    public Particles dangerousZone;
    public float speed = 3;
    public Transform mTransform, mTransformChar;
    public bool isCreateDangerZone, isActiveBomd;

    protected override void OnWake()
    {
        mTransform = Transform;
        // Looked up once; if there is no ship now, this bomb arms by height or contact for good.
        mTransformChar = Player.Instance != null ? Player.Instance.Transform : null;
    }

    protected override void OnFrame()
    {
        if (isDynamite)
            return;
        mTransform.Position -= mTransform.Up * (speed * Time.Delta);
        if (isActiveBomd)
            return;
        // Squares are compared to spare a root: a ship 2 to the side and 2 below gives 8, less
        // than 9, and arms it.
        var isNear = mTransformChar != null && Vector2.DistanceSquared(mTransform.Position, mTransformChar.Position) < ArmDistance * ArmDistance;
        if (isNear || mTransform.Position.Y < ArmBelow)
            ActiveBomb();
    }

    /// <summary>
    /// Touching the ship removes the bomb at once, without a blast; the other cases light it.
    /// </summary>
    protected override void OnContactEnter(Collider other)
    {
        if (isDynamite)
            return;
        switch (other.Host.Tag)
        {
            case "Player":
                HitFlore();
                break;
            case "destroyall" or "flore":
                ActiveBomb();
                break;
            case "shield":
                ActiveBomb();
                ShowFlash();
                break;
            // Tested before the skill ball, so a shot that is both still shows the flash.
            case "bull" when other.Get<BulletController>() is { IsNightmare: true }:
                ShowFlash();
                ActiveBomb();
                break;
            case "bull" when other.Get<BulletController>() is { IsSkillBall: true }:
                ActiveBomb();
                break;
        }
    }

    /// <summary>Makes one from the pool a fresh bomb.</summary>
    public void SetNew(bool isCreateDangerZone)
    {
        CancelAll();
        // Explosive drives the radius under this same key; a tween still running would overwrite
        // the radius set below.
        Tweens.Stop(this);
        this.isCreateDangerZone = isCreateDangerZone;
        isActiveBomd = false;
        animBomb.Speed = 1;
        collider.Radius = BombRadius;
        bomb1.On = bomb2.On = true;
        bomb2.Color = Color.White.Fade(0);
        effect.SetActive(false);
    }

    /// <summary>Lights it; the end of its animation lets it go off.</summary>
    public void ActiveBomb()
    {
        isActiveBomd = true;
        if (isDynamite)
            animBomb.Speed = 6;
        animBomb.Set("ActiveBoob", 1);
    }

    public void Explosive()
    {
        SoundManager.instance.PlaySoundFx(bomdExplo);
        // OnFrame keeps moving an armed bomb, so the speed must be 0 for the blast to stay in
        // place.
        speed = 0;
        bomb1.On = bomb2.On = false;
        effect.SetActive(true);
        // The collider grows from 0.2 to 1.05 in 0.25 s, so what stands further out is reached
        // later.
        Tweens.Drive(this, collider.Radius, BlastRadius, BlastGrowth, radius => collider.Radius = radius);
        if (isCreateDangerZone)
            Run(CreatDangerousZone());
        else
            After(GoneAfter, HitFlore);
    }

    public void HitFlore() => PoolUtils.Despawn(mTransform, false);

    /// <summary>Flies to any place in the ship's half of the field.</summary>
    public void DynamiteFire()
    {
        SetNew(false);
        effectDynamite.SetActive(true);
        // The flight has a speed and not a duration, so a place 11 away takes 2 s; it is lit only
        // on arrival.
        mTransform.MoveTo(new(Rand.Range(-3.2f, 3.2f), Rand.Range(-6.2f, -1f)), DynamiteSpeed).BySpeed().Then(() =>
        {
            ActiveBomb();
            effectDynamite.SetActive(false);
        });
    }

    /// <summary>Goes off where it is.</summary>
    public void DynamiteFloat() => After(0.3f, ActiveBomb);

    IEnumerator<Wait> CreatDangerousZone()
    {
        dangerousZone.Play();
        yield return ZoneGoneAfter;
        HitFlore();
    }

    void ShowFlash()
    {
        if (GameManager.hasInstance)
            GameManager.Instance.PlayOneShotExplosion("EffHitBull8", mTransform.Position + new Vector2(0, 0.5f), false, 1);
    }
}
