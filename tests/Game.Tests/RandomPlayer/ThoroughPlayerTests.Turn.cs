using System.Text.RegularExpressions;

namespace Torvane.Tests;

// He leaves a page open over midnight, at the end of a month.
public sealed partial class ThoroughPlayerTests
{
    /// <summary>What home pays as it opens, what is explained once, boards on which other people go on, an event that waits until home is free, and any tip or talent.</summary>
    [GeneratedRegex(@"/pill/|/badge|/Introduction/|/Boss/|/Endless/|/Drops/|Tournament|UIWatchNews|UISocialVote|UIClanInfor|UIFriendLeaderboard|PopupChatSocket|UIVideoCard/(panel|\w+\|ui/icons)/|Talents/.+/Wheel/panel/")]
    private static partial Regex Changing();

    [Theory, Trait("Category", "Long"), InlineData(15), InlineData(60), InlineData(160)]
    public void Pages_over_which_a_month_ends_look_as_if_they_were_opened_anew(int level)
    {
        Credit.Have(500_000);
        var (month, now) = (new DateTime(2027, 2, 1), new DateTime(2027, 1, 31, 23, 59, 0));
        Begin(level, now, hasFought: true);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - TestContent.Start).TotalSeconds);
        var compared = 0;
        // Each page has a month of its own, so that no clock goes back.
        for (var ways = new Queue<string[]>([[]]); ways.TryDequeue(out var way); month = month.AddMonths(1))
        {
            now = month.AddMinutes(-1);
            game.Run(3);
            while (way.Length < 2 && Open(way).Length > way.Length && Pressable().Find(IsNew) is { } thing)
                if (NameOf(thing) is var name && Press(thing) && !IsInBattle && pages.Add(Page))
                    ways.Enqueue([.. way, name]);
            var road = Open(way);
            now = month.AddMinutes(1);
            game.Run(3);
            Settle();
            if (road.Length <= way.Length || Page != road[^1].Page)
                continue;
            var old = Shown();
            var (anew, again) = (Open(way), Open(way));
            if (anew.Length != road.Length || again.Length != road.Length)
                continue;
            compared++;
            faults.AddRange(Stale([road[^1]], [old], [anew[^1]], [again[^1]]).Where(static stale => !Changing().IsMatch(stale.Page + stale.Part))
                .Select(stale => $"{month:yyyy-MM}: {stale.Page} still shows {stale.Part}"));
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
        Assert.True(compared >= 40, $"Only {compared} pages were compared.");
    }
}
