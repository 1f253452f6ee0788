/*
 * Lays lightning over the beam while it is lit and, at randomly drawn times, sends a chain laser
 * out through PlayerController. Enabling hides the ordinary lasers and draws the first wait;
 * disabling brings them back.
 */
namespace Torvane;

/// <summary>The evolve form of ship 5: from time to time lightning jumps on from what its beam touches.</summary>
public class WKEvolve5 : Component
{
    const float LeastReach = 0.5f, MostReach = 0.8f;

    public float chainDamage = 5;
    public LineLaser laser;
    public SceneObject normalLasers;            // hidden meanwhile
    public float[] autoPulseInterval = [];      // the shortest and the longest time between two
    public float nextAutoPulseTime;

    /// <summary>Crackles along the beam.</summary>
    public LineRenderer lightning;

    protected override void OnEnabled()
    {
        normalLasers?.SetActive(false);
        DrawNextPulse();
    }

    protected override void OnDisabled() => normalLasers?.SetActive(true);

    protected override void OnFrame()
    {
        var isLit = laser is { line.Host.Active: true };
        if (lightning != null)
        {
            lightning.On = isLit && laser.line.Count > 1;
            if (lightning.On)
                lightning.Set(laser.line[0], laser.line[1]);
        }
        // Unless there are exactly two interval values, no pulse comes by itself. A pulse that
        // falls due while the beam is dark is lost, not saved up, since the next time is drawn
        // either way.
        if (autoPulseInterval.Length != 2 || !GameManager.hasInstance || Time.Now < nextAutoPulseTime)
            return;
        Pulse();
        DrawNextPulse();
    }

    public void Pulse()
    {
        if (!GameManager.hasInstance || laser is not { line.Host.Active: true })
            return;
        var from = laser.Transform.Position;
        // With nothing hit, the chain starts partway along the beam: if HitPoint is 10 units off,
        // 5 to 8 units from the muzzle.
        var at = laser.IsHit ? laser.HitPoint : from + laser.Transform.Up * (Vector2.Distance(from, laser.HitPoint) * Rand.Range(LeastReach, MostReach));
        PlayerController.Instance.Evolve5_FireChainLaser(at, chainDamage);
    }

    void DrawNextPulse()
    {
        if (autoPulseInterval.Length == 2)
            nextAutoPulseTime = (float)Time.Now + Rand.Range(autoPulseInterval[0], autoPulseInterval[1]);
    }
}
