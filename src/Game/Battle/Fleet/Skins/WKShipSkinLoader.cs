/*
 * Holds a single built skin for menus: asking for another ship or skin destroys it first, then the
 * inherited path makes, ties and shows the new one.
 */
namespace Torvane;

/// <summary>Shows one skin of any ship, for menus.</summary>
public class WKShipSkinLoader : WKShipSkinController
{
    // By ship index
    public List<List<SceneObject>> relink_AttachExistances = [];
    public List<List<Transform>> relink_AttachTransforms = [];
    public WKShipSkin loadedSkin;

    public override void Init() => isInited = true;

    public override void Relink(int skinIndex)
    {
        if (relink_AttachExistances.Count > 0)
            relink_AttachExistance = shipIndex < relink_AttachExistances.Count ? relink_AttachExistances[shipIndex] : [];
        if (relink_AttachTransforms.Count > 0)
            relink_AttachTransform = shipIndex < relink_AttachTransforms.Count ? relink_AttachTransforms[shipIndex] : [];
        base.Relink(skinIndex);
    }

    /// <param name="ship">Its number.</param>
    public WKShipSkin LoadShipSkin(int ship, int skin, int forcedCostumeIndex)
    {
        if (loadedSkin != null && (ship != shipIndex + 1 || skin != skinIndex))
        {
            // Slots go by skin number alone, so one left here would pass for the next ship's skin
            // of that number.
            skins[skins.IndexOf(loadedSkin)] = null;
            loadedSkin.Host.DestroyNow();
        }
        // Must come before ChangeSkin, which finds the content and, in Relink, the scene lists by
        // shipIndex.
        shipIndex = ship - 1;
        ChangeSkin(skin, forcedCostumeIndex);
        // Null when the new skin cannot be made, as the old one is already gone.
        return loadedSkin = currentSkin;
    }
}
