namespace Torvane;

// The ship that a player flies at the moment.
public partial class PvPPlayerData
{
    public int ownedShip, shipSkill, shipSkinLevel, evolveLevel, droneEvolveLevel, dronePvP, shipCostume;
    public float pvpShip1SkillDelay;

    /// <summary>Takes over what is known of a ship, counted from 1, before the others are told.</summary>
    public void TakeShip(int ship)
    {
        ownedShip = ship;
        shipSkill = ItemManager.GetSpaceshipSkinIndex(ship);
        shipSkinLevel = ItemManager.GetPowerSkinShip(ship, shipSkill);
        evolveLevel = ItemManager.GetShipUnlockEvolve(ship);
        droneEvolveLevel = ItemManager.GetDroneUnlockEvolve(dronePvP);
        pvpShip1SkillDelay = TrapManager.GetShip1Delay();
        shipCostume = ItemManager.GetShipCostumeUsing(ship);
    }
}
