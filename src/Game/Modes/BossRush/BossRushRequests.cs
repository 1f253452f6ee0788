using System.Globalization;

namespace Torvane;

/// <summary>
/// What the game and its service tell each other of the boss rush. How a fight ended
/// is written down with what it paid, and told until the service has taken it;
/// whoever joins tells it first, so that his league is up to date.
/// </summary>
public static class BossRushRequests
{
    const string Untold = "BossRushUntold", ClaimedSeason = "BossRushClaimed", Awards = "BossRushAwards";
    const int Timeout = 10, TimeoutOfRetry = 5;

    /// <summary>Reads the player's place in the league; false where nobody answers.</summary>
    public static void JoinBossRush(Action<bool> whenDone) => TellDamage(() => RequestBehaviour.PostRequest(new JoinBossRushRequest
    {
        id = GAMESTATE.user_id, n = GAMESTATE.name, cc = GAMESTATE.Us.idCountry, ava = GAMESTATE.Us.offlineAvatar, lv = NewbieEventManager.GetBossRushLevel(),
        tz = (int)TimeZoneInfo.Local.BaseUtcOffset.TotalHours,
    }, reply =>
    {
        if (reply.status == Reply.OK)
            Take(reply);
        whenDone(reply.status == Reply.OK);
    }, Timeout));

    /// <summary>Null where nobody answers.</summary>
    public static void ReadTopBossRush(Action<ReadTopBossRushResponse> whenDone) =>
        RequestBehaviour.PostRequest(new ReadTopBossRushRequest { id = GAMESTATE.user_id, ss = GAMESTATE.raidLeague.season },
            reply => whenDone(reply.status == Reply.OK ? reply : null), Timeout);

    /// <param name="perHP">How much of the boss was shot away, in percent.</param>
    public static void DamageBossRush(int bossLv, int perHP)
    {
        WKEncryptedData.SetString(Untold, $"{WKEncryptedData.GetString(Untold)}{GAMESTATE.raidLeague.season} {bossLv} {perHP} {WKUtils.NewId_FromRandomLong()};");
        TellDamage(null);
    }

    /// <summary>The award of the last season, which is paid once however often it is asked for. False where nobody answers.</summary>
    public static void ClaimBossRush(Action<bool> whenDone)
    {
        var award = GAMESTATE.raidLeague.seasonReward;
        Insist(new ClaimBossRushRequest { id = GAMESTATE.user_id, ss = award.ss }, "Succeeded to claim boss raid reward!", "Failed to claim boss raid reward", reply =>
        {
            var isMine = reply is { status: Reply.OK, ok: true };
            if (isMine && !IsClaimed(award.ss))
            {
                WKEncryptedData.SetInt(ClaimedSeason, award.ss);
                Stored.Note(Awards, $"{award.ss}");
                GAMESTATE.raidLeague.claimable = false;
                UIBossRushLeagueInfo.GetReward(award.r, award.lg);
            }
            whenDone(isMine);
        });
    }

    static void Take(JoinBossRushResponse reply)
    {
        GAMESTATE.raidLeague = new()
        {
            season = reply.ss, league = reply.lg, point = reply.p,
            lvBoss = Math.Min(reply.lv, SyncDataUtil.MAX_BOSS_RAID_LV), timeBegin = reply.tB, timeEnd = reply.tE,
            seasonReward = reply.aw, claimable = reply.cl && !IsClaimed(reply.aw.ss),
        };
        NewbieEventManager.SetBossRushSeason(reply.ss);
        NewbieEventManager.SetBossRushLevel(reply.lv == 1 ? 0 : reply.lv); // 1 would add one
    }

    static bool IsClaimed(int season) => season == WKEncryptedData.GetInt(ClaimedSeason) || Stored.IsNoted(Awards, $"{season}");

    /// <summary>One fight after the other; then whatever comes of it.</summary>
    static void TellDamage(Action then)
    {
        var fights = WKEncryptedData.GetString(Untold);
        var end = fights.IndexOf(';');
        if (end < 0)
        {
            then?.Invoke();
            return;
        }
        var fight = fights[..end].Split(' ');
        var request = new DamageBossRushRequest { id = GAMESTATE.user_id, ss = Number(0), lv = Number(1), pc = Number(2), fight = fight.ElementAtOrDefault(3) };
        Insist(request, "Boss raid result is submitted!", "Failed to submit boss raid result", reply =>
        {
            if (reply.status == Reply.NO_ANSWER)
            {
                then?.Invoke();
                return;
            }
            // Somebody else may have told it meanwhile.
            if (WKEncryptedData.GetString(Untold) == fights)
                WKEncryptedData.SetString(Untold, fights[(end + 1)..]);
            TellDamage(then);
        });

        int Number(int place) => int.TryParse(fight.ElementAtOrDefault(place), CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    /// <summary>Asks again while nobody answers. Who has asked for more details hears how it goes.</summary>
    static void Insist<Res>(IRequest<Res> request, string done, string failed, Action<Res> whenDone, int retries = 0) where Res : Reply, new() => RequestBehaviour.PostRequest(request, reply =>
    {
        if (reply.status == Reply.NO_ANSWER && retries < UpdateProfileBehaviour.config.brMaRe)
        {
            Tell($"{failed}, retrying #{retries}");
            Insist(request, done, failed, whenDone, retries + 1);
            return;
        }
        if (reply.status == Reply.OK)
            Tell(retries > 0 ? $"{done} Retries: {retries}" : done);
        whenDone(reply);
    }, retries == 0 ? Timeout : TimeoutOfRetry);

    static void Tell(string message)
    {
        if (ItemManager.GetMoreInfo() > 0)
            ToastManager.Show(message);
    }
}
