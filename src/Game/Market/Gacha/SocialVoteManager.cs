namespace Torvane;

/// <summary>
/// The vote on portraits, as it was last read, and what the player makes of it. What he chooses while the last choice is on its way goes out behind it.
/// </summary>
public static class SocialVoteManager
{
    public const int Over = -1, TooMany = -2;

    /// <summary>The best pictures that the home screen has shown.</summary>
    internal const string Shown = "BestPortraits";

    const int Season = 1;

    /// <summary>As the service last told it; empty before.</summary>
    public static JoinSocialVoteResponse data = new() { voted = [], items = [] };

    static List<int> sent;
    static bool isSending;

    public static bool IsOver => ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow) >= data.end;

    static int Most => UpdateProfileBehaviour.config.mCVIMG;

    public static int VotesLeft => Math.Max(0, Most - data.voted.Count);

    public static void ReadData(Action<bool> whenDone) => RequestBehaviour.PostRequest(new JoinSocialVoteRequest { id = WKMonoAccount.primeAccountId }, reply =>
    {
        if (reply.status == Reply.OK)
        {
            (reply.voted, reply.items) = (isSending ? data.voted : reply.voted ?? [], reply.items ?? []);
            data = reply;
        }
        whenDone(reply.status == Reply.OK);
    }, timeout: 10);

    /// <summary>Gives a vote, or takes it back.</summary>
    public static void Vote(SocialVoteItem item)
    {
        var isGiven = !data.voted.Contains(item.id);
        if (IsOver)
            ToastManager.Show(Text("txt_vote_over"));
        else if (isGiven && VotesLeft == 0)
            ToastManager.Show(Text("txt_vote_limit"));
        else
        {
            if (isGiven)
                data.voted.Add(item.id);
            else
                data.voted.Remove(item.id);
            item.c += isGiven ? 1 : -1;
            if (isGiven)
                ToastManager.Show(Text("txt_vote_thanks_one"));
            if (!isSending)
                Send();
        }
    }

    /// <summary>The whole list each time. Where it is refused, what the service knows counts.</summary>
    static void Send()
    {
        isSending = true;
        sent = [.. data.voted];
        RequestBehaviour.PostRequest(new ChangeSocialVoteRequest { id = WKMonoAccount.primeAccountId, voted = sent }, static reply =>
        {
            isSending = false;
            if (reply.status == Reply.OK && !sent.SequenceEqual(data.voted))
            {
                Send();
                return;
            }
            if (reply.status == Reply.OK)
                return;
            ToastManager.Show(Text(reply.status switch { Over => "txt_vote_over", TooMany => "txt_vote_limit_wait", _ => "txt_vote_failed" }));
            ReadData(static _ => UISocialVote.Refresh());
        }, timeout: 10);
    }

    /// <summary>It is over, and its winners are no avatars yet.</summary>
    public static bool HasNewWinners => data.ebl && IsOver && !GAMESTATE.Instance.dataTopSocial.Exists(static vote => vote.season == Season);

    /// <summary>The pictures that won are avatars from then on, each at its own place. The home screen shows the best one, once.</summary>
    public static void TakeWinners()
    {
        var config = UpdateProfileBehaviour.config;
        if (!HasNewWinners)
            return;
        var winners = data.items.Take(config.rUCE).ToArray();
        for (var place = 0; place < winners.Length; place++)
            GAMESTATE.avatarOffline[config.sIACEv + place] = FaceOf(winners[place]);
        GAMESTATE.Instance.dataTopSocial.Add(new()
        {
            season = Season, startIndexAvatar = config.sIACEv, name = Text("vote_name"), users = [.. winners.Select(static winner => winner.at)],
        });
        if (winners is not [var best, ..] || Stored.IsNoted(Shown, best.url))
            return;
        config.homeVideo = best.url;
        if (HomeController.instanceExists)
            HomeController.ShowHomeVideo();
    }

    /// <summary>The face is in the upper square.</summary>
    static Picture FaceOf(SocialVoteItem item)
    {
        const float Wide = 620, High = 868;
        return Atlas.Compose("avatar " + item.url, new(Wide), new PicturePart(item.url, At: new(0, (Wide - High) / 2)));
    }
}
