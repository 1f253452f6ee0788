/*
 * Draws one tech node and the line down to the node below it. The constructor builds the parts;
 * Connector and BlurConnector stay null when no way is given, as for the root. Show sets what
 * depends on progress and may be repeated, which UITech does on every Refresh. Selected touches
 * the gold glow alone.
 */
namespace Torvane;

/// <summary>A node of the tech tree, with the line that leads to it.</summary>
public sealed class UITechItem : Button
{
    const float Side = 100, Thick = 8;

    static readonly Look light = new() { Additive = 1 };

    /// <summary>The colours of the three branches.</summary>
    static readonly Tier[] branches = [Tier.Epic, Tier.Rare, Tier.Mythic];

    public Image Frame, Connector, BlurConnector, Glow;
    public Icon Icon;
    public Label LevelText;
    public Badge noti;

    readonly TechNode node;

    UITechItem() { }

    /// <param name="below">From here to the node below it; none for the root.</param>
    public UITechItem(TechNode node, Vector2? below, Action clicked) : base(Side, Side, clicked)
    {
        this.node = node;
        // The line is added before the frame and icon, so that these cover its near end.
        if (below is { } way)
        {
            Add(Line(way, Thick * 2.6f, Ink.Cyan.Fade(0.45f)).Out(out BlurConnector));
            Add(Line(way, Thick, Ink.Cyan).Out(out Connector));
            BlurConnector.Look = light;
        }
        Add(new Image("ui/glow", Side * 2.1f, Side * 2.1f, Ink.Gold) { Look = light }.Hidden().Out(out Glow));
        Add(new Image("ui/hex", Side * 1.12f, Side * 1.12f).Out(out Frame));
        Add(new Icon(TechLook.Of(node.TechId).Icon, Side * 0.52f).At(0, 4).Out(out Icon));
        Add(new Label("", 22, width: Side + 20, height: 28) { Outline = 3 }.At(0, -Side * 0.43f).Out(out LevelText));
        this.WithArrow(out noti);
    }

    public bool Selected
    {
        get => Glow.Host.ActiveSelf;
        set => Glow.Host.SetActive(value);
    }

    public void Show()
    {
        var (isOpen, left) = (TechManager.IsOpen(node), TechManager.GetTechUpgradeAvailable(node));
        // A finished node is Legend whatever its branch. The root is sorted out before BranchOf is
        // used as an index into the three branch colours.
        Frame.Picture = Atlas.Load("ui/hex", (left <= 0 ? Tier.Legend : node.ID == 0 ? Tier.Rare : branches[TechManager.BranchOf(node)]).Palette());
        Frame.Tint = Icon.Tint = Color.White.Fade(isOpen ? 1 : 0.45f);
        LevelText.Host.SetActive(isOpen);
        LevelText.Text = left <= 0 ? Text("title_max") : $"{node.TotalUpgrade - left}/{node.TotalUpgrade}";
        LevelText.Tint = left <= 0 ? Ink.Gold : Ink.White;
        noti.Count = TechManager.CanUpgrade(node) ? -1 : 0;
        // The root has no line, and the rest is about the line.
        if (Connector == null)
            return;
        Connector.Tint = isOpen ? Ink.Cyan : Ink.Faint.Fade(0.6f);
        BlurConnector.Host.SetActive(isOpen);
        // The way from what has been learnt to what comes next.
        Tweens.Stop(BlurConnector);
        // Show may run while the pulse is under way, so it is stopped and the tint put back;
        // otherwise the next fade would start from a half-way value.
        BlurConnector.Tint = Ink.Cyan.Fade(0.45f);
        // Pulses while the node is open but untouched, such as 0/5; the first step ends it.
        if (isOpen && left == node.TotalUpgrade)
            BlurConnector.FadeTo(1, 0.7f).With(Ease.InOutSine).BackAndForth().Unscaled();
    }

    /// <summary>
    /// A bar centred half way along and turned from upright into the direction of the way. For
    /// (216, -132) it is about 253 long, sits at (108, -66) and is turned by about -121 degrees.
    /// </summary>
    static Image Line(Vector2 way, float thick, Color tint) =>
        new Image(Picture.White, thick, way.Length(), tint).At(way.X / 2, way.Y / 2).Turned(float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y)));
}
