using System.Globalization;
using System.Text.RegularExpressions;

namespace Torvane;

/// <summary>When an event is over, what the player had won in it and not taken is his, and what he had not spent becomes gold. He is told once.</summary>
static class EventRest
{
    /// <summary>For what cost one crystal.</summary>
    public const int GoldOfCrystal = 100;

    const int GoldOfCoin = 2, GoldOfTidalCoin = 100, GoldOfLetter = 30; // all twelve as much as the coins that they mostly bring
    const string Met = "EventsMet", LastMet = "LastEvent", Paid = "PaidRest";

    /// <summary>The player has it already.</summary>
    static readonly List<Present> untold = [];

    /// <summary>
    /// Pays what is left of the player's first seven days, and of the gift boxes, passes, mini events and tides before those that run now. Then it tells all that
    /// was given since home was free the last time.
    /// </summary>
    public static void Settle()
    {
        if (NewbieEventManager.HasRest)
            Give("btn_seven_days", NewbieEventManager.GiveRest);
        if (UIEasterHoliday.HasRest)
            Give("txt_gift_box", UIEasterHoliday.GiveRest);
        if (BattlePassManager.HasRest)
            Give("btn_battle_pass", BattlePassManager.GiveRest);
        var (week, tide) = (EventCalendar.Week(ItemManager.Now), EventCalendar.Tide(ItemManager.Now).Number);
        var weeks = Over("mini", week.Number);
        foreach (var past in weeks)
            foreach (var kind in EventCalendar.MiniOf(week.Begin.AddDays((past - week.Number) * 7)))
                GiveWorth(MiniEvents.NameOf(kind), present => TimeEvent.As(past, GAMESTATE.version, () => MiniEvents.RestOf(kind, present)));
        if (weeks.Length > 0)
            ForgetOldest(week.Number);
        // Who could not go there yet knows only its coins.
        var name = ItemManager.PlayerLevel < EventController.FirstLevel ? "msg_event_coin" : "title_event_tide";
        foreach (var past in Over("tide", tide))
            GiveWorth(name, present => TimeEvent.As(week.Number, past, () =>
            {
                UIEventCombo.GiveRest(present);
                return (HalloweenPassManager.GiveRest(present) + Unpaid(ItemManager.EventCoinKey, ItemManager.GetEventCoin())) * GoldOfCoin
                    + (BigEventMatrix.GiveRest(present) + Unpaid(ItemManager.SubCoinKey, ItemManager.GetSubEventCoin(false))) * GoldOfTidalCoin
                    + Unpaid(NewbieEventManager.LetterKey, NewbieEventManager.GetLetters()) * GoldOfLetter;
            }));
        foreach (var present in untold)
            present.Show();
        untold.Clear();
    }

    /// <summary>Those that the player was in and that are over, each once. Whatever a wrong clock has shown in between, none is passed over.</summary>
    static int[] Over(string what, int now)
    {
        var met = WKEncryptedData.GetString(Met + what, $"{WKEncryptedData.GetInt(LastMet + what, setDefault: false)}"); // older games knew only the last
        int[] all = [.. met.Split(' ').Select(static number => int.TryParse(number, CultureInfo.InvariantCulture, out var at) ? at : 0)];
        var over = Array.FindAll(all, at => at > 0 && at < now);
        if (over.Length > 0 || !all.Contains(now))
            WKEncryptedData.SetString(Met + what, string.Join(' ', all.Where(at => at > now).Append(now)));
        return over;
    }

    /// <summary>Who plays for years has been in many mini events. A clock that was wrong finds the last ones as they were, and those to come.</summary>
    static void ForgetOldest(int now)
    {
        const int Kept = 8;
        var data = WKEncryptedData.encData;
        var past = data.ints.Keys.Concat(data.strings.Keys)
            .GroupBy(static key => int.TryParse(Regex.Match(key, TimeEvent.Mini + "([0-9]+)_").Groups[1].Value, CultureInfo.InvariantCulture, out var week) ? week : 0)
            .Where(week => week.Key > 0 && week.Key < now).OrderByDescending(static week => week.Key).Skip(Kept);
        foreach (var key in past.SelectMany(static week => week).ToList())
            WKEncryptedData.DeleteKey(key);
    }

    /// <summary>How much of a purse is not paid yet. After a clock that was ahead, the event goes on with the purse as it was, and is over once more.</summary>
    internal static int Unpaid(string purse, int amount)
    {
        var paid = WKEncryptedData.GetInt(Paid + purse);
        WKEncryptedData.SetInt(Paid + purse, amount);
        return Math.Max(0, amount - paid);
    }

    /// <summary>Something was taken from a purse: what was paid already goes first. Returns the rest.</summary>
    internal static int Spend(string purse, int amount)
    {
        amount = Math.Max(0, amount);
        var paid = Math.Min(amount, WKEncryptedData.GetInt(Paid + purse, setDefault: false));
        if (paid > 0)
            Stored.AddInt(Paid + purse, -paid);
        return amount - paid;
    }

    /// <summary>Gives at once what was reached of something that has ended. Home tells it.</summary>
    internal static void Give(string name, Action<Present> rest)
    {
        var present = new Present(TransactionSource.Event, DetailSource.Event) { Title = Text("txt_event_rest", Text(name)) };
        rest(present);
        untold.Add(present);
    }

    /// <param name="rest">Gives what was won, and says how much gold the rest is worth.</param>
    static void GiveWorth(string name, Func<Present, int> rest) => Give(name, present =>
    {
        if (rest(present) is > 0 and var gold)
            present.Give(TypeRewardAll.GOLD, gold);
    });
}
