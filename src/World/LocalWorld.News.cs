namespace Torvane;

// What is told from region to region: twenty pieces, a new one each day, of which the last seven are still read.
static partial class LocalWorld
{
    static readonly string[] places = ["harbour", "mire", "moons", "shelf", "furnace", "rot", "tide", "engine", "cinder", "unlit"];

    [Answers("fetchNews")]
    static FetchNewsRes TellNews(FetchNewsReq request)
    {
        const int Read = 7, FromEach = 2;
        var today = DayOf(TimeOfPlayer);
        var news = new List<NewsInfo>
        {
            new() { type = nameof(NewsType.banner_event), title = Text("btn_events") },
            new() { type = nameof(NewsType.banner), title = Text($"news_{places[today % places.Length]}_1_title"), banner = $"{today % places.Length}" },
        };
        if (VoteNow() is { ebl: true } vote && Stamp(Now) < vote.end)
            news.Insert(0, new() { type = nameof(NewsType.banner_social_vote), title = Text("vote_name"), content = Text("txt_vote_about") });
        for (var day = today; day > today - Read; day--)
        {
            // One from each place before any is heard from again.
            var place = day * 7 % places.Length;
            var key = $"news_{places[place]}_{day / places.Length % FromEach + 1}";
            var text = Text(key);
            news.Add(new()
            {
                _id = key, type = codes.Any(text.Contains) ? nameof(NewsType.giftcode) : nameof(NewsType.guide),
                title = Text(key + "_title"), content = text, banner = $"{place}",
                time = StampOf(DateTime.UnixEpoch.AddDays(day)),
            });
        }
        return new() { data = new() { arr = [.. news.Skip(Math.Max(0, request.skip)).Take(Math.Max(0, request.limit))], time = Stamp(Now) } };
    }
}
