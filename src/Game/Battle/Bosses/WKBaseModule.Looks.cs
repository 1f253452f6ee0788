namespace Torvane;

/// <summary>What is seen and hit of it.</summary>
public partial class WKBaseModule
{
    public static readonly Color COLOR_FLASH_OFF = new(1, 1, 1, 0);

    const float flashGap = 0.1f, FlashFade = 0.2f, NoPause = 0.4f;

    public Collider hitBox;
    public SpriteRenderer hitFlash, hitFlash2; // lie over its picture
    public Color flashColor = new(1, 0, 0, 1);
    public Particles psCritDmgImpact;          // shown while it takes more than usual
    public WKTweener[] awakeTweens = [];

    float lastFlashTime = -1;
    Tween twnFlash, twnFlash2;

    public void FlashOnHit()
    {
        if (hitFlash == null || Time.Now - lastFlashTime < flashGap || parentBossController is { cloak: { isCloaked: true } })
            return;
        // More than three bright flashes a second of something so large can harm: under steady fire it only shimmers.
        var color = Time.Now - lastFlashTime < NoPause ? flashColor.Fade(flashColor.A / 2) : flashColor;
        lastFlashTime = (float)Time.Now;
        Flash(hitFlash, color, ref twnFlash);
        if (hitFlash2 != null && hitFlash2.Host.Active)
            Flash(hitFlash2, color, ref twnFlash2);
    }

    public void Hide()
    {
        if (!isDead)
            Host.SetActive(false);
    }

    public void Unhide() => Host.SetActive(true);

    /// <summary>What cannot be hurt now rings dull, and no light comes of it.</summary>
    protected override void ShowBulletHit(BulletController bc)
    {
        if (enableDamage && !blocksNormalDamage)
        {
            base.ShowBulletHit(bc);
            return;
        }
        BulletController.SpawnImpact("EffHitArmour", bc.Transform.Position + new Vector2(0, 1 / 3f), 0, ImpactType.BulletImpact, true, 1);
    }

    /// <summary>The dead stay out of reach.</summary>
    public void ShowHitBox(bool isShown)
    {
        if (isShown && isDead)
            return;
        if (hitBox != null)
            hitBox.On = isShown;
        if (healthBar != null)
            healthBar.Host.SetActive(isShown && parentBossController is not { hideHealthBars: true });
    }

    void InitLooks()
    {
        if (hitBox == null)
            hitBox = Get<Collider>();
        if (hitFlash == null && Host.Name.Contains("Flash"))
            hitFlash = Get<SpriteRenderer>();
        if (hitFlash != null)
            hitFlash.Color = COLOR_FLASH_OFF;
        if (hitFlash2 != null)
            hitFlash2.Color = COLOR_FLASH_OFF;
    }

    static void Flash(SpriteRenderer sprite, Color color, ref Tween fade)
    {
        fade.Stop();
        sprite.Color = color;
        fade = sprite.FadeTo(0, FlashFade);
    }
}
