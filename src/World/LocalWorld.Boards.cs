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
        var others = People.All.Where(person => request.global || person.Country == request.idCountry).Select(person => person.Record(Now));
        return new() { records = People.Board(others, mine, row => row.weight, request.size, out var place), rank = Place(place), mine = mine };
    }

    [Answers(ZelRequestType.GET_USER_SCORE)]
    static GetUserScoreResponse ReadPlayer(GetUserScoreRequest request)
    {
        var mine = Keep<Standing>().score;
        var user = People.Find(request.id)?.Record(Now) ?? (mine?.k == request.id ? mine : null);
        if (user == null)
            return new() { status = (int)EventStt.REWARD_NOT_FOUND };
        var better = People.All.Select(person => person.Record(Now)).Where(row => row.weight > user.weight).ToArray();
        return new() { user = user, rankGlobal = Place(better.Length + 1), rankCountry = Place(better.Count(row => row.idCountry == user.idCountry) + 1) };
    }

    static string Place(int place) => place == 0 ? "--" : place.ToString();
}
