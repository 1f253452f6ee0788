namespace Torvane;

// What enough pieces unlock.
public static partial class Inventory
{
    /// <summary>The pieces that each item of a rank asks for.</summary>
    public static int[] requireValueS = [.. Enumerable.Repeat(100, 30)], requireValueA = [.. Enumerable.Repeat(60, 30)], requireValueB = [.. Enumerable.Repeat(30, 30)];

    /// <summary>The pieces that each level of an expert item asks for.</summary>
    public static int[] requireExpertItem = [0, 10, 20, 40];

    public static int GetTypeItemOwned(ExpertItemId item) => 0;
    public static bool CheckUnlockItem(int rank, int item, int expertItem) => false;
    public static void SetUnlock(int rank, int item, int expertItem, ItemSource source, string bindingToken) { }

    /// <summary>The skin is the ship's number followed by its own: "84" is skin 4 of ship 8.</summary>
    public static void SetUnlockShipSkin(string skin, int value, SkinUnlockType type, string bindingToken) => DecodeData.Set(GAMESTATE.SKIN + skin, value);
}
