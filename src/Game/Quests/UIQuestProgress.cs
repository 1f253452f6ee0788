namespace Torvane;

/// <summary>How many quest items the player has, on the battle's screen.</summary>
[StandIn]
public partial class UIQuestProgress : Component
{
    public static UIQuestProgress instance;

    public void UpdateText() { }

    protected override void OnWake() => instance = this;
}
