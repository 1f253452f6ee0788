using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// The player's expert items: at most one of each kind, fitted to a slot of a ship or to none. The store holds them as one text; the list follows
/// it, whoever wrote it.
/// </summary>
public static partial class Inventory
{
    const int Slots = 2;

    /// <summary>Entries that could not be read. They are written back, for a version that can.</summary>
    static readonly List<JsonNode> unread = [];

    static List<ItemExpert> items = [];
    static string itemsText = "";

    public static List<ItemExpert> listItem
    {
        get
        {
            if (itemsText != LoadData())
                LoadDataInventory();
            return items;
        }
    }

    public static string LoadData() => WKEncryptedData.GetString(GAMESTATE.EXPERT_ITEM);

    public static void LoadDataInventory()
    {
        itemsText = LoadData();
        items = [];
        unread.Clear();
        if (itemsText == "")
            return;
        try
        {
            foreach (var entry in JsonNode.Parse(itemsText).AsArray())
                Read(entry);
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or NullReferenceException)
        {
            Log.Error(failure, "Reading the expert items");
            WKEncryptedData.SetString(GAMESTATE.EXPERT_ITEM + "Unread", itemsText);
        }
        WKDebug.Log(DevId.Quessa, "DATA COUNT:" + items.Count);
    }

    public static void SaveData() => ForceSaveData(listItem);

    /// <summary>Replaces all items.</summary>
    public static void ForceSaveData(List<ItemExpert> items)
    {
        var entries = new JsonArray([.. items.Select(static item => JsonSerializer.SerializeToNode(item)),
            .. unread.Select(static entry => entry.DeepClone())]);
        var text = entries.ToJsonString();
        WKEncryptedData.SetString(GAMESTATE.EXPERT_ITEM, text);
        WKDebug.Log(DevId.Quessa, "DATA:" + text);
    }

    /// <summary>Adds an item, or puts it in the place of the one of its kind.</summary>
    /// <param name="hack">Developers' items are not reported.</param>
    public static void AddItem(ItemExpert newItem, ItemSource source, bool hack = false)
    {
        var place = listItem.FindIndex(item => item.id == newItem.id);
        if (place >= 0)
            EditItem(place, newItem, saveData: true);
        else
        {
            listItem.Add(newItem);
            SaveData();
        }
        if (!hack)
            UpdateProfileBehaviour.OnObtainExpertItem(newItem, source);
    }

    public static void EditItem(int itemReplace, ItemExpert item, bool saveData)
    {
        listItem[itemReplace] = item;
        if (saveData)
            SaveData();
        UpdateProfileBehaviour.OnEquipExpertItem(item.id, item.shipUsing, item.slotUsing);
    }

    public static ItemExpert GetItemExpertById(ExpertItemId id) => listItem.Find(item => item.id == (int)id);

    /// <summary>The rarity of an item that the player owns, else -1.</summary>
    public static int GetTypeItemOwned(ExpertItemId id) => GetItemExpertById(id)?.type ?? -1;

    /// <summary>The rarity of what is fitted there, -1 for nothing.</summary>
    public static int GetTypeItemUsing(int ship, int slot) => Fitted(ship, slot)?.type ?? -1;

    /// <summary>What is fitted there, 0 for nothing.</summary>
    public static int GetIDItemUsing(int ship, int slot) => Fitted(ship, slot)?.id ?? 0;

    /// <summary>Makes what is fitted to a ship the pair that works in battle.</summary>
    public static void UpdateItemUsingByShip(int ship)
    {
        var pair = new ExpertItem[WKExpertItemManager.MAX_EQUIP_SLOTS];
        foreach (var item in listItem)
            if (item.shipUsing == ship && item.slotUsing is 1 or Slots && WKExpertItemManager.expertItemInfoDic.ContainsKey((ExpertItemId)item.id))
                pair[item.slotUsing - 1] = new((ExpertItemId)item.id, (ExpertItemRarity)item.type);
        WKExpertItemManager.equippedExpertItems = pair;
        WKDebug.Log(DevId.Quessa, $"UpdateItemUsingByShip:{listItem.Count} {pair[0].itemId} {pair[1].itemId}");
    }

    public static bool IsUsingNewExpertItem(ExpertItemId id) => Array.Exists(WKExpertItemManager.equippedExpertItems, item => item.itemId == id);

    /// <summary>The figure of a fitted item that works by a rule of its own; 0 where it is not fitted.</summary>
    public static float GetValueNewExpertItem(ExpertItemId id)
    {
        var item = Array.Find(WKExpertItemManager.equippedExpertItems, item => item.itemId == id);
        return item.itemId == ExpertItemId.NONE ? 0 : ExpertItemInfo.Tiered(item.info.newValueExpert, item.rarity);
    }

    static ItemExpert Fitted(int ship, int slot) => ship == 0 ? null : listItem.Find(item => item.shipUsing == ship && item.slotUsing == slot);

    static void Read(JsonNode entry)
    {
        try
        {
            items.Add(new()
            {
                id = Number("id"), name = entry["name"].ToString(), type = Number("type"), shipUsing = Number("shipUsing"), slotUsing = Number("slotUsing"),
            });
        }
        catch (Exception failure) when (failure is FormatException or OverflowException or InvalidOperationException or NullReferenceException)
        {
            Log.Warn($"An expert item cannot be read: {entry?.ToJsonString()}");
            if (entry != null)
                unread.Add(entry);
        }

        int Number(string key) => int.Parse(entry[key].ToString(), System.Globalization.CultureInfo.InvariantCulture);
    }
}
