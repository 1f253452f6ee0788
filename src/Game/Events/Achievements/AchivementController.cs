namespace Torvane;

/// <summary>The list of all achievements: what can be claimed comes first, then what is nearly reached.</summary>
public partial class AchivementController : Singleton<AchivementController>
{
    /// <summary>
    /// Those that need other players, an event, or what the player may not have met yet, like the wheel or drones. They come into the list with the first one.
    /// </summary>
    static readonly int[] later = [6, 13, 16, 17, 18, 19, 20, 22, 23, 24, 25, 26, 27, 28, 29, 30];

    /// <summary>The signs of the achievements.</summary>
    static readonly string[] icons =
    [
        "world", "skull", "skull", "skull", "trophy", "refresh", "swords", "planet", "medal", "target", "skull", "bolt", "up", "wheel", "star", "star", "trophy",
        "calendar", "swords", "ship", "drone", "orb", "world", "friends", "medal", "clan", "clan", "crystal", "swords", "pilot", "card",
    ];

    public Column rectContent;
    public List<AchivementModel> listAchivement = [];

    public void UpdateData()
    {
        var figures = AchivermentManager.DataPerform();
        foreach (var row in listAchivement)
            row.SetUpData(figures[row.index]);
    }

    /// <summary>One press for all that is ready.</summary>
    public void ClaimAll()
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLICK_GETCOINDAILY);
        UIRewardAll.ShowCrystal(listAchivement.Where(static row => row.success).Sum(static row => row.Claim()));
        UpdateData();
        Sort();
    }

    /// <summary>What was just claimed sinks.</summary>
    public void Sort()
    {
        var place = 0;
        foreach (var row in listAchivement.OrderByDescending(Rank))
            row.Transform.SiblingIndex = place++;
        rectContent.Rebuild();
    }

    protected override void OnWake()
    {
        var figures = AchivermentManager.DataPerform();
        for (var achievement = 0; achievement < figures.Length; achievement++)
            if (figures[achievement] != 0 || !later.Contains(achievement))
                listAchivement.Add(new(achievement, icons[achievement]));
        UpdateData();
        foreach (var row in listAchivement)
            rectContent.Add(row);
        Sort();
    }

    static float Rank(AchivementModel row) => row.success ? 2 : AchivermentManager.GetStars(row.index) >= AchivermentManager.Stars ? -1 : row.percent.Value;
}
