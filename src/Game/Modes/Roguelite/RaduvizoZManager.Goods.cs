/*
 * Keeps balances, the map pass, the equipped weapon and the unlocks in the saved store, while
 * weapon levels live only in memory and are counted anew by RaduvizoZTalent.ReinvokeSpecial. A
 * change of a balance goes through Add, then the profile report, then Changed, which saves and
 * calls the listeners last, so that they read the new value. Weapon levels and stats number the
 * weapons from 1, but unlocks number them from 0.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>What the player owns in the mode.</summary>
public partial class RaduvizoZManager
{
    const string X_SHIP = "RaduvizoZ_Ship";

    public event Action OnXCoinChange, OnXSapphireChange, OnXEnergyChange, OnMapRewardIAPChange;

    /// <summary>By <see cref="WEAPON_NAME"/>. Talents make them.</summary>
    readonly int[] weaponLevels = new int[Enum.GetValues<WEAPON_NAME>().Length];

    public int XCoin => Owned(GAMESTATE.X_COIN);
    public int XSapphire => Owned(GAMESTATE.X_SAPPHIRE);
    public int XEnergy => Owned(GAMESTATE.X_ENERGY);
    public bool XMapRewardIAP => WKEncryptedData.GetInt(GAMESTATE.X_MAP_REWARD_IAP) == 1;
    /// <summary>
    /// At least 1, because a 0 would become index -1 in GetWeaponStats.
    /// </summary>
    public int EquipWeapon => Math.Max(1, Owned(GAMESTATE.X_EQUIP_WEAPON));

    /// <summary>All three add, and take where the value is below nothing.</summary>
    public void SetXCoin(int value, TransactionSource source, string token)
    {
        Add(GAMESTATE.X_COIN, value);
        UpdateProfileBehaviour.OnRavuAddXCoin(source, value, token);
        Changed(OnXCoinChange);
    }

    public void SetXSapphire(int value, TransactionSource source, string token)
    {
        Add(GAMESTATE.X_SAPPHIRE, value);
        UpdateProfileBehaviour.OnRavuAddXSapphire(source, value, token);
        Changed(OnXSapphireChange);
    }

    public void SetXEnergy(int value, TransactionSource source, string token)
    {
        Add(GAMESTATE.X_ENERGY, value);
        UpdateProfileBehaviour.OnRavuAddXEnergy(source, value, token);
        Changed(OnXEnergyChange);
    }

    /// <summary>The pass opens the second half of all map rewards.</summary>
    public void SetXMapRewardIAP(bool isOwned)
    {
        // The flag goes first, since LoadData hands it to each chapter. Listeners come last and
        // find the chapters already reloaded.
        WKEncryptedData.SetInt(GAMESTATE.X_MAP_REWARD_IAP, isOwned ? 1 : 0);
        LoadData();
        OnMapRewardIAPChange?.Invoke();
    }

    /// <summary>Each day begins with at least five.</summary>
    [Each(Torvane.Turn.Date, 6)]
    static void RefillEnergy()
    {
        // A stored season of 0 means that none has begun, so nothing is given. It only tops up: 2
        // becomes 5, while 7 stays 7.
        if (Owned(GAMESTATE.X_CURRENT_SEASON) != 0 && Instance.XEnergy < ENERGY_REGEN_MAX)
            Instance.SetXEnergy(ENERGY_REGEN_MAX - Instance.XEnergy, TransactionSource.Ravu_Reset_Daily, "");
    }

    public void SetEquipWeapon(int weapon) => DecodeData.Set(GAMESTATE.X_EQUIP_WEAPON, weapon);

    /// <summary>
    /// Entries that nothing has set are 0 and count as level 1.
    /// </summary>
    public int GetWeaponLevel(int weapon) => Math.Max(1, weaponLevels[weapon]);

    public void SetWeaponLevel(int weapon, int level) => weaponLevels[weapon] = level;

    /// <summary>What a weapon lends at its level: 0 attack, 1 effect hit, 2 speed, 3 area.</summary>
    public float GetWeaponStats(int weapon, int index) => WeaponDatas[weapon - 1].GetStats(index, GetWeaponLevel(weapon));

    public int GetShipLevel() => DecodeData.Get(X_SHIP, 1);

    public void SetWeaponUnlock(int number, bool unlock) => WKEncryptedData.SetInt(GAMESTATE.X_WEAPON_UNLOCK + number, unlock ? 1 : 0);

    public bool GetWeaponUnlock(int number) => WKEncryptedData.GetInt(GAMESTATE.X_WEAPON_UNLOCK + number) == 1;

    /// <summary>It has a part for each weapon that is unlocked.</summary>
    public ShipStatsManager.SHIP_CLASS GetShipClass()
    {
        // Searches from the top, so gaps below do not matter: with only 0 and 2 unlocked it gives
        // 2. With none unlocked it ends at 0.
        var highest = WeaponDatas.Count - 1;
        while (highest > 0 && !GetWeaponUnlock(highest))
            highest--;
        return (ShipStatsManager.SHIP_CLASS)highest;
    }

    static int Owned(string key) => Math.Max(0, DecodeData.Get(key));

    /// <summary>
    /// Stops at zero: 3 with -5 leaves 0, not -2. What sells something checks the balance
    /// beforehand, as Play and Learn do.
    /// </summary>
    static void Add(string key, int value) => DecodeData.Set(key, Math.Max(0, Owned(key) + value));

    static void Changed(Action listeners)
    {
        SyncGameManager.SaveBatchData(false, false, SendSaveReason.RavuResource);
        listeners?.Invoke();
    }
}
