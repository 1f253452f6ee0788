namespace Torvane;

/// <summary>Keeps ten minutes between two offers of a rewarded video after battles.</summary>
public class EndgameBonusController : Component
{
    const float Cooldown = 600;

    public float lastShowVideoTime;

    public bool IsCooldownPassed() => Time.Real - lastShowVideoTime > Cooldown;

    public void ResetCooldown() => lastShowVideoTime = (float)Time.Real;

    protected override void OnWake() => ResetCooldown();
}
