namespace Torvane;

/// <summary>Flies the player's ship and fires its weapons.</summary>
[StandIn]
public partial class PlayerController : Component
{
    static PlayerController _instance;

    public static PlayerController Instance => _instance != null ? _instance : _instance = Scenes.Find<PlayerController>();

    /// <summary>The first event level in which boosters may be used.</summary>
    public int minEventLevelItemUse = 21;

    /// <summary>The ship's index: its number less one.</summary>
    public int typeBull;

    /// <summary>The weapon level, from 0.</summary>
    public int levelBull;
}
