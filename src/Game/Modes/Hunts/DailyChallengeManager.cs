using static Torvane.TypeChallenge;

namespace Torvane;

/// <summary>
/// The hunts: five of them, of which each weekday opens two. Each can be flown
/// twice a day, first for nothing and then for gold or crystals. They have a
/// clock of their own: the day counts from when they were last asked for.
/// </summary>
public sealed partial class DailyChallengeManager : Sheet
{
    public const int FromLevel = 27;
    public const string Tab = "tab_hunts";

    const string LastDay = "LastTimeDailyChalenge2", SundayHunt = "TypeSunDay", Turn = "hunt";
    const int Most = 2;

    /// <summary>By weekday, from Sunday; on that day one of the first three hunts joins, as chance has it.</summary>
    static readonly TypeChallenge[][] week =
    [
        [Piece], [Gold, Crystal], [Gold, Ticket], [Crystal, TypeChallenge.Stone], [Ticket, TypeChallenge.Stone], [Gold, TypeChallenge.Stone], [Crystal, Ticket],
    ];

    /// <summary>What can be hunted today.</summary>
    public static TypeChallenge[] Open
    {
        get
        {
            BeginDay();
            TypeChallenge[] open = ItemManager.GetDayTotalPlay() is >= 2 and <= 4 and var day ? [(TypeChallenge)(day - 2)]
                : ItemManager.Now.DayOfWeek == DayOfWeek.Sunday ? [HuntOfSunday(), .. week[0]] : week[(int)ItemManager.Now.DayOfWeek];
            return Array.FindAll(open, DailyChallengeSO.instance.types.ContainsKey);
        }
    }

    /// <summary>Hunts of today that cost nothing.</summary>
    public static int Waiting => Open.Count(static hunt => IsFree(hunt));

    /// <summary>What is left of today's flights.</summary>
    public static int Turns(TypeChallenge hunt)
    {
        BeginDay();
        return DecodeData.Get(KeyOfTurns(hunt), MostOf(hunt));
    }

    /// <summary>The first flight of the day, but for pieces; and one that is paid for and was never flown.</summary>
    public static bool IsFree(TypeChallenge hunt) => Turns(hunt) is var turns && (turns == Most || turns > 0 && DecodeData.Get(KeyOfPaid(hunt)) > 0);

    /// <summary>What the next flight costs.</summary>
    public static (TypeMonney Money, int Price) PriceOf(TypeChallenge hunt)
    {
        var (money, price) = hunt switch
        {
            Gold => (TypeMonney.Crystal, 2),
            TypeChallenge.Stone => (TypeMonney.Crystal, 5),
            _ => (TypeMonney.Gold, 3000),
        };
        return (money, IsFree(hunt) ? 0 : price);
    }

    /// <summary>How long until a hunt that is closed opens. Nobody knows what chance brings on a Sunday.</summary>
    public static TimeSpan UntilOpen(TypeChallenge hunt)
    {
        var date = ItemManager.Now.Date.AddDays(1);
        while (!week[(int)date.DayOfWeek].Contains(hunt))
            date = date.AddDays(1);
        return date - ItemManager.Now;
    }

    /// <summary>The next flight is paid for, whenever it comes.</summary>
    internal static void Pay(TypeChallenge hunt) => DecodeData.Set(KeyOfPaid(hunt), 1);

    /// <param name="price">What this flight has cost.</param>
    internal static void TakeTurn(TypeChallenge hunt, TypeRewardAll money = TypeRewardAll.NONE, int price = 0)
    {
        if (Turns(hunt) < Most)
            DecodeData.Set(KeyOfPaid(hunt), 0);
        DecodeData.Set(KeyOfTurns(hunt), Math.Max(0, Turns(hunt) - 1));
        BattleFare.TakeTurn(Turn, (int)hunt, money, price);
    }

    /// <summary>Gives the turn of a flight back that the program did not survive. One that was paid otherwise than with money stays paid for.</summary>
    internal static void TakeTurnBack()
    {
        foreach (var (number, hadPrice) in BattleFare.TurnsBack(Turn))
        {
            var hunt = (TypeChallenge)number;
            DecodeData.Set(KeyOfTurns(hunt), Math.Min(Turns(hunt) + 1, MostOf(hunt)));
            if (!hadPrice && Turns(hunt) < Most) // else it is the first again, which is free anyway
                Pay(hunt);
        }
    }

    /// <summary>A clock that was set back gives nothing, and the next day counts from there.</summary>
    static void BeginDay()
    {
        var (now, last) = (ItemManager.Now, ItemManager.ReadTimestamp(LastDay, new(2020, 2, 10)));
        if (now.Date == last.Date)
            return;
        ItemManager.WriteTimestamp(LastDay, now);
        if (now > last)
            ResetDailyChalenge();
    }

    static void ResetDailyChalenge()
    {
        DecodeData.Set(SundayHunt, 0);
        foreach (var hunt in Enum.GetValues<TypeChallenge>())
        {
            DecodeData.Set(KeyOfTurns(hunt), MostOf(hunt));
            DecodeData.Set(KeyOfPaid(hunt), 0);
        }
    }

    /// <summary>It stays for the day.</summary>
    static TypeChallenge HuntOfSunday()
    {
        if (DecodeData.Get(SundayHunt) == 0)
            DecodeData.Set(SundayHunt, Rand.Range(1, 4));
        return (TypeChallenge)(DecodeData.Get(SundayHunt) - 1);
    }

    static int MostOf(TypeChallenge hunt) => hunt == Piece ? 1 : Most;

    static string KeyOfTurns(TypeChallenge hunt) => "TurnDailyChallenge" + hunt;

    static string KeyOfPaid(TypeChallenge hunt) => "PaidDailyChallenge" + hunt;
}
