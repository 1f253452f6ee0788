namespace Torvane;

// The boards as they were last read, best first.
public partial class GAMESTATE
{
    public static readonly List<User> USall = [], UScontry = [], friend = [], USfr = [];

    public static string rankGlobal = "", rankCountry = "";

    /// <summary>The score by which the player is ranked.</summary>
    public static int myScoreRank;
}
