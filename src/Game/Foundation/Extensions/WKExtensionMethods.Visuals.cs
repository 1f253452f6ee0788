/*
 * Copies sprites, recolours particle systems, animates line widths and shapes the tangents of
 * curves. The particle methods that change a colour end in the private SetStartColor, directly or
 * through Each, which decides whether one system or also those below its host are changed. Clone
 * takes the sprite's settings from CopyFrom and its place from the source's transform.
 */
namespace Torvane;

// What is seen: sprites, particles, lines and curves.
public static partial class WKExtensionMethods
{
    /// <summary>A new object that covers this sprite exactly.</summary>
    public static SpriteRenderer Clone(this SpriteRenderer sr, Transform intoParent)
    {
        var copy = new SpriteRenderer();
        copy.CopyFrom(sr);
        var host = new SceneObject(sr.Host.Name) { copy }.Place(sr.Transform);
        if (intoParent != null)
            host.Transform.SetParent(intoParent);
        return copy;
    }

    public static void CopyFrom(this SpriteRenderer sprite, SpriteRenderer from) => WKUtils.CopySettings(from, sprite, typeof(SpriteRenderer));

    public static void SetAlpha(this SpriteRenderer sr, float alpha) => sr.Alpha = alpha;

    public static void SetAlpha(this ITinted graphic, float alpha) => graphic.Tint = graphic.Tint.Fade(alpha);

    /// <summary>The colour changes, how clear it is stays.</summary>
    public static void TintColor(this Particles particles, Color c, bool withChildren) =>
        Each(particles, withChildren, one => one.SetStartColor(WKUtils.TintColor(one.StartColor, c)));

    public static void SetStartColor(this Particles particles, Color c, bool withChildren) => Each(particles, withChildren, one => one.SetStartColor(c));

    /// <summary>
    /// Changes this system alone; those below it keep their colours.
    /// </summary>
    public static void SetStartColorAlpha(this Particles particles, float alpha) => particles.SetStartColor(particles.StartColor.Fade(alpha));

    /// <summary>Plays an effect from its start, with those below it. What is still to be seen of its last round stays.</summary>
    public static void Restart(this Particles particles)
    {
        particles.Stop();
        particles.Play();
    }

    /// <summary>Widens or narrows a line.</summary>
    public static Tween DOWidthMultiplier(this LineRenderer line, float endValue, float duration) =>
        Tweens.Drive(line, () => line.Width, width => line.Width = width, endValue, duration);

    /// <summary>
    /// The key is copied with new slopes and written back, so its other values stay as they were.
    /// </summary>
    public static void SetTangents(this Curve curve, int index, float inTangent, float outTangent) =>
        curve[index] = curve[index] with { In = inTangent, Out = outTangent };

    /// <summary>
    /// Leaves the first key with slope 2 and reaches the second one flat: quick at first, slow at
    /// the end. Keys 0 and 1 must exist, and later ones are not touched.
    /// </summary>
    public static void EaseIn(this Curve curve)
    {
        curve.SetTangents(0, 2, 2);
        curve.SetTangents(1, 0, 0);
    }

    /// <summary>
    /// The reverse of EaseIn: flat at key 0, slope 2 at key 1.
    /// </summary>
    public static void EaseOut(this Curve curve)
    {
        curve.SetTangents(0, 0, 0);
        curve.SetTangents(1, 2, 2);
    }

    static void SetStartColor(this Particles particles, Color color)
    {
        particles.StartColor = color;
        // A second colour left here would outlast the change, so it is cleared with each new start
        // colour.
        particles.OrColor = null;
    }

    /// <summary>
    /// With children, inactive systems are changed too, so they already have the new colour when
    /// they are switched on.
    /// </summary>
    static void Each(Particles particles, bool withChildren, Action<Particles> change)
    {
        if (withChildren)
            particles.Host.AllInChildren<Particles>(inactive: true).ForEach(change);
        else
            change(particles);
    }
}
