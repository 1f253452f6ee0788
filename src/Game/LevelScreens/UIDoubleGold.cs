namespace Torvane;

/// <summary>Offers a video that doubles the gold of a result.</summary>
[StandIn]
public partial class UIDoubleGold : Component
{
    /// <summary>The wheel is due before the player leaves.</summary>
    public bool isShowSpinEndgame;

    public bool isShowCrystal;

    public void CheckTurnDontWatchVideo() { }
}
