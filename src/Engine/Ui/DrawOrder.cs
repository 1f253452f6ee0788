/*
 * Finds the outermost level at which two drawables part and compares them there. Compare lists the
 * groups around each, drops the outer ones they share, and sets the remaining pair against each
 * other by layer, then order, then InTree. Both lists are static scratch space, emptied before
 * Compare returns, so calls must not overlap on two threads.
 */
namespace Torvane.Engine;

/// <summary>Which of two things lies on top, by the rule that the renderer draws by: sorting layer, order, place in the tree, groups as one thing.</summary>
static class DrawOrder
{
    static readonly List<Drawable> first = [], second = [];

    /// <summary>Above 0 where <paramref name="a"/> covers <paramref name="b"/>.</summary>
    public static int Compare(Drawable a, Drawable b)
    {
        if (a is null || b is null)
            return a is null ? b is null ? 0 : -1 : 1;
        Groups(a, first);
        Groups(b, second);
        // The lists run outwards, so the walk starts at their ends. A sprite of order 100 in a
        // group of order 5 lies below an ungrouped one of order 6, because the group stands for
        // it.
        int i = first.Count - 1, j = second.Count - 1;
        while (i > 0 && j > 0 && ReferenceEquals(first[i], second[j]))
        {
            i--;
            j--;
        }
        var (x, y) = (first[i], second[j]);
        first.Clear();
        second.Clear();
        // Also true for a group and something drawn in it: the group's own list ends there.
        if (ReferenceEquals(x, y))
            return 0;
        var order = x.SortingLayer.CompareTo(y.SortingLayer);
        if (order == 0)
            order = x.Order.CompareTo(y.Order);
        return order != 0 ? order : InTree(x, y);
    }

    /// <summary>The thing itself and the groups that it is drawn in, outwards.</summary>
    static void Groups(Drawable thing, List<Drawable> into)
    {
        into.Add(thing);
        // A group begins at its parent; anything else can belong to a group on its own object.
        var at = thing is SortingGroup ? thing.Transform.Parent : thing.Transform;
        for (; at is not null; at = at.Parent)
            if (at.Host.Get<SortingGroup>() is { Running: true } group && group.Takes(thing) && !ReferenceEquals(group, thing))
                into.Add(group);
    }

    static int InTree(Drawable a, Drawable b)
    {
        var (x, y) = (a.Transform, b.Transform);
        if (ReferenceEquals(x, y))
        {
            foreach (var component in x.Host.Components)
                if (ReferenceEquals(component, a) || ReferenceEquals(component, b))
                    return ReferenceEquals(component, a) ? -1 : 1;
        }
        int up = Depth(x), over = Depth(y);
        var deeper = up.CompareTo(over);
        for (; up > over; up--)
            x = x.Parent;
        for (; over > up; over--)
            y = y.Parent;
        // They met, so one is the other's ancestor, and the deeper one covers it.
        if (ReferenceEquals(x, y))
            return deeper;
        while (!ReferenceEquals(x.Parent, y.Parent))
            (x, y) = (x.Parent, y.Parent);
        return x.SiblingIndex.CompareTo(y.SiblingIndex);
    }

    static int Depth(Transform at)
    {
        var depth = 0;
        for (; at is not null; at = at.Parent)
            depth++;
        return depth;
    }
}
