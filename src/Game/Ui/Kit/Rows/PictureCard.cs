/*
 * Builds a clickable card from a sliced background, an optional picture over a glow, two texts and
 * a badge. The main constructor places all of it by width and height; the one for a PlaceCard runs
 * it first, then either locks the card or gives it a line and a ribbon. ShowLock works on the
 * finished card, through the labels and the picture kept by the main constructor.
 */
namespace Torvane;

/// <summary>
/// A card whose picture steps out of its frame, with a name and one line: a mode, an event, an offer. What is still closed is a dark shape of itself with a
/// padlock and its level.
/// </summary>
public sealed class PictureCard : Button
{
    public const float Half = 335, Whole = 688, High = 220;
    const float Edge = 20;

    static readonly Look shape = new() { Flash = 0.9f, FlashColor = Color.Hex("#0A1232") };

    public Image face;
    public Label name, line;
    public Badge badge;
    public Element picture;

    PictureCard() { }

    /// <summary>Palettes: card-purple, -red, -orange, -teal, -gold, -night; none is blue.</summary>
    public PictureCard(string name, string line, Element picture, Action clicked, string palette = null, float width = Half, float height = High) : base(width,
        height, clicked)
    {
        Host.Add(face = new() { Picture = Atlas.Load("ui/card", palette), Kind = ImageKind.Sliced });
        var isWide = width > Half;
        this.picture = picture;
        if (picture != null)
        {
            // A wide card has its picture right of the middle: at 688 by 220, x is 344 - 171.6 =
            // 172.4. A half card has it 33.5 across and 37.4 up, over the texts.
            var at = new Vector2(isWide ? width / 2 - height * 0.78f : width * 0.1f, isWide ? 0 : height * 0.17f);
            Add(new Image("ui/glow", height * 1.5f, height * 1.1f, Color.White.Fade(0.16f)) { Look = new() { Additive = 1 } }.At(at.X, at.Y));
            Add(picture.At(at.X, at.Y));
        }
        // Beside a wide card's picture 688 - 330 = 358 is left for text; a half card loses only
        // its edges, 335 - 40 = 295.
        var room = isWide ? width - height * 1.5f : width - Edge * 2;
        Add(Write(name, isWide ? 36 : 27, room, Color.White).Pin(0, 0).At(Edge, 44).Out(out this.name));
        this.name.Capitals = true;
        Add(Write(line, 21, room, Ink.Ice).Pin(0, 0).At(Edge, 14).Out(out this.line));
        Add(new Badge(0).Pin(1, 1).At(6, 8).Out(out badge));

        static Label Write(string text, float size, float width, Color ink) => new(text, size, ink, width, size * 1.4f, Align.Left) { Outline = 3 };
    }

    public PictureCard(PlaceCard card, bool isWide, float height = High)
        : this(Text(card.Name), "", card.Picture?.Invoke()?.Scaled(MathF.Sqrt(height / High)), card.Press, card.Palette, isWide ? Whole : Half, height)
    {
        badge.Count = card.Waiting;
        // The badge is already set and stays; the return keeps the card's own line from replacing
        // the level.
        if (card.IsLocked)
        {
            ShowLock(card.FromLevel);
            return;
        }
        if ((card.Line ?? card.LeftText) is { } tell)
            line.Live(tell);
        if (card.Ribbon != null)
            Add(new Ribbon(card.Ribbon).Pin(0, 1).At(-4, 8));
    }

    public void ShowLock(int fromLevel) => ShowLock(Text("txt_level_x", fromLevel));

    /// <param name="until">What it takes to open it.</param>
    public void ShowLock(string until)
    {
        line.Text = until;
        (line.Tint, name.Tint) = (Ink.Gold, Ink.Dim);
        var images = new List<Image>();
        // Hidden images count too, or one shown later would appear in its own colours.
        picture?.InChildren(images, inactive: true);
        foreach (var image in images)
            image.Look = shape;
        if (picture is Portrait portrait)
            portrait.look = shape;
        // The padlock belongs to the card and sits where the picture is, or in the middle without
        // one.
        Add(new Icon("lock", 64, Ink.Ice).At(picture?.Rect.AnchoredPosition.X ?? 0, picture?.Rect.AnchoredPosition.Y ?? 0));
    }
}
