using System.Numerics;

namespace Torvane.Engine;

/// <summary>A corner of a mesh: its place, the point of the picture (fractions from the lower left), its colour.</summary>
public readonly record struct Vertex(Vector2 Position, Vector2 Point, Color Color);

public enum FillKind { Horizontal, Vertical, Radial90, Radial180, Radial360 }

/// <summary>
/// Collects quads and meshes and hands them to the graphics card in as few pieces as their order allows.
/// <c>min</c> and <c>max</c> are the corners in the space of <c>world</c>, y up. Colours have straight alpha.
/// </summary>
[StandIn]
public sealed class Batch
{
    public void Quad(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look = null) { }

    /// <summary>Draws the part between two points of the picture, given as fractions from the lower left.</summary>
    public void Quad(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Vector2 from, Vector2 to, Color tint, Look look = null) { }

    /// <summary>A quad that runs from one colour below to another above.</summary>
    public void Quad(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color bottom, Color top, Look look = null) { }

    /// <summary>Stretches the middle and keeps the picture's border as it is; <paramref name="scale"/> enlarges the border.</summary>
    public void NineSlice(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look = null, float scale = 1, bool hollow = false) { }

    /// <summary>Repeats the picture at its own size times <paramref name="scale"/>.</summary>
    public void Tiled(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look = null, float scale = 1) { }

    /// <summary>
    /// Shows a share of the picture. <paramref name="origin"/> is where it begins: 0 left or bottom, 1 right or top;
    /// for a whole circle 0 bottom, 1 right, 2 top, 3 left; for a half one the side, for a quarter the corner (0 lower left, then clockwise).
    /// </summary>
    public void Fill(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, FillKind kind, float amount, int origin, bool clockwise, Color tint, Look look = null) { }

    /// <summary>Triangles, three indices each.</summary>
    public void Mesh(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices, Picture picture, in Matrix3x2 world, Look look = null) { }

    /// <summary>Until <see cref="PopClip"/> nothing is drawn outside this upright rectangle of the world (or of the one pushed before).</summary>
    public void PushClip(Vector2 min, Vector2 max) { }

    public void PopClip() { }

    /// <summary>Until <see cref="PopMask"/> things show only where this picture is opaque.</summary>
    public void PushMask(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max) { }

    public void PopMask() { }

    /// <summary>Until <see cref="EndOverlay"/> the camera's movement, zoom and shake do not count: the view is 7.2 × 12.8 round (0, 0).</summary>
    public void BeginOverlay() { }

    public void EndOverlay() { }
}
