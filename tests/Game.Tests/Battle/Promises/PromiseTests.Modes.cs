namespace Torvane;

/// <summary>Boosters, and the things of all other modes.</summary>
public static partial class PromiseTests
{
    static IEnumerable<Promise> Modes =>
    [
        new("Extra life", Battle.Campaign, static () => Choose("Life", ref ItemManager.numLife), static flown => flown.Survived(), 3),
    ];

    /// <summary>The player has one of this booster, and has chosen it in his last battle: so it is chosen again.</summary>
    static void Choose(string booster, ref int number)
    {
        WKEncryptedData.SetInt("RecordItem" + booster, 1);
        number = 1;
    }
}
