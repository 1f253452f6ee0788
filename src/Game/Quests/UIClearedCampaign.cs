namespace Torvane;

/// <summary>Rewards for the stages of the campaign that are won.</summary>
[StandIn]
public partial class UIClearedCampaign : SingletonPopup<UIClearedCampaign>
{
    public static void Show() { }
}
