namespace Torvane;

/// <summary>A side menu that is as high as the buttons that it shows.</summary>
public class AutoExtendMenu : Component
{
    const float Width = 99, Button = 100;

    public RectTransform rectMain, rectContent;
    public SceneObject[] listButton = [];

    /// <param name="buttonShow">How many it shows; 0 counts them.</param>
    public void SetMenuRect(int buttonShow = 0)
    {
        var buttonAvailable = buttonShow != 0 ? buttonShow : listButton.Count(static button => button.Active);
        rectMain.Size = rectContent.Size = new(Width, Button * buttonAvailable);
    }

    protected override void OnBegin() => SetMenuRect();
}
