/*
 * Opens the popup in which a battle is prepared, chooses boosters, a ship or a difficulty, leaves
 * it in one way or another and compares what is saved with what was there before. The constructor
 * gives every test the same start: five units of each counted item, player level 20, no crystals,
 * and level 10 to be played. Choices go through Open, PressBooster and TakeShip; results are read
 * from Owned, Next and ItemManager. Levels, energy and saved runs are set before Open, because the
 * popup shows what it finds then.
 */
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>What a player takes into a battle is paid for exactly once, when the battle begins, and never before.</summary>
public sealed class PreparationTests : IDisposable
{
    /// <summary>
    /// The first six are positions in Popup.cells and in counts alike, so both must keep this
    /// order. Plenty is no position but the number of units that the constructor hands out.
    /// </summary>
    const int Bullet = 0, Super = 1, Health = 2, Bomb = 3, Shield = 4, SlowMotion = 5, Plenty = 5;

    /// <summary>
    /// The six boosters in the order of the cells, then the passes for ship number 4. Strings such
    /// as "4 5 5 4 5 5 4" are read in this order: one Bullet, one Bomb and one pass are gone.
    /// </summary>
    static readonly string[] counts = ["NumPower", "NumSuper", "NumLife", "NumBoom", "NumShield", "NumSlow", "NumSpaceship4"];

    readonly TestGame game = new();

    public PreparationTests()
    {
        game.Load("Test/Empty");
        GAMESTATE.countLoading = 1;
        Own(Plenty);
        (Level, Crystals) = (20, 0);
        GameManager.levelScene = 10;
    }

    public void Dispose() => game.Dispose();

    static UICustomItem Popup => UICustomItem.Instance;

    static int Level
    {
        get => DecodeData.Get(GAMESTATE.LEVEL);
        set => DecodeData.Set(GAMESTATE.LEVEL, value);
    }

    static int Crystals
    {
        get => DecodeData.Get(GAMESTATE.CRYSTAl);
        set => DecodeData.Set(GAMESTATE.CRYSTAl, value);
    }

    /// <summary>
    /// Reads the saved counts and not the numbers on the cells, which already go down when a
    /// booster is merely chosen.
    /// </summary>
    static string Owned => string.Join(' ', counts.Select(static count => WKEncryptedData.GetInt(count)));

    /// <summary>
    /// Null means that no scene has been asked for; the check comes first because WaitScene need
    /// not exist in a test.
    /// </summary>
    static string Next => WaitScene.instanceExists ? WaitScene.Instance.nameSceneNext : null;

    static void Own(int units)
    {
        foreach (var count in counts)
            WKEncryptedData.SetInt(count, units);
        // Follows the writing of the counts, so that ItemManager works with the new numbers and
        // not with those from before.
        ItemManager.UpdateData();
    }

    void Open(bool isEndless = false)
    {
        UICustomItem.Show(isEndless);
        game.Settle();
    }

    void PressBooster(int button) => game.Press(Popup.cells[button].cell);

    /// <summary>
    /// Takes the number of the ship, which is one above ItemManager.startShip: ship 4 is flown as
    /// startShip 3. Single makes the test fail if the list has no row for it, or more than one.
    /// </summary>
    void TakeShip(int ship)
    {
        game.Press(Popup.btnSpaceship);
        game.Press(UIChooseSpaceship.Instance.rows.Single(row => row.ship == ship));
    }

    void ChooseAll()
    {
        for (var i = 0; i < Popup.cells.Length; i++)
            PressBooster(i);
        TakeShip(4);
        Assert.All(Popup.cells, static cell => Assert.True(cell.cell.Chosen));
        // The cell shows one unit less as soon as the booster is chosen: x4 out of five. The saved
        // count must still be 5 until the battle begins.
        Assert.Equal("x4", Popup.cells[Bomb].cell.amount.Text);
    }

    /// <summary>
    /// These names are matched by the switch in the test below. The last one has no case of its own
    /// and runs as the default, and so would any new name without a case.
    /// </summary>
    public static TheoryData<string> WaysOut => ["cross", "back", "off and on", "opened again", "all popups closed", "another scene", "the game quits"];

    [Theory]
    [MemberData(nameof(WaysOut))]
    public void Nothing_is_lost_or_won_without_a_battle(string way)
    {
        Open();
        ChooseAll();
        switch (way)
        {
            case "cross":
                game.Press(Popup.btnClose);
                break;
            case "back":
                game.PressBack();
                break;
            case "off and on":
                // Two rounds over the cells: the first takes back what ChooseAll has chosen, the
                // second chooses it again. The popup is thus left with boosters chosen, after a
                // change in both directions.
                for (var i = 0; i < 2 * Popup.cells.Length; i++)
                    PressBooster(i % Popup.cells.Length);
                game.PressBack();
                break;
            case "opened again":
                // Shows the popup again without closing it first, which has to drop the earlier
                // choice.
                Open();
                Assert.DoesNotContain(Popup.cells, static cell => cell.cell.Chosen);
                game.PressBack();
                break;
            case "all popups closed":
                PopupManager.Instance.HideAllPopup(null);
                game.Settle();
                break;
            case "another scene":
                game.Load("Test/Empty");
                // Destroys the popup without hiding it, so what was chosen must be given up even
                // where no button and no back key was pressed.
                Popup.Host.DestroyNow();
                break;
            default:
                game.Restart();
                // After the restart the counts are read in from what was saved, as nothing in
                // memory may be relied on.
                ItemManager.UpdateData();
                break;
        }
        Assert.False(UICustomItem.hasInstance);
        Assert.Equal("5 5 5 5 5 5 5", Owned);
        Assert.Equal((0, false, false, 100), (ItemManager.startShip, ItemManager.powerUp, ItemManager.activeBoom, ItemManager.GetPVPEnergy()));
        Open();
        // Opened once more because the number on the cell could still lack the unit that was
        // chosen before, even with the right count saved.
        Assert.Equal("x5", Popup.cells[Bomb].cell.amount.Text);
    }

    [Fact]
    public void A_battle_takes_what_was_chosen_once()
    {
        Open();
        ChooseAll();
        Popup.ClickStart();
        // The second click and the Escape key come before any frame has run, so the popup is still
        // there to receive them. Neither may charge again or call off the battle: counts go from 5
        // to 4 and energy from 100 to 95, once.
        Popup.ClickStart();
        Input.PressKey(Key.Escape);
        game.Settle();
        Assert.Equal("Loading", Next);
        Assert.Equal("4 4 4 4 4 4 4", Owned);
        Assert.Equal(95, ItemManager.GetPVPEnergy());
        Assert.Equal((true, true, true, true, true, 60, 3),
            (ItemManager.powerUp, ItemManager.superPower, ItemManager.life, ItemManager.activeBoom,
                ItemManager.activeInvi, ItemManager.maxTimeFuel, ItemManager.startShip));
    }

    [Theory, InlineData(Super), InlineData(SlowMotion)]
    public void A_booster_is_new_until_it_was_pressed(int button)
    {
        // Exactly the level at which the booster opens, the earliest at which it can be both new
        // and pressed.
        Level = Booster.All()[button].level;
        foreach (var isNew in new[] { true, false })
        {
            Open();
            Assert.Equal(isNew, Popup.cells[button].news.Host.ActiveSelf);
            PressBooster(button);
            // Left without a battle: the press alone has to end the mark, so the second round
            // expects it to be gone.
            game.PressBack();
            game.Settle();
        }
    }

    /// <summary>Those of the campaign, whatever else is played in between.</summary>
    [Theory, InlineData(0), InlineData(6)]
    public void A_ship_that_was_just_bought_begins_the_next_battles(int passes)
    {
        Own(0);
        ItemManager.SetNumSpaceShip(4, passes);
        UIChooseSpaceship.BeginWith(4);
        for (var battle = 0; battle < UIChooseSpaceship.FirstBattles; battle++)
        {
            // The campaign offers the new ship, index 3, even with no passes. The endless run and
            // the world boss that follow start with ship 0 and must not use up any of the first
            // battles, or a later round would fail here.
            Begin(3);
            Begin(0, isEndless: true);
            UiCustomWorldBoss.Show(true);
            game.Settle();
            Assert.Equal(0, ItemManager.startShip);
            UiCustomWorldBoss.Instance.Play();
            game.Settle();
            game.Load("Test/Empty");
        }
        // The first battles are over and the latest ones began with ship 0, so 0 is offered, even
        // to a player with passes.
        Begin(0);

        // Goes through the steps of a start that concern the ship, recording the choice and taking
        // the pass, without loading a battle. The offered ship is checked before these steps can
        // change it.
        void Begin(int ship, bool isEndless = false)
        {
            Open(isEndless);
            Assert.Equal(ship, ItemManager.startShip);
            Popup.RecordItemInGame();
            UIChooseSpaceship.TakePass();
            Popup.Hide();
            game.Settle();
        }
    }

    [Fact]
    public void A_ship_that_was_just_bought_does_not_look_locked_before_others_can_be_chosen()
    {
        Own(0);
        // One level below the one that opens the choice of ships, so the lock shows until a ship
        // is bought.
        Level = UICustomItem.ShipLevel - 1;
        Open();
        Assert.True(Popup.lockSpaceship.Host.ActiveSelf);
        Popup.Hide();
        game.Settle();
        UIChooseSpaceship.BeginWith(4);
        Open();
        Assert.Equal((false, LocalizationManager.GetLocalizedValue("txt_ship4_skin0")), (Popup.lockSpaceship.Host.ActiveSelf, Popup.txtSpaceship.Text));
    }

    /// <summary>As any other with which the last battle began.</summary>
    [Theory, InlineData(0, 0), InlineData(1, 3)]
    public void After_its_first_battles_a_new_ship_is_chosen_while_there_are_passes(int passes, int ship)
    {
        ItemManager.SetNumSpaceShip(4, passes);
        UIChooseSpaceship.BeginWith(4);
        for (var battle = 0; battle < UIChooseSpaceship.FirstBattles; battle++)
        {
            Open();
            Popup.RecordItemInGame();
            UIChooseSpaceship.TakePass();
            Popup.Hide();
            game.Settle();
        }
        Open();
        Assert.Equal(ship, ItemManager.startShip);
    }

    [Fact]
    public void Another_ship_than_the_one_just_bought_is_kept_for_the_next_battles()
    {
        const int Another = 5;
        // Another is an index from zero, while SetNumSpaceShip counts ships from one, hence the 1
        // that is added.
        ItemManager.SetNumSpaceShip(Another + 1, Plenty);
        UIChooseSpaceship.BeginWith(4);
        // One round more than there are first battles, to show that the other choice also holds
        // after they have ended.
        for (var battle = 0; battle <= UIChooseSpaceship.FirstBattles; battle++)
        {
            Open();
            // The bought ship is offered just the first time; from then on it is the one recorded
            // in the round before.
            Assert.Equal(battle == 0 ? 3 : Another, ItemManager.startShip);
            ItemManager.startShip = Another;
            Popup.RecordItemInGame();
            Popup.Hide();
            game.Settle();
        }
    }

    [Theory]
    [InlineData(false, false, "5 5 5 5 5 5 5", 100), InlineData(true, false, "4 5 5 4 5 5 4", 95), InlineData(true, true, "5 5 5 5 5 5 5", 100)]
    [InlineData(true, true, "5 5 5 5 5 5 5", 100, true)]
    public void Who_quits_before_his_battle_opens_or_is_cut_off_in_it_has_all_back(bool isOpen, bool isKilled, string owned, int energy, bool isAgain = false)
    {
        const int Pilot = 2;
        PilotManager.SetPilotUnlock(Pilot, 1, PilotSource.NONE, "");
        PilotManager.SetPilotUsing(Pilot);
        // The distance between the pilot's energy and the player's. It has to be the same after
        // the restart, which shows that both are charged and refunded by the same amount.
        var rested = PilotManager.GetPilotEnergy(Pilot) - ItemManager.GetPVPEnergy();
        if (isAgain)
            Lose();
        else
            Open();
        PressBooster(Bullet);
        PressBooster(Bomb);
        TakeShip(4);
        game.Press(Popup.btnStart);
        Assert.True(game.RunUntil(() => Scenes.Current == (isOpen ? "Level" : "Loading"), 10));
        game.Run(isOpen ? 3 : 0);
        // Restarts twice, because a refund that is not marked as done would be paid again: 100
        // energy would become 105 and five units six.
        for (var i = 0; i < 2; i++)
        {
            StoreFile.Finish();
            game.Step(2);
            // Called again after the two steps, so that whatever they have saved is finished as
            // well before the game is cut off.
            StoreFile.Finish();
            game.Restart(isKilled);
            game.Load("Start");
            Assert.True(game.RunUntil(static () => Scenes.Current is "Home" or "Level", 30));
            Assert.Equal((owned, energy, energy + rested), (Owned, ItemManager.GetPVPEnergy(), PilotManager.GetPilotEnergy(Pilot)));
        }
    }

    /// <summary>A level, and prepares it again from its result.</summary>
    void Lose()
    {
        game.Load("Level");
        game.Run(1);
        GameManager.Instance.ShowLose();
        game.Run(2);
        UIGameplay.instance.ClickReplayLose();
        game.Settle();
    }

    [Fact]
    public void The_boosters_arrive_in_the_battle_and_are_offered_again_after_it()
    {
        Open();
        PressBooster(Bullet);
        PressBooster(Bomb);
        TakeShip(4);
        game.Press(Popup.btnStart);
        Assert.True(game.RunUntil(static () => Scenes.Current == "Level", 10));
        game.Step(3);
        Assert.Equal((true, true, false, 3), (ItemManager.powerUp, ItemManager.activeBoom, ItemManager.life, PlayerController.Instance.typeBull));
        Assert.True(GameManager.Instance.hud.btnBomb.Host.ActiveSelf);

        Open();
        // The choice of the battle that has begun is made again in the new popup, without a press.
        Assert.Equal([Bullet, Bomb], Enumerable.Range(0, 6).Where(static i => Popup.cells[i].cell.Chosen));
        Assert.Equal(3, ItemManager.startShip);
        game.PressBack();
        Assert.Equal("Home", Next);
        // Leaving gives back what the second popup had chosen, not what the battle has used, so
        // the counts stay at 4 and do not return to 5.
        Assert.Equal("4 5 5 4 5 5 4", Owned);
    }

    [Fact]
    public void The_gift_after_a_loss_is_flown_costs_nothing_and_changes_no_later_choice()
    {
        Open();
        PressBooster(Shield);
        TakeShip(4);
        Start();

        (ItemManager.retryBooster, ItemManager.retryShip, ItemManager.retrySkin) = (1, 3, 2);
        Open();
        PressBooster(Shield);
        Assert.True(Popup.cells[Shield].cell.Chosen);
        // Read with the shield already chosen and just before the start, so that the comparison
        // after it covers the whole charge.
        var owned = Owned;
        Start();
        Assert.Equal((owned, true), (Owned, ItemManager.activeInvi));
        // The gift names its ship by number: 3 is flown as typeBull 2, and the skin is looked up
        // under the number as well.
        Assert.Equal((2, 2), (PlayerController.Instance.typeBull, ItemManager.GetSpaceshipSkinIndex(3)));

        Open();
        // Ship index 3 is the one taken for the first battle. The gift was flown in between but
        // has not replaced it as the remembered choice.
        Assert.Equal((true, 3), (Popup.cells[Shield].cell.Chosen, ItemManager.startShip));

        void Start()
        {
            game.Press(Popup.btnStart);
            // Waits for both scenes in turn. The second start is made while Level is still the
            // current scene, so waiting for Level alone would succeed before the new battle has
            // loaded.
            foreach (var scene in new[] { "Loading", "Level" })
                Assert.True(game.RunUntil(() => Scenes.Current == scene, 10));
            game.Step(3);
        }
    }

    [Theory]
    [InlineData(Bullet, 0, 1, 0, 1), InlineData(Bomb, 0, 2, 0, 2), InlineData(Bomb, 0, 7, 5, 2), InlineData(SlowMotion, 0, 4, 0, 4), InlineData(SlowMotion, 0, 3, 3, 4)]
    [InlineData(Bomb, 2, 6, 0, 6), InlineData(Bomb, 2, 5, 5, 6), InlineData(Shield, 3, 6, 0, 6)]
    public void A_booster_is_bought_only_with_crystals_that_are_there(int button, int kind, int crystals, int left, int price)
    {
        Own(0);
        Crystals = crystals;
        ItemManager.SetBombUnlocked_Dragonfire(kind > 0);
        ItemManager.SetShieldUnlocked_LA(kind > 0);
        Open();
        PressBooster(button);
        // Kind 0 is what pressing the booster already asks for; another kind has to be picked from
        // the list that opens.
        if (kind > 0)
            game.Press(Popup.kinds.cells[kind]);
        Assert.Equal(($"{price}", Atlas.Load("ui/icons/crystal")), (UIDialogBuyItem.Instance.btnBuy.Text, UIDialogBuyItem.Instance.btnBuy.icon.Picture));
        game.Press(UIDialogBuyItem.Instance.btnBuy);
        // Derived from the case itself: 5 left and a price of 2 make the 7 there were, so it was
        // bought; 3 left and a price of 4 do not make 3, so it was not.
        var isBought = left + price == crystals;
        Assert.Equal((left, isBought, !isBought), (Crystals, Popup.cells[button].cell.Chosen, UIDialogBuyItem.hasInstance));

        // It is the player's own now, battle or not.
        PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        // The price is turned back into units: 4 crystals for one SlowMotion, 1 for a Bullet, 2
        // for the others. A Bomb of kind 2 for 6 crystals thus leaves 3 units, as that kind uses
        // three at once.
        Assert.Equal(isBought ? price / (button == SlowMotion ? 4 : button == Bullet ? 1 : 2) : 0, WKEncryptedData.GetInt(counts[button]));
        Assert.Equal(left, Crystals);
    }

    [Theory]
    [InlineData(7, Bomb, 0, 5, "∞"), InlineData(7, Bomb, 1, 3, "x3"), InlineData(13, Bomb, 2, 2, "x2"), InlineData(14, Bomb, 2, 5, "∞"), InlineData(6, Bomb, 0, 4, "x4")]
    [InlineData(8, Shield, 0, 5, "∞"), InlineData(8, Shield, 3, 2, "x2")]
    public void A_high_VIP_level_takes_boosters_without_end(int vip, int button, int kind, int left, string shown)
    {
        DecodeData.Set(GAMESTATE.VIP, vip);
        ItemManager.vip = vip;
        ItemManager.SetBombUnlocked_Thunder(true);
        ItemManager.SetBombUnlocked_Dragonfire(true);
        ItemManager.SetShieldUnlocked_LA(true);
        Open();
        PressBooster(button);
        game.Press(Popup.kinds.cells[kind]);
        // Picking a kind must close the list, or it would lie over the start button pressed below.
        Assert.Null(Popup.kinds.OrNull());
        Assert.Equal(shown, Popup.cells[button].cell.amount.Text);
        game.Press(Popup.btnStart);
        Assert.Equal((left, kind), (WKEncryptedData.GetInt(counts[button]), button == Bomb ? ItemManager.typeActiveBomb : ItemManager.typeActiveInvi));
    }

    [Fact]
    public void Boosters_open_with_the_players_level()
    {
        Level = 5;
        Open();
        // Stops at the first hidden cell. At level 5 that comes after the Bomb, which is shown as
        // the next booster but opens at 6, so pressing it must choose nothing.
        for (var i = 0; Popup.cells[i].Host.Active; i++)
            PressBooster(i);
        Assert.Equal([Bullet, Super, Health], Enumerable.Range(0, 6).Where(static i => Popup.cells[i].cell.Chosen));
    }

    [Theory]
    [InlineData(2, "", false), InlineData(3, "3 4", false), InlineData(7, "3 4 5 6 7 8", false), InlineData(8, "3 4 5 6 7 8", true)]
    public void A_new_player_sees_what_he_has_and_the_next_booster(int level, string boosters, bool hasShip)
    {
        Level = GameManager.levelScene = level;
        Open();
        Assert.Equal(boosters, string.Join(' ', Popup.cells.Where(static cell => cell.Host.Active).Select(static cell => cell.booster.level)));
        Assert.Equal((hasShip, false), (Popup.btnSpaceship.Host.Active, Popup.modes.Host.Active));
        game.Press(Popup.btnStart);
        Assert.Equal("Loading", Next);
    }

    [Fact]
    public void The_first_of_each_booster_is_a_gift_once()
    {
        Own(0);
        // The first 3 brings a Bullet and the 4 a Super. The second 3, and the 3 after a higher
        // level, must bring nothing more, so one unit of each is left at the end.
        foreach (var level in new[] { 3, 3, 4, 3 })
        {
            Level = GameManager.levelScene = level;
            Open();
            game.PressBack();
        }
        Assert.Equal("1 1 0 0 0 0 0", Owned);
        Open();
        PressBooster(Bullet);
        Assert.True(Popup.cells[Bullet].cell.Chosen);
    }

    [Fact]
    public void A_new_booster_is_explained()
    {
        // The level at which the Bomb opens, so the hint has to speak of it.
        Level = GameManager.levelScene = 6;
        Open();
        Assert.EndsWith(LocalizationManager.GetLocalizedValue("txt_hint_bomb"), Popup.txtHint.Text);
    }

    [Theory]
    [InlineData(10, 0, 20), InlineData(10, 1, 20), InlineData(10, 2, 40), InlineData(50, 2, 200), InlineData(60, 2, 230), InlineData(99, 1, 170), InlineData(100, 1, 200), InlineData(120, 1, 240)]
    public void Harder_difficulties_ask_for_stars(int level, int difficulty, int stars) => Assert.Equal(stars, UICustomItem.StarsFor(level, difficulty));

    [Theory]
    [InlineData(0, 10, 0, 0, null), InlineData(1, 40, 1, 1, null), InlineData(3, 40, 2, 2, null)]
    [InlineData(0, 40, 0, 1, "msg_pass_medium"), InlineData(1, 40, 1, 2, "msg_pass_hard_mode_first")]
    [InlineData(1, 19, 0, 1, "msg_require_star"), InlineData(2, 39, 1, 2, "msg_require_star"), InlineData(2, 10, 1, 1, "msg_require_star")]
    public void Difficulties_open_one_after_the_other_and_a_closed_one_costs_nothing(int passed, int starsElsewhere, int offered, int asked, string reason)
    {
        // Clears the results of the other levels, so that the stars depend on the numbers of the
        // case alone.
        for (var level = 1; level < Level; level++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 0);
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 10, passed);
        // Fills the sum of stars up to the wanted number through the hero levels. It has to follow
        // the results written above, because these already count in GetAllCurrentStar.
        DecodeData.Set(GAMESTATE.LEVEL_HERO, 1 + starsElsewhere - ItemManager.GetAllCurrentStar());
        Open();
        Assert.Equal(offered, Popup.index);
        PressBooster(Bullet);
        game.Press(Popup.txtMode[asked]);
        var text = reason == null ? null : LocalizationManager.GetLocalizedValue(reason, Popup.conditionStar);
        Assert.Equal(reason != null, Popup.txtRequire.Text == text);
        game.Press(Popup.btnStart);
        Assert.Equal(reason == null ? (95, "4 5 5 5 5 5 5", "Loading") : (100, "5 5 5 5 5 5 5", null), (ItemManager.GetPVPEnergy(), Owned, Next));
    }

    [Theory]
    [InlineData(9, false, 0), InlineData(10, true, 1)] // ten stars open the second one in the first levels, whatever level the player is at
    public void There_is_a_choice_once_the_stars_open_one(int stars, bool hasChoice, int offered)
    {
        (Level, GameManager.levelScene) = (8, 3);
        DecodeData.Set(GAMESTATE.LEVEL_HERO, 1 + stars - ItemManager.GetAllCurrentStar());
        Open();
        Assert.Equal((hasChoice, offered), (Popup.modes.Host.Active, Popup.index));
    }

    [Fact]
    public void The_arrows_choose_a_difficulty_only_while_the_popup_is_on_top()
    {
        Open();
        var offered = Popup.index;
        PressArrow();
        Assert.Equal(offered + 1, Popup.index);
        Popup.ClickSpaceShip();
        PressArrow();
        Assert.Equal(offered + 1, Popup.index);
        game.PressBack();
        Popup.ChooseMode(0);
        Popup.ClickStart();
        PressArrow(); // it is still going
        Assert.Equal(0, GameManager.difficultLevelCampaign);

        // Holds the key for two frames and runs one more after its release, so that the next call
        // counts as a new press and not as the same one still held.
        void PressArrow()
        {
            Input.PressKey(Key.Right);
            game.Step(2);
            Input.ReleaseKey(Key.Right);
            game.Step(1);
        }
    }

    [Fact]
    public void Without_energy_there_is_no_battle_and_more_is_offered()
    {
        // Adds -96 to the full 100 and leaves 4, one less than the level costs.
        ItemManager.SetPVPEnergy(-96);
        Open();
        PressBooster(Bullet);
        game.Press(Popup.btnStart);
        Assert.True(PopupBonusEnergy.hasInstance);
        game.PressBack();
        // The back key closes the offer of energy alone; the preparation below it stays open with
        // its choice intact.
        Assert.True(Popup.cells[Bullet].cell.Chosen);
        Assert.Equal((4, "5 5 5 5 5 5 5"), (ItemManager.GetPVPEnergy(), Owned));
    }

    [Fact]
    public void A_level_that_is_yet_to_come_costs_nothing()
    {
        GameManager.levelScene = SyncDataUtil.MAX_LEVEL + 1;
        Open();
        game.Press(Popup.btnStart);
        Assert.Equal((100, "5 5 5 5 5 5 5", null), (ItemManager.GetPVPEnergy(), Owned, Next));
    }

    [Theory]
    [InlineData(3, 100, true), InlineData(3, 2, false), InlineData(5, 100, false)]
    public void After_one_of_the_first_levels_the_player_goes_on(int level, int energy, bool isHeld)
    {
        game.Load("Level");
        game.Step(2);
        (Level, GameManager.levelScene) = (level, level);
        ItemManager.SetPVPEnergy(energy - 100);
        Open();
        Assert.Equal(!isHeld, Popup.btnClose.Host.ActiveSelf);
        game.PressBack();
        Assert.Equal((isHeld, isHeld ? null : "Home"), (UICustomItem.hasInstance, Next));
    }

    [Fact]
    public void A_saved_run_goes_on_for_free_with_boosters_that_it_has_not_seen()
    {
        WKEncryptedData.SetInt("SaveLife", 2);
        WKEncryptedData.SetInt("SaveGameNew", 1);
        // Marks the Bomb as used in the saved run, so pressing it below must not choose it.
        ItemManager.SetItemUsedEndless(Bomb, 1);
        ItemManager.SetPVPEnergy(-100);
        Open(isEndless: true);
        PressBooster(Bomb);
        PressBooster(Shield);
        Assert.Equal([Shield], Enumerable.Range(0, 6).Where(static i => Popup.cells[i].cell.Chosen));
        game.Press(Popup.btnStart);
        // Closing the question with the back key neither starts nor drops the run, and so start
        // has to be pressed a second time.
        game.PressBack(); // is no answer
        Assert.Equal(1, WKEncryptedData.GetInt("SaveGameNew"));
        game.Press(Popup.btnStart);
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.Equal(("LoadingEndLess", 0, 1), (Next, ItemManager.GetPVPEnergy(), WKEncryptedData.GetInt("SaveGameNew")));
        // Just the Shield is charged. No energy is needed, since going on with a run that was paid
        // for is free.
        Assert.Equal("5 5 5 5 4 5 5", Owned);
        Assert.Equal([Bomb, Shield], Enumerable.Range(0, 7).Where(static i => ItemManager.GetItemUsedEndless(i) == 1));
    }

    [Fact]
    public void A_new_run_is_paid_for_and_knows_only_its_own_boosters()
    {
        WKEncryptedData.SetInt("SaveLife", 2);
        WKEncryptedData.SetInt("SaveGameNew", 1);
        WKEncryptedData.SetInt("mileStoneWave", 4);
        ItemManager.SetItemUsedEndless(Bomb, 1);
        Open(isEndless: true);
        // Costs nothing as long as the saved run can go on. Answering No gives it up, and the same
        // popup then asks for 10 and opens the Bomb again, so start is pressed once more.
        Assert.Equal("0", Popup.txtEnergy.amount.Text);
        game.Press(Popup.btnStart);
        game.Press(DialogConfirm.Instance.NoButton);
        Assert.Equal(("10", true), (Popup.txtEnergy.amount.Text, Popup.cells[Bomb].IsOpen));
        // Set after the saved run was given up, so the start of the new one has to clear the marks
        // itself. Otherwise the Shield would show up beside Health at the end.
        ItemManager.SetItemUsedEndless(Shield, 1); // in a run that came to its end
        PressBooster(Health);
        game.Press(Popup.btnStart);
        Assert.Equal(("LoadingEndLess", 90, 0), (Next, ItemManager.GetPVPEnergy(), WKEncryptedData.GetInt("SaveGameNew")));
        Assert.Equal([Health], Enumerable.Range(0, 7).Where(static i => ItemManager.GetItemUsedEndless(i) == 1));
    }

    [Fact]
    public void A_run_after_a_trial_in_the_hangar_is_no_trial()
    {
        GameManager.levelScene = 0;
        Open(isEndless: true);
        game.Press(Popup.btnStart);
        Assert.True(game.RunUntil(static () => LevelManager.instanceExists && LevelManager.Instance.coutWave == 1, 15));
        game.Press(UIGameplay.instance.btnPause);
        game.Press(UIPause.Instance.btnMenu);
        // A trial would lead to Upgrade from here, so Home shows that the run was not taken for
        // one.
        Assert.Equal("Home", Next);
    }

    [Fact]
    public void After_a_defeat_one_booster_is_pointed_out_and_each_only_once()
    {
        // The same level as the one prepared below; the last opening, for level 9, must point out
        // nothing.
        GAMESTATE.lastLoseLevel = 10;
        var pointed = new List<int>();
        for (var i = 0; i < 3; i++)
        {
            GameManager.levelScene = 10;
            Open();
            pointed.AddRange(Enumerable.Range(0, 6).Where(static i => Popup.cells[i].IsPointedOut));
            game.PressBack();
        }
        // Three openings give three different boosters. Two pointed out at once, or the same one
        // twice, would make the list longer or repeat a number.
        Assert.Equal([Bullet, Super, Health], pointed);
        GameManager.levelScene = 9;
        Open();
        Assert.DoesNotContain(Popup.cells, static cell => cell.IsPointedOut);
    }

    [Theory]
    [InlineData("start", "Loading", "4 5 5 5 5 5 5"), InlineData("upgrade", "Upgrade", "5 5 5 5 5 5 5"), InlineData("back", null, "5 5 5 5 5 5 5"), InlineData("all skins", "Card", "5 5 5 5 5 5 5"), InlineData("all owned", "Loading", "4 5 5 5 5 5 5")]
    public void A_recommendation_does_not_keep_from_the_battle_nor_cost_boosters(string answer, string scene, string owned)
    {
        if (answer == "all owned")
            DecodeData.Set(GAMESTATE.CARD_SUPER_TIME, 1); // the one that costs nothing
        if (answer is "all owned" or "all skins")
            for (var skin = 0; skin < 40; skin++)
                Inventory.SetUnlockShipSkin($"{skin / 4 + 1}{skin % 4}", 1, SkinUnlockType.Event, "");
        Open();
        PressBooster(Bullet);
        ItemManager.isRecommendShowFirst = false;
        UIRecommnedGun.Show(TypeRecommend.SKIN);
        if (answer == "back")
            game.PressBack();
        else if (answer != "all owned")
            game.Press(answer == "start" ? UIRecommnedGun.Instance.btnClose : UIRecommnedGun.Instance.btnUpgrade);
        game.Settle();
        Assert.Equal((scene, owned, scene == null), (Next, Owned, UICustomItem.hasInstance));
        Assert.Equal(answer == "upgrade", ItemManager.isTryNow); // the hangar opens on it
    }

    [Fact]
    public void Tab_claims_the_weeks_quest_that_Enter_leads_past()
    {
        // Sets the progress to the target itself, the least with which the quest is ready to be
        // claimed.
        ItemManager.SetItemWeekyQuest(WeekyQuestManager.Current.target);
        Open();
        Input.PressKey(Key.Tab);
        game.Step(2);
        Input.ReleaseKey(Key.Tab);
        Assert.Equal((1, false), (DecodeData.Get(GAMESTATE.TICKET), WeekyQuestManager.IsReady));
    }
}
