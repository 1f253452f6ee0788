namespace Torvane;

/// <summary>
/// Where the ship has one life, it begins in a bubble: until it has found some power the first blow takes only that, and no flight is over before it has begun.
/// </summary>
sealed class OpeningBubble : Component
{
    const float Arrival = 1, Seconds = 45;

    public static SceneObject Make() => new("Opening") { new OpeningBubble() };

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
        After(Arrival, static () => Player.Instance?.ShowSafeZone());
        After(Seconds, Burst);
    }

    /// <summary>Whoever has brought a second life along keeps the sign of that.</summary>
    void Burst()
    {
        if (!ItemManager.life)
            Player.Instance?.safeZone?.SetActive(false);
        Host.Destroy();
    }
}
