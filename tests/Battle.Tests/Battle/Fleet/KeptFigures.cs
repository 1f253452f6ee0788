using System.Text.RegularExpressions;
using Torvane.Tests;

namespace Torvane;

/// <summary>Kept lines in which chance makes a little difference: a figure that is near the one before it stands as it stood.</summary>
static partial class KeptFigures
{
    const double Near = 0.08, Alike = 0.2, Least = 1;

    [GeneratedRegex(@"\d+")]
    private static partial Regex Figure { get; }

    public static void Check(string folder, string name, List<string> found)
    {
        var before = Kept.Names(folder).Contains(name) ? Kept.Read(folder, name) : [];
        var known = before.GroupBy(Head).ToDictionary(static lines => lines.Key, static lines => lines.First());
        Kept.Check(folder, name, [.. found.Select(line => known.GetValueOrDefault(Head(line)) is { } kept && AreNear(line, kept, Near) ? kept : line)]);

        static string Head(string line) => line.Split(": ")[0];
    }

    /// <summary>Whether both say the same, but for a little in their figures.</summary>
    public static bool AreAlike(string one, string other) => AreNear(one, other, Alike);

    static bool AreNear(string one, string other, double near) => Figure.Replace(one, "0") == Figure.Replace(other, "0")
        && Figure.Matches(one).Zip(Figure.Matches(other)).All(pair =>
            double.Parse(pair.First.Value) is var a && double.Parse(pair.Second.Value) is var b && Math.Abs(a - b) <= Math.Max(Least, near * Math.Max(a, b)));
}
