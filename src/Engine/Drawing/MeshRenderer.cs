namespace Torvane.Engine;

/// <summary>A sheet of cells whose corners somebody moves: goo, jelly, cloth.</summary>
/// <param name="columns">Cells across; there is one corner more.</param>
public sealed class Mesh(int columns, int rows)
{
    public readonly int Columns = columns, Rows = rows;

    /// <summary>The corners, row by row from the lower left, and the point of the picture at each.</summary>
    public readonly Vector2[] Vertices = new Vector2[(columns + 1) * (rows + 1)], Points = new Vector2[(columns + 1) * (rows + 1)];
}

/// <summary>Draws a picture over a <see cref="Engine.Mesh"/>, in the space of its object.</summary>
public sealed class MeshRenderer : Drawable
{
    public Mesh Mesh;
    public Picture Picture = Picture.White;
    public Color Color = Color.White;
    public Look Look;

    public MeshRenderer() { }

    public MeshRenderer(string picture, string palette = null) => Picture = Atlas.Load(picture, palette);

    protected internal override void Draw(Batch batch)
    {
        if (Mesh == null)
            return;
        ref readonly var world = ref Transform.World;
        for (var row = 0; row < Mesh.Rows; row++)
            for (var column = 0; column < Mesh.Columns; column++)
            {
                var first = row * (Mesh.Columns + 1) + column;
                var above = first + Mesh.Columns + 1;
                batch.Four(Picture, world, Corner(first), Corner(first + 1), Corner(above + 1), Corner(above), Look);
            }
    }

    Vertex Corner(int at) => new(Mesh.Vertices[at], Mesh.Points[at], Color);
}
