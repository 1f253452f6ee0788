/*
 * Draws the playing music as a row of scaled bars. OnBegin makes the bars and the two buffers,
 * which OnFrame reuses: it reads the spectrum, lets SetHeights turn it into target heights, and
 * eases each bar towards its own. SetHeights takes the value of a band from Loudness or Average
 * and mirrors it where asked. The number of bars must stay as it was in OnBegin, since the arrays
 * are not made again.
 */
namespace Torvane;

/// <summary>A row of bars that dance to the music.</summary>
public class AudioVisualizer : Component
{
    public Template barPrefab;
    public int numberOfBars = 64, sampleSize = 512;
    public float maxHeight = 10, minHeight = 0.01f, barSpacing = 0.1f, smoothingFactor = 15, amplitudeScale = 50;
    public bool useLogarithmicScale = true;

    /// <summary>Each bar spans as much as the ear hears as one step, and is as high as it sounds loud.</summary>
    public bool asHeard;

    public MirrorSource mirrorSource;

    /// <summary>Colours from the first bar to the last.</summary>
    public Gradient barColorGradient;

    float[] spectrumData, barHeights;
    SceneObject[] visualizerBars;

    protected override void OnBegin()
    {
        // Rounds to a power of two between 64 and 8192: 500 gives 512, and 10000 gives 8192.
        spectrumData = new float[1 << Math.Clamp((int)MathF.Round(MathF.Log2(sampleSize)), 6, 13)];
        barHeights = new float[numberOfBars];
        visualizerBars = new SceneObject[numberOfBars];
        for (var i = 0; i < numberOfBars; i++)
        {
            var bar = visualizerBars[i] = barPrefab.Make(parent: Transform);
            // Centres the row: four bars at a spacing of 0.1 stand at -0.15, -0.05, 0.05 and 0.15.
            bar.Transform.LocalPosition = new(barSpacing * (i - (numberOfBars - 1) / 2f), 0);
            bar.Transform.LocalScale = new(bar.Transform.LocalScale.X, minHeight);
            // A single bar takes the middle colour, for i / (numberOfBars - 1) would be 0 / 0.
            if (barColorGradient != null && bar.InChildren<SpriteRenderer>() is { } sprite)
                sprite.Color = barColorGradient.At(numberOfBars < 2 ? 0.5f : i / (numberOfBars - 1f));
        }
    }

    protected override void OnFrame()
    {
        var sounds = SoundManager.instance;
        Spectrum.Read(sounds.GetMusicPref() == 0 ? null : sounds.musicSource is { Playing: true } music ? music : sounds.musicSourceMerged, spectrumData);
        SetHeights(spectrumData, barHeights);
        for (var i = 0; i < numberOfBars; i++)
        {
            var bar = visualizerBars[i].Transform;
            // The bar's own scale is the memory of the easing. At 60 frames a second and a factor
            // of 15, a quarter of the gap closes each frame; the clamp keeps a long frame from
            // overshooting.
            var height = bar.LocalScale.Y;
            bar.LocalScale = new(bar.LocalScale.X,
                Math.Max(minHeight, height + (barHeights[i] - height) * Math.Clamp(Time.UnscaledDelta * smoothingFactor, 0, 1)));
        }
    }

    /// <summary>A band of the spectrum for each bar, or for half of them where the others repeat these.</summary>
    internal void SetHeights(ReadOnlySpan<float> spectrum, Span<float> heights)
    {
        var bars = heights.Length;
        // With 4 bars, LeftToRight puts band 0 on bars 0 and 3, while RightToLeft puts it on 2 and
        // 1, so the lowest tones stand in the middle. With 5 bars there are 3 bands, and the
        // middle bar is its own mirror.
        var (first, count) = mirrorSource switch
        {
            MirrorSource.LeftToRight => (0, (bars + 1) / 2),
            MirrorSource.RightToLeft => (bars / 2, (bars + 1) / 2),
            _ => (0, bars),
        };
        for (var band = 0; band < count; band++)
        {
            // Math.Clamp throws if minHeight is above maxHeight.
            var height = Math.Clamp((asHeard ? Loudness(spectrum, band, count) : Average(spectrum, band, count)) * maxHeight, minHeight, maxHeight);
            heights[first + band] = height;
            if (mirrorSource != MirrorSource.None)
                heights[bars - 1 - first - band] = height;
        }
    }

    float Average(ReadOnlySpan<float> spectrum, int band, int count)
    {
        var each = spectrum.Length / count;
        // The last band also takes the remainder: 512 values in 60 bands give 8 each, and 40 to
        // the last.
        var values = band == count - 1 ? spectrum[(band * each)..] : spectrum.Slice(band * each, each);
        var sum = 0f;
        foreach (var value in values)
            sum += value;
        var height = sum / values.Length * amplitudeScale;
        // The 1 keeps silence at 0 instead of minus infinity; a height of 9 becomes 20.
        return useLogarithmicScale ? 20 * MathF.Log10(height + 1) : height;
    }

    /// <summary>0 for what is hardly heard, 1 for what fills the ear.</summary>
    static float Loudness(ReadOnlySpan<float> spectrum, int band, int count)
    {
        const float Faintest = -75, Loudest = -25;
        // Bands widen by a constant factor: 1024 values in 10 bands give about 1 to 2 for the
        // first and 512 to 1024 for the last. Value 0 is never read.
        int from = (int)MathF.Pow(spectrum.Length, (float)band / count), to = (int)MathF.Pow(spectrum.Length, (band + 1f) / count);
        // Keeps the logarithm finite in silence: -180 dB gives -2.1, which SetHeights lifts to
        // minHeight.
        var most = 1e-9f;
        // Narrow low bands can begin and end at the same index; each still reads one value.
        for (var i = from; i < Math.Max(from + 1, to); i++)
            most = Math.Max(most, spectrum[i]);
        // -50 dB gives 0.5. Results may lie outside 0 to 1, and SetHeights cuts them.
        return (20 * MathF.Log10(most) - Faintest) / (Loudest - Faintest);
    }

    [Template("Effects/Music Bar")]
    static SceneObject Bar() => new("Bar") { new SpriteRenderer { Picture = Picture.White, Size = new(0.07f, 1) } };

    [GalleryPage("Sound/Music that is seen")]
    static SceneObject Example()
    {
        // The bars only read what SoundManager plays, so the page has to start the music itself.
        SoundManager.instance.PlayMenuMusicBg();
        return new("Page")
        {
            new StarBackground(),
            new AudioVisualizer
            {
                barPrefab = Content.Load("Effects/Music Bar"), maxHeight = 6, sampleSize = 2048, asHeard = true,
                mirrorSource = MirrorSource.RightToLeft, barColorGradient = new() { { 0, Ink.Cyan }, { 0.5f, Ink.Ice }, { 1, Ink.Cyan } },
            },
        };
    }
}
