/*
 * Draws the thinner beams as part of the main beam's Draw, which passes both ends each frame.
 * ShowSubBeams and SetArc only store what the next drawing uses. Renderers are made when first
 * needed and kept; those beyond the count are switched off, as they all are during the warning.
 */
namespace Torvane;

/// <summary>Thinner beams that swing round the main one and meet it at its end. They only show how strong it is.</summary>
public partial class LineLaser
{
    const float TextureLength = 2.4f, Thickness = 0.25f, Swing = 5;
    const int Parts = 10;

    readonly List<LineRenderer> subBeams = [];
    float arc = 0.15f;
    int shownSubBeams;

    /// <summary>How far the thinner beams swing to each side.</summary>
    public void SetArc(float reach) => arc = reach;

    public void ShowSubBeams(int count) => shownSubBeams = count;

    void DrawSubBeams(Vector2 from, Vector2 end)
    {
        var count = IsWarning ? 0 : shownSubBeams;
        while (subBeams.Count < count)
        {
            var beam = new LineRenderer("engine/beam", 0.1f)
            {
                TextureLength = TextureLength, ScrollSpeed = 4, Color = color.Fade(0.7f), Order = order - 1, Look = light,
            };
            subBeams.Add(beam);
            Host.Add(beam);
        }
        var way = end - from;
        // Normalizing a zero vector gives NaN, so a beam without length gets no sideways
        // direction.
        var aside = way == default ? default : Vector2.Normalize(new(way.Y, -way.X));
        for (var i = 0; i < subBeams.Count; i++)
        {
            var beam = subBeams[i];
            beam.On = i < count;
            if (i >= count)
                continue;
            beam.Width = Width * Thickness;
            beam.Count = Parts + 1;
            // Spreads the beams evenly over one turn: with 3 they are 120 degrees apart. The
            // remainder is taken in double, so the swing stays smooth when Time.Now is large.
            var reach = arc * MathF.Sin((float)(Time.Now * Swing % MathF.Tau) + i * MathF.Tau / count);
            for (var part = 0; part <= Parts; part++)
            {
                var t = part / (float)Parts;
                // The second sine is 0 at both ends and 1 at part 5, so the beams meet the main
                // one at its ends and swing out by up to arc halfway.
                beam[part] = from + way * t + aside * (reach * MathF.Sin(t * MathF.PI));
            }
        }
    }
}
