namespace Torvane;

/// <summary>How a result comes in. A tap beside its buttons ends all that is still moving.</summary>
public partial class UIEndgameController
{
    const float StarsCome = 0.3f, GiftsCome = 1.4f, FrameTime = 0.35f, WaysTop = -366;

    /// <summary>The frame is as high as what it holds. It hangs from its upper edge, which rises a little before things have to be drawn smaller.</summary>
    public RectTransform frame, body;
    public float frameTop;
    public StarCrown stars;

    /// <summary>Stands there for the stars in modes that have none.</summary>
    public Icon trophy;
    public GoldDoubleView gold;

    /// <summary>Where the offer for more gold has its place.</summary>
    public RectTransform offers;

    /// <summary>After a loss: how far the player came.</summary>
    public ProgressBar waves;
    public Label txtWave;
    public LossHelp help;

    public MainButton btnOn;

    /// <summary>Shows at once all that is still to come.</summary>
    public void Finish()
    {
        stars?.Land();
        gold.Finish();
        ShowGifts();
    }

    public void AutoDoubleGold() => gold.AutoRunDouble();

    protected override void OnFrame()
    {
        const float Margins = 104, Pace = 14, Button = 76, WithCount = 108, MostRise = 130;
        offers.Host.SetActive(Screen.uiDoubleGold.HasOffer);
        offers.Height = Screen.uiDoubleGold.videoGift.Active ? WithCount : Button;
        var (pace, room) = (Math.Min(1, Pace * Time.UnscaledDelta), frameTop - WaysTop - Margins);
        var rise = Math.Clamp(body.Height - room, 0, MostRise);
        body.LocalScale = new(Math.Min(1, (room + rise) / body.Height));
        frame.AnchoredPosition += new Vector2(0, (frameTop + rise - frame.AnchoredPosition.Y) * pace);
        frame.Height += (body.Height * body.LocalScale.Y + Margins - frame.Height) * pace;
        if (!PopupManager.IsScreenFree)
            return;
        if (btnUpgrade.Active && Input.Down(Key.Tab))
            btnUpgrade.Get<Button>().Click();
        else if (Input.Down(Key.Enter))
            EnterKey.Press(ui.Active ? btnOn // before the ways on: what leads past a gift for a video or a ship for sale, or the button of a gift
                : newFrozenGift?.btnSkip is { Host.Active: true } skip ? skip
                : shipRecommend?.btnLater is { Host.Active: true } later ? later : InChildren<MainButton>().OrNull());
    }

    void Celebrate()
    {
        frame.LocalScale = new(0.8f);
        frame.ScaleTo(1, FrameTime).With(Ease.OutBack).Unscaled();
        var landed = StarsCome;
        stars?.Host.SetActive(IsCampaign);
        trophy?.Host.SetActive(!IsCampaign);
        if (stars != null && IsCampaign)
        {
            stars.MakeRoom(StarsWon + Enumerable.Range(StarsWon, CampaignDifficulty.Count - StarsWon).TakeWhile(UICustomItem.HasStarsFor).Count());
            landed = stars.Celebrate(StarsWon, StarsCome);
        }
        gold.Host.SetActive(GameManager.goldMake > 0);
        if (gold.Host.ActiveSelf)
            gold.CountUp(landed, withCoins: isWin);
        if (waves != null)
            ShowWaves();
        Screen.uiDoubleGold.Transform.SetParent(offers, keepWorld: false);
        Tweens.Wait(this, GiftsCome).Unscaled().Then(ShowGifts);
    }

    void ShowGoldTotal()
    {
        const float DoubleAfter = 2;
        var ofBosses = GameManager.goldBossMake;
        txtGoldBoss?.Transform.Parent.Host.SetActive(ofBosses > 0 && ofBosses < GameManager.goldMake);
        txtGoldBoss?.Text = Grouped(ofBosses);
        if (WKEncryptedData.GetInt("x2Gold") == 1)
            After(DoubleAfter, AutoDoubleGold);
    }

    void ShowWaves()
    {
        txtWave.Transform.Parent.Host.SetActive(LevelManager.instanceExists);
        if (!LevelManager.instanceExists)
            return;
        var isEndless = Mode.IsEndless;
        int reached = WaveReached, all = Math.Max(1, isEndless ? EndlessLevelGenerator.Instance.levels.Count : LevelManager.Instance.waveLength);
        txtWave.Text = isEndless ? Text("txt_waves_beaten_x", $"{reached - 1}/{all}") : Text("msg_wave_reached", reached, all); // as the best run is counted
        waves.Jump(0);
        Tweens.Wait(waves, FrameTime).Unscaled().Then(() => waves.Value = (reached - 0.5f) / all); // the last wave was not won
    }

    /// <summary>The ways on rise from below.</summary>
    void ShowButtons()
    {
        const float Below = 60, Rise = 0.28f;
        EventBackButton.endGameSuccess = true;
        if (ui.ActiveSelf)
            return;
        ui.SetActive(true);
        var rect = (RectTransform)ui.Transform;
        rect.AnchoredPosition = new(0, -Below);
        rect.AnchoredMoveYTo(0, Rise).With(Ease.OutBack).Unscaled();
    }
}
