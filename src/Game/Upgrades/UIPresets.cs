namespace Torvane;

/// <summary>Sets of equipment to change between.</summary>
[StandIn]
public partial class UIPresets : SingletonPopup<UIPresets>
{
    public static void Show() { }

    /// <summary>Keeps what a screen that closes has changed.</summary>
    public static void TryAutoSave() { }
}
