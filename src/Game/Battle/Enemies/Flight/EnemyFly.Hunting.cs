namespace Torvane;

/// <summary>After the flight in: the ways in which it goes for the ship.</summary>
public partial class EnemyFly
{
    const float WaitForShip = 3, ReturnTime = 1, ThrustTurn = 0.5f, ProwlTurn = 0.3f, SlowestRest = 0.05f;

    // The field that it keeps to when it goes for the ship, and how far beyond the view it may fly past it.
    static readonly Vector2 field = new(3.6f, 6.4f), thrustField = new(3.8f, 6.27f), beyondView = 1.4f * field;

    public bool checkHit;                  // the next hit sends it at the ship
    public int rateLookatChar = 40;        // percent of its legs that go to the ship twice running
    public bool lastLookatChar;
    public bool moveAroudChar;
    public float timeAround;

    static Transform Ship => PlayerController.Instance is { } ship ? ship.Transform : null;

    /// <summary>Something hit it.</summary>
    public void TakeDmg()
    {
        if (!checkHit)
            return;
        checkHit = false;
        Jump();
    }

    /// <summary>Prowls on: one leg after another, to the ship or somewhere else.</summary>
    public void MoveToChar()
    {
        if (Ship == null)
        {
            After(WaitForShip, MoveToChar);
            return;
        }
        var target = CheckInsideCamera();
        target.Y += 0.2f;
        if (target.Y > field.Y)
            target.Y = field.Y - 0.2f;
        target.X += Rand.Range(-0.8f, 0.4f);
        Keep(Transform.TurnTo(Facing(target), ProwlTurn)).Then(() =>
            Keep(Transform.MoveTo(target, flight.durationMoveToChar + Rand.Range(-0.5f, 0.5f)).With(Ease.InOutQuad)).Then(MoveToChar));
    }

    /// <summary>Where the next leg goes.</summary>
    public Vector2 CheckInsideCamera()
    {
        var roll = Rand.Range(0, 100);
        lastLookatChar = !lastLookatChar || roll < rateLookatChar;
        return lastLookatChar ? Ship.Position : new(Rand.Range(-field.X, field.X), Rand.Range(-field.Y, field.Y));
    }

    public void Jump() => Jump(null);

    /// <summary>Who flies round a path has no place to come back to, and may be far below the field: it takes one there, and leaps from it.</summary>
    void LeaveLoop()
    {
        const float Aside = 3, Lowest = 1.5f, Highest = 5, Above = 8;
        var (at, parent) = (Transform.Position, Transform.Position - Transform.LocalPosition);
        if (at.Y < -field.Y)
            Transform.Position = at with { Y = Above };
        localPos = new Vector2(Math.Clamp(at.X, -Aside, Aside), Math.Clamp(at.Y, Lowest, Highest)) - parent;
        EndJump(null);
    }

    /// <summary>Leaps at the ship and comes back to its place.</summary>
    public void Jump(Action onComplete)
    {
        if (!BattleMode.Current.May(EnemyTrick.Leap))
            return;
        if (Ship == null)
        {
            EndMoveLocal();
            return;
        }
        SoundManager.instance.PlaySoundFx("Dash", 0.5f, 0.3f);
        localPos = Transform.LocalPosition;
        var seconds = flight.durationHit * (1 - 0.2f * GameManager.difficultLevelCampaign);
        Keep(Transform.JumpTo(Ship.Position, Transform.Position.Y + 1, 1, seconds).With(Ease.OutSine)).Then(() => EndJump(onComplete));
    }

    public void EndJump(Action onComplete)
    {
        onComplete?.Invoke();
        Keep(Transform.LocalMoveTo(localPos, ReturnTime)).Then(EndMoveLocal);
    }

    public void EndMoveLocal()
    {
        if (flight.jumpToChar)
            After(flight.delayJump, Jump);
        if (flight.hitTofly)
            checkHit = true;
        if (flight.flyEndless > 0)
            After(delayFlyEndless, Jump);
    }

    /// <summary>Sends it elsewhere, whatever it was doing.</summary>
    public void JumpTo(Vector2 pos, float jumpPower, int numJumps, float duration, bool snapping, Ease ease, Action onComplete)
    {
        CancelAll();
        Tweens.Stop(Transform);
        Transform.JumpTo(pos, jumpPower, numJumps, duration).Snap(snapping).With(ease).Then(onComplete);
    }

    /// <summary>Flies forward and turns towards the ship for a while, until it has left the view.</summary>
    public void MoveAroundChar()
    {
        localPos = Transform.LocalPosition;
        moveAroudChar = true;
    }

    /// <summary>Does so again and again, until <see cref="stopMoveAround"/>.</summary>
    public void NMoveAround()
    {
        flight.isLoopMoveAroud = true;
        MoveAroundChar();
    }

    public void stopMoveAround()
    {
        moveAroudChar = false;
        CancelAll();
    }

    /// <summary>It comes back from above.</summary>
    public void EndMoveAroundChar()
    {
        const float Above = 10;
        Transform.Position = Transform.Position with { Y = Above };
        Transform.Rotation = 0;
        Keep(Transform.LocalMoveTo(localPos, ReturnTime));
        if (flight.isLoopMoveAroud)
            After(flight.delayNextMoveAround, MoveAroundChar);
    }

    /// <summary>Turns to a place near the ship, then thrusts there.</summary>
    public void DoSquidMove()
    {
        if (Ship == null)
        {
            After(WaitForShip, DoSquidMove);
            return;
        }
        var target = Ship.Position + new Vector2(Rand.Range(-2f, 2f), Rand.Range(-2f, 2f));
        Keep(Transform.TurnTo(Facing(target), ThrustTurn)).Then(() => MoveSquid(target));
    }

    public void MoveSquid(Vector2 target)
    {
        var to = Transform.Position + Rand.Range(0.8f, 1.1f) * (target - Transform.Position);
        // What would lead out of the field on one side slides along its edge.
        var x = Math.Clamp(to.X, -thrustField.X, thrustField.X);
        to = new(x, to.Y - (to.X - x));
        var y = Math.Clamp(to.Y, -thrustField.Y, thrustField.Y);
        to = new(to.X - (to.Y - y), y);
        Keep(Transform.MoveTo(to, flight.durationSquidMove + Rand.Range(-0.5f, 0.5f)).With(Ease.InOutQuad))
            .Then(() => After(flight.durationBetweentSquidMove / Math.Max(moveSpdMult, SlowestRest), DoSquidMove));
    }

    void MoveAround()
    {
        const float Speed = 5, TurnSpeed = 200, TurnTime = 4;
        if (!moveAroudChar || checkStun || enemy.checkFrozen)
            return;
        timeAround += Time.Delta;
        if (timeAround < TurnTime && Ship != null)
        {
            var off = (Facing(Ship.Position) - Transform.Rotation) % 360;
            off = off > 180 ? off - 360 : off < -180 ? off + 360 : off;
            Transform.Rotation += Math.Clamp(off, -TurnSpeed * Time.Delta, TurnSpeed * Time.Delta);
        }
        Transform.Position -= Transform.Up * (Speed * moveSpdMult * Time.Delta);
        if (MathF.Abs(Transform.Position.X) <= beyondView.X && MathF.Abs(Transform.Position.Y) <= beyondView.Y)
            return;
        moveAroudChar = false;
        EndMoveAroundChar();
        timeAround = 0;
    }
}
