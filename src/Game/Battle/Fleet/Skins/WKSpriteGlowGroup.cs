/*
 * Keeps the settings in its own fields and pushes them through the property setters into the
 * effects that are present. RefreshProperties repeats that for the whole set, after enabling and
 * after CreateLayers has filled the list with new effects. Both tweens write through the same
 * properties, so the fields follow the animation and a later refresh keeps its result.
 */
namespace Torvane;

/// <summary>One set of glow settings for many sprites, so that all of a ship shines as one.</summary>
public partial class WKSpriteGlowGroup : Component
{
    // Entries may be missing.
    public List<SpriteGlowEffect> spriteGlows = [];
    /// <summary>
    /// CreateLayers fills this in the order of spriteGlows, so an index means the same layer in
    /// both.
    /// </summary>
    public List<SpriteRenderer> spriteRenderers = [];

    /// <summary>What the glow layers are made from; none where the sprites shine themselves.</summary>
    public List<SpriteRenderer> baseRenderers = [];

    public float brightnessMult = 1;
    public Color glowColor = Color.White;
    public float glowBrightness = 2;
    public int outlineWidth = 1;
    public float alphaThreshold = 0.01f;
    public bool drawOutside;

    Tween twnBrightnessMult, twnGlowColor;

    // Reading asks the first effect, for it may have been set alone.
    public float BrightnessMult
    {
        // Stores what it read, so the next refresh spreads the first effect's value to the others.
        // Needs a first entry that is there, while setting skips missing ones.
        get => brightnessMult = First.BrightnessMult;
        set => Each(brightnessMult = value, static (glow, v) => glow.BrightnessMult = v);
    }

    public Color GlowColor
    {
        get => glowColor = First.GlowColor;
        set => Each(glowColor = value, static (glow, v) => glow.GlowColor = v);
    }

    public float GlowBrightness
    {
        get => glowBrightness = First.GlowBrightness;
        set => Each(glowBrightness = value, static (glow, v) => glow.GlowBrightness = v);
    }

    public int OutlineWidth
    {
        get => outlineWidth = First.OutlineWidth;
        set => Each(outlineWidth = value, static (glow, v) => glow.OutlineWidth = v);
    }

    public float AlphaThreshold
    {
        get => alphaThreshold = First.AlphaThreshold;
        set => Each(alphaThreshold = value, static (glow, v) => glow.AlphaThreshold = v);
    }

    public bool DrawOutside
    {
        get => drawOutside = First.DrawOutside;
        set => Each(drawOutside = value, static (glow, v) => glow.DrawOutside = v);
    }

    SpriteGlowEffect First => spriteGlows[0];

    protected override void OnEnabled() => After(0, RefreshProperties); // effects made in this frame get them too

    public void RefreshProperties()
    {
        // A group without effects keeps its fields, and they reach the effects at a later refresh.
        if (spriteGlows is not { Count: > 0 })
            return;
        BrightnessMult = brightnessMult;
        GlowColor = glowColor;
        GlowBrightness = glowBrightness;
        OutlineWidth = outlineWidth;
        AlphaThreshold = alphaThreshold;
        DrawOutside = drawOutside;
    }

    public void SetProperties(float brightnessMult, Color glowColor, float glowBrightness, int outlineWidth, float alphaThreshold, bool drawOutside)
    {
        (this.brightnessMult, this.glowColor, this.glowBrightness) = (brightnessMult, glowColor, glowBrightness);
        (this.outlineWidth, this.alphaThreshold, this.drawOutside) = (outlineWidth, alphaThreshold, drawOutside);
        RefreshProperties();
    }

    /// <summary>
    /// The values come from the first effect of the other group, so it needs one. With skipColor
    /// this group's stored colour is handed back to itself and stays.
    /// </summary>
    public void CopyProperties(WKSpriteGlowGroup from, bool skipColor) => SetProperties(from.BrightnessMult, skipColor ? glowColor : from.GlowColor,
        from.GlowBrightness, from.OutlineWidth, from.AlphaThreshold, from.DrawOutside);

    /// <param name="from">Below 0 is the present value.</param>
    public void TweenBrightnessMult(float dur, float to, float from)
    {
        // A tween still running would go on writing the brightness against the new one.
        twnBrightnessMult.Stop();
        if (from >= 0)
            BrightnessMult = from;
        // The start is read after the line above, so it is either the given value or what the
        // first effect has now.
        twnBrightnessMult = Tweens.Drive(this, BrightnessMult, to, dur, v => BrightnessMult = v);
    }

    /// <param name="from">Clear is the present colour.</param>
    public void TweenGlowColor(float dur, Color to, Color from)
    {
        twnGlowColor.Stop();
        if (from != default)
            GlowColor = from;
        // Read once, before the drive: blending from the live GlowColor would start each step at a
        // colour that the step before had already moved.
        var start = GlowColor;
        twnGlowColor = Tweens.Drive(this, 0, 1, dur, v => GlowColor = Color.Lerp(start, to, v));
    }

    /// <summary>
    /// The value travels as an argument, so the setters' lambdas can be static and capture nothing.
    /// </summary>
    void Each<T>(T value, Action<SpriteGlowEffect, T> set)
    {
        foreach (var glow in spriteGlows)
            if (glow != null)
                set(glow, value);
    }
}
