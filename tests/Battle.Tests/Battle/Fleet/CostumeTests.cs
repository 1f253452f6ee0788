/*
 * Tests how costumes are put on, taken off, tried, bought and shown to others, and how a ship's
 * colours are kept. Some tests load skins directly through WKShipSkinLoader; others go through the
 * windows UICostumeShip and UICustomizer or fly a battle. What is owned and worn is read from
 * ItemManager, where ships are numbered from 1. One TestGame serves each test and is disposed
 * after it, and windows need Settle before what they show or store is checked.
 */
namespace Torvane;

/// <summary>What ships wear over their skins.</summary>
public sealed class CostumeTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance of the class for each test case, so each has a game
    /// of its own.
    /// </summary>
    readonly TestGame game = new();

    public static TheoryData<int> Ships => [.. ShipModel.All.Select(static model => model.Number)];

    public void Dispose() => game.Dispose();

    /// <summary>All that a costume may change: each part's place, colours, order, and whether it is there.</summary>
    static string Describe(WKShipSkin skin) => string.Join("\n", skin.Host.AllInChildren<SpriteRenderer>(inactive: true)
        .Where(sprite => !sprite.Host.Name.StartsWith('[') && skin.costumeExtensions.Values.All(extension => !IsBelow(sprite.Transform, extension.Transform)))
        .Select(static sprite => $"{sprite.Host.Name} {sprite.Picture} {sprite.Order} {sprite.Host.Active} {sprite.Transform.Position}"));

    /// <summary>
    /// Climbs from a part through its parents until it meets the whole or runs out of them. The
    /// whole counts as below itself. Describe uses it to leave out the costume's own parts.
    /// </summary>
    static bool IsBelow(Transform part, Transform whole) => part != null && (part == whole || IsBelow(part.Parent, whole));

    [Theory]
    [MemberData(nameof(Ships))]
    public void A_costume_leaves_nothing_behind(int ship)
    {
        foreach (var skinIndex in new[] { 0, ShipModel.MergedSkin })
        {
            var loader = new WKShipSkinLoader { isUI = true };
            new SceneObject("Ship") { loader }.Place();
            // The skin from this first load is described after the later loads too, so the test
            // relies on the loader changing this same object.
            var skin = loader.LoadShipSkin(ship, skinIndex, 0);
            Pause();
            var plain = Describe(skin);
            // Each look comes twice in a row, so that putting on what is already worn is tested
            // too.
            foreach (var look in CostumeLook.OfShip(ship).SelectMany(static look => new[] { look, look }))
            {
                loader.LoadShipSkin(ship, skinIndex, (int)look.Costume);
                Pause();
                Assert.True(skin.isCostume);
                // Without this, a costume that changes nothing would pass the last comparison
                // unnoticed.
                Assert.NotEqual(plain, Describe(skin));
            }
            loader.LoadShipSkin(ship, skinIndex, 0);
            Pause();
            Assert.Equal(plain, Describe(skin));

            // At the same moment of its idle clip, which moves the wings.
            void Pause()
            {
                foreach (var animator in skin.Host.AllInChildren<Animator>(inactive: true))
                {
                    if (animator.Host.Active)
                        animator.Play("Idle", 0);
                    // Stopped at the start of the clip, the wings are at the same place in both
                    // descriptions, which contain positions.
                    animator.Speed = 0;
                }
            }
        }
    }

    [Fact]
    public void Gold_covers_a_costume_and_gives_it_back()
    {
        var power = new UIHexPower();
        new SceneObject("Power") { power }.Place();
        new SceneObject("Battle") { new UIGameplay { uiZarozedPower = power } }.Place();
        var loader = new WKShipSkinLoader();
        new SceneObject("Ship") { loader }.Place();
        // The hull is looked up once and followed through all the loads, as its palette tells
        // which look is on top.
        var hull = loader.LoadShipSkin(1, 2, (int)ShipCostume.HALLOWEEN).sprShip.Find(static part => part.Picture.Path == "ships/1/hull");
        Assert.Equal("costume1", hull.Picture.Palette);
        // Any level above the 0 set below stands for gold here. The ship is loaded anew after each
        // change, and gold must win although the same costume is asked for.
        power.levelPower = 1;
        loader.LoadShipSkin(1, 2, (int)ShipCostume.HALLOWEEN);
        Assert.Equal(("golden", false), (hull.Picture.Palette, loader.currentSkin.costumes[1].isShown));
        power.levelPower = 0;
        loader.LoadShipSkin(1, 2, 0);
        // With the costume off and the gold gone, the hull is back to the palette of the skin with
        // index 2.
        Assert.Equal("skin2", hull.Picture.Palette);
    }

    [Fact]
    public void All_costumes_can_be_worn_taken_off_and_tried()
    {
        game.Load("Upgrade");
        game.Step(2);
        foreach (var ship in ShipModel.All.Select(static model => model.Number))
            foreach (var costume in CostumeLook.OfShip(ship).Select(static look => (int)look.Costume))
            {
                UICostumeShip.Show(ship);
                game.Settle();
                var ui = UICostumeShip.Instance;
                game.Press(ui.costumeObj[costume]);
                // A costume that is not owned can be looked at, but the button to wear it stays
                // hidden.
                Assert.False(ui.btnWear.Host.Active);
                Assert.DoesNotContain(Scenes.FindAll<SkinCell>(), static cell => cell.padlock.Host.Active && cell.worn.Host.Active);
                // This call goes round the hidden button, so the window itself must refuse.
                ui.ClickSelect(costume);
                Assert.Equal(0, ui.costumeUsing); // not owned
                ItemManager.SetShipCostume(ship, costume, 1);
                ItemManager.vip = costume == (int)ShipCostume.VIP15 ? 15 : 0; // it is for the best customers
                game.Press(ui.costumeObj[costume]);
                game.Press(ui.btnWear);
                Assert.Equal((costume, true), (ItemManager.GetShipCostumeUsing(ship), ui.costumeObj[costume].worn.Host.Active));
                // The same button takes the costume off again, which is stored as costume 0.
                game.Press(ui.btnWear);
                Assert.Equal(0, ItemManager.GetShipCostumeUsing(ship));
                // The window is closed before the next round opens it for another costume.
                game.PressBack();
                game.Settle();
            }
    }

    [Fact]
    public void What_is_announced_stays_secret_but_for_who_has_it()
    {
        // With this at 0, costume 13 is not yet revealed, and only owning it makes it appear.
        EventConfig.instance.revealNext = 0;
        Assert.Equal([3], Shown());
        ItemManager.SetShipCostume(3, 13, 1);
        Assert.Equal([3, 13], Shown());

        // Opens the window anew for each look, so the second list takes in what has been given
        // since the first.
        int[] Shown()
        {
            UICostumeShip.Show(3);
            var shown = UICostumeShip.Instance.costumeObj.Keys.Order().ToArray();
            game.Settle();
            game.PressBack();
            game.Settle();
            return shown;
        }
    }

    [Fact]
    public void A_costume_that_is_a_whole_skin_keeps_the_guns_of_the_one_below()
    {
        GameManager.levelScene = 1;
        WKEncryptedData.SetInt("SkinActive3", 4);
        ItemManager.UpdateSkin();
        ItemManager.SetShipCostumeUsing(3, 13);
        game.Load("Level");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 5));
        // A battle counts ships from 0, so 2 is ship 3, whose skin and costume were set above.
        Player.Instance.ChangePlayer(2);
        game.Run(0.5);
        // Costume 13 replaces the whole skin, yet two muzzles must be active, as skin 4 below it
        // has them.
        Assert.Equal((true, 2),
            (PlayerController.Instance.currentWKShipSkin.isCostume, WKShipSkin_3Sub.instance_3sub.tMuzzles.Count(static muzzle => muzzle.Host.Active)));
    }

    [Fact]
    public void Ship_10_fires_the_balls_of_its_costume()
    {
        GameManager.levelScene = 1;
        ItemManager.SetShipCostumeUsing(10, (int)ShipCostume.EASTER25);
        game.Load("Level");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 5));
        Player.Instance.ChangePlayer(9);
        game.Run(0.5);
        // Calling the gun directly spares the wait for the ship to fire by itself.
        PlayerController.Instance.Fire10_Main(new(0, 0), 0, 0, 1, 1);
        Assert.Contains(Scenes.FindAll<BulletController>(), static shot => shot.mSpriteRenderer?.Picture?.Path == "bullets/ship10-egg");
    }

    [Fact]
    public void A_costume_on_trial_is_worn_in_one_battle_by_its_own_ship()
    {
        ItemManager.SetSkinActive(4, 1);
        ItemManager.UpdateSkin();
        game.Load("Upgrade");
        game.Step(2);
        UICostumeShip.Show(4);
        game.Settle();
        // The trial starts a battle at once, without the costume being owned or worn.
        UICostumeShip.Instance.ClickTryCostume(1);
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 5));
        // Ship 4 is number 3 in a battle.
        Assert.Equal((3, 1), (PlayerController.Instance.typeBull, PlayerController.Instance.currentWKShipSkin.selectedCostume));
        Player.Instance.ChangePlayer(0);
        // The trial belongs to ship 4 only, so ship 1 flies without a costume.
        Assert.False(PlayerController.Instance.currentWKShipSkin.isCostume);
        GameManager.state = GameManager.State.WaitWin;
        Assert.True(game.RunUntil(static () => Scenes.Current == "Upgrade", 10));
        game.Step(2);
        // Back in the hangar, ship 4 is chosen with its own skin 1. The stored costume is still 0,
        // so nothing of the trial was saved.
        Assert.Equal((4, 1, 0, false),
            (IconPickUpgrade.instance.index, IconPickUpgrade.instance.shipSkinIndex,
                ItemManager.GetShipCostumeUsing(4), IconPickUpgrade.currentShipSkin.isCostume));
    }

    /// <summary>
    /// Entries are parted by commas, each an id and a value. Those with a wrong id, no number or a
    /// third part are skipped, but the rest still count. A value out of range is brought into it
    /// and a later entry replaces an earlier one, so "1:7,1:-2" ends as 0. An id of 0 in these rows
    /// means that nothing is expected, as for null.
    /// </summary>
    [Theory]
    [InlineData("3:0.500,x:1,2:0.25:9", 3, 0.5f), InlineData("1:7,1:-2", 1, 0), InlineData("3:NaN,99:1,0:1", 0, 0), InlineData(null, 0, 0)]
    public void Colours_that_others_send_are_taken_as_far_as_they_make_sense(string text, int id, float value)
    {
        var colours = UICustomizer.FromIndexedData(text);
        Assert.Equal(id == 0 ? [] : [KeyValuePair.Create((UICustomizer.CustomizerId)id, value)], colours);
    }

    [Fact]
    public void Others_see_a_player_as_he_has_dressed()
    {
        // The player's own ship 15 wears nothing, so the costume seen below can only come from the
        // other's data.
        ItemManager.SetShipCostumeUsing(15, 0);
        // The list holds the costume of ship 15 at index 14, after 14 zeros for the ships before
        // it.
        var other = new UserScore { k = "other", n = "Ann", fvShip = 15, co = [.. new int[14], (int)ShipCostume.VIP15] };
        other.SetExtra(2, "3:1.000,2:0.500");
        UIFriendLeaderboard.Instance.Show(other, null, false, "", "");
        game.Settle();
        var skin = Scenes.Find<WKCanvasSpaceship>().Skin;
        Assert.Equal((true, true), (skin.isCostume, skin.backdrop.Active));
        Assert.Equal(0.13f, skin.customizableHue, 0.001f);
    }

    [Fact]
    public void Chosen_colours_are_kept_and_cancelled_ones_are_not()
    {
        Choose(0.25f, static ui => ui.OnApplyClicked());
        Choose(0.75f, static ui => ui.OnCancelClicked());
        // The first value was applied and the second cancelled, so 0.250 is left. The first slider
        // belongs to id 3, and the others stay at 0.
        Assert.Equal("3:0.250,1:0.000,2:0.000", UICustomizer.ToIndexedData());
        // Stored settings that can't be read count as none; they must not stop the game.
        WKEncryptedData.SetString("CustomizerSettings", "{ nonsense");
        Assert.Equal("", UICustomizer.ToIndexedData());

        // Moves the first slider and ends the window in the given way, so the two runs differ only
        // in the value and the button.
        void Choose(float value, Action<UICustomizer> end)
        {
            UICustomizer.Show(1);
            game.Settle();
            UICustomizer.Instance.customItems[0].slider.Value = value;
            end(UICustomizer.Instance);
            game.Settle();
        }
    }
}
