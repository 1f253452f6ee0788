namespace Torvane;

/// <summary>How many percent of all players have not come so far, for the screens of results.</summary>
public static class LoadDataJson
{
    const int ShortLevels = 4, Waves = 10;

    /// <summary>At the end of each campaign level, for its three difficulties; the first row is the start.</summary>
    static readonly float[][] campaign = [.. TuningTable.Rows("CampaignBeat").Select(static row => row.Fractions())];

    /// <summary>At the end of each endless stage; the first is the start.</summary>
    static readonly float[] endless = TuningTable.Rows("EndlessBeat").First().Fractions();

    /// <summary>0 for a difficulty that there is not.</summary>
    public static float GetCampaignBeat(int level, int difficult, int wave)
    {
        if (difficult is < 0 or > 2)
            return 0;
        level = Math.Clamp(level, 1, campaign.Length - 1);
        return Between(campaign[level - 1][difficult], campaign[level][difficult], wave, level <= ShortLevels ? 2 * level + 1 : Waves);
    }

    /// <summary>The share of all who play matches that the player is ahead of, by his points, as on their board.</summary>
    public static float GetPVPBeat(int points)
    {
        var now = TimeFromToGoogle.UtcNow;
        return 100f * People.All.Count(person => person.PvPPoints(now) < points) / People.All.Count;
    }

    public static float GetEndlessBeat(int stage, int wave)
    {
        stage = Math.Clamp(stage, 1, endless.Length - 1);
        return Between(endless[stage - 1], endless[stage], wave, EndlessLevelGenerator.GetTargetMileStone(stage));
    }

    static float Between(float from, float to, int wave, int waves) => (float)Math.Round(from + (to - from) * Math.Clamp(wave / (float)waves, 0, 1), 1);
}
