namespace Torvane;

/// <summary>One set of glow settings for many sprites, so that all of a ship shines as one.</summary>
public partial class WKSpriteGlowGroup : Component
{
    // Entries may be missing.
    public List<SpriteGlowEffect> spriteGlows = [];
    public List<SpriteRenderer> spriteRenderers = [];

    /// <summary>What the glow layers are made from; none where the sprites shine themselves.</summary>
    public List<SpriteRenderer> baseRenderers = [];

    public float brightnessMult = 1;
    public Color glowColor = Color.White;
    public float glowBrightness = 2;
    public int outlineWidth = 1;
    public float alphaThreshold = 0.01f;
    public bool drawOutside;

    // Reading asks the first effect, for it may have been set alone.
    public float BrightnessMult { get => brightnessMult = First.BrightnessMult; set => Each(brightnessMult = value, static (glow, v) => glow.BrightnessMult = v); }
    public Color GlowColor { get => glowColor = First.GlowColor; set => Each(glowColor = value, static (glow, v) => glow.GlowColor = v); }
    public float GlowBrightness { get => glowBrightness = First.GlowBrightness; set => Each(glowBrightness = value, static (glow, v) => glow.GlowBrightness = v); }
    public int OutlineWidth { get => outlineWidth = First.OutlineWidth; set => Each(outlineWidth = value, static (glow, v) => glow.OutlineWidth = v); }
    public float AlphaThreshold { get => alphaThreshold = First.AlphaThreshold; set => Each(alphaThreshold = value, static (glow, v) => glow.AlphaThreshold = v); }
    public bool DrawOutside { get => drawOutside = First.DrawOutside; set => Each(drawOutside = value, static (glow, v) => glow.DrawOutside = v); }

    SpriteGlowEffect First => spriteGlows[0];

    protected override void OnEnabled() => After(0, RefreshProperties); // effects made in this frame get them too

    public void RefreshProperties()
    {
        if (spriteGlows is not { Count: > 0 })
            return;
        BrightnessMult = brightnessMult;
        GlowColor = glowColor;
        GlowBrightness = glowBrightness;
        OutlineWidth = outlineWidth;
        AlphaThreshold = alphaThreshold;
        DrawOutside = drawOutside;
    }

    void Each<T>(T value, Action<SpriteGlowEffect, T> set)
    {
        foreach (var glow in spriteGlows)
            if (glow != null)
                set(glow, value);
    }
}
