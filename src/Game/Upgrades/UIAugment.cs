namespace Torvane;

/// <summary>The screen of augments.</summary>
[StandIn]
public static partial class UIAugment
{
    public static void Load() { }
}
