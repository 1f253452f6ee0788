using Torvane.Engine.Synthesis;

namespace Torvane.Engine;

/// <summary>
/// A clip or a piece of music, known by its name. A text stands for the sound of that name, so a setting can
/// say <c>acFire = "YellowShot"</c>. Its samples are rendered in the background when first wanted.
/// </summary>
public sealed class Sound
{
    readonly Func<object> recipe;
    readonly float loudness;
    float seconds, beat, transposed;

    internal Sound(string name, Func<object> recipe, bool isMusic, float loudness, float vary, bool rings)
    {
        (Name, IsMusic, Vary, Rings) = (name, isMusic, vary, rings);
        (this.recipe, this.loudness) = (recipe, loudness);
    }

    public string Name { get; }

    public bool IsMusic { get; }

    public bool Rings { get; }

    /// <summary>How far its pitch strays each time, as a share: what comes again and again would tire the ear.</summary>
    internal float Vary { get; }

    /// <summary>Its length; what still echoes then does not count.</summary>
    public float Seconds => seconds > 0 ? seconds : seconds = recipe() switch
    {
        Song song => song.Seconds,
        Synth synth => synth.Seconds,
        _ => 0.01f,
    };

    /// <summary>From one beat of its music to the next.</summary>
    public float BeatSeconds => beat > 0 ? beat : beat = recipe() is Song song ? (float)song.BarSeconds / 4 : Seconds;

    /// <summary>How much higher its music sounds than it is written: 2 is an octave.</summary>
    public float Transposed => transposed > 0 ? transposed : transposed = recipe() is Song song ? MathF.Pow(2, (song.Higher + song.Ring) / 12f) : 1;

    internal volatile SoundData Data;

    /// <summary>This piece of music in another arrangement, under the same name. It is rendered anew, so keep it.</summary>
    public Sound Arranged(Func<Song, Song> arrange) => new(Name, () => arrange((Song)recipe()), IsMusic, loudness, Vary, Rings);

    public static implicit operator Sound(string name) => name == null ? null : SoundLibrary.Load(name);

    public override string ToString() => Name;

    /// <summary>Renders it whole, or, for music, block by block while it may already play.</summary>
    /// <param name="rest">Called after each block that nobody waits for yet.</param>
    internal void Render(Action rest = null)
    {
        switch (recipe())
        {
            case Song song:
                RenderMusic(song, rest);
                break;
            case Synth synth:
                RenderEffect(synth);
                break;
        }
    }

    void RenderEffect(Synth synth)
    {
        var (left, right) = synth.Render();
        var peak = 1e-6f;
        for (var i = 0; i < left.Length; i++)
            peak = Math.Max(peak, Math.Max(Math.Abs(left[i]), Math.Abs(right[i])));
        var end = left.Length;
        while (!synth.Loops && end > 64 && Math.Abs(left[end - 1]) < peak * 0.0008f && Math.Abs(right[end - 1]) < peak * 0.0008f)
            end--;

        var data = new SoundData(end, 0);
        var scale = 32000 / peak;
        for (var i = 0; i < end; i++)
        {
            var fade = scale * (synth.Loops ? 1 : Math.Min(1, (end - i) / 256f));
            data.Samples[i * 2] = (short)(left[i] * fade);
            data.Samples[i * 2 + 1] = (short)(right[i] * fade);
        }
        data.Gain = MathF.Pow(10, (loudness - Loudness.Of(left, right)) / 20) * peak * 32768 / 32000;
        data.Finish();
        Data = data;
    }

    void RenderMusic(Song song, Action rest)
    {
        const int Block = 8192, Blend = 480, InHand = 3 * ToneVoice.Rate;
        var performance = new Performance(song);
        var data = new SoundData(performance.End, performance.LoopStart);
        Data = data;
        Span<float> left = new float[Block], right = new float[Block];
        for (var at = 0; at < data.End; at += Block)
        {
            if (Data != data)
                return;
            var count = Math.Min(Block, data.End - at);
            performance.Render(left[..count], right[..count]);
            var samples = data.Samples.AsSpan(at * 2);
            for (var i = 0; i < count; i++)
            {
                samples[i * 2] = (short)(left[i] * 32700);
                samples[i * 2 + 1] = (short)(right[i] * 32700);
            }
            data.Ready = Math.Min(at + count, data.End - 1);
            if (at > InHand)
                rest?.Invoke();
        }
        // Both ends of the loop sound the same; a short blend takes care of the last rounding.
        if (data.LoopStart > Blend)
            for (var i = 0; i < Blend * 2; i++)
            {
                ref var last = ref data.Samples[(data.End - Blend) * 2 + i];
                last = (short)(last + (data.Samples[(data.LoopStart - Blend) * 2 + i] - last) * i / (Blend * 2));
            }
        data.Finish();
    }
}

/// <summary>The samples of a sound: both sides by turns.</summary>
sealed class SoundData(int end, int loopStart)
{
    /// <summary>One frame longer than the sound, for those who look between two of them.</summary>
    public readonly short[] Samples = new short[end * 2 + 2];

    /// <summary>In frames.</summary>
    public readonly int End = end, LoopStart = loopStart;

    public float Gain = 1;

    /// <summary>So many frames may be played already.</summary>
    public volatile int Ready;

    public void Finish()
    {
        (Samples[End * 2], Samples[End * 2 + 1]) = (Samples[LoopStart * 2], Samples[LoopStart * 2 + 1]);
        Ready = End;
    }
}
