namespace Torvane;

/// <summary>
/// Marks a static method that makes an <see cref="Entry"/>; it answers null while the thing is not there for this player. Entries stand in the order of
/// their numbers: leave gaps.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public abstract class EntryAttribute(int order) : MarkAttribute
{
    static readonly ILookup<Enum, (int Order, Func<Entry> Make)> all =
        Marked.Methods<EntryAttribute>().ToLookup(static found => found.Mark.Group,
            static found => (found.Mark.order, found.Method.CreateDelegate<Func<Entry>>()));

    readonly int order = order;

    protected abstract Enum Group { get; }

    /// <summary>The entries of a group that are there now, in their order.</summary>
    protected static T[] Of<T>(Enum group) where T : Entry =>
    [
        .. from entry in all[@group]
        let made = (T)entry.Make()
        where made != null
        orderby entry.Order, (made as PlaceCard)?.Left?.Invoke()
        select made,
    ];
}

/// <summary>Puts a <see cref="PlaceTab"/> at the foot of a place.</summary>
public sealed class TabAttribute(Place place, int order) : EntryAttribute(order)
{
    protected override Enum Group => place;

    public static PlaceTab[] Of(Place place) => Of<PlaceTab>(place);
}

/// <summary>Puts a <see cref="PlaceCard"/> on a page of cards.</summary>
public sealed class CardAttribute(Shelf shelf, int order) : EntryAttribute(order)
{
    protected override Enum Group => shelf;

    public static PlaceCard[] Of(Shelf shelf) => Of<PlaceCard>(shelf);
}
