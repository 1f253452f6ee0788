namespace Torvane;

/// <summary>Something that a pilot brings into the battle.</summary>
/// <param name="Icon">One of ui/icons.</param>
/// <param name="First">What it is worth at the best rank and the first level.</param>
/// <param name="Step">What each further level adds.</param>
public readonly record struct SOPilotSkill(string Icon, float First, float Step, bool IsTime = false)
{
    const float BestRank = 3;

    static readonly SOPilotSkill[] all =
    [
        new("powerup", 10, 0.5f), new("drone", 9, 0.6f), new("bolt", 6, 0.3f), new("ship", 10, 0.5f), new("swords", 8, 0.4f),
        new("clock", 4, 0.2f), new("clock", 4, 0.2f), new("drone", 3, 0.2f, IsTime: true), new("drone", 15, 1), new("paint", 15, 1),
        new("gold", 10, 0.5f), new("stone", 20, 1), new("shield", 1.5f, 0.1f, IsTime: true), new("bomb", 15, 1), new("wing", 1, 0.1f, IsTime: true),
    ];

    public static int Count => all.Length;

    /// <param name="skill">From 1.</param>
    public static SOPilotSkill Of(int skill) => all[skill - 1];

    /// <param name="rank">3 is the best; the others are worth two thirds and one.</param>
    public float ValueAt(int rank, int level) => (First + Step * (level - 1)) * rank / BestRank;

    public float StepAt(int rank) => Step * rank / BestRank;

    /// <summary>"+6.3%" or "+1.2 s".</summary>
    public string Write(float value) =>
        Text(IsTime ? "txt_plus_seconds" : "txt_plus_percent", Decimal(MathF.Round(value, 1)));
}
