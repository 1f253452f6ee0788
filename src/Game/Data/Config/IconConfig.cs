namespace Torvane;

/// <summary>The icons of what players own.</summary>
public class IconConfig : WKLocalScriptableObject<IconConfig>
{
    const int SkinsOfAShip = 8;

    public List<Picture> shields = PictureFolder.Load("icons/shields");
    public List<Picture> bombs = PictureFolder.Load("icons/bombs");
    public List<Picture> supports = PictureFolder.Load("icons/supports");
    public List<Picture> wings = PictureFolder.Load("icons/wings");
    public List<Picture> pilots = PictureFolder.Load("icons/pilots");

    public static Picture GetRewardIcon(TypeRewardAll type) => UIRewardAll.GetSprite(type);

    public static int GetShipSkinSpriteIndex(int ship, int skin) => (ship - 1) * SkinsOfAShip + skin;

    public static Picture GetShipSkinSprite(int ship, int skin) => GetShipSprite(ship, skin == 0 ? null : $"skin{skin}");

    /// <summary>A ship as it flies, in the colours of a palette. Those that are not drawn yet have the sign of all ships.</summary>
    public static Picture GetShipSprite(int ship, string palette)
    {
        const float Size = 160, Scale = 0.5f;
        if (Array.Find(ShipShape.All, shape => shape.Number == ship) is not { } shape)
            return Atlas.Load("ui/icons/ship", palette?.StartsWith("skin", StringComparison.Ordinal) == true ? $"turn{palette[4..]}" : palette);
        PicturePart Wing(int side) => new($"ships/{ship}/wing", palette, shape.Wing with { X = shape.Wing.X * side } * Scale, Scale, side < 0);
        return Atlas.Compose($"ship {ship} {palette}", new(Size), Wing(-1), Wing(1), new($"ships/{ship}/hull", palette, default, Scale));
    }

    /// <summary>The icon of an expert item by its place in the inventory.</summary>
    public static Picture GetExpertItemSprite(int inventoryIndex) =>
        inventoryIndex < 0 ? null : Atlas.Load($"icons/expert/{WKExpertItemManager.readyExpertItemInfos[inventoryIndex].itemId}");
}
