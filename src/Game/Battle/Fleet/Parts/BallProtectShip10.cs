namespace Torvane;

/// <summary>An ember that guards ship 10. What it touches says what happens: an ordinary enemy goes with it.</summary>
public class BallProtectShip10 : Component
{
    /// <summary>Lightning jumps on from where it went out.</summary>
    public bool isEvolve;
    public float dmg;

    protected override void OnEnabled()
    {
        if (PlayerController.Instance is { } gun)
            dmg = Ship10Controller.dmgBall[Math.Min(gun.levelBull, SyncDataUtil.MAX_BULLET)];
    }
}
