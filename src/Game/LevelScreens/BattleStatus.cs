namespace Torvane;

/// <summary>The head of the battle's screen: the player's gold, and which wave of the level this is. It leaves while the battle is over.</summary>
public sealed class BattleStatus : Component
{
    const float Away = 130, SlideTime = 0.35f;

    public CurrencyPill gold;
    public Label wave;

    int shownWave = -1;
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
        var number = WaveToShow();
        if (number == shownWave)
            return;
        shownWave = number;
        wave.Text = number > 0 ? "· " + LocalizationManager.GetLocalizedValue("txt_wave_x", number) : "";
    }

    /// <summary>0 before the first one, and where the battle names its waves in the place of a level.</summary>
    static int WaveToShow() =>
        LevelManager.instanceExists && LevelManager.Instance is { endless: false, enableStartingFirstWave: true } level && !ItemManager.isSpecialMode
            ? Math.Min(level.waveIndex + 1, level.waveLength) : 0;
}
