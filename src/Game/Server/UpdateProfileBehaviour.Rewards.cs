/*
 * Takes notices about expert items, ship experience, skins, achievements and claims, and does
 * nothing with them. The methods are static and independent, so they can be called in any order.
 */
namespace Torvane;

public partial class UpdateProfileBehaviour
{
    [StandIn]
    public static void OnObtainExpertItem(ItemExpert item, ItemSource source) { }

    /// <summary>
    /// Item, ship and slot are all ints, so a swapped pair still compiles.
    /// </summary>
    [StandIn]
    public static void OnEquipExpertItem(int item, int ship, int slot) { }

    [StandIn]
    public static void OnGainShipExp(int ship, int value) { }

    [StandIn]
    public static void OnUnlockShipSkin(int ship, int skin, SkinUnlockType unlockType, string bindingToken, bool isTodo) { }

    [StandIn]
    public static void OnClaimAchievement(string achievement, int stars, string bindingToken) { }

    [StandIn]
    public static void OnNotEnoughResource(int typeAds, string bindingToken) { }

    [StandIn]
    public static void OnClaimDailySubscription(int typeSub, string bindingToken) { }
}
