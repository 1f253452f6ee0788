namespace Torvane;

/// <summary>
/// Where the ship has one life, it begins in a bubble: until it has found some power the first blow takes only that, and no flight is over before it has begun.
/// </summary>
sealed class OpeningBubble : Component
{
    const float Arrival = 1, Opening = 45;

    /// <summary>How long it lasts, or 0 until something bursts it.</summary>
    public float seconds = Opening;

    bool isShown;

    public static SceneObject Make() => new("Opening") { new OpeningBubble() };

    /// <summary>A stage brings a new one, if the last is gone, and it waits for its blow.</summary>
    public static void Renew()
    {
        if (Scenes.Find<OpeningBubble>() is null)
            new SceneObject("Opening") { new OpeningBubble { seconds = 0 } }.Place();
    }

    /// <summary>Answers what has saved the ship, or null.</summary>
    public static string Absorb(Player ship, bool isForced, string killSource)
    {
        if (isForced || Scenes.Find<OpeningBubble>() is not { } bubble)
            return null;
        ship.PlayDeadExplosion(false, killSource);
        ship.EndLife();
        bubble.Burst();
        return "bubble";
    }

    protected override void OnBegin()
    {
        After(Arrival, () => isShown = true);
        if (seconds > 0)
            After(seconds, Burst);
    }

    /// <summary>Other protections share its sign, and take it away when they end.</summary>
    protected override void OnFrame()
    {
        if (isShown && Player.Instance is { safeZone.ActiveSelf: false } ship)
            ship.ShowSafeZone();
    }

    /// <summary>Whoever has brought a second life along keeps the sign of that.</summary>
    void Burst()
    {
        isShown = false;
        if (!ItemManager.life)
            Player.Instance?.safeZone?.SetActive(false);
        Host.Destroy();
    }
}
