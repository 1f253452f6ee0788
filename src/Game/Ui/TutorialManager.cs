namespace Torvane;

/// <summary>The tutorial's hints over the game.</summary>
[StandIn]
public partial class TutorialManager : Component
{
    /// <summary>The battle waits for the player's first touch.</summary>
    public bool checkFirstTouch;

    public void ShowText(bool active) { }

    public void HideTutorial() { }

    public static void CheckShowTutorialWithItem(BonusController item) { }
}
