namespace Torvane;

/// <summary>Breaks up the pictures of one object for a moment. What belongs to the ship in a battle is <see cref="GlitchManager"/>'s.</summary>
public sealed class GlitchController : Component
{
    public Glitch glitch = Glitch.Full with { Amount = 1.5f };

    /// <summary>Broken up in place of the sprites and images of its object.</summary>
    public Look look;

    public bool isGlitching;

    readonly List<(Look Look, Glitch Before)> broken = [];
    float left;
    Tween twnFlash;

    /// <param name="amount">0 to 1.</param>
    public void SetGlitchAmount(float amount)
    {
        glitch.Amount = Math.Clamp(amount, 0, 1);
        foreach (var (look, _) in broken)
            look.Glitch = glitch;
    }

    public void TriggerGlitch(float duration = 0.5f)
    {
        left = duration;
        if (isGlitching)
            return;
        isGlitching = true;
        foreach (var one in Looks())
        {
            broken.Add((one, one.Glitch));
            one.Glitch = glitch;
        }
    }

    /// <summary>It begins with a flash.</summary>
    public void TriggerTeleport(float duration = 0.5f, float flashIntensity = 1)
    {
        twnFlash.Stop();
        TriggerGlitch(duration);
        twnFlash = Tweens.Drive(this, flashIntensity, 0, duration, Flash).With(Ease.OutQuad);
    }

    protected override void OnFrame()
    {
        if (isGlitching && (left -= Time.Delta) <= 0)
            Mend();
    }

    protected override void OnDisabled() => Mend();

    IEnumerable<Look> Looks() => look != null ? [look]
        : Host.AllInChildren<SpriteRenderer>().Select(static sprite => sprite.OwnLook)
        .Concat(Host.AllInChildren<Image>().Select(static image => image.Look ??= new()));

    void Mend()
    {
        twnFlash.Stop();
        Flash(0);
        foreach (var (one, before) in broken)
            one.Glitch = before;
        broken.Clear();
        isGlitching = false;
    }

    void Flash(float strength)
    {
        foreach (var (one, _) in broken)
            one.Flash = strength;
    }
}
