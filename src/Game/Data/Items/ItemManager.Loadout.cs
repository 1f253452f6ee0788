namespace Torvane;

// What the next battle is played with: boosters, what is lent for one play, the skins in use, and how the ship is steered.
public partial class ItemManager
{
    const int Ships = GameManager.ShipCount;

    static readonly int[] skinInUse = new int[Ships];

    static bool _activeBoom, _activeInvi, _activeSupport;

    /// <summary>The boosters owned.</summary>
    public static int numPower, numSuper, numLife, numBoom, numShield, numSlowMotion;

    /// <summary>These boosters come along. <see cref="Booster"/> sets them, the battle uses them up, and whoever leaves it clears them.</summary>
    public static bool powerUp, superPower, life;

    /// <summary>The kinds of bomb, shield and support that come along, by <see cref="activeBoom"/> and its like.</summary>
    public static int typeActiveBomb, typeActiveInvi, typeActiveSupport;

    /// <summary>Seconds of slow motion that come along; set and cleared as the other boosters are.</summary>
    public static float maxTimeFuel;

    /// <summary>Seconds in one booster of slow motion.</summary>
    public static float timeSlowFuel = 60;

    /// <summary>Boosters that the endless wheel gave. They fall when the popup of rewards is closed.</summary>
    public static bool buffPower, buffSuper;

    /// <summary>The ship that begins the battle, by its number; 0 is the one in use. The preparation sets it, and each battle's end clears it.</summary>
    public static int startShip;

    /// <summary>
    /// The costume that is lent for one play. Like all that is lent: <see cref="TryNow"/> or the hangar sets it, <see cref="ClearTryNow"/> takes it back.
    /// </summary>
    public static (int Ship, int Costume) costumeTryNow;

    /// <summary>What else is lent, by its number; 0 is nothing.</summary>
    public static int skinTryNow, shipTryNow, miniShipTryNow, wingTryNow, shieldTryNow, bombTryNow;

    /// <summary>The support that is lent; -1 is none.</summary>
    public static int supportTryNow = -1;

    /// <summary>An event lends it.</summary>
    public static bool isTryNowEvent;

    /// <summary>The ship drawn for a duel in which both fly the same; -1 is none.</summary>
    public static int pvpRandomShip = -1;

    public static int[] indexSkinDrone = new int[SyncDataUtil.MAX_DRONE];
    public static int indexSuperWing;

    /// <summary>The bomb is on for the battle; its kind is <see cref="typeActiveBomb"/>.</summary>
    public static bool activeBoom
    {
        get => _activeBoom;
        set => SwitchBooster(ref _activeBoom, value);
    }

    public static bool activeInvi
    {
        get => _activeInvi;
        set => SwitchBooster(ref _activeInvi, value);
    }

    public static bool activeSupport
    {
        get => _activeSupport;
        set => SwitchBooster(ref _activeSupport, value);
    }

    /// <summary>Something is lent for this play.</summary>
    public static bool isTryNow => shipTryNow != 0 || skinTryNow != 0 || miniShipTryNow != 0;

    // Boosters owned: screens change the count and then store it with false; true loads it.
    public static void UpdateNumSlowMotion(bool get) => UpdateCount(ref numSlowMotion, "NumSlow", get);
    public static void UpdateNumShield(bool get) => UpdateCount(ref numShield, "NumShield", get);
    public static void UpdateNumBoom(bool get) => UpdateCount(ref numBoom, "NumBoom", get);
    public static void UpdateNumLife(bool get) => UpdateCount(ref numLife, "NumLife", get);
    public static void UpdateNumSuper(bool get) => UpdateCount(ref numSuper, "NumSuper", get);
    public static void UpdateNumPower(bool get) => UpdateCount(ref numPower, "NumPower", get, least: int.MinValue);

    public static void ClearBoosterSelect()
    {
        activeInvi = activeBoom = activeSupport = false;
        typeActiveInvi = typeActiveBomb = typeActiveSupport = 0;
    }

    /// <summary>Lends a loadout for one play and starts it. A bomb or shield of the basic kind leaves that booster off.</summary>
    public static void TryNow(int ship, int skin, int wing, ShipCostume costume, BombType bomb, ShieldType shield, bool isEvent)
    {
        isTryNowEvent = isEvent;
        GameManager.levelScene = 0;
        startShip = ship - 1;
        costumeTryNow = (ship, (int)costume);
        shipTryNow = ship;
        skinTryNow = skin;
        SetSpaceshipSkinIndex(ship, skin);
        wingTryNow = wing;
        bombTryNow = typeActiveBomb = (int)bomb;
        activeBoom = bomb != BombType.Basic;
        shieldTryNow = typeActiveInvi = (int)shield;
        activeInvi = shield != ShieldType.Basic;
        WaitScene.LoadScene("Loading");
    }

    /// <summary>Ends a trial: the ship is as far evolved as the player's own. The hangar then opens on what was tried, and forgets it.</summary>
    public static void EndTryNow()
    {
        if (shipTryNow != 0)
            evolveLevel[shipTryNow - 1] = GetShipUnlockEvolve(shipTryNow);
        var (ship, skin, drone) = isTryNowEvent ? default : (shipTryNow, skinTryNow, miniShipTryNow);
        ClearTryNow();
        (shipTryNow, skinTryNow, miniShipTryNow) = (ship, skin, drone);
    }

    /// <summary>Ends a loan. Boosters and the skin stay as they are.</summary>
    public static void ClearTryNow()
    {
        costumeTryNow = default;
        skinTryNow = shipTryNow = miniShipTryNow = wingTryNow = shieldTryNow = bombTryNow = 0;
        supportTryNow = -1;
        isTryNowEvent = false;
    }

    /// <summary>The skin that a ship wears in the next battle; 0 for a ship that does not exist.</summary>
    public static int GetSpaceshipSkinIndex(int ship) => ship is >= 1 and <= Ships ? skinInUse[ship - 1] : 0;

    /// <summary>For the next battle only; what the hangar chooses is stored beside it.</summary>
    public static void SetSpaceshipSkinIndex(int ship, int index)
    {
        if (ship is >= 1 and <= Ships)
            skinInUse[ship - 1] = index;
    }

    /// <summary>The skin that the player has chosen for a ship in the hangar.</summary>
    public static int GetSkinActive(int ship) => WKEncryptedData.GetInt("SkinActive" + ship);

    public static void SetSkinActive(int ship, int skin) => WKEncryptedData.SetInt("SkinActive" + ship, skin);

    public static void UpdateSkin()
    {
        for (var ship = 1; ship <= Ships; ship++)
            skinInUse[ship - 1] = GetSkinActive(ship);
    }

    public static void EnableSkinSuperLeague() => UpdateSkin();

    /// <summary>In the super league nobody wears a skin.</summary>
    public static void DisableSkinSuperLeague() => Array.Clear(skinInUse);

    public static void UpdateDroneSkin()
    {
        for (var drone = 1; drone <= indexSkinDrone.Length; drone++)
            indexSkinDrone[drone - 1] = GetDroneSkinActive(drone);
    }

    public static void UpdateValue()
    {
        isDrag = WKEncryptedData.GetInt("IsTouch") != 0;
        isBottom = WKEncryptedData.GetInt("IsBottom") != 0;
    }

    public static void ChangeDrag()
    {
        WKEncryptedData.SetInt("IsTouch", isDrag ? 0 : 1);
        UpdateValue();
    }

    public static void ChangePositionDrag()
    {
        WKEncryptedData.SetInt("IsBottom", isBottom ? 0 : 1);
        UpdateValue();
    }

    static void SwitchBooster(ref bool booster, bool value)
    {
        booster = value;
        if (GameManager.hasInstance && GameManager.Instance.hud != null)
            GameManager.Instance.hud.UpdateBoosters();
    }

    static void UpdateCount(ref int count, string key, bool get, int least = 0)
    {
        if (get)
            count = WKEncryptedData.GetInt(key);
        else
            WKEncryptedData.SetInt(key, Math.Max(count, least), skipSaveGap: true);
    }
}
