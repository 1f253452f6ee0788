/*
 * Books finished PvP1vs1Clan matches: counts the turn, then posts the result. Void ends do
 * neither.
 */
namespace Torvane.Clan;

/// <summary>Tells the clan service how a duel between members ended.</summary>
public static class StoreClanPvPHistory
{
    public static void Request(ClanPvPHistory result) => RequestBehaviour.PostRequest(new StoreClanPvPHistoryRequest { record = result });

    [Books]
    static void Book(MatchLedger.Row row, MatchEnd end)
    {
        if (row.type != PVPType.PvP1vs1Clan || end == MatchEnd.Void)
            return;
        GAMESTATE.turnPlayClanPvP++;
        // Needs dataEndClanPvP set beforehand; any end but Won is sent as not won.
        Request(new() { opId = GAMESTATE.dataEndClanPvP.opId, win = end == MatchEnd.Won });
    }
}
