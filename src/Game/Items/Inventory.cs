namespace Torvane;

/// <summary>The player's expert items, ship experience and skins.</summary>
[StandIn]
public static partial class Inventory
{
    public static int GetExpExpert(int ship) => 0;

    public static bool GetUnlockShipSkin(int ship, int skin) => DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") == 1;

    public static int GetUserProfileEXP() => 0;

    public static int GetUserProfileLevel() => 1;

    public static bool IsUsingNewExpertItem(ExpertItemId id) => false;

    public static float GetValueNewExpertItem(ExpertItemId id) => 0;
}
