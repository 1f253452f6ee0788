using System.Numerics;

namespace Torvane;

// What a battle keeps outside its scene, and leaves for the screens after it.
public partial class ItemManager
{
    /// <summary>Half the height of what the battle's camera shows.</summary>
    public const float sizeYCamera = 6.4f;
}

public partial class GAMESTATE
{
    /// <summary>Where the last of each group of enemies stood that swap their places. A new spawner clears it.</summary>
    public static readonly Dictionary<int, Vector3> listSwappEne = [];

    /// <summary>The campaign level that was lost last; a victory clears it. The preparation recommends a booster for it.</summary>
    public static int lastLoseLevel;

    /// <summary>Battles loaded in this run. Only the first one loads what all share.</summary>
    public static int countLoading;

    /// <summary>Whether <see cref="dataConfig"/> counts. Both come with the remote configuration.</summary>
    public static bool isChangeLevelofDefficult;

    /// <summary>Percent of its health that a boss of the campaign may be given besides.</summary>
    public const int changeBossHpByDefficult = 20;

    /// <summary>How much health bosses and enemies gain, by what the player has bought.</summary>
    public static PackDataConfig dataConfig = new();
}
