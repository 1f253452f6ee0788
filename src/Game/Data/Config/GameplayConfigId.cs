namespace Torvane;

/// <summary>
/// The named values of <see cref="GameplayConfig"/>. S11K5 in a name is ship 11 with its skin 5; Tph, Tps and Gph are the heat of a hit, the heat of a second
/// and the goo of a hit; LAS is the best shield, DFB the best bomb.
/// </summary>
public enum GameplayConfigId
{
    None = 0,
    TmpFroDur = 1,      // seconds that a ship stays frozen
    DDurS1K7 = 100,     // seconds that its lightning disrupts a ship
    TphS2K7 = 101,
    TphS3K7 = 102,
    LASdmg = 103,
    LASdmgM = 104,
    LASdur = 105,
    LASaugP = 106,
    LASsupST = 107,
    LAScost = 108,
    GphS4K7 = 109,
    DFBcrit = 110,
    DFBtph = 111,
    DFBsupST = 112,
    DFBegm = 113,
    MBHPOD = 114,       // above 0 a hit in a fight with mini-bosses halves the power
    TphS11K5I = 115,
    TphS11K5F = 116,
    TpsS11K5I = 117,
    TphS11K5IT = 118,
    S12K5MD = 119,      // damage of its missiles, what each level adds, and that of the small ones
    S12K5MDM = 120,
    S12K5MDS = 121,
    GooPs = 122,        // goo of each second in which something corrodes the ship
}
