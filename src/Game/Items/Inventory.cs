namespace Torvane;

/// <summary>The player's expert items, ship experience and skins.</summary>
[StandIn]
public static partial class Inventory
{
    public static int GetUserProfileEXP() => 0;

    public static int GetUserProfileLevel() => 0;

    public static bool IsUsingNewExpertItem(ExpertItemId id) => false;

    public static float GetValueNewExpertItem(ExpertItemId id) => 0;
}
