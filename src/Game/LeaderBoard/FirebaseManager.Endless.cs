namespace Torvane;

// The board of those who went furthest in endless flights.
public partial class FirebaseManager
{
    public const string EndlessBoard = "LeadboardEndless_New1";

    /// <summary>Reads the best thirty into <see cref="GAMESTATE.ENDLESS"/>, the player among them where he belongs there.</summary>
    public static void GetTop30EndLess(Action whenRead, Action whenNone = null) => Read<UserEndless[]>(EndlessBoard, rows =>
    {
        const int Rows = 30;
        var us = GetDataUser() ?? GAMESTATE.Us;
        var own = new UserEndless { id = GAMESTATE.user_id, name = us.n, idCountry = us.idCountry, score = us.b };
        GAMESTATE.ENDLESS = [.. rows.Append(own).OrderByDescending(static row => row.score).Take(Rows)];
        whenRead();
    }, whenNone);
}
