namespace Torvane;

/// <summary>A star that has been called: it stands at its place at once, and drifts away from there. Near it the ship's weapon is silent.</summary>
public class WKAttack_FallingStar_Projectile : WKEMPTrap
{
    public Vector2 landingPos;
    public SoundEffect landingSound;
    public Particles fxLanding;
    public bool moveFromCenter = true;            // or anywhere, or as it is set
    public bool randomDirection;
    public Vector2 randomSpeedRange;              // from x to y; none keeps its speed

    protected override void OnEnabled()
    {
        base.OnEnabled();
        selfMove = false;
        Run(CorWarp());
    }

    IEnumerator<Wait> CorWarp()
    {
        yield return Wait.Frame;
        Transform.Position = landingPos;
        if (randomSpeedRange != default)
            moveSpeed = Unit(moveSpeed) * Rand.Range(randomSpeedRange.X, randomSpeedRange.Y);
        if (moveFromCenter || randomDirection)
            moveSpeed = (moveFromCenter ? Unit(landingPos) : Anywhere()) * moveSpeed.Length();
        selfMove = true;
        fxLanding?.Play();
        landingSound?.Play();
    }

    static Vector2 Anywhere()
    {
        var (sin, cos) = MathF.SinCos(Rand.Range(0, MathF.Tau));
        return new(cos, sin);
    }

    static Vector2 Unit(Vector2 way) => way.Length() <= 1e-5f ? default : Vector2.Normalize(way);
}
