/*
 * Drives the boss forward frame by frame instead of by waypoint tweens. StartChasing clears the
 * pending moves and speeds up from rest; OnFrame then calls Chase until a leap begins. The leap
 * belongs to its clip, which has to lead to Leap and then to EndLeap, since isLeaping holds Chase
 * back until it is cleared. StopChasing hands control back to OnCompleteMove, at once or after the
 * leap under way.
 */
namespace Torvane;

/// <summary>The chase: it flies where its front points, and leaps at a ship that comes near.</summary>
public partial class WKBossMove
{
    const float SlowestChase = 0.1f;

    public float chaseSpeed = 1;
    public float chaseAcceTime = 0.5f;
    public float chaseMaxDuration;         // seconds; 0 is no limit
    public bool autoAdjustSpeed;           // slower while the ship is off to the side
    public string stopChasingAnimId = "";

    public bool isLeapAllowed;
    public float leapMaxAngle = 15;        // the whole cone
    public float leapDetectRange = 5, leapDistance = 4, leapDuration = 0.5f, maxLeapPower = 3;
    public int maxContLeaps = 2;           // in one chase; 0 is no limit
    public string leapAnimId = "Leap";     // its clip calls OnLeap and OnFinishLeap

    public bool isChasingPlayer, isLeaping;

    float _chaseSpeed;
    int curContLeaps;
    bool endsAfterLeap;
    Tween twnChaseAcce;
    Routine corDelayStopChasing;

    public void SetLeap(bool allowed) => isLeapAllowed = allowed;

    /// <summary>
    /// Both flags change together, so that the mover and its owner agree.
    /// </summary>
    public void SetIsLeaping(bool leaping) => isLeaping = owner.isJumping = leaping;

    public void StartChasing()
    {
        if (isChasingPlayer)
            return;
        ForgetMoves();
        curContLeaps = maxContLeaps;
        endsAfterLeap = false;
        isChasingPlayer = true;
        twnChaseAcce.Stop();
        _chaseSpeed = 0;
        twnChaseAcce = Tweens.Drive(this, 0, chaseSpeed, chaseAcceTime, speed => _chaseSpeed = speed);
        if (chaseMaxDuration > 0)
            corDelayStopChasing = Run(StopChasingLater());
    }

    public void StopChasing()
    {
        if (!isChasingPlayer)
            return;
        // A leap is not cut short: the wish is noted, and EndLeap calls here again once isLeaping
        // is false.
        if (isLeaping)
        {
            endsAfterLeap = true;
            return;
        }
        // Otherwise the timer of a chase that ended early could cut the next one short.
        Halt(corDelayStopChasing);
        twnChaseAcce.Stop();
        _chaseSpeed = 0;
        isChasingPlayer = false;
        // A move begun during the chase, such as the way home, goes on and will call
        // OnCompleteMove itself.
        if (!currentMove.Running)
            OnCompleteMove();
        if (!string.IsNullOrEmpty(stopChasingAnimId))
            Play(stopChasingAnimId);
    }

    public void Leap()
    {
        isJumpQueued = false;
        // Counts below zero when there is no limit, which does no harm because the count is read
        // only if maxContLeaps is above 0.
        curContLeaps--;
        preJumpPos = mTransform.LocalPosition;
        if (Player.Instance == null)
            return;
        var up = mTransform.Up;
        // Upright, a distance of 4 asks for height 4 and gets maxLeapPower, 3. Nearly level, 0.4
        // becomes 1; exactly level stays 0.
        Leave(mTransform.Position - up * leapDistance, LeapHeight(up.Y * leapDistance), leapDuration);
    }

    public void EndLeap()
    {
        SetIsLeaping(false);
        if (endsAfterLeap || maxContLeaps > 0 && curContLeaps < 1)
            StopChasing();
    }

    /// <summary>At least one unit high, up or down.</summary>
    float LeapHeight(float height) =>
        Math.Clamp(MathF.Abs(height) is > 0 and < 1 ? MathF.Sign(height) : height, -maxLeapPower, maxLeapPower);

    void Chase()
    {
        var ship = Player.Instance != null ? Player.Instance.Transform : null;
        var aside = ship == null ? 0 : WKUtils.GetFrontAngle2D(mTransform, ship, default);
        // A ship 90 degrees off the front halves the speed; one right behind would give 0, so the
        // floor of 0.1 applies.
        var share = autoAdjustSpeed ? Math.Clamp(1 - aside / 180, SlowestChase, 1) : 1;
        mTransform.Position -= mTransform.Up * (Time.Delta * _chaseSpeed * moveSpdMult * share);
        // The cone is halved because aside is compared as an angle to one side: 15 allows 7.5.
        if (ship == null || !isLeapAllowed || maxContLeaps > 0 && curContLeaps < 1 || aside > leapMaxAngle / 2
            || Vector2.Distance(ship.Position, mTransform.Position) > leapDetectRange)
            return;
        // Set before the clip plays, so that the next frame neither flies on nor starts a second
        // leap.
        SetIsLeaping(true);
        Play(leapAnimId);
    }

    IEnumerator<Wait> StopChasingLater()
    {
        yield return chaseMaxDuration;
        StopChasing();
    }
}
