/*
 * Builds a costume's ornament and keeps it moving. Make puts the picture, an optional glow and
 * this component into one scene object and returns it unattached. OnFrame then works out turn,
 * scale, height and glow from the time and the stored rest values, so nothing drifts from frame to
 * frame.
 */
namespace Torvane;

/// <summary>What a costume hangs on a ship is never quite still.</summary>
sealed class TrinketMotion : Component
{
    const float Pace = 2.6f;

    static readonly Look light = new() { Additive = 1 };

    Trinket trinket;
    SpriteRenderer picture, shine;
    Vector2 at, size;
    float side;

    TrinketMotion() { }

    /// <param name="at">In the units of the ship's body.</param>
    public static SceneObject Make(Trinket trinket, Vector2 at, int order)
    {
        var picture = new SpriteRenderer(trinket.Path) { Order = order, Look = trinket.IsLight ? light : null };
        var motion = new TrinketMotion { trinket = trinket, picture = picture, at = at, side = at.X < 0 ? -1 : 1, size = new(trinket.Size) };
        var made = new SceneObject(trinket.Picture, at: at, scale: trinket.Size) { picture, motion };
        if (trinket.Shine > 0)
        {
            motion.shine = new("engine/glow") { Size = new(1.2f), Order = order - 1, Color = Color.Hex("#A9C4FF"), Look = light };
            // Moves the glow from the picture's pivot to its middle: a pivot of (0.5, 0) and a
            // height of 200 give 1 unit up.
            made.Add(new SceneObject("[Shine]", at: (new Vector2(0.5f) - picture.Picture.Pivot) * picture.Picture.Size / 100) { motion.shine });
        }
        return made;
    }

    protected override void OnFrame()
    {
        // Wrapped before the cast, since a large float would make the fast sine below jerky.
        var time = (float)(Time.Now % 1000);
        var wave = MathF.Sin(time * Pace + side * 0.7f);
        Transform.LocalRotation = trinket.Spin != 0 ? time * trinket.Spin * side : wave * trinket.Swing;
        Transform.LocalScale = size * (1 + trinket.Pulse * wave);
        Transform.LocalPosition = at + new Vector2(0, wave * trinket.Bob / 100);
        // The sum runs from 0.1 to 1, so the glow flickers but never goes out.
        shine?.Alpha = trinket.Shine * (0.55f + 0.25f * wave + 0.2f * MathF.Sin(time * 17 + side * 3));
        if (trinket.WhenEvolved)
            picture.Alpha = Player.Instance is { evolve_currentActiveTime: > 0 } ? 1 : 0;
    }
}
