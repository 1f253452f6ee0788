namespace Torvane.Engine;

public enum ImageKind { Simple, Sliced, Tiled, Filled }

/// <summary>A picture in a rectangle: whole, with its border kept while the middle stretches, repeated, or filled up to a share.</summary>
public class Image : Element, ITinted, IPictured
{
    public Image() { }

    /// <summary>"ui/panel" is content/art/ui/panel.svg. Without a size it takes that of the picture; a picture with a border is sliced.</summary>
    public Image(string path, float width = 0, float height = 0, Color? color = null, string palette = null)
        : this(path is null ? Picture.White : Atlas.Load(path, palette), width, height, color) { }

    public Image(Picture picture, float width = 0, float height = 0, Color? color = null)
        : base(picture?.Path is { } path ? path[(path.LastIndexOf('/') + 1)..] : "Image", width, height)
    {
        Picture = picture;
        Tint = color ?? Color.White;
        if (width <= 0 && height <= 0)
            SetNativeSize();
        else if (width <= 0 || height <= 0)
            Rect.Size = picture.Size * (width > 0 ? width / picture.Size.X : height / picture.Size.Y);
        if (picture is { Border.IsEmpty: false })
            Kind = ImageKind.Sliced;
    }

    /// <summary>What it shows; null shows nothing.</summary>
    public Picture Picture { get; set; }

    public Color Tint { get; set; } = Color.White;

    /// <summary>The colour at the bottom, where it differs from that at the top.</summary>
    public Color? Foot { get; set; }

    public ImageKind Kind { get; set; }

    /// <summary>How a <see cref="ImageKind.Filled"/> one fills: see <see cref="Batch.Fill"/>.</summary>
    public FillKind Fill { get; set; }

    public int FillOrigin { get; set; }

    public bool Clockwise { get; set; } = true;

    /// <summary>0 to 1.</summary>
    public float Amount { get; set; } = 1;

    /// <summary>Keeps the picture's shape inside the rectangle.</summary>
    public bool KeepAspect { get; set; }

    /// <summary>Enlarges the border of a sliced picture, or the tiles of a repeated one.</summary>
    public float BorderScale { get; set; } = 1;

    /// <summary>How far the picture reaches beyond the rectangle on each side, as with a shadow or a glow.</summary>
    public float Overhang { get; set; }

    /// <summary>Left and right are exchanged.</summary>
    public bool Mirrored { get; set; }

    public Look Look { get; set; }

    public void SetNativeSize()
    {
        if (Picture != null)
            Rect.Size = Picture.Size;
    }

    protected internal override void Draw(Batch batch)
    {
        var tint = Tint with { A = Tint.A * GroupAlpha };
        if (Picture is not { } picture || tint.A <= 0 && Foot is not { A: > 0 } || Rect is not { } rect)
            return;
        var (min, max) = (rect.Min - new Vector2(Overhang), rect.Max + new Vector2(Overhang));
        if (KeepAspect)
        {
            var size = picture.Size * Math.Min(rect.Width / picture.Size.X, rect.Height / picture.Size.Y);
            min = (min + max - size) / 2;
            max = min + size;
        }
        if (picture.Border.IsEmpty && Kind != ImageKind.Tiled)
            picture = Atlas.Enlarged(picture, (max.X - min.X) / picture.Size.X);
        ref readonly var world = ref Transform.World;
        switch (Kind)
        {
            case ImageKind.Sliced when !picture.Border.IsEmpty:
                batch.NineSlice(picture, world, min, max, tint, Look, BorderScale);
                break;
            case ImageKind.Tiled:
                batch.Tiled(picture, world, min, max, tint, Look, BorderScale);
                break;
            case ImageKind.Filled when Amount < 1:
                if (Amount > 0)
                    batch.Fill(picture, world, min, max, Fill, Amount, FillOrigin, Clockwise, tint, Look);
                break;
            default:
                if (Mirrored)
                    batch.Quad(picture, world, min, max, new(1, 0), new(0, 1), tint, Look);
                else if (Foot is { } foot)
                    batch.Quad(picture, world, min, max, foot with { A = foot.A * GroupAlpha }, tint, Look);
                else
                    batch.Quad(picture, world, min, max, tint, Look);
                break;
        }
    }
}
