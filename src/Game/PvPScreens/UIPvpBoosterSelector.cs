namespace Torvane;

/// <summary>Arms the boosters that the player takes into his matches.</summary>
[StandIn]
public partial class UIPvpBoosterSelector : Component
{
    /// <summary>Used boosters are bought again before each match.</summary>
    public static bool autoBuyPvpBoosters
    {
        get => WKEncryptedData.GetBool("AutoBuyPvpBoosters");
        set => WKEncryptedData.SetBool("AutoBuyPvpBoosters", value);
    }
}
