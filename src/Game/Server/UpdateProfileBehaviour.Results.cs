namespace Torvane;

// What a result, a wheel or a gift gave.
public partial class UpdateProfileBehaviour
{
    [StandIn]
    public static void OnClaimMaxVideo(int gift, string bindingToken) { }

    [StandIn]
    public static void OnClaimVideoBonus(string bindingToken) { }

    [StandIn]
    public static void OnSpinEndGame(int typeSpin, int sector, string bindingToken) { }

    /// <summary>The wheel is 1 after a level and 2 in an endless run.</summary>
    [StandIn]
    public static void OnCollectRewardProgress(int wheel, int prize, string bindingToken) { }

    [StandIn]
    public static void OnClaimFrozenGift(string bindingToken) { }

    [StandIn]
    public static void OnClaimComeback(int tier, string bindingToken) { }

    [StandIn]
    public static void OnBuyLiveOps(string reference, int id, string bindingToken) { }
}
