namespace Torvane;

/// <summary>Asks the player how he likes the game.</summary>
[StandIn]
public static partial class DialogRateGame
{
    public static void Show(Action whenClosed) => whenClosed?.Invoke();
}
