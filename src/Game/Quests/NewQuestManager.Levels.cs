namespace Torvane;

public static partial class NewQuestManager
{
    /// <summary>A quest leads to this mode: the campaign map opens its tab.</summary>
    public static bool isGoEndless, isGoBoss, isGoHero;
}
