/*
 * Plays the game breadth first from the home screen and collects every complaint before it fails.
 * Begin has to run first, as it sets the clock, the servers and the player's stock before the game
 * loads. Explore takes ways from a queue, each a list of names pressed since home, walks them with
 * GoTo and hands each new thing to a press callback that judges what changed. The sets and
 * counters in the fields are shared by all pages of one test and decide what still counts as new.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Torvane.ZELPlugins;
using static Torvane.Localization.GameText;

namespace Torvane.Tests;

/// <summary>
/// Somebody who presses everything once, on all pages to which he finds from the home screen. Each button leads on, or says why it does not.
/// </summary>
public sealed partial class ThoroughPlayerTests : IDisposable
{
    /// <summary>
    /// On one page, things with the same path are tried up to InRows or Alike times, by kind. A way
    /// holds at most Deepest names, and a thing that could not be reached is given up after Tries
    /// attempts.
    /// </summary>
    const int Alike = 6, InRows = 25, Deepest = 5, Tries = 2;

    /// <summary>With a network and a world that answers, nobody should hear of these.</summary>
    static readonly string[] excuses = ["msg_check_internet", "msg_coming_soon", "res_stt01"];

    readonly TestGame game = new();
    readonly HashSet<string> pages = [];
    /// <summary>
    /// Keys of tries are page and name, those of alike are page and path, so rows of a list share
    /// one count in alike while their names may differ.
    /// </summary>
    readonly Dictionary<string, int> tries = [], alike = [];
    readonly List<string> faults = [];
    /// <summary>
    /// The last toast since the press under judgement; Hear fills it, and it is emptied before each
    /// press so that an old message excuses nothing.
    /// </summary>
    string told;

    static PopupManager Popups => PopupManager.Instance;

    /// <summary>What lies below the highest popup counts no more.</summary>
    static string Page => string.Join(' ', Scenes.Current, CardPage.Opened, Popups.popupStacks.FirstOrDefault(static popup => popup.Alive())?.GetType().Name,
        UIRewardAll.IsShowing(), Scenes.FindAll<FootBar>().LastOrDefault()?.Lit);

    public void Dispose() => game.Dispose();

    [Theory, Trait("Category", "Long")]
    [InlineData(12, "2027-01-11"), InlineData(20, "2027-04-17"), InlineData(60, "2027-02-24", true)]
    public void Each_button_leads_on_or_says_why_not(int level, string day, bool hasFought = false)
    {
        // Starting at noon keeps midnight twelve hours away on either side.
        Begin(level, DateTime.Parse(day, CultureInfo.InvariantCulture).AddHours(12), hasFought);
        Explore(thing =>
        {
            // All this is read before the press, which may change or remove the thing.
            var (page, name, seen, back) = (Page, NameOf(thing), Seen(), Scenes.Find<EventBackButton>());
            // Silence is no fault for a tile already chosen, for a small button, for anything that
            // is neither push button nor tile, or for a switch.
            var isDull = thing is Tile { Chosen: true } or not (PushButton and not SmallButton or Tile)
                || name.Contains("ui/switch", StringComparison.Ordinal);
            told = null;
            if (!Press(thing))
                return false;
            // The order matters: an excuse counts wherever it is heard. The same page with a popup
            // open but another back button was loaded anew, which is a circle. Only then is it
            // asked whether anything at all was said or has changed.
            if (excuses.Any(key => Text(key) == told))
                faults.Add($"{page}: {name} says: {told}");
            else if (Page == page && Popups.popupStacks.Count > 0 && Scenes.Find<EventBackButton>() != back)
                faults.Add($"{page}: {name} leads in a circle");
            else if (Page == page && told == null && !isDull && Seen().SetEquals(seen))
                faults.Add($"{page}: {name} does nothing");
            return true;
        });
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>Goes from page to page and presses each thing there once.</summary>
    /// <param name="press">False where something has come to lie over it.</param>
    /// <param name="arrived">On each new page, with the way to it; it may lead away.</param>
    void Explore(Func<Element, bool> press, Action<string[]> arrived = null)
    {
        // The first way is empty and means home itself; the queue lets shorter ways be walked
        // before longer ones.
        var ways = new Queue<string[]>([[]]);
        while (ways.TryDequeue(out var way))
        {
            if (arrived != null && GoTo(way))
                arrived(way);
            // The list is taken afresh after each press, since a press may add or remove things.
            // The way is walked again first because the callback may have led elsewhere.
            for (var isThere = GoTo(way); isThere && Pressable().Find(IsNew) is { } thing;)
            {
                var (page, name) = (Page, NameOf(thing));
                if (press(thing) && Page == page)
                    continue;
                // Adding to pages stands last, so that a battle or a page met at full depth is not
                // marked as known.
                if (Page != page && !IsInBattle && way.Length < Deepest && pages.Add(Page))
                    ways.Enqueue([.. way, name]);
                isThere = GoTo(way);
            }
        }
    }

    static bool IsInBattle => GameManager.hasInstance || Scenes.Current.StartsWith("Loading", StringComparison.Ordinal);

    void Begin(int level, DateTime day, bool hasFought)
    {
        (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero, () => day.AddSeconds(Time.Real),
            () => (day - TestContent.Start).TotalSeconds + Time.Real);
        (Web.Server, WebSocket.Server) = (LocalWorld.Answer, FriendLine.Take);
        Log.Written += Hear;
        DecodeData.Set(GAMESTATE.LEVEL, level);
        DecodeData.Set(GAMESTATE.GOLD, 50_000_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50_000);
        SyncDataUtil.SetNameUser("Me");
        WKEncryptedData.SetBool("ChangedName", true);
        WKEncryptedData.SetInt("PvP1Played", hasFought ? 1 : 0);
        game.Load("Start");
        game.Run(12); // it waits so long for a server's time
    }

    void Hear(LogLine line)
    {
        if (line.Text.StartsWith("Show Toast: ", StringComparison.Ordinal))
            told = line.Text["Show Toast: ".Length..];
    }

    /// <summary>From the home screen, by the names of what he pressed.</summary>
    bool GoTo(string[] way)
    {
        // A scene still being left gets up to five seconds before home is loaded over it.
        game.RunUntil(static () => !WaitScene.IsLeaving, 5);
        CardPage.Close();
        game.Load("Home");
        // Popups may follow one another, so two rounds in a row must end without one; a popup that
        // appears in between sets the count back to 0.
        for (var calm = 0; calm < 2; calm = Popups.popupStacks.Count == 0 && !UIRewardAll.IsShowing() ? calm + 1 : 0)
        {
            Popups.HideAllPopup(null);
            game.Run(0.4);
        }
        // Stops at the first name that is missing or covered, and then the whole way counts as not
        // walkable.
        return Array.TrueForAll(way, name => Pressable().Find(thing => NameOf(thing) == name) is { } thing && Press(thing));
    }

    bool Press(Element thing)
    {
        var key = Page + NameOf(thing);
        // Counted before it is known whether the press succeeds: a covered thing stands at 1 and
        // is tried once more, then at 2 and is left alone. A press that lands sets the limit at
        // once.
        tries[key] = tries.GetValueOrDefault(key) + 1;
        // No place means it is scrolled out of view; Pressable lets such things through only
        // inside a ScrollView, so there is one to move.
        if (Pointer.PlaceOf(thing) == null)
            thing.InParents<ScrollView>().Offset = thing.InParents<ScrollView>().OffsetOf((RectTransform)thing.Transform);
        game.Step();
        // The step lets the scrolling take effect, after which the thing may be gone or still have
        // no place.
        if (!thing.Alive() || Pointer.PlaceOf(thing) is not { } place)
            return false;
        tries[key] = Tries;
        Input.Press(place);
        game.Step(2);
        Input.Release();
        game.Run(0.8);
        game.RunUntil(static () => !WaitScene.IsLeaving && !UIWating.hasInstance, 3);
        return true;
    }

    /// <summary>Of long lists he tries a few.</summary>
    bool IsNew(Element thing)
    {
        // Accepting a thing also counts it, so this may be asked only by who means to press. In a
        // popup, things other than push buttons and shop cards stop at 6 per path, all else at 25.
        var place = Page + thing.Host.Path;
        var most = thing is PushButton or ShopCard || Popups.popupStacks.Count == 0 ? InRows : Alike;
        if (tries.GetValueOrDefault(Page + NameOf(thing)) >= Tries || alike.GetValueOrDefault(place) >= most)
            return false;
        alike[place] = alike.GetValueOrDefault(place) + 1;
        return true;
    }

    static List<Element> Pressable() => Scenes.FindAll<Element>().FindAll(static thing =>
        thing is IClick and not (Button { Usable: false } or Button { Clicked: null } or PressArea { Clicked: null })
        && (Pointer.PlaceOf(thing) != null || thing.InParents<ScrollView>() != null));

    /// <summary>Numbers change while he looks.</summary>
    static string NameOf(Element thing)
    {
        // A small button is named by the labels around it, in its parent. Digits become one sign,
        // so "Buy 250" and "Buy 300" are both "Buy #" and the thing is found again after a price
        // has changed.
        var words = (thing is SmallButton ? thing.Transform.Parent.Host : thing.Host).AllInChildren<Label>().Take(4).Select(static label => label.Text);
        var pictures = thing.Host.AllInChildren<Image>().Take(3).Select(static image => image.Picture?.Path);
        return Regex.Replace($"{thing.Host.Path} {string.Join('|', words)} {string.Join('|', pictures)}", "[0-9]+", "#");
    }

    /// <summary>
    /// Running clocks such as "12s" or "04:59" are masked, or else time alone would look like an
    /// effect; other numbers stay, so a changed sum of gold counts. Tints are included because a
    /// press may only recolour.
    /// </summary>
    static HashSet<string> Seen() => [.. Scenes.FindAll<Element>().Select(static part => part switch
    {
        Label label => $"{part.Host.Path} {Regex.Replace(label.Text ?? "", @"[0-9]+\s?[dhms]\b|[0-9]+:[0-9]+", "#")} {label.Tint}",
        Image image => $"{part.Host.Path} {image.Picture?.Path} {image.Tint}",
        _ => "",
    })];
}
