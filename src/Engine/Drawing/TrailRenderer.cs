using System.Numerics;

namespace Torvane.Engine;

/// <summary>What a moving thing leaves behind for a while. It begins afresh whenever its object is shown.</summary>
public sealed class TrailRenderer : Drawable
{
    const int MostPoints = 64;

    public Picture Picture = Picture.White;

    /// <summary>Seconds until a place on the way is forgotten.</summary>
    public float Lifetime = 0.4f;
    public float Width = 0.2f;

    /// <summary>Factors of the width from the thing (0) to the trail's end (1).</summary>
    public Curve Widths = Curve.Linear(0, 1, 1, 0);
    public Color Color = Color.White;
    public Gradient Colors = new(Color.White, Color.Clear);
    public Look Look;

    /// <summary>Off, the trail grows no further.</summary>
    public bool Emitting = true;
    public float LeastStep = 0.05f;

    readonly Vector2[] points = new Vector2[MostPoints], drawn = new Vector2[MostPoints + 1];
    readonly double[] times = new double[MostPoints];
    int newest, count;

    public TrailRenderer() { }

    public TrailRenderer(string picture, float width, string palette = null)
    {
        Picture = Atlas.Load(picture, palette);
        Width = width;
    }

    public void Clear() => count = 0;

    /// <summary>The way as it is seen now, from the thing to the trail's end. A single one is no way.</summary>
    public ReadOnlySpan<Vector2> Points
    {
        get
        {
            Grow();
            return drawn.AsSpan(0, Trace());
        }
    }

    Vector2 Place => Transform.World.Translation;

    protected internal override void OnEnabled() => Clear();

    protected internal override void Draw(Batch batch)
    {
        var way = Points;
        if (way.Length < 2)
            return;
        var ribbon = new Ribbon
        {
            Picture = Picture, Width = Width, Widths = Widths, Tint = Color, Colors = Colors, Look = Look, Copies = 1, RoundStart = true,
        };
        ribbon.Draw(batch, way, Matrix3x2.Identity);
    }

    void Grow()
    {
        // The oldest place is kept until the next one is forgotten too: the trail ends somewhere between the two.
        while (count > 1 && Age(count - 2) > Lifetime)
            count--;
        if (count == 1 && Age(0) > Lifetime)
            count = 0;
        // Places lie further apart in a long life, so that they always suffice.
        if (Emitting && (count == 0 || (Vector2.Distance(points[newest], Place) >= LeastStep && Age(0) >= Lifetime / (MostPoints - 2))))
        {
            newest = (newest + 1) % MostPoints;
            points[newest] = Place;
            times[newest] = Time.Now;
            count = Math.Min(count + 1, MostPoints);
        }
    }

    /// <summary>Answers how many places it has written down.</summary>
    int Trace()
    {
        var length = 0;
        if (Emitting)
            drawn[length++] = Place;
        for (var i = 0; i < count; i++)
            drawn[length++] = points[At(i)];
        if (count > 1 && Age(count - 1) > Lifetime)
            drawn[length - 1] = Vector2.Lerp(drawn[length - 1], drawn[length - 2], (Age(count - 1) - Lifetime) / (Age(count - 1) - Age(count - 2)));
        return length;
    }

    float Age(int ago) => (float)(Time.Now - times[At(ago)]);

    /// <summary>Where the place stands that was met so many steps ago.</summary>
    int At(int ago) => (newest - ago + MostPoints) % MostPoints;
}
