/*
 * Builds glow layers over base sprites and carries the result to the sibling skins under the same
 * controller. CreateLayers replaces the old glows with fresh clones of the base sprites.
 * CopyGlowToOtherSkins finds the same paths in each other skin, and CopyGroup then either gathers
 * the effects that sit on the sprites themselves or has the other group build layers of its own.
 */
namespace Torvane;

/// <summary>Makes the glow of a skin, and spreads it over the other skins of its ship; nothing in the game calls it.</summary>
public partial class WKSpriteGlowGroup
{
    const string LayerPrefix = "[Glow] ";
    const float HardlyThere = 0.004f;
    const int GlowLayer = 1, DeepestPath = 100;

    /// <summary>A glow of its own over each base sprite. Earlier ones go.</summary>
    public void CreateLayers()
    {
        // Must be read before the list is filled below: RemoveLayer needs to know whether the
        // glows were separate layers or sat on the sprites that now become the bases.
        var hadBases = baseRenderers.Count > 0;
        if (!hadBases)
            baseRenderers = [.. spriteGlows.Where(static glow => glow != null).Select(static glow => glow.Get<SpriteRenderer>())];
        foreach (var glow in spriteGlows)
            if (glow != null)
                RemoveLayer(glow, hadBases);
        spriteGlows = [.. baseRenderers.Select(CreateLayer)];
        spriteRenderers = [.. spriteGlows.Select(static glow => glow.Get<SpriteRenderer>())];
        // The new effects know nothing of the group's settings until this writes them.
        RefreshProperties();
    }

    public void CopyGlowToOtherSkins()
    {
        var mine = InParents<WKShipSkin>();
        if (mine == null || mine.spriteGlowGroup == null || mine.InParents<WKShipSkinController>() is not { } ship)
            return;
        List<WKShipSkin> others = [.. ship.skins.Where(skin => skin != null && skin != mine)];
        // Without bases the effects sit on the sprites themselves, so they must exist in the other
        // skins before CopyGroup gathers them. With bases, CreateLayers makes them there.
        if (baseRenderers.Count == 0)
            foreach (var glow in spriteGlows)
                if (glow != null)
                    CopyEffect(glow.Transform.GetPathToParent(mine.Transform, DeepestPath), others);
        var path = Transform.GetPathToParent(mine.Transform, DeepestPath);
        foreach (var other in others)
            if (other.Transform.Find(path) is { } place)
                CopyGroup(place, mine, other);
            else
                Log.Error("Cannot find WKSpriteGlowGroup path for skin: " + other.Host.Name);
    }

    static void CopyEffect(string path, List<WKShipSkin> others)
    {
        int copied = 0, skipped = 0;
        foreach (var other in others)
            if (other.Transform.Find(path) is { } place)
            {
                // An effect that is already there is kept, so a second run adds no other.
                place.Host.GetOrAddComponent<SpriteGlowEffect>();
                copied++;
            }
            else
            {
                Log.Error("Skipped at skin: " + other.Host.Name);
                skipped++;
            }
        WKDebug.Log(DevId.Sibrel, $"Copied {copied} glows{(skipped > 0 ? $"(skipped {skipped})" : "")} at path: {path}");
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
        // One step above the base sprite, so that the glow is drawn over it.
        layer.Order++;
        return layer.Host.AddComponent<SpriteGlowEffect>();
    }

    void CopyGroup(Transform place, WKShipSkin from, WKShipSkin to)
    {
        var group = to.spriteGlowGroup = place.Host.GetOrAddComponent<WKSpriteGlowGroup>();
        if (baseRenderers.Count == 0)
        {
            group.FindAllSpriteGlows();
            group.CopyProperties(this, true);
            return;
        }
        // Comes before CreateLayers, which ends by writing the group's settings into the new
        // layers.
        group.CopyProperties(this, true);
        // Starts afresh with the other skin's own renderers; a sprite without a counterpart there
        // is left out.
        group.baseRenderers = [];
        foreach (var sprite in baseRenderers)
        {
            if (to.Transform.Find(sprite.Transform.GetPathToParent(from.Transform, DeepestPath))?.Host.InChildren<SpriteRenderer>(inactive: true) is not { } same)
                continue;
            same.Look = sprite.Look;
            group.baseRenderers.Add(same);
        }
        group.CreateLayers();
    }
}
