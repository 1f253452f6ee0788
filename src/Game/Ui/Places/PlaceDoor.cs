namespace Torvane;

/// <summary>
/// Makes a button the door to a place: it shows on how many tabs something waits to
/// be taken, and leads to the first of them, else to the first that is open.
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

    /// <summary>It counts tabs, not what waits on them: two places to go to, not eighteen gifts.</summary>
    void ShowSign() => badge.Count = tabs.Count(static tab => tab.Waiting > 0) is > 0 and var count ? count : Entry.Sum(tabs);
}
