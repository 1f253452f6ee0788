/*
 * Loads 50 boss levels before play and shows them in order, naming each boss just before its wave
 * is assigned.
 */
namespace Torvane;

/// <summary>All bosses of the campaign in a row, for whoever films them.</summary>
sealed class VideoMode() : BattleMode(GamePlayMode.Video, "Video", "LoadingVideo")
{
    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    public override void LoadWaves(LevelManager waves)
    {
        waves.waveLength = 50;
        // Bosses stand at multiples of BossEvery, so wave 3 takes level 3 * BossEvery. Counting
        // from 1 skips level 0.
        for (var wave = 1; wave <= waves.waveLength; wave++)
            waves.HandleLoadLevel($"{LevelManager.Bosses}{wave * LevelManager.BossEvery}-1", true);
    }

    public override void ShowWave(LevelManager waves)
    {
        waves.CheckChangeBackgroundMusic();
        // waveIndex counts from 0, so the first boss is named as number 1.
        NameBossView.Instance.Show(waves.waveIndex + 1, 1, -1);
        waves.Assign();
    }

    public override void Announce(WaveDisplay banners) => banners.ShowLevelMode(this, 0, 0);

    public override (string, string)? TitleOf(int level, int difficulty) => (Text("txt_mission", "S50"), Text("txt_ready"));

    public override (string, string) Count(int wave, int waves) => (Text("btn_fight") + "!", "");

    public override IEnumerable<string> MadeAhead => [];

    public override bool HasQuestItems => false;
}
