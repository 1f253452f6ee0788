namespace Torvane;

/// <summary>
/// The ship on its way, over the bar that tells how far it is: at the start of the game and before each battle. It outlives the scenes that it covers,
/// and fades over the one that opens, while the ship flies ahead.
/// </summary>
public sealed class LoadingScreen : Component
{
    const float Leave = 0.45f, Cruise = 900, Jump = 3200, ShipHeight = 210;

    static LoadingScreen current;

    public ProgressBar bar;
    public Image imgTip;
    public Label txtTip;
    public SceneObject tip, ship, logo, ahead;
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

    /// <summary>In place of the game's name: the level that the ship flies to, its world, and who waits there.</summary>
    /// <param name="mission">Flown there in place of the level, by a ship and against enemies of its own.</param>
    internal void ShowLevel(int level, MissionMode mission = null)
    {
        const float Globe = 250, Size = 330;
        var outlook = LevelOutlook.Of(level);
        var (world, title) = (new Image(Region.OfLevel(level).sights[0].world.Picture(Globe)),
            new Label(mission?.Name ?? Text("txt_level_x", level), 62, width: 600, height: 80) { LetterSpacing = 5, Outline = 3 });
        world.Transform.LocalScale = new(Size / Globe);
        ahead.Add(world.At(0, 330).Host);
        ahead.Add(title.At(0, 540).Host);
        logo.SetActive(false);
        if (mission != null)
        {
            ShowShip(mission.Ship);
            return;
        }
        if (outlook.Boss != null)
            ahead.Add(Portrait.OfBoss(outlook.Boss, 300, 210).At(0, 330).Host);
        for (var i = 0; outlook.Boss == null && i < Math.Min(3, outlook.Foes.Length); i++)
            ahead.Add(Portrait.OfEnemy(outlook.Foes[i], 120, 100, Region.OfLevel(level)).At((i == 0 ? 0 : i == 1 ? -1 : 1) * 140, i == 0 ? 300 : 350).Host);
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
            new Image("loading/horizon").Pin(0.5f, 0),
            new Image("loading/logo").At(0, 330).Out(out screen.logo),
            new Sheet("Ahead").Out(out screen.ahead),
            new Image("ui/glow", 460, 460, Ink.Cyan.Fade(0.35f)) { ShipPicture.OfPlayer(ShipHeight) }.At(0, 20).Out(out screen.ship),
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
        if (!IsLeaving && next is { Done: true } && Renderer.IsWhole)
            Go();
    }

    void ShowShip(int number)
    {
        ship.InChildren<ShipPicture>().Host.DestroyNow();
        ship.Add(new ShipPicture(number, ItemManager.GetSkinActive(number), ShipHeight).Host);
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
