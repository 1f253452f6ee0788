namespace Torvane;

/// <summary>
/// Where the ship has one life, it begins in a bubble: until it has found some power the first blow takes only that, and no flight is over before it has begun.
/// </summary>
sealed class OpeningBubble : Component
{
    /// <summary>As long as a ship needs to find some power.</summary>
    const float Opening = 45;

    const float Arrival = 1, Farewell = 2;

    /// <summary>Who was hit needs a moment to find his way out of there: the second blow seldom waits for longer.</summary>
    const float Recovery = 4;

    /// <summary>How long it lasts, or 0 until something bursts it.</summary>
    public float seconds = Opening;

    bool isShown;

    public static SceneObject Make() => new("Opening") { new OpeningBubble() };

    /// <summary>A new one, if the last is gone. It waits for its blow.</summary>
    public static void Renew() => Renew(0);

    /// <summary>A new one that lasts for so many seconds.</summary>
    public static void Renew(float seconds)
    {
        if (Scenes.Find<OpeningBubble>() is null)
            new SceneObject("Opening") { new OpeningBubble { seconds = seconds } }.Place();
    }

    /// <summary>
    /// There is one life before the first price. So one mistake is forgiven early, one in the second half, and one in the last wave; where it shall be easy,
    /// one in each wave.
    /// </summary>
    public static void RenewInTurn(LevelManager waves, bool isEasy = false)
    {
        if (isEasy || waves.waveIndex % Math.Max(1, waves.waveLength / 2) == 0 || waves.waveIndex == waves.waveLength - 1)
            Renew();
    }

    /// <summary>Answers what has saved the ship, or null.</summary>
    public static string Absorb(Player ship, bool isForced, string killSource)
    {
        if (isForced || Scenes.Find<OpeningBubble>() is not { } bubble)
            return null;
        ship.PlayDeadExplosion(false, killSource);
        ship.SetInvul(Recovery);
        bubble.Burst();
        return "bubble";
    }

    protected override void OnBegin()
    {
        After(Arrival, () => isShown = true);
        if (seconds <= 0)
            return;
        After(seconds - Farewell, static () => LastBlinks.Before(Farewell, Player.Instance?.safeZone));
        After(seconds, Burst);
    }

    /// <summary>Other protections share its sign, and take it away when they end.</summary>
    protected override void OnFrame()
    {
        if (isShown && Player.Instance is { safeZone.ActiveSelf: false } ship)
            ship.ShowSafeZone();
    }

    void Burst()
    {
        isShown = false;
        Player.Instance?.ShowSafeZone(false);
        Host.Destroy();
    }
}
