namespace Torvane;

/// <summary>The places of ships in arrays and saves that begin with the first one at 0.</summary>
static class ShipIndex
{
    public const int Ship1 = 0, Ship2 = 1, Ship3 = 2, Ship4 = 3, Ship5 = 4, Ship6 = 5, Ship7 = 6, Ship8 = 7, Ship9 = 8, Ship10 = 9,
        Ship11 = 10, Ship12 = 11, Ship13 = 12, Ship14 = 13, Ship15 = 14;

    /// <summary>This one and those after it are made of two others.</summary>
    public const int FirstMerged = Ship11;
}
