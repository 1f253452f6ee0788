using System.Numerics;

namespace Torvane;

// What a battle keeps outside its scene, and leaves for the screens after it.
public partial class ItemManager
{
    /// <summary>The battle stands still. The pause menu sets it; going on and every way out clear it.</summary>
    public static bool isPause;

    /// <summary>The shield's button protects the ship. The button sets it; the end of the shield, a revival and the way out clear it.</summary>
    public static bool isInvi;

    /// <summary>Enemies may drop the things of the weekly quest. Each way into a battle sets it anew.</summary>
    public static bool isQuestAvaiable;

    /// <summary>A level was won for the first time, or a special battle ended; then the game may ask for a rating. Each battle begins without.</summary>
    public static bool statusFirstGame;

    /// <summary>The ship to try was dropped in this battle, which happens once.</summary>
    public static bool checkDrop;

    /// <summary>How many drones may fall in this battle, counted at its start.</summary>
    public static int countAvaiableMini;

    /// <summary>Enemies destroyed in this wave.</summary>
    public static int enemyDeathCount;

    /// <summary>The enemy of this wave, by its death, that drops the next bonus; 0 is none.</summary>
    public static int spawBonusIndex;

    /// <summary>Half the height of what the battle's camera shows.</summary>
    public static float sizeYCamera = 6.4f;

    /// <summary>Wheels of the endless mode that the player passed over in this run.</summary>
    public static int turnSkipEndless;
}

public partial class GAMESTATE
{
    /// <summary>Where the last of each group of enemies stood that swap their places. A new spawner clears it.</summary>
    public static Dictionary<int, Vector3> listSwappEne = [];

    /// <summary>The campaign level that was lost last; a victory clears it. The preparation recommends a booster for it.</summary>
    public static int lastLoseLevel;

    /// <summary>Battles loaded in this run. Only the first one loads what all share.</summary>
    public static int countLoading;

    /// <summary>Whether <see cref="dataConfig"/> counts. Both come with the remote configuration.</summary>
    public static bool isChangeLevelofDefficult;

    /// <summary>Percent of its health that a boss of the campaign may be given besides.</summary>
    public static int changeBossHpByDefficult = 20;

    /// <summary>How much health bosses and enemies gain, by what the player has bought.</summary>
    public static PackDataConfig dataConfig = new();
}
