namespace Torvane;

/// <summary>What the player sees of a cleared wave: its last bullets turn into coins, and more of them come down until the next one.</summary>
public partial class LevelManager
{
    const int Prize = 60;

    static readonly List<Hit> leftovers = [];

    void CelebrateClearedWave()
    {
        if (mPlayMode != GamePlayMode.Campaign)
            return;
        TurnBulletsIntoCoins();
        if (waveIndex == waveLength)
            Spoils.Pour(Prize);
        else if (!IsBossNext)
            Spoils.Trail();
    }

    bool IsBossNext => waveIndex < levelWaveObjs.Count && levelWaveObjs[waveIndex] is { } next && next.Get<WKBossVariant>() != null;

    static void TurnBulletsIntoCoins()
    {
        Physics.OverlapBox(default, Renderer.View, 0, Layers.Mask(Layers.EnemyBullet), leftovers);
        foreach (var hit in leftovers)
            if (hit.Collider.Get<EBull>() is { } bullet)
            {
                Spoils.Drop(bullet.Transform.Position);
                bullet.HitFlore();
            }
    }
}
