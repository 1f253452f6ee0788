namespace Torvane.Engine;

/// <summary>
/// Where the world is seen from: its object's place is the middle of the view. Screen points are 720 × 1280, viewport points 0 to 1, both from the lower left.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>The first active camera, or null.</summary>
    public static Camera Main => Scenes.Find<Camera>();

    public float HalfHeight = 6.4f;
    public Color Background = Color.Hex("#060A1C");

    public Vector2 ScreenToWorld(Vector2 screen) => ViewportToWorld(screen / Renderer.Screen);

    public Vector2 WorldToScreen(Vector2 world) => WorldToViewport(world) * Renderer.Screen;

    public Vector2 ViewportToWorld(Vector2 point) => Transform.Position + (point * 2 - Vector2.One) * Half;

    public Vector2 WorldToViewport(Vector2 world) => ((world - Transform.Position) / Half + Vector2.One) / 2;

    Vector2 Half => new(HalfHeight * Renderer.Screen.X / Renderer.Screen.Y, HalfHeight);
}
