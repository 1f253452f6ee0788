namespace Torvane;

/// <summary>The quest of the week beside the map.</summary>
public partial class UIChooseLevel
{
    public SceneObject questObject;

    [StandIn]
    public void CheckShowQuest() { }
}
