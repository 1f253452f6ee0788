/*
 * Lets event code charge a price without knowing the currency it is in. Each purse ties a reward
 * kind to four things: its picture, its balance, the way to spend it and the answer when it falls
 * short. Spend compares nothing with the balance, so whoever holds a purse asks Owned first and
 * calls Spend or Lack by the result.
 */
namespace Torvane;

/// <summary>A currency that events take.</summary>
/// <param name="Spend">So many, under the token of what they pay for.</param>
/// <param name="Lack">Tells that so many are missing, and where there are more.</param>
sealed record Purse(TypeRewardAll Kind, Func<int> Owned, Action<int, string> Spend, Action<int> Lack)
{
    /// <summary>
    /// Amounts come in positive and turn negative here. Lack adds the balance back: with 30 owned
    /// and 20 missing, the dialog gets 50, while Tickets pass on the 20 alone.
    /// </summary>
    public static readonly Purse Crystals = new(TypeRewardAll.CRYSTAL, static () => DecodeData.Get(GAMESTATE.CRYSTAl),
        static (amount, token) => GoldInapp.UpdateCrystal(-amount, Reason, "", true, token, TransactionSource.MiniEvent),
        static missing => UIDialogBuyItem.ShowNotEnoughCrystal(missing + DecodeData.Get(GAMESTATE.CRYSTAl)));

    public static readonly Purse Tickets = new(TypeRewardAll.TICKET_MINISHIP, ItemManager.GetTicketMiniship,
        static (amount, token) => ItemManager.SetTicketMiniship(-amount, false, token, TransactionSource.MiniEvent),
        static missing => UIDialogBuyItem.ShowEnough(TypeEnough.TICKET, missing, 0, MoreTickets, null));

    /// <summary>
    /// Drops both the token and the missing amount: a shortage brings only a toast.
    /// </summary>
    public static readonly Purse MasterPoints = new(TypeRewardAll.EVENT_COIN_PVP, ItemManager.GetEventCoinPVP,
        static (amount, _) => ItemManager.SetEventCoinPVP(-amount), static _ => ToastManager.Show(Text("msg_no_master_point")));

    /// <summary>
    /// Read at each spend, so it follows the event of that moment; with none running it falls to
    /// the last case.
    /// </summary>
    static SpendCrystal Reason => MiniEvents.Current?.type switch
    {
        MiniEvent.DRONE_FORCE => SpendCrystal.MiniEventDrone,
        MiniEvent.INFINITY_STONE => SpendCrystal.MiniEventStone,
        _ => SpendCrystal.MiniEventBoss,
    };

    public Picture Icon => RewardLook.Of(Kind).Icon;

    public static void MoreTickets() => DialogInapp.ShowItems();

    public static void MoreCrystals() => DialogInapp.Show(3, true, null, 1);
}
