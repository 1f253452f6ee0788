namespace Torvane;

/// <summary>The head of the battle's screen: the player's gold, and which wave of the level this is. It is there while the ship flies.</summary>
public sealed class BattleStatus : Component
{
    const float Away = 130, SlideTime = 0.35f, Room = 270;

    public CurrencyPill gold;
    public Label level, dot, wave;
    public Row place;

    int shownWave = -1;
    bool isAway;

    protected override void OnBegin()
    {
        GoldInapp.CheckGold(0); // reads the balance
        gold.Jump(GoldInapp.gold);
        if (isAway = IsToBeAway)
            Transform.LocalPosition = new(Transform.LocalPosition.X, Away);
    }

    protected override void OnFrame()
    {
        if (gold.Value != GoldInapp.gold)
            gold.Value = GoldInapp.gold;
        if (IsToBeAway != isAway)
        {
            isAway = !isAway;
            Tweens.Stop(Transform);
            Transform.LocalMoveYTo(isAway ? Away : 0, SlideTime).With(isAway ? Ease.InBack : Ease.OutBack).Unscaled();
        }
        var number = WaveToShow();
        if (number == shownWave)
            return;
        shownWave = number;
        dot.Host.SetActive(number > 0 && GameManager.levelScene > 0);
        wave.Text = number > 0 ? Text("txt_wave_x", number) : "";
        // Long words stay between the gold and the pause button.
        place.Transform.LocalScale = new(Math.Min(1, Room / (level.TextWidth + wave.TextWidth)));
    }

    /// <summary>It comes with the ship, for until then the battle cannot pause.</summary>
    static bool IsToBeAway =>
        GameManager.state is not (GameManager.State.Playing or GameManager.State.StartGame or GameManager.State.WaitWin) || GameManager.Instance is { countMove: <= 1 };

    /// <summary>0 before the first one, and where the battle names its waves in the place of a level.</summary>
    static int WaveToShow() =>
        LevelManager.instanceExists && LevelManager.Instance is { endless: false, enableStartingFirstWave: true } level && !ItemManager.isSpecialMode
            ? Math.Min(level.waveIndex + 1, level.waveLength) : 0;
}
