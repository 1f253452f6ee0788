namespace Torvane;

/// <summary>The tutorial's hints over the game.</summary>
[StandIn]
public partial class TutorialManager : Component
{
    public static void CheckShowTutorialWithItem(BonusController item) { }
}
