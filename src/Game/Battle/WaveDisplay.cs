namespace Torvane;

/// <summary>The banner that names the level and counts the waves.</summary>
[StandIn]
public partial class WaveDisplay : Component
{
    public static WaveDisplay Instance;

    public static string GetBossName(int indexBoss) => "txt_boss_name" + (indexBoss + 1);

    public void ShowWave(bool endless, int waveIndex, int waveLength) { }

    public void ShowLoading() { }

    public void HideLoading() { }
}
