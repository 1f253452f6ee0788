namespace Torvane;

/// <summary>The head of the battle's screen: the player's gold, and which level and wave this is. It leaves while the battle is over.</summary>
public sealed class BattleStatus : Component
{
    const float Away = 130, SlideTime = 0.35f;

    public CurrencyPill gold;
    public Label place;

    int level = -1, wave = -1;
    bool isAway;

    protected override void OnBegin() => GoldInapp.CheckGold(0); // reads the balance

    protected override void OnFrame()
    {
        if (gold.Value != GoldInapp.gold)
            gold.Value = GoldInapp.gold;
        var isOver = GameManager.state is not (GameManager.State.Playing or GameManager.State.StartGame or GameManager.State.WaitWin);
        if (isOver != isAway)
        {
            isAway = isOver;
            Tweens.Stop(Transform);
            Transform.LocalMoveYTo(isAway ? Away : 0, SlideTime).With(isAway ? Ease.InBack : Ease.OutBack).Unscaled();
        }
        if (!LevelManager.instanceExists || level == GameManager.levelScene && wave == LevelManager.Instance.coutWave)
            return;
        level = GameManager.levelScene;
        wave = LevelManager.Instance.coutWave;
        var waveText = wave > 0 ? LocalizationManager.GetLocalizedValue("txt_wave_x", wave) : "";
        place.Text = level == 0 ? waveText : $"{LocalizationManager.GetLocalizedValue("txt_level_x", level)}{(wave > 0 ? " · " : "")}{waveText}";
    }
}
