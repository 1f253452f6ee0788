namespace Torvane;

/// <summary>Marks the canvas of a scene's own screen, on which others may lay something.</summary>
public class MainCanvas : Component
{
    public static MainCanvas instance;

    protected override void OnWake() => instance = this;
}
