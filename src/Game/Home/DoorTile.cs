namespace Torvane;

/// <summary>
/// A large door of the home screen. Until the player's level opens it, it is dark, with
/// a padlock and that level above its name; while nothing behind it is built it is not there.
/// </summary>
public sealed class DoorTile : Tile
{
    public const float Width = 146;

    public PlaceDoor door;
    public Icon icon;
    public Label caption;
    public Badge badge;

    DoorTile() { }

    /// <param name="enter">For a door that does more than lead to its place.</param>
    public DoorTile(Place place, string icon, string name, float height, Action enter = null) : base(Width, height)
    {
        Add(new Badge(0).Pin(1, 1).At(8, 8).Out(out badge));
        Host.Add(door = new(place, badge));
        (TakesPresses, Clicked) = (true, enter ?? door.Enter);
        var isOpen = !door.IsLocked;
        Add(new Icon(icon, height * 0.52f, isOpen ? Color.White : Ink.Deep.Fade(0.75f)).At(0, height * 0.13f).Out(out this.icon));
        Add(new Label(Capitals(Text(name)), 22, isOpen ? Ink.Ice : Ink.Dim, Width - 16, 34).Pin(0.5f, 0).At(0, 9).Out(out caption));
        if (!isOpen)
        {
            Add(new Icon("lock", height * 0.27f, Ink.Ice).At(0, height * 0.24f));
            Add(new Label(Text("txt_level_x", door.FromLevel), 21, Ink.Gold, Width - 16, 28) { Outline = 3 }.At(0, height * -0.03f));
        }
        badge.Transform.SiblingIndex = Transform.Count;
        this.Hidden(door.IsEmpty);
    }
}
