namespace Torvane;

/// <summary>The gold of a result. It counts up as the result comes, and once more when it is doubled.</summary>
public class GoldDoubleView : Singleton<GoldDoubleView>
{
    const float CountTime = 0.9f, DoubleTime = 1.5f, Tick = 0.06f, Flight = 0.4f;
    const int Coins = 10;

    public Label txtGold;
    public Icon coin;

    /// <summary>Lights up behind gold that is doubled.</summary>
    public Image effX2Gold;

    /// <summary>The result of an endless run has no other who writes its gold.</summary>
    public bool isEndless;

    int goal;

    /// <summary>Who has bought double gold sees it double: the first half comes with the result.</summary>
    static int First => WKEncryptedData.GetInt("x2Gold") == 1 ? GameManager.goldMake / 2 : GameManager.goldMake;

    /// <summary>The level's gold has come in a second time.</summary>
    public void RunDouble() => Double(GameManager.goldMake, 2 * GameManager.goldMake);

    /// <summary>For those whose gold is always doubled; the result has both halves already.</summary>
    public void AutoRunDouble() => Double(First, GameManager.goldMake);

    /// <summary>The gold of the result, from nothing.</summary>
    public void CountUp(float delay, bool withCoins)
    {
        Count(0, First, delay, CountTime);
        for (var i = 0; withCoins && i < Coins; i++)
            Throw(delay + i * (CountTime - Flight) / Coins);
    }

    /// <summary>Shows at once what it counts to.</summary>
    public void Finish()
    {
        Tweens.Stop(this);
        Write(goal);
    }

    protected override void OnEnabled()
    {
        _instance = this;
        goal = First;
        if (isEndless)
            Write(goal);
    }

    /// <summary>A coin comes down from the stars.</summary>
    void Throw(float delay)
    {
        const float Side = 2.4f, Low = 2, High = 3.6f;
        var flying = new Icon("gold", 52) { Tint = Color.White.Fade(0) }.Floating();
        Host.Add(flying.Host);
        var goal = coin.Transform.Position;
        flying.Transform.Position = goal + new Vector2(Rand.Looks.Range(-Side, Side), Rand.Looks.Range(Low, High));
        flying.FadeTo(1, 0.1f).Delay(delay).Unscaled();
        flying.Transform.MoveTo(goal, Flight).With(Ease.InQuad).Delay(delay).Unscaled().Then(flying.Host.DestroyNow);
    }

    void Double(int from, int to)
    {
        effX2Gold.Host.SetActive(true);
        effX2Gold.Tint = Ink.Gold.Fade(0.9f);
        effX2Gold.FadeTo(0, DoubleTime).Unscaled();
        Count(from, to, 0, DoubleTime);
    }

    void Count(int from, int to, float delay, float seconds)
    {
        Tweens.Stop(this);
        // The coin keeps its place while the number grows.
        txtGold.Hug = false;
        txtGold.Rect.Size = txtGold.Measure(Grouped(to));
        Write(from);
        goal = to;
        if (to == from)
            return;
        Tweens.Drive(this, from, to, seconds, gold =>
        {
            Write((int)gold);
            SoundManager.instance.PlaySoundUI("Count", false, true, Tick);
        }).Delay(delay).Unscaled().Then(Arrive);
    }

    void Arrive()
    {
        Write(goal);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_COIN, false, true);
        txtGold.Transform.PunchScale(0.18f, 0.35f, 4).Unscaled();
        coin.Transform.PunchScale(0.3f, 0.45f, 5).Unscaled();
    }

    void Write(int gold) => txtGold.Text = Grouped(gold);
}
