/*
 * Counts the boosters of each kind that the player has given and taken, by tide and by day, and
 * reckons the common stock from them. Both answers go through Boosters, which first clears the
 * counts of another tide or day and then builds the reply. ShareBooster calls it twice: before its
 * checks, so that they see current counts, and after counting, so that the reply shows the new
 * stock.
 */
namespace Torvane;

// The boosters that players of a tide share. The others put in more than they take, and the more the longer it runs.
static partial class LocalWorld
{
    const int KindsOfBooster = 2, FirstBoosters = 40;

    sealed class SharedBoosters
    {
        public int tide, day;
        public int[] shared = new int[KindsOfBooster], claimed = new int[KindsOfBooster], sharedToday = new int[KindsOfBooster],
            claimedToday = new int[KindsOfBooster];
    }

    [Answers("event.get")]
    static EventBoosterResponse ReadBoosters(GetEventBoosterRequest request) => new() { data = Boosters(request.e) };

    [Answers("event.contribute")]
    static EventBoosterResponse ShareBooster(ContributeEventBoosterRequest request)
    {
        const int Refused = 400;
        var data = Boosters(request.e);
        var mine = Keep<SharedBoosters>();
        // Action 1 takes a booster, any other number gives one; the daily limit counts the two
        // apart.
        var isClaim = request.action == 1;
        var (all, today) = isClaim ? (mine.claimed, mine.claimedToday) : (mine.shared, mine.sharedToday);
        // The range check must stay first, as the later ones index by the type. A daily limit of 0
        // means none.
        if (request.type is < 0 or >= KindsOfBooster || isClaim && data.sti[request.type] < 1
            || Game.BoostersADay is > 0 and var most && today[request.type] >= most)
            return new() { status = Refused, data = data };
        all[request.type]++;
        today[request.type]++;
        return new() { data = Boosters(request.e) };
    }

    static EventBoosterData Boosters(int tide)
    {
        var (mine, today) = (Keep<SharedBoosters>(), TimeOfPlayer.DayOfYear);
        // Day 0 matches no DayOfYear, so a new tide clears the day's counts below as well.
        if (mine.tide != tide)
            (mine.tide, mine.shared, mine.claimed, mine.day) = (tide, new int[KindsOfBooster], new int[KindsOfBooster], 0);
        if (mine.day != today)
            (mine.day, mine.sharedToday, mine.claimedToday) = (today, new int[KindsOfBooster], new int[KindsOfBooster]);
        var progress = EventCalendar.Tide(TimeOfPlayer).Progress(TimeOfPlayer);
        // At progress 0.5, with 3 given and 5 taken, the stock is 40 + 30 + 3 - 5 = 68. In the
        // ranking count20 weighs double: 30 and 10 make 50.
        return new()
        {
            sti = [.. Enumerable.Range(0, KindsOfBooster).Select(kind => Math.Max(0,
                FirstBoosters + (int)(progress * 60) + mine.shared[kind] - mine.claimed[kind]))],
            shi = mine.shared, cli = mine.claimed, shit = mine.sharedToday, clit = mine.claimedToday,
            top =
            [
                .. People.All.Select(person => new EventUserData
                {
                    id = person.Id, name = person.Name, avatar = person.Avatar, count10 = person.Points($"boosters {tide}", progress, 60),
                    count20 = person.Points($"strong boosters {tide}", progress, 40),
                }).OrderByDescending(static user => user.count10 + 2 * user.count20).Take(20),
            ],
        };
    }
}
