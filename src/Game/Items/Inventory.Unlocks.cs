namespace Torvane;

// What enough pieces unlock.
public static partial class Inventory
{
    /// <summary>The pieces that each item of a rank asks for.</summary>
    public static int[] requireValueS = [.. Enumerable.Repeat(100, 30)], requireValueA = [.. Enumerable.Repeat(60, 30)], requireValueB = [.. Enumerable.Repeat(30, 30)];

    /// <summary>The pieces that each level of an expert item asks for.</summary>
    public static int[] requireExpertItem = [0, 10, 20, 40];

    public static bool CheckUnlockItem(int rank, int item, int expertItem) => false;
    public static void SetUnlock(int rank, int item, int expertItem, ItemSource source, string bindingToken) { }
}
