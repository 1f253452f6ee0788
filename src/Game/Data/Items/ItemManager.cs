namespace Torvane;

/// <summary>
/// Everything that the player owns and has done, value by value. The values are static and work without a scene; the one component does what
/// comes with the start, each second and the end of a run.
/// </summary>
public partial class ItemManager : Singleton<ItemManager>
{
    /// <summary>Marks a change that no action of the player's caused.</summary>
    const string RepairToken = "TODO" + nameof(ItemManager);
}
