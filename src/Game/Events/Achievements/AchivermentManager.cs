namespace Torvane;

/// <summary>Long goals, each with six stars to claim. A goal counts one figure of the player's career.</summary>
public partial class AchivermentManager : Singleton<AchivermentManager>
{
    public const int Stars = 6;

    const int DuelStreak = 18, DuelRank = 24, ExpertItems = 30;

    /// <summary>What the next star of an achievement asks for and gives.</summary>
    public readonly record struct Goal(string Title, int Crystal, int Number);

    /// <summary>The stars of all achievements, one after another.</summary>
    static Goal[] goals;

    /// <summary>What could be claimed when it was last looked at.</summary>
    int[] known;

    /// <summary>Told once the goals have been read.</summary>
    public Action LoadDoneEvent;

    static Goal[] Goals => goals ??= Read();

    /// <summary>The text under which an achievement's stars are stored, and by which it is reported.</summary>
    public static string GetId(int achievement) => Stored.KeyOf("Archiverment", achievement);

    public static int GetStars(int achievement) => WKEncryptedData.GetInt(GetId(achievement));

    /// <summary>What the next star asks for; at the end, what the last one did.</summary>
    public static Goal GetGoal(int achievement) => Goals[achievement * Stars + Math.Clamp(GetStars(achievement), 0, Stars - 1)];

    /// <summary>How far the player is with each achievement. Below 0 it asks for that many stars of one boss.</summary>
    public static int[] DataPerform() =>
    [
        levelPassCampaignMode, -1, -2, -3, timesVictoryCampaign, timesPlayEndless, timesPlayPVP, maxStagePassEndless, timesPassWaveCampaign,
        coutChickenKill, timesKillboss, coutBoosterUse, timesUpgradeSpaceship, timesRollLuckySpin, totalStarCampain, levelComplete3Star,
        timeJoinTournament, timeJoinEvent, Reached(DuelStreak, longestStreak, timeWinPVPConsecutive), ownSkinSpaceship, ownDrone, collectQuestItem,
        playWorldBoss, getFBFriend, Reached(DuelRank, bestRank, getPVPRankLevel), getClanPoint, donateToClan, rewardCrystalArena, playPVPSurvival,
        passLevelHero, collectExpertItem,
    ];

    /// <summary>How many achievements can be claimed.</summary>
    public static int Waiting => Claimable().Count();

    static IEnumerable<int> Claimable()
    {
        var figures = DataPerform();
        return Enumerable.Range(0, figures.Length).Where(achievement => CanClaim(achievement, figures[achievement]));
    }

    public static bool CanClaim(int achievement, int figure)
    {
        if (Goals.Length == 0 || GetStars(achievement) >= Stars)
            return false;
        var goal = GetGoal(achievement).Number;
        return figure < 0 ? WKEncryptedData.GetInt(Stored.KeyOf("StarBoss", goal * LevelManager.BossEvery)) >= -figure : figure >= goal;
    }

    /// <summary>What is to be done for a star. Duel ranks have names.</summary>
    public static string Write(Goal goal) => Text(goal.Title,
        Text(() => $"<color=#FFD45C>{(goal.Title == "achievement_pvp_rank" ? PvPSeason.NameOf(goal.Number) : Grouped(goal.Number))}</color>"));

    /// <summary>Has the counters saved, once a battle or a screen has raised them. A star that they have reached tells itself, but not in a battle.</summary>
    public void UpdateData()
    {
        KeepBest();
        WKEncryptedData.Save(checkLimit: true);
        if (known == null || GameManager.isPlaying || GameManager.IsResultDue)
            return;
        int[] reached = [.. Claimable().Except(known)];
        known = [.. Claimable()];
        if (reached.Length > 0)
            UIRewardAll.ShowAchivementNoti(Write(GetGoal(reached[0])));
    }

    protected override void OnBegin()
    {
        KeepBest();
        known = [.. Claimable()];
        if (Goals.Length == 0)
            Log.Error("DATA NULL in AchivermentManager.LoadData");
        LoadDoneEvent?.Invoke();
    }

    /// <summary>A line for each star: the title's key, the crystals, the number to reach.</summary>
    static Goal[] Read() => [.. TuningTable.Rows("Achievements").Select(static row => new Goal(row[0], row.Number(1), row.Number(2)))];
}
