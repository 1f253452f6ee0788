namespace Torvane;

/// <summary>The ground on which the reward of a mini boss is shown.</summary>
public class ItemMiniBossReward : Component
{
    public Image imgBg;
}
