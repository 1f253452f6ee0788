namespace Torvane;

/// <summary>Tells a turret what the clips of its gun have come to.</summary>
public class BelvedereAnimController : Component
{
    public BelvedereEnemy enemy;

    public void StartLaserGun() => enemy.StartLaserGun();

    public void EndLaserGun() => enemy.EndLaserGun();
}
