namespace Torvane;

/// <summary>What is left of a beam for a moment: it narrows where it was, and so tells that it is over.</summary>
public sealed class BeamEnd : Component
{
    const float Lasts = 0.25f;

    LineRenderer line;
    WKFadeOutBeam fade;

    [Template("Pools/BeamEnd")]
    static SceneObject Build()
    {
        var line = new LineRenderer();
        var fade = new WKFadeOutBeam { line = line, duration = Lasts };
        return new("BeamEnd") { line, fade, new WKAutoDespawn { lifeTime = Lasts }, new BeamEnd { line = line, fade = fade } };
    }

    public void Show(LineRenderer beam)
    {
        (line.Picture, line.Width, line.Color, line.Look, line.Order, line.SortingLayer) = (beam.Picture,
            beam.Width, beam.Color, beam.Look, beam.Order, beam.SortingLayer);
        (line.TextureLength, line.ScrollSpeed, line.RoundEnds) = (beam.TextureLength, beam.ScrollSpeed, beam.RoundEnds);
        line.Set(beam[0], beam[1]);
        fade.FadeOut();
    }
}
