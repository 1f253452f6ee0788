namespace Torvane;

/// <summary>
/// The other end of the line to the player's friends. They come and go by the hour,
/// answer when they are here, sometimes speak first, and now and then want a duel.
/// </summary>
sealed class FriendLine(WebSocket line)
{
    const int Minute = 60, MostFound = 20;
    const float Accepts = 0.7f, Speaks = 0.02f, Leaves = 0.3f, TellsCode = 0.4f;

    static readonly string[] rest = ["friend_dice_1", "friend_lottery_1", "friend_nest_1"];

    /// <summary>Whom the player knows to be here.</summary>
    readonly HashSet<string> here = [];

    /// <summary>Who is about to answer: to several lines he gives one.</summary>
    readonly HashSet<string> thinking = [];

    bool isInClanLobby;

    /// <summary>The last one whom the player challenged had no time; the next one has.</summary>
    bool wasRefused;
    double nextOfClan;

    /// <summary>Takes a line, and gives what hears the texts on it.</summary>
    public static Action<string> Take(WebSocket line)
    {
        var friends = new FriendLine(line);
        WKCoroutineHost.StartCor(friends.Live());
        return friends.Hear;
    }

    IEnumerator<Wait> Live()
    {
        yield return Wait.Real(Minute);
        while (line.IsOpen)
        {
            Turn();
            yield return Wait.Real(Minute);
        }
    }

    void Hear(string text)
    {
        switch (Wire.FromText<SocialText>(text)?.c)
        {
            case 50:
                Grant();
                break;
            case 52 when Wire.FromText<MeetOtherReq>(text) is { } met:
                LocalWorld.Meet(met.oIds);
                foreach (var rival in LocalWorld.FriendsAmong(met.oIds))
                    WKCoroutineHost.StartCor(TalkAbout(rival, hasWon: PvPGameManager.localPlayerData is { isDefeat: true }));
                break;
            case 53 when Wire.FromText<FollowOtherReq>(text) is { } follow:
                Grant(LocalWorld.Follow(follow.oId, isOn: true));
                break;
            case 65 when Wire.FromText<UnFollowOtherReq>(text) is { } leave:
                Grant(LocalWorld.Follow(leave.oId, isOn: false));
                break;
            case 54 when Wire.FromText<SearchOtherReq>(text) is { } search:
                Tell(new SearchOtherRes
                {
                    us = [.. People.All.Where(person => IsMeant(person, search.n ?? "")).OrderByDescending(static person => person.IsHere(LocalWorld.Now))
                        .Take(MostFound).Select(Describe)],
                });
                break;
            case 55 when Wire.FromText<InvitePvPReq>(text) is { } challenge && People.Find(challenge.oK) is { } rival:
                WKCoroutineHost.StartCor(Decide(rival, challenge.r));
                break;
            case 56 when Wire.FromText<AcceptPvPReq>(text) is { } accepted && People.Find(accepted.oK) is { } rival:
                RoomBot.Invite(accepted.r, rival);
                break;
            case 57:
                TellWhoIsHere();
                break;
            case 66 when Wire.FromText<ClanStatusReq>(text) is { } status:
                if (!(isInClanLobby = status.s == (int)ChatUserState.Online))
                    break;
                if (Time.Real >= nextOfClan)
                    WKCoroutineHost.StartCor(ChallengeFromClan());
                break;
            case 58 when Wire.FromText<ChatReq>(text) is { } said && People.Find(said.tK) is { } friend:
                WKCoroutineHost.StartCor(Reply(friend, said.t ?? ""));
                break;
        }
        LocalWorld.Save();
    }

    void TellWhoIsHere()
    {
        var (follows, followers) = LocalWorld.FriendsNow();
        here.Clear();
        here.UnionWith(follows.Concat(followers).Select(static person => person.Id));
        Tell(new ReadListFollowRes { us = [.. follows.Select(Describe)], rUs = [.. followers.Select(Describe)] });
    }

    /// <summary>Once a minute: who has come, who has gone, and what somebody says by himself.</summary>
    void Turn()
    {
        var (follows, followers) = LocalWorld.FriendsNow();
        var now = follows.Concat(followers).Distinct().ToList();
        foreach (var gone in here.Where(id => !now.Exists(person => person.Id == id)).Select(People.Find).ToList())
        {
            if (Rand.Looks.Value < Leaves && LocalWorld.HasTalked(gone.Id))
                Say(gone, "leaves");
            here.Remove(gone.Id);
            Tell(Status(gone, isHere: false));
        }
        foreach (var come in now.Where(person => here.Add(person.Id)))
            Tell(Status(come, isHere: true));
        if (Speaker() is { } friend && !CallsToSquad(friend) && LocalWorld.MayGreet())
            Say(friend, "greets");
        if (Speaker() is { } rival && SocketManager.CanDuel && SocketManager.IsHeard && LocalWorld.MayChallenge())
        {
            if (Rand.Looks.Value < TellsCode)
                OpenRoom(rival);
            else
            {
                Say(rival, "challenges");
                Tell(new InvitePvPRes { r = "", oK = rival.Id, oN = rival.Name, oA = rival.Avatar });
            }
        }
        LocalWorld.Save();

        Person Speaker() => now.Count > 0 && Rand.Looks.Value < Speaks ? now[Rand.Looks.Range(0, now.Count)] : null;
    }

    /// <summary>He waits in a room of his own for some minutes, and says its code.</summary>
    void OpenRoom(Person friend)
    {
        var code = $"{RoomCodeFactory.CoinToRoomCode(0, superLeague: false)}";
        RoomHub.Rooms.Open(code, 2, PvPConst.version);
        RoomBot.Invite(code, friend);
        Tell(friend, Text("friend_room", code));
    }

    /// <summary>On the day of the squads somebody gathers one, and says its number.</summary>
    bool CallsToSquad(Person friend)
    {
        var number = SocketManager.CanDuel ? LocalWorld.OpenSquadOf(friend) : 0;
        if (number > 0)
            Tell(friend, Text("friend_squad", number));
        return number > 0;
    }

    IEnumerator<Wait> Reply(Person friend, string text)
    {
        if (!friend.IsHere(LocalWorld.Now) || !thinking.Add(friend.Id))
            yield break;
        yield return Wait.Real(4 + 16 * Rand.Looks.Value);
        thinking.Remove(friend.Id);
        if (!CallsToSquad(friend))
            Say(friend, text.AsSpan().IndexOfAny("?？؟") >= 0 ? "question" : LocalWorld.HasTalked(friend.Id) ? "else" : "greets");
    }

    /// <summary>After a duel with a friend, if he is still here.</summary>
    IEnumerator<Wait> TalkAbout(Person rival, bool hasWon)
    {
        yield return Wait.Real(6);
        if (rival.IsHere(LocalWorld.Now))
            Say(rival, hasWon ? "won" : "lost");
    }

    /// <summary>Whoever comes has his room open by then; the others say why only when the player has stopped waiting.</summary>
    IEnumerator<Wait> Decide(Person rival, string room)
    {
        const float PlayerWaits = 10;
        var comes = rival.IsHere(LocalWorld.Now) && (wasRefused || Rand.Looks.Value < Accepts);
        wasRefused = !comes;
        yield return Wait.Real(comes ? 2 + 5 * Rand.Looks.Value : PlayerWaits + 2);
        if (comes)
        {
            if (string.IsNullOrEmpty(room))
                RoomHub.Rooms.Open(rival.Id, 2, PvPConst.version); // he waits in it
            RoomBot.Invite(rival.Id, rival);
            Tell(new AcceptPvPRes { r = rival.Id, oK = rival.Id, oN = rival.Name, oA = rival.Avatar });
        }
        if (rival.IsHere(LocalWorld.Now))
            Say(rival, comes ? "accepts" : "declines");
    }

    /// <summary>Somebody who sees the player in the clan's lobby, now and then.</summary>
    IEnumerator<Wait> ChallengeFromClan()
    {
        const int Pause = 300;
        nextOfClan = Time.Real + Pause;
        yield return Wait.Real(10 + 20 * Rand.Looks.Value);
        var members = LocalWorld.ClanNow();
        if (!isInClanLobby || members.Count == 0)
            yield break;
        var (rival, room) = (members[Rand.Looks.Range(0, members.Count)], GAMESTATE.user_id);
        RoomHub.Rooms.Open(room, 2, PvPConst.version);
        Tell(new InvitePvPRes { r = room, oK = rival.Id, oN = rival.Name, oA = rival.Avatar });
    }

    /// <summary>A line for the occasion that nobody has said for a week, or nothing.</summary>
    void Say(Person friend, string occasion)
    {
        if (line.IsOpen
            && LocalWorld.FindLine(friend.Id, [.. Enumerable.Range(1, 12).Select(number => $"friend_{occasion}_{number}"), .. occasion == "else" ? rest : []]) is { } text)
            Tell(friend, text);
    }

    void Tell(Person friend, string text)
    {
        if (!LocalWorld.IsBlocked(friend.Id))
            Tell(new ChatReceipt { t = text, fK = friend.Id, fN = friend.Name, fA = friend.Avatar, ti = ItemManager.ConvertUTCtimeToTimestamp(LocalWorld.Now) });
    }

    void Grant(bool isGranted = true) => Tell(new SocketResBase { s = isGranted ? 0 : 1 });

    void Tell(SocialText text) => line.Answer(Wire.ToText(text));

    /// <summary>By his name or a part of it, or by the number that his profile shows.</summary>
    static bool IsMeant(Person person, string text) =>
        person.Name.Contains(text, StringComparison.CurrentCultureIgnoreCase) || text.EndsWith(person.Number, StringComparison.Ordinal);

    static UserDataSocket Describe(Person person) => new(person.Id, person.Name, person.Avatar);

    static UserStatus Status(Person person, bool isHere) => new() { ol = isHere, k = person.Id, n = person.Name, a = person.Avatar };
}
