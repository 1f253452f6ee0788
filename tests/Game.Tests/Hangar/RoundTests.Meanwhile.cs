/*
 * Follows the player away from a page and back: into the shop, a trial battle, a card's screen,
 * another scene, or to a place he is sent to. The tests furnish the save, put a thing on view,
 * read what is shown, leave, return and compare. The shop test fails with a list of what was out
 * of date; the others hand their lines to Kept.Check. Dress gives ships and drones something to
 * wear, and Flown reads the battle while it runs.
 */
namespace Torvane.Tests;

public sealed partial class RoundTests
{
    /// <summary>
    /// How many things of a page are tried, spread from the first to the last by whole division: of
    /// ten things, the looks take 0, 4 and 9, the trials 0, 2, 4, 6 and 9.
    /// </summary>
    const int Looks = 3, Trials = 5;

    /// <summary>As if he had entered only then. The others have no way to the shop.</summary>
    [Theory, MemberData(nameof(Pages))]
    public void What_is_bought_in_the_shop_can_be_spent_at_once(string page)
    {
        if (page is "Ranks")
            return;
        StandStill();
        Furnish();
        WKEncryptedData.SetInt("FirstPlayCard", 1);
        List<string> late = [];
        for (var look = 0; look < Looks; look++)
        {
            // The page is first looked at with empty purses, which are then filled in the shop.
            // What it shows after that, without being entered again, must equal what it shows when
            // entered anew with the same money.
            foreach (var purse in money)
                DecodeData.Set(purse, 0);
            Look();
            game.InShop(FillPurses);
            ClearToast();
            game.Run(0.2);
            var seen = InAnyOrder;
            Look();
            if (InAnyOrder is var now && now != seen)
                late.Add($"{New(now, seen)} instead of {New(seen, now)}");

            void Look()
            {
                Enter(page);
                var things = pages[page].Things().ToArray();
                // A page with a single thing gives index 0 each time.
                Choose(page, things[look * (things.Length - 1) / (Looks - 1)].Choose);
            }
        }
        Assert.True(late.Count == 0, string.Join('\n', late));
    }

    /// <summary>The files in Trials have who flies, with what on, the buttons beside the field, and what is another on the page to which he comes back.</summary>
    [Theory, InlineData("Ships"), InlineData("Skins"), InlineData("Costumes"), InlineData("Drones"), InlineData("Drone skins"), InlineData("Wings")]
    public void What_is_tried_flies_and_is_on_view_again(string page)
    {
        StandStill();
        Furnish();
        List<string> found = [];
        for (var trial = 0; trial < Trials; trial++)
        {
            Enter(page);
            var things = pages[page].Things().ToArray();
            var (name, choose) = things[trial * (things.Length - 1) / (Trials - 1)];
            // With three things the trials hit 0, 0, 1, 1 and 2.
            if (found.Exists(line => line.StartsWith(name, StringComparison.Ordinal))) // a short row
                continue;
            Choose(page, choose);
            var before = Shown;
            game.Press(PageText.Find("Try it"));
            Assert.True(game.RunUntil(static () => GameManager.isPlaying, 8));
            game.Run(0.5);
            // Must be read before LeaveBattle, as it asks the player and the ship in battle.
            var flown = Flown;
            game.LeaveBattle();
            Assert.True(game.RunUntil(static () => Scenes.Current == HangarTabs.Scene, 8));
            game.Run(1);
            // If nothing differs on return, only the arrow is left at the end and is trimmed away.
            found.Add($"{name}: {flown} → {Change(before, Shown)}".TrimEnd(' ', '→'));
        }
        Kept.Check("Trials", page, found);
    }

    /// <summary>The files in Ways have what he finds behind each card beside a ship or a drone, where each wears something else.</summary>
    [Theory, InlineData("Ships"), InlineData("Drones")]
    public void Each_way_on_opens_with_what_is_worn(string page)
    {
        StandStill();
        Furnish();
        // After Furnish, whose active skins it overwrites.
        Dress();
        Enter(page);
        List<string> found = [];
        foreach (var (name, choose) in pages[page].Things().ToArray())
        {
            Choose(page, choose);
            var before = Shown;
            // The captions are copied first, because each press opens something else, and the card
            // is then looked up afresh by its caption.
            foreach (var way in Scenes.FindAll<SideCard>().Select(static card => card.caption.Text).Where(way => !ways.Contains(way)).ToArray())
            {
                game.Press(Scenes.FindAll<SideCard>().Find(card => card.caption.Text == way));
                game.Run(0.2);
                found.Add($"{name}, {way}: {New(before, Shown)}");
                game.PressBack();
                // Name and way stand on both sides only so that a failure tells which card it was;
                // what is tested is that the change is empty.
                Assert.Equal((name, way, ""), (name, way, Change(before, Shown)));
            }
        }
        Kept.Check("Ways", page, found);
    }

    /// <summary>Pages without ways to other screens are left with theirs.</summary>
    [Fact]
    public void Who_goes_on_from_a_page_comes_back_to_it()
    {
        StandStill();
        Furnish();
        List<string> found = [];
        foreach (var page in pages.Keys)
        {
            Enter(page);
            var things = pages[page].Things().ToArray();
            var (name, choose) = things[things.Length / 2];
            Choose(page, choose);
            var (scene, before) = (Scenes.Current, Shown);
            // Away first, then back to the scene of the page without Enter, so that only what the
            // game itself remembers brings the thing back on view.
            foreach (var next in new[] { "Achivement", scene })
            {
                WaitScene.LoadScene(next);
                Assert.True(game.RunUntil(() => Scenes.Current == next, 5));
                game.Run(1);
            }
            found.Add($"{page}, {name}: {(Change(before, Shown) == "" ? "as it was" : Shown.Split(" · ")[0])}");
        }
        Kept.Check("Ways", "Back", found);
    }

    /// <summary>The next time he finds what he always does.</summary>
    [Fact]
    public void Who_is_sent_somewhere_finds_it_once()
    {
        StandStill();
        Furnish();
        DecodeData.Set(GAMESTATE.CARD_SUPER_TIME, 1); // his free one
        // Go loads scenes without Enter, which otherwise does this.
        Start();
        List<string> found = [];
        foreach (var (name, scene, send) in new (string, string, Action)[]
        {
            ("a ship", HangarTabs.Scene, static () => ItemManager.shipRecommend = 5),
            ("the ship of a sign", HangarTabs.Scene, static () => (ItemManager.clickUpgradeHome, ItemManager.shipNotiRequire) = (1, 7)),
            ("a ship that is lent", HangarTabs.Scene, static () => Sortie.ShowInHangar(8)), ("a skin", HangarTabs.Scene, static () => Sortie.ShowInHangar(4, 3)),
            ("a drone", HangarTabs.Scene, static () => Sortie.ShowInHangar(drone: 5)), ("a ship's gear", HangarTabs.Scene, static () => UIBattleGear.ShowShip(4)),
            ("a card", TalentManager.Scene, static () => CardManager.Enter(6)), ("the last card", TalentManager.Scene, static () => CardManager.Enter(Cards.Count - 1)),
        })
        {
            // Three visits: one unsent for comparison, one sent, one unsent again. The third
            // differs from the first if the wish outlives its visit.
            var usual = Go(static () => { });
            found.Add($"{name}: {New(usual, Go(send))}");
            found.Add($"    then: {New(usual, Go(static () => { }))}");

            string Go(Action send)
            {
                game.Load("Home");
                game.Run(0.5);
                game.CloseAll();
                Rand.Seed(1);
                send();
                // If send has begun to change the scene by itself, a second load is not wanted.
                if (!WaitScene.IsLeaving)
                    WaitScene.LoadScene(scene);
                Assert.True(game.RunUntil(() => Scenes.Current == scene, 5));
                game.Run(1.5);
                return Shown;
            }
        }
        Kept.Check("Ways", "Sent there", found);
    }

    static void Dress()
    {
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            if (UICostumeShip.Revealed(ship) is { Length: > 0 } costumes)
            {
                ItemManager.SetShipCostume(ship, costumes[^1], 1);
                ItemManager.SetShipCostumeUsing(ship, costumes[^1]);
            }
            // Skin 4 for odd ships and 3 for even ones, or the best the ship has if that is lower.
            ItemManager.SetSkinActive(ship, Math.Min(ship % 2 + 3, ShipModel.Of(ship).BestSkin));
            // Ship 3 gets wing 2, ship 4 wing 12, ship 5 wing 22.
            ItemManager.SetSuperWingEquip(ship, ship % 3 * 10 + 2);
            ItemManager.SetDroneSkinActive(ship, ship % 3 + 1);
        }
    }

    static string Flown
    {
        get
        {
            var (skin, drones) = (WKShipSkin.instance, Scenes.FindAll<MiniShipController>().Select(static drone => drone.typeMiniShip).Distinct());
            var buttons = Scenes.FindAll<BoosterButton>().Where(static button => button.Host.Active).Select(PageText.Of);
            return $"ship {skin.shipIndex + 1}, skin {skin.skinIndex}, costume {skin.selectedCostume}, wing {Player.Instance.Wing}"
                + string.Concat(drones.Select(static drone => $", drone {drone}, skin {MiniShipController.SkinInBattle(drone)}")) + string.Concat(buttons.Select(static button => $" · {button}"));
        }
    }
}
