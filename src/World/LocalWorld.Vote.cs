namespace Torvane;

// The vote on portraits. It begins when the player is far enough to care, and lasts two weeks; the others give their votes at times of their own.
static partial class LocalWorld
{
    const int VoteDays = 14, FirstVoteLevel = 12, VotesEach = 5;

    static readonly string[] portraits =
    [
        "boy-with-a-net-of-sparks", "ferryman-listening", "diver-at-a-doorbell",
        "keeper-combing-his-hair-by-his-beacon", "aurora-carrying-a-lantern", "needle-asleep-on-a-crescent",
        "phoenix-hatching-in-a-teapot", "guardian-holding-a-door", "spectral-drake-round-a-lighthouse",
        "two-drones-under-one-umbrella", "ovens-as-a-choir", "glass-widow-knitting",
        "the-anvil-as-a-kitchen-table", "crown-of-eyes-choosing-spectacles", "sulphur-jaw-at-the-dentist",
        "star-eater-glowing-unwell", "gloves-drying-on-a-warm-hull", "a-map-with-ten-holes",
        "ash-on-a-snowman", "first-light",
    ];

    sealed class Ballot
    {
        public DateTime begin;
        public List<int> voted = [];
    }

    [Answers(ZelRequestType.JOIN_SOCIAL_VOTE)]
    static JoinSocialVoteResponse ReadVote(JoinSocialVoteRequest request) => VoteNow();

    /// <summary>The whole list each time. -1 says that the vote is over, -2 that these are too many.</summary>
    [Answers(ZelRequestType.CHANGE_SOCIAL_VOTE)]
    static ChangeSocialVoteResponse TakeVote(ChangeSocialVoteRequest request)
    {
        var (mine, vote) = (Keep<Ballot>(), VoteNow());
        var wanted = (request.voted ?? []).Where(static id => id >= 1 && id <= portraits.Length).Distinct().ToList();
        if (!vote.ebl || Stamp(Now) >= vote.end)
            return new() { status = -1, voted = mine.voted };
        if (wanted.Count > VotesEach)
            return new() { status = -2, voted = mine.voted };
        mine.voted = wanted;
        return new() { voted = wanted };
    }

    /// <summary>In the order of their numbers while it runs, the best first when it is over.</summary>
    static JoinSocialVoteResponse VoteNow()
    {
        var mine = Keep<Ballot>();
        if (mine.begin == default && Game.Player.Level >= FirstVoteLevel)
            mine.begin = Now;
        if (mine.begin == default)
            return new();
        mine.begin = Past(mine.begin);
        var (end, votes) = (mine.begin.AddDays(VoteDays), new int[portraits.Length]);
        foreach (var person in People.All)
            for (var vote = 0; vote < VotesEach; vote++)
                if (mine.begin.AddDays(VoteDays * person.Luck($"vote {vote} time")) <= Now)
                    votes[(int)(portraits.Length * MathF.Pow(person.Luck($"vote {vote}"), 1.4f)) * 7 % portraits.Length]++;
        foreach (var id in mine.voted)
            votes[id - 1]++;
        var items = portraits.Select((name, place) => new SocialVoteItem
        {
            id = place + 1, url = "vote/" + name, tUrl = "vote/" + name,
            at = People.All[place * 14].Name, des = Text($"portrait_{place + 1}"), c = votes[place],
        });
        return new() { ebl = true, end = Stamp(end), voted = mine.voted, items = [.. Now < end ? items : items.OrderByDescending(static item => item.c)] };
    }
}
