/*
 * Asks the services for a ranking and copies the records into the lists of GAMESTATE, from which
 * the boards draw their rows. The public methods choose the request and the list, and their
 * replies pass through Take, which fills the list before it calls back. Whoever is told true
 * therefore finds the new rows in place; after a failure the old list and rank remain.
 */
namespace Torvane;

/// <summary>Reads the boards: of the world, of the player's country and of his friends. They are kept until he has a better score.</summary>
public static class TestQueryLeaderboard
{
    const int Rows = 100;

    /// <summary>His own record goes up first, else he would have no place.</summary>
    public static void RequestLeaderBoardGlobal(Action<bool> whenDone)
    {
        FirebaseManager.UpdateLeaderboard();
        Request(isGlobal: true, GAMESTATE.USall, reply =>
        {
            // A reply without the player's own record sets his score to 0.
            if (reply != null)
                (GAMESTATE.rankGlobal, GAMESTATE.myScoreRank) = (reply.rank, reply.mine?.weight ?? 0);
            whenDone(reply != null);
        });
    }

    public static void RequestLeaderBoardCountry(Action<bool> whenDone) => Request(isGlobal: false, GAMESTATE.UScontry, reply =>
    {
        // The flag falls here because ManagerLeaderBoard.Read asks for the country last. Lowered
        // after the world board, it would leave a failed country board unread.
        if (reply != null)
            (GAMESTATE.rankCountry, FirebaseManager.GEttop30) = (reply.rank, false);
        whenDone(reply != null);
    });

    public static void QueryLeaderBoardFriend(Action<bool> whenDone) =>
        RequestBehaviour.PostRequest(new QueryLeaderboardFriendRequest { id = GAMESTATE.user_id, fId = DataStorage.Friends },
            reply => Take(reply, GAMESTATE.friend, taken => whenDone(taken != null)));

    static void Request(bool isGlobal, List<User> into, Action<QueryLeaderboardResponse> whenDone) =>
        RequestBehaviour.PostRequest(new QueryLeaderboardRequest
        {
            id = WKMonoAccount.primeAccountId, global = isGlobal, idCountry = FlagManager.GetMyContryCode(), size = Rows,
        },
            reply => Take(reply, into, whenDone));

    static void Take(QueryLeaderboardResponse reply, List<User> into, Action<QueryLeaderboardResponse> whenDone)
    {
        if (reply.status != Reply.OK || reply.records == null)
        {
            whenDone(null);
            return;
        }
        // The list is refilled, not replaced, so those who hold it see the new rows. A reply with
        // no records is a success and empties it.
        into.Clear();
        into.AddRange(reply.records);
        whenDone(reply);
    }
}
