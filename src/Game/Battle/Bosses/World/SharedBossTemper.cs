namespace Torvane;

/// <summary>
/// A boss that many wear down is hardly seen to weaken. Its hull glows hotter instead, as that of the world does with its new guns, and from the second time
/// on it grows angrier by the second, and late in the battle much faster: nobody holds out for long.
/// </summary>
sealed class SharedBossTemper : Component
{
    const float FasterEachSecond = 0.025f, BulletsFasterEachSecond = 0.01f, WhenLate = 3;
    const int Late = 151;

    /// <summary>Seconds of the battle.</summary>
    public int[] hotter = [61, 151];

    WKBossController boss;
    int step;

    protected override void OnBegin() => boss = Get<WKBossController>();

    protected override void OnFrame()
    {
        if (TimeController.Instance is not { } clock)
            return;
        var haste = clock.timebonus < Late ? 1 : WhenLate;
        (boss.angryIncrAnim, boss.angryIncrBullet) = (FasterEachSecond * haste, BulletsFasterEachSecond * haste);
        if (step == hotter.Length || clock.timebonus < hotter[step])
            return;
        step++;
        BossKit.Dress(Host, step + 1);
        boss.animEvent.OnPlayAudio("Roar");
        boss.animEvent.OnMiniShakeScreen(0.4f);
        if (boss.BossWorld)
            OpeningBubble.Renew(); // one mistake is forgiven in each of its moods
        if (step < hotter.Length)
            return;
        boss.fxAngry.Play();
        boss.SetAngry(true, 0, 0);
    }
}
