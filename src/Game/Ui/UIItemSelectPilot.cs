namespace Torvane;

/// <summary>A pilot in the choice of pilots, which fills it.</summary>
public class UIItemSelectPilot : Component
{
    public Image imgPilot;
    public Label txtName;
    public SceneObject selected, owned;
}
