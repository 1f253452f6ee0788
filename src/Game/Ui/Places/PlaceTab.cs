namespace Torvane;

/// <summary>A tab at the foot of a place. It leads to a page of its screen, to a popup that fills the screen, or to another scene.</summary>
public sealed class PlaceTab(string icon, string name, Action open = null) : Entry(name, open)
{
    /// <summary>Pressed in another scene: that of its own is on its way, and it goes on there.</summary>
    static PlaceTab next;

    /// <summary>Its page comes once its screen is there.</summary>
    public static bool IsOnTheWay => next != null;

    public string Icon => icon;

    /// <summary>The scene that it belongs to. Without one it opens wherever the player is.</summary>
    public string Scene { get; init; }

    internal bool IsElsewhere => Scene != null && Scene != Scenes.Current;

    /// <summary>The page of cards that it opens, whose signs are its own.</summary>
    public Shelf? Cards { get; init; }

    public override int Waiting =>
        ItemManager.PlayerLevel < ToldFrom || Cards is not { } shelf ? base.Waiting : Sum([.. Counted(shelf), new PlaceTab(icon, Name) { Sign = Sign }]);

    /// <summary>Once a scene has begun: opens the page for which the player has come.</summary>
    public static void Arrive()
    {
        var tab = next?.Scene == Scenes.Current ? next : null;
        next = null;
        WayBack.Arrive(isAsked: tab != null);
        tab?.Open();
    }

    /// <summary>What can be played alone counts there, though it may also be an event.</summary>
    static IEnumerable<PlaceCard> Counted(Shelf shelf) =>
        shelf != Shelf.Events
            ? CardAttribute.Of(shelf)
            : CardAttribute.Of(shelf).ExceptBy(CardAttribute.Of(Shelf.Solo).Select(static card => card.Name), static card => card.Name);

    protected override void Open()
    {
        if (IsElsewhere)
        {
            next = this;
            ItemManager.isHome = false;
            WaitScene.LoadScene(Scene);
        }
        else if (Cards is { } shelf)
            CardPage.Show(shelf);
        else
            base.Open();
    }
}
