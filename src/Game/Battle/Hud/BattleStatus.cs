namespace Torvane;

/// <summary>
/// The head of the battle's screen: the gold that the battle has earned so far, and how far the level has come. It is there while the ship flies.
/// </summary>
public sealed class BattleStatus : Component
{
    const float Away = 240, SlideTime = 0.35f;
    const float PerCoin = 0.11f; // of what is still missing

    public CurrencyPill gold;
    public Sheet track;       // where the waves are counted
    public Icon boss;         // at its end

    SegmentBar waves;
    int shownWave;
    bool isAway;

    int worthOfWave = -1;
    int worth, hope;          // what the battle would pay if it ended now, and once this wave is cleared
    float earned;             // so much has been counted

    /// <summary>Other battles show what the player owns, and a daily challenge what he has caught there.</summary>
    static bool EarnsGold => IsRun || GameManager.Instance is { isCampaign: true } && GameManager.levelScene > 0 && !ItemManager.isSpecialMode;

    static int Owned => GameManager.Instance is { isDailyChallenge: true } ? ItemManager.totalRewardGold : GoldInapp.gold;

    static bool IsRun => GameManager.Instance is { Mode: EndlessMode };

    protected override void OnBegin()
    {
        GoldInapp.CheckGold(0); // reads the balance
        gold.Jump(EarnsGold ? 0 : Owned);
        if (isAway = IsToBeAway)
            Transform.LocalPosition = new(Transform.LocalPosition.X, Away);
    }

    protected override void OnFrame()
    {
        if (EarnsGold)
            CountCoins();
        else if (gold.Value != Owned)
            gold.Value = Owned;
        ShowWave();
        if (IsToBeAway == isAway)
            return;
        isAway = !isAway;
        Tweens.Stop(Transform);
        Transform.LocalMoveYTo(isAway ? Away : 0, SlideTime).With(isAway ? Ease.InBack : Ease.OutBack).Unscaled();
    }

    /// <summary>It comes with the ship, for until then the battle cannot pause.</summary>
    static bool IsToBeAway =>
        GameManager.state is not (GameManager.State.Playing or GameManager.State.StartGame or GameManager.State.WaitWin)
            || GameManager.Instance is { countMove: <= ShipFlight.FlyingIn };

    /// <summary>Each coin that arrives brings a part of what the wave is worth. When no more come, all that is safe is there at once.</summary>
    void CountCoins()
    {
        ReadWorth();
        for (var coins = Spoils.TakeLanded(); coins > 0; coins--)
        {
            earned += (hope - earned) * PerCoin;
            Beat();
        }
        if (!Spoils.AreComing)
            earned = Math.Max(earned, worth);
        if ((int)MathF.Ceiling(earned) is var now && now == gold.Value)
            return;
        gold.Jump(now);
        Beat();
    }

    /// <summary>It never promises more than the present wave will bring; the prize is there when the level is won.</summary>
    void ReadWorth()
    {
        var battle = GameManager.Instance;
        var isWon = !IsRun && GameManager.state is (GameManager.State.WaitWin or GameManager.State.Win);
        var wave = isWon ? int.MaxValue : LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;
        if (wave == worthOfWave)
            return;
        worthOfWave = wave;
        worth = isWon ? battle.GoldOfWin(GameManager.IsReplay) : GoldOf(wave);
        hope = isWon ? worth : GoldOf(wave + 1);

        int GoldOf(int wave) => IsRun ? battle.GoldOfRun(wave) : battle.GoldOfLoss(wave);
    }

    void Beat()
    {
        var coin = gold.icon.Transform;
        Tweens.Stop(coin);
        coin.LocalScale = new(1.35f);
        coin.ScaleTo(1, 0.25f);
    }

    /// <summary>Runs that name their waves in the place of a level have no track.</summary>
    void ShowWave()
    {
        if (!LevelManager.instanceExists || LevelManager.Instance is not { endless: false, enableStartingFirstWave: true } level)
            return;
        if (waves == null)
        {
            var isBoss = level.EndsWithBoss;
            waves = new(level.waveLength, 0, track.Rect.Width - (isBoss ? 34 : 0), height: 16);
            track.Add(waves.Pin(0, 0.5f));
            boss.Host.SetActive(isBoss);
        }
        var wave = Math.Min(level.waveIndex + 1, level.waveLength);
        if (wave == shownWave)
            return;
        shownWave = waves.Value = wave;
        waves.segments[wave - 1].Transform.PunchScale(0.6f, 0.5f, 4);
    }
}
