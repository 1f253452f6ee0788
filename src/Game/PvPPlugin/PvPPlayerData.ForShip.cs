namespace Torvane;

public partial class PvPPlayerData
{
    public int life, wingPvP, ownedShip, shipSkill, shipSkinLevel, evolveLevel, shipCostume;
    public float pvpShip1SkillDelay;
    public bool isSuperWingPVP;

    [StandIn]
    public bool isPvpSkin => false;
}
