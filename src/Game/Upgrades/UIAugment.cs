namespace Torvane;

/// <summary>The augments of a ship's skin.</summary>
[StandIn]
public partial class UIAugment : SingletonPopup<UIAugment>
{
    public static void Load() { }
    public static void Show(int ship, int skin) { }
}
