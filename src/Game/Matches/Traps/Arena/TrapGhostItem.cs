/*
 * Enabling the host starts one trip: the parent turns each frame while the child slides along it,
 * so that together they draw a spiral. It takes 10 seconds out, 10 back and half a second to
 * shrink.
 */
namespace Torvane;

/// <summary>A ghost on an invisible arm that turns: it wanders out, and home again.</summary>
public class TrapGhostItem : Component
{
    const float Turn = -180, Reach = 6, WayTime = 10, Size = 0.5f, GrowTime = 0.5f;

    public Transform parent, child;

    protected override void OnEnabled() => Run(Haunt());

    protected override void OnFrame() => parent.LocalRotation += Turn * Time.Delta;

    IEnumerator<Wait> Haunt()
    {
        child.LocalPosition = child.LocalScale = Vector2.Zero;
        child.ScaleTo(Size, GrowTime);
        child.LocalMoveYTo(Reach, WayTime).With(Ease.Linear);
        yield return WayTime;
        child.LocalMoveYTo(0, WayTime).With(Ease.Linear);
        yield return WayTime;
        var trap = TrapGhostFly.instance;
        // Counted before the ghost shrinks, so the last one and the portal vanish together.
        if (++trap.countHide == trap.numMax)
            trap.Hide();
        child.ScaleTo(0, GrowTime);
        yield return GrowTime;
        Host.SetActive(false);
    }
}
