namespace Torvane;

/// <summary>Turns its object for as long as it is shown.</summary>
public class WKSpin : Component
{
    public float startDelay;                      // after each showing
    public float speed = 1;                       // degrees a second
    public float speedMult = 1;

    // Two values or more draw a new speed with each showing: one between the first two, not in the dead zone, or one of the list.
    public List<float> randomOnEnable = [];
    public List<float> randomDeadzone = [];
    public bool absoluteRandomSpeed;

    public bool reverseOnNegX;                    // turns the other way on the left half of the field
    public bool zeroOnEnable, zeroOnDisable;

    /// <summary>Turns against this object.</summary>
    public Transform opposite;
    public float oppTwnZeroDur;

    /// <summary>After each turn and each return to zero.</summary>
    public Action onRefresh;

    public float curDelay, actualSpeed = 1;

    float Directed => reverseOnNegX && Transform.Position.X < 0 ? -speed : speed;

    public void SetSpeedMult(float mult) => speedMult = mult;

    public void Restart() => Zero();

    public void Zero()
    {
        Transform.LocalRotation = 0;
        if (opposite != null && oppTwnZeroDur > 0)
            opposite.LocalTurnTo(0, oppTwnZeroDur);
        else if (opposite != null)
            opposite.LocalRotation = 0;
        onRefresh?.Invoke();
    }

    protected override void OnEnabled()
    {
        if (randomOnEnable.Count > 1)
            speed = DrawSpeed();
        curDelay = startDelay;
        actualSpeed = Directed;
        if (zeroOnEnable)
            Zero();
    }

    protected override void OnFrame()
    {
        if (curDelay > 0)
        {
            curDelay -= Time.Delta;
            return;
        }
        actualSpeed = Directed * speedMult;
        if (actualSpeed != 0)
        {
            Transform.LocalRotation += Time.Delta * actualSpeed;
            if (opposite != null)
                opposite.LocalRotation -= Time.Delta * actualSpeed;
        }
        onRefresh?.Invoke();
    }

    protected override void OnDisabled()
    {
        if (zeroOnDisable && Host != null)
            Zero();
    }

    float DrawSpeed()
    {
        if (absoluteRandomSpeed)
            return randomOnEnable.GetRandomElement();
        if (randomDeadzone.Count != 2)
            return Rand.Range(randomOnEnable[0], randomOnEnable[1]);
        var side = Rand.Value > 0.5f ? 0 : 1;
        return Rand.Range(randomDeadzone[side], randomOnEnable[side]);
    }
}
