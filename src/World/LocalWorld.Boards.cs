/*
 * Answers leaderboard requests by ranking the people, whose rows are made for the current time at
 * each request, along with the row that the player last sent. UpdateBoard keeps that row in
 * Standing, where both readers find it; it is null until he has sent one. Places leave as text
 * through Place.
 */
namespace Torvane;

// The boards of all players and of a country, and the profiles behind them.
static partial class LocalWorld
{
    sealed class Standing
    {
        public UserScore score;
    }

    [Answers(ZelRequestType.UPDATE_LEADERBOARD)]
    static UpdateLeaderboardResponse UpdateBoard(UpdateLeaderboardRequest request)
    {
        // An update without a score leaves the kept row alone; any other replaces it, even with a
        // lower one. The weight is set here because the boards go by it.
        if (request.score != null)
        {
            request.score.weight = request.score.a;
            request.score.uf = null;
            Keep<Standing>().score = request.score;
        }
        return new();
    }

    [Answers(ZelRequestType.QUERY_LEADERBOARD)]
    static QueryLeaderboardResponse ReadBoard(QueryLeaderboardRequest request)
    {
        var mine = Keep<Standing>().score;
        var others = People.All.Where(person => request.global || person.Country == request.idCountry).Select(person => person.Record(Now)).ToArray();
        var best = People.Board(others, mine, row => row.weight, request.size, out var place);
        // Behind all of 40 others he is at 41: his row goes, and his rank reads 40+. Where there
        // are no others the row stays.
        if (place > others.Length && others.Length > 0) // he has no number yet
            best.Remove(mine);
        return new() { records = best, rank = Place(request.global || IsCountry(request.idCountry) ? place : 0, others.Length), mine = mine };
    }

    [Answers(ZelRequestType.GET_USER_SCORE)]
    static GetUserScoreResponse ReadPlayer(GetUserScoreRequest request)
    {
        var mine = Keep<Standing>().score;
        var user = People.Find(request.id)?.Record(Now) ?? (mine?.k == request.id ? mine : null);
        if (user == null)
            return new() { status = (int)EventStt.REWARD_NOT_FOUND };
        var all = People.All.Select(person => person.Record(Now)).ToArray();
        var country = all.Where(row => row.idCountry == user.idCountry).ToArray();
        return new() { user = user, rankGlobal = Rank(all), rankCountry = IsCountry(user.idCountry) ? Rank(country) : Place(0) };

        // Equal weights share a place: with three rows above, each of them is at 4.
        string Rank(UserScore[] board) => Place(board.Count(row => row.weight > user.weight) + 1, board.Length);
    }

    /// <summary>Not every player has told his.</summary>
    static bool IsCountry(string code) => code is { Length: 2 };

    /// <summary>The boards know the best, not all who play: whoever comes after them has no number yet.</summary>
    static string Place(int place, int best) => place > best && best > 0 ? $"{best}+" : Place(place);

    static string Place(int place) => place == 0 ? "--" : place.ToString();
}
