using Raylib_cs;

namespace Torvane.Engine;

/// <summary>Draws sprites with the library's own calls and nothing else: what the benches compare with.</summary>
static class BareLoop
{
    /// <summary>A whole picture of them.</summary>
    public static void Show(IReadOnlyList<SpriteRenderer> sprites)
    {
        Raylib.BeginDrawing();
        Draw(sprites);
        Raylib.EndDrawing();
    }

    public static void Draw(IReadOnlyList<SpriteRenderer> sprites)
    {
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        for (var i = 0; i < sprites.Count; i++)
        {
            var picture = sprites[i].Picture;
            var place = sprites[i].Transform;
            var page = new Texture2D { Id = picture.Texture, Width = AtlasPage.Side, Height = AtlasPage.Side, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
            var part = new Rectangle(picture.Left * AtlasPage.Side, picture.Top * AtlasPage.Side, picture.Width * AtlasPage.Side, picture.Height * AtlasPage.Side);
            var at = Renderer.Screen / 2 + place.Position * new Vector2(100, -100);
            Raylib.DrawTexturePro(page, part, new(at, picture.Size), picture.Size / 2, place.Rotation, Raylib_cs.Color.White);
        }
        Raylib.EndBlendMode();
    }
}
