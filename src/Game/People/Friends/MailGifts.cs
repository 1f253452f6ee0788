/*
 * Translates between the items a letter can hold and the game's rewards, and hands the items out.
 * KindOf goes from item to reward, first through the table of exceptions and then by rewriting the
 * name; ItemOf goes back through a dictionary built from KindOf. Give handles the items that need
 * their own treatment and leaves the rest to KindOf and the Present.
 */
using System.Text.RegularExpressions;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What letters can hold: each kind as the reward that it is.</summary>
static partial class MailGifts
{
    /// <summary>The kinds of letters whose names do not tell the reward.</summary>
    static readonly Dictionary<InboxItem, TypeRewardAll> others = new()
    {
        [InboxItem.NOTHING] = NONE, [InboxItem.SPIN_TICKET] = SPIN, [InboxItem.DRONE_TICKET] = TICKET_MINISHIP, [InboxItem.MATRIX_TICKET] = TICKET_MATRIX,
        [InboxItem.EVENT_COIN] = COIN_EVENT, [InboxItem.OVERLOAD_ORB] = OVERLOAD_BALL, [InboxItem.SKIN_SHIP141_PIECE] = SKIN_SHIP_141,
        [InboxItem.GOLDEN_WING] = SUPER_WING_17, [InboxItem.PREDATOR_WING] = SUPER_WING_18,
        [InboxItem.AQUA_WING] = SUPER_WING_19, [InboxItem.LOVER_WING] = SUPER_WING_20,
        [InboxItem.RANDOM_BOOSTER] = BOOSTER_ITEM_RANDOM, [InboxItem.RANDOM_TRY_SHIP] = TRY_SHIP_RANDOM,
        [InboxItem.REMOVE_ADS] = NONE, [InboxItem.CLAN_PLUS] = NONE, [InboxItem.PVP_BOOSTER_WIN] = NONE, [InboxItem.PVP_BOOSTER_LOSE] = NONE,
    };

    /// <summary>
    /// Built at the first ItemOf by running KindOf over all InboxItem values. An item that has
    /// neither an entry in others nor a matching reward name makes that fail, whichever kind was
    /// asked for. ToDictionary also throws if two items that pass the filter share a kind; several
    /// share NONE. The two random kinds are admitted by name, as Give draws for them itself.
    /// </summary>
    static readonly Lazy<Dictionary<TypeRewardAll, InboxItem>> items =
        new(static () => Enum.GetValues<InboxItem>()
            .Where(static item => RewardAllManager.CanGrant(KindOf(item)) || KindOf(item) is BOOSTER_ITEM_RANDOM or TRY_SHIP_RANDOM).ToDictionary(KindOf));

    /// <summary>How it is shown; none for what cannot be shown.</summary>
    public static TypeRewardAll KindOf(InboxItem item) => others.TryGetValue(item, out var kind) ? kind : Enum.Parse<TypeRewardAll>(NameOf($"{item}"));

    /// <summary>How a reward is put into a letter. There are some that do not fit.</summary>
    public static InboxItem ItemOf(TypeRewardAll kind) =>
        items.Value.TryGetValue(kind, out var item) ? item : throw new ArgumentException($"No letter can hold {kind}.");

    /// <summary>The player gets all of it, whatever it is.</summary>
    public static void Give(Present present, InboxItem item, int amount)
    {
        switch (item)
        {
            case InboxItem.REMOVE_ADS:
                DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);
                break;
            case InboxItem.CLAN_PLUS:
                PavoRequestBehaviour.RegisterClanSub();
                break;
            case InboxItem.PVP_BOOSTER_WIN:
                DuelOffers.Give(isWin: true, amount);
                break;
            case InboxItem.PVP_BOOSTER_LOSE:
                DuelOffers.Give(isWin: false, amount);
                break;
            case InboxItem.RANDOM_BOOSTER:
                // Draws anew for each piece, so an amount of 3 can bring three different boosters.
                for (var i = 0; i < amount; i++)
                    present.Give(ItemManager.GetTypeBoosterRandom(), 1);
                break;
            case InboxItem.RANDOM_SKIN_SHIP:
                BrisaEventManager.Give(present, SHIP_RANDOM, 1);
                break;
            case InboxItem.RANDOM_TRY_SHIP:
                // Draws once, and the whole amount is of that one ship.
                present.Give(ItemManager.GetTryShipRandom(), amount);
                break;
            case InboxItem.VIP_POINT:
                // The points must be stored before ReCalcVip runs. They are then noted in the
                // present instead of given, as they have already been added.
                Stored.AddCode(GAMESTATE.VIP_POINT, amount);
                InAppManager.ReCalcVip();
                present.Note(VIP_POINT, amount);
                NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.MAKE_PURCHASE, 1); // they are bought, as a rule
                break;
            default:
                // Kinds that cannot be granted are passed over silently. An amount of 0, which
                // Mail.Take passes where a letter lists fewer amounts than items, still gives one.
                if (KindOf(item) is var kind && RewardAllManager.CanGrant(kind))
                    present.Give(kind, Math.Max(1, amount));
                break;
        }
    }

    /// <summary>
    /// The patterns are tied to the start of the name and at most one applies: SHIP12_SKIN3 becomes
    /// SKIN_SHIP_123, PILOT_4 becomes PILOT4. Other names pass unchanged.
    /// </summary>
    static string NameOf(string item) =>
        Costume().Replace(Pilot().Replace(Stone().Replace(Skin().Replace(item, "SKIN_SHIP_$1$2"), "EVOLVE_STONE_"), "PILOT"), "SHIP_COSTUME_");

    /// <summary>
    /// Takes a single digit after SKIN; a name with two there is not rewritten.
    /// </summary>
    [GeneratedRegex(@"^SHIP(\d+)_SKIN(\d)$")]
    private static partial Regex Skin();

    [GeneratedRegex("^STONE_")]
    private static partial Regex Stone();

    [GeneratedRegex("^PILOT_")]
    private static partial Regex Pilot();

    [GeneratedRegex("^COSTUME_")]
    private static partial Regex Costume();
}
