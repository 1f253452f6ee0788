/*
 * Runs one wave five times over: LoadWaves asks for the same path each time, and Enemies is the
 * template under that path.
 */
namespace Torvane;

/// <summary>Five waves that try out the guardian.</summary>
sealed class GuardianMode() : BattleMode(GamePlayMode.Guardian, "Guardian", "LoadingGuardian")
{
    const string Wave = "LevelTestMarouk";

    /// <summary>
    /// Replaces the inherited parts, as base.Parts() is not called.
    /// </summary>
    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    public override void LoadWaves(LevelManager waves)
    {
        // Must come before the loop, which takes its bound from it.
        waves.waveLength = 5;
        for (var wave = 1; wave <= waves.waveLength; wave++)
            waves.HandleLoadLevel(Wave, false);
    }

    /// <summary>A plain one, known from the campaign.</summary>
    [Template(Wave)]
    static SceneObject Enemies() => LevelContent.Find("Level9-2").Build();

    public override bool HasDrops => false;

    public override bool HasQuestItems => false;

    public override bool ShowsPower => false;
}
