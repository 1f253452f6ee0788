namespace Torvane;

/// <summary>What the players of a live match know of one another.</summary>
[StandIn]
public partial class PvPPlayerData
{
    public enum CustomEventId
    {
        OnDFBombAttack = 4, OnCBSuppActivate, OnSuperExpire = 7, OnCorruptSuper, OnTKWSuppActivate, OnVWActivate = 11, OnHSWSuppActivate = 13, OnCCS5Activate = 14, OnS15K3Attack,
    }

    public int goldenShip, cp, startLevelBullet;

    public int wave, waveTime;

    public int life, wingPvP;
    public bool isSuperWingPVP;

    public int countItem, expertSkillPvP;

    public int ownedShip, shipSkill, shipSkinLevel, evolveLevel, droneEvolveLevel, dronePvP, skinDronePvP, shipCostume;
    public float pvpShip1SkillDelay;

    public bool forceSkill;

    public bool isPvpSkin => false;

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

    public void AddCustomEvent(CustomEventId id, string parameter) { }
}
