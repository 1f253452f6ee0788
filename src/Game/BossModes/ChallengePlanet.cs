namespace Torvane;

/// <summary>The three worlds of the daily challenge, by their number from 0: what they are called, how they look, and from which level on they can be reached.</summary>
sealed record ChallengePlanet(string Name, int FromLevel, string Palette, Globe World)
{
    public static readonly ChallengePlanet[] All =
    [
        new("txt_mercury", 9, "card-teal", new() { Ground = Colors("#4A3A32 #7A6454 #A89078 #D0BCA0 #8A7666"), Air = Color.Hex("#FFD8A0"), Detail = 3.4f, Seed = 12 }),
        new("txt_venus", 17, "card-gold", new() { Ground = Colors("#8A5A1E #C88A34 #E8B860 #FFE0A0 #B87830"), Bands = 5, Clouds = 0.45f, Air = Color.Hex("#FFE08A"), Seed = 23, Lean = 8 }),
        new("txt_mars", 25, "card-red", new() { Ground = Colors("#5A1E12 #8A3418 #B8502A #D88050 #F0C8A8"), Clouds = 0.08f, Air = Color.Hex("#FF9A6A"), Detail = 2.2f, Seed = 44 }),
    ];

    public TypeChallenge Type => ItemManager.newChallengeTypes[Array.IndexOf(All, this)];

    public DailyChallengeTypeConfig Rules => DailyChallengeSO.instance.types[Type];

    /// <summary>How far somebody got: "3-2", or "MAX".</summary>
    public static string Reached(int stage, int wave) => wave > DailyChallengeSO.instance.maxWavePerStage ? Text("title_max") : $"{stage}-{wave}";

    static Color[] Colors(string colors) => [.. colors.Split(' ').Select(Color.Hex)];
}
