/*
 * Keeps added components in one bag per class and tagged objects in one bag per tag, so that
 * First, All and Tell visit just the bags that matter. Matching picks the classes that fit a T,
 * which may be a base class or an interface. The serial given in Add puts results from several
 * classes into one common order.
 */
namespace Torvane.Engine;

/// <summary>Who is active: by class and by tag. A look-up that finds nothing costs next to nothing.</summary>
static class Lookups
{
    public const int Live = 0, Physics = 1, Frame = 2, Late = 3;

    public static readonly Bag<Component> PhysicsSteps = new(Physics), Frames = new(Frame), LateFrames = new(Late);

    static readonly Dictionary<string, Bag<SceneObject>> tags = [];
    static long serial;

    public static void Add(Component component)
    {
        // Taken anew at each Add, so a component that was removed and comes back counts as the
        // youngest.
        component.serial = ++serial;
        component.type.Live.Add(component);
    }

    public static void Remove(Component component) => component.type.Live.Remove(component);

    public static void AddTag(SceneObject @object)
    {
        if (@object.Tag is null)
            return;
        if (!tags.TryGetValue(@object.Tag, out var bag))
            tags.Add(@object.Tag, bag = new(0));
        bag.Add(@object);
    }

    /// <summary>
    /// Finds the bag by the present Tag, so this must run before the tag changes.
    /// </summary>
    public static void RemoveTag(SceneObject @object)
    {
        if (@object.Tag is not null && tags.TryGetValue(@object.Tag, out var bag))
            bag.Remove(@object);
    }

    public static SceneObject ByTag(string tag) => tags.TryGetValue(tag, out var bag) ? bag.First() : null;

    public static T First<T>() where T : class
    {
        Component first = null;
        foreach (var type in Matching<T>.Types)
        {
            // The lowest serial among the bags' first entries wins: with 7 from one class and 4
            // from another, 4 is returned.
            var candidate = type.Live.First();
            if (candidate is not null && (first is null || candidate.serial < first.serial))
                first = candidate;
        }
        return first as T;
    }

    public static void All<T>(List<T> into) where T : class
    {
        var from = into.Count;
        var sources = 0;
        foreach (var type in Matching<T>.Types)
        {
            var before = into.Count;
            for (var i = 0; i < type.Live.End; i++)
                if (type.Live[i] is T found)
                    into.Add(found);
            sources += into.Count > before ? 1 : 0;
        }
        // The caller's earlier entries stay in place: if the list held 2, sorting starts at index
        // 2. One source alone keeps its bag's order.
        if (sources > 1)
            System.Runtime.InteropServices.CollectionsMarshal.AsSpan(into)[from..].Sort(BySerial<T>.Order);
    }

    public static void Tell(Hooks hook, Action<Component> call)
    {
        for (var t = 0; t < ComponentType.All.Count; t++)
        {
            var type = ComponentType.All[t];
            if (!type.Has(hook))
                continue;
            // The end is fixed before the calls. Guard.Call catches what they throw, so EndWalk is
            // still reached.
            var end = type.Live.BeginWalk();
            for (var i = 0; i < end; i++)
                if (type.Live[i] is { running: true } component)
                    Guard.Call(component, call);
            type.Live.EndWalk();
        }
    }

    static class Matching<T>
    {
        static readonly List<ComponentType> types = [];
        static int seen;

        /// <summary>The known component classes that are a T; classes met since the last look-up are added first.</summary>
        public static List<ComponentType> Types
        {
            get
            {
                // With 10 classes known and seen at 8, entries 8 and 9 are tested. This relies on
                // All growing at its end.
                for (; seen < ComponentType.All.Count; seen++)
                    if (typeof(T).IsAssignableFrom(ComponentType.All[seen].Type))
                        types.Add(ComponentType.All[seen]);
                return types;
            }
        }
    }

    static class BySerial<T>
    {
        public static readonly Comparison<T> Order = static (a, b) => ((Component)(object)a).serial.CompareTo(((Component)(object)b).serial);
    }
}
