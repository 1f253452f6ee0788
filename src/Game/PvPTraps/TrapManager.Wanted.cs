namespace Torvane;

public partial class TrapManager
{
    public static TrapManager instance;

    /// <summary>When the next booster of a match may be used.</summary>
    public float pvpBoosterNextAvail;

    // What the opponent's traps do to the enemies on the field, and how many they have changed.
    public bool isFrozen, isShield, isBombBullet;
    public int countEnemyFrozen, countEnemyShield, countEnemyBomb, maxEnemyShield;

    public TrapCorruptSuper trapCorruptSuper;
    public TrapExploseArena trapExplose;

    /// <summary>Seconds until ship 1 may use its skill against another player.</summary>
    [StandIn]
    public static float GetShip1Delay() => 0;
}
