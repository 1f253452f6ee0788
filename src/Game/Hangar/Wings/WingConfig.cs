namespace Torvane;

/// <summary>Tuning of what the super wings do to other players.</summary>
public partial class WingConfig : WKRemoteScriptableObject<WingConfig>
{
    public int TotalShot = 14;                       // confusing shots, and the seconds between them
    public float TimePerShot = 0.65f;
    public float timeBeetweenShots = 2;              // between slowing beams
}
