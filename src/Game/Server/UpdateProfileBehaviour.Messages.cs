namespace Torvane;

public partial class UpdateProfileBehaviour
{
    /// <summary>Makes the current account's messages the ones that are queued.</summary>
    [StandIn]
    public static void UpdateCurrentProfile() { }
}
