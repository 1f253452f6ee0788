using System.Text.Json;

namespace Torvane;

/// <summary>What a battle is flown with: the boosters that came along, and how ships, drones and the wing are fitted out.</summary>
sealed class Loadout
{
    const string Saved = "SaveLoadout";

    static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    /// <summary>The player's own, while the battle lends him something.</summary>
    static Loadout own;

    public bool powerUp, superPower, life, bomb, shield, support;
    public int bombKind, shieldKind, supportKind;
    public float fuel;

    /// <summary>Who of the pilots had the energy for the battle.</summary>
    public bool captain, coPilot1, coPilot2;

    public int[] skins, droneSkins, evolved;
    public int wing;

    public static Loadout Now => new()
    {
        powerUp = ItemManager.powerUp, superPower = ItemManager.superPower, life = ItemManager.life,
        bomb = ItemManager.activeBoom, shield = ItemManager.activeInvi, support = ItemManager.activeSupport,
        bombKind = ItemManager.typeActiveBomb, shieldKind = ItemManager.typeActiveInvi, supportKind = ItemManager.typeActiveSupport,
        fuel = GameManager.hasInstance ? GameManager.Instance.timeFuel : ItemManager.maxTimeFuel,
        captain = ItemManager.isActivePilot, coPilot1 = ItemManager.isActiveCoPilot1, coPilot2 = ItemManager.isActiveCoPilot2,
        skins = [.. Enumerable.Range(1, GameManager.ShipCount).Select(ItemManager.GetSpaceshipSkinIndex)],
        droneSkins = [.. ItemManager.indexSkinDrone], evolved = [.. ItemManager.evolveLevel], wing = ItemManager.indexSuperWing,
    };

    /// <summary>
    /// For <see cref="BattleMode.Outfit"/>: whatever is put on after this belongs to the battle. However the player leaves that, he has his own again.
    /// Nothing of it is stored, so he also has it after the program was killed.
    /// </summary>
    public static void Lend() => own ??= Now;

    public static void GiveBack()
    {
        own?.Wear();
        own = null;
    }

    /// <summary>Keeps the boosters and the pilots for a run that will be continued.</summary>
    public void Save() => WKEncryptedData.SetString(Saved, JsonSerializer.Serialize(this, withFields));

    /// <summary>The boosters of the run that was left come along again, beside those that were chosen now.</summary>
    public static void TakeSaved()
    {
        var saved = Stored.Read<Loadout>(Saved) ?? new()
        {
            // As runs were kept before.
            bomb = WKEncryptedData.GetInt("ActiveItemBoom") == 1,
            shield = WKEncryptedData.GetInt("ActiveItemInvi") == 1, life = WKEncryptedData.GetInt("ActiveLife") == 1,
        };
        ItemManager.powerUp |= saved.powerUp;
        ItemManager.superPower |= saved.superPower;
        ItemManager.life |= saved.life;
        if (saved.bomb && !ItemManager.activeBoom)
            (ItemManager.activeBoom, ItemManager.typeActiveBomb) = (true, saved.bombKind);
        if (saved.shield && !ItemManager.activeInvi)
            (ItemManager.activeInvi, ItemManager.typeActiveInvi) = (true, saved.shieldKind);
        if (saved.support && !ItemManager.activeSupport)
            (ItemManager.activeSupport, ItemManager.typeActiveSupport) = (true, saved.supportKind);
        ItemManager.maxTimeFuel += saved.fuel;
        // Going on costs nothing: the pilots who have paid for the run fly on with it.
        (ItemManager.isActivePilot, ItemManager.isActiveCoPilot1, ItemManager.isActiveCoPilot2) = (saved.captain, saved.coPilot1, saved.coPilot2);
        PilotManager.ResetPilotIndex();
        if (saved.captain)
            PilotManager.ApplyPilotIndex();
    }

    void Wear()
    {
        for (var ship = 0; ship < skins.Length; ship++)
            ItemManager.SetSpaceshipSkinIndex(ship + 1, skins[ship]);
        droneSkins.CopyTo(ItemManager.indexSkinDrone, 0);
        evolved.CopyTo(ItemManager.evolveLevel, 0);
        ItemManager.indexSuperWing = wing;
    }
}
