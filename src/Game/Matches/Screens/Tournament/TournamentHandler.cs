using Torvane.ZelClientLib;

namespace Torvane;

/// <summary>
/// The tournament by the clock. Tours follow one another through
/// the day; of each it knows the table, the player's best run and
/// what his place is worth. A battle hears when its tour ends.
/// </summary>
public sealed partial class TournamentHandler : TSingleton<TournamentHandler>
{
    const string Wave = "wave", Seconds = "matchTime", CurrentTour = "currentTourId", League = "lastLeague";

    public static Action<EventFireState> OnTournamentEvent;

    /// <summary>A run has been handed in.</summary>
    public static bool checkUpdate;

    /// <summary>The last run was the player's best of this tour.</summary>
    public static bool IsRecord { get; private set; }

    static string id, nickname;
    static TimeSpan biasTime;
    static Tour[] tours = [];
    static Tour flown;
    static int run;

    EventState told;
    double nextLook;

    public static TournamentConfig Config { get; private set; }

    /// <summary>What each place wins, the first one first.</summary>
    public static List<TournamentReward> RankRewards { get; private set; } = [];

    public static TournamentDetail Detail { get; private set; }

    static DateTime Now => TimeFromToGoogle.UtcNow - biasTime;

    /// <summary>The one that is flown, else the one that pays, else the next.</summary>
    public static Tour Current
    {
        get
        {
            var now = Now;
            foreach (var state in new[] { EventState.OnGoing, EventState.OnRewarding, EventState.Coming })
                foreach (var tour in tours)
                    if (tour.At(now) == state)
                        return tour;
            return default;
        }
    }

    public static EventState State => Current is { Start.Year: > 1 } tour ? tour.At(Now) : EventState.Ended;

    /// <summary>Until the next turn of the present tour.</summary>
    public static TimeSpan Left => State switch
    {
        EventState.Coming => Current.Start - Now,
        EventState.OnGoing => Current.Reward - Now,
        EventState.OnRewarding => Current.End - Now,
        _ => TimeSpan.Zero,
    };

    /// <summary>Until another tour can be flown.</summary>
    public static TimeSpan UntilNext
    {
        get
        {
            var now = Now;
            return tours.Where(tour => tour.Start > now).Select(tour => tour.Start - now).DefaultIfEmpty().Min();
        }
    }

    public static BetType RewardBonusType => Config?.bonusType == "Crystal" ? BetType.Crystal : BetType.Gold;

    /// <summary>From 1; 0 where the player is not in the table.</summary>
    public static int MyTopPosition => 1 + (Detail?.records?.FindIndex(static row => row.id == id) ?? -1);

    /// <summary>The place of a run that ends now, and the next one above it; nobody is above the first.</summary>
    public static (int Place, TournamentUserScore Next) PlaceOf(int wave, string time)
    {
        if (wave == BestWave && TournamentUserScore.IsLonger(BestTime, time))
            time = BestTime;
        var worth = TournamentUserScore.Worth(wave, time);
        var ahead = (Detail?.records ?? []).FindAll(row => row.id != id && TournamentUserScore.Worth(row.wave, row.maTime) >= worth);
        return (ahead.Count + 1, ahead.LastOrDefault());
    }

    /// <summary>How far the last run went.</summary>
    public static int LastWave { get; private set; }

    public static int BestWave => WKEncryptedData.GetInt(Wave);

    /// <summary>How long that run lasted; the longest of those that came so far.</summary>
    public static string BestTime => WKEncryptedData.GetString(Seconds, "00:00");

    /// <summary>His own league's prizes, once the tour is over, and once.</summary>
    public static bool IsShowClaimButton =>
        State == EventState.OnRewarding && MyTopPosition > 0 && RewardOf(MyTopPosition).Length > 0
            && IsOwnLeague && !Stored.IsNoted(Mail.Taken, Letter);

    /// <summary>In which the prize comes to who does not claim it.</summary>
    static string Letter => $"tour {Current.Id}";

    public static bool IsOwnLeague => (int)ItemManager.activeTourCP == ItemManager.tournamentLeague;

    /// <summary>Makes the player known to the tournament.</summary>
    public static void Init(string id, string userId, string nickname, bool createDatabase) =>
        (TournamentHandler.id, TournamentHandler.nickname) = (id, nickname);

    /// <summary>Reads the day and the table of the present tour.</summary>
    /// <param name="whenDone">Hears whether the service has answered.</param>
    public static void LoadCurrentScate(Action<bool> whenDone) => RequestMananger.ReadTournamentConfig(reply =>
    {
        if (reply is not { status: Reply.OK, config: { } config, rankRewards: { } rewards })
        {
            whenDone(false);
            return;
        }
        (Config, RankRewards, tours) = (config, rewards, Tour.Of(config));
        biasTime = TimeFromToGoogle.UtcNow - ItemManager.ConvertTimestampToUTCtime(reply.now);
        if (reply.league is >= 1 and <= 5)
        {
            if (ItemManager.activeTourCP == (CPRange)ItemManager.tournamentLeague || ItemManager.tournamentLeague < 1)
                ItemManager.activeTourCP = (CPRange)reply.league;
            ItemManager.tournamentLeague = reply.league;
            WKEncryptedData.SetInt(League, reply.league);
        }
        _ = Instance; // from now on it watches the clock
        ForgetPastTour();
        ReadDetail(isRead =>
        {
            KeepBest();
            whenDone(isRead);
        });
    });

    public static void UpdateOnlyTournamentDetail() => ReadDetail(static _ => { });

    /// <summary>Pays for a run. Until it begins the price can still come back.</summary>
    public static bool JoinTournament()
    {
        var isGold = RewardBonusType == BetType.Gold;
        if (State != EventState.OnGoing || !(isGold ? GoldInapp.CheckGold(Config.req) : GoldInapp.CheckCrystal(Config.req)))
            return false;
        run = MatchLedger.Stake(0, (isGold ? "gold" : "crystal", Config.req), ("energy", ItemManager.costEnergyEndless));
        UpdateProfileBehaviour.OnPlayTournament(RewardBonusType, WKUtils.NewId_FromRandomLong());
        flown = Current;
        RequestMananger.PlayTournament(flown.Date, flown.StartTime, Config.req, static _ => { });
        return true;
    }

    /// <summary>The run has begun: what it costs is spent.</summary>
    public static void BeginRun() => MatchLedger.Settle(run, MatchEnd.Lost);

    /// <summary>Keeps the best result, and hands this one in.</summary>
    public static void SendUserMatchInfo(int wave, string time, Action completion)
    {
        (LastWave, IsRecord) = (wave, wave > BestWave);
        if (IsRecord || wave == BestWave && TournamentUserScore.IsLonger(time, BestTime))
        {
            WKEncryptedData.SetInt(Wave, wave);
            WKEncryptedData.SetString(Seconds, time);
        }
        HandIn(wave, time, reply =>
        {
            if (reply.status != Reply.OK)
                return;
            Detail = reply.detail;
            completion?.Invoke();
        });
    }

    /// <summary>The run goes on. What it has reached counts, however it ends.</summary>
    public static void TellOfRun(int wave, string time)
    {
        if (wave > BestWave)
            HandIn(wave, time, static _ => { });
    }

    static void HandIn(int wave, string time, Action<UpdateTopTournamentResponse> whenDone)
    {
        if (Config != null)
            RequestMananger.UpdateTopTournament(flown.Date, flown.StartTime,
                new() { id = id, nickname = nickname, wave = wave, maTime = time, uf = GameContext.Instance.UserFootprint }, whenDone);
    }

    public static PackItem[] RewardOf(int place) =>
        [.. (RankRewards.ElementAtOrDefault(place - 1)?.rewards ?? []).Select(static reward => reward.ToItem()).Where(static item => item.Amount > 0)];

    /// <summary>
    /// What the player's place is worth. Points for the table of all time are told to the service, which then knows that he has taken the rest.
    /// </summary>
    public static void Claim(Action whenSeen)
    {
        if (!IsShowClaimButton)
            return;
        var place = MyTopPosition;
        Stored.Note(Mail.Taken, Letter);
        var present = new Present(TransactionSource.Tournament, DetailSource.Event);
        UpdateProfileBehaviour.OnClaimRewardTournament(place, present.Token);
        AnalysticManager.TournamentClaim(place);
        present.Give(RewardOf(place));
        SendTopAllTournamentScore((int)(RankRewards[place - 1].rewards.Find(static reward => reward.rewardType == RewardType.SCORE)?.amount ?? 0));
        present.Show(whenSeen);
    }

    static void SendTopAllTournamentScore(int amount) => RequestBehaviour.PostRequest(new UpdateTopAllTournamentRequest
    {
        score = new() { id = id, nickname = nickname, userId = GAMESTATE.user_id, countryCode = GAMESTATE.Us.idCountry, exchange = amount },
    });

    static void ReadDetail(Action<bool> whenDone)
    {
        if (State is EventState.Coming or EventState.Ended)
        {
            Detail = null;
            whenDone(true);
            return;
        }
        RequestMananger.ReadTournamentDetail(Current.Date, Current.StartTime, reply =>
        {
            Detail = reply.status == Reply.OK ? reply.detail : Detail;
            whenDone(reply.status == Reply.OK);
        });
    }

    /// <summary>The table may know of a run that the program did not survive.</summary>
    static void KeepBest()
    {
        if (Detail?.records?.Find(static row => row.id == id) is not { } mine || mine.wave <= BestWave)
            return;
        WKEncryptedData.SetInt(Wave, mine.wave);
        WKEncryptedData.SetString(Seconds, mine.maTime);
    }

    /// <summary>Another tour begins from nothing.</summary>
    static void ForgetPastTour()
    {
        if (State != EventState.OnGoing || WKEncryptedData.GetString(CurrentTour) == Current.Id)
            return;
        WKEncryptedData.SetString(CurrentTour, Current.Id);
        WKEncryptedData.SetString(Seconds, "00:00");
        foreach (var best in new[] { Wave, "HighWaveCurrentTournament" })
            WKEncryptedData.SetInt(best, 0);
    }

    protected override void OnFrame()
    {
        if (Time.Real < nextLook)
            return;
        nextLook = Time.Real + 1;
        var state = State;
        if (state == told)
            return;
        var before = told;
        told = state;
        if (before == EventState.Ended)
            return; // the first look
        ForgetPastTour();
        OnTournamentEvent?.Invoke(state switch
        {
            EventState.OnGoing => EventFireState.StartTournament,
            EventState.OnRewarding => EventFireState.StartReward,
            _ => EventFireState.EndTournament,
        });
    }
}
