/*
 * Reports the roguelite mode to the profile service: its resources, talents, rewards, purchases
 * and finished games each become one message through QueueMessage. Values are gathered when a
 * method is called, while the upload waits until no match is being played. The token goes along
 * under bt in each message.
 */
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

/// <summary>What the profile service hears of the roguelite mode.</summary>
public partial class UpdateProfileBehaviour
{
    /// <summary>
    /// The resource is told by the message id alone, since coins, sapphires and energy share the
    /// same keys; source is stored as its int.
    /// </summary>
    public static void OnRavuAddXCoin(TransactionSource source, int amount, string token) =>
        QueueMessage(RavuAddXCoin, ("am", amount), ("ssr", source), ("bt", token));

    public static void OnRavuAddXSapphire(TransactionSource source, int amount, string token) =>
        QueueMessage(RavuAddXSapphire, ("am", amount), ("ssr", source), ("bt", token));

    public static void OnRavuAddXEnergy(TransactionSource source, int amount, string token) =>
        QueueMessage(RavuAddXEnergy, ("am", amount), ("ssr", source), ("bt", token));

    public static void OnRavuChangeSeason(int old, int season, string token) => QueueMessage(RavuChangeSeason, ("k", old), ("v", season), ("bt", token));

    public static void OnRavuUnlockTalent(string talent, string token) => QueueMessage(RavuUnlockTalent, ("ti", talent), ("bt", token));

    public static void OnRavuClaimReward(int chapter, int reward, string token) => QueueMessage(RavuClaimReward, ("c", chapter), ("ri", reward), ("bt", token));

    /// <param name="kind">0 energy, 1 coins, 2 sapphires.</param>
    public static void OnRavuWatchAdv(string date, int kind, int left, string token) =>
        QueueMessage(RavuWatchAdv, ("da", date), ("xdv", left), ("xat", kind), ("bt", token));

    public static void OnRavuBuyXSapphire(string date, int left, string token) => QueueMessage(RavuBuyXSapphire, ("da", date), ("xdv", left), ("bt", token));

    /// <summary>
    /// Hit points and weapon are read from the ship during this call, so it must still hold the
    /// final state. The arrays waves and seconds are kept by reference until the batch is written,
    /// so they must not be changed afterwards.
    /// </summary>
    public static void OnRavuEndGame(bool isWin, int chapter, int wave, string[] waves, int[] seconds, ShipStatsManager ship,
        IReadOnlyList<RaduvizoZSkill> active,
        IReadOnlyList<RaduvizoZSkill> passive, string token) => QueueMessage(EndingGameConfirmation,
        ("gm", GamePlayMode.RaduvizoZ), ("w", isWin), ("c", chapter), ("wv", wave), ("wi", waves),
        ("wd", seconds), ("hp", ship.Hp), ("mhp", ship.MaxHp), ("wp", ship.Weapon),
        ("ak", Ids(active)), ("akl", Levels(active)), ("pk", Ids(passive)), ("pkl", Levels(passive)),
        ("dc", DecodeData.Get(GAMESTATE.LEVEL, 1)), ("dy", ItemManager.GetDayTotalPlay()), ("bt", token));

    /// <summary>
    /// Keeps the list's order, as Levels does, so that both arrays pair up by position: skills 7 at
    /// level 2 and 9 at level 1 give [7, 9] and [2, 1].
    /// </summary>
    static int[] Ids(IReadOnlyList<RaduvizoZSkill> skills) => [.. skills.Select(static skill => skill.Id)];

    static int[] Levels(IReadOnlyList<RaduvizoZSkill> skills) => [.. skills.Select(static skill => skill.SkillLevel)];
}
