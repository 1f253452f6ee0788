/*
 * Writes down as text what rewards, store packs, summons and codes change in the player's data,
 * and has Kept compare the lines with the file of that name. Each test starts a game, grants one
 * thing after another and turns the difference before and after into a line. Packs and codes go
 * back to a saved state before a grant, so their lines don't depend on what came earlier. Reward
 * kinds and summons go on in the same game, so there the order of the grants is part of the
 * result.
 */
using System.Reflection;

namespace Torvane.Tests;

/// <summary>
/// What the player has of each kind of reward, the first time and when it comes again, what it is called and looks like, and where it is to be had. What counts each time has its
/// amount written there.
/// The file in Grants has a line for each. See <see cref="Kept"/>.
/// </summary>
public sealed class GrantTests
{
    /// <summary>
    /// Folder and the name in InlineData together pick the file to compare with.
    /// </summary>
    const string Folder = "Grants";
    const int One = 1, Some = 2500, Packs = 13, Tide = 67, Event = 106;
    /// <summary>
    /// For private static fields read by reflection. Their names are strings here, so renaming such
    /// a field breaks these tests when they run, not when they are built.
    /// </summary>
    const BindingFlags Hidden = BindingFlags.NonPublic | BindingFlags.Static;

    /// <summary>With any purchase.</summary>
    static readonly string[] counted = ["AniversaryPurchase", "DAILY_QUEST_PROGRESS8", "FIRST_BUY_INAPP", "FirstBuyInapp", "TimesPurchase", "USER_VALUE_IAP", "VIP_POINT", "LastNewDay", "loadAds"];

    [Theory, InlineData("kinds")]
    public void Each_kind_of_reward_brings_what_it_did(string file)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        ItemManager.LoadDataSprites();
        List<string> found = [];
        foreach (var kind in Enum.GetValues<TypeRewardAll>().Where(RewardAllManager.CanGrant))
        {
            Assert.Equal("", RewardLook.CountOf(kind, 0)); // unlocked, not counted
            // Ships are granted under another source than the other kinds, and the source is
            // passed on with the grant.
            var source = RewardName.Of(kind).Family == RewardFamily.Ship ? TransactionSource.NewbieEvent : TransactionSource.Event;
            if (BrisaEventManager.counted.Contains(kind))
                Give(); // the first one opens its board
            // A tuple is evaluated from left to right, so the first Give is told as the first time
            // and the second as the repeat.
            var (name, first, again) = (RewardText.Of(kind)?.Name, Give(), Give());
            // The same change twice means that the kind adds up. A thing that is unlocked changes
            // something else, or nothing, the second time.
            var isCounted = again == first;
            // Asked for counted kinds that changed something; for the others a large amount would
            // tell nothing new.
            var many = isCounted && first != "" ? Give(Some) : "";
            // Parts that can be foreseen are left out to keep the file short. If one brings "+1"
            // and 2500 bring "+2500", the large grant is not told; if a limit or a rule makes it
            // differ, "of many" shows it.
            found.Add($"{kind}, [{LookOf(kind)}] \"{(name == null ? "" : RewardText.Write(name))}\"{(isCounted ? $" {RewardLook.CountOf(kind, Some)}" : "")}: {first}{(isCounted || again == "" ? "" : $", then {again}")}{(many == "" || many == first.Replace("+1", $"+{Some}") ? "" : $", of many {many}")}"
                + (Source.Tell(kind) is { Length: > 0 } places ? $" · {places.Replace("\n", " / ")}" : ""));

            string Give(int amount = One) => Ledger.Of(() => RewardAllManager.UpdateRewardData(kind, amount, "1f", source, DetailSource.Event));
        }
        Kept.Check(Folder, file, found);
    }

    /// <summary>Its picture, and how precious it is.</summary>
    static string LookOf(TypeRewardAll kind) => RewardLook.Of(kind) is var look ? $"{look.Icon.Path[(look.Icon.Path.LastIndexOf('/') + 1)..]}{(look.Icon.Palette == null ? "" : " " + look.Icon.Palette)}, {look.Tier}" : "";

    /// <summary>The first time, again, as a sale, and when it was paid for in the event that runs. Where that is the same it is not told.</summary>
    [Theory, InlineData("packs")]
    public void Each_pack_of_the_store_brings_what_it_did(string file)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        ItemManager.LoadDataSprites();
        game.Load("Home");
        game.Run(2);
        DecodeData.Set(GAMESTATE.VIP_POINT, InAppManager.pointVipMax[^1]); // no level comes with it
        InAppManager.ReCalcVip();
        // The keys are read from the table itself, so a pack numbered 13 or higher is tried too,
        // though the range below ends at 12.
        var tables = ((System.Collections.IDictionary)typeof(PackTable).GetField("packs", Hidden).GetValue(null)).Keys.Cast<(IapStatus, int)>();
        (GAMESTATE.version, GAMESTATE.versionMiniEvent) = (Tide, Event);
        foreach (var counter in BrisaEventManager.counted)
            RewardAllManager.UpdateRewardData(counter, One, "1f", TransactionSource.Event, DetailSource.Event); // the first one opens its board
        // Taken after the boards are open and the VIP points are full, so that neither shows up as
        // something a pack has brought.
        var (save, orders) = (WKEncryptedData.GetDataString(), 0);
        List<string> found = [];
        var last = (default(IapStatus), "");
        // Union drops pairs that are in both lists, and the order by family and then pack puts
        // like packs next to each other, which the comparison with the last line needs.
        foreach (var (family, pack) in tables.Union(Enum.GetValues<IapStatus>().SelectMany(static family => Enumerable.Range(0, Packs).Select(pack => (family, pack)))).Order())
        {
            // An empty text means that the purchase failed or changed nothing; such a pair gets no
            // line.
            var first = Fulfil(isSale: false, isAgain: false);
            if (first == "" || family == IapStatus.BuyItem && pack < 2)
                continue;
            // The repeat has to come before the sale: it builds on what the first purchase left,
            // while the sale puts the save back.
            var (again, sale) = (Fulfil(isSale: false, isAgain: true), Fulfil(isSale: true, isAgain: false));
            var isOfEvent = $"{family}".Contains("Event") || family is IapStatus.BestSale or IapStatus.ConsumeEnergy;
            // Packs outside events are not bought again with an event number; the first result
            // stands for both, so nothing is added to their line.
            var (ofTide, ofEvent) = isOfEvent ? (Fulfil(isSale: false, isAgain: false, Tide), Fulfil(isSale: false, isAgain: false, Event)) : (first, first);
            var told = $"{first}{(again == first ? "" : $", then {(again == "" ? "nothing" : again)}")}{(sale == first ? "" : $", on sale {sale}")}"
                + (ofTide == first ? "" : $", in its tide {ofTide}") + (ofEvent == first ? "" : $", in its event {ofEvent}");
            // Packs in a row with the same family and text get one line, unless the table has an
            // entry for the pack. If packs 3, 4 and 5 have none and bring the same, only 3 is
            // written.
            if ((family, told) != last || PackTable.Of(family, pack).Length > 0) // some know no numbers
                found.Add($"{family} {pack}: {told}");
            last = (family, told);

            string Fulfil(bool isSale, bool isAgain, int extra = 0)
            {
                // A repeat keeps the state of the purchase before it; the other purchases start
                // from the save.
                if (!isAgain)
                    WKEncryptedData.SetDataString(save);
                (GAMESTATE.version, GAMESTATE.versionMiniEvent) = (Tide, Event); // home asks which ones run
                BrisaEventManager.StartEvent();
                // With the same seed before each purchase, a difference between two results comes
                // from the purchase and not from the dice.
                Rand.Seed(1);
                try
                {
                    return Deed.Change(() =>
                    {
                        // The order number goes up with each try, also a failed one, so no
                        // purchase has the id of an earlier one.
                        InAppManager.Fulfil(new() { id = $"{++orders}", product = "bosspack1", family = family, pack = pack, isSale = isSale, extra = extra });
                        // The step and the settling are inside the measured action, so what is
                        // granted a little later, or when popups close, counts too.
                        game.Step();
                        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
                        game.Settle();
                    }, counted);
                }
                catch (Exception none) when (none is IndexOutOfRangeException or ArgumentException or InvalidOperationException)
                {
                    return ""; // nobody sells this one
                }
            }
        }
        Kept.Check(Folder, file, found);
    }

    /// <summary>Until the player has all of it, and once more.</summary>
    [Theory, InlineData("summons")]
    public void Each_thing_that_is_summoned_brings_what_it_did(string file)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        ItemManager.LoadDataSprites();
        List<string> found = [];
        for (var prize = 0; prize <= 20; prize++)
        {
            var told = "";
            // Up to three times, but it stops when the text is the same as the last one. A result
            // that goes whole, piece, piece is therefore told as two entries.
            for (var (time, last) = (0, ""); time < 3; time++)
            {
                // Seeded for each try, so that a second result differs because of what the player
                // has by now, not by chance.
                Rand.Seed(1);
                Gacha.Summoned won = default;
                var change = Deed.Change(() => won = Gacha.GachaManager.Give(new(TransactionSource.Event, DetailSource.Gacha), prize));
                var now = $"{(won.IsWhole ? "" : "piece of ")}{won.Kind} {won.Amount}{(won.Held > 0 ? $", {won.Held} held" : "")}: {change}";
                if (now == last)
                    break;
                told += (told == "" ? "" : " · ") + (last = now);
            }
            found.Add($"{prize} {told}");
        }
        Kept.Check(Folder, file, found);
    }

    /// <summary>What the makers may send, by its name there: three of each, and crystals taken back.</summary>
    [Theory, InlineData("codes")]
    public void Each_thing_of_a_code_brings_what_it_did(string file)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        ItemManager.LoadDataSprites();
        // The ten crystals give the award of -3 something to take: 10 becomes 7.
        DecodeData.Set(GAMESTATE.LEVEL, 2);
        DecodeData.Set(GAMESTATE.CRYSTAl, 10);
        var save = WKEncryptedData.GetDataString();
        var names = ((System.Collections.IEnumerable)typeof(HandleAward).GetField("things", Hidden).GetValue(null)).Cast<(string Name, Action<Present, int>)>();
        // The doubled dollar sign makes double braces the place for a value and leaves single ones
        // as text, so a thing named gold becomes {"gold":3}. The three texts of an award carry
        // things, cards and skins, and the last award fills all of them at once.
        var awards = names.Select(static thing => (thing.Name, new Award(thing.Name, $$"""{"{{thing.Name}}":3}""", "", "")))
            .Append(("cryral, taken back", new("back", """{"cryral":-3}""", "", "")))
            .Concat(Enumerable.Range(1, 48).Select(static card => ($"card {card}", new Award("card", "", $$"""{"Data":[{{card}}]}""", ""))))
            .Concat(new[] { 3, 23, 95 }.Select(static skin => ($"skin {skin}", new Award("skin", "", "", $$"""{"Data":[{{skin}}]}"""))))
            .Append(("two of each", new("two", """{"gold":3,"piece":2}""", """{"Data":[2,5]}""", """{"Data":[3,23]}""")));
        Kept.Check(Folder, file, [.. awards.Select(award =>
        {
            // Put back before each award, so cards and skins are new to the player each time and a
            // line does not depend on its place in the list.
            WKEncryptedData.SetDataString(save);
            return $"{award.Item1}: {Ledger.Of(() => HandleAward.Take(award.Item2, "codes", "code"))}";
        })]);
    }
}
