/*
 * Copies the glow objects of another controller's skins into the skins of this one, paired by
 * index. CopySpriteGlows finds the matching place by its path under the skin, CopyGlow rebuilds
 * each glow there, and only then does the group gather its glows and take the settings.
 */
namespace Torvane;

/// <summary>Helps to make skins alike; nothing in the game calls it.</summary>
public partial class WKShipSkinController
{
    const int DeepestPath = 100;

    /// <summary>Gives each skin the glows that the same skin of another controller has.</summary>
    public void CopySpriteGlows()
    {
        for (var i = 0; i < Math.Min(skins.Count, copyFrom.skins.Count); i++)
        {
            // An empty slot, a source without a glow group or a path that the skin lacks skips
            // that pair only.
            if (skins[i] is not { } skin || copyFrom.skins[i] is not { spriteGlowGroup: { } source } from
                || skin.Transform.Find(source.Transform.GetPathToParent(from.Transform, DeepestPath)) is not { } place)
                continue;
            var group = place.Host.GetOrAddComponent<WKSpriteGlowGroup>();
            foreach (var glow in source.spriteGlows)
                if (glow != null)
                    CopyGlow(glow, from, skin);
            group.FindAllSpriteGlows();
            group.CopyProperties(source, false);
        }
    }

    static void CopyGlow(SpriteGlowEffect glow, WKShipSkin from, WKShipSkin to)
    {
        var parent = glow.Transform.Parent == from.Transform ? to.Transform
            : to.Transform.Find(glow.Transform.Parent.GetPathToParent(from.Transform, DeepestPath));
        if (parent == null)
            return;
        // An earlier object of the same name goes first, so a second run replaces the glow instead
        // of doubling it.
        parent.Find(glow.Host.Name)?.Host.DestroyNow();
        var copy = glow.Host.Copy(parent);
        copy.Name = glow.Host.Name;
        glow.Transform.CopyLocalTransform(copy.Transform);
    }
}
