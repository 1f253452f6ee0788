namespace Torvane.Engine;

/// <summary>Shows a picture at its object's place. 100 units of the picture are one unit of the world.</summary>
public class SpriteRenderer : Drawable, ITinted, IPictured
{
    public const float PerUnit = 100;

    public Picture Picture;
    public Color Color = Color.White;
    public bool FlipX, FlipY;

    /// <summary>In local units; none is the picture's own size. A picture with a border stretches only its middle.</summary>
    public Vector2? Size;

    /// <summary>Fills <see cref="Size"/> with copies of the picture instead of stretching it.</summary>
    public bool Tiled;

    /// <summary>What it looks like beyond its colour; others may share it. See <see cref="OwnLook"/>.</summary>
    public Look Look;

    Look own;

    public SpriteRenderer() { }

    public SpriteRenderer(string picture, string palette = null) => Picture = Atlas.Load(picture, palette);

    /// <summary>A plain rectangle.</summary>
    public SpriteRenderer(float width, float height, Color color) => (Picture, Size, Color) = (Picture.White, new(width, height), color);

    Color ITinted.Tint
    {
        get => Color;
        set => Color = value;
    }

    Picture IPictured.Picture
    {
        get => Picture;
        set => Picture = value;
    }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.Fade(value);
    }

    /// <summary>A look that this sprite shares with nobody, made from the present one when first asked for.</summary>
    public Look OwnLook => Look is not null && ReferenceEquals(own, Look) ? own : own = Look = Look?.Copy() ?? new();

    /// <summary>The upright rectangle of the world that it covers.</summary>
    public Bounds Bounds
    {
        get
        {
            var (min, max) = Corners;
            ref readonly var world = ref Transform.World;
            Vector2 a = Vector2.Transform(min, world), b = Vector2.Transform(new(max.X, min.Y), world),
                c = Vector2.Transform(max, world), d = Vector2.Transform(new(min.X, max.Y), world);
            return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }
    }

    (Vector2 Min, Vector2 Max) Corners
    {
        get
        {
            if (Picture is null)
                return default;
            var size = Size ?? Picture.Size / PerUnit;
            var pivot = new Vector2(FlipX ? 1 - Picture.Pivot.X : Picture.Pivot.X, FlipY ? 1 - Picture.Pivot.Y : Picture.Pivot.Y);
            var min = -size * pivot;
            return (min, min + size);
        }
    }

    protected internal override void Draw(Batch batch)
    {
        if (Picture is null || Color.A <= 0)
            return;
        var (min, max) = Corners;
        ref readonly var world = ref Transform.World;
        if (!FlipX && !FlipY)
        {
            if (Size is null || (!Tiled && Picture.Border.IsEmpty))
                batch.Quad(Picture, world, min, max, Color, Look);
            else if (Tiled)
                batch.Tiled(Picture, world, min, max, Color, Look, 1 / PerUnit);
            else
                batch.NineSlice(Picture, world, min, max, Color, Look, 1 / PerUnit);
            return;
        }
        // Turned over: the far corner comes first.
        Vector2 near = new(FlipX ? max.X : min.X, FlipY ? max.Y : min.Y), far = min + max - near;
        batch.Quad(Picture, world, near, far, Color, Look);
    }
}
