namespace Torvane;

/// <summary>Introduces a mode when it opens for the first time: a guide says what it is, and the button that leads there stands out.</summary>
public partial class TutorialMode : Component
{
    public const int Multiplayer = 0, Clan = 1, Boss = 3, Endless = 4, CardAtHome = 5, Card = 6;

    /// <summary>For developers: no mode is introduced.</summary>
    public static bool skipTuts;

    [StandIn]
    public void ShowTutorial(int typeMode) { }

    [StandIn]
    public void HideTutorial() { }
}
