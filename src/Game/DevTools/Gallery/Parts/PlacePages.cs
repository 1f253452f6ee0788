/*
 * Builds sample screens from fixed values, so that the look of the shared parts can be judged
 * without playing. A method marked with GalleryPage takes no arguments, puts its parts together
 * and returns the finished SceneObject. Three of the pages hand their content to KitPages.Page,
 * while Whole makes a canvas of its own and returns its Host. The pages share one do-nothing
 * action for their presses and set no player data here.
 */
namespace Torvane;

/// <summary>The gallery's pages on the frame of all screens: the foot of a place, the bench, and the cards and rows of lists.</summary>
static class PlacePages
{
    /// <summary>
    /// Shared by the buttons, sockets, cards and rows below, which ask for an action though a press
    /// has nothing to do here.
    /// </summary>
    static readonly Action nothing = static () => { };

    [GalleryPage("Places/Bench")]
    static SceneObject OnBench()
    {
        PriceButton gold = new("POWER UP", nothing, 384, 118, "gold", "bolt");
        gold.Set("gold", 9000, true);
        StatRow power = new("bolt", "Power", Ink.Orange), weapon = new("missile", "Weapon", Ink.Cyan), evolve = new("evolve", "Evolve", Ink.Purple);
        // Fills the three rows in one go, on a scale of 30. Power with 12 gets a bar at 12/30 =
        // 0.4, a next mark at 14/30, about 0.47, and the text "12/30". The f keeps the division
        // from being cut to whole numbers, which would give 0. Evolve has an empty gain, to show a
        // row without one.
        foreach (var (stat, value, gain) in new[] { (power, 12, "+8%"), (weapon, 5, "+1"), (evolve, 3, "") })
            (stat.bar.Value, stat.bar.Next, stat.value.Text, stat.gain.Text) = (value / 30f, (value + 2) / 30f, $"{value}/30", gain);
        var stage = new ShipStage(290);
        stage.Show(4, 0);
        var weaponSocket = new Socket("WEAPON", nothing).Fit("missile", Tier.Epic, "EPIC III");
        weaponSocket.badge.Count = -1;
        // Covers the states of a cell in one strip: amounts go from 0 to 77 in steps of 7, i % 6
        // runs through tiers 0 to 5 twice, the third cell is chosen, and the last three (9, 10 and
        // 11) are locked.
        var cells = Enumerable.Range(0, 12).Select(static i => new ItemCell("stone", i * 7, (Tier)(i % 6), 116, nothing) { Chosen = i == 2, Locked = i > 8 })
            .ToArray();
        // The initializer adds the blocks in the order written. WithArrow hands out the arrow
        // while this runs, so the arrow can be used only after the bench is built.
        var bench = new Bench("THUNDER BLADE", stage, nothing, nothing, new IconButton("info", nothing, 72))
        {
            Bench.Strip(cells),
            Bench.Figures(power, weapon, evolve),
            Bench.Buttons(gold.WithArrow(out var arrow), new SideButton("GET PARTS", nothing, 278, 118)),
            new FootBar(
            [
                new("ship", "tab_ships"), new("drone", "tab_drones") { Sign = static () => -1 }, new("wing", "tab_wings"), new("gear", "tab_gear"),
                new("talent", "btn_cards") { FromLevel = 500 }, new("pilot", "txt_hero") { FromLevel = 501 },
            ], "tab_ships", hasArrows: true),
        };
        arrow.Count = -1;
        bench.under.Add(new StarRow(3, 6, 34));
        bench.left.Add(weaponSocket);
        bench.right.Add(new Socket("CLOAK", nothing).Lock(30));
        bench.right.Add(new Socket("ITEM", nothing));
        return KitPages.Page(bench);
    }

    /// <summary>
    /// PlacePage goes straight onto a canvas here, not through KitPages.Page as on the other pages,
    /// so nothing from that helper is laid round it.
    /// </summary>
    [GalleryPage("Places/Page")]
    static SceneObject Whole() => new Canvas("Page")
    {
        new PlacePage(Place.Rewards, "btn_awards", "LETTERS", new IconButton("info", nothing, 72)) { new EmptyState("mail", "No letters yet.") },
    }.Host;

    /// <summary>
    /// Line, Picture and Sign are given as functions, so a card can ask for them when it needs them
    /// and nothing is drawn while the list is put together. The cards differ in palette, width,
    /// ribbon, sign and level, so that a change to the card can be checked against many mixtures.
    /// </summary>
    [GalleryPage("Places/Cards")]
    static SceneObject Cards() => KitPages.Page(CardPage.List(
    [
        new("btn_raduvizoz", nothing)
        {
            IsWide = true, Palette = "card-purple", Line = static () => "Chapter 3, best wave 18",
            Picture = static () => ShipPicture.OfPlayer(200), Sign = static () => 2,
        },
        new("btn_endless", nothing) { Palette = "card-teal", Line = static () => "Stage 7 of 22", Picture = static () => new Image("map/endless", 170, 170) },
        new("btn_boss", nothing)
        {
            Palette = "card-red", Line = static () => "14 of 21 stars",
            Picture = static () => Portrait.OfBoss(LevelOutlook.BossOf(8), 260, 190), Ribbon = "NEW",
        },
        new("btn_challenge", nothing)
        {
            Palette = "card-gold", Line = static () => "Left today: 3", Picture = static () => new Icon("world", 150), Sign = static () => -1,
        },
        new("btn_events", nothing) { Palette = "card-orange", FromLevel = 500, Picture = static () => Portrait.OfBoss(LevelOutlook.BossOf(4), 260, 190) },
        new("btn_mission", nothing) { Line = static () => "6 of 20 flown", Picture = static () => ShipPicture.OfPlayer(190) },
        new("btn_big_event", nothing) { Palette = "card-night", FromLevel = 500, Picture = static () => new ShipPicture(7, 0, 190) },
    ], 1030).At(0, 0));

    [GalleryPage("Places/Rows and wares")]
    static SceneObject Rows()
    {
        var rows = new Column(14);
        // Three states of a quest: reached but not claimed (1 of 1), under way (1 of 2), and
        // reached and claimed. The state isn't part of the constructor; Show sets it afterwards.
        foreach (var (icon, text, done, goal, isClaimed) in new[]
        {
            ("chest", "Open a chest", 1, 1, false), ("planet", "Play 2 campaign levels", 1, 2, false), ("swords", "Fight a duel", 1, 1, true),
        })
        {
            var row = new QuestRow(icon, text, "sun", "+10", nothing, nothing);
            row.Show(done, goal, isClaimed);
            rows.Add(row);
        }
        // Nine wares in three columns make three rows. They mix a free one, priced ones, two with
        // canPay false and one that waits, with and without ribbons.
        return KitPages.Page(
            rows.At(0, 330),
            new Grid(new(ShopCard.Width, ShopCard.High), 14, 3)
            {
                new ShopCard(new Pile("crystal", 1), "1", nothing).IsFree("VIDEO").WithRibbon("FREE", "green"),
                new ShopCard(new Pile("crystal", 2), "6", nothing).Costs("credit", "1.99"),
                new ShopCard(new Pile("crystal", 3), "20", nothing).Costs("credit", "4.99"),
                new ShopCard(new Pile("crystal", 5), "50", nothing).Costs("credit", "9.99").WithRibbon("x2"),
                new ShopCard(new Pile("crystal", 6), "120", nothing).Costs("credit", "19.99", canPay: false),
                new ShopCard(new Pile("crystal", 7), "400", nothing).Costs("credit", "49.99", canPay: false),
                new ShopCard(new Pile("gold", 1), "2,500", nothing).Waits("28:10"),
                new ShopCard(new Pile("gold", 4), "30,000", nothing).Costs("credit", "3.99"),
                new ShopCard(new Pile("gold", 7), "200,000", nothing).Costs("credit", "17.99"),
            }.At(0, -180));
    }
}
