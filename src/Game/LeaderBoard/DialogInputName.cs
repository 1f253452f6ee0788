namespace Torvane.TZScript.UI;

/// <summary>Asks for the player's name.</summary>
[StandIn]
public static partial class DialogInputName
{
    public static void Show(Action actionOK) => actionOK?.Invoke();
}
