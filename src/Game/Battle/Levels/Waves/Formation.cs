using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// Places drawn with letters: one line for each row of a formation, about as tall and as wide as it will stand on the screen. Dots and spaces
/// are gaps, and each letter is a group of its own.
/// </summary>
static class Formation
{
    // Of one letter, in units of the world.
    const float Width = 0.5f, Height = 0.9f;

    /// <summary>The places of some letters, or of all, about the middle of the drawing, row by row from above.</summary>
    public static List<Vector2> Places(JsonNode drawing, string letters = null)
    {
        var lines = drawing.AsArray().Select(line => line.ToString()).ToList();
        var (columns, places) = (lines.Max(line => line.Length), new List<Vector2>());
        for (var row = 0; row < lines.Count; row++)
            for (var column = 0; column < lines[row].Length; column++)
                if (lines[row][column] is not (' ' or '.') && letters?.Contains(lines[row][column]) != false)
                    places.Add(new((column - (columns - 1) / 2f) * Width, ((lines.Count - 1) / 2f - row) * Height));
        return places;
    }
}
