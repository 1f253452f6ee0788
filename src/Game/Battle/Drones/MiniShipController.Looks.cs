namespace Torvane;

/// <summary>What a drone looks like. All share the ships' series of colours; the looks that are meant for duels wear a crest.</summary>
public abstract partial class MiniShipController
{
    public SpriteRenderer imgBody;
    public SceneObject crest;

    protected int indexSkinActive = -1;

    /// <summary>How many looks there are besides the first, by drone.</summary>
    public static int SkinsOf(int drone) => drone switch { <= 3 => 6, 4 => 5, <= 10 => 4, _ => 3 };

    /// <summary>In a survival battle what drones throw looks the same for all.</summary>
    public static int SkinInBattle(int drone) => BattleMode.Current.Brings(Belonging.Looks) ? ItemManager.indexSkinDrone[drone - 1] : 0;

    public static Picture PictureOf(int drone, int skin) => Atlas.Load("ships/drones/" + drone, PaletteOf(skin));

    protected static string PaletteOf(int skin) => skin == 0 ? null : "skin" + skin;

    public void ApplySkin(int index)
    {
        if (index == indexSkinActive)
            return;
        indexSkinActive = index;
        imgBody.Picture = PictureOf(typeMiniShip, index);
        crest.SetActive(index is 2 or 4 or 6);
    }
}
