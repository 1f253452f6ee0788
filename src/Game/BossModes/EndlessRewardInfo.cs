namespace Torvane;

/// <summary>The reward of a stage.</summary>
public class EndlessRewardInfo
{
    public EndlessRewardType type;
    public int quality; // how much of it
}
