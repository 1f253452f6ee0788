/*
 * Sends the points a player earned in the big event to the clan service, together with his name,
 * country and face for the list of members; scores of 0 or less, and players whom IsInClan turns
 * away, send nothing.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>Adds to what the player's clan has reached in the big event.</summary>
public static class ScoreClanBigEvent
{
    public static void Request(int score)
    {
        if (score > 0 && PavoRequestBehaviour.IsInClan)
            RequestBehaviour.PostRequest(new ScoreClanBigEventRequest
            {
                eventId = GAMESTATE.version, clanId = GAMESTATE.clanInfo?.clanId,
                user = new()
                {
                    userId = GAMESTATE.user_id, name = SyncDataUtil.GetNameUser(""),
                    country = GAMESTATE.Us.idCountry, avaOff = GAMESTATE.Us.offlineAvatar, score = score,
                },
            }, isDeed: true);
    }
}
