namespace Torvane;

/// <summary>A trap whose strength follows its sender: how far he has evolved, or the level of his ship's skin.</summary>
interface IRivalTrap
{
    void Activate(int level);
}

/// <summary>A trap that can be shown without anybody who sends it, as strong as it is worth looking at.</summary>
interface ITrapBase
{
    void Demo();
}

/// <summary>Reads the tables of such traps. Each has a second one for matches without limits.</summary>
static class TrapStrength
{
    static readonly int[] skinLevels = [0, 6, 13];

    public static bool IsFree => PvPGameFlowHandler.noAttackRestriction;

    public static T Of<T>(T usual, T free) => IsFree ? free : usual;

    public static int Evolved(int level) => level == 0 ? 0 : 1;

    public static int OfSkin(int level) => Math.Max(0, Array.FindLastIndex(skinLevels, least => level >= least));
}
