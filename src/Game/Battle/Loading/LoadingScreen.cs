namespace Torvane;

/// <summary>
/// The ship on its way, over the bar that tells how far it is: at the start of the game and before each battle. It outlives the scenes that it covers,
/// and fades over the one that opens, while the ship flies ahead.
/// </summary>
public sealed class LoadingScreen : Component
{
    const float Leave = 0.45f, Cruise = 900, Jump = 3200;

    static LoadingScreen current;

    public ProgressBar bar;
    public Image imgTip;
    public Label txtTip;
    public SceneObject tip;
    public SceneObject ship;
    public StarStream stars;

    CanvasGroup look;
    SceneLoad next;

    /// <summary>The one that is there, or a new one.</summary>
    public static LoadingScreen Open() => current != null && !current.IsLeaving ? current : Content.Load("Screens/Loading").Make<LoadingScreen>();

    bool IsLeaving { get; set; }

    /// <summary>It goes when this scene has opened, or any other in its place.</summary>
    public void LeaveWith(SceneLoad scene) => next = scene;

    public void ShowTip(string picture, string text)
    {
        imgTip.Picture = Atlas.Load(Icon.PathOf(picture));
        txtTip.Text = text;
        tip.SetActive(true);
    }

    [Template("Screens/Loading")]
    static SceneObject Build()
    {
        var screen = new LoadingScreen();
        return new Canvas("Loading", order: 100, layer: SortingLayers.Of("dialog"))
        {
            screen,
            new CanvasGroup(),
            new Image("ui/space", 720, 1280) { TakesPresses = true },
            new StarStream { Speed = Cruise }.Out(out screen.stars),
            new Image("loading/logo").At(0, 330),
            new Image("ui/glow", 460, 460, Ink.Cyan.Fade(0.35f)) { ShipPicture.OfPlayer(210) }.At(0, 20).Out(out screen.ship),
            new Well(600, 170)
            {
                new Image("ui/icons/info", 104, 104) { KeepAspect = true }.Pin(0, 0.5f).At(28, 0).Out(out screen.imgTip),
                new Label("", 26, Ink.Ice, 420, 130, Align.Left, wrap: true).Pin(1, 0.5f).At(-26, 0).Out(out screen.txtTip),
            }.At(0, -330).Hidden().Out(out screen.tip),
            new ProgressBar(560, height: 26).At(0, -500).Out(out screen.bar),
            new Label(Text("title_loading"), 24, Ink.Dim).At(0, -548),
        }.Host;
    }

    protected override void OnWake()
    {
        current = this;
        Host.Keep();
        look = Get<CanvasGroup>();
    }

    protected override void OnFrame()
    {
        if (!IsLeaving && next is { Done: true })
            Go();
    }

    void Go()
    {
        IsLeaving = true;
        look.TakesPresses = false;
        bar.Value = 1;
        stars.Speed = Jump;
        ship.Transform.LocalMoveYTo(900, Leave).With(Ease.InQuad).Unscaled();
        look.FadeTo(0, Leave).With(Ease.InQuad).Unscaled().Then(() => Host.Destroy());
    }
}
