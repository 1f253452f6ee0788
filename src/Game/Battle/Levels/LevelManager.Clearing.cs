namespace Torvane;

/// <summary>What the player sees of a cleared wave: its last bullets turn into coins, and more of them come down until the next one.</summary>
public partial class LevelManager
{
    const int Prize = 60;

    static readonly List<Hit> leftovers = [];

    void CelebrateClearedWave()
    {
        if (!Mode.CelebratesWaves)
            return;
        TurnBulletsIntoCoins();
        if (waveIndex == waveLength)
        {
            Spoils.Pour(Prize);
            SlowDown();
            return;
        }
        SoundManager.instance.PlaySoundFx("Pickup");
        if (!IsBossNext)
            Spoils.Trail();
    }

    /// <summary>The last blast of a level is to be seen. The battle cannot pause any more, so nobody else turns the clock.</summary>
    void SlowDown()
    {
        const float Slowest = 0.22f, Duration = 1.3f;
        Tweens.Drive(this, Slowest, 1, Duration, static pace => Time.Scale = pace).With(Ease.InCubic).Unscaled();
    }

    bool IsBossNext => IsBoss(waveIndex);

    bool IsBoss(int wave) => wave < levelWaveObjs.Count && levelWaveObjs[wave] is { } next && IsOfBoss(next);

    internal static void TurnBulletsIntoCoins()
    {
        Physics.OverlapBox(default, Renderer.View, 0, Layers.Mask(Layers.EnemyBullet), leftovers);
        foreach (var hit in leftovers)
            if (hit.Collider.Get<EBull>() is { } bullet)
            {
                Spoils.Scatter(bullet.Transform.Position);
                bullet.HitFlore();
            }
        leftovers.Clear();
    }
}
