/*
 * Keeps the list of the player's clan duels, counts today's, and answers whether a member comes
 * when asked. ReadClanDuels clears out old matches as it reads, relying on the time that
 * StoreClanDuel sets when it puts a record in.
 */
using Torvane.Clan;

namespace Torvane;

// Duels between the members of the player's clan: whoever is here may come, and all are counted.
static partial class LocalWorld
{
    sealed class ClanDuels
    {
        public List<ClanPvPHistory> matches = [];
    }

    [Answers(ClanRequestType.READ_CLAN_PVP)]
    static ClanPvPMatch ReadClanDuels(ReadClanPvPInforRequest request)
    {
        const int Days = 7;
        var matches = Keep<ClanDuels>().matches;
        matches.RemoveAll(static match => match.time < Stamp(Now.AddDays(-Days)));
        return new() { opClanId = $"{Member(request.userId).clan}", turns = matches.Count(static match => match.time >= Stamp(Now.Date)), matches = matches };
    }

    /// <summary>In the same quarter of an hour he says the same.</summary>
    [Answers(ClanRequestType.ASK_CLAN_PVP)]
    static AskClanPvPResponse AskForClanDuel(AskClanPvPRequest request)
    {
        const float Comes = 0.7f;
        const int Minutes = 15;
        // At 14:37 the quarter is 37 / 15 = 2, so the answer from luck holds from 14:30 to 14:44.
        // IsHere is asked anew and can still change it.
        return People.Find(request.memberId) is { } person && person.Clan == People.Clans[Member(request.userId).clan]
            ? new() { comes = person.IsHere(Now) && person.Luck($"clan duel {Now:yyyyMMddHH} {Now.Minute / Minutes}") < Comes }
            : new() { status = (int)ClanStt.USER_NOT_JOIN_CLAN };
    }

    [Answers(ClanRequestType.STORE_CLAN_PVP_HISTORY)]
    static ClanBaseResponse StoreClanDuel(StoreClanPvPHistoryRequest request)
    {
        request.record.time = Stamp(Now);
        // Newest first, the order in which they are sent back.
        Keep<ClanDuels>().matches.Insert(0, request.record);
        return new();
    }
}
