namespace Torvane;

/// <summary>Lets fewer particles out while the machine cannot keep up, and more again when it can.</summary>
public class WKOptimize_Particle : Component
{
    public const int minFrameRate = 55;

    public Particles ps;

    /// <summary>Between these it changes, as a share of what the effect was made with.</summary>
    public (float Least, float Most) range = (0.1f, 1);

    /// <summary>How much one change makes; 0 is a tenth of the range.</summary>
    public float step;

    /// <summary>What the way lets out is changed; otherwise the most that may be there at once.</summary>
    public bool useEmission = true;

    float rate, share = 1;
    int most;

    protected override void OnWake()
    {
        ps ??= Get<Particles>();
        (rate, most) = (ps.RateOverDistance, ps.Most);
        if (step == 0)
            step = (range.Most - range.Least) * 0.1f;
    }

    protected override void OnEnabled() => Run(Watch());

    public void Optimize() => Optimize(Pace.Pictures);

    /// <param name="pictures">In the last second; 0 while nobody knows.</param>
    internal void Optimize(int pictures)
    {
        if (pictures == 0 || pictures == minFrameRate)
            return;
        share = Math.Clamp(share + (pictures < minFrameRate ? -step : step), range.Least, range.Most);
        if (useEmission)
            ps.RateOverDistance = rate * share;
        else
            ps.Most = (int)MathF.Ceiling(most * share);
    }

    IEnumerator<Wait> Watch()
    {
        while (true)
        {
            Optimize();
            yield return Math.Max(0.1f, ps.Lifetime.Max);
        }
    }
}
