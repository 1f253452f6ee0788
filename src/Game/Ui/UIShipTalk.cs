namespace Torvane;

/// <summary>What the ship says of a surprise.</summary>
[StandIn]
public partial class UIShipTalk : Component
{
    public static UIShipTalk instance;

    public void ShowTalk(int kind, int value) { }

    protected override void OnWake() => instance = this;
}
