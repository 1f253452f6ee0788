using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Torvane.Engine;

/// <summary>A corner of a free shape: its place, the point of the picture (fractions from the lower left), its colour.</summary>
public readonly record struct Vertex(Vector2 Position, Vector2 Point, Color Color);

/// <summary>
/// Collects quads and hands them to the graphics card in as few pieces as their order allows: a new piece begins where the page, the clip,
/// the mask or a heavy look changes. <c>min</c> and <c>max</c> are the corners in the space of <c>world</c>, y up. Colours have straight alpha.
/// </summary>
public sealed unsafe partial class Batch
{
    const uint NoTone = 0x00_00_80_BC;

    [StructLayout(LayoutKind.Sequential)]
    internal struct Corner
    {
        public Vector2 Place, Point;
        public uint Multiply, Lay, Tone;
    }

    /// <summary>How a tint and a look colour the corners of one quad.</summary>
    readonly record struct Paint(uint Multiply, uint Lay, uint Tone);

    /// <summary>What the corners of a piece use beyond their colour; the cheapest program that can do it draws them.</summary>
    [Flags]
    enum Need { Nothing, Lay = 1, Tone = 2 }

    struct Piece
    {
        public int First, Count;
        public uint Texture;
        public Need Need;
        public bool Overlay;
        public int Clip, Mask;
        public Look Heavy;
        public Picture Framed;
    }

    Piece[] pieces = new Piece[64];
    int pieceCount, quads;
    readonly Corner* corners = (Corner*)NativeMemory.Alloc(MostQuads * 4, (nuint)sizeof(Corner));
    uint texture;
    Look heavy;
    Picture framed;
    bool fresh;
    Vector4 seen;       // what lies outside is not drawn: least x and y, greatest x and y
    long frame;

    /// <summary>What has been collected since the graphics card was last handed something.</summary>
    internal ReadOnlySpan<Corner> Waiting => new(corners, quads * 4);

    /// <summary>The page that a quad of them is on.</summary>
    internal uint PageOf(int quad) => Array.FindLast(pieces, piece => piece.Count > 0 && piece.First <= quad).Texture;

    /// <summary>In how many pieces that will be drawn.</summary>
    internal int Pieces => pieceCount;

    public void Quad(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look = null)
    {
        if (look is { Glow: > 0, GlowOver: false })
            Shine(picture, world, min, max, tint.A, look);
        if (look is { IsScrolled: true })
            Scrolled(picture, world, min, max, tint, look);
        else
            Put(picture, world, min, max, Vector2.Zero, Vector2.One, Mix(tint, look), look);
        if (look is { Glow: > 0, GlowOver: true })
            Shine(picture, world, min, max, tint.A, look);
    }

    /// <summary>Draws the part between two points of the picture, given as fractions from the lower left.</summary>
    public void Quad(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Vector2 from, Vector2 to, Color tint, Look look = null) =>
        Put(picture, world, min, max, from, to, Mix(tint, look), look);

    /// <summary>A quad that runs from one colour below to another above.</summary>
    public void Quad(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color bottom, Color top, Look look = null)
    {
        var corner = Put(picture, world, min, max, Vector2.Zero, Vector2.One, Mix(bottom, look), look);
        if (corner is null)
            return;
        var upper = Mix(top, look);
        corner[2].Multiply = corner[3].Multiply = upper.Multiply;
        corner[2].Lay = corner[3].Lay = upper.Lay;
    }

    /// <summary>Four free corners, round the shape.</summary>
    public void Four(Picture picture, in Matrix3x2 world, in Vertex a, in Vertex b, in Vertex c, in Vertex d, Look look = null)
    {
        Vector2 pa = Vector2.Transform(a.Position, world), pb = Vector2.Transform(b.Position, world),
            pc = Vector2.Transform(c.Position, world), pd = Vector2.Transform(d.Position, world);
        var least = Vector2.Min(Vector2.Min(pa, pb), Vector2.Min(pc, pd));
        var greatest = Vector2.Max(Vector2.Max(pa, pb), Vector2.Max(pc, pd));
        if (Outside(least, greatest))
            return;
        var corner = Next(picture, look);
        if (corner is null)
            return;
        Set(ref corner[0], pa, picture, a, look);
        Set(ref corner[1], pb, picture, b, look);
        Set(ref corner[2], pc, picture, c, look);
        Set(ref corner[3], pd, picture, d, look);
        pieces[pieceCount - 1].Need |= NeedOf(look);
    }

    static void Set(ref Corner corner, Vector2 place, Picture picture, in Vertex vertex, Look look)
    {
        var paint = Mix(vertex.Color, look);
        corner.Place = place;
        corner.Point = new(picture.Left + vertex.Point.X * picture.Width, picture.Top + (1 - vertex.Point.Y) * picture.Height);
        corner.Multiply = paint.Multiply;
        corner.Lay = paint.Lay;
        corner.Tone = paint.Tone;
    }

    /// <summary>Writes one quad, corners from the lower left round to the upper left; null where it cannot be seen.</summary>
    Corner* Put(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Vector2 from, Vector2 to, in Paint paint, Look look)
    {
        var size = max - min;
        var right = new Vector2(world.M11, world.M12);
        var up = new Vector2(world.M21, world.M22);
        var origin = right * min.X + up * min.Y + new Vector2(world.M31, world.M32);
        right *= size.X;
        up *= size.Y;
        var least = origin + Vector2.Min(right, default) + Vector2.Min(up, default);
        var greatest = origin + Vector2.Max(right, default) + Vector2.Max(up, default);
        if (Outside(least, greatest))
            return null;
        var corner = Next(picture, look);
        if (corner is null)
            return null;

        var left = picture.Left + from.X * picture.Width;
        var bottom = picture.Top + (1 - from.Y) * picture.Height;
        var end = picture.Left + to.X * picture.Width;
        var top = picture.Top + (1 - to.Y) * picture.Height;
        corner[0].Place = origin;
        corner[0].Point = new(left, bottom);
        corner[1].Place = origin + right;
        corner[1].Point = new(end, bottom);
        corner[2].Place = origin + right + up;
        corner[2].Point = new(end, top);
        corner[3].Place = origin + up;
        corner[3].Point = new(left, top);
        for (var i = 0; i < 4; i++)
        {
            corner[i].Multiply = paint.Multiply;
            corner[i].Lay = paint.Lay;
            corner[i].Tone = paint.Tone;
        }
        if (look is not null)
            pieces[pieceCount - 1].Need |= NeedOf(look);
        return corner;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    bool Outside(Vector2 least, Vector2 greatest) =>
        greatest.X < seen.X || greatest.Y < seen.Y || least.X > seen.Z || least.Y > seen.W;

    /// <summary>The place for one quad of this picture, in the running piece or a new one.</summary>
    Corner* Next(Picture picture, Look look)
    {
        if (picture.Texture == 0)
        {
            Atlas.Bring(picture);
            if (picture.Texture == 0)
                return null;
        }
        picture.NeededAt = frame;
        var nowHeavy = look is not null && look.IsHeavy ? look : null;
        if (fresh || picture.Texture != texture || nowHeavy != heavy || (framed is not null && framed != picture) || quads == MostQuads)
            Begin(picture, nowHeavy);
        pieces[pieceCount - 1].Count++;
        return corners + quads++ * 4;
    }

    void Begin(Picture picture, Look nowHeavy)
    {
        if (quads == MostQuads)
            Flush();
        if (pieceCount == pieces.Length)
            Array.Resize(ref pieces, pieceCount * 2);
        texture = picture.Texture;
        heavy = nowHeavy;
        framed = nowHeavy is null ? null : picture;
        fresh = false;
        pieces[pieceCount++] = new()
        {
            First = quads, Texture = texture, Heavy = heavy, Framed = framed, Overlay = overlays > 0, Clip = clip, Mask = mask,
        };
    }

    void Shine(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, float alpha, Look look)
    {
        if (picture.Path is null || picture.Painter is not null || look.GlowWidth <= 0)
            return;
        var halo = Atlas.Halo(picture, look.GlowWidth);
        var reach = (max - min) * (new Vector2(look.GlowWidth * 2) / picture.Size);
        // A corner's colour ends at 1; what is brighter is laid on again.
        for (var left = look.Glow * alpha; left > 0.004f; left--)
        {
            var colour = look.GlowColor;
            var paint = new Paint(Pack(colour.R, colour.G, colour.B, 0, Math.Min(left, 1) * colour.A), 0, NoTone);
            Put(halo, world, min - reach, max + reach, Vector2.Zero, Vector2.One, paint, null);
        }
    }

    static Need NeedOf(Look look) =>
        look is null ? Need.Nothing : (look.Flash > 0 ? Need.Lay : 0) | (look.Grey != 0 || look.Hue != 0 ? Need.Tone : 0);

    static Paint Mix(in Color tint, Look look) =>
        look is null ? new(Pack(tint.R, tint.G, tint.B, 1, tint.A), 0, NoTone) : MixLook(tint * look.Tint, look);

    static Paint MixLook(in Color tint, Look look)
    {
        var flash = look.Flash;
        var multiply = Pack(tint.R * (1 - flash), tint.G * (1 - flash), tint.B * (1 - flash), 1 - look.Additive, tint.A);
        var lay = flash > 0 ? Pack(look.FlashColor.R, look.FlashColor.G, look.FlashColor.B, 0, flash * tint.A) : 0;
        if (look.Grey == 0 && look.Hue == 0)
            return new(multiply, lay, NoTone);
        var (sin, cos) = MathF.SinCos(look.Hue * MathF.Tau);
        var colour = 1 - look.Grey;
        return new(multiply, lay, PackTone(colour * cos, colour * sin * 0.57735f, colour * (1 - cos) + look.Grey));
    }

    /// <summary>Three numbers: two from −2 to 2, one from 0 to 2.</summary>
    static uint PackTone(float own, float turned, float grey) =>
        (uint)Math.Clamp(own * 60 + 128.5f, 0, 255) | (uint)Math.Clamp(turned * 60 + 128.5f, 0, 255) << 8 | (uint)Math.Clamp(grey * 120 + 0.5f, 0, 255) << 16;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static uint Pack(float r, float g, float b, float a, float all)
    {
        var whole = Vector128.ConvertToInt32(Vector128.Max(Vector128.Min(Vector128.Create(r, g, b, a) * all, Vector128<float>.One), Vector128<float>.Zero)
            * 255f + Vector128.Create(0.5f));
        return (uint)(whole.GetElement(0) | whole.GetElement(1) << 8 | whole.GetElement(2) << 16 | whole.GetElement(3) << 24);
    }
}
