/*
 * Passes static properties through to Sortie.Now and keeps no value of its own. Sortie.Now is
 * looked up again at each read and write, so a value set here belongs to the sortie that is
 * current at that moment, and must be set again once another has taken its place. Most accessors
 * hand the value on unchanged. The three special mission flags differ: they are worked out from
 * the type of the sortie's mode, and their setters go through Ask, which replaces or clears that
 * mode.
 */
namespace Torvane;

// What the battle that is on its way or on was chosen with, by the names under which much of the game knows it. It lives in Sortie, which says what each
// means, and is gone with the battle.
public partial class ItemManager
{
    // What is lent for one play.
    public static int shipTryNow { get => Sortie.Now.lent.ship; set => Sortie.Now.lent.ship = value; }
    public static int skinTryNow { get => Sortie.Now.lent.skin; set => Sortie.Now.lent.skin = value; }
    public static int miniShipTryNow { get => Sortie.Now.lent.drone; set => Sortie.Now.lent.drone = value; }
    public static int wingTryNow { get => Sortie.Now.lent.wing; set => Sortie.Now.lent.wing = value; }
    public static int shieldTryNow { get => Sortie.Now.lent.shield; set => Sortie.Now.lent.shield = value; }
    public static int bombTryNow { get => Sortie.Now.lent.bomb; set => Sortie.Now.lent.bomb = value; }
    public static int supportTryNow { get => Sortie.Now.lent.support; set => Sortie.Now.lent.support = value; }
    /// <summary>
    /// The tuple comes back by value, so one half cannot be assigned through the property. To
    /// change the costume alone, assign the whole pair again with the old ship in it.
    /// </summary>
    public static (int Ship, int Costume) costumeTryNow { get => Sortie.Now.lent.costume; set => Sortie.Now.lent.costume = value; }
    public static bool isTryNowEvent { get => Sortie.Now.lent.isOfEvent; set => Sortie.Now.lent.isOfEvent = value; }

    // Boosters.
    public static bool powerUp { get => Sortie.Now.powerUp; set => Sortie.Now.powerUp = value; }
    public static bool superPower { get => Sortie.Now.superPower; set => Sortie.Now.superPower = value; }
    public static bool life { get => Sortie.Now.life; set => Sortie.Now.life = value; }
    public static bool activeBoom { get => Sortie.Now.bomb; set => Sortie.Now.bomb = value; }
    public static bool activeInvi { get => Sortie.Now.shield; set => Sortie.Now.shield = value; }
    public static bool activeSupport { get => Sortie.Now.support; set => Sortie.Now.support = value; }
    /// <summary>
    /// Writes the kind only. Whether the bomb is taken along is activeBoom's to say, so a caller
    /// that picks a kind has to set both.
    /// </summary>
    public static int typeActiveBomb { get => Sortie.Now.bombKind; set => Sortie.Now.bombKind = value; }
    public static int typeActiveInvi { get => Sortie.Now.shieldKind; set => Sortie.Now.shieldKind = value; }
    public static int typeActiveSupport { get => Sortie.Now.supportKind; set => Sortie.Now.supportKind = value; }
    public static float maxTimeFuel { get => Sortie.Now.fuel; set => Sortie.Now.fuel = value; }
    /// <summary>
    /// Goes to wonPower, apart from the powerUp booster above. Code that wants to know of either
    /// has to ask for both.
    /// </summary>
    public static bool buffPower { get => Sortie.Now.wonPower; set => Sortie.Now.wonPower = value; }
    public static bool buffSuper { get => Sortie.Now.wonSuper; set => Sortie.Now.wonSuper = value; }

    // Who flies.
    public static int startShip { get => Sortie.Now.ship; set => Sortie.Now.ship = value; }
    public static bool isActivePilot { get => Sortie.Now.captain; set => Sortie.Now.captain = value; }
    public static bool isActiveCoPilot1 { get => Sortie.Now.coPilot1; set => Sortie.Now.coPilot1 = value; }
    public static bool isActiveCoPilot2 { get => Sortie.Now.coPilot2; set => Sortie.Now.coPilot2 = value; }

    // What is worn.
    public static int[] evolveLevel => Sortie.Now.outfit.evolved;
    /// <summary>
    /// Has no setter, so the array cannot be exchanged from here; a write to an element goes to the
    /// array that the outfit hands out.
    /// </summary>
    public static int[] indexSkinDrone => Sortie.Now.outfit.droneSkins;
    public static int indexSuperWing { get => Sortie.Now.outfit.wing; set => Sortie.Now.outfit.wing = value; }

    // The special mission.
    public static bool isSpecialMode { get => Sortie.Now.mode is MissionMode; set => Ask<MissionMode>(value); }
    /// <summary>
    /// The type test gives false while there is no mode, and true also for a type derived from
    /// SkinMissionMode.
    /// </summary>
    public static bool isSpecialSkin { get => Sortie.Now.mode is SkinMissionMode; set => Ask<SkinMissionMode>(value); }
    public static bool isSpecialDrone { get => Sortie.Now.mode is DroneMissionMode; set => Ask<DroneMissionMode>(value); }
    public static int levelSpecial { get => Sortie.Now.mission; set => Sortie.Now.mission = value; }
    /// <summary>
    /// Shares its value with levelSpecial: after levelDroneSpecial = 7, levelSpecial reads 7 as
    /// well. The mode tells which mission the number belongs to.
    /// </summary>
    public static int levelDroneSpecial { get => Sortie.Now.mission; set => Sortie.Now.mission = value; }
    public static int droneSpecialMode { get => Sortie.Now.missionDifficulty; set => Sortie.Now.missionDifficulty = value; }

    // What the battle notes.
    public static bool isQuestAvaiable { get => Sortie.Now.hasQuest; set => Sortie.Now.hasQuest = value; }
    public static bool isPause { get => Sortie.Now.isPaused; set => Sortie.Now.isPaused = value; }
    public static bool isInvi { get => Sortie.Now.isShielded; set => Sortie.Now.isShielded = value; }
    public static bool statusFirstGame { get => Sortie.Now.mayAskForRating; set => Sortie.Now.mayAskForRating = value; }
    public static bool checkDrop { get => Sortie.Now.hasDroppedShip; set => Sortie.Now.hasDroppedShip = value; }
    public static int countAvaiableMini { get => Sortie.Now.drones; set => Sortie.Now.drones = value; }
    public static int enemyDeathCount { get => Sortie.Now.kills; set => Sortie.Now.kills = value; }
    public static int spawBonusIndex { get => Sortie.Now.nextBonus; set => Sortie.Now.nextBonus = value; }
    public static int turnSkipEndless { get => Sortie.Now.skippedWheels; set => Sortie.Now.skippedWheels = value; }
    public static float totalDameInTurn { get => Sortie.Now.damage; set => Sortie.Now.damage = value; }

    /// <summary>
    /// Turns a flag into a mode. True puts in BattleMode.Of&lt;T&gt;() in place of whatever mode
    /// was there; false leaves the sortie without a mode, but only if the present one is a T.
    /// </summary>
    static void Ask<T>(bool isAsked) where T : BattleMode
    {
        // Acts only where the answer would change. With a DroneMissionMode on, isSpecialDrone =
        // true keeps the present object and isSpecialDrone = false sets null. With no mode on,
        // false does nothing. Without this test, clearing one flag would also throw away a mode
        // that another flag had asked for.
        if (isAsked != Sortie.Now.mode is T)
            Sortie.Now.mode = isAsked ? BattleMode.Of<T>() : null;
    }
}
