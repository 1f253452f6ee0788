namespace Torvane.Clan;

/// <summary>Tells the clan service how a duel between two members has ended.</summary>
public static class StoreClanPvPHistory
{
    public static void Request(ClanPvPHistory result) =>
        RequestBehaviour.PostRequest(new StoreClanPvPHistoryRequest { userId = GAMESTATE.user_id, record = result }, static _ => { });
}
