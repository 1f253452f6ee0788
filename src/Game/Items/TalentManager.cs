/*
 * Holds a shared instance, a result panel and a selecting flag; closing the result alters none.
 */
namespace Torvane;

/// <summary>The screen of the talents.</summary>
[StandIn]
public partial class TalentManager : Component
{
    public static TalentManager instance;

    public SceneObject panelResult;
    public bool isSelecting;

    public void ClickCloseResult() { }
}
