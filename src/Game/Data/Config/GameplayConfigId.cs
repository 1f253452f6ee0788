namespace Torvane;

/// <summary>The named values of <see cref="GameplayConfig"/>.</summary>
public enum GameplayConfigId
{
    None = 0,
    TmpFroDur = 1,
    DDurS1K7 = 100,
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
    MBHPOD = 114,
    TphS11K5I = 115,
    TphS11K5F = 116,
    TpsS11K5I = 117,
    TphS11K5IT = 118,
    S12K5MD = 119,
    S12K5MDM = 120,
    S12K5MDS = 121,
    GooPs = 122,
}
