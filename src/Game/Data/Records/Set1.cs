/*
 * Holds the amounts of an award as one flat record of whole numbers. An award carries it as JSON
 * text, so the field names double as the names in that text.
 */
namespace Torvane;

/// <summary>The counted part of an award.</summary>
public class Set1
{
    /// <summary>
    /// Renaming a field, even one spelled like "cryral", would cut it off from texts that use the
    /// present name. A name that a text leaves out keeps its 0, so a text need only list what the
    /// award gives.
    /// </summary>
    public int
        eventCoin, Vip, VipPoint, level, piece, ticket, normalChest, epicChest, mythicalChest, gold, cryral, ShieldFrozen, ShieldFire,
        BombPlus, Sung4, Sung5, Sung6, Sung7, Sung8, Sung9, Sung10, Sung11, Sung12, Sung13, Sung14, Drone1, Drone2, Drone3, Drone4,
        Drone5, Drone6, Drone7, Drone8, Drone9, Drone10, Stone1, Stone2, Stone3, Stone4, Stone5, Stone6, Stone7, Stone8, Stone9, Stone10,
        HalloWing, AngleWing, HawkWing, CanivalWing, PvPWing, InfinityWing, CypherWing, InfernoWing, EvolveWing, PhantomWing,
        TransformWing, FireIceWing, ShieldWing, MegaWing, EvilWing, PredatorWing, CrystalWing, GoldenWing, LoverWing, SummerWing,
        SkinDrone1, SkinDrone2, SkinDrone3, SkinDrone4, SkinDrone5, SkinDrone6, SkinDrone7, SkinDrone8, SkinDrone9, SkinDrone10,
        LevelShip1, LevelShip2, LevelShip3, LevelShip4, LevelShip5, LevelShip6, LevelShip7, LevelShip8, LevelShip9, LevelShip10,
        LevelShip11, LevelShip12, LevelShip13, LevelShip14, TwinPower1, TwinPower2, TwinPower3, TwinPower4, TwinPower5, TwinPower6,
        TwinPower7, TwinPower8, TwinPower9, TwinPower10, TwinPower11, TwinPower12, TwinPower13, TwinPower14, energyPilotPack, pilot,
        energy, cosHalloween, cosWorldCup, cosChristmas, zarozedKeyPiece, zarozedKey, zarozedChest, militaryChest, emote;
}
