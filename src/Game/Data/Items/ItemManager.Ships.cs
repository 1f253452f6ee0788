namespace Torvane;

// Ships, drones and super wings that the player owns, how strong they are, and the stones that evolve them.
public partial class ItemManager
{
    const int SkinsOfAShip = 7;

    /// <summary>How many drones there are.</summary>
    public const int TOTAL_MINISHIPS = 10;

    /// <summary>For each ship, the stones of its three evolutions.</summary>
    public static readonly int[] stone_require =
    [
        80, 120, 200, 40, 60, 100, 40, 60, 100, 60, 90, 150, 60, 90, 150, 80, 120, 200, 100, 150, 250, 120, 180, 300, 160, 240,
        400, 200, 300, 500, 200, 300, 500, 200, 300, 500, 200, 300, 500, 200, 300, 500, 250, 350, 600, 200, 300, 500, 200, 300,
        500, 200, 300, 500, 200, 300, 500, 200, 300, 500,
    ];

    /// <summary>For each boss of the campaign, the kind of stone that he gives.</summary>
    public static readonly int[] typeStoneBoss =
    [
        1, 2, 3, 4, 1, 2, 3, 4, 5, 1, 2, 3, 4, 5, 6, 1, 2, 3, 4, 5, 6, 7, 5, 6, 7, 8, 9, 6, 7, 8, 9, 10, 7, 8, 9, 10, 8, 9, 10,
        10, 10, 10, 10, 10, 10, 8, 9, 10, 8, 9, 10,
    ];

    /// <summary>The power of each skin on each ship, as [skin - 1][ship - 1].</summary>
    public static readonly int[][] upgradeSkin = [.. Enumerable.Range(0, SkinsOfAShip).Select(_ => new int[Ships])];

    public static int GetMiniShip(int miniShip) => DecodeData.Get(Stored.KeyOf(GAMESTATE.MINI_SHIP, miniShip));

    public static void SetMiniShip(int miniShip) => DecodeData.Set(GAMESTATE.MINI_SHIP + miniShip, 1);

    public static int GetPowerMiniShip(int miniShip) => DecodeData.Get(GAMESTATE.POWER_MINI_SHIP + miniShip);

    /// <summary>0 raises the power by one, anything else is the power.</summary>
    public static void SetPowerMiniShip(int miniShip, int value) =>
        DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + miniShip, value == 0 ? GetPowerMiniShip(miniShip) + 1 : value);

    /// <summary>1 raises the power by one, anything else is the power.</summary>
    public static void SetPowerSkinShip(int ship, int skin, int power)
    {
        var key = $"{GAMESTATE.POWER_SKIN_SHIP}{ship}{skin}";
        DecodeData.Set(key, power == 1 ? DecodeData.Get(key) + 1 : power);
    }

    public static void UpdatePowerSkin()
    {
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
            for (var skin = 1; skin <= SkinsOfAShip; skin++)
                upgradeSkin[skin - 1][ship - 1] = DecodeData.Get($"{GAMESTATE.POWER_SKIN_SHIP}{ship}{skin}");
    }

    public static int GetSuperWing(int indexWing) => DecodeData.Get(GAMESTATE.SUPER_WING + indexWing);

    public static void SetSuperWing(int indexWing, int value, ItemSource source, string bindingToken)
    {
        DecodeData.Set(GAMESTATE.SUPER_WING + indexWing, value);
        if (value != 0 && source != ItemSource.Compensation)
            UpdateProfileBehaviour.OnObtainWing(indexWing, value, source, bindingToken);
    }

    public static int GetSuperWingUsing() => DecodeData.Get(GAMESTATE.SUPER_WING_USING);

    /// <summary>It is owned, and the ship that flies wears it, or it is on trial.</summary>
    public static bool IsSuperWingOn(int wing) => wingTryNow == wing || GetSuperWing(wing) == 1 && Player.Instance.Wing == wing;

    public static void SetSuperWingUsing(int value) => DecodeData.Set(GAMESTATE.SUPER_WING_USING, value);

    public static int GetSuperWingStar(int wing) => DecodeData.Get(GAMESTATE.SUPER_WING_STAR + wing);

    /// <summary>1 adds a star, unless it compensates the player; anything else is the number of stars.</summary>
    public static void SetSuperWingStar(int wing, int value, ItemSource source, string bindingToken)
    {
        if (source == ItemSource.Compensation || value != 1)
        {
            DecodeData.Set(GAMESTATE.SUPER_WING_STAR + wing, value);
            return;
        }
        Stored.AddCode(GAMESTATE.SUPER_WING_STAR + wing, 1);
        UpdateProfileBehaviour.OnUpgradeWing(wing, 1, source, bindingToken);
    }

    public static int GetSuperWingEquip(int shipIndex) => OwnedWing(GAMESTATE.SUPER_WING_SHIP_EQUIP + shipIndex);

    public static void SetSuperWingEquip(int shipIndex, int wingIndex) => WKEncryptedData.SetInt(GAMESTATE.SUPER_WING_SHIP_EQUIP + shipIndex, wingIndex);

    public static int GetSuperWingEquipPvP(int shipIndex) => OwnedWing(GAMESTATE.SUPER_WING_SHIP_EQUIP_PVP + shipIndex);

    public static void SetSuperWingEquipPvP(int shipIndex, int wingIndex) =>
        WKEncryptedData.SetInt(GAMESTATE.SUPER_WING_SHIP_EQUIP_PVP + shipIndex, wingIndex);

    public static int GetEvolveStone(int ship) => DecodeData.Get(StoneKey(ship));

    public static void SetEvolveStone(int ship, int value, string bindingToken, TransactionSource sourceTrans)
    {
        if (value > 0)
            SetStoneEarnedToday(value);
        Stored.AddCode(StoneKey(ship), value);
        if (value > 0 && CheckMiniEvent(MiniEvent.INFINITY_STONE))
            SetMiniEventStone(ship, value);
        UpdateProfileBehaviour.OnAddEvolveStone(ship, value, bindingToken, sourceTrans);
        SyncGameManager.SaveBatchData(true, false, SendSaveReason.SetStone);
    }

    public static int GetShipUnlockEvolve(int ship) => DecodeData.Get(GAMESTATE.SHIP_UNLOCK_EVOLVE + ship);

    public static void SetShipUnlockEvolve(int ship, int value)
    {
        DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + ship, value);
        SyncGameManager.SaveBatchData(true, false, SendSaveReason.UnlockEvolve);
    }

    public static int GetDroneUnlockEvolve(int drone) => DecodeData.Get(GAMESTATE.DRONE_UNLOCK_EVOLVE + drone);

    public static void SetDroneUnlockEvolve(int drone, int value) => DecodeData.Set(GAMESTATE.DRONE_UNLOCK_EVOLVE + drone, value);

    public static int GetMiniEventStone(int typeStone) => DecodeData.Get(GAMESTATE.MSTONE_COLLECT + GAMESTATE.nameMiniEvent + typeStone);

    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetMiniEventStone(int typeStone, int value) =>
        Stored.AddOrClearCode(GAMESTATE.MSTONE_COLLECT + GAMESTATE.nameMiniEvent + typeStone, value);

    /// <summary>A mini event of this kind is running.</summary>
    public static bool CheckMiniEvent(MiniEvent miniEvent) =>
        GAMESTATE.miniEventInfor != null && GAMESTATE.miniEventInfor.Exists(entry => entry.enable && entry.type == miniEvent);

    /// <summary>The best of the first ten drones that the player owns, or 0.</summary>
    public static int GetBestMiniShip()
    {
        var drone = TOTAL_MINISHIPS;
        while (drone > 0 && GetMiniShip(drone) <= 0)
            drone--;
        return drone;
    }

    /// <summary>An owned drone, counted from 0; 0 without any.</summary>
    public static int GetRandomDroneIndex()
    {
        var owned = Enumerable.Range(0, SyncDataUtil.MAX_DRONE).Where(index => GetMiniShip(index + 1) == 1).ToList();
        return owned.Count == 0 ? 0 : owned[Rand.Range(0, owned.Count)];
    }

    /// <summary>How many wings the player owns; the first is everybody's.</summary>
    public static int GetMaxWing() => 1 + Enumerable.Range(2, SyncDataUtil.MAX_WING - 1).Count(wing => GetSuperWing(wing) == 1);

    public static int GetEvolveRank() => Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Select(GetShipUnlockEvolve).Where(level => level is >= 1 and <= 3).Sum();

    /// <summary>The best of the first ten ships that the player owns; the first three are everybody's.</summary>
    public static int GetSpaceshipMax()
    {
        var ship = 10;
        while (ship > 3 && !OwnsShip(ship))
            ship--;
        Log.Info("Ship Max:" + ship);
        return ship;
    }

    public static bool OwnsShip(int ship) => DecodeData.Get(UpgradeWP.GetSpaceShipPrefsNew(ship)) == 1;

    /// <summary>The same for a ship that is counted from 0.</summary>
    public static bool GetSpaceshipUnlock(int shipIndex) => OwnsShip(shipIndex + 1);

    /// <summary>Takes over powers and limits that were stored in an older way.</summary>
    public static void ConvertNewUpgrade()
    {
        for (var ship = 1; ship <= 10; ship++)
        {
            TakeOver(GAMESTATE.POWER_UP_SHIP + ship, GAMESTATE.POWER_UP_SHIP2 + ship, old => Math.Min(SyncDataUtil.POWER, 2 * old));
            TakeOver(GAMESTATE.LIMIT_POWER + ship, GAMESTATE.LIMIT_POWER2 + ship, old => Math.Min(SyncDataUtil.LIMIT_POWER, old + 2));
        }
        Stored.Once("ConvertNewUpgradeNew", () =>
        {
            for (var ship = 1; ship <= 10; ship++)
                if (GetShipUnlockEvolve(ship) == 1)
                    DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + ship, 2);
        });
    }

    static void TakeOver(string oldKey, string newKey, Func<int, int> convert)
    {
        var old = DecodeData.Get(oldKey);
        if (old != 0 && DecodeData.Get(newKey) == 0)
            DecodeData.Set(newKey, convert(old));
    }

    /// <summary>Ships above the tenth share its stones.</summary>
    static string StoneKey(int ship) => GAMESTATE.EVOLVE_STONE + Math.Min(ship, 10);

    static int OwnedWing(string key)
    {
        var wing = WKEncryptedData.GetInt(key);
        return GetSuperWing(wing + 1) > 0 ? wing : 0;
    }
}
