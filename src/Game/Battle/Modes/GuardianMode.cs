/*
 * Fills a short battle by queueing the same wave content again and again.
 */
namespace Torvane;

/// <summary>Five waves that try out the guardian.</summary>
sealed class GuardianMode() : BattleMode(GamePlayMode.Guardian, "Guardian", "LoadingGuardian")
{
    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    public override void LoadWaves(LevelManager waves)
    {
        // Set before the loop, which takes its end from it.
        waves.waveLength = 5;
        for (var wave = 1; wave <= waves.waveLength; wave++)
            waves.HandleLoadLevel("LevelTestMarouk", false);
    }
}
