namespace Torvane;

/// <summary>A large way from the home screen to another one. Until the player's level has opened it, it has a padlock and tells that level.</summary>
public sealed class HomeTile : Tile
{
    public Icon icon;
    public Label caption;
    public Badge badge;

    HomeTile() { }

    public HomeTile(string icon, string text, Action clicked, int firstLevel = 0, float width = 146, float height = 136) : base(width, height, clicked)
    {
        var isOpen = ItemManager.PlayerLevel >= firstLevel;
        Add(new Icon(icon, height * 0.54f, Color.White.Fade(isOpen ? 1 : 0.35f)).At(0, height * 0.13f).Out(out this.icon));
        Add(new Label(isOpen ? text : Text("txt_level_x", firstLevel), 22, isOpen ? Ink.Ice : Ink.Dim, width - 16, 34).Pin(0.5f, 0).At(0, 10).Out(out caption));
        Add(new Badge(0).Pin(1, 1).At(8, 8).Out(out badge));
        if (!isOpen)
            Add(new Icon("lock", height * 0.3f, Ink.Ice).At(0, height * 0.13f));
    }
}
