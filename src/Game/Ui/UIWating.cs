namespace Torvane;

/// <summary>Holds the player back while a service answers.</summary>
[StandIn]
public static partial class UIWating
{
    public static void Show() => GAMESTATE.isWaitting = true;

    public static void Hide(Action whenHidden)
    {
        GAMESTATE.isWaitting = false;
        whenHidden?.Invoke();
    }
}
