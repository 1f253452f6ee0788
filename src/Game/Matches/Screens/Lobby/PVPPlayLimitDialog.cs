namespace Torvane;

/// <summary>Who has won very much in a day plays for nothing until midnight. This tells him so, and how long that is.</summary>
public sealed class PVPPlayLimitDialog : SingletonPopup<PVPPlayLimitDialog>
{
    public Label contentNoCombat, contentNoBet, contentLimitSuperleague;
    public CountdownPill remainTime;
    public SideButton btnSkip;
    public MainButton btnContinue;

    Action<bool> userFeedback;

    /// <param name="limit40">Only the super league has no stakes any more; else no match has.</param>
    /// <param name="userFeedback">True when he goes on to the lobby.</param>
    public static void Show(bool limit40, Action<bool> userFeedback) => Instance.Open(limit40 ? Instance.contentNoCombat : Instance.contentNoBet, userFeedback);

    /// <summary>He has asked for a stake in the super league.</summary>
    public static void ShowSuperLimit()
    {
        var ui = Instance;
        ui.btnContinue.Host.SetActive(false);
        ui.btnSkip.Host.SetActive(false);
        ui.Open(ui.contentLimitSuperleague, null);
    }

    public override void Hide() => Answer(false);

    public void OnclickAgree()
    {
        var feedback = userFeedback;
        Hide(() =>
        {
            feedback?.Invoke(true);
            WaitScene.LoadScene(UIMultiplayer.Scene);
        });
    }

    public void OnclickSkip() => Answer(false);

    protected override void OnBegin() => Every(1, 1, () =>
    {
        if (remainTime.Left() <= TimeSpan.Zero)
            Hide();
    });

    protected override Element Build() => new PopupFrame(Text("title_play_limit"), 620, 500, Hide)
    {
        new Icon("gold", 110).At(0, 130),
        Content("txt_limit_super").Out(out contentNoCombat),
        Content("txt_limit_all").Out(out contentNoBet),
        Content("txt_limit_super").Out(out contentLimitSuperleague),
        new CountdownPill("", 240) { Left = static () => PVPFeeManager.GetRemainTimeToPlay() - ItemManager.Now }.At(0, -62).Out(out remainTime),
        new Row(16)
        {
            new SideButton(Text("btn_later"), OnclickSkip, 230).Out(out btnSkip),
            new MainButton(Text("title_duels"), OnclickAgree, 290).Out(out btnContinue),
        }.At(0, -160),
    };

    static Label Content(string key) => new Label(Text(key), 27, Ink.Ice, 540, 120, wrap: true).At(0, 22).Hidden();

    void Open(Label content, Action<bool> feedback)
    {
        userFeedback = feedback;
        content.Host.SetActive(true);
        Open();
    }

    void Answer(bool isAgreed)
    {
        var feedback = userFeedback;
        userFeedback = null;
        Hide(() => feedback?.Invoke(isAgreed));
    }
}
