namespace Torvane;

/// <summary>Keeps ten minutes between two offers of a video after a battle.</summary>
public sealed class EndgameBonusController : Singleton<EndgameBonusController>
{
    const float Cooldown = 600;

    public float lastShowVideoTime;

    public bool IsCooldownPassed() => Time.Real - lastShowVideoTime > Cooldown;

    public void ResetCooldown() => lastShowVideoTime = (float)Time.Real;

    protected override void OnWake()
    {
        base.OnWake();
        Host.Keep();
        ResetCooldown();
    }
}
