/*
 * Turns each name that Kept lists, such as a place and a player joined by a comma, into a test
 * that writes down what the buttons of that place do. The player sets up the save, the place gives
 * a list of pages to open, and Press goes through the buttons of each page while Do carries out
 * one press and puts its effects into words. The lines gathered on the way are compared by
 * Kept.Check at the end. Time is a static counter that only the tests move, and it is shared with
 * two static flags, so the test sets these three before it opens anything.
 */
using System.Text.RegularExpressions;
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// A customer presses all that the shop and its offers have, one after the other. What has a price in gold, crystals or shards he presses with one too few of them
/// first, and then with just enough. The files in Customers, named after where and who he is, tell what he reads, pays and gets, what the page says then, and on
/// the next day. See <see cref="Kept"/>; an empty file sends another player there.
/// </summary>
public sealed partial class CustomerTests
{
    const string Folder = "Customers";
    /// <summary>
    /// What Do returns when nothing was said and nothing changed. It has to match the way Do joins
    /// the two halves, or presses without effect would no longer be noticed.
    /// </summary>
    const string Nothing = " → ";
    /// <summary>
    /// Limits for each page: Most ends the presses after 60, Cells lets only four item cells be
    /// tried, and Told keeps ten new texts of a change. Wide is the least width of a button that
    /// counts as covering the page.
    /// </summary>
    const int Cells = 4, Told = 10, Most = 60, Credits = 9_999_900, Plenty = 1_000_000, Day = 86_400, Wide = 1400;

    /// <summary>With any purchase, and on any question.</summary>
    static readonly string[] counted = ["AniversaryPurchase", "DAILY_QUEST_PROGRESS8", "FIRST_BUY_INAPP", "TimesPurchase", "USER_VALUE_IAP", "DontWatchFree", "PastWorldBosses", "typeBossWorld", "PassSettled", "CountShowSub"],
        asked = ["NO", "YES", "Buy this? You will have  credit left.", "Do you want to buy this?"];

    /// <summary>
    /// The keys are the words that Price finds in a price tag, the values are where the amount is
    /// saved. A currency missing here is pressed like a button without a price.
    /// </summary>
    static readonly Dictionary<string, string> purses = new() { ["gold"] = GAMESTATE.GOLD, ["crystal"] = GAMESTATE.CRYSTAl, ["shard"] = GAMESTATE.CHRONO_SHARD };

    /// <summary>
    /// The game's clocks read this number, so adding to it is the one way in which time passes
    /// here; frames alone do not move them.
    /// </summary>
    static int passed; // seconds since he has come
    static bool onlyCredit; // he tries nothing else
    static bool isContrary; // he tries first what lies last: other ways to pay cost what they did, and lead on as they did

    static TypeChest[] Chests => [TypeChest.NormalChest, TypeChest.EpicChest, TypeChest.MythicalChest, TypeChest.MilitaryChest];

    /// <summary>
    /// By place, the pages in the order in which he opens them. They share one save and one clock,
    /// so what is bought or waited for on one still counts on the next. An entry without a name
    /// only prepares something, such as letting a month go by, and is not read.
    /// </summary>
    static readonly Dictionary<string, (string Name, Action Open)[]> visits = new()
    {
        ["Shop"] = [("Crystals", static () => DialogInapp.Show(3, true, null, 1)), ("Items", DialogInapp.ShowItems), ("Packs", DialogInapp.ShowPacks)],
        ["Torvane shop"] = Each(0, 2, "Tab", static tab =>
        {
            UITorvaneShop.Show();
            UITorvaneShop.Instance.ClickTab(tab);
        }),
        ["Sales"] = [.. Each(1, 38, "Sale", static pack => Sell(pack, isOfDay: true)), .. Each(1, 38, "Offer", static pack => Sell(pack, isOfDay: false))],
        ["Best sale"] = Each(1, 16, "Pack", static pack =>
        {
            // The sale starts over and today's purchase is forgotten before each pack, so that
            // buying one does not close the next.
            BestSale.Follow(1, 0, ItemManager.Now.AddDays(4.9));
            ItemManager.SetBestSaleBuyedToday(0);
            UIBestSale.Show(pack, null);
        }),
        ["Flash sales"] =
        [
            ("Gold", static () => FlashSaleManager.ShowGoldFlashSale(1000, true)), ("Much gold", static () => FlashSaleManager.ShowGoldFlashSale(200_000, true)),
            ("Crystals", static () => FlashSaleManager.ShowCrystalFlashSale(5, true)), ("Many crystals", static () => FlashSaleManager.ShowCrystalFlashSale(50, true)),
            ("Pieces", static () => FlashSaleManager.ShowPieceFlashSale(true)),
            .. Each(1, 11, "Stones", static ship => FlashSaleManager.ShowStoneFlashSale(ship, true)),
            .. Each(1, 3, "Skin", static skin =>
            {
                // The method below takes no skin, so the one to be offered has to be set first.
                FlashSaleManager.currentSkinFlash = skin;
                FlashSaleManager.ShowSkinFlashSale(true);
            }),
        ],
        ["Boss packs"] = Each(1, 10, "Pack", static pack => DialogBossPack.Show(pack, null, null)),
        ["Days and months"] =
        [
            ("Ship for rent", static () =>
            {
                // The page takes no arguments, so there has to be an offer before it opens.
                Rentmanager.offer = new() { index = 9, _price1 = 5, _price2 = 25 };
                UIRentGun.Show();
            }),
            .. Each(1, 4, "Subscription", static kind => UiSubscription.Show((SubscriptionState)kind, null)),
            ("Monthly packs", static () => UIMonthlySubscription.Show(null)), ("Sale of the month", UIMonthlySale.Show), ("Duels", UIBuyPVPSale.Show),
            ("Piggy bank", static () =>
            {
                // The bank is filled from the experience set here, so this comes before Fill, and
                // both come before the page.
                ItemManager.SetPiggyEXPEarned(3000);
                PiggyBank.Fill();
                UIPiggyBank.Show();
            }),
            ("Thanks", static () =>
            {
                WKEncryptedData.SetInt("ShowGrateful", 0);
                UIGrateful.Show();
                WKEncryptedData.SetInt("SaveVipPoint", 0);
            }),
            ("Energy", static () => PopupBonusEnergy.Show()), ("Videos", UIVideoRecord.Show),
            ("", static () => passed += 31 * Day),
            ("Subscriptions, a month later", static () => UiSubscription.Show(SubscriptionState.GoldenSubscription, null)),
            ("Monthly packs, a month later", static () => UIMonthlySubscription.Show(null)),
        ],
        ["Purses"] =
        [
            .. Each(1, 3, "Purse", static purse => Enter(static () => { }, purse)), .. Each(1, 2, "Purse of the chrono shop", static purse => Enter(UIShopChrono.Show, purse)),
            .. Each(1, 2, "Purse of the shop", static purse => Enter(DialogInapp.ShowItems, purse)), .. Each(1, 3, "Purse of the wheels", static purse => Enter(SpinController.Show, purse)),
        ],
        ["Chests"] = [.. Chests.Select(static chest => (ChestPicture.NameOf(chest), (Action)(() => UIChestController.Show(chest))))],
        ["Chrono"] =
        [
            ("Gear", UIChronoShop.Show), ("Today", UIShopChrono.Show), ("Pieces", UIChronoStack.Show),
            .. Each(0, 4, "Fragments", static rare =>
            {
                ItemManager.SetPartChrono(ChronoManager.FragmentOf(rare), 7);
                UIChronoTransfer.Show(Array.FindLast(ChronoNormalShopConfig.instance.listPastItems, item => item.rare == rare));
            }),
        ],
        ["Not enough"] =
        [
            ("Crystals for a video", UIDialogBuyItem.ShowCrystalAds), ("Gold for a video", UIDialogBuyItem.ShowGoldAds),
            ("Crystals", static () => UIDialogBuyItem.ShowNotEnoughCrystal(Plenty + 30)), ("Gold", static () => UIDialogBuyItem.CallShowGoldEnough(Plenty + 5000)),
            ("Pieces", static () => UIDialogBuyItem.ShowNotEnoughPieces(5)),
        ],
        ["Pieces"] = [("My pieces", UIStackMatrix.Show), ("Rewards", UIListMatrixEvent.Show)],
        ["Wheels"] = [("Wheels", SpinController.Show), ("Matrix", MatrixController.Show)],
        ["Luck"] =
        [
            ("The event's wheel", static () =>
            {
                (ItemManager.isSpinEvent, ItemManager.timeSpinEvent, ItemManager.spinEventSeason) = (true, 5 * Day, 3);
                ItemManager.SetFirstSpinDetail(1);
                ItemManager.SetNumSpinEvent(2);
                SpinController.Show();
                SpinController.OpenEvent();
            }),
            ("Its quests", UISpinEventDetail.Show), ("A piece after a battle", static () => UIBuyMatrix.Show(null)),
            ("Summoned", static () =>
            {
                // The four things are really given, and the page then shows what Give returned.
                var present = new Present(TransactionSource.Event, DetailSource.Gacha);
                Gacha.UI.UIGachaResult.Show([.. new[] { 1, 12, 16, 20 }.Select(id => Gacha.GachaManager.Give(present, id))]);
            }),
        ],
    };

    /// <summary>
    /// Each sets up the save for one kind of customer. Pauper, hermit and contrary have the save of
    /// a newcomer or a veteran; what sets them apart is the credit, the network and the order of
    /// presses, which the test chooses by their names. The lambdas look others up only when they
    /// are called, when the dictionary is complete.
    /// </summary>
    static readonly Dictionary<string, Action> players = new()
    {
        ["newcomer"] = static () =>
        {
            DecodeData.Set(GAMESTATE.LEVEL, 9);
            WKEncryptedData.SetInt("DayTotalPlay", 2);
        },
        ["veteran"] = static () =>
        {
            DecodeData.Set(GAMESTATE.LEVEL, 120);
            DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);
            DecodeData.Set(GAMESTATE.VIP_POINT, 6100);
            // The VIP level follows from the points, so it is worked out again after they are set.
            InAppManager.ReCalcVip();
            WKEncryptedData.SetInt("DayTotalPlay", 30);
            for (var ship = 1; ship <= 5; ship++)
                DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        },
        ["pauper"] = static () => players["newcomer"](),
        ["hermit"] = static () => players["newcomer"](), ["contrary"] = static () => players["veteran"](),
        ["collector"] = static () => // he lacks one piece of everything
        {
            players["veteran"]();
            // Needed less one, so a single piece that he buys or wins completes the item. Rank C
            // is left out.
            foreach (var rank in Enum.GetValues<MatrixRank>().Where(static rank => rank != MatrixRank.RANK_C))
                foreach (var item in MatrixPieces.Pool(rank, isAny: true))
                    ItemManager.SetValueItem((int)rank, item, MatrixPieces.Needed(rank, item) - 1);
            // The last limit is the highest count asked for here, and he stays one below it. Items
            // without limits are skipped, as they have no last one.
            foreach (var item in ChronoNormalShopConfig.instance.listPastItems.Where(static item => item.limitCount.Length > 0))
                ItemManager.SetPartChrono(item.typeReward, item.limitCount[^1] - 1);
        },
        ["owner"] = static () =>
        {
            ShopPages.OwnAll();
            WKEncryptedData.SetInt("DayTotalPlay", 400);
        },
    };

    /// <summary>
    /// The names that Kept finds in the folder are the cases, so a new name there adds a test
    /// without any code.
    /// </summary>
    public static TheoryData<string> Visits => [.. Kept.Names(Folder)];

    /// <summary>What can be bought, turned or opened there; not what only explains a thing.</summary>
    static List<Button> Buttons => Scenes.FindAll<Button>().FindAll(static button => button.Host.Active && button.Interactable && button.Clicked != null
        && button is not (IconButton or CloseButton or VipBar) && button.InParents<CurrencyPill>() == null && button.InParents<BasePopup>() == PopupManager.Instance.Top && button.InParents<FootBar>() == null
        && button.Host.Get<Tip>() is not { ask: not null } && !Leads().IsMatch(PageText.Of(button)));

    [Theory, MemberData(nameof(Visits))]
    public void All_that_is_for_sale_costs_brings_and_shows_what_it_did(string visit)
    {
        using var game = new TestGame();
        // Static, so it still holds the days of the test before. It must be 0 before the clocks
        // below begin to read it.
        passed = 0;
        GalleryGuide.StandStill();
        var start = new DateTime(2027, 1, 9, 12, 0, 0, DateTimeKind.Utc); // in the week of the month's sale
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => start.AddSeconds(passed), static () => passed);
        // "Shop, newcomer" gives the place Shop and the player newcomer. A name of any other shape
        // gives two nulls, and the lookup of the player then throws.
        var (place, player) = visit.Split(", ") is [var at, var who] ? (at, who) : default;
        (onlyCredit, isContrary) = (player is "pauper" or "hermit", player == "contrary");
        Credit.Have(player == "pauper" ? 100 : Credits);
        players[player]();
        // After the player is set up, so that purses are full whoever he is, and prices in gold,
        // crystals or shards stop nobody but by design.
        Fill();
        ItemManager.CountOffer(); // none comes up by itself
        _ = Calendar.Instance;
        game.Run(12); // it waits so long for a server's time
        GoHome(game);
        // Only now, when the start and home have had their server. The flag is static, so for the
        // other players this also sets it back.
        Web.Cut = player == "hermit"; // he has lost the network
        List<string> found = [];
        foreach (var (name, open) in visits[place])
        {
            game.CloseAll();
            // A button of the page before may have led to another scene, from which these pages
            // are not opened.
            if (!HomeController.instanceExists || WaitScene.IsLeaving)
                GoHome(game);
            open();
            if (name == "")
            {
                game.Run(2);
                continue;
            }
            game.Run(1.1);
            if (PopupManager.Instance.Top == null) // nothing is offered to him
                continue;
            // Kept as the measure for the next day, whose line tells only what is new compared
            // with this first look.
            var fresh = Read();
            found.Add($"{name}: {(place == "Purses" ? string.Join(" · ", fresh.Split(" · ").Take(Told)) : fresh)}");
            // The type and not the instance, since the page may have been closed and opened again
            // by the next day.
            var page = PopupManager.Instance.Top.GetType();
            // For purses only the page they lead to is of interest, so nothing is pressed there.
            // Where fewer than two buttons were tried, the day is not worth a look, and it does
            // not pass either.
            if (place == "Purses" || Press(game, found) < 2)
                continue;
            // The days add up within a visit: after two pages that were looked at again, the third
            // opens two days after the start.
            passed += Day;
            game.Run(2.2);
            // A page of the same type still on top tells all that is new, without the limit of
            // ten; otherwise it counts as closed.
            found.Add($"    the next day: {(PopupManager.Instance.Top?.GetType() == page ? Difference(fresh, int.MaxValue) : "closes")}");
            game.CloseAll();
            game.Run(1.5); // what the day brings
        }
        Kept.Check(Folder, visit, found);
    }

    static void GoHome(TestGame game)
    {
        game.Load("Home");
        game.Run(2);
        game.CloseAll();
    }

    /// <returns>How many things there were.</returns>
    static int Press(TestGame game, List<string> found)
    {
        var (page, cells) = (PopupManager.Instance.Top, 0);
        // Buttons are known by their names, as the page may build them anew after a press. The
        // second set holds what was there at first, so that later ones can be told from them.
        HashSet<string> pressed = [], first = [.. Buttons.Select(NameOf)];
        // Ends when another page lies on top or this one has gone, so a button that leads away is
        // the last one tried.
        for (var times = 0; times < Most && PopupManager.Instance.Top == page && page != null; times++)
        {
            // First what is new, last what leads to another leaf of the page.
            var buttons = isContrary ? Enumerable.Reverse(Buttons) : Buttons;
            // Leaves out what has been pressed, a fifth item cell, and, for players with credit
            // alone, prices in other currencies. Of the rest, a button that has appeared since the
            // start ranks 0, one from the start 1 and one in a tab bar 2. MinBy takes the first of
            // the lowest rank, so reversing the list makes the contrary player begin at the end;
            // with nothing left it gives null and the loop stops.
            if (buttons.Where(button => !pressed.Contains(NameOf(button)) && (button is not ItemCell || cells < Cells) && !(onlyCredit && Price().IsMatch(TextOf(button))))
                .MinBy(button => button.InParents<TabBar>() != null ? 2 : first.Contains(NameOf(button)) ? 1 : 0) is not { } button)
                break;
            var (name, words) = (NameOf(button), TextOf(button));
            pressed.Add(name);
            cells += button is ItemCell ? 1 : 0;
            // A tag that ends in "[gold] 1,500" gives the gold purse and a cost of 1500, so he
            // tries with 1499 and then with 1500. The three pages named here show such tags too,
            // but their buttons are pressed just once in the ordinary way.
            if (page is not (UIDialogBuyItem or UIGrateful or UIVideoRecord) && Price().Match(words) is { Success: true } price && purses.TryGetValue(price.Groups[1].Value, out var purse))
            {
                var cost = int.Parse(price.Groups[2].Value.Replace(",", ""), System.Globalization.CultureInfo.InvariantCulture);
                DecodeData.Set(purse, cost - 1);
                // Told apart as short, so that Do turns down the offer to buy what is missing. To
                // accept it would fill the purse and hide the refusal.
                Tell(", one short", Do(game, page, button, isShort: true));
                DecodeData.Set(purse, cost);
                // The refused press may have rebuilt the page, so the button is looked up again.
                // If it or the page has gone, there is nothing more to try with it.
                if (Find(name) is not { } same)
                    continue;
                button = same;
            }
            var (change, now) = Do(game, page, button);
            Tell("", (change, now));
            // Full purses again, so that the second press and the next buttons do not fail for
            // want of what this one cost.
            Fill();
            // A press that did nothing is not repeated, and one whose button has gone cannot be.
            if (change == Nothing || Find(name) is not { } again)
                continue;
            // Read again, because the price or the count on the button may differ the second time.
            words = TextOf(again);
            var (second, then) = Do(game, page, again);
            // If the second press did just what the first did, no line is added. So a button
            // without a line for "again" either repeated itself, did nothing at first, or was
            // gone.
            if (second == Nothing)
                found.Add($"    {words}, again: nothing");
            else if (second != change)
                Tell(", again", (second, then));
            Fill();

            void Tell(string when, (string Change, string Now) done) => found.Add($"    {words}{when}: {done.Change}{(done.Now == "" ? "" : " → ")}{done.Now}");
        }
        return pressed.Count;

        // Null as soon as another page is on top, even if a button of that name still exists
        // beneath.
        Button Find(string name) => PopupManager.Instance.Top == page ? Buttons.Find(button => NameOf(button) == name) : null;
    }

    /// <summary>What he is asked or told, what he pays and gets, and what the page says then.</summary>
    static (string Change, string Now) Do(TestGame game, BasePopup page, Button button, bool isShort = false)
    {
        // A press goes to a point on the screen, so a button further down its list has to be
        // scrolled into view, and the step lets the page follow.
        if (button.InParents<ScrollView>() is { } list)
            list.Offset = list.OffsetOf(button.Rect);
        game.Step();
        // Read before the press, as the measure for what is said and shown after it. A price in
        // shards is noted now, since the button may be gone when the wait depends on it.
        var (before, said, isAsked) = (Read(), "", PageText.Of(button).Contains("[shard]"));
        ToastManager.Instance.isShowing = false;
        List<ItemRewardAll> shown = [];
        // The same seed before each press, so that a prize does not depend on what was pressed
        // earlier, and the first and second press can be compared.
        Rand.Seed(1);
        // Deed.Change compares the save around this block, so questions, videos and rewards must
        // be dealt with inside it for their effects to count.
        var change = Deed.Change(() =>
        {
            game.Press(button);
            // Taken right after the press, before any dialog is answered. The purses are cut out
            // because they are still counting at this moment.
            said = page.Alive() ? Wallet().Replace(Difference(before), "") : "";
            // While the page itself is on top, the credit at its end is no answer to the press. If
            // something else has come up, it stays in the text.
            if (PopupManager.Instance.Top == page)
                said = Owned().Replace(said, "");
            // Agrees to at most one question, the first that is open. The dialog for what is
            // missing is accepted only with a full price, and on its own page none of these may
            // take the press a second time.
            if (DialogConfirm.hasInstance && DialogConfirm.Instance.YesButton.Host.Active)
                game.Press(DialogConfirm.Instance.YesButton);
            else if (DialogConfirmAds.hasInstance && page is not DialogConfirmAds)
                game.Press(DialogConfirmAds.Instance.OkButton);
            else if (UIDialogBuyItem.hasInstance && page is not UIDialogBuyItem && !isShort)
                game.Press(UIDialogBuyItem.Instance.btnBuy);
            if (UIVideoCard.hasInstance)
                game.Watch();
            game.Run(isAsked ? 1.5 : 0.2); // the service must agree to it
            // At most 40 rounds of 0.6 seconds, so a page that never comes to rest ends after 24
            // seconds instead of hanging.
            for (var tries = 0; tries < 40 && !WaitScene.IsLeaving; tries++)
            {
                game.Run(0.6); // until the wallet has counted, and whatever comes next is there
                if (!IsCovered && (page.Alive() ? PopupManager.IsFree(page) : PopupManager.IsScreenFree))
                    break;
                // Noted before GoOn closes them. Except leaves out those already noted, as the
                // same rewards may still be there a round later.
                if (UIRewardAll.IsShowing())
                    shown.AddRange(UIRewardAll.Instance.itemReward.Except(shown));
                GoOn(game);
            }
        }, counted);
        if (shown.Count > 0)
            change += $" (shown {string.Join(", ", shown.Select(Deed.Tell))})";
        // The second half is "leaves" when the scene is changing, "closes" when the page has gone,
        // and otherwise the new text on the page without what was already said.
        return ($"{said} → {change}", WaitScene.IsLeaving ? "leaves" : page.Alive() ? string.Join(" · ", Difference(before).Split(" · ").Except(said.Split(" · "))) : "closes");
    }

    /// <summary>Out of what has come up. Who has paid for a choice must make it.</summary>
    static void GoOn(TestGame game)
    {
        switch (PopupManager.Instance.Top)
        {
            // Rewards that lie over the choice come first: while they show, the case does not hold
            // and the press of back below deals with them.
            case UISelectMatrixPiece choice when !UIRewardAll.IsShowing():
                game.Press(choice.cells.Values.First());
                game.Press(choice.btnOk);
                break;
            case UISelectPilotIAP choice when !UIRewardAll.IsShowing():
                game.Press(choice.itemPilot[0]);
                game.Press(choice.btnDone);
                break;
            default:
                game.PressBack();
                break;
        }
    }

    /// <summary>Something plays on the page, until a press hurries it.</summary>
    static bool IsCovered => Scenes.FindAll<Button>().Exists(static button => button is { TakesHaste: true, Host.Active: true, Rect.Width: > Wide });

    /// <summary>
    /// Only texts that are new are told, each once and in the order of the page; what has vanished
    /// is not. The usual questions are left out as well.
    /// </summary>
    static string Difference(string before, int most = Told) => string.Join(" · ", Read().Split(" · ").Except([.. before.Split(" · "), .. asked]).Take(most));

    /// <summary>All but his credit, which each price would change, and the colours within a text.</summary>
    static string Read() => Hidden().Replace(PageText.Whole(), "");

    /// <summary>
    /// Numbers that change by themselves become a #, so "Claim 3/10" and "Claim 4/10" are one
    /// button and it is not pressed again as a new one.
    /// </summary>
    static string NameOf(Button button) => Counted().Replace(TextOf(button), "#");

    /// <summary>A button that bears only a price, or what others bear as well, is for what stands beside it.</summary>
    static string TextOf(Button button)
    {
        // For a push button within a tile the whole tile is read, so the ware's words are part of
        // the name.
        var own = PageText.Of(button is PushButton && button.InParents<Tile>() is { } ware ? ware : button);
        // If another push button reads the same, the search climbs from parent to parent until one
        // holds more text. Two buttons marked only with a price thus get the names of their rows.
        // Where no parent has more, the bare text stays, and the two count as one.
        if (button is PushButton && Scenes.FindAll<PushButton>().Exists(other => other != button && other.Host.Active && PageText.Of(other) == own))
            for (var around = button.Transform.Parent; around?.Host.Get<Element>() is { } row; around = around.Parent)
                if (PageText.Of(row) is var more && more != own)
                    return more;
        return own;
    }

    static void Fill()
    {
        // More than this is what he lacks: the visit that asks for Plenty + 30 crystals finds him
        // just 30 short.
        foreach (var purse in purses.Values)
            DecodeData.Set(purse, Plenty);
    }

    /// <summary>The plus beside what he has.</summary>
    static void Enter(Action page, int purse)
    {
        // The page comes first, as only the purses on the top page count; with no page open these
        // are the ones outside any. They are numbered from 1, and a number beyond the last presses
        // nothing.
        page();
        Scenes.FindAll<CurrencyPill>().FindAll(static pill => pill.InParents<BasePopup>() == PopupManager.Instance.Top && pill.Host.InChildren<Button>() != null)
            .ElementAtOrDefault(purse - 1)?.Host.InChildren<Button>().Click();
    }

    static void Sell(int pack, bool isOfDay)
    {
        // A pack that is not for sale opens no page, and the visit then passes over it without a
        // line.
        if (DialogSaleItem.checkSale(pack))
            DialogSaleItem.Show(pack, isOfDay, null);
    }

    /// <summary>
    /// Both ends are included: 0 to 2 gives "Tab 0", "Tab 1" and "Tab 2". The number is also what
    /// the page is opened with.
    /// </summary>
    static (string, Action)[] Each(int first, int last, string name, Action<int> open) =>
        [.. Enumerable.Range(first, last - first + 1).Select(number => ($"{name} {number}", (Action)(() => open(number))))];

    /// <summary>
    /// The price must end the text, with at most one word after it: "[gold] 1,500 · Buy" counts,
    /// "[gold] 1,500 · Buy now" does not.
    /// </summary>
    [GeneratedRegex(@"\[(gold|crystal|shard)\] ([\d,]+)(?: · \S+)?$")]
    private static partial Regex Price();

    /// <summary>
    /// Five digits before the point mark the large credit that most players here have. A price such
    /// as 4.99 is too short to match and stays readable.
    /// </summary>
    [GeneratedRegex(@"\d{5}\.\d\d|<[^>]+>")]
    private static partial Regex Hidden();

    /// <summary>
    /// Only at the very end of the text, with the dot before it, so a credit that is named earlier
    /// in a sentence stays.
    /// </summary>
    [GeneratedRegex(@"( · )?\[credit\] \d+\.\d\d$")]
    private static partial Regex Owned();

    /// <summary>It counts for a while.</summary>
    [GeneratedRegex(@"( · )?(\[\w+\] )+(?<=\[(plus|clock|lock|calendar|info)\] )\[(gold|crystal|shard)\] [\d,]+")]
    private static partial Regex Wallet();

    /// <summary>To the next one of several, or to one of the chests at the foot.</summary>
    [GeneratedRegex(@"^(\[back\]|\[next\]|x\d+( · FREE)?)?$")]
    private static partial Regex Leads();

    /// <summary>What counts on by itself.</summary>
    [GeneratedRegex(@"You have [\d,]+|\d+ ?/ ?\d+|\d+(:\d\d)+")]
    private static partial Regex Counted();
}
