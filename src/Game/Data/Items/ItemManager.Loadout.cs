namespace Torvane;

// What the next battle is played with: boosters, what is lent for one play, the skins in use, and how the ship is steered. Sortie holds what is gone with it.
public partial class ItemManager
{
    const int Ships = GameManager.ShipCount;

    /// <summary>The boosters owned.</summary>
    public static int numPower, numSuper, numLife, numBoom, numShield, numSlowMotion;

    /// <summary>Seconds in one booster of slow motion.</summary>
    public const float timeSlowFuel = 60;

    /// <summary>The ship drawn for a duel in which both fly the same; -1 is none.</summary>
    public static int pvpRandomShip = -1;

    /// <summary>Something is lent for this play.</summary>
    public static bool isTryNow => shipTryNow != 0 || skinTryNow != 0 || miniShipTryNow != 0;

    // Boosters owned: screens change the count and then store it with false; true loads it.
    public static void UpdateNumSlowMotion(bool get) => UpdateCount(ref numSlowMotion, "NumSlow", get);
    public static void UpdateNumShield(bool get) => UpdateCount(ref numShield, "NumShield", get);
    public static void UpdateNumBoom(bool get) => UpdateCount(ref numBoom, "NumBoom", get);
    public static void UpdateNumLife(bool get) => UpdateCount(ref numLife, "NumLife", get);
    public static void UpdateNumSuper(bool get) => UpdateCount(ref numSuper, "NumSuper", get);
    public static void UpdateNumPower(bool get) => UpdateCount(ref numPower, "NumPower", get, least: int.MinValue);

    /// <summary>Takes the boosters with a button off the ship.</summary>
    public static void ClearBoosterSelect()
    {
        activeInvi = activeBoom = activeSupport = false;
        typeActiveInvi = typeActiveBomb = typeActiveSupport = 0;
    }

    /// <summary>Lends a loadout for one play and starts it. A bomb or shield of the basic kind leaves that booster off.</summary>
    public static void TryNow(int ship, int skin, int wing, ShipCostume costume, BombType bomb, ShieldType shield, bool isEvent)
    {
        var sortie = Sortie.Renew(level: 0);
        sortie.lent = new()
        {
            ship = ship, skin = skin, wing = wing, costume = (ship, (int)costume), bomb = (int)bomb, shield = (int)shield, isOfEvent = isEvent,
        };
        (sortie.ship, sortie.bombKind, sortie.shieldKind) = (ship - 1, (int)bomb, (int)shield);
        (sortie.bomb, sortie.shield) = (bomb != BombType.Basic, shield != ShieldType.Basic);
        SetSpaceshipSkinIndex(ship, skin);
        WaitScene.LoadScene("Loading");
    }

    /// <summary>Ends a trial. The hangar then opens on what was tried, and forgets it.</summary>
    public static void EndTryNow()
    {
        var lent = Sortie.Now.lent;
        if (lent.isOfEvent)
            Sortie.Renew();
        else
            Sortie.ShowInHangar(lent.ship, lent.skin, lent.drone);
    }

    /// <summary>Ends a loan. Boosters and the skin stay as they are.</summary>
    public static void ClearTryNow() => Sortie.Now.lent = new();

    /// <summary>The skin that a ship wears in the next battle; 0 for a ship that does not exist.</summary>
    public static int GetSpaceshipSkinIndex(int ship) => ship is >= 1 and <= Ships ? Sortie.Now.outfit.skins[ship - 1] : 0;

    /// <summary>For the next battle only; what the hangar chooses is stored beside it.</summary>
    public static void SetSpaceshipSkinIndex(int ship, int index)
    {
        if (ship is >= 1 and <= Ships)
            Sortie.Now.outfit.skins[ship - 1] = index;
    }

    /// <summary>The skin that the player has chosen for a ship in the hangar.</summary>
    public static int GetSkinActive(int ship) => WKEncryptedData.GetInt("SkinActive" + ship);

    public static void SetSkinActive(int ship, int skin) => WKEncryptedData.SetInt("SkinActive" + ship, skin);

    public static void UpdateSkin()
    {
        for (var ship = 1; ship <= Ships; ship++)
            SetSpaceshipSkinIndex(ship, GetSkinActive(ship));
    }

    public static void EnableSkinSuperLeague() => UpdateSkin();

    /// <summary>In the super league nobody wears a skin.</summary>
    public static void DisableSkinSuperLeague() => Array.Clear(Sortie.Now.outfit.skins);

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

    static void UpdateCount(ref int count, string key, bool get, int least = 0)
    {
        if (get)
            count = WKEncryptedData.GetInt(key);
        else
            WKEncryptedData.SetInt(key, Math.Max(count, least), skipSaveGap: true);
    }
}
