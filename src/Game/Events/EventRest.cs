namespace Torvane;

/// <summary>When an event is over, what the player had won in it and not taken is his, and what he had not spent becomes gold. He is told once.</summary>
static class EventRest
{
    /// <summary>For what cost one crystal.</summary>
    public const int GoldOfCrystal = 100;

    const int GoldOfCoin = 2, GoldOfTidalCoin = 100;
    const string Last = "LastEvent", Paid = "PaidRest";

    /// <summary>Remembers the first ones that the player meets.</summary>
    public static void Begin()
    {
        foreach (var (what, now) in new[] { ("mini", EventCalendar.Week(ItemManager.Now).Number), ("tide", EventCalendar.Tide(ItemManager.Now).Number) })
            if (WKEncryptedData.GetInt(Last + what) == 0)
                WKEncryptedData.SetInt(Last + what, now);
    }

    /// <summary>Pays what is left of the mini event and the tide before those that run now.</summary>
    public static void Settle()
    {
        if (Turned("mini", EventCalendar.Week(ItemManager.Now).Number) is { } week)
        {
            var kind = EventCalendar.Mini(EventCalendar.Week(ItemManager.Now).Begin.AddDays((week - EventCalendar.Week(ItemManager.Now).Number) * 7));
            Show(MiniEvents.NameOf(kind), present => TimeEvent.As(week, GAMESTATE.version, () => MiniEvents.RestOf(kind, present)));
        }
        if (Turned("tide", EventCalendar.Tide(ItemManager.Now).Number) is { } tide)
            Show("title_event_tide", present => TimeEvent.As(EventCalendar.Week(ItemManager.Now).Number, tide, () =>
                (HalloweenPassManager.GiveRest(present) + Unpaid(ItemManager.EventCoinKey, ItemManager.GetEventCoin())) * GoldOfCoin
                + (BigEventMatrix.GiveRest(present) + Unpaid(ItemManager.SubCoinKey, ItemManager.GetSubEventCoin(false))) * GoldOfTidalCoin));
    }

    /// <summary>The one that was here last, if it is over.</summary>
    static int? Turned(string what, int now)
    {
        var last = WKEncryptedData.GetInt(Last + what);
        if (last == now)
            return null;
        WKEncryptedData.SetInt(Last + what, now);
        return last > 0 && last < now ? last : null;
    }

    /// <summary>How much of a purse is not paid yet. After a clock that was ahead, the event goes on with the purse as it was, and is over once more.</summary>
    internal static int Unpaid(string purse, int amount)
    {
        var paid = WKEncryptedData.GetInt(Paid + purse);
        WKEncryptedData.SetInt(Paid + purse, amount);
        return Math.Max(0, amount - paid);
    }

    /// <summary>Something was taken from a purse: what was paid already goes first.</summary>
    internal static void Spend(string purse, int amount)
    {
        if (amount > 0 && WKEncryptedData.GetInt(Paid + purse, setDefault: false) is > 0 and var paid)
            WKEncryptedData.SetInt(Paid + purse, Math.Max(0, paid - amount));
    }

    /// <param name="rest">Gives what was won, and says how much gold the rest is worth.</param>
    static void Show(string name, Func<Present, int> rest)
    {
        var present = new Present(TransactionSource.Event, DetailSource.Event) { Title = Text("txt_event_rest", Text(name)) };
        if (rest(present) is > 0 and var gold)
            present.Give(TypeRewardAll.GOLD, gold);
        present.Show();
    }
}
