namespace Torvane;

/// <summary>The head of the battle's screen: the gold that the battle has earned so far, and how far the level has come. It is there while the ship flies.</summary>
public sealed class BattleStatus : Component
{
    const float Away = 130, SlideTime = 0.35f;
    const float PerCoin = 0.11f; // of what is still to come

    public CurrencyPill gold;
    public Sheet track; // where the waves are counted
    public Icon boss;   // at its end

    SegmentBar waves;
    int shownWave;
    bool isAway;

    // What a loss would pay now and after this wave; when the level is won both are the prize.
    int least, most = -1;
    int paidWave = -1;
    float earned;

    /// <summary>Other battles show what the player owns.</summary>
    static bool EarnsGold => GameManager.Instance is { isCampaign: true } && GameManager.levelScene > 0 && !ItemManager.isSpecialMode;

    protected override void OnBegin()
    {
        GoldInapp.CheckGold(0); // reads the balance
        gold.Jump(EarnsGold ? 0 : GoldInapp.gold);
        if (isAway = IsToBeAway)
            Transform.LocalPosition = new(Transform.LocalPosition.X, Away);
    }

    protected override void OnFrame()
    {
        if (EarnsGold)
            CountCoins();
        else if (gold.Value != GoldInapp.gold)
            gold.Value = GoldInapp.gold;
        ShowWave();
        if (IsToBeAway == isAway)
            return;
        isAway = !isAway;
        Tweens.Stop(Transform);
        Transform.LocalMoveYTo(isAway ? Away : 0, SlideTime).With(isAway ? Ease.InBack : Ease.OutBack).Unscaled();
    }

    /// <summary>It comes with the ship, for until then the battle cannot pause.</summary>
    static bool IsToBeAway =>
        GameManager.state is not (GameManager.State.Playing or GameManager.State.StartGame or GameManager.State.WaitWin) || GameManager.Instance is { countMove: <= 1 };

    static int Wave => LevelManager.instanceExists ? LevelManager.Instance.waveIndex + 1 : 1;

    /// <summary>Each coin that arrives brings a part of what this wave is worth. Where no more come the rest is there at once.</summary>
    void CountCoins()
    {
        if (Wave != paidWave)
            ReadWorth();
        var coins = Spoils.TakeLanded();
        for (var i = 0; i < coins; i++)
            earned += (most - earned) * PerCoin;
        if (earned < least && !Spoils.AreComing)
            earned = least;
        if ((int)MathF.Ceiling(earned) is var now && now == gold.Value)
            return;
        gold.Jump(now);
        Tweens.Stop(gold.icon.Transform);
        gold.icon.Transform.LocalScale = new(1.35f);
        gold.icon.Transform.ScaleTo(1, 0.25f);
    }

    void ReadWorth()
    {
        var battle = GameManager.Instance;
        paidWave = Wave;
        if (LevelManager.instanceExists && paidWave > LevelManager.Instance.waveLength)
            least = most = battle.GoldOfWin(GameManager.IsReplay);
        else
            (least, most) = (battle.GoldOfLoss(paidWave), battle.GoldOfLoss(paidWave + 1));
    }

    /// <summary>Battles that name their waves in the place of a level have no track.</summary>
    void ShowWave()
    {
        if (!LevelManager.instanceExists || LevelManager.Instance is not { endless: false, enableStartingFirstWave: true } level || ItemManager.isSpecialMode)
            return;
        if (waves == null)
        {
            var isBoss = GameManager.levelScene % LevelManager.BossEvery == 0;
            waves = new(level.waveLength, 0, track.Rect.Width - (isBoss ? 34 : 0), height: 16);
            track.Add(waves.Pin(0, 0.5f));
            boss.Host.SetActive(isBoss);
        }
        var wave = Math.Min(Wave, level.waveLength);
        if (wave == shownWave)
            return;
        shownWave = waves.Value = wave;
        waves.segments[wave - 1].Transform.PunchScale(0.6f, 0.5f, 4);
    }
}
