namespace Torvane;

/// <summary>
/// A boss of the world is never seen to weaken. With its new guns its hull glows hotter instead, and from the last of them on it grows angrier by the second:
/// nobody holds out for long.
/// </summary>
sealed class WorldBossTemper : Component
{
    const float FasterEachSecond = 0.025f, BulletsFasterEachSecond = 0.01f;

    /// <summary>Seconds of the battle.</summary>
    static readonly int[] hotter = [61, 151];

    WKBossController boss;
    SpriteRenderer[] hull;
    int step;

    protected override void OnBegin()
    {
        boss = Get<WKBossController>();
        (boss.angryIncrAnim, boss.angryIncrBullet) = (FasterEachSecond, BulletsFasterEachSecond);
        hull = [.. Host.AllInChildren<SpriteRenderer>(inactive: true).Where(static sprite => sprite.Look == null && sprite.Picture?.Path != null)];
    }

    protected override void OnFrame()
    {
        if (step == hotter.Length || TimeController.Instance is not { } clock || clock.timebonus < hotter[step])
            return;
        step++;
        var look = BossKit.Temper(step + 1);
        foreach (var sprite in hull)
            sprite.Look = look;
        boss.animEvent.OnPlayAudio("Roar");
        boss.animEvent.OnMiniShakeScreen(0.4f);
        if (step < hotter.Length)
            return;
        boss.fxAngry.Play();
        boss.SetAngry(true, 0, 0);
    }
}
