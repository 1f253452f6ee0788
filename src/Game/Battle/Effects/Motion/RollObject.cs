namespace Torvane;

/// <summary>Turns all the time.</summary>
public class RollObject : Component
{
    public bool roll;

    /// <summary>Degrees a second.</summary>
    public float speedRoll;

    protected override void OnEnabled() => roll = true;

    protected override void OnFrame()
    {
        if (roll)
            Transform.LocalRotation += speedRoll * Time.Delta;
    }
}
