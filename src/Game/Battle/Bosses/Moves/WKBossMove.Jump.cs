namespace Torvane;

/// <summary>The jump at the ship, and back.</summary>
public partial class WKBossMove
{
    const float SteepestTilt = 30, LeastDrop = 1;

    static readonly Vector2 bottomVector = new(1, -6.4f);

    public bool onlyJumpDown = true;       // only at a ship that is below it
    public int minMainToJump = 1;          // main shots that it fires first
    public bool hasJumpPre;                // winds up; that clip ends in OnFinishJumpPre
    public float jumpDuration = 1;
    public float safeJumpOffsetToEdge = -2;
    public float jumpDistance = 4;

    Vector2 preJumpPos;
    Tween seqJump;

    public void ForceJump()
    {
        StopMoving(false);
        Jump();
    }

    public void Jump()
    {
        if (hasJumpPre)
            Play($"P{owner.currentPhase}_JumpPre");
        else
            ActualJump();
    }

    public void ActualJump()
    {
        isJumpQueued = false;
        preJumpPos = mTransform.LocalPosition;
        if (Player.Instance == null)
            return;
        ForgetMoves();
        Vector2 up = mTransform.Up, at = mTransform.Position;
        var depth = up.X * bottomVector.Y - up.Y * bottomVector.X;
        jumpDistance = MathF.Sqrt(at.LengthSquared() + depth * depth) - safeJumpOffsetToEdge;
        currentMove = Leave(at - up * jumpDistance, at.Y + 1, jumpDuration).Then(JumpBack);
        Play($"P{owner.currentPhase}_Jump");
    }

    bool WantsToJump()
    {
        var rate = owner.jumpRate.ElementAtOrDefault(owner.currentPhase);
        if (rate <= 0 || Player.Instance == null)
            return false;
        if (onlyJumpDown && Player.Instance.Transform.Position.Y >= mTransform.Position.Y - LeastDrop)
            return false;
        return MathF.Abs(WKUtils.ShortWay(owner.Transform.LocalRotation)) < SteepestTilt && Rand.Value <= rate;
    }

    // The main shot of an earlier phase may still be ending, and a jump out of it would leave out the way into the new one.
    bool MayJump() => owner.currentClipName.StartsWith(WKBossController.ShotName(owner.currentPhase, 0), StringComparison.Ordinal)
        && owner.mainShotCount >= minMainToJump;

    void JumpBack() => Go(mTransform.LocalMoveTo(preJumpPos, jumpDuration), NewMove);

    Tween Leave(Vector2 to, float height, float seconds)
    {
        seqJump.Stop();
        return seqJump = mTransform.JumpTo(to, height, 1, seconds).With(Ease.OutSine).Rate(moveSpdMult);
    }

    void Play(string state)
    {
        if (owner.anim != null)
            owner.anim.Play(state, 0);
    }
}
