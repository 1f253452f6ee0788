namespace Torvane;

/// <summary>The head of the battle's screen: the player's gold, and which level and wave this is.</summary>
public sealed class BattleStatus : Component
{
    public CurrencyPill gold;
    public Label place;

    int level = -1, wave = -1;

    protected override void OnBegin() => GoldInapp.CheckGold(0); // reads the balance

    protected override void OnFrame()
    {
        gold.Value = GoldInapp.gold;
        if (!LevelManager.instanceExists || (level == GameManager.levelScene && wave == LevelManager.Instance.coutWave))
            return;
        level = GameManager.levelScene;
        wave = LevelManager.Instance.coutWave;
        place.Text = level == 0 ? $"WAVE {wave}" : $"LEVEL {level} · WAVE {wave}";
    }
}
