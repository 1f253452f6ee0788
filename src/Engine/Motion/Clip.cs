using System.Numerics;

namespace Torvane.Engine;

/// <summary>
/// One state of an <see cref="Animator"/>: tracks for the object and its parts, calls at given times, and ways to other states.
/// A part is named by its path ("body/gun"), the object itself by "". Clips are never changed once they play, so many objects may share one.
/// <code>
/// new Clip("Fire", 0.5f)
///     .Move("gun", (0, 0, 0), (0.1f, 0, -0.2f), (0.5f, 0, 0))
///     .At(0.1f, (Gun gun) => gun.Fire())
///     .Next("Idle")
/// </code>
/// </summary>
public sealed class Clip(string name, float length, bool loop = false)
{
    readonly List<Track> tracks = [];
    readonly List<(float At, Action<SceneObject> Call)> calls = [];
    readonly List<Passage> passages = [];

    public string Name => name;
    public float Length { get; } = Math.Max(length, 0.001f);
    public bool Loops => loop;

    internal List<Track> Tracks => tracks;
    internal List<(float At, Action<SceneObject> Call)> Calls => calls;
    internal List<Passage> Passages => passages;

    public Clip Move(string path, params ReadOnlySpan<(float At, float X, float Y)> keys) => Add(path, Channel.LocalPosition, keys);

    public Clip Turn(string path, params ReadOnlySpan<(float At, float Degrees)> keys) => Add(path, Channel.LocalRotation, keys);

    public Clip Scale(string path, params ReadOnlySpan<(float At, float Scale)> keys)
    {
        Span<(float, float, float)> both = new (float, float, float)[keys.Length];
        for (var i = 0; i < keys.Length; i++)
            both[i] = (keys[i].At, keys[i].Scale, keys[i].Scale);
        return Add(path, Channel.Scale, both);
    }

    /// <summary>Scales width and height apart.</summary>
    public Clip Stretch(string path, params ReadOnlySpan<(float At, float X, float Y)> keys) => Add(path, Channel.Scale, keys);

    public Clip Fade(string path, params ReadOnlySpan<(float At, float Alpha)> keys) => Add(path, Channel.Alpha, keys);

    public Clip Tint(string path, params ReadOnlySpan<(float At, Color Color)> keys)
    {
        var times = new float[keys.Length];
        var values = new Vector4[keys.Length];
        for (var i = 0; i < keys.Length; i++)
            (times[i], values[i]) = (keys[i].At, Channel.Pack(keys[i].Color));
        return Put(new Track(path, Channel.Tint, times, values));
    }

    /// <summary>Shows and hides a part.</summary>
    public Clip Show(string path, params ReadOnlySpan<(float At, bool On)> keys)
    {
        Span<(float, float)> numbers = new (float, float)[keys.Length];
        for (var i = 0; i < keys.Length; i++)
            numbers[i] = (keys[i].At, keys[i].On ? 1 : 0);
        return Add(path, Channel.Active, numbers);
    }

    /// <summary>Changes a part's picture, like the frames of a film.</summary>
    public Clip Picture(string path, params ReadOnlySpan<(float At, Picture Picture)> keys)
    {
        var times = new float[keys.Length];
        var values = new Vector4[keys.Length];
        var things = new object[keys.Length];
        for (var i = 0; i < keys.Length; i++)
            (times[i], values[i], things[i]) = (keys[i].At, new(i, 0, 0, 0), keys[i].Picture);
        return Put(new Track(path, Channel.Picture, times, values) { Things = things });
    }

    /// <summary>Any number of a component: <c>.Drive("beam", (LineRenderer l) => l.Width, (l, v) => l.Width = v, (0, 1), (0.3f, 0))</c></summary>
    public Clip Drive<T>(string path, Func<T, float> read, Action<T, float> write, params ReadOnlySpan<(float At, float Value)> keys) where T : class =>
        Add(path, Channel.Of(read, write), keys);

    /// <summary>How the track before this gets from key to key; without it every turning point is soft.</summary>
    public Clip With(Ease ease)
    {
        tracks[^1].Ease = ease;
        return this;
    }

    /// <summary>Calls every component of that class on the animated object. Two calls at one time come in the order written.</summary>
    public Clip At<T>(float time, Action<T> call) where T : class
    {
        var place = calls.Count;
        while (place > 0 && calls[place - 1].At > time)
            place--;
        calls.Insert(place, (Math.Min(time, Length), host => Tell(host, call)));
        return this;
    }

    /// <summary>Goes to another state as soon as all conditions hold.</summary>
    public Clip To(string state, params If[] when) => Put(new Passage(state, when));

    /// <summary>Goes to another state when this one has come to its end (or to the end of a loop) and all conditions hold.</summary>
    public Clip Next(string state, params If[] when) => Put(new Passage(state, when) { AtEnd = true });

    /// <summary>Lets the pose melt into that of the next state, for the way before this.</summary>
    public Clip Blend(float seconds)
    {
        passages[^1].Blend = seconds;
        return this;
    }

    static void Tell<T>(SceneObject host, Action<T> call) where T : class
    {
        for (var i = 0; i < host.components.Count; i++)
        {
            if (host.components[i] is not T receiver || host.components[i].IsDestroyed)
                continue;
            try
            {
                call(receiver);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"A clip's call on {receiver}");
            }
        }
    }

    Clip Add(string path, Channel channel, ReadOnlySpan<(float At, float Value)> keys)
    {
        var times = new float[keys.Length];
        var values = new Vector4[keys.Length];
        for (var i = 0; i < keys.Length; i++)
            (times[i], values[i]) = (keys[i].At, new(keys[i].Value, 0, 0, 0));
        return Put(new Track(path, channel, times, values));
    }

    Clip Add(string path, Channel channel, ReadOnlySpan<(float At, float X, float Y)> keys)
    {
        var times = new float[keys.Length];
        var values = new Vector4[keys.Length];
        for (var i = 0; i < keys.Length; i++)
            (times[i], values[i]) = (keys[i].At, new(keys[i].X, keys[i].Y, 0, 0));
        return Put(new Track(path, channel, times, values));
    }

    Clip Put(Track track)
    {
        tracks.Add(track);
        return this;
    }

    Clip Put(Passage passage)
    {
        passages.Add(passage);
        return this;
    }
}
