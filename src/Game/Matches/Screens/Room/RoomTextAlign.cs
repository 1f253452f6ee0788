namespace Torvane;

/// <summary>The name of a room makes way for a countdown above it.</summary>
public class RoomTextAlign : Component
{
    const float Alone = -30.05f, Below = -88.4f;

    public SceneObject countdownObj;

    protected override void OnFrame() => ((RectTransform)Transform).AnchoredPosition = new(0, countdownObj.Active ? Below : Alone);
}
