using System.Globalization;

namespace Torvane;

/// <summary>What the arms of the roguelite mode deal in whole runs, beside what their cards promise by the column Power of RunArms.tsv.</summary>
static class ArmLedger
{
    static readonly Dictionary<(string Arm, int Level), (float Seconds, float Dealt, float Promised)> rows = [];

    /// <summary>How much of its damage each arm had dealt a frame ago.</summary>
    static readonly Dictionary<string, float> before = [];

    /// <summary>Once a frame of a run.</summary>
    public static void Count(RaduvizoZCallSkill.Post ship)
    {
        var arms = ship.PlayerActiveSkills.Prepend(ship.Weapon).Where(static arm => arm is { SkillLevel: > 0 }).ToList();
        var dealt = arms.ConvertAll(static arm => Math.Max(0, arm.Dealt - before.GetValueOrDefault(arm.Arm)));
        var (all, power, attack) = (dealt.Sum(), arms.Sum(Power), ShipStatsManager.Instance.TotalATK);
        for (var i = 0; i < arms.Count; i++)
        {
            var (seconds, own, promised) = rows.GetValueOrDefault((arms[i].Arm, arms[i].SkillLevel));
            rows[(arms[i].Arm, arms[i].SkillLevel)] = (seconds + Time.Delta, own + dealt[i] / attack, promised + all * Power(arms[i]) / Math.Max(1, power) / attack);
            before[arms[i].Arm] = arms[i].Dealt;
        }
    }

    /// <summary>"TwinPiercer 3: 1.20 in 840 s": a fifth more than its card says.</summary>
    public static IEnumerable<string> Tell() => rows.OrderBy(static row => row.Key).Where(static row => row.Value.Promised > 0)
        .Select(static row => string.Create(CultureInfo.InvariantCulture, $"{row.Key.Arm} {row.Key.Level}: {row.Value.Dealt / row.Value.Promised:0.00} in {row.Value.Seconds:0} s"));

    static float Power(RaduvizoZSkill arm) => arm.Data.Powers.ElementAtOrDefault(arm.SkillLevel - 1) * arm.Data.Ripeness;
}
