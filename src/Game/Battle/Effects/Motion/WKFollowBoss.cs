namespace Torvane;

/// <summary>Keeps above or below the first living boss.</summary>
public class WKFollowBoss : Component
{
    /// <summary>Without one it keeps its own height.</summary>
    public float? fixedY;
    public bool noBossReturnCetner = true;
    public float moveSpeed;                       // the share of the way that it makes up in a second; 0 is at once
    public float startDelay;
    public bool zeroOnEnable = true;
    public bool isFollowing;

    Transform target;

    public void Move(float x, float y)
    {
        var to = new Vector2(x, y);
        Transform.Position = moveSpeed == 0 ? to : Vector2.Lerp(Transform.Position, to, Math.Clamp(moveSpeed * Time.Delta, 0, 1));
    }

    protected override void OnEnabled()
    {
        isFollowing = false;
        if (zeroOnEnable)
            Transform.Position = new(0, fixedY ?? 0);
        if (startDelay > 0)
            Run(FollowLater());
        else
            isFollowing = true;
    }

    protected override void OnFrame()
    {
        if (!isFollowing)
            return;
        if (GameManager.aliveBosses.Count == 0)
        {
            if (noBossReturnCetner)
                Move(0, fixedY ?? 0);
            return;
        }
        if (GameManager.aliveBosses[0] is { bossMove: { } move })
            target = move.Transform;
        if (target != null)
            Move(target.Position.X, fixedY ?? Transform.Position.Y);
    }

    IEnumerator<Wait> FollowLater()
    {
        yield return startDelay;
        isFollowing = true;
    }
}
