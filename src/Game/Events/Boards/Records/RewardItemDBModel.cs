namespace Torvane.BrisaEvent.Model;

/// <summary>One reward: its kind and amount.</summary>
public class RewardItemDBModel
{
    public TypeRewardAll index = TypeRewardAll.EVENT_LUCKYDRAW_DICENORMAL;
    public int value = 1;

    /// <summary>It is unlocked once, and never doubled.</summary>
    public bool isSpecial;

    public RewardItemDBModel Clone() => new() { index = index, value = value };

    /// <summary>As a pack tells it; an amount of 0 unlocks it.</summary>
    public static RewardItemDBModel Of(PackItem item) => new() { index = item.Kind, value = Math.Max(1, item.Amount), isSpecial = item.Amount == 0 };

    /// <summary>"CRYSTAL 10, SHIP_RANDOM".</summary>
    public static List<RewardItemDBModel> Read(string items) => [.. PackTable.Read(items).Select(Of)];

    internal PackItem Shown => new(index, isSpecial ? 0 : value);
}
