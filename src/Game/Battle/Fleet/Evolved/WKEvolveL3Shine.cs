namespace Torvane;

/// <summary>The light round a ship of the third evolve level. The one that woke last shines: that of the battle, or of the hangar.</summary>
public sealed class WKEvolveL3Shine : Component
{
    static WKEvolveL3Shine instance;

    public Particles ps;

    static Particles Shown => instance != null ? instance.ps : null;

    public static void Play()
    {
        if (Shown is { IsPlaying: false } shine)
            shine.Play();
    }

    public static void Stop()
    {
        if (Shown is { IsPlaying: true } shine)
            shine.Stop();
    }

    public static void SetStartColor(Color color) => Shown?.SetStartColor(color, withChildren: false);

    public static void SetStartColorAlpha(float alpha)
    {
        if (Shown is { } shine)
            shine.StartColor = shine.StartColor.Fade(alpha);
    }

    protected override void OnWake() => instance = this;
}
