using System.Diagnostics;

namespace Torvane.Engine;

/// <summary>Renders sounds on threads of its own when they are first wanted: most effects take a few milliseconds. The latest wish comes first.</summary>
static class Studio
{
    /// <summary>A piece of music takes about 20 megabytes, so only the last ones are kept.</summary>
    const int MusicKept = 3;

    static readonly Lock gate = new();
    static readonly Stack<Sound> waiting = [];
    static readonly HashSet<Sound> begun = [];
    static readonly List<Sound> music = [];
    static bool working;

    public static void Want(Sound sound)
    {
        if (sound.IsMusic)
        {
            WantMusic(sound);
            return;
        }
        if (sound.Data != null)
            return;
        lock (gate)
        {
            if (!begun.Add(sound))
                return;
            waiting.Push(sound);
            if (!working)
                Task.Factory.StartNew(RenderEffects, TaskCreationOptions.LongRunning);
            working = true;
        }
    }

    static void WantMusic(Sound sound)
    {
        lock (gate)
        {
            music.Remove(sound);
            music.Add(sound);
            if (music.Count > MusicKept)
            {
                begun.Remove(music[0]);
                music[0].Data = null;
                music.RemoveAt(0);
            }
            if (sound.Data == null && begun.Add(sound))
                Task.Factory.StartNew(() => Render(sound), TaskCreationOptions.LongRunning);
        }
    }

    static void RenderEffects()
    {
        while (true)
        {
            Sound next;
            lock (gate)
            {
                if (!waiting.TryPop(out next))
                {
                    working = false;
                    return;
                }
            }
            Render(next);
        }
    }

    /// <summary>Music leaves most of its core to the game, which may have no other; it is still made much faster than it plays.</summary>
    static Action Rest()
    {
        const int Longest = 30;
        var begun = Stopwatch.GetTimestamp();
        return () =>
        {
            Thread.Sleep((int)Math.Min(Longest, Stopwatch.GetElapsedTime(begun).TotalMilliseconds * 3));
            begun = Stopwatch.GetTimestamp();
        };
    }

    static void Render(Sound sound)
    {
        try
        {
            sound.Render(sound.IsMusic ? Rest() : null);
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"Rendering the sound \"{sound.Name}\"");
            sound.Data = new(2, 0) { Ready = 2 };
        }
    }
}
