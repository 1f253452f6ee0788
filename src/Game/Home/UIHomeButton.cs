namespace Torvane;

/// <summary>Introduces what the player's level has opened.</summary>
[StandIn]
public partial class UIHomeButton : Component
{
    public bool IsShowNewFeature() => false;
    public void CheckShowNewFeature() { }
}
