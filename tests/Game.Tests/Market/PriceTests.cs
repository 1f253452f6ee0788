/*
 * Compares the price on a golden button with the money the player has and with what a press really
 * takes. One test places a few buttons by hand and watches their colour as purses fill and empty.
 * The other walks through gallery pages and each ship of the hangar, handing Press a way to open
 * the screen. Press starts a new game for each button, refills the purses before each press, and
 * measures the loss in the currency shown.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Each golden button of the game, as the gallery and the hangar have them.</summary>
public sealed class PriceTests
{
    /// <summary>
    /// Plenty is what each purse is filled to, a thousandfold for gold and crystals. The ships up
    /// to OwnShips are owned, so their upgrade buttons can be tried.
    /// </summary>
    const int Plenty = 900, OwnShips = 7;

    /// <summary>By the sign on the button, where it is stored.</summary>
    static readonly (string Sign, string Key)[] purse =
    [
        ("gold", GAMESTATE.GOLD), ("crystal", GAMESTATE.CRYSTAl), ("piece", GAMESTATE.PIECE),
        ("ticket", GAMESTATE.TICKET), ("orb", GAMESTATE.OVERLOAD_BALL), ("energy", GAMESTATE.Energy_Time),
    ];

    [Fact]
    public void A_price_follows_the_players_money_where_nothing_else_forbids_it()
    {
        using var game = new TestGame();
        PriceButton free = new("BUY"), closed = new("BUY"), flight = new("PLAY");
        PriceTag fare = new("energy", 0);
        new Canvas("Shop") { free, closed, flight, fare }.Host.Place();
        // Set while the crystals are too few, so the refusal is due to money and must lift when
        // money comes. The other button is refused when 7 crystals would do for 5, so it has
        // another reason and must stay red.
        free.Set("crystal", 5, false);
        Give(7);
        closed.Set("crystal", 5, false); // no turns are left, say
        Give(1);
        Assert.Equal((Ink.White, Ink.Danger), (free.amount.Tint, closed.amount.Tint));
        // Takes 6 of the 8 crystals given, which leaves too few for a price of 5; the button has
        // to turn red again without a new Set.
        GoldInapp.TryPayCrystal(6, SpendCrystal.BuyChest, "", TransactionSource.Chest);
        Assert.Equal(Ink.Danger, free.amount.Tint);
        DecodeData.Set(GAMESTATE.Energy_Time, 4);
        flight.Set("energy", 5, false);
        fare.Set("energy", 5);
        Assert.Equal(Ink.Danger, fare.amount.Tint);
        // Adds one to the 4 there are, despite its name: only 5 can turn both the button and the
        // tag white.
        ItemManager.SetPVPEnergy(1);
        Assert.Equal((Ink.White, Ink.White), (flight.amount.Tint, fare.amount.Tint));
        // The limit is exact: with 5 shards a price of 5 is white and one of 6 is red.
        ItemManager.SetChronoShard(5, TransactionSource.Chrono, "");
        Assert.Equal((Ink.White, Ink.Danger), (ChronoShards.Button("CRAFT", null, 5).amount.Tint, ChronoShards.Button("CRAFT", null, 6).amount.Tint));

        static void Give(int crystals) => GoldInapp.UpdateCrystal(crystals, CollectCrystal.Event, "", false, "", TransactionSource.Event);
    }

    [Fact, Trait("Category", "Long")]
    public void What_a_button_shows_is_what_it_takes()
    {
        string[] groups = ["Boss rush", "Chests", "Clan", "Crafting", "Gear", "Hangar", "Items", "Matrix", "Popups", "Talents", "Wheels", "World boss"];
        // A page belongs to the group before its first slash. The names are copied before the
        // games that Press starts and ends.
        var paid = Gallery.Pages.Where(page => groups.Contains(page.Split('/')[0])).ToArray().Sum(static page => Press(page, game =>
        {
            game.Load("Gallery");
            game.Step(2);
            Scenes.Find<Gallery>().Show(page);
        }));
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
            paid += Press($"Ship {ship}", game =>
            {
                game.Load(HangarTabs.Scene);
                game.Run(0.5);
                IconPickUpgrade.instance.HandClickSpaceship(ship);
            });
        // Keeps the test from passing when hardly any button could be pressed.
        Assert.True(paid > 100, $"Only {paid} purchases.");
    }

    /// <summary>Presses each priced button of a screen until it sells no more. Answers how often something was paid.</summary>
    static int Press(string screen, Action<TestGame> open)
    {
        const int Times = 6;
        var paid = 0;
        // The count is known only after the screen has opened; a screen without such buttons ends
        // the loop after its first game.
        for (int i = 0, count = 1; i < count; i++)
        {
            using var game = new TestGame();
            Web.Server = LocalWorld.Answer;
            DecodeData.Set(GAMESTATE.LEVEL, 150);
            for (var ship = 1; ship <= OwnShips; ship++)
                DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
            open(game);
            game.Run(1);
            var buttons = Scenes.FindAll<PriceButton>(inactive: false);
            count = buttons.Count;
            // Stops when the button is gone or disabled, or after six presses for one that would
            // sell for ever.
            for (var time = 0; time < Times && i < count && buttons[i] is { Interactable: true, Host.Active: true } button; time++)
            {
                // Filled up again before each press, so a refusal never comes from an earlier
                // purchase and the difference below belongs to this press alone.
                foreach (var (sign, key) in purse)
                    DecodeData.Set(key, sign is "gold" or "crystal" ? 1000 * Plenty : Plenty);
                for (var ship = 1; ship <= 10; ship++)
                    DecodeData.Set(GAMESTATE.EVOLVE_STONE + ship, Plenty);
                // The currency is recognised by its picture. A button without a known one leaves
                // owned null; gold is then read only as a filler, and the loop is left below.
                var (_, owned) = Array.Find(purse, coin => button.currency.Host.Active && button.currency.Picture == Atlas.Load(Icon.PathOf(coin.Sign)));
                var (price, before) = (button.amount.Text, DecodeData.Get(owned ?? GAMESTATE.GOLD));
                button.Click();
                game.Run(1);
                // Some purchases ask first and others don't, so the yes is given only if a
                // question is open.
                if (DialogConfirm.hasInstance)
                    DialogConfirm.Instance.YesButton.Click();
                while (UIRewardAll.GoOn())
                    game.Step();
                game.Run(1);
                var taken = before - DecodeData.Get(owned ?? GAMESTATE.GOLD);
                // Nothing was taken, so this button has sold what it had or sells nothing, and the
                // next one gets its turn.
                if (owned == null || taken == 0)
                    break;
                // The text was read before the press, as a purchase may change the next price.
                // "1,200" must mean a loss of exactly 1200.
                Assert.True(taken == int.Parse(price, NumberStyles.AllowThousands, CultureInfo.InvariantCulture),
                    $"{screen}: a button for {price} took {taken}.");
                paid++;
            }
        }
        return paid;
    }
}
