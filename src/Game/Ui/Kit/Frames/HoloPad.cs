/*
 * Lays glows, two rings and motes over each other, all drawn with one shared additive look. The
 * rings sit in a disc that is squashed once, and OnFrame turns them inside it in opposite
 * directions.
 */
namespace Torvane;

/// <summary>A pad of light on which something stands, seen from the side: its rings turn, and light rises from it.</summary>
public sealed class HoloPad : Element
{
    const float Flat = 0.26f;

    static readonly Look light = new() { Additive = 1 };

    public Image outer, inner;

    HoloPad() { }

    /// <summary>
    /// A width of 470 gives a height of 470 * 0.26 = 122.2; the glows reach beyond it.
    /// </summary>
    public HoloPad(float width, Color? tint = null) : base("Pad", width, width * Flat)
    {
        var ink = tint ?? Ink.Cyan;
        Add(new Image("ui/glow", width * 1.5f, width * 0.75f, ink.Fade(0.5f)) { Look = light });
        Add(new Image("ui/glow", width * 0.62f, width * 1.5f, ink.Fade(0.34f)) { Look = light }.At(0, width * 0.4f));
        var disc = new SceneObject("Disc", transform: new RectTransform());
        // The squash is on the parent, so the rings turn as full circles and are flattened
        // afterwards; squashed themselves, their ovals would tumble.
        disc.Transform.LocalScale = new(1, Flat);
        disc.Add(new Image("ui/pad", width, width, ink) { Look = light }.Out(out outer));
        disc.Add(new Image("ui/pad", width * 0.66f, width * 0.66f, ink.Fade(0.7f)) { Look = light }.Out(out inner));
        disc.Add(new Image("ui/glow", width * 0.7f, width * 0.7f, Color.White.Fade(0.35f)) { Look = light });
        Add(disc);
        Add(new SceneObject("Motes")
        {
            new Particles("engine/glow")
            {
                Rate = 9, From = Emitter.Box(width * 0.8f, width * 0.12f), Lifetime = (1.2f, 2.4f),
                Speed = (40, 110), Size = (6, 15), InWorld = false, Prewarm = true,
                Look = light, Colors = new Gradient(ink, Ink.Ice).Fade((0, 0), (0.2f, 0.9f), (1, 0)),
            },
        });
    }

    protected override void OnFrame()
    {
        // Unscaled time keeps the rings turning when the game's time is slowed or stopped.
        outer.Transform.Spin(9 * Time.UnscaledDelta);
        inner.Transform.Spin(-16 * Time.UnscaledDelta);
    }
}
