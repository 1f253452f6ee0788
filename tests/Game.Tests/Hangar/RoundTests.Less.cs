/*
 * Presses a paid button again with other purses and writes down what differs. PressWithLess reads
 * the price off two Snapshots, tries a second purchase through PressAgain, then goes back to
 * before the purchase for one round with just enough and one round per currency with one too few.
 * The running game shares the save, so each round starts with GoBack, and the last GoBack leaves
 * the first purchase standing for the caller.
 */
using System.Text.RegularExpressions;
using Torvane.ZELPlugins;

namespace Torvane.Tests;

public sealed partial class RoundTests
{
    /// <summary>By what their keys begin with.</summary>
    static readonly string[] purses =
    [
        GAMESTATE.GOLD, GAMESTATE.CRYSTAl, GAMESTATE.PIECE, GAMESTATE.TICKET, GAMESTATE.OVERLOAD_BALL, GAMESTATE.EVOLVE_STONE, "BAGEITEM",
    ];

    /// <summary>
    /// Lives as long as the test object, which xUnit makes anew for each page, so a question is put
    /// once per page.
    /// </summary>
    readonly HashSet<string> asked = [];

    /// <summary>
    /// The same button, once for each way to pay: for who has just what it costs, which is enough, and for who has one less of it. What he meets then stands
    /// below the purchase.
    /// </summary>
    void PressWithLess(string page, string name, string bought, string rich, Snapshot before, Action choose, List<string> found)
    {
        var after = Snapshot.Take();
        var left = after.Numbers;
        // What has shrunk was paid: 5,000,000 before and 4,999,000 after is a price of 1000. A key
        // that is gone counts as 0, and keys that begin with none of the purses are no price.
        var prices = before.Numbers.Select(purse => (purse.Key, Price: purse.Value - left.GetValueOrDefault(purse.Key)))
            .Where(static cost => cost.Price > 0 && purses.Any(cost.Key.StartsWith)).ToArray();
        if (prices.Length == 0)
            return;
        PressAgain(name, bought, found);
        after.GoBack();
        // Figures are dropped from the keys, so stones of ship 3 and of ship 4 are one question.
        // The second purchase above is tried even if this was asked before.
        if (!asked.Add(name.Split(" · ")[0] + string.Concat(prices.SelectMany(static cost => cost.Key).Where(char.IsLetter))))
            return;
        // Here null stands for lacking nothing, so two currencies give three rounds.
        foreach (var lacked in prices.Select(static cost => cost.Key).Prepend(null))
        {
            before.GoBack();
            foreach (var (purse, price) in prices)
                Snapshot.Set(purse, purse == lacked ? price - 1 : price);
            Choose(page, choose);
            var (shown, top, button) = (Shown, PopupManager.Instance.Top, Buttons.Find(button => NameOf(button).Replace("shut ", "") == name));
            var change = button == null ? "it is shut" : Take(button);
            game.RunUntil(static () => Hangar.OrNull() is not { isUpgrade: true }, 1);
            // With the exact price the outcome must be the same as with riches; the other rounds
            // only record.
            if (lacked == null)
                Assert.Equal(bought, change);
            else
                found.Add($"        one less {Ledger.NameOf(lacked)}: {New(rich, shown)}: {change} → {(WaitScene.IsLeaving ? "leaves" : PopupManager.Instance.Top == top ? Change(shown, Shown) : New(shown, Shown))}");
            Return(page, top);
        }
        after.GoBack();
    }

    /// <summary>At once, as he who wants two of them.</summary>
    void PressAgain(string name, string bought, List<string> found)
    {
        var (shown, top) = (Shown, PopupManager.Instance.Top);
        if (Buttons.Find(button => NameOf(button) == name) is { } button && Take(button) is var change && change != bought)
            found.Add($"        again: {change}{(PopupManager.Instance.Top == top ? $" → {Change(shown, Shown)}" : "")}");
        game.RunUntil(static () => Hangar.OrNull() is not { isUpgrade: true }, 1);
    }

    /// <summary>That he has been here for minutes, too.</summary>
    [GeneratedRegex(@" ?\b(DAILY_QUEST_PROGRESS10|mileStoneWave|FlashSale\w*)[+-]\d+")]
    private static partial Regex OnceNoted();

    /// <summary>All that is saved at one moment.</summary>
    readonly record struct Snapshot(Dictionary<string, int> Ints, Dictionary<string, string> Texts)
    {
        /// <summary>Those of both kinds.</summary>
        public Dictionary<string, int> Numbers => Ints.Concat(Texts.Where(static text => IsNumber(text.Value))
            .Select(static text => KeyValuePair.Create(text.Key, DecodeData.DecodeValue(text.Value)))).ToDictionary();

        public static Snapshot Take()
        {
            WKEncryptedData.EndFrame();
            // Copies, so later writes to the save leave them alone.
            return new(new(WKEncryptedData.encData.ints), new(WKEncryptedData.encData.strings));
        }

        public static void Set(string key, int value)
        {
            if (WKEncryptedData.encData.ints.ContainsKey(key))
                WKEncryptedData.SetInt(key, value);
            else
                DecodeData.Set(key, value);
        }

        public void GoBack()
        {
            var now = Take();
            // Take has copied the save, so it can be written during the loop. A key that has come
            // since is set to 0, or to an empty text below, not removed.
            foreach (var (key, value) in now.Ints)
                if (Ints.GetValueOrDefault(key) is var before && before != value)
                    WKEncryptedData.SetInt(key, before);
            foreach (var (key, value) in now.Texts)
                if (Texts.GetValueOrDefault(key, "") is var before && before != value)
                    WKEncryptedData.SetString(key, before);
        }

        /// <summary>
        /// Encoded numbers are told by their signs alone: 101 is one, 10 is too short.
        /// </summary>
        static bool IsNumber(string text) => text.Length > 2 && text.All(static digit => digit is '0' or '1');
    }
}
