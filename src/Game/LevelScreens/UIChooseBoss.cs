namespace Torvane;

/// <summary>The bosses to fight again, on their tab of the campaign screen.</summary>
[StandIn]
public partial class UIChooseBoss : Component
{
    public static UIChooseBoss instance;

    /// <summary>Changes between the great bosses and the small ones.</summary>
    public void ClickChangeMode() { }

    protected override void OnWake() => instance = this;
}
