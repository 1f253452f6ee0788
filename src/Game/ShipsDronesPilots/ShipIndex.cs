namespace Torvane;

/// <summary>The places of ships in arrays and saves that begin with the first one at 0.</summary>
static class ShipIndex
{
    public const int Ship3 = 2, Ship5 = 4, Ship7 = 6, Ship8 = 7, Ship9 = 8, Ship10 = 9, Ship12 = 11, Ship13 = 12, Ship14 = 13, Ship15 = 14;
}
