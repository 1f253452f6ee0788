using System.Reflection;
using Torvane.Engine.Synthesis;

namespace Torvane.Engine;

/// <summary>Marks a class whose methods hold the recipes of sounds.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SoundsAttribute : Attribute;

/// <summary>Marks the method that gives the <see cref="Synth"/> or the <see cref="Song"/> of this name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SoundAttribute(string name) : Attribute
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
        var engine = typeof(Sound).Assembly.GetName().Name;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (!assembly.IsDynamic && assembly.GetReferencedAssemblies().Any(a => a.Name == engine))
                foreach (var type in assembly.GetTypes())
                    if (type.IsDefined(typeof(SoundsAttribute), false))
                        Collect(type, found);
        return found;
    }

    static void Collect(Type type, Dictionary<string, Sound> into)
    {
        foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        {
            if (method.GetCustomAttribute<SoundAttribute>() is not { } mark)
                continue;
            var sound = new Sound(mark.Name, method.CreateDelegate<Func<object>>(), method.ReturnType == typeof(Song), mark.Loudness, mark.Vary, mark.Rings);
            if (!into.TryAdd(mark.Name, sound))
                Log.Error($"Two sounds are called \"{mark.Name}\".");
        }
    }
}
