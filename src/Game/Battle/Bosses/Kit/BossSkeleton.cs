namespace Torvane;

/// <summary>The parts of a boss as they hang together: where each one is found and how it rests. "Claw" is both claws, "ClawL" the left one.</summary>
sealed class BossSkeleton
{
    /// <param name="Path">Below the body.</param>
    /// <param name="Side">1 for the right one of two, and for what is there once.</param>
    public readonly record struct Limb(string Path, Vector2 Place, float Turn, int Side, bool HasMuzzle);

    readonly Dictionary<string, Limb[]> limbs = new() { [""] = [new("", default, 0, 1, false)] };

    public BossSkeleton(IEnumerable<BossPart> parts)
    {
        foreach (var part in parts)
            if (part.Twice)
                limbs[part.Name] = [.. limbs[part.Name + "R"] = [Of(part, 1)], .. limbs[part.Name + "L"] = [Of(part, -1)]];
            else
                limbs[part.Name] = [Of(part, 1)];
    }

    public Limb[] Limbs(string part) => limbs.TryGetValue(part, out var found) ? found : throw new FormatException($"The boss has no part \"{part}\".");

    Limb Of(BossPart part, int side)
    {
        var name = part.Twice ? part.Name + (side > 0 ? "R" : "L") : part.Name;
        if (part.On != null)
        {
            var under = Limbs(part.On);
            name = (under.Length == 1 || side > 0 ? under[0] : under[1]).Path + "/" + name;
        }
        return new(name, new(part.X * side, part.Y), part.Turn * side, side, part.Muzzle != null);
    }
}
