/*
 * Keeps the list of touching pairs and tells both objects of each change. A step takes the ways of
 * all colliders on meeting layers, collects new pairs as entries, sorts them, and only then calls
 * components, so finding is done before any callback runs. Callbacks may switch colliders off in
 * the midst of it; Ending, Telling and Over on each contact keep the order of messages whole, and
 * ended contacts stay listed until the step's close.
 */
namespace Torvane.Engine;

/// <summary>
/// Who begins, goes on and ceases to touch whom. In one step the exits come first, then the stays, then the enters
/// in the order in which they happened on the way; of each pair the older side hears first.
/// </summary>
public static partial class Physics
{
    readonly record struct Entry(float Time, Collider Older, Collider Younger);

    static readonly List<Contact> contacts = [];
    static readonly Stack<Contact> spare = [];
    static readonly List<Entry> entries = [];
    static readonly Action<Collider, Collider> compare = Compare;

    internal static void Step()
    {
        // Comes before the groups go, so that newcomers have a start for their way and are no
        // longer fresh when entries are checked.
        Settle();
        for (var layer = 0; layer < Layers.Count; layer++)
            if (Layers.Meeting(layer) != 0)
                groups[layer].Go();
        // Starting b at a takes each pair of layers once, a layer with itself included.
        for (var a = 0; a < Layers.Count; a++)
            for (var b = a; b < Layers.Count; b++)
                if (Layers.DoMeet(a, b))
                    ColliderGroup.Compare(groups[a], groups[b], compare);
        // The serials settle equal times, so the order doesn't depend on layers or places in a
        // group.
        entries.Sort(static (a, b) =>
        {
            var order = a.Time.CompareTo(b.Time);
            if (order == 0)
                order = a.Older.serial.CompareTo(b.Older.serial);
            return order != 0 ? order : a.Younger.serial.CompareTo(b.Younger.serial);
        });

        // Contacts that end, here or between steps, are only marked Over and not taken out, so
        // these indexes hold whatever the callbacks do.
        var before = contacts.Count;
        for (var i = 0; i < before; i++)
            if (!contacts[i].Over && !Lasts(contacts[i]))
                End(contacts[i]);
        for (var i = 0; i < before; i++)
            if (!contacts[i].Over)
                Tell(contacts[i], Hooks.ContactStay);
        foreach (var entry in entries)
            Enter(entry);
        entries.Clear();
        DropEnded();
    }

    /// <summary>
    /// Pairs that touch already are left to Lasts; without that check they would enter again at
    /// each step.
    /// </summary>
    static void Compare(Collider a, Collider b)
    {
        if (ReferenceEquals(a.Host, b.Host) || a.Touches(b) || !SweptShape.Meet(a.swept, b.swept, out var time))
            return;
        entries.Add(a.serial < b.serial ? new(time, a, b) : new(time, b, a));
    }

    /// <summary>
    /// Looks at where both stand at the end of their ways, not along them. A pair that met only in
    /// passing thus enters in one step and exits in the next.
    /// </summary>
    static bool Lasts(Contact contact)
    {
        var (a, b) = (contact.Older, contact.Younger);
        return Layers.DoMeet(a.Host.Layer, b.Host.Layer) && Shape.Overlap(a.swept.Now, b.swept.Now);
    }

    static void Enter(Entry entry)
    {
        var (_, older, younger) = entry;
        // An earlier contact of this step may have switched one off, and even shown it again elsewhere.
        if (older.group is null || younger.group is null || older.fresh || younger.fresh)
            return;
        if (!spare.TryPop(out var contact))
            contact = new();
        contact.Older = older;
        contact.Younger = younger;
        // Listed on both colliders before anyone is told, so that hiding one in a callback finds
        // this contact and ends it.
        contacts.Add(contact);
        older.contacts.Add(contact);
        younger.contacts.Add(contact);
        Tell(contact, Hooks.ContactEnter);
    }

    /// <summary>
    /// If OnContactEnter hides its own collider, Ending is set and the call returns; the other side
    /// still hears the enter, then Tell calls back here and the exit follows.
    /// </summary>
    static void End(Contact contact)
    {
        contact.Ending = true;
        if (contact.Telling || contact.Over)
            return;
        // Set before the exit is told, since Tell ends by calling this method again, which must
        // then do nothing.
        contact.Over = true;
        contact.Older.contacts.Remove(contact);
        contact.Younger.contacts.Remove(contact);
        if (!Scenes.Unloading)
            Tell(contact, Hooks.ContactExit);
    }

    static void Tell(Contact contact, Hooks hook)
    {
        contact.Telling = true;
        Tell(contact.Older.Host, contact.Younger, hook);
        Tell(contact.Younger.Host, contact.Older, hook);
        contact.Telling = false;
        if (contact.Ending)
            End(contact);
    }

    static void Tell(SceneObject side, Collider other, Hooks hook)
    {
        // Counts by index because a callback may add components, which would break a foreach.
        for (var i = 0; i < side.components.Count; i++)
        {
            var component = side.components[i];
            if (!component.type.Has(hook) || !component.begun || component.IsDestroyed)
                continue;
            try
            {
                switch (hook)
                {
                    case Hooks.ContactEnter: component.OnContactEnter(other); break;
                    case Hooks.ContactStay: component.OnContactStay(other); break;
                    default: component.OnContactExit(other); break;
                }
            }
            catch (Exception exception)
            {
                Log.Error(exception, component.ToString());
            }
        }
    }

    /// <summary>Clears the list of the contacts that are over, and keeps them for new ones.</summary>
    static void DropEnded()
    {
        // Moves the kept ones forward in their order. The others lose their colliders and marks
        // before they go to the spares, as Enter sets only the two sides.
        var kept = 0;
        for (var i = 0; i < contacts.Count; i++)
        {
            var contact = contacts[i];
            if (!contact.Over)
            {
                contacts[kept++] = contact;
                continue;
            }
            contact.Older = contact.Younger = null;
            contact.Ending = contact.Over = false;
            spare.Push(contact);
        }
        contacts.RemoveRange(kept, contacts.Count - kept);
    }
}
