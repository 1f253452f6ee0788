namespace Torvane;

/// <summary>A feather that sinks, drifting from side to side.</summary>
public class ChickenHair : Component
{
    const float Side = 3.6f, Near = 2;

    int x, x1, x2;                                // the last way, this one and the next: 0 is left, 1 right

    public void AutoMove()
    {
        var time = Rand.Looks.Range(2, 2.5f);
        var at = Transform.Position;
        x2 = at.X - Near < -Side ? 1 : at.X + Near > Side ? 0 : Rand.Looks.Range(0, 2);
        var ease = x1 == x2 ? x == x1 ? Ease.Linear : Ease.InQuad : x == x1 ? Ease.OutQuad : Ease.InOutQuad;
        Transform.MoveXTo(at.X + x1 * 2 - 1, time).With(ease).Then(EndMove);
        Transform.MoveYTo(at.Y + Rand.Looks.Range(-2, 0.1f), time).With(Ease.Linear);
    }

    protected override void OnBegin()
    {
        AutoMove();
        Transform.LocalTurnTo(-90, 2.2f).With(Ease.Linear).BackAndForth();
    }

    void EndMove()
    {
        (x, x1) = (x1, x2);
        AutoMove();
    }
}
