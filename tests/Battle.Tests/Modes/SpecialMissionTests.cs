/*
 * Plays the special missions of ships and drones in a TestGame, from the popup or the bare level
 * up to the result and the way back. Some tests write the choice into the static fields of
 * ItemManager with Choose and load the level themselves, so Choose has to come before the loading.
 * Others go the way of the player, through ClickStart of a popup or through Missions.Begin, and
 * then wait for the scene or the battle with RunUntil. Each test makes its own game, disposes of
 * it at the end, and first sets the level, ships and energy that it needs.
 */
namespace Torvane;

/// <summary>The ways into the missions of ships and drones, and what they pay.</summary>
public class SpecialMissionTests
{
    /// <summary>The prize of the first victory comes once, and each difficulty of a drone has its own.</summary>
    [Theory]
    [InlineData(2, false, 0, 3000, 210), InlineData(1, false, 1, 3000, 220), InlineData(3, true, 0, 4000, 800)]
    public void The_first_victory_pays_more(int number, bool isDrone, int mode, int first, int later)
    {
        // The two victories are won in separate games, so the first leaves no mark for the second.
        // Mission 2 of a ship, for example, pays 3000 and, once passed, 210.
        Assert.Equal((first, later), (Win(isPassed: false), Win(isPassed: true)));

        int Win(bool isPassed)
        {
            using var game = new TestGame();
            if (isPassed)
            {
                // Both kinds of mark are written, that of the ship or its skin and that of the
                // drone, so the same lines serve every row of the theory.
                WKEncryptedData.SetInt((mode == 0 ? "PassLevelSpecial" : "PassSkinSpecial") + number, 1);
                DecodeData.Set(GAMESTATE.PASS_DRONE_MISSION + number, 1);
            }
            GameManager.levelScene = 5;
            Choose(number, isDrone, mode);
            game.Load("Level");
            game.Step(2);
            // Read only after the level has started, so the difference holds just what the victory
            // brings within the three steps after ShowWin.
            var before = DecodeData.Get(GAMESTATE.GOLD);
            GameManager.state = GameManager.State.Win;
            GameManager.Instance.ShowWin();
            game.Step(3);
            // The mark is 1 after a first victory and still 1 after a repeated one; a further win
            // does not count it up.
            Assert.Equal(1,
                isDrone
                    ? ItemManager.GetPassDroneSpecial(number)
                    : mode == 0 ? ItemManager.GetPassLevelSpecial(number)
                    : ItemManager.GetPassSkinSpecial(number));
            return DecodeData.Get(GAMESTATE.GOLD) - before;
        }
    }

    /// <summary>
    /// Checked in the level files themselves, without a battle: the last wave of both the ship's
    /// and the drone's level must have a "boss" entry, for all numbers in Missions.Numbers.
    /// </summary>
    [Fact]
    public void Each_mission_ends_with_a_boss() => Assert.All(Missions.Numbers.SelectMany(static number => new[] { "LevelSpecial" + number, "LevelDrone" + number }),
        static level => Assert.NotNull(LevelFile.Find(level).Waves[^1]["boss"]));

    /// <summary>Nobody waits for the first enemy, also where a mission begins with rocks.</summary>
    [Fact]
    public void Somebody_comes_in_the_first_seconds_and_nobody_waits_for_him()
    {
        using var game = new TestGame();
        Choose(4, isDrone: true, 0);
        game.Load("Level");
        // Existence in the list is not enough, the enemy has to be on the screen. Those alive then
        // belong to mini waves, and the count of SpawnEnemy stays below 1 although they are there.
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Exists(static enemy => enemy.isInsideScreen), 5));
        Assert.All(GameManager.aliveEnemies, static enemy => Assert.True(enemy.isMiniWave));
        Assert.True(SpawnEnemy.GetEnemyCount() < 1);
    }

    [Fact]
    public void A_booster_that_opens_later_cannot_come_along()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 5);
        UILevelSpecial.Show(1);
        game.Settle();
        // At level 5 the first three of the six boosters are open.
        Assert.Equal([true, true, true, false, false, false], UILevelSpecial.Instance.boosters.cells.Select(static cell => cell.IsOpen));
    }

    /// <summary>Who lacks the ship is led to the hangar, and pays nothing.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void It_starts_with_the_ship_that_it_asks_for(bool isOwned)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(5), isOwned ? 1 : 0);
        ItemManager.SetPVPEnergy(20);
        // Read back after it was set, so the price is measured against what the game really holds.
        var energy = ItemManager.GetPVPEnergy();
        UILevelSpecial.Show(5);
        game.Settle();
        UILevelSpecial.Instance.ClickStart();
        // The result is not checked here, because without the ship no battle comes and the five
        // seconds run out. The next two assertions decide: the fare is paid and the battle exists
        // only for the owner.
        game.RunUntil(() => GameManager.hasInstance, 5);
        Assert.Equal(isOwned ? ItemManager.costEnergyCampaign : 0, energy - ItemManager.GetPVPEnergy());
        Assert.Equal(isOwned, GameManager.hasInstance);
        // Ship 5 flies with typeBull 4, which counts from 0.
        if (isOwned)
            Assert.True(game.RunUntil(static () => PlayerController.Instance is { typeBull: 4 }, 3));
    }

    /// <summary>
    /// In both cases ship 5 is owned, so something else is missing: its skin in the first case and
    /// a drone in the second. The dialog then leads to the hangar, which must show the missing
    /// thing.
    /// </summary>
    [Theory]
    [InlineData(true, false), InlineData(false, true)]
    public void What_a_mission_lacks_is_on_view_in_the_hangar_and_back_leads_to_the_map(bool isSkin, bool isDrone)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(5), 1);
        ItemManager.SetPVPEnergy(20);
        game.Load("ChoseLevel");
        game.Run(1);
        // With the plain mission of ship 5 marked as passed, the popup offers the one that needs
        // the skin. The drone popup counts from 0, so 4 stands for drone 5.
        if (isSkin)
        {
            ItemManager.SetPassLevelSpecial(5, true);
            UILevelSpecial.Show(5);
            game.Settle();
            UILevelSpecial.Instance.ClickStart();
        }
        else
        {
            UIPopupSpecialDrone.Show(4);
            game.Settle();
            UIPopupSpecialDrone.Instance.ClickStart();
        }
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.True(game.RunUntil(static () => Scenes.Current == "Upgrade" && !WaitScene.IsLeaving, 5));
        game.Run(1);
        var ui = UIUpgradeShip.instance;
        // The skin page tells the first case. In the second the picked icon must be another than
        // 5, the ship that is owned.
        Assert.Equal((isSkin, isDrone), (ui.uiMainSkin.Active, IconPickUpgrade.instance.index != 5));
        // How many pages lie between the hangar and the map is left open: up to three presses are
        // allowed, and the loop stops as soon as the map is there.
        for (var presses = 0; presses < 3 && Scenes.Current != "ChoseLevel"; presses++)
        {
            game.PressBack();
            game.Run(1.5);
        }
        Assert.Equal("ChoseLevel", Scenes.Current);
    }

    [Fact]
    public void The_bombers_of_a_mission_do_not_come_along_into_the_next_battle()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        game.Load("Home");
        game.Run(1);
        ItemManager.levelSpecial = 1;
        Missions.Begin(1, isDrone: false, skin: 1);
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
        Assert.True(game.RunUntil(HasBombers, 20));
        // The mission is left while bombers are alive, which is the moment when something of it
        // could remain for the next battle.
        UIGameplay.instance.ClickNextLevel();
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home" && !WaitScene.IsLeaving, 5));
        WaitScene.LoadScene("LoadingMiniBoss");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
        // Here the full 12 seconds have to pass without a bomber. That they would have come in a
        // mission was shown just before.
        Assert.False(game.RunUntil(HasBombers, 12));

        // Bombers are known by the beginning of their object's name, so renaming those objects
        // would make the last check pass without meaning.
        static bool HasBombers() => GameManager.aliveEnemies.Any(static enemy => enemy.Host.Name.StartsWith("EnemyBomb", StringComparison.Ordinal));
    }

    /// <summary>Next is the one that can be flown now and still pays its first prize. Home is home, whatever lay open there.</summary>
    [Theory, InlineData(2, false, 3), InlineData(3, false, 5), InlineData(5, false, 1), InlineData(2, true, 1)]
    public void A_result_leads_on_to_the_next_mission_or_home(int flown, bool isDrone, int next)
    {
        // Ships 1, 2, 3 and 5 are owned. After mission 3 comes 5, because ship 4 is lacking; after
        // 5 the search starts again at 1; and a drone's mission leads to the ship mission 1.
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        foreach (var ship in new[] { 1, 2, 3, 5 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        game.Load("Home");
        game.Run(1);
        // Popups that Home opens by itself go first, so that the list of missions is what lies
        // open when the battle begins.
        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        UIMissions.Show();
        game.Settle();
        Leave(static () => UIGameplay.instance.ClickNextLevel());
        Assert.Equal((true, LocalizationManager.GetLocalizedValue("txt_mission", "S" + next)), (UIMissions.hasInstance, UILevelSpecial.Instance.frame.title.Text));
        // The first result has opened the list again, so this flight too starts with it open. It
        // must be gone after the way home.
        Leave(static () => UIGameplay.instance.ClickHome());
        Assert.False(UIMissions.hasInstance || CardPage.IsOpen);

        // The victory is only declared, not fought. The second after the arrival gives Home the
        // time to open what it wants to show.
        void Leave(Action press)
        {
            Missions.Begin(flown, isDrone, 0);
            Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
            GameManager.state = GameManager.State.Win;
            press();
            Assert.True(game.RunUntil(static () => Scenes.Current == "Home" && !WaitScene.IsLeaving, 5));
            game.Run(1);
        }
    }

    /// <summary>Pilots and items may call others, or the same one again.</summary>
    [Fact]
    public void The_drone_of_a_mission_stays_whoever_comes()
    {
        using var game = new TestGame();
        Choose(3, isDrone: true, 0);
        game.Load("Level");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 5));
        // The callers include drone 3 itself, the one of the mission. ShowDrone counts from 0,
        // hence the subtraction.
        foreach (var drone in (int[])[3, 5, 6, 1])
            BonusMiniController.ShowDrone(drone - 1);
        // The mission's drone keeps the left place, and the last one called, 1, has the right.
        Assert.Equal((3, 1), (GameManager.Instance.miniLeft, GameManager.Instance.miniRight));
        // Longer than the 20 seconds that follow, so the player cannot be lost before the drone is
        // looked at.
        Player.Instance.SetInvul(30);
        game.Run(20);
        Assert.True(MiniShipManager.Drone(3).Host.Active);
    }

    /// <summary>
    /// The mode has two meanings: for a drone it is the difficulty, for a ship 1 asks for the skin.
    /// All fields are written, also those of the other kind, so nothing of an earlier choice stays
    /// behind.
    /// </summary>
    static void Choose(int number, bool isDrone, int mode)
    {
        ItemManager.isSpecialMode = true;
        (ItemManager.isSpecialDrone, ItemManager.droneSpecialMode, ItemManager.isSpecialSkin) = (isDrone, isDrone ? mode : 0, !isDrone && mode == 1);
        ItemManager.levelSpecial = ItemManager.levelDroneSpecial = number;
    }
}
