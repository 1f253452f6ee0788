namespace Torvane.Engine;

/// <summary>
/// Where the world is seen from: its object's place is the middle of the view. Screen points are 720 × 1280, viewport points 0 to 1, both from the lower left.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>The first active camera, or null.</summary>
    public static Camera Main => Scenes.Find<Camera>();

    /// <summary>Half of what it sees from bottom to top. Smaller is nearer.</summary>
    public float HalfHeight = Renderer.View.Y / 2;
    public Color Background = Color.Hex("#060A1C");

    /// <summary>What it keeps in the middle, or none.</summary>
    public Transform Target;

    /// <summary>How fast it closes up on its target; 0 is at once.</summary>
    public float FollowSpeed;

    Vector2 offset, direction;
    float shakeStrength, shakeLength, shakeLeft;
    int shakeSwings;
    bool shakeFades;

    internal Vector2 Half => new(HalfHeight * Renderer.Screen.X / Renderer.Screen.Y, HalfHeight);

    /// <summary>The middle of the picture, shaken.</summary>
    internal Vector2 Eye => Transform.Position + offset;

    public Vector2 ScreenToWorld(Vector2 screen) => ViewportToWorld(screen / Renderer.Screen);

    public Vector2 WorldToScreen(Vector2 world) => WorldToViewport(world) * Renderer.Screen;

    public Vector2 ViewportToWorld(Vector2 point) => Transform.Position + (point * 2 - Vector2.One) * Half;

    public Vector2 WorldToViewport(Vector2 world) => ((world - Transform.Position) / Half + Vector2.One) / 2;

    /// <summary>
    /// Shakes the picture, not the camera's own place: <paramref name="strength"/> world units to each side, <paramref name="swings"/> times a second.
    /// A new shake replaces the running one. Canvases that lie over the world stand still.
    /// </summary>
    public void Shake(float strength = 0.5f, float seconds = 1, int swings = 10, bool fade = true)
    {
        shakeStrength = strength;
        shakeLength = shakeLeft = seconds;
        shakeSwings = Math.Max(1, swings);
        shakeFades = fade;
        direction = Rand.Looks.InDisc();
    }

    public void StopShake()
    {
        shakeLeft = 0;
        offset = default;
    }

    protected internal override void OnDisabled() => StopShake();

    protected internal override void OnLateFrame()
    {
        if (Target != null)
        {
            var near = FollowSpeed <= 0 ? 1 : 1 - MathF.Exp(-FollowSpeed * Time.Delta);
            Transform.Position = Vector2.Lerp(Transform.Position, Target.Position, near);
        }
        if (shakeLeft > 0)
            StepShake();
    }

    void StepShake()
    {
        var before = (int)((shakeLength - shakeLeft) * shakeSwings);
        shakeLeft -= Time.Delta;
        if (shakeLeft <= 0)
        {
            StopShake();
            return;
        }
        var at = (shakeLength - shakeLeft) * shakeSwings;
        // Each swing leaves to the far side of the last one, a little off its line.
        if ((int)at != before)
        {
            var turn = MathF.PI + Rand.Looks.Range(-1.2f, 1.2f);
            var (sin, cos) = MathF.SinCos(turn);
            direction = Vector2.Normalize(new(direction.X * cos - direction.Y * sin + 0.0001f, direction.X * sin + direction.Y * cos));
        }
        var strength = shakeStrength * (shakeFades ? shakeLeft / shakeLength : 1);
        offset = direction * (MathF.Sin((at - MathF.Floor(at)) * MathF.PI) * strength);
    }
}
