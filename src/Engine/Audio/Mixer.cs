using System.Runtime.CompilerServices;
using Torvane.Engine.Synthesis;

namespace Torvane.Engine;

/// <summary>Adds up all that sounds, whenever the speakers ask for more.</summary>
static class Mixer
{
    public const int None = 0;

    /// <summary>More of one sound at a time would only be noise: the oldest gives way.</summary>
    const int MostOfOne = 6;

    const int Rate = ToneVoice.Rate, Block = 512;

    /// <summary>
    /// Effects louder than so much push the music back, the further the louder they are: what matters is heard, and shots change nothing.
    /// </summary>
    const float Plain = 0.05f, Push = 4;

    /// <summary>Single sounds leave room for others; the sum is as loud as other programs.</summary>
    const float Lift = 2;

    /// <summary>Above the first the sum bends, and it never passes the second.</summary>
    const float Knee = 0.6f, Top = 0.9f;

    sealed class Voice
    {
        public int Id;
        public AudioSource Source;
        public Sound Sound;
        public SoundData Data;
        public bool Own, Paused;
        public float Volume, Pitch, Gain, Fade, FadeStep;
        public double At;
        public long Start;
        public int Waited;

        public bool Free => Sound == null;

        /// <summary>Falls silent, and keeps neither the samples in memory nor the scene that it sounded in.</summary>
        public void End() => (Source, Sound, Data) = (null, null, null);
    }

    static readonly Lock gate = new();
    static readonly Voice[] voices = [.. Enumerable.Range(0, 64).Select(_ => new Voice())];
    static readonly float[] left = new float[Block], right = new float[Block], musicLeft = new float[Block], musicRight = new float[Block];
    static readonly RandomStream chance = new(3);
    static long clock;
    static int lastId;
    static float ceiling = 1, listening = 1, loud;

    /// <summary>True from the search for speakers on, unless there are none.</summary>
    public static volatile bool Listening;

    /// <summary>Everything waits where it is.</summary>
    public static volatile bool Resting;

    /// <summary>Stands still while a clip waits for its samples, so that sounds which are timed to each other stay together.</summary>
    public static double Clock => Interlocked.Read(ref clock) / (double)Rate;

    /// <returns>A number by which to speak of it again.</returns>
    public static int Start(AudioSource source, Sound sound, float volume, float pitch, double at, float fadeIn, bool own)
    {
        if (!Listening)
            return None;
        Studio.Want(sound);
        lock (gate)
        {
            var start = (long)Math.Round(at * Rate);
            var voice = Choose(sound, start, ref volume);
            voice.Id = ++lastId;
            (voice.Source, voice.Sound, voice.Data) = (source, sound, sound.Data);
            (voice.Own, voice.Paused, voice.Waited) = (own, false, 0);
            (voice.Volume, voice.Pitch, voice.Gain) = (volume, pitch * (1 + sound.Vary * chance.Range(-1f, 1f)), 0);
            voice.At = pitch < 0 ? -1 : 0;
            voice.Start = start;
            (voice.Fade, voice.FadeStep) = fadeIn > 0 ? (0, 1 / (fadeIn * Rate)) : (1, 0);
            return voice.Id;
        }
    }

    public static void Stop(int id, float fade) => ForEach(id, null, fade, static (voice, fade) => FadeAway(voice, fade));

    public static void Stop(AudioSource source, float fade) => ForEach(None, source, fade, static (voice, fade) => FadeAway(voice, fade));

    public static void Pause(int id, bool paused) => ForEach(id, null, paused ? 1 : 0, static (voice, paused) => voice.Paused = paused > 0);

    public static void Bend(int id, float pitch) => ForEach(id, null, pitch, static (voice, pitch) => voice.Pitch = pitch);

    public static void Clear()
    {
        Resting = false;
        lock (gate)
        {
            foreach (var voice in voices)
                voice.End();
            (ceiling, listening, loud) = (1, 1, 0);
        }
    }

    static void ForEach(int id, AudioSource source, float value, Action<Voice, float> change)
    {
        if (!Listening || id == None && source is null)
            return;
        lock (gate)
            foreach (var voice in voices)
                if (!voice.Free && (id != None ? voice.Id == id : ReferenceEquals(voice.Source, source)))
                    change(voice, value);
    }

    static void FadeAway(Voice voice, float seconds) => voice.FadeStep = -1 / (Math.Max(0.005f, seconds) * Rate);

    /// <summary>A free voice, else the oldest. Where too many say the same, their oldest falls silent. Sounds of one moment share their loudness.</summary>
    static Voice Choose(Sound sound, long start, ref float volume)
    {
        Voice free = null, oldest = null, oldestTwin = null;
        var (twins, together) = (0, 0);
        foreach (var voice in voices)
        {
            if (voice.Free)
            {
                free ??= voice;
                continue;
            }
            if (!voice.Own && (oldest == null || voice.Id < oldest.Id))
                oldest = voice;
            if (voice.Sound != sound || voice.FadeStep < 0)
                continue;
            twins++;
            if (oldestTwin == null || voice.Id < oldestTwin.Id)
                oldestTwin = voice;
            if (start - voice.Start < Rate / 25)
                together++;
        }
        volume /= MathF.Sqrt(1 + together);
        if (twins >= MostOfOne && !oldestTwin.Own)
            FadeAway(oldestTwin, 0);
        return free ?? oldest ?? voices[0];
    }

    /// <summary>Fills both sides by turns.</summary>
    public static void Mix(Span<float> output)
    {
        if (Resting)
        {
            output.Clear();
            return;
        }
        lock (gate)
            for (; output.Length > 0; output = output[Math.Min(output.Length, Block * 2)..])
                MixBlock(output[..Math.Min(output.Length, Block * 2)]);
    }

    static void MixBlock(Span<float> output)
    {
        var count = output.Length / 2;
        Array.Clear(left);
        Array.Clear(right);
        Array.Clear(musicLeft);
        Array.Clear(musicRight);
        var waits = false;
        foreach (var voice in voices)
            if (!voice.Free && !voice.Paused)
                waits |= !Add(voice, count) && voice.Own;
        if (!waits)
            Interlocked.Add(ref clock, count);

        var peak = Join(count);
        var (from, ear) = (ceiling, listening);
        listening = Audio.Volume;
        // Too much at once is turned down, and comes back slowly.
        ceiling = peak * ceiling > Top ? Top / peak : Math.Min(1, ceiling + 0.01f);
        for (var i = 0; i < count; i++)
        {
            var part = (float)i / count;
            var gain = (from + (ceiling - from) * part) * (ear + (listening - ear) * part);
            output[i * 2] = Soften(left[i] * gain);
            output[i * 2 + 1] = Soften(right[i] * gain);
        }
    }

    /// <summary>Adds the music to the effects, softer while they are loud, and tells the highest peak.</summary>
    static float Join(int count)
    {
        const float Rise = 0.004f, Fall = 0.00007f;
        var peak = 0f;
        for (var i = 0; i < count; i++)
        {
            var effects = Math.Max(Math.Abs(left[i]), Math.Abs(right[i]));
            loud += (effects - loud) * (effects > loud ? Rise : Fall);
            var room = 1 / (1 + Math.Max(0, loud - Plain) * Push);
            left[i] = (left[i] + musicLeft[i] * room) * Lift;
            right[i] = (right[i] + musicRight[i] * room) * Lift;
            peak = Math.Max(peak, Math.Max(Math.Abs(left[i]), Math.Abs(right[i])));
        }
        return peak;
    }

    static float Soften(float x) => Math.Abs(x) <= Knee ? x : MathF.CopySign(Knee + (Top - Knee) * ToneVoice.SoftClip((Math.Abs(x) - Knee) / (Top - Knee)), x);

    /// <summary>False while it waits for its samples.</summary>
    static bool Add(Voice voice, int count)
    {
        if (voice.Start >= clock + count)
            return true;
        var data = voice.Data ??= voice.Sound.Data;
        var offset = (int)Math.Max(0, voice.Start - clock);
        // Music starts with some in hand, as it is rendered while it plays.
        var needed = data == null ? 0 : Math.Min(data.End, voice.At + Math.Abs(voice.Pitch) * count + (voice.Gain == 0 ? Rate / 2 : 4));
        if (data == null || data.Ready < needed)
        {
            // An effect that comes too late would only puzzle.
            voice.Waited += count;
            if (!voice.Own && voice.Waited > Rate / 5)
                voice.End();
            return false;
        }

        var source = voice.Source;
        var target = voice.Volume * data.Gain * (source.Muted ? 0 : source.Volume) * source.Group.Volume;
        if (voice.Gain == 0 && voice.FadeStep == 0)
            voice.Gain = target;
        if (voice.At < 0)
            voice.At = data.End - 1;
        var loop = voice.Own && source.Loop;
        if (!loop && voice.FadeStep == 0 && data.LoopStart > 0 && voice.At > voice.Sound.Seconds * Rate)
            FadeAway(voice, 2);
        if (!Play(voice, data, target, loop, offset, count))
            voice.End();
        return true;
    }

    /// <summary>False when it has ended.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static bool Play(Voice voice, SoundData data, float target, bool loop, int offset, int count)
    {
        const float Scale = 1 / 32768f;
        var samples = data.Samples;
        var (at, speed, gain, fade) = (voice.At, (double)voice.Pitch, voice.Gain, voice.Fade);
        var step = (target - gain) / count;
        var (outLeft, outRight) = voice.Source.Group == Audio.Bgm ? (musicLeft, musicRight) : (left, right);
        for (var i = offset; i < count; i++)
        {
            var whole = (int)at;
            if (whole >= data.End || at < 0)
            {
                if (!loop)
                    return false;
                at += at < 0 ? data.End - data.LoopStart : data.LoopStart - data.End;
                whole = (int)at;
            }
            var part = (float)(at - whole);
            var loud = gain * fade * Scale;
            ref var sample = ref samples[whole * 2];
            outLeft[i] += (sample + (Unsafe.Add(ref sample, 2) - sample) * part) * loud;
            outRight[i] += (Unsafe.Add(ref sample, 1) + (Unsafe.Add(ref sample, 3) - Unsafe.Add(ref sample, 1)) * part) * loud;
            at += speed;
            gain += step;
            fade += voice.FadeStep;
            if (fade > 1)
                (fade, voice.FadeStep) = (1, 0);
            else if (fade <= 0)
                return false;
        }
        (voice.At, voice.Gain, voice.Fade) = (at, gain, fade);
        return true;
    }
}
