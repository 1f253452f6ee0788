namespace Torvane;

/// <summary>The player's expert items.</summary>
[StandIn]
public static partial class Inventory
{
    public static List<ItemExpert> listItem = [];

    public static void LoadDataInventory() { }
    public static string LoadData() => "";
    public static void SaveData() { }
    public static void ForceSaveData(List<ItemExpert> items) { }
    public static void AddItem(ItemExpert newItem, ItemSource source, bool hack) { }
    public static void EditItem(int itemReplace, ItemExpert item, bool saveData) { }
    public static void RenewItem() { }
    public static ItemExpert GetItemExpertById(ExpertItemId id) => null;

    /// <summary>The rarity of an item that the player owns, else -1.</summary>
    public static int GetTypeItemOwned(ExpertItemId id) => -1;

    /// <summary>The rarity of what is fitted there, -1 for nothing.</summary>
    public static int GetTypeItemUsing(int ship, int slot) => -1;

    /// <summary>What is fitted there, 0 for nothing.</summary>
    public static int GetIDItemUsing(int ship, int slot) => 0;

    public static int GetTotalDamageShip(int ship) => 0;
    public static void UpdateItemUsingByShip(int ship) { }
    public static bool IsUsingNewExpertItem(ExpertItemId id) => false;
    public static float GetValueNewExpertItem(ExpertItemId id) => 0;
}
