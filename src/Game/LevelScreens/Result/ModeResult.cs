namespace Torvane;

/// <summary>
/// The result of a mode that has one of its own. It settles the battle in the frame in which it comes: who quits now has all of it or nothing. Its frame is as high
/// as what it shows.
/// </summary>
public abstract class ModeResult : Component
{
    protected const float Inner = 560;
    const float Width = 620, Above = 66, Below = 38, Top = 300, Ways = -452, WaysCome = 1;

    public bool isWin;
    public PopupFrame frame;
    public Column body;
    public MainButton btnHome;

    /// <summary>Where the offer for more gold has its place.</summary>
    public Sheet offers;

    bool isSettled;

    protected static UIGameplay Screen => UIGameplay.instance;

    /// <param name="crown">Stands on the frame.</param>
    protected Sheet Frame(bool isWin, Element crown, params ReadOnlySpan<Element> rows)
    {
        this.isWin = isWin;
        body = new(18, Inner);
        foreach (var row in rows)
            body.Add(row);
        body.Add(new Sheet("Offers").Sized(Inner, 76).Hidden().Out(out offers));
        var sheet = new Sheet(isWin ? "Won" : "Lost")
        {
            this,
            new PopupFrame(Text(isWin ? "popup_victory" : "popup_defeat"), Width, 400) { crown.Pin(0.5f, 1), body.Pin(0.5f, 1).At(0, -Above) }.Out(out frame),
            isWin ? new Confetti().At(0, Top) : null,
            new MainButton(Text("btn_next"), ClickHome, 480).At(0, Ways).Hidden().Out(out btnHome),
        };
        frame.Rect.Pivot = new(0.5f, 1);
        frame.At(0, Top);
        if (!isWin)
            frame.Darken();
        return sheet;
    }

    /// <summary>Gives what the battle brought, and writes it.</summary>
    protected abstract void Settle();

    protected override void OnEnabled()
    {
        Screen.bgDark.SetActive(true);
        if (isSettled)
            return;
        isSettled = true;
        GameManager.Instance.UpdateEndingGameProfile(isWin);
        NewQuestManager.CountBattle(GameManager.Instance.GetGameMode());
        SoundManager.instance.PlayMusic(isWin ? GAMESTATE.MUSIC_VICTORY2 : GAMESTATE.MUSIC_DEFEAT, false);
        Settle();
        Fit();
        frame.Transform.LocalScale = new(0.8f);
        frame.Transform.ScaleTo(1, 0.35f).With(Ease.OutBack).Unscaled();
        Tweens.Wait(this, WaysCome).Unscaled().Then(() =>
        {
            EventBackButton.endGameSuccess = true;
            btnHome.Host.SetActive(true);
            NewbieEventManager.ShowRandomLetter(isWin, false, null);
        });
    }

    protected override void OnDisabled()
    {
        if (Screen != null)
            Screen.bgDark.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (btnHome.Host.ActiveSelf && PopupManager.IsScreenFree && Input.Down(Key.Enter))
            btnHome.Click();
    }

    /// <summary>The battle's gold may come once more, for a video.</summary>
    protected void OfferGold(int gold)
    {
        GameManager.goldMake = gold;
        Screen.uiDoubleGold.Transform.SetParent(offers.Transform, keepWorld: false);
        Screen.uiDoubleGold.Show();
        offers.Host.SetActive(Screen.uiDoubleGold.HasOffer);
    }

    public void ClickHome() => Screen.ClickHome();

    void Fit()
    {
        body.Rebuild();
        frame.Rect.Height = body.Rect.Height + Above + Below;
    }
}
