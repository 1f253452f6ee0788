namespace Torvane;

/// <summary>Shots of poison at the ship, from wherever it is told.</summary>
public class TrapPoisonBull : Component
{
    public QorLinearLockOnShot shooter;

    public void Active(float x, float y)
    {
        shooter.Transform.Position = new(x, y);
        shooter.Shot();
    }
}
