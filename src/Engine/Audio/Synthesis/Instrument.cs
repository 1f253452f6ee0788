using System.Collections;

namespace Torvane.Engine.Synthesis;

/// <summary>What plays a line of a song: tones whose pitch is a multiple of the note, and its place at the mixing desk.</summary>
/// <param name="level">Decibels.</param>
/// <param name="octave">For steps and chords: moves them by octaves. Bass lines stand at 0, chords well at 2.</param>
/// <param name="duck">How far it makes way for the kick, 0 to 1.</param>
/// <param name="glide">Notes that follow each other slide.</param>
public class Instrument(float level = 0, int octave = 0, float pan = 0, float reverb = 0, float echo = 0, float duck = 0, bool glide = false) : IEnumerable
{
    internal readonly List<Tone> Tones = [];

    internal float Gain { get; private set; } = MathF.Pow(10, level / 20);

    internal readonly float Pan = pan, Reverb = reverb, Echo = echo, Duck = duck;

    internal readonly int Octave = octave;

    internal readonly bool Glide = glide;

    public void Add(Tone tone) => Tones.Add(tone);

    /// <summary>The same instrument in the foreground.</summary>
    public Instrument Louder(float decibels)
    {
        var instrument = (Instrument)MemberwiseClone();
        instrument.Gain *= MathF.Pow(10, decibels / 20);
        return instrument;
    }

    IEnumerator IEnumerable.GetEnumerator() => Tones.GetEnumerator();
}

/// <summary>An instrument whose tones hold hertz: "x" strikes it.</summary>
/// <param name="pumps">Instruments that duck make way for this one.</param>
public sealed class Drum(float level = 0, float pan = 0, float reverb = 0, float echo = 0, bool pumps = false)
    : Instrument(level, 0, pan, reverb, echo)
{
    internal readonly bool Pumps = pumps;
}
