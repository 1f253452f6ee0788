namespace Torvane;

/// <summary>A mission among others: who flies it, how many of its stars are won, or from which level on it can be flown.</summary>
public abstract class MissionTile : Tile
{
    public const float Width = 112, Height = 150;

    protected MissionTile() { }

    /// <param name="canFly">He owns what it is flown with.</param>
    protected MissionTile(string name, Element picture, int level, bool canFly, int won, int stars, Action show) : base(Width, Height)
    {
        var isOpen = ItemManager.PlayerLevel >= level;
        Clicked = () =>
        {
            if (isOpen)
                show();
            else
                ToastManager.Show(Text("msg_pass_level", level));
        };
        TakesPresses = true;
        Add(new Sheet("Picture") { new CanvasGroup { Alpha = isOpen && canFly ? 1 : 0.3f }, picture }.Sized(Width, 90).At(0, 22));
        if (isOpen && !canFly)
            Add(new Icon("lock", 40, Ink.Ice).At(0, 22));
        Add(new Label(name, 22) { Outline = 2.5f }.Pin(0, 1).At(10, -6));
        var row = new Row(2);
        if (isOpen)
            for (var i = 0; i < stars; i++)
                row.Add(new Icon(i < won ? "star" : "star-empty", 27));
        else
        {
            row.Add(new Icon("lock", 20, Ink.Ice));
            row.Add(new Label(Text("btn_limit_lv", level), 17, Ink.Ice, 74, 26));
        }
        Add(row.Pin(0.5f, 0).At(0, 10));
    }
}

/// <summary>The mission of a ship, with a star for the ship and one for a skin of it.</summary>
public sealed class UILevelSpecialItem : MissionTile
{
    UILevelSpecialItem() { }

    public UILevelSpecialItem(int number) : base($"S{number}", new ShipPicture(number, 0, 78), Missions.LevelOf(number, isDrone: false), ItemManager.OwnsShip(number),
        ItemManager.GetPassLevelSpecial(number) + ItemManager.GetPassSkinSpecial(number), 2, () => UILevelSpecial.Show(number))
    { }
}

/// <summary>The mission of a drone, with a star for each difficulty.</summary>
public sealed class UILevelSpecialDrone : MissionTile
{
    UILevelSpecialDrone() { }

    public UILevelSpecialDrone(int number) : base($"D{number}", new DronePicture(72, number), Missions.LevelOf(number, isDrone: true), ItemManager.OwnsShip(number)
        && ItemManager.GetMiniShip(number) > 0,
        ItemManager.GetPassDroneSpecial(number), Missions.DroneModes, () => UIPopupSpecialDrone.Show(number - 1))
    { }
}
