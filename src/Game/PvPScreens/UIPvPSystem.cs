namespace Torvane;

/// <summary>The leagues of the live matches, in their lobby.</summary>
[StandIn]
public partial class UIPvPSystem : Component
{
    public static UIPvPSystem instance;

    public SceneObject detailObj;

    /// <summary>The back key hides the premium sale or the help over the season's rewards. False where neither is open.</summary>
    public bool CloseSeasonPanel() => false;

    public void ClickShowDetail() { }
}
