namespace Torvane;

/// <summary>Prepares a fight against the clan boss.</summary>
[StandIn]
public static partial class UiCustomClanBoss
{
    /// <summary>Shows the ship that was chosen for this battle, or the player's own.</summary>
    public static void ChangeImageSpaceship(int index, bool isChoose) { }
}
