namespace Torvane;

/// <summary>Turns the colours of all effects below it round the colour circle, from what they were at first.</summary>
public class ParticleSystemColorChanger : Component
{
    public float colorChangeValue = 0.5f;         // a share of the circle; 0.5 gives the opposite colours

    readonly List<(Particles Effect, Color Start, Gradient Colors)> originals = [];
    float? applied;

    public void UpdateParticleSystemColors()
    {
        applied = colorChangeValue;
        foreach (var (effect, start, colors) in originals)
        {
            effect.StartColor = WKUtils.TurnHue(start, colorChangeValue);
            effect.Colors = AdjustGradient(colors);
        }
    }

    public Gradient AdjustGradient(Gradient colors) => colors?.Map(color => WKUtils.TurnHue(color, colorChangeValue));

    protected override void OnBegin()
    {
        foreach (var effect in Host.AllInChildren<Particles>(inactive: true))
            originals.Add((effect, effect.StartColor, effect.Colors));
    }

    protected override void OnFrame()
    {
        if (applied != colorChangeValue)
            UpdateParticleSystemColors();
    }
}
