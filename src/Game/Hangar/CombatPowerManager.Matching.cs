namespace Torvane;

// Players meet others of their range, and within it first those of their own fifth.
public sealed partial class CombatPowerManager
{
    const int Fifths = 5, LeastPower = 30000, LastStep = 10000, Everyone = 10000;

    /// <summary>Where the ranges end if the service names no others. All games agree on them.</summary>
    public static List<float> CombatRange => [200000, 550000, 1100000, 1800000];

    public int GetPvPRangeByCombat(List<float> bounds) => GetPvPRangeByCombat(CalculateTotalCP(), bounds);

    /// <summary>From 1.</summary>
    public int GetPvPRangeByCombat(int cp, List<float> bounds)
    {
        bounds = OrUsual(bounds);
        var range = bounds.FindIndex(bound => bound > cp);
        return 1 + (range < 0 ? bounds.Count : range);
    }

    /// <summary>The five groups of a range, the player's own first and then the others by nearness; chance decides between two that are equally near.</summary>
    public List<int> GetDevideCPRange(List<float> bounds, int range)
    {
        if (ItemManager.isPvpFullSkill)
            return [.. new int[Everyone]];
        bounds = OrUsual(bounds);
        var start = range == 1 ? LeastPower : bounds[range - 2];
        var step = range > bounds.Count ? LastStep : (bounds[range - 1] - start) / Fifths;
        var power = (float)CalculateTotalCP();
        var own = 0;
        while (own < Fifths - 1 && !(power >= start + step * own && power < start + step * (own + 1)))
            own++;
        var groups = new List<int> { Group(own) };
        for (var away = 1; away < Fifths; away++)
        {
            int[] near = [own - away, own + away];
            if (near[0] >= 0 && near[1] < Fifths && Rand.Range(0, 2) == 0)
                Array.Reverse(near);
            groups.AddRange(near.Where(static fifth => fifth is >= 0 and < Fifths).Select(Group));
        }
        return groups;

        int Group(int fifth) => fifth == 0 ? range - 1 : range * 10 + fifth;
    }

    static List<float> OrUsual(List<float> bounds) => bounds is { Count: > 0 } ? bounds : CombatRange;
}
