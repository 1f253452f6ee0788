using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The icons of what players own.</summary>
public class IconConfig : WKLocalScriptableObject<IconConfig>
{
    const int SkinsOfAShip = 8;

    public List<Picture> shields = Of(ITEM_SHIELD, ITEM_SHIELD_ICE, ITEM_SHIELD_FIRE, ITEM_SHIELD_LA);
    public List<Picture> bombs = Of(ITEM_BOMB, ITEM_BOMB_THUNDER, ITEM_BOMB_DRAGONFIRE);
    public List<Picture> supports = Of(ITEM_SUPP_CELESTIAL_BLESSING);
    public List<Picture> wings = [.. Enumerable.Range(1, WingLook.Count).Select(WingLook.Icon)];
    public List<Picture> pilots = [.. UIRewardAll.sprPilot];

    public static Picture GetRewardIcon(TypeRewardAll type) => UIRewardAll.GetSprite(type);

    public static int GetShipSkinSpriteIndex(int ship, int skin) => (ship - 1) * SkinsOfAShip + skin;

    public static Picture GetShipSkinSprite(int ship, int skin) => GetShipSprite(ship, skin == 0 ? null : $"skin{skin}");

    public static Picture GetShipCostumeSprite(int ship, int costume) => GetShipSprite(ship, null, CostumeLook.Of(ship, costume));

    /// <summary>A ship as it flies, in the colours of a palette or in a costume. Those that are not drawn yet look alike.</summary>
    /// <param name="sign">An icon for a corner: it is something of that ship.</param>
    internal static Picture GetShipSprite(int ship, string palette, CostumeLook costume = null, string sign = null)
    {
        const float Size = 160, Scale = 0.5f;
        if (ShipModel.Of(ship) is not { } model)
            return Atlas.Load("ships/plain", costume?.Palette ?? palette);
        PicturePart[] parts = [.. model.Pictures(palette, costume)];
        Vector2 near = parts.Select(Near).Aggregate(Vector2.Min), far = parts.Select(part => Near(part) + SizeOf(part)).Aggregate(Vector2.Max);
        // Some wings and what costumes hang on a ship reach far out.
        var scale = Math.Min(Scale, Size / Math.Max(far.X - near.X, far.Y - near.Y));
        var fitted = parts.Select(part => part with { At = (part.At - (near + far) / 2) * scale, Scale = part.Scale * scale });
        return Atlas.Compose($"ship {ship} {costume?.Palette ?? palette} {sign}", new(Size),
            [.. sign == null ? fitted : fitted.Append(new(Icon.PathOf(sign), null, new(Size * 0.27f, -Size * 0.27f), 1.1f))]);

        static Vector2 SizeOf(PicturePart part) => Atlas.Find(part.Path).Size * part.Scale;

        static Vector2 Near(PicturePart part)
        {
            var pivot = Atlas.Find(part.Path).Pivot;
            return part.At - SizeOf(part) * (part.FlipX ? pivot with { X = 1 - pivot.X } : pivot);
        }
    }

    /// <summary>The icon of an expert item by its place in the inventory.</summary>
    public static Picture GetExpertItemSprite(int inventoryIndex) =>
        inventoryIndex < 0 ? null : WKExpertItemManager.readyExpertItemInfos[inventoryIndex].icon;

    static List<Picture> Of(params TypeRewardAll[] kinds) => [.. kinds.Select(UIRewardAll.GetSprite)];
}
