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

    /// <summary>Null where there is none.</summary>
    public static Picture GetRewardIcon(TypeRewardAll type) => UIRewardAll.sprItem?.ElementAtOrDefault((int)type - 1);

    public static int GetShipSkinSpriteIndex(int ship, int skin) => (ship - 1) * SkinsOfAShip + skin;

    public static Picture GetShipSkinSprite(int ship, int skin) => Atlas.Load($"icons/ships/{ship}", skin == 0 ? null : $"skin{skin}");

    /// <summary>The icon of an expert item by its place in the inventory.</summary>
    public static Picture GetExpertItemSprite(int inventoryIndex) =>
        inventoryIndex < 0 ? null : Atlas.Load($"icons/expert/{WKExpertItemManager.readyExpertItemInfos[inventoryIndex].itemId}");
}
