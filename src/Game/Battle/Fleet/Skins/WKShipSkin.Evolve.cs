/*
 * Drives the glow of a ship at the third evolve level and the parts that augments add.
 * ActivateEvolve flares the glow up, DeactivateEvolve returns it to rest, and ShowEvolveGlow sets
 * either state without a flare. The level is read from ItemManager at each call, and the shine is
 * reached through static calls, so it does not belong to one skin.
 */
namespace Torvane;

/// <summary>What an evolved ship, and one with augments, shows more than others.</summary>
public partial class WKShipSkin
{
    public const int ShiningLevel = 3;

    const float EVOLVE_L3_BRIGHTNESS_ACTIVE = 1, EVOLVE_L3_SHINE_INACTIVE = 0.4f, ShineAtRest = EVOLVE_L3_SHINE_INACTIVE;
    const float AugmentFlash = 2, Flare = 3, FlareTime = 0.7f;

    public WKSpriteGlowGroup spriteGlowGroup;

    /// <summary>The colour of its glow at rest; it flares up in white.</summary>
    public Color glow = Color.Hex("#2FC4FF");

    public List<SceneObject> augments = [];
    public List<SpriteRenderer> augmentGlows = [];
    public bool isAugmented;

    /// <summary>A preview shows all that the ship could have.</summary>
    public bool isForceAugmented, isForceEvolved;

    public int evolveLevel => ItemManager.evolveLevel[shipIndex];

    /// <summary>A costume does without the glow.</summary>
    float GlowBrightness => isCostume ? 0 : EVOLVE_L3_BRIGHTNESS_ACTIVE;

    /// <summary>
    /// The animation plays at any level; only the flare and the shine need the third one.
    /// </summary>
    public void ActivateEvolve()
    {
        anim?.Play("Evolve", 0);
        if (evolveLevel != ShiningLevel || spriteGlowGroup == null)
            return;
        // Without a costume the two values are 1 and 3; in a costume both are 0, so the glow stays
        // dark while the shine still plays.
        spriteGlowGroup.TweenBrightnessMult(FlareTime, GlowBrightness, Flare * GlowBrightness);
        spriteGlowGroup.TweenGlowColor(FlareTime, glow, Color.White);
        Shine(1);
    }

    public void DeactivateEvolve()
    {
        if (evolveLevel != ShiningLevel || spriteGlowGroup == null)
            return;
        spriteGlowGroup.BrightnessMult = GlowBrightness;
        WKEvolveL3Shine.SetStartColorAlpha(EVOLVE_L3_SHINE_INACTIVE);
    }

    /// <summary>
    /// Full shine while evolve time is left, otherwise 0.4, also where there is no player.
    /// </summary>
    public void RefreshEvolveGlow() => ShowEvolveGlow(Player.Instance is { evolve_currentActiveTime: > 0 } ? 1 : EVOLVE_L3_SHINE_INACTIVE);

    /// <param name="showFlash">The parts light up, also when they go.</param>
    public void SetAugment(bool isOn, bool showFlash)
    {
        // A skin without augments leaves isAugmented as it was.
        if (augments.Count == 0)
            return;
        isAugmented = isOn;
        foreach (var augment in augments)
            augment?.SetActive(isOn);
        if (showFlash)
            FlashAugmentGlows();
    }

    public void FlashAugmentGlows()
    {
        foreach (var glow in augmentGlows)
        {
            if (glow == null)
                continue;
            // A fade still running from an earlier flash would go on pulling the alpha down
            // against the new one.
            Tweens.Stop(glow);
            glow.Alpha = 1;
            glow.FadeTo(0, AugmentFlash).With(Ease.InQuad);
        }
    }

    void ShowEvolveGlow(float shine)
    {
        if (spriteGlowGroup == null)
            return;
        if (evolveLevel == ShiningLevel && canShine)
        {
            Shine(shine);
            spriteGlowGroup.BrightnessMult = GlowBrightness;
            return;
        }
        // Below the third level, or where the skin may not shine, a shine left playing is ended
        // too.
        WKEvolveL3Shine.Stop();
        spriteGlowGroup.BrightnessMult = 0;
    }

    void Shine(float alpha)
    {
        WKEvolveL3Shine.SetStartColor(glow);
        WKEvolveL3Shine.SetStartColorAlpha(alpha);
        WKEvolveL3Shine.Play();
    }
}
