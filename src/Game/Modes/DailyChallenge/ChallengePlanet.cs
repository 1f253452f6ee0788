namespace Torvane;

/// <summary>
/// The worlds of the daily challenge, by their number from 0: what
/// is won there, what they are called, and how they look. The first
/// three are the planets of the day; all five are hunting grounds.
/// </summary>
/// <param name="Icon">What is won there, in ui/icons.</param>
/// <param name="FromLevel">From there on the planet of the day can be reached.</param>
sealed record ChallengePlanet(TypeChallenge Type, string Icon, TypeRewardAll Prize, string Name, int FromLevel, string Palette, Globe World)
{
    public static readonly ChallengePlanet[] All =
    [
        new(TypeChallenge.Crystal, "crystal", TypeRewardAll.CRYSTAL, "txt_mercury", 9, "card-teal",
            new() { Ground = Colors("#4A3A32 #7A6454 #A89078 #D0BCA0 #8A7666"), Air = Color.Hex("#FFD8A0"), Detail = 3.4f, Seed = 12 }),
        new(TypeChallenge.Ticket, "ticket", TypeRewardAll.TICKET_MINISHIP, "txt_venus", 17, "card-gold",
            new() { Ground = Colors("#8A5A1E #C88A34 #E8B860 #FFE0A0 #B87830"), Bands = 5, Clouds = 0.45f, Air = Color.Hex("#FFE08A"), Seed = 23, Lean = 8 }),
        new(TypeChallenge.Piece, "piece", TypeRewardAll.PIECE, "txt_mars", 25, "card-red",
            new() { Ground = Colors("#5A1E12 #8A3418 #B8502A #D88050 #F0C8A8"), Clouds = 0.08f, Air = Color.Hex("#FF9A6A"), Detail = 2.2f, Seed = 44 }),
        new(TypeChallenge.Gold, "gold", TypeRewardAll.GOLD, "txt_saturn", DailyChallengeManager.FromLevel, "card-orange",
            new()
            {
                Ground = Colors("#A87A3A #E0B468 #F8DDA0 #C89850 #F0CC88"), Bands = 9,
                Air = Color.Hex("#FFE0A0"), Ring = Color.Hex("#F0D498"), Seed = 61, Lean = 20,
            }),
        new(TypeChallenge.Stone, "stone", TypeRewardAll.STONE_RANDOM, "txt_neptune", DailyChallengeManager.FromLevel, "card-purple",
            new() { Ground = Colors("#16267A #2C50C8 #4A86F0 #8ABEFF #2440A8"), Bands = 4, Clouds = 0.18f, Air = Color.Hex("#8AB4FF"), Seed = 75, Lean = 28 }),
    ];

    /// <summary>The planets of the day.</summary>
    public static readonly ChallengePlanet[] OfDay = All[..ItemManager.newChallengeTypes.Length];

    /// <summary>That of the present run, or the last one.</summary>
    public static ChallengePlanet Present => Of(ItemManager.typeChallenge);

    public int Number => Array.IndexOf(All, this);

    public DailyChallengeTypeConfig Rules => DailyChallengeSO.instance.types[Type];

    /// <summary>The globe, smaller where a ring takes the room.</summary>
    public Image Portrait(float size) => new(World.Picture(World.Ring == null ? size : size * 0.7f));

    /// <summary>With a heap of what is hunted there.</summary>
    public Image WithPrize(float size)
    {
        var portrait = Portrait(size);
        portrait.Add(new Pile(Icon, 5, size * 0.54f).At(0, -size * 0.16f));
        return portrait;
    }

    /// <summary>All kinds of what its stages give.</summary>
    public Row Prizes()
    {
        var prizes = new Row(8);
        foreach (var kind in Rules.rewards.SelectMany(static stage => stage.Keys).Distinct().Order())
        {
            var cell = RewardLook.Cell(UiEndGameDailyChalenge.Look(kind), 1, 68);
            cell.amount.Text = "";
            prizes.Add(cell);
        }
        return prizes;
    }

    public static ChallengePlanet Of(TypeChallenge type) => Array.Find(All, planet => planet.Type == type);

    /// <summary>How far somebody got: "3-2", or "MAX".</summary>
    public static string Reached(int stage, int wave) => wave > DailyChallengeSO.instance.maxWavePerStage ? Text("title_max") : $"{stage}-{wave}";

    static Color[] Colors(string colors) => [.. colors.Split(' ').Select(Color.Hex)];
}
