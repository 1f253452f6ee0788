using System.Collections;

namespace Torvane.Engine.Synthesis;

/// <summary>
/// The recipe of a sound: layers of tone and noise, then the effects on all of them, in their order.
/// <code>new Synth { new Tone(Timbre.Saw, 1900, to: 320) { Decay = 0.15f, LowPass = 5000 }, new Echo(0.09f) }</code>
/// </summary>
/// <param name="loop">Made to be repeated after so many seconds: what rings on then sounds along with its beginning.</param>
public sealed class Synth(float loop = 0) : IEnumerable
{
    const float Longest = 20;

    readonly List<Tone> tones = [];
    readonly List<Effect> effects = [];

    public void Add(Tone tone) => tones.Add(tone);

    public void Add(Effect effect) => effects.Add(effect);

    /// <summary>Until the last layer has faded; effects ring on a little longer.</summary>
    public float Seconds
    {
        get
        {
            if (loop > 0)
                return loop;
            var end = 0f;
            foreach (var tone in tones)
                end = Math.Max(end, tone.At + (Strikes(tone) - 1) * tone.Every + tone.Length(Longest));
            return Math.Min(end, Longest);
        }
    }

    internal bool Loops => loop > 0;

    internal (float[] Left, float[] Right) Render()
    {
        var length = Seconds + (loop > 0 ? 1 : 0);
        foreach (var effect in effects)
            length += effect.Tail;
        var frames = Math.Max(64, (int)(Math.Min(length, Longest) * ToneVoice.Rate));
        var (left, right) = (new float[frames], new float[frames]);
        for (var i = 0; i < tones.Count; i++)
            Render(tones[i], i, left, right);
        foreach (var effect in effects)
            effect.Process(left, right);
        default(Filter).High(left, Filter.Edge(24), 0.3f);
        default(Filter).High(right, Filter.Edge(24), 0.3f);
        return loop > 0 ? (Wrap(left), Wrap(right)) : (left, right);
    }

    float[] Wrap(float[] samples)
    {
        var round = new float[(int)(loop * ToneVoice.Rate)];
        for (var i = 0; i < samples.Length; i++)
            round[i % round.Length] += samples[i];
        return round;
    }

    static void Render(Tone tone, int index, float[] left, float[] right)
    {
        var notes = tone.Notes == null ? null : Notation.Notes(tone.Notes);
        var level = 1f;
        for (var strike = 0; strike < Strikes(tone); strike++, level *= tone.RepeatLevel)
        {
            var note = notes?[strike] ?? 1;
            var start = (int)((tone.At + strike * tone.Every) * ToneVoice.Rate);
            if (note > 0 && start < left.Length)
                new ToneVoice(tone, note, Longest, level, index * 64 + strike + 1).Render(left.AsSpan(start), right.AsSpan(start));
        }
    }

    static int Strikes(Tone tone) => tone.Notes == null ? Math.Max(1, tone.Repeat) : Notation.Notes(tone.Notes).Length;

    IEnumerator IEnumerable.GetEnumerator() => tones.GetEnumerator();
}
