namespace Torvane;

/// <summary>The crystal that a boss may leave.</summary>
/// <param name="Place">The kind of battle, as it is reported.</param>
/// <param name="Detail">The boss and its strength. What it has given is counted by them.</param>
/// <param name="Boss">Its row in the table of how many a boss gives at most, from 1; null where there is no limit.</param>
readonly record struct CrystalDrop(int Place, string Detail, int Percent, int? Boss)
{
    public const int OfBossMode = 1, OfDuel = 2, OfEndless = 3, OfMatch = 4, OfCampaign = 5;

    public string Counter => "CrystalDrop" + (Place == OfEndless ? "1" : "") + Detail;

    public bool IsBelowCap => Boss is not { } boss
        || boss >= 1 && boss <= SyncDataUtil.maxValueCr.Length && WKEncryptedData.GetInt(Counter) < SyncDataUtil.maxValueCr[boss - 1];

    public static int ChanceOf(int difficulty) => difficulty switch { 1 => 20, 2 => 30, 3 => 40, _ => 100 };

    /// <summary>How often a boss that is fought again drops one, in percent. With the crystal subscription it is half as much more.</summary>
    public static int ChanceOfRematch(int difficulty) => ChanceOf(difficulty) * (WKEncryptedData.GetInt("Crystal_Subcription") == 1 ? 3 : 2) / 2;
}
