namespace Torvane;

/// <summary>What multiplies the damage of the player's side.</summary>
public partial class GameManager
{
    public static bool isBuffDmgPiece, isBuffDmgPilotPvP;

    [StandIn]
    public static float ApplyDmgMults(float dmg, DamageType dmgType, Enemy enemy, Stone stone, BulletController bc) => dmg;
}
