namespace Torvane;

/// <summary>Where the player's ship is on its way through a battle, as <see cref="GameManager.countMove"/> counts it. 0 is before its start.</summary>
static class ShipFlight
{
    /// <summary>Coming in from below, and steered by the player.</summary>
    public const int FlyingIn = 1, InPlay = 2;

    /// <summary>The battle is over: it dips, flies off, and is off the screen.</summary>
    public const int Outro = 3, Leaving = 4, Gone = 5;
}
