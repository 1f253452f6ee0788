namespace Torvane;

/// <summary>
/// Collects how the parts of a boss move in one clip, so that one gesture can follow another. Gestures speak of offsets from where a part
/// rests, and for what is there twice of the right side.
/// </summary>
sealed class Posture(BossSkeleton skeleton)
{
    readonly Dictionary<string, List<(float At, float Value)>> turns = [], scales = [], lights = [];
    readonly Dictionary<string, List<(float At, float X, float Y)>> moves = [];

    public void Turn(string part, params ReadOnlySpan<(float At, float Degrees)> keys)
    {
        foreach (var limb in skeleton.Limbs(part))
            foreach (var (at, degrees) in keys)
                Keys(turns, limb.Path).Add((at, limb.Turn + degrees * limb.Side));
    }

    public void Move(string part, params ReadOnlySpan<(float At, float X, float Y)> keys)
    {
        foreach (var limb in skeleton.Limbs(part))
            foreach (var (at, x, y) in keys)
                Keys(moves, limb.Path).Add((at, limb.Place.X + x * limb.Side, limb.Place.Y + y));
    }

    public void Scale(string part, params ReadOnlySpan<(float At, float Scale)> keys)
    {
        foreach (var limb in skeleton.Limbs(part))
            foreach (var (at, scale) in keys)
                Keys(scales, limb.Path).Add((at, scale));
    }

    /// <summary>Gathers light at a part's muzzle until the shot.</summary>
    public void Charge(string part, float start, float shot)
    {
        foreach (var limb in skeleton.Limbs(part))
            if (limb.HasMuzzle)
                Keys(lights, limb.Path).AddRange([(start, 0), (shot, 1), (shot + 0.25f, 0)]);
    }

    public Clip Put(Clip clip)
    {
        foreach (var (path, keys) in turns)
            clip.Turn(path, Sorted(keys, static key => key.At));
        foreach (var (path, keys) in moves)
            clip.Move(path, Sorted(keys, static key => key.At));
        foreach (var (path, keys) in scales)
            clip.Scale(path, Sorted(keys, static key => key.At));
        foreach (var (path, keys) in lights)
        {
            var light = path + "/Look/Glow";
            clip.Fade(light, Sorted(keys, static key => key.At));
            clip.Scale(light, Sorted(keys.ConvertAll(static key => (key.At, 0.5f + 0.6f * key.Value)), static key => key.At));
        }
        return clip;
    }

    /// <summary>A gesture may begin before the last one has come to rest: then that is cut short.</summary>
    static T[] Sorted<T>(List<T> keys, Func<T, float> time)
    {
        var kept = new List<T>();
        foreach (var key in keys)
        {
            while (kept.Count > 0 && time(kept[^1]) >= time(key))
                kept.RemoveAt(kept.Count - 1);
            kept.Add(key);
        }
        return [.. kept];
    }

    static List<T> Keys<T>(Dictionary<string, List<T>> all, string path) => all.TryGetValue(path, out var keys) ? keys : all[path] = [];
}
