/*
 * Turns each claim or entry into one queued message, with its binding token under "bt".
 */
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

// What the profile service hears of prizes around live matches.
public partial class UpdateProfileBehaviour
{
    public static void OnClaimPvpSeason(int rank, string bindingToken) => QueueMessage(ClaimPvpSeason, ("rk", rank), ("bt", bindingToken));

    /// <summary>
    /// What "ti" carries depends on the message: wins here, the currency on playing a tournament,
    /// the rank on claiming its reward.
    /// </summary>
    public static void OnClaimPvPArena(int wins, string bindingToken) => QueueMessage(ClaimPvpArena, ("ti", wins), ("bt", bindingToken));

    public static void OnPlayTournament(BetType currency, string bindingToken) => QueueMessage(PlayTournament, ("ti", currency), ("bt", bindingToken));

    public static void OnClaimRewardTournament(int rank, string bindingToken) => QueueMessage(ClaimTournament, ("ti", rank), ("bt", bindingToken));
}
