namespace Torvane;

/// <summary>Dims the fires on the wrecked parts of a boss. They would betray one that hides.</summary>
public sealed class WKDimBurnEffect : Component
{
    public float alpha;
    public WKBossController boss;

    public void Dim()
    {
        foreach (var part in boss.childModules)
            if (part.effectBurning != null)
                foreach (var fire in part.effectBurning.Host.AllInChildren<Particles>(inactive: true))
                    fire.StartColor = fire.StartColor.Fade(alpha);
    }
}
