namespace Torvane;

// Skins of ships, and the pieces that they are made of.
public static partial class Inventory
{
    /// <summary>By ship, what each piece adds, in percent, and how much all may add.</summary>
    static readonly (float Each, float Most)[] damageOfPieces =
    [
        (1, 0.4f), (1, 0.4f), (1, 0.4f), (0.6f, 0.36f), (0.4f, 0.24f), (0.3f, 0.24f), (0.2f, 0.2f), (0.15f, 0.15f), (0.08f, 0.11f), (0.07f, 0.12f),
        (0.07f, 0.12f), (0.07f, 0.12f), (0.07f, 0.12f), (0.07f, 0.12f), (0.07f, 0.12f),
    ];

    public static bool GetUnlockShipSkin(int ship, int skin) => DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") > 0;

    /// <summary>Gives a skin (1) or takes it back (0). It is named by its ship's number and its own: "84" is skin 4 of ship 8.</summary>
    public static void SetUnlockShipSkin(string shipSkin, int unlock, SkinUnlockType unlockType, string bindingToken)
    {
        var isTodo = bindingToken?.StartsWith("TODO", StringComparison.Ordinal) == true;
        if (isTodo)
            bindingToken = WKUtils.NewId_FromRandomLong() + "_" + bindingToken;
        var wasUnlocked = DecodeData.Get(GAMESTATE.SKIN + shipSkin) > 0;
        DecodeData.Set(GAMESTATE.SKIN + shipSkin, unlock);
        if (!wasUnlocked && unlock > 0)
            UpdateProfileBehaviour.OnUnlockShipSkin(int.Parse(shipSkin[..^1]), shipSkin[^1] - '0', unlockType, bindingToken, isTodo);
    }

    public static int GetSkinPiece(int ship, int skin)
    {
        if (ship < 1 || ship > skinPieces.Length)
            return 0;
        var key = skin switch { 3 => skinPieces[ship - 1].Third, 2 => skinPieces[ship - 1].Second, _ => null };
        return key == null ? 0 : DecodeData.Get(key);
    }

    public static int GetTotalSkinPiece(int ship) => GetSkinPiece(ship, 2) + GetSkinPiece(ship, 3);

    /// <summary>What each piece adds to the damage of its ship, in percent.</summary>
    public static float DamageOfPiece(int ship) => damageOfPieces[ship - 1].Each;

    /// <summary>What a ship gains from the skin pieces that were collected, as a fraction.</summary>
    public static float GetDamagePerPiece(int ship)
    {
        var (each, most) = damageOfPieces[ship - 1];
        return Math.Min(most, each * GetTotalSkinPiece(ship) * 0.01f);
    }

    /// <summary>More pieces would add nothing to it.</summary>
    public static bool HasAllDamage(int ship) => damageOfPieces[ship - 1].Most - GetDamagePerPiece(ship) < 0.0001f;
}
