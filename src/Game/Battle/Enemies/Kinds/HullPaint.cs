namespace Torvane;

/// <summary>
/// What a region makes of the enemies that come everywhere: so ten regions do not show the same swarm ten times. Those that a region has for itself
/// keep their colours, and stand out the more.
/// </summary>
public sealed class HullPaint(Look plain)
{
    /// <summary>As their pictures are drawn.</summary>
    public static readonly HullPaint None = new(null);

    public Look Plain { get; } = plain;

    /// <summary>All enemies flash through the same three looks, dim to bright, so that a flash breaks no batch.</summary>
    public Look[] Flashes { get; } = [Struck(plain, 0.2f), Struck(plain, 0.35f), Struck(plain, 0.5f)];

    static Look Struck(Look plain, float flash)
    {
        var struck = plain?.Copy() ?? new();
        var whole = 1 - (1 - struck.Flash) * (1 - flash);
        struck.FlashColor = Color.Lerp(struck.FlashColor, Color.White, flash / whole);
        struck.Flash = whole;
        return struck;
    }
}
