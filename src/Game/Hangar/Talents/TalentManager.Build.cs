/*
 * Builds the talents' page and keeps what it shows in step with the player's state. Build creates
 * the screen and calls Wheel, which lays out the page and hands its parts to the fields through
 * Out. Refresh, OnFrame and Shine use those fields without asking whether they are set, so Wheel
 * must have run before them. Refresh writes everything that hangs on currentSelect, Talents, Cards
 * and the tech cores, while Shine only plays over a page that was refreshed before.
 */
namespace Torvane;

// How the talents' page looks.
public partial class TalentManager
{
    /// <summary>
    /// Radius is smaller than half of Ring (232 against 302), so the centres of the talents lie
    /// within the outer ring.
    /// </summary>
    const float AbovePanel = 500, WheelY = 176, Radius = 232, Ring = 604;

    static readonly Look light = new() { Additive = 1 };

    /// <summary>The wheel with what belongs to it. Cards and tech take its place.</summary>
    public Sheet pageTalents;

    public Image outer, inner, picture;
    public Icon pictureIcon;
    public Label txtName, txtDetail, txtNow, txtNext, txtUpgraded, txtLevel, txtGain;
    public ProgressBar progress;
    public PriceButton main;
    public SideButton cards;
    public SideCard tech;

    Badge arrowMain, arrowPower, arrowCards;
    CanvasGroup gain;

    /// <summary>
    /// An iterator: nothing is built until the first object is asked for, and by then the whole
    /// canvas is wired.
    /// </summary>
    [Scene(Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        var screen = new TalentManager();
        // The entries are made in this order, and it matters: TutorialMode.Make reaches through
        // CardManager.instance, so the page with the new CardManager has to come before it.
        var canvas = new Canvas("Talents")
        {
            screen,
            new PlacePage(Place.Hangar, TabName) { screen.Wheel().Out(out screen.pageTalents), new CardManager().Hidden(), new UITech().Hidden() }
                .Out(out PlacePage page),
            TutorialMode.Make(out CardManager.instance.tutorialMode, AbovePanel, TutorialMode.Card),
        };
        CardManager.instance.canvasCard = canvas;
        // Pressing the tab that is already open works like the back key: from cards or tech it
        // leads to the wheel, and on the wheel itself it changes nothing.
        page.foot.buttons[page.foot.Selected].Clicked += () => screen.GoBack();
        yield return canvas.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Screen } };
    }

    public void Refresh()
    {
        var (look, level, top) = (TalentLook.Of(currentSelect), ItemManager.GetTalentLevel(currentSelect), Talents.TopOf(currentSelect));
        picture.Picture = Atlas.Load("ui/hex", TalentLook.TierOf(currentSelect, level).Palette());
        pictureIcon.Set(look.Icon);
        txtName.Text = Text(look.Name);
        txtDetail.Text = look.Tell(level);
        txtNow.Text = look.Worth(level);
        // At the top there is no next level to look up, as Worth(level + 1) would read
        // Values[level].
        txtNext.Text = level < top ? look.Worth(level + 1) : Text("title_max");
        // The second figure never falls below the first: 30 learned with a limit of 25 reads "30 /
        // 30".
        txtUpgraded.Text = Text("txt_talent_ugpraded", $"{Talents.Learned} / {Math.Max(Talents.Learned, Talents.Limit)}");
        txtLevel.Text = Text("txt_exp_level", Inventory.GetUserProfileLevel());
        // The cast keeps the fraction, so 30 of 60 gives 0.5 and not 0; the lower bound of 1
        // avoids dividing by zero.
        progress.Value = (float)Talents.Learned / Math.Max(1, Talents.Limit);
        main.Text = Text("btn_learn_one");
        // The button stays alive when level or gold is lacking, because ClickUpgrade then tells
        // what is missing.
        main.Interactable = !Talents.IsComplete;
        // Completion is tested first. Limit never exceeds OnWheel * Top, so a complete wheel would
        // also pass the second test and ask for a level that brings nothing.
        if (Talents.IsComplete)
            main.ShowNoPrice(Text("title_max"));
        else if (Talents.Learned >= Talents.Limit)
            main.ShowNoPrice(Text("txt_exp_level", Talents.Learned + 1));
        else
            main.Set("gold", Talents.Price, GoldInapp.CheckGold(Talents.Price));
        // These four tests are the ones behind the sign on the tab; a new reason for a mark
        // belongs in both places.
        arrowMain.Count = Talents.CanLearn ? -1 : 0;
        arrowPower.Count = Talents.CanRaisePower ? -1 : 0;
        arrowCards.Count = Cards.CanBuyAny ? -1 : 0;
        tech.badge.Count = CanResearch ? -1 : 0;
    }

    protected override void OnFrame()
    {
        // Unscaled time keeps the rings turning when the game's time is slowed or stopped, and the
        // opposite signs turn them against each other.
        outer.Transform.Spin(-3 * Time.UnscaledDelta);
        inner.Transform.Spin(7 * Time.UnscaledDelta);
    }

    Sheet Wheel()
    {
        var page = new Sheet("Wheel")
        {
            new Image("ui/glow", Ring * 1.2f, Ring * 1.2f, Ink.Cyan.Fade(0.22f)) { Look = light }.At(0, WheelY),
            new Image("ui/pad", Ring, Ring, Color.Hex("#3E8BEA").Fade(0.75f)) { Look = light }.At(0, WheelY).Out(out outer),
            new Image("ui/pad", Ring * 0.48f, Ring * 0.48f, Ink.Gold.Fade(0.6f)) { Look = light }.At(0, WheelY).Out(out inner),
            new PlaceHead(Text(TabName), new IconButton("help", UIHelpTalent.Show, 72).WithTip(Text("btn_info"))),
        };
        for (var i = 0; i < talentItem.Length; i++)
        {
            // A copy for each round, since the click handler below keeps the variable; all
            // handlers would share i and see its last value.
            var talent = (TalentID)i;
            // Talent 0 sits at (0, 232) from the centre and talent 3, a quarter turn on, at (232,
            // 0). The power-up would come full circle onto talent 0, so it gets the centre
            // instead.
            var turn = MathF.Tau * i / Talents.OnWheel;
            var at = talent == TalentID.POWER_UP ? default : new Vector2(MathF.Sin(turn), MathF.Cos(turn)) * Radius;
            page.Add(new UITalentItem(talent, () => ClickSelectTalent(talent)).At(at.X, at.Y + WheelY).Out(out talentItem[i]));
        }
        var hub = talentItem[(int)TalentID.POWER_UP];
        hub.Transform.LocalScale = new(1.6f);
        hub.WithArrow(out arrowPower);
        // The card is made even when hidden, for Refresh sets its badge at any level. The level is
        // read only here, while the page is built.
        page.Add(new SideCard("core", Text("btn_tech"), ClickTech).Hidden(ItemManager.PlayerLevel < FirstTechLevel).Pin(1, 1).At(-12, -180).Out(out tech));
        tech.badge.IsArrow = true;
        var level = Inventory.GetUserProfileLevel();
        page.Add(new Face(GAMESTATE.Us.offlineAvatar, 92, frame: Face.FrameOf(level)).WithLevel(level).Pin(0, 1).At(20, -186));
        // The empty texts are filled by Refresh.
        page.Add(Bench.Panel(
            new Image("ui/hex", 104, 104).At(-272, 50).Out(out picture),
            new Icon("bolt", 54).At(-272, 53).Out(out pictureIcon),
            new Label("", 28, Ink.White, 300, 38, Align.Left).At(-60, 78).Out(out txtName),
            new Label("", 21, Ink.Dim, 300, 56, Align.Left, wrap: true).At(-60, 30).Out(out txtDetail),
            new Row(10)
            {
                new Label("", 28, Ink.Ice, 96, 40, Align.Right).Out(out txtNow),
                new Icon("next", 30, Ink.Cyan),
                new Label("", 30, Ink.Green, 96, 40, Align.Left).Out(out txtNext),
            }.At(202, 56),
            new Well(632, 82)
            {
                new Label("", 21, Ink.Ice, 340, 30, Align.Left).Pin(0, 1).At(18, -8).Out(out txtUpgraded),
                new Label("", 21, Ink.Dim, 240, 30, Align.Right).Pin(1, 1).At(-18, -8).Out(out txtLevel),
                new ProgressBar(596, 0, Ink.Gold, 26).Pin(0.5f, 0).At(0, 10).Out(out progress),
            }.At(0, -58)));
        page.Add(Bench.Buttons(
            new PriceButton("", ClickUpgrade, 384, 118, "gold").OnEnter().WithArrow(out arrowMain).Out(out main),
            new SideButton(Text("btn_cards"), ClickShowCard, 278, 118, "card").WithArrow(out arrowCards).Out(out cards)));
        cards.caption.Size = 34;
        page.Add(new Sheet("Gain")
        {
            (gain = new() { Alpha = 0 }), new Label("", 44, Ink.Gold, 600, 60) { Outline = 4, ShadowBlur = 12, ShadowColor = Ink.Orange }.Out(out txtGain),
        });
        return page;
    }

    /// <summary>Tells in the hub what was won.</summary>
    void Shine(string text)
    {
        // The fade starts after 1.2 seconds and ends together with the rise, at 1.6.
        const float Time = 1.6f, Leave = 0.4f;
        txtGain.Text = text;
        // A second win may come while the first still plays; its old tweens would go on fading and
        // moving the new text.
        Tweens.Stop(gain);
        Tweens.Stop(txtGain.Transform);
        gain.Alpha = 1;
        txtGain.At(0, WheelY - 20);
        txtGain.Transform.LocalScale = Vector2.Zero;
        txtGain.Transform.ScaleTo(1, 0.35f).With(Ease.OutBackBy(2.5f)).Unscaled();
        txtGain.Rect.AnchoredMoveYTo(WheelY + 40, Time).With(Ease.OutCubic).Unscaled();
        gain.FadeTo(0, Leave).Delay(Time - Leave).Unscaled();
        // ShowResult selects the talent first, so this label already holds the new value when it
        // jumps.
        txtNow.Transform.PunchScale(0.35f, 0.45f, 5).Unscaled();
    }
}
