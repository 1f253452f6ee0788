namespace Torvane;

/// <summary>
/// The head of the battle's screen: the gold that the battle pays by now, what the present wave adds to it, and how far the level has come. It is there
/// while the ship flies.
/// </summary>
public sealed class BattleStatus : Component
{
    const float Away = 240, SlideTime = 0.35f;
    const float PerCoin = 0.11f; // of what is still missing

    public CurrencyPill gold; // the player's, however the battle ends
    public Label more;        // his once the wave is cleared
    public Sheet track;       // where the waves are counted
    public Icon boss;         // at its end

    SegmentBar waves;
    int shownWave;
    bool isAway;

    (int Wave, float Bonus) readFor = (-1, 0);
    int worth, hope;          // what the battle would pay if it ended now, and once this wave is cleared
    float earned;             // so much has been counted
    int shownMore;

    static BattleMode Mode => BattleMode.Current;

    protected override void OnBegin()
    {
        GoldInapp.CheckGold(0); // reads the balance
        gold.Jump(Mode.CountsGold ? 0 : Mode.GoldAtHand);
        if (isAway = IsToBeAway)
            Transform.LocalPosition = new(Transform.LocalPosition.X, Away);
    }

    protected override void OnFrame()
    {
        if (Mode.CountsGold)
            CountCoins();
        else if (!IsToBeAway && gold.Value != Mode.GoldAtHand)
            gold.Value = Mode.GoldAtHand;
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
        var counted = (int)MathF.Ceiling(earned);
        var safe = Math.Min(counted, worth);
        if (counted - safe != shownMore)
        {
            shownMore = counted - safe;
            more.Text = shownMore > 0 ? "+" + Grouped(shownMore) : "";
        }
        if (safe == gold.Value)
            return;
        gold.Jump(safe);
        Beat();
    }

    /// <summary>A wave brings what it is worth, and no more; the prize is there when the level is won.</summary>
    void ReadWorth()
    {
        var battle = GameManager.Instance;
        var isWon = !Mode.IsEndless && GameManager.state is (GameManager.State.WaitWin or GameManager.State.Win);
        var wave = isWon ? int.MaxValue : LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;
        if (readFor == (wave, battle.expertItemGoldBonus))
            return;
        readFor = (wave, battle.expertItemGoldBonus);
        worth = Mode.GoldOf(battle, wave, isWon);
        hope = isWon ? worth : Mode.GoldOf(battle, wave + 1, isWon: false);
        earned = Math.Min(earned, hope);
    }

    void Beat()
    {
        var coin = gold.icon.Transform;
        Tweens.Stop(coin);
        coin.LocalScale = new(1.35f);
        coin.ScaleTo(1, 0.25f);
    }

    /// <summary>Runs that name their waves in the place of a level have no track, and a single wave needs none.</summary>
    void ShowWave()
    {
        if (!LevelManager.instanceExists || LevelManager.Instance is not { enableStartingFirstWave: true, waveLength: > 1 } level || Mode.IsEndless)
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
