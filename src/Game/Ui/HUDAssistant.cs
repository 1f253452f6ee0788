namespace Torvane;

/// <summary>Somebody who tells the player something during a battle.</summary>
[StandIn]
public partial class HUDAssistant : Component
{
    /// <param name="text">None shows the usual one.</param>
    public static void ShowDialog(string text, float duration) { }
}
