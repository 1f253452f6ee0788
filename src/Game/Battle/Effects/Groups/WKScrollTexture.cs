namespace Torvane;

/// <summary>Lets the pictures of all that share a look run the same way.</summary>
public class WKScrollTexture : Component
{
    public Look look;
    public float speed = 1;                       // pictures a second
    public Vector2 direction;

    protected override void OnFrame()
    {
        var gone = direction * (float)(Time.Now * speed);
        look.TextureOffset = new(gone.X - MathF.Floor(gone.X), gone.Y - MathF.Floor(gone.Y));
    }
}
