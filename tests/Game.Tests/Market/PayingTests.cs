/*
 * Buys everything with a price on each gallery page and compares the three purses with what was
 * shown. LearnBookkeeping first finds which stored entries change with any payment; a purchase
 * that changes only those has given nothing. Then each button gets a new game, where Pay taps it
 * twice quickly, agrees to questions and judges the outcome. Faults are gathered and reported
 * together at the end, so one run lists them all.
 */
using System.Globalization;
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>Whatever has a price on a page of the gallery, pressed by an impatient finger until it sells no more.</summary>
public sealed class PayingTests
{
    const int Presses = 3, Quick = 5; // frames between two taps

    /// <summary>By the sign beside the price. Credit is counted in hundredths.</summary>
    static readonly (string Sign, int Unit, Func<long> Owned)[] purses =
    [
        ("credit", 100, static () => InAppManager.Credit), ("crystal", 1, static () => DecodeData.Get(GAMESTATE.CRYSTAl)),
        ("gold", 1, static () => DecodeData.Get(GAMESTATE.GOLD)),
    ];

    readonly List<string> faults = [];

    /// <summary>What is stored with any payment: none of it is what was bought.</summary>
    HashSet<string> bookkeeping;
    int paid;

    /// <summary>
    /// Entries as pairs of key and value. Subtracting an earlier set leaves those that are new or
    /// have another value, which is how changes are found.
    /// </summary>
    static IEnumerable<(string Key, string Value)> Saved =>
        WKEncryptedData.encData.ints.Select(static entry => (entry.Key, $"{entry.Value}")).Concat(WKEncryptedData.encData.strings.Select(static entry => (entry.Key, entry.Value)));

    static BasePopup Top => PopupManager.Instance.Top;

    [Fact, Trait("Category", "Long")]
    public void Nothing_is_taken_without_giving_and_no_more_than_was_shown()
    {
        using (var game = Begin())
            bookkeeping = LearnBookkeeping(game);
        foreach (var page in Gallery.Pages.ToArray())
            for (int i = 0, count = 1; i < count; i++)
            {
                using var game = Begin();
                game.Load("Gallery");
                game.Step();
                Scenes.Find<Gallery>().Show(page);
                game.Run(1);
                count = Priced().Count;
                // The list is made anew for each press, because a purchase may redraw the page or
                // remove the button.
                for (var press = 0; press < Presses && Priced().ElementAtOrDefault(i) is { } thing && Pay(game, page, thing); press++)
                    paid++;
            }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
        // Keeps the test from passing when pages fail to open or prices are no longer recognised.
        Assert.True(paid > 500, $"Only {paid} purchases.");
    }

    static TestGame Begin()
    {
        var game = new TestGame();
        Web.Server = LocalWorld.Answer;
        Credit.Have(1_000_000_00);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.GOLD, 50_000_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 100_000);
        InAppManager.Visit();
        game.Run(0.5);
        return game;
    }

    /// <summary>
    /// Pays once from each purse, crystals, gold and credit, and returns the keys whose entries
    /// changed. This needs a game of its own, so that the purchases tested later start clean.
    /// </summary>
    static HashSet<string> LearnBookkeeping(TestGame game)
    {
        var before = Saved.ToHashSet();
        GoldInapp.TryPayCrystal(1, SpendCrystal.BuyChest, "", TransactionSource.Chest);
        GoldInapp.UpdateGold(-1, default(SpendGold));
        InAppManager.PurchaseProduct("crystal1", ShopPacks.FirstCrystals, IapStatus.BuyItem);
        game.Settle();
        DialogConfirm.Instance.YesButton.Click();
        game.Run(3);
        return [.. Saved.Except(before).Select(static entry => entry.Key)];
    }

    /// <summary>Says yes to what is asked, and takes what comes. False where nothing was taken.</summary>
    bool Pay(TestGame game, string page, Element thing)
    {
        var (name, scene, top, had, saved) = ($"{page}: {thing.Host.Path}", Scenes.Current, Top, Owned(), Saved.ToHashSet());
        // A button outside the visible part of a list can't be tapped until it is scrolled into
        // view.
        if (Pointer.PlaceOf(thing) == null && thing.InParents<ScrollView>() is { } scroll)
            scroll.Offset = scroll.OffsetOf((RectTransform)thing.Transform);
        game.Step(2);
        var shown = new long[purses.Length];
        // The second tap happens only if the button is still there, uncovered and on top. Its
        // price is added then: a button for 50 tapped twice may take 100, but if the first tap
        // opened a question, 50 remains the limit.
        for (var tap = 0; tap < 2 && thing.Alive() && Top == top && Pointer.PlaceOf(thing) is { } place; tap++)
        {
            shown = [.. shown.Zip(Prices(thing), static (sum, price) => sum + price)];
            Input.Press(place);
            game.Step(2);
            Input.Release();
            game.Step(Quick);
        }
        // Goes on until nothing has happened for a whole round. Each event sets calm back to 0,
        // which the loop raises to 1, so one more quiet round of 0.6 seconds must follow.
        for (var calm = 0; calm < 2; calm++, game.Run(0.6))
        {
            while (UIRewardAll.GoOn())
                calm = 0;
            if (Top is DialogGetVipPoint points)
                points.Hide();
            // A page that was on top from the start is not agreed to, even if it is such a dialog
            // itself.
            if (Top == top || Top is not (DialogConfirm or UIDialogBuyItem))
                continue;
            // The larger, not the sum, since a question repeats the price of the same purchase: 50
            // on the button and 50 in the dialog allow 50.
            shown = [.. shown.Zip(Prices(Top), Math.Max)];
            Top.InChildren<MainButton>()?.Click();
            calm = 0;
        }
        // Positive where a purse has shrunk. If none has, nothing was sold and the caller turns to
        // the next button.
        var taken = had.Zip(Owned(), static (before, after) => before - after).ToArray();
        if (taken.Max() <= 0)
            return false;
        var what = string.Join(", ", purses.Select((purse, i) => $"{taken[i]} {purse.Sign} (shown {shown[i]})"));
        if (taken.Zip(shown).Any(static purse => purse.First > purse.Second))
            faults.Add($"{name} takes too much: {what}");
        // A purchase that leads to another scene has given that, so only those that stay are
        // searched for changes beyond the bookkeeping.
        if (Scenes.Current == scene && Saved.Except(saved).All(entry => bookkeeping.Contains(entry.Key)))
            faults.Add($"{name} gives nothing: {what}");
        return true;
    }

    static long[] Owned() => [.. purses.Select(static purse => purse.Owned())];

    /// <summary>
    /// Priced buttons count even when scrolled out of sight, since Pay can bring them into view.
    /// </summary>
    static List<Element> Priced() => Scenes.FindAll<Element>().FindAll(static thing => thing is Button { Usable: true, Clicked: not null }
        && (Pointer.PlaceOf(thing) != null || thing.InParents<ScrollView>() != null) && Prices(thing).Max() > 0);

    /// <summary>What stands beside the sign of each purse.</summary>
    static long[] Prices(Component part)
    {
        var icons = part.Host.AllInChildren<Icon>();
        return [.. purses.Select(purse => icons.Where(icon => icon.Shows(purse.Sign)).Sum(icon => (long)(purse.Unit * Beside(icon))))];

        // Reads the first label among the siblings after the icon, and only its last word: "only
        // 1,200" gives 1200. No label, or a word that is no number, gives 0.
        static decimal Beside(Icon icon) =>
            icon.Transform.Parent.GetChildren().Skip(icon.Transform.SiblingIndex + 1).Select(static next => next.Host.Get<Label>()).FirstOrDefault(static label => label != null)
                is { } label && decimal.TryParse(label.Text.Split(' ')[^1], NumberStyles.Number, CultureInfo.InvariantCulture, out var price) ? price : 0;
    }
}
