using System.Globalization;
using System.Text.RegularExpressions;

namespace Torvane.Tests;

// What he has done shows on every page that lies open: on the one where he did it, and on those below.
public sealed partial class ThoroughPlayerTests
{
    const int Old = 30;
    const string Chosen = "chosen: ";

    [Theory, Trait("Category", "Long"), InlineData(15, "2027-04-17"), InlineData(60, "2027-02-24"), InlineData(160, "2027-01-11")]
    public void Pages_show_what_was_done_there_and_above_as_if_they_were_opened_anew(int level, string day)
    {
        Credit.Have(500_000);
        if (level > Old)
            RandomPlayer.OwnMuch();
        Begin(level, DateTime.Parse(day, CultureInfo.InvariantCulture).AddHours(12), hasFought: true);
        var (now, elapsed) = (MachineClock.UtcNow(), MachineClock.Elapsed());
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => elapsed); // other people would play on
        var ways = new Queue<string[]>([[]]);
        while (ways.TryDequeue(out var way))
            for (var road = Open(way); road.Length > way.Length && Pressable().Find(IsNew) is { } thing; road = Open(way))
            {
                var (name, stored) = (NameOf(thing), Stored());
                if (!Press(thing))
                    continue;
                if (Popups.Top switch { DialogConfirm question => question.YesButton, UIDialogBuyItem offer => offer.btnBuy, _ => null } is { } yes && Pressable().Contains(yes))
                    Press(yes);
                if (IsInBattle)
                    continue;
                if (way.Length < Deepest && pages.Add(Page))
                    ways.Enqueue([.. way, name]);
                if (Stored().SetEquals(stored))
                    continue;
                var old = GoBack(road);
                if (Stale(road, old, Open(way)).Any())
                    faults.AddRange(Stale(road, old, Open(way), Open(way)).Select(stale => $"{stale.Page} still shows {stale.Part} after {string.Join(" > ", [.. way, name])}"));
            }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>
    /// What stood on a page before, and still stands there, but not when it is opened anew. It tells nothing where other things are chosen then, or in places
    /// that change with each opening.
    /// </summary>
    static IEnumerable<(string Page, string Part)> Stale((string Page, HashSet<string> Look)[] road, HashSet<string>[] old, params (string Page, HashSet<string> Look)[][] anew)
    {
        for (var i = 0; i < road.Length; i++)
            if (old[i] != null && Array.TrueForAll(anew, other => other.Length > i && other[i].Page == road[i].Page && Choice(other[i].Look) == Choice(old[i])))
            {
                var changing = anew[0][i].Look.Except(anew[^1][i].Look).Concat(anew[^1][i].Look.Except(anew[0][i].Look)).Select(PlaceOf).ToHashSet();
                foreach (var part in road[i].Look.Intersect(old[i]))
                    if (!Array.Exists(anew, other => other[i].Look.Contains(part)) && !changing.Contains(PlaceOf(part)))
                        yield return (road[i].Page, part);
            }

        static string PlaceOf(string part) => part.Split('|')[0];

        static string Choice(HashSet<string> look) => string.Join(' ', look.Where(static part => part.StartsWith(Chosen, StringComparison.Ordinal)).Order());
    }

    /// <summary>Each page on a way, as it looks when it has just been opened. A way that has ended is shorter.</summary>
    (string Page, HashSet<string> Look)[] Open(string[] way)
    {
        List<(string, HashSet<string>)> road = [];
        Rand.Seed(1); // some pages choose by chance what they begin with
        for (var isThere = GoTo([]); isThere; isThere = road.Count <= way.Length && Pressable().Find(thing => NameOf(thing) == way[road.Count - 1]) is { } thing && Press(thing))
        {
            Settle();
            road.Add((Page, Shown()));
        }
        return [.. road];
    }

    /// <summary>What those pages show on the way back, once all that lay over them is gone.</summary>
    HashSet<string>[] GoBack((string Page, HashSet<string> Look)[] road)
    {
        const int MostSteps = 8;
        var shown = new HashSet<string>[road.Length];
        for (var step = 0; step < MostSteps && shown[0] == null; step++)
        {
            Settle();
            if (Array.FindLastIndex(road, static page => page.Page == Page) is >= 0 and var at)
                shown[at] = Shown();
            Input.PressKey(Key.Escape);
            game.Step(2);
            Input.ReleaseKey(Key.Escape);
        }
        return shown;
    }

    /// <summary>Prizes are taken, and what moves comes to rest.</summary>
    void Settle()
    {
        const int MostSeconds = 12;
        var last = Shown();
        for (var second = 0; second < MostSeconds; second++)
        {
            game.Run(1);
            if (GoldInapp.instanceExists)
                GoldInapp.Instance.HideAllNoti(); // they come and go by themselves
            var now = Shown();
            if (!UIRewardAll.GoOn() && now.SetEquals(last))
                break;
            last = now;
        }
    }

    /// <summary>Of the highest page: where it is, what stands there, how often, and what is chosen. Clocks run on, and signs follow them.</summary>
    static HashSet<string> Shown()
    {
        var parts = Popups.Top is { } top ? top.Host.AllInChildren<Element>() : Scenes.FindAll<Element>();
        var choice = parts.FindAll(static part => part is Tile or ItemCell or TabBar).Select(static (part, number) => part switch
        {
            Tile { Chosen: true } or ItemCell { Chosen: true } => $"{Chosen}{number}",
            TabBar bar => $"{Chosen}{number} {bar.Selected}",
            _ => null,
        });
        return [.. parts.Select(static part => part switch
        {
            _ when part is Badge || part.InParents<Badge>() != null => null,
            Label { Tint.A: > 0.1f } label => $"{part.Host.Path}|{Regex.Replace(label.Text ?? "", @"[0-9]+\s?[dhms]\b|[0-9]+:[0-9]+", "#")}",
            Image { Tint.A: > 0.1f, Picture: { } picture } => $"{part.Host.Path}|{picture.Path}",
            _ => null,
        }).Concat(choice).OfType<string>().GroupBy(static part => part).SelectMany(static same => same.Select(static (part, number) => $"{part} #{number + 1}"))];
    }

    static HashSet<(string, object)> Stored() =>
        [.. WKEncryptedData.encData.ints.Select(static pair => (pair.Key, (object)pair.Value)), .. WKEncryptedData.encData.strings.Select(static pair => (pair.Key, (object)pair.Value))];
}
