namespace Torvane;

/// <summary>Parts of a boss that open and close together.</summary>
public class WKModuleGroup : Component
{
    public WKBaseModule[] modules = [];

    public void HideAllHitBoxes() => ShowAll(false);

    public void ShowAllHitBoxes() => ShowAll(true);

    void ShowAll(bool isShown)
    {
        foreach (var module in modules)
            module.ShowHitBox(isShown);
    }
}
