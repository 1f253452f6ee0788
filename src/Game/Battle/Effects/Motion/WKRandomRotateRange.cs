namespace Torvane;

/// <summary>Swings its object from one angle to another for as long as it is shown.</summary>
public class WKRandomRotateRange : Component
{
    public float[] angle = [-30, 30];             // degrees
    public float[] speed = [20, 60];              // degrees a second

    Tween twn;

    public void StartRotate()
    {
        twn.Stop();
        twn = Transform.LocalTurnTo(angle.GetRandomWithin(), speed.GetRandomWithin()).BySpeed().With(Ease.InOutQuad).Then(StartRotate);
    }

    protected override void OnEnabled() => StartRotate();

    protected override void OnDisabled() => twn.Stop();
}
