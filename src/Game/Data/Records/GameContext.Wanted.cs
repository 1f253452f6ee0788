namespace Torvane;

public partial class GameContext
{
    /// <summary>The game was installed anew, and asks whether to bring the old progress back.</summary>
    public bool showReInstallPopup;
}
