using System.Numerics;
using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>A line through points: beams, lasers, lightning, ropes. Its picture runs along it from the left to the right.</summary>
public class LineRenderer : Drawable
{
    // Often enough to crackle, seldom enough to be seen.
    const double JitterPeriod = 0.045;
    const int JitterParts = 14;

    public Picture Picture = Picture.White;
    public float Width = 0.1f;

    /// <summary>Factors of the width from the start (0) to the end (1).</summary>
    public Curve Widths;
    public Color Color = Color.White;

    /// <summary>Colours from the start (0) to the end (1), over <see cref="Color"/>.</summary>
    public Gradient Colors;
    public Look Look;

    /// <summary>Points are places in the world; otherwise they go with the object.</summary>
    public bool InWorld = true;

    /// <summary>Copies of the picture along the whole line, and the point of the picture where it begins.</summary>
    public float TextureScale = 1, TextureOffset;

    /// <summary>Above 0 one copy of the picture has this length, however long the line is.</summary>
    public float TextureLength;

    /// <summary>Copies that run along the line each second.</summary>
    public float ScrollSpeed;

    /// <summary>Half circles end the line beyond its first and last point.</summary>
    public bool RoundEnds = true;

    /// <summary>How far the line leaps to its sides, anew all the time: lightning.</summary>
    public float Jitter;

    readonly List<Vector2> jagged = [];
    double jaggedAt;

    public LineRenderer() { }

    public LineRenderer(string picture, float width, string palette = null)
    {
        Picture = Atlas.Load(picture, palette);
        Width = width;
    }

    public List<Vector2> Points { get; set; } = [];

    public int Count
    {
        get => Points.Count;
        set => CollectionsMarshal.SetCount(Points, value);
    }

    public Vector2 this[int index]
    {
        get => Points[index];
        set => Points[index] = value;
    }

    public float Length
    {
        get
        {
            var length = 0f;
            for (var i = 1; i < Points.Count; i++)
                length += Vector2.Distance(Points[i - 1], Points[i]);
            return length;
        }
    }

    public void Set(params ReadOnlySpan<Vector2> all)
    {
        Points.Clear();
        Points.AddRange(all);
    }

    protected internal override void Draw(Batch batch)
    {
        if (Points.Count < 2)
            return;
        var drawn = Points;
        if (Jitter > 0)
        {
            Jag();
            drawn = jagged;
        }
        var copies = (TextureLength > 0 ? Length / TextureLength : TextureScale) * (Look?.TextureScale.X ?? 1);
        var scroll = (float)(Time.Now * ScrollSpeed % 1);
        var ribbon = new Ribbon
        {
            Picture = Picture, Width = Width, Widths = Widths, Tint = Color, Colors = Colors, Look = Look,
            Copies = copies, Start = TextureOffset + (Look?.TextureOffset.X ?? 0) - scroll, RoundStart = RoundEnds, RoundEnd = RoundEnds,
        };
        ribbon.Draw(batch, CollectionsMarshal.AsSpan(drawn), InWorld ? Matrix3x2.CreateTranslation(shift) : Transform.World);
    }

    void Jag()
    {
        var first = jagged.Count == 0 || Time.Now - jaggedAt >= JitterPeriod;
        if (!first && jagged[0] == Points[0] && jagged[^1] == Points[^1])
            return;
        jaggedAt = Time.Now;
        jagged.Clear();
        jagged.Add(Points[0]);
        for (var i = 1; i < Points.Count; i++)
        {
            Vector2 from = Points[i - 1], to = Points[i];
            var across = to - from;
            if (across != Vector2.Zero)
                across = Vector2.Normalize(new(-across.Y, across.X));
            for (var part = 1; part < JitterParts; part++)
            {
                var t = part / (float)JitterParts;
                var reach = MathF.Min(1, 4 * MathF.Min(t, 1 - t));
                jagged.Add(Vector2.Lerp(from, to, t) + across * (Rand.Looks.Range(-Jitter, Jitter) * reach));
            }
            jagged.Add(to);
        }
    }
}
