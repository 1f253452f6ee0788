using System.Text.Json;

namespace Torvane;

/// <summary>
/// Sets of equipment to change between. The one in use follows
/// whatever the player changes, unless he has switched that
/// off. How the list of them looks stands in its other file.
/// </summary>
public partial class UIPresets : SingletonPopup<UIPresets>
{
    public const int FirstLevel = 50;

    const string Key = "presets";

    internal const int MostPresets = 100;

    /// <summary>At least as many as the player owns, once they are loaded.</summary>
    public static List<Preset> presets = [];

    /// <summary>The one in use, from 0.</summary>
    public static int selectedPreset
    {
        get => Math.Clamp(WKEncryptedData.GetInt("SelectedPreset"), 0, ownedPresets - 1);
        set => WKEncryptedData.SetInt("SelectedPreset", value);
    }

    public static int ownedPresets
    {
        get => Math.Clamp(WKEncryptedData.GetInt("OwnedPresets", SyncDataUtil.MIN_PRESETS), 1, MostPresets);
        set => WKEncryptedData.SetInt("OwnedPresets", value);
    }

    public static bool isAutoSave
    {
        get => WKEncryptedData.GetBool("PresetAutoSave", true);
        set => WKEncryptedData.SetBool("PresetAutoSave", value);
    }

    /// <summary>The slots that are had only once: for a rank in duels, and for crystals.</summary>
    public static int hasPlatPres
    {
        get => WKEncryptedData.GetInt("HasBoughtPlatinumPreset");
        set => WKEncryptedData.SetInt("HasBoughtPlatinumPreset", value);
    }

    public static int hasCrysPres
    {
        get => WKEncryptedData.GetInt("HasBoughtCrystalPreset");
        set => WKEncryptedData.SetInt("HasBoughtCrystalPreset", value);
    }

    /// <summary>Reads the stored ones. Those that are missing are what the player wears now.</summary>
    public static void LoadPresets()
    {
        var text = WKEncryptedData.GetString(Key);
        try
        {
            presets = text == "" ? [] : JsonSerializer.Deserialize<List<Preset>>(text, WKExtensionMethods.WithFields) ?? [];
        }
        catch (JsonException failure)
        {
            Log.Error(failure, "Reading the sets of equipment");
            WKEncryptedData.SetString(Key + "Unread", text);
            presets = [];
        }
        presets.RemoveAll(static preset => preset == null);
        FixPresets(presets);
        AddMissingPresets();
    }

    public static void SavePresets() => WKEncryptedData.SetString(Key, JsonSerializer.Serialize(presets, WKExtensionMethods.WithFields));

    /// <summary>Older ones know fewer ships.</summary>
    public static void FixPresets(List<Preset> presets)
    {
        foreach (var preset in presets.Where(static preset => !(preset.ships?.Length >= SyncDataUtil.MAX_SHIP)))
            preset.ships = [.. preset.ships ?? [], .. FetchCurrentShips()[(preset.ships?.Length ?? 0)..]];
    }

    public static void AddMissingPresets()
    {
        while (presets.Count < ownedPresets)
            presets.Add(FetchPreset(NameOf(presets.Count)));
    }

    /// <summary>What the player wears now.</summary>
    public static Preset FetchPreset(string name) => new()
    {
        name = name, wing = ItemManager.GetSuperWingUsing(), pWing = ItemManager.GetWingUsePvP(),
        pilot = [PilotManager.GetPilotUsing(), PilotManager.GetCoPilotUsing(1), PilotManager.GetCoPilotUsing(2)], ships = FetchCurrentShips(),
    };

    public static ShipPreset[] FetchCurrentShips()
    {
        var ships = new ShipPreset[SyncDataUtil.MAX_SHIP];
        for (var ship = 1; ship <= ships.Length; ship++)
            ships[ship - 1] = new()
            {
                skin = ItemManager.GetSkinActive(ship), pSkin = ItemManager.GetSkinUsePvP(ship), wing = ItemManager.GetSuperWingEquip(ship),
                pWing = ItemManager.GetSuperWingEquipPvP(ship), merge = ItemManager.GetShipUsePvP(ship),
                expert = [ExpertRank.Fitted(ship, 1)?.id ?? ShipPreset.Empty, ExpertRank.Fitted(ship, 2)?.id ?? ShipPreset.Empty],
            };
        return ships;
    }

    /// <summary>Keeps what the player wears now in the set in use.</summary>
    public static void SaveCurrentPreset()
    {
        LoadPresets();
        presets[selectedPreset] = FetchPreset(presets[selectedPreset].name);
        SavePresets();
    }

    /// <summary>Keeps what a screen that closes has changed. Who has no sets yet needs none.</summary>
    public static void TryAutoSave()
    {
        if (isAutoSave && ItemManager.PlayerLevel >= FirstLevel)
            SaveCurrentPreset();
    }

    /// <summary>Puts a whole set on. What is no longer the player's is left out.</summary>
    public static void ApplyPreset(Preset preset)
    {
        ItemManager.SetSuperWingUsing(ItemManager.GetSuperWing(preset.wing) == 1 ? preset.wing : 1);
        ItemManager.indexSuperWing = ItemManager.GetSuperWingUsing();
        ItemManager.SetWingUsePvP(ItemManager.GetSuperWing(preset.pWing) == 1 ? preset.pWing : 0);
        PilotManager.SetPilotUsing(preset.pilot[0]);
        PilotManager.SetCoPilotUsing(1, preset.pilot[1]);
        PilotManager.SetCoPilotUsing(2, preset.pilot[2]);
        PilotManager.CheckPilotUsing();
        PilotManager.CheckCoPilotUsing();
        SetShips(preset.ships);
        ItemManager.UpdateSkin();
    }

    public static void SetShips(ShipPreset[] ships)
    {
        foreach (var item in Inventory.listItem)
            (item.shipUsing, item.slotUsing) = (0, 0);
        Inventory.SaveData();
        for (var ship = 1; ship <= Math.Min(ships.Length, SyncDataUtil.MAX_SHIP); ship++)
        {
            var set = ships[ship - 1];
            ItemManager.SetSkinActive(ship, OwnSkin(ship, set.skin));
            ItemManager.SetSkinUsePvP(ship, OwnSkin(ship, set.pSkin));
            ItemManager.SetShipUsePvP(ship, set.merge);
            ItemManager.SetSuperWingEquip(ship, set.wing);
            ItemManager.SetSuperWingEquipPvP(ship, set.pWing);
            for (var slot = 1; slot <= set.expert.Length; slot++)
                ExpertRank.FitAgain(ship, slot, (ExpertItemId)set.expert[slot - 1]);
        }
    }

    /// <summary>
    /// Takes a set away. Those behind it move up, and the last slot has what the player wears. He goes on with the set that he had, or with that last one if it
    /// was this; so no other set changes.
    /// </summary>
    public static void DeletePreset(int slot)
    {
        LoadPresets();
        if (slot < 0 || slot >= presets.Count)
            return;
        var selected = selectedPreset;
        presets.RemoveAt(slot);
        for (var i = slot; i < presets.Count; i++)
            if (presets[i].name == NameOf(i + 1)) // nobody has named it: it is called by its place
                presets[i].name = NameOf(i);
        AddMissingPresets();
        selectedPreset = selected == slot ? ownedPresets - 1 : selected > slot ? selected - 1 : selected;
        SavePresets();
    }

    static string NameOf(int slot) => Text("txt_preset_x", slot + 1);

    static int OwnSkin(int ship, int skin) => skin == 0 || Inventory.GetUnlockShipSkin(ship, skin) ? skin : 0;
}
