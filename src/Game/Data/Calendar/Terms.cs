using System.Globalization;
using System.Text.Json;
using static Torvane.WKEncryptedData;

namespace Torvane;

/// <summary>
/// Days, weeks or missions that follow each other, each with numbers of its own: all those that its first step writes. They are put aside with it, and a clock
/// that was wrong finds them there again. So it takes nothing that was reached, and whatever was claimed is claimed.
/// </summary>
/// <param name="name">Where the store keeps them.</param>
sealed class Terms(string name)
{
    const int Most = 12, MostKeys = 1000;

    sealed class Book
    {
        public HashSet<string> keys = [];
        public List<Term> past = [];
    }

    /// <summary>What was zero is left out, and what was not there is null.</summary>
    sealed class Term
    {
        public DateOnly begin;
        public Dictionary<string, string> numbers = [];
    }

    static readonly string zero = DecodeData.EncodeValue(0);

    string Key => "Terms" + name;

    /// <summary>Leaves one and begins another.</summary>
    /// <param name="from">When the one began, as <paramref name="to"/> for the other.</param>
    /// <param name="step">Whatever number it writes belongs to a term, so it must not touch what the player owns, or what counts on.</param>
    public void Begin(DateOnly from, DateOnly to, Action step)
    {
        var before = new Dictionary<string, string>();
        Do(step, key => before.TryAdd(key, Read(key)));
        var book = Open();
        if (book.keys.Count > MostKeys)
            book.keys.Clear();
        book.keys.UnionWith(before.Keys.Where(key => IsPlain(key) || IsNumber(before[key]) && IsNumber(Read(key))));
        Put(book, from, key => before.TryGetValue(key, out var number) ? number : Read(key));
        Take(book, to);
        Save(book);
    }

    /// <summary>Goes back to one that the player has been in, however he left it. False where he has not.</summary>
    public bool Return(DateOnly from, DateOnly to)
    {
        var book = Open();
        if (Take(book, to) is not { } known)
            return false;
        Put(book, from, Read);
        foreach (var key in book.keys)
            Write(key, known.numbers.TryGetValue(key, out var number) ? number : IsPlain(key) ? "0" : zero);
        Save(book);
        return true;
    }

    /// <summary>The player has been in one that began earlier.</summary>
    public bool HasBefore(DateOnly day) => Open().past.Exists(term => term.begin < day);

    /// <summary>
    /// For those that last as long from whenever they begin: when one is over, or has not begun yet, one that was left while it ran goes on, or else another
    /// begins.
    /// </summary>
    /// <param name="end">The key of the moment at which it is over; the step writes it.</param>
    public void Renew(string end, TimeSpan length, DateTime now, Action step)
    {
        var (from, left) = (BeginOf(end, length), ItemManager.ReadTimestamp(end, now) - now);
        var running = Open().past.Where(term => TimeFromToGoogle.Parse(term.numbers.GetValueOrDefault(end), now) is var over && over > now && over <= now + length)
            .MaxBy(static term => term.begin);
        if (running != null)
            Return(from, running.begin);
        else if (left <= length || left > length * 2) // else it has only just begun, and the clock was put back: it goes on
            Begin(from, DateOnly.FromDateTime(now), step);
    }

    public static DateOnly BeginOf(string end, TimeSpan length) =>
        ItemManager.ReadTimestamp(end, default) is var over && over > DateTime.MinValue + length ? DateOnly.FromDateTime(over - length) : DateOnly.MinValue;

    /// <summary>What a step has done besides, and belongs to no term.</summary>
    public static void Apart(Action deed) => Do(deed, null);

    static void Do(Action deed, Action<string> listener)
    {
        var outer = changing;
        changing = listener;
        try
        {
            deed();
        }
        finally
        {
            changing = outer;
        }
    }

    Book Open() => Stored.Read<Book>(Key) ?? new();

    void Save(Book book) => SetString(Key, JsonSerializer.Serialize(book, WKExtensionMethods.WithFields));

    static Term Take(Book book, DateOnly begin)
    {
        var known = book.past.Find(term => term.begin == begin);
        book.past.Remove(known);
        return known;
    }

    static void Put(Book book, DateOnly begin, Func<string, string> read)
    {
        Take(book, begin);
        if (begin == DateOnly.MinValue) // there was none yet
            return;
        var term = new Term { begin = begin };
        foreach (var key in book.keys)
            if (read(key) is var number && (number == null || !IsZero(number)))
                term.numbers[key] = number;
        book.past.Add(term);
        // Those to come may stay for long; the last ones are what a clock goes back to.
        if (book.past.Count > Most)
            book.past.Remove(book.past.SkipLast(Most / 2).MinBy(static term => term.begin));
    }

    static bool IsZero(string number) => number is "" or "0" || number == zero;

    /// <summary>Moments are some, too. Lists and records are not: a purse may be among them.</summary>
    static bool IsNumber(string text) => text == null || text.All(char.IsAsciiDigit);

    /// <summary>The others are written as <see cref="DecodeData"/> does.</summary>
    static bool IsPlain(string key) => key[0] is Whole or Fraction;

    static string Read(string key) => key[0] switch
    {
        Whole => encData.ints.TryGetValue(key[1..], out var number) ? number.ToString(CultureInfo.InvariantCulture) : null,
        Fraction => encData.floats.TryGetValue(key[1..], out var number) ? number.ToString(CultureInfo.InvariantCulture) : null,
        _ => encData.strings.GetValueOrDefault(key),
    };

    static void Write(string key, string number)
    {
        if (key[0] == Whole)
            Set(encData.ints, key[1..], number, static text => int.Parse(text, CultureInfo.InvariantCulture));
        else if (key[0] == Fraction)
            Set(encData.floats, key[1..], number, static text => float.Parse(text, CultureInfo.InvariantCulture));
        else
            Set(encData.strings, key, number, static text => text);
    }

    static void Set<T>(Dictionary<string, T> table, string key, string number, Func<string, T> parse)
    {
        if (number == null)
            table.Remove(key);
        else
            table[key] = parse(number);
    }
}
