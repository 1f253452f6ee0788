namespace Torvane;

/// <summary>The popup of the wheel, the chests and the matrix.</summary>
[StandIn]
public partial class SpinController : SingletonPopup<SpinController>
{
    public SceneObject spinEvent;

    public void CloseAbout() { }
    public void CloseEventDetail() { }
    public void ShowSpinEvent(bool show) { }
    public static void Show() { }
}
