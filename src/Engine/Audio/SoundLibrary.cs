using Torvane.Engine.Synthesis;

namespace Torvane.Engine;

/// <summary>Marks the method that gives the <see cref="Synth"/> or the <see cref="Song"/> of this name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SoundAttribute(string name) : MarkAttribute
{
    public string Name => name;

    /// <summary>How loud an effect comes out, in decibels, whatever its layers add up to. Music has about -18.</summary>
    public float Loudness { get; set; } = -22;

    /// <summary>0.05 plays it up to a twentieth higher or lower each time.</summary>
    public float Vary { get; set; }

    /// <summary>It rings: whoever plays it along with music bends it by that one's <see cref="Sound.Transposed"/>.</summary>
    public bool Rings { get; set; }
}

/// <summary>All sounds of the program: those of each assembly that uses the engine.</summary>
public static class SoundLibrary
{
    static readonly Lazy<Dictionary<string, Sound>> sounds = new(Collect);

    public static IReadOnlyCollection<Sound> All => sounds.Value.Values;

    /// <summary>What the rendered ones take in memory: most of it are the last few pieces of music.</summary>
    public static long Bytes => All.Sum(static sound => sound.Data?.Samples.Length * (long)sizeof(short) ?? 0);

    /// <summary>Null where there is none.</summary>
    public static Sound Find(string name) => name != null && sounds.Value.TryGetValue(name, out var sound) ? sound : null;

    /// <summary>A missing sound is logged, and null: it is silent wherever it is played.</summary>
    public static Sound Load(string name)
    {
        var sound = Find(name);
        if (sound == null)
            Log.Error($"There is no sound \"{name}\".");
        return sound;
    }

    static Dictionary<string, Sound> Collect()
    {
        var found = new Dictionary<string, Sound>(StringComparer.Ordinal);
        foreach (var (mark, method) in Marked.Methods<SoundAttribute>())
        {
            var sound = new Sound(mark.Name, method.CreateDelegate<Func<object>>(), method.ReturnType == typeof(Song), mark.Loudness, mark.Vary, mark.Rings);
            if (!found.TryAdd(mark.Name, sound))
                Log.Error($"Two sounds are called \"{mark.Name}\".");
        }
        return found;
    }
}
