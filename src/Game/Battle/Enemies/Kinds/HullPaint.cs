namespace Torvane;

/// <summary>
/// What a region makes of the enemies that come everywhere: so ten regions do not show the same swarm ten times. Those that a region has for itself
/// keep their colours, and stand out the more.
/// </summary>
/// <param name="flash">The light of a hit; silver hulls would vanish in white.</param>
public sealed class HullPaint(Look plain, Color? flash = null)
{
    /// <summary>As their pictures are drawn.</summary>
    public static readonly HullPaint None = new(null);

    HullPaint natives;

    public Look Plain { get; } = plain;

    /// <summary>For those that the region has for itself: they keep their colours, and stand in the same light.</summary>
    public HullPaint Natives => natives ??= Rimmed(new(), Plain.GlowColor, Color.Hex("#FFD9A0"));

    /// <summary>All enemies flash through the same three looks, dim to bright, so that a flash breaks no batch.</summary>
    public Look[] Flashes { get; } = [Struck(plain, 0.15f, flash), Struck(plain, 0.35f, flash), Struck(plain, 0.5f, flash)];

    /// <param name="rim">The light round them, which lifts them off a dark sky.</param>
    public static HullPaint Rimmed(Look look, Color rim, Color? flash = null)
    {
        (look.Glow, look.GlowColor, look.GlowWidth) = (0.6f, rim, 7);
        return new(look, flash);
    }

    static Look Struck(Look plain, float flash, Color? light)
    {
        var struck = plain?.Copy() ?? new();
        var whole = 1 - (1 - struck.Flash) * (1 - flash);
        struck.FlashColor = Color.Lerp(struck.FlashColor, light ?? Color.White, flash / whole);
        struck.Flash = whole;
        return struck;
    }
}
