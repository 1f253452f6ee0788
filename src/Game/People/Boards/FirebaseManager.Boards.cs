namespace Torvane;

// The oldest boards: the best forty of the world, everybody of a country, and friends one by one.
public partial class FirebaseManager
{
    public const int BoardSize = 40;

    const string WorldBoard = "NewLeaderboard_code", CountryBoard = "NewLeaderboard_CodeCountry";

    /// <summary>Reads the world and the player's country, unless they are known, and then puts up his own rows.</summary>
    public static void Gettop30scorebylive(Action<bool> actionFirebase)
    {
        if (!GEttop30)
            actionFirebase(true);
        else
            ReadBoard(WorldBoard, GAMESTATE.USall, isRead =>
            {
                if (isRead)
                    Gettop40ByCountry(actionFirebase);
                else
                    actionFirebase(false);
            });
    }

    public static void Gettop40ByCountry(Action<bool> actionFirebase) =>
        ReadBoard($"{CountryBoard}_New1/{FlagManager.GetMyContryCode()}", GAMESTATE.UScontry, isRead =>
    {
        PushData(GAMESTATE.USall.Count >= BoardSize ? GAMESTATE.USall[BoardSize - 1].a : 0);
        PushScoreCoutry();
        actionFirebase(isRead);
    });

    /// <summary>His row among all players, if he has a place there.</summary>
    /// <param name="least">The score of the last one who has.</param>
    public static void PushData(int least)
    {
        if (GetDataUser() is { } us && us.a >= least)
            Push(WorldBoard, us, GAMESTATE.USall);
    }

    public static void PushScoreCoutry()
    {
        if (GetDataUser() is { idCountry.Length: 2 } us)
            Push($"{CountryBoard}/{us.idCountry}", us, GAMESTATE.UScontry);
    }

    /// <summary>Reads the friends side by side. The player stands among them.</summary>
    public static void creatldfriend(IReadOnlyCollection<string> ids, Action whenDone)
    {
        GAMESTATE.USfr.Clear();
        Place(GAMESTATE.Us, GAMESTATE.USfr);
        var left = ids.Count;
        if (left == 0)
            whenDone();
        foreach (var id in ids)
            GetDataByIdyFR(id, () =>
            {
                if (--left == 0)
                    whenDone();
            });
    }

    public static void GetDataByIdyFR(string id, Action whenDone) => Read<User>("NewLeaderboard/" + id, user =>
    {
        Place(user, GAMESTATE.USfr);
        whenDone();
    }, whenDone);

    static void ReadBoard(string path, List<User> into, Action<bool> whenDone) => Read<User[]>(path, rows =>
    {
        into.Clear();
        into.AddRange(rows);
        GAMESTATE.HandhleTopUser(ref into);
        whenDone(true);
    }, () => whenDone(false));

    static void Push(string board, User us, List<User> shown)
    {
        Change<User>($"{board}/{us.k}", _ => us, static _ => { });
        Place(us, shown);
    }

    /// <summary>Puts somebody where he stands now.</summary>
    static void Place(User user, List<User> board)
    {
        board.RemoveAll(row => row.k == user.k);
        board.Insert(board.TakeWhile(row => row.a > user.a || row.a == user.a && row.timeSpan >= user.timeSpan).Count(), user);
    }
}
