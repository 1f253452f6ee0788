namespace Torvane;

/// <summary>
/// Makes a button the door to a place: it shows all that waits on its tabs, and leads
/// to the first of them with something to take, else to the first that is open.
/// </summary>
public sealed class PlaceDoor : Component
{
    public PlaceTab[] tabs = [];
    public Badge badge;

    PlaceDoor() { }

    public PlaceDoor(Place place, Badge badge)
    {
        (tabs, this.badge) = (TabAttribute.Of(place), badge);
        badge.IsArrow = place == Place.Hangar;
    }

    /// <summary>Nothing behind it is built yet.</summary>
    public bool IsEmpty => tabs.Length == 0;

    /// <summary>The level that opens it.</summary>
    public int FromLevel => IsEmpty ? 0 : tabs.Min(static tab => tab.FromLevel);

    public bool IsLocked => ItemManager.PlayerLevel < FromLevel;

    public void Enter() => (Array.Find(tabs, static tab => !tab.IsLocked && tab.Waiting > 0)
        ?? Array.Find(tabs, static tab => !tab.IsLocked) ?? tabs.MinBy(static tab => tab.FromLevel)).Press();

    protected override void OnBegin()
    {
        ShowSign();
        Every(1, 1, ShowSign);
    }

    void ShowSign() => badge.Count = Entry.Sum(tabs);
}
