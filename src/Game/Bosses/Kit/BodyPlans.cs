namespace Torvane;

/// <summary>What bosses of one build have in common: the limbs that carry or crown them, row by row.</summary>
static class BodyPlans
{
    /// <summary>Legs on both sides, from the upper pair to the lower one; each walks in its own time.</summary>
    public static IEnumerable<BossPart> Spinner(string leg, Vector2 hip, float[] turns, string palette = null) =>
        turns.Select((turn, i) => new BossPart($"Leg{i + 1}", leg, hip.X - 0.05f * i, hip.Y - 0.1f * i, 1 + i) { Twice = true, Turn = turn, Palette = palette, Sway = (4, 2 + 0.35f * i) });

    /// <summary>Thorns, feathers or petals round a middle, drawn upright; those at the back stand up straightest.</summary>
    public static IEnumerable<BossPart> Rays(string ray, Vector2 root, float[] turns, string palette = null, float size = 1) =>
        turns.Select((turn, i) => new BossPart($"Ray{i + 1}", ray, root.X + 0.14f * i, root.Y - 0.1f * i, 0) { Twice = true, Turn = turn, Palette = palette, Size = size, Sway = (3, 1.8f + 0.3f * i) });
}
