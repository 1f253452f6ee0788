namespace Torvane;

/// <summary>Prepares a fight against the world boss.</summary>
[StandIn]
public static partial class UiCustomWorldBoss
{
    /// <summary>Shows the ship that was chosen for this battle, or the player's own.</summary>
    public static void ChangeImageSpaceship(int index, bool isChoose) { }
}
