namespace Torvane;

/// <summary>A game of pong with the ship.</summary>
[StandIn]
public partial class WKPongGame : Component
{
    public static WKPongGame instance;

    public bool isGameStarted;

    public void StartGame() => isGameStarted = true;
    public void StopGame() => isGameStarted = false;
}
