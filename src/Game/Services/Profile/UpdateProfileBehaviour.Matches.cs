/*
 * Turns claims and entries around live matches into queued messages: each method packs its
 * arguments under short keys and hands them to QueueMessage, which numbers them for a later
 * upload. Callers get no result, and nothing is queued while the queue is off or full or the
 * player's level is 0.
 */
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

// What the profile service hears of prizes around live matches.
public partial class UpdateProfileBehaviour
{
    public static void OnClaimPvpSeason(int rank, string bindingToken) => QueueMessage(ClaimPvpSeason, ("rk", rank), ("bt", bindingToken));

    public static void OnClaimPvPArena(int wins, string bindingToken) => QueueMessage(ClaimPvpArena, ("ti", wins), ("bt", bindingToken));

    /// <summary>
    /// GetMessage stores the enum as its int. The key ti holds wins or a rank in other messages, so
    /// only the message id tells how to read it.
    /// </summary>
    public static void OnPlayTournament(BetType currency, string bindingToken) => QueueMessage(PlayTournament, ("ti", currency), ("bt", bindingToken));

    public static void OnClaimRewardTournament(int rank, string bindingToken) => QueueMessage(ClaimTournament, ("ti", rank), ("bt", bindingToken));

    public static void OnClaimTopPVPSurvival(PvPSurvivalType type, int index, string bindingToken) =>
        QueueMessage(ClaimTopPvpSurvival, ("t", type), ("i", index), ("bt", bindingToken));

    public static void OnSurvivalTop10Days(string bindingToken) => QueueMessage(SurvivalTop10Days, ("bt", bindingToken));

    public static void OnClaimBonusPVPSurvival(PvPSurvivalType type, int win, string bindingToken) =>
        QueueMessage(ClaimBonusPvpSurvival, ("t", type), ("w", win), ("bt", bindingToken));
}
