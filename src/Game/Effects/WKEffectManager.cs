namespace Torvane;

/// <summary>Keeps the number of impact effects within what the screen can bear.</summary>
[StandIn]
public partial class WKEffectManager : Component
{
    public static void Init() { }
}
