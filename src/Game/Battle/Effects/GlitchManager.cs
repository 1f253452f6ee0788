namespace Torvane;

/// <summary>Lets the ship, and what flies with it, break up like a bad signal for a moment. It does so with the looks that they are drawn in.</summary>
public sealed class GlitchManager : Component
{
    public static GlitchManager instance;

    public Glitch glitch = Glitch.Full with { Amount = 1.5f };

    readonly HashSet<SpriteRenderer> sprites = [];
    readonly HashSet<Image> images = [];
    readonly HashSet<Look> broken = [];
    Tween twnFlash;

    public bool IsGlitching => broken.Count > 0;

    public void AddSpriteRenderersToGlitchList(IEnumerable<SpriteRenderer> more) => sprites.UnionWith(more);

    public void AddImagesToGlitchList(IEnumerable<Image> more) => images.UnionWith(more);

    /// <param name="duration">Of real time: it ends also while the battle stands still. Of several the first to end ends them all.</param>
    public void TriggerGlitchEffect(float duration = 0.5f)
    {
        sprites.RemoveWhere(static sprite => sprite.IsDestroyed);
        images.RemoveWhere(static image => image.IsDestroyed);
        foreach (var sprite in sprites)
            broken.Add(sprite.Look ??= new());
        foreach (var image in images)
            broken.Add(image.Look ??= new());
        foreach (var look in broken)
            look.Glitch = glitch;
        Run(MendAfter(duration));
    }

    /// <summary>It begins with a flash.</summary>
    public void TriggerTeleportEffect(float duration = 1, float flashIntensity = 0.8f)
    {
        TriggerGlitchEffect(duration);
        twnFlash.Stop();
        twnFlash = Tweens.Drive(this, flashIntensity, 0, duration, Flash).With(Ease.OutQuad);
    }

    /// <summary>Forgets them all, whole as they were.</summary>
    public void ClearOverlays()
    {
        Mend();
        sprites.Clear();
        images.Clear();
    }

    protected override void OnWake() => instance = this;

    protected override void OnDestroyed()
    {
        Mend();
        if (Player.glitchManagerObj == Host)
            Player.glitchManagerObj = null;
    }

    IEnumerator<Wait> MendAfter(float duration)
    {
        yield return Wait.Real(duration);
        Mend();
    }

    void Mend()
    {
        twnFlash.Stop();
        Flash(0);
        foreach (var look in broken)
            look.Glitch = default;
        broken.Clear();
    }

    void Flash(float strength)
    {
        foreach (var look in broken)
            look.Flash = strength;
    }
}
