namespace Torvane;

/// <summary>Makes the glow of a skin.</summary>
public partial class WKSpriteGlowGroup
{
    const string LayerPrefix = "[Glow] ";
    const float HardlyThere = 0.004f;
    const int GlowLayer = 1;

    /// <summary>A glow of its own over each base sprite. Earlier ones go.</summary>
    public void CreateLayers()
    {
        var hadBases = baseRenderers.Count > 0;
        if (!hadBases)
            baseRenderers = [.. spriteGlows.Where(static glow => glow != null).Select(static glow => glow.Get<SpriteRenderer>())];
        foreach (var glow in spriteGlows)
            if (glow != null)
                RemoveLayer(glow, hadBases);
        spriteGlows = [.. baseRenderers.Select(CreateLayer)];
        spriteRenderers = [.. spriteGlows.Select(static glow => glow.Get<SpriteRenderer>())];
        RefreshProperties();
    }

    /// <summary>Only the effect goes where it sits on the base sprite itself.</summary>
    void RemoveLayer(SpriteGlowEffect glow, bool hadBases)
    {
        if (hadBases && baseRenderers.All(sprite => sprite.Host != glow.Host))
            glow.Host.DestroyNow();
        else
            glow.Host.Remove(glow);
    }

    SpriteGlowEffect CreateLayer(SpriteRenderer sprite)
    {
        var layer = sprite.Clone(null);
        layer.Host.Name = LayerPrefix + sprite.Host.Name;
        layer.Host.Layer = GlowLayer;
        layer.Look = null;
        layer.Alpha = HardlyThere;
        layer.Order++;
        return layer.Host.AddComponent<SpriteGlowEffect>();
    }
}
