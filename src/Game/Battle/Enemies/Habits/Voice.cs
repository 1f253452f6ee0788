namespace Torvane;

/// <summary>
/// Sings on the beat of the music: it draws breath one beat before. Those of
/// one wave sing one after the other, and who is warm sings twice as often.
/// The music goes on in a pause, and nobody sings to it.
/// </summary>
public sealed class Voice : Component
{
    public Enemy enemy;
    public Transform visual;
    public QorBaseShot song;
    public int every = 8;                         // beats

    int beat;

    protected override void OnEnabled() => beat = Now();

    /// <summary>It may have been shot with its breath drawn.</summary>
    protected override void OnDisabled()
    {
        Tweens.Stop(visual);
        visual.LocalScale = Vector2.One;
    }

    protected override void OnFrame()
    {
        var now = Now();
        if (now == beat || Time.Scale == 0 || !GameManager.isPlaying || enemy.hp <= 0 || enemy.checkFrozen || enemy.curEmpDur > 0)
            return;
        beat = now;
        var pause = enemy.HasElementalStatus(ElementalStatus.Warm) ? every / 2 : every;
        var left = pause - 1 - (beat + 2 * Math.Max(0, enemy.indexInWave)) % pause;
        if (left == 1)
            visual.ScaleTo(1.25f, 0.35f).With(Ease.OutQuad);
        if (left != 0)
            return;
        visual.ScaleTo(1, 0.25f).With(Ease.OutBack);
        song.Shot();
    }

    static int Now() => (int)SoundManager.instance.Beat;
}
