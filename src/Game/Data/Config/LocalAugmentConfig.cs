namespace Torvane;

/// <summary>Which ship skins can be augmented, and the slots that take the parts.</summary>
public class LocalAugmentConfig : WKLocalScriptableObject<LocalAugmentConfig>
{
    /// <summary>By ship, then by skin: what each slot needs before it opens.</summary>
    public Dictionary<int, Dictionary<int, AugmentSlotType[]>> augmentSlotTypes = new()
    {
        [12] = new() { [5] = [] }, // these two come whole, from events
        [13] = new() { [4] = [] },
        [14] = new() { [4] = [new(1), new(2), new(2), new(6)] },
    };

    public static bool ShipSkinHasAugment(int ship, int skin) => instance.augmentSlotTypes.TryGetValue(ship, out var skins) && skins.ContainsKey(skin);

    /// <summary>Asked only for a skin that can be augmented.</summary>
    public static bool ShipSkinAugHasParts(int ship, int skin) => instance.augmentSlotTypes[ship][skin].Length > 0;
}
