namespace Torvane;

/// <summary>The last duels of a player.</summary>
[StandIn]
public partial class UiUserPvPHistory : SingletonPopup<UiUserPvPHistory>
{
    /// <summary>Asks for them, and shows them when they have come.</summary>
    public static void Show(User user) { }
}
