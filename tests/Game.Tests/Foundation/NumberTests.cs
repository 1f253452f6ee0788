/*
 * Checks the helpers for numbers, bits, angles and lists, then the Heap and the Node tree. Nothing
 * here needs a running game: each test builds its values, calls the helpers and compares the
 * results, mostly in tables of label, expected and actual value.
 */
using Torvane.Torm.Utilitys;
using Torvane.Torm.Utilitys.Data;

namespace Torvane.Tests;

public class NumberTests
{
    [Fact]
    public void RulesOnNumbers()
    {
        // Digits count from the right starting at 0 and keep the sign, so -56 gives -6. Flags fill
        // the lowest bit first: true, false, true is 1 + 4 = 5. Bit positions wrap at 32, so 33
        // sets bit 1. The signed angle range includes -180 but not 180. Progress is the segment's
        // index plus the part covered: 20 lies halfway between the totals 10 and 30, hence 1.5.
        // GetProgressInRanges takes lengths instead, and 10 + 20 = 30 is the last value inside.
        Table.Check(
            ("grow zero", -2, 0.PlusAbsolute(2)),
            ("grow down", -5f, (-3f).PlusAbsolute(2)),
            ("grow up", 5, 3.PlusAbsolute(2)),
            ("at a bound", 0, 5f.GetIndexInRangeArray([5, 10])),
            ("above a bound", 1, 5.5f.GetIndexInRangeArray([5, 10])),
            ("below all", -1, (-1f).GetIndexInRangeArray([5, 10])),
            ("beyond all", -1, 11f.GetIndexInRangeArray([5, 10])),
            ("digit", 1, 1234.GetValueAt(3)),
            ("no digit", 0, 1234ul.GetValueAt(4)),
            ("negative digit", -6, (-56).GetValueAt(0)),
            ("flags", 5, new[] { true, false, true }.ToBits()),
            ("flags back", new[] { true, false, true }, 5.ToBoolArrayFromBits()),
            ("no flag", new[] { false }, 0.ToBoolArrayFromBits()),
            ("layer", 8, (1 << 8).ToLayer()),
            ("in a mask", true, (1 << 8).Contains(8)),
            ("bit 33 is bit 1", 2, 0.SetBitTo1(33)),
            ("bit cleared", 4, 6.SetBitTo0(1)),
            ("angle", 170f, Utilities.AngleNormalize(-190, Utilities.NORMALIZE_TYPE.ANGLE_N180_180)),
            ("half a turn", -180f, Utilities.AngleNormalize(180, Utilities.NORMALIZE_TYPE.ANGLE_N180_180)),
            ("whole turn", 0f, Utilities.AngleNormalize(-360, Utilities.NORMALIZE_TYPE.ANGLE_0_360)),
            ("segment start", 0f, WKUtils.GetProgressInTotals([10, 30], 10)),
            ("in a segment", 1.5f, WKUtils.GetProgressInTotals([10, 30], 20)),
            ("segment end", 1f, WKUtils.GetProgressInRanges([10, 20], 30)),
            ("beyond the segments", -1f, WKUtils.GetProgressInRanges([10, 20], 31)),
            ("length index", 1, WKUtils.GetIndexInLengths([2, 3], 2)));
    }

    [Fact]
    public void ListsChange()
    {
        var numbers = new List<int> { 1 };
        // The bounds are given in both orders, yet together the calls leave a single run of 3, 4,
        // 5 after the 1.
        numbers.AddSequenceIncl(5, 3);
        numbers.AddSequenceIncl(3, 5);
        var merged = new Dictionary<string, int> { ["a"] = 0, ["b"] = 2 };
        merged.Merge(new() { ["a"] = 1 });
        var sorted = new List<int> { 5, 1, 4, 2, 3 };
        ListUtils.SortAndCut(sorted, 3);
        // The first row appends the 9 that the second finds and the third lists, so their order
        // matters. MoveSection takes the destination, counted before the move, then the start and
        // the length: (4, 1, 2) lifts "bc" and puts it in front of "e".
        Table.Check(
            ("added", true, numbers.AddDistinct(9)),
            ("there already", false, numbers.AddDistinct(9)),
            ("sequence", new[] { 1, 3, 4, 5, 9 }, numbers),
            ("merged", new[] { 1, 2 }, merged.Values),
            ("sorted and cut", new[] { 1, 2, 3 }, sorted),
            ("section to the end", "cdeab", string.Concat("abcde".MoveSection(5, 0, 2))),
            ("section forward", "bacde", string.Concat("abcde".MoveSection(2, 0, 1))),
            ("section between", "adbce", string.Concat("abcde".MoveSection(4, 1, 2))));
    }

    [Fact]
    public void AHeapGivesItsTopFirst()
    {
        var heap = new Heap();
        foreach (var number in new[] { 3, 9, 5, 7, 1 })
            heap.Push(number);
        heap.Remove(1);
        heap.Push(8);
        var largest = heap.Pop();
        // Changing the type must reorder what the heap already holds, otherwise the remaining
        // numbers would not come out in rising order.
        heap.Type = Heap.TYPE.MIN;
        var rest = new List<int>();
        while (heap.Length > 0)
            rest.Add(heap.Pop());

        Assert.Equal(9, largest);
        Assert.Equal(rest.Order(), rest);
        // An empty heap answers -1 instead of throwing.
        Assert.Equal(-1, heap.Pop());
        // 9 is already above both 3 and 5, so the given order is a valid heap and is printed
        // unchanged.
        Assert.Equal("HEAP: {9, 3, 5}", new Heap([9, 3, 5]).ToString());
    }

    [Fact]
    public void ATreeTellsItsDepth()
    {
        var (root, a, b) = (new Node<string> { Data = "root" }, new Node<string> { Data = "a" }, new Node<string> { Data = "b" });
        Assert.Null(root.Children);
        root.InsertChildNode(a);
        root.InsertChildNode(b);
        a.InsertChildNode(new() { Data = "a1" });

        var (level, walk) = (0, "");
        // The level goes up on the way down and is restored on the way back, so the caller's
        // variable ends at 0. In the expected text, "a12" is node a1 at level 2.
        root.Traverse(node => walk += $"{node.Data}{level} ", ref level);
        Assert.Equal("root0 a1 a12 b1 ", walk);
        Assert.Equal(0, level);
    }
}
