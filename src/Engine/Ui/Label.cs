namespace Torvane.Engine;

public enum Align { Left, Center, Right }

public enum VerticalAlign { Top, Middle, Bottom }

/// <summary>
/// A text. Without a size of its own its rectangle follows the text; with one the text is placed in it, wraps when told to,
/// and shrinks down to <see cref="MinSize"/> before it runs over.
/// </summary>
public sealed class Label : Element, ITinted
{
    readonly record struct Drawn(Glyph Fill, Glyph Edge, Glyph Shade, Vector2 At, float Scale, int Span, float BaseLine);

    readonly TextLayout layout = new();
    readonly List<Drawn> drawn = [];
    string text = "";
    float size = 28, minSize, fontSize = 28, lineSpacing = 1, letterSpacing, outline, shadowBlur;
    bool bold = true, wrap, hug, capitals, rich = true;
    Align align = Align.Center;
    VerticalAlign vertical = VerticalAlign.Middle;
    bool shaped, arranged;
    Vector2 arrangedIn, drawnFrom, drawnTo;
    int fonts;

    public Label() { }

    public Label(string text, float size = 28, Color? color = null, float width = 0, float height = 0, Align align = Align.Center, bool wrap = false)
        : base("Label", width, height)
    {
        this.size = fontSize = size;
        this.align = align;
        this.wrap = wrap;
        Tint = color ?? Color.White;
        hug = width <= 0 || height <= 0;
        minSize = width > 0 ? size * 0.5f : 0;
        Text = text;
    }

    public string Text
    {
        get => text;
        set
        {
            value ??= "";
            if (text != value)
                Set(ref text, value, shape: true);
            text = value; // the same letters may come from elsewhere, and who translates texts knows them by the string itself
        }
    }

    /// <summary>The height of the letters, in interface units.</summary>
    public float Size
    {
        get => size;
        set => Set(ref size, value, shape: true);
    }

    /// <summary>The least size to which a text shrinks to fit; 0 lets it run over.</summary>
    public float MinSize
    {
        get => minSize;
        set => Set(ref minSize, value);
    }

    public bool Bold
    {
        get => bold;
        set => Set(ref bold, value, shape: true);
    }

    public Align Align
    {
        get => align;
        set => Set(ref align, value);
    }

    public VerticalAlign Vertical
    {
        get => vertical;
        set => Set(ref vertical, value);
    }

    /// <summary>Breaks lines at the width of the rectangle.</summary>
    public bool Wrap
    {
        get => wrap;
        set => Set(ref wrap, value);
    }

    /// <summary>The rectangle follows the text: in both directions, or only in height where lines wrap.</summary>
    public bool Hug
    {
        get => hug;
        set => Set(ref hug, value);
    }

    /// <summary>Draws the text in capitals, whatever <see cref="Text"/> has.</summary>
    public bool Capitals
    {
        get => capitals;
        set => Set(ref capitals, value, shape: true);
    }

    /// <summary>Off, tags are shown as they stand.</summary>
    public bool Rich
    {
        get => rich;
        set => Set(ref rich, value, shape: true);
    }

    public float LineSpacing
    {
        get => lineSpacing;
        set => Set(ref lineSpacing, value);
    }

    public float LetterSpacing
    {
        get => letterSpacing;
        set => Set(ref letterSpacing, value);
    }

    public Color Tint { get; set; } = Color.White;

    /// <summary>The colour at the foot of the letters, where it differs from that at their top.</summary>
    public Color? Foot { get; set; }

    /// <summary>The width of the outline, 0 for none.</summary>
    public float Outline
    {
        get => outline;
        set => Set(ref outline, value);
    }

    public Color OutlineColor { get; set; } = Color.Hex("#060A1C");

    /// <summary>Where the shadow falls; a blurred one without an offset is a glow.</summary>
    public Vector2 Shadow { get; set; }

    public float ShadowBlur
    {
        get => shadowBlur;
        set => Set(ref shadowBlur, value);
    }

    public Color ShadowColor { get; set; } = new(0, 0, 0, 0.5f);

    public Look Look { get; set; }

    /// <summary>The height of the letters as they are drawn, shrunk where the text would not fit.</summary>
    public float ShownSize
    {
        get
        {
            Arranged();
            return fontSize;
        }
    }

    /// <summary>What the text takes up as it stands now, lines wrapped.</summary>
    public float TextWidth => Arranged().Width;

    public float TextHeight => Arranged().Height;

    /// <summary>The room that a text would take up with this label's settings.</summary>
    public Vector2 Measure(string other, float width = 0)
    {
        var measured = new TextLayout();
        measured.Shape(other, size, bold, rich, capitals);
        measured.Arrange(size, 1, width, lineSpacing, letterSpacing);
        return new(measured.Width, measured.Height);
    }

    protected internal override void Draw(Batch batch)
    {
        var alpha = GroupAlpha * Tint.A; // the outline fades with the letters
        if (text.Length == 0 || alpha <= 0)
            return;
        Arranged();
        var (min, max) = Rect is { } rect ? (rect.Min, rect.Max) : default;
        if (drawn.Count == 0 || drawnFrom != min || drawnTo != max)
            FindPictures(drawnFrom = min, drawnTo = max);

        ref readonly var world = ref Transform.World;
        // A text that stands upright at its own size lands on whole pixels, and is sharp.
        var pixel = 0.01f / Atlas.Scale;
        var sharp = world.M12 == 0 && world.M21 == 0 && Math.Abs(world.M11 - 0.01f) < 1e-5f && Math.Abs(world.M22 - 0.01f) < 1e-5f;
        var origin = sharp ? new Vector2(world.M31 + Renderer.Screen.X / 200, world.M32 + Renderer.Screen.Y / 200) / pixel : default;

        if (ShadowColor.A > 0 && (Shadow != default || shadowBlur > 0))
            foreach (var glyph in drawn)
                Quad(glyph.Shade, glyph, Shadow, ShadowColor, ShadowColor, batch);
        if (outline > 0)
            foreach (var glyph in drawn)
                Quad(glyph.Edge, glyph, default, OutlineColor, OutlineColor, batch);
        foreach (var glyph in drawn)
        {
            var span = layout.Spans[glyph.Span];
            Quad(glyph.Fill, glyph, default, span.HasColor ? span.Color : Tint with { A = 1 }, span.HasColor ? null : Foot, batch);
        }

        void Quad(Glyph shape, in Drawn glyph, Vector2 shift, Color top, Color? foot, Batch into)
        {
            if (shape.Look(out var corner) is not { } picture)
                return;
            var at = glyph.At + shift;
            if (sharp && glyph.Scale == 1)
            {
                var place = origin + at * Atlas.Scale;
                at += (new Vector2(MathF.Round(place.X), MathF.Round(place.Y)) - place) / Atlas.Scale;
            }
            var from = at + corner * glyph.Scale;
            var to = from + picture.Size * glyph.Scale;
            top = top with { A = top.A * alpha };
            if (foot is not { } below || below == top)
            {
                into.Quad(picture, Transform.World, from, to, top, Look);
                return;
            }
            below = below with { A = below.A * alpha };
            var letters = shape.Size * glyph.Scale * 0.72f;
            var line = glyph.BaseLine + shift.Y;
            into.Quad(picture, Transform.World, from, to, Color.Lerp(below, top, Math.Clamp((from.Y - line) / letters, 0, 1)),
                Color.Lerp(below, top, Math.Clamp((to.Y - line) / letters, 0, 1)), Look);
        }
    }

    void Set<T>(ref T field, T value, bool shape = false)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        arranged = false;
        shaped &= !shape;
        if (hug && Host is not null)
            Arranged();
    }

    internal TextLayout Arranged()
    {
        if (fonts != Font.Changed)
        {
            fonts = Font.Changed;
            shaped = false;
        }
        var room = Rect?.Size ?? Vector2.Zero;
        if (arranged && shaped && (room == arrangedIn || !wrap && minSize <= 0))
            return layout;
        if (!shaped)
            layout.Shape(text, size, bold, rich, capitals);
        shaped = arranged = true;
        drawn.Clear();

        fontSize = size;
        var width = wrap ? room.X : 0;
        if (minSize > 0 && minSize < size && room.X > 0)
            fontSize = size * layout.Fit(size, minSize / size, room.X, hug ? 0 : room.Y, wrap, lineSpacing, letterSpacing);
        layout.Arrange(size, fontSize / size, width, lineSpacing, letterSpacing);
        if (wrap)
            layout.Balance(size, fontSize / size, width, lineSpacing, letterSpacing);
        if (hug && Rect is { } rect)
            rect.Size = room = new(wrap || minSize > 0 ? room.X : layout.Width, layout.Height);
        arrangedIn = room;
        return layout;
    }

    void FindPictures(Vector2 min, Vector2 max)
    {
        drawn.Clear();
        var top = vertical switch
        {
            VerticalAlign.Top => max.Y,
            VerticalAlign.Bottom => min.Y + layout.Height,
            _ => (min.Y + max.Y + layout.Height) / 2,
        };
        foreach (var glyph in layout.Glyphs)
        {
            var line = layout.Lines[glyph.Line];
            var left = align switch
            {
                Align.Left when !layout.ReadsLeft => min.X,
                Align.Left or Align.Right => max.X - line.Width,
                _ => (min.X + max.X - line.Width) / 2,
            };
            var fill = Glyph.Of(glyph.Face, glyph.Id, glyph.Size);
            drawn.Add(new(fill, outline > 0 ? Glyph.Of(glyph.Face, glyph.Id, glyph.Size, outline) : null,
                Glyph.Of(glyph.Face, glyph.Id, glyph.Size, outline, shadowBlur),
                new(left + glyph.X, top - line.BaseLine + glyph.Y), glyph.Size / fill.Size, glyph.Span, top - line.BaseLine));
        }
    }
}
