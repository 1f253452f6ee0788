namespace Torvane;

/// <summary>What belongs to each kind of mini event.</summary>
static class MiniEvents
{
    /// <summary>It can be played already.</summary>
    public static bool IsBuilt(MiniEvent kind) => kind is MiniEvent.DRONE_FORCE or MiniEvent.BOSS_HUNTER or MiniEvent.INFINITY_STONE;
}
