/*
 * Drives the mode's home scene through its own buttons and checks what the player is left with:
 * energy, coins, sapphires, gifts, talents and the pass. Tests create a TestGame, load the scene,
 * press, advance the game by hand and then compare. Balances and waves are set after
 * CheckingCurrentSeason and, where the opening view depends on them, before the scene is loaded.
 * Mode looks the manager up at each use, so the same expressions still work after a restart.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

public class RunHomeTests
{
    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    [Fact]
    public void From_the_map_through_a_run_to_the_talents()
    {
        using var game = new TestGame();
        game.Load("RaduvizoZHome");
        var map = (UIRaduvizoZMap)UIRaduvizoZ.instance.Tabs[0];
        game.Run(1);
        // The second chapter cannot be played yet, so its button must cost nothing: energy stays
        // at 5 and only the first chapter brings it to 4.
        game.Press(map.road.cells[1].PlayButton);
        Assert.Equal(5, Mode.XEnergy);
        game.Press(map.road.cells[0].PlayButton);
        Assert.True(game.RunUntil(static () => Mode.currentWave == 1));
        Assert.Equal(4, Mode.XEnergy);
        Player.Instance.Die(true, "RaduvizoZ Quit");
        Assert.True(game.RunUntil(static () => UIGameplay.instance.InChildren<UIRaduvizoZEndgame>() is { ui.Active: true }));
        game.Press(UIGameplay.instance.InChildren<UIRaduvizoZEndgame>().btnOn);
        Assert.True(game.RunUntil(static () => UIRaduvizoZ.instance is { CurrentTab: UIRaduvizoZ.TAB_INDEX.TALENT }));

        game.Run(1);
        var talents = (UIRaduvizoZTalent)UIRaduvizoZ.instance.Tabs[2];
        // The coins of the one short run pay for a single talent. The second press finds no coins
        // left and must not teach row 2.
        game.Press(talents.unlockBtn);
        game.Press(talents.unlockBtn);
        Assert.Equal((0, true, false),
            (Mode.XCoin, RaduvizoZTalent.Instance.GetTalentActiveState(1, RaduvizoZTalent.Mid),
                RaduvizoZTalent.Instance.GetTalentActiveState(2, RaduvizoZTalent.Mid)));
    }

    /// <summary>The golden button never stays on what is learned while there is something else that the player can pay.</summary>
    [Fact]
    public void Learning_goes_on_to_what_can_be_learned_next()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        Mode.SetXCoin(100, TransactionSource.None, "");
        Mode.SetXSapphire(30, TransactionSource.None, "");
        // Set before the load, because the scene is to open on this tab and the loop below presses
        // a button that lies there.
        Mode.OpenTab = UIRaduvizoZ.TAB_INDEX.TALENT;
        game.Load("RaduvizoZHome");
        game.Run(1);
        var talents = (UIRaduvizoZTalent)UIRaduvizoZ.instance.Tabs[2];
        // Each round must make the sum of both currencies smaller. That also bounds the loop: a
        // button stuck on a learned talent fails the assertion instead of being pressed forever.
        while (Mode.IsCanUpgradeTalent())
        {
            var owned = Mode.XCoin + Mode.XSapphire;
            game.Press(talents.unlockBtn);
            Assert.True(Mode.XCoin + Mode.XSapphire < owned);
            game.Run(1);
            // Learning may open the weapon window, left by equipping, or the talent window, left
            // with the back key. Either is closed before the next press.
            if (talents.weapon is { Host.Active: true })
                game.Press(talents.weapon.EquipButton.button);
            else if (UIRunTalent.hasInstance)
                game.PressBack();
            game.Run(0.5f);
        }
        Assert.Equal((RaduvizoZ.CONSTANTS.WEAPON_NAME.TECH_MISSILE, false), (ShipStatsManager.Instance.Weapon, talents.weapon.Host.Active));
        // Leaves out zero or negative values and those above the number of weapon data entries.
        var weapons = Enum.GetValues<WEAPON_NAME>().Where(static weapon => weapon > 0 && (int)weapon <= Mode.WeaponDatas.Count()).ToArray();
        var shown = Array.ConvertAll(weapons, Read);
        // Reads the weapons in ascending order, then in descending order, and turns the second
        // list round to match. A row left over from the weapon shown before would make the two
        // differ. AsEnumerable selects LINQ's Reverse, which does not turn the array itself round.
        Assert.Equal(shown, weapons.AsEnumerable().Reverse().Select(Read).Reverse()); // whichever was there before
        talents.weapon.Show(RaduvizoZ.CONSTANTS.WEAPON_NAME.NOVICE_GUN);
        game.Run(1);
        game.PressBack();
        game.Run(0.5f);
        Assert.Equal(("RaduvizoZHome", false, 0), (Scenes.Current, talents.weapon.Host.Active, RaduvizoZManager.CloseActions.Count));

        string Read(WEAPON_NAME weapon)
        {
            // Only rows with an active parent are joined, since a hidden row may still hold an
            // older text.
            talents.weapon.Show(weapon);
            return string.Concat(talents.weapon.statsText.Where(static row => row.Transform.Parent.Host.Active).Select(static row => row.Text));
        }
    }

    /// <summary>One press takes all that is ready, once.</summary>
    [Fact]
    public void Gifts_of_the_map_are_taken_together()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        Mode.SetHighestWave(17, 0);
        game.Load("RaduvizoZHome");
        game.Run(1);
        Assert.Equal(2, UIRaduvizoZ.instance.page.foot.badges[0].Count);
        var rewards = ((UIRaduvizoZMap)UIRaduvizoZ.instance.Tabs[0]).road.cells[0].Rewards;
        game.Press(rewards.InChildren<ItemCell>());
        game.Run(1);
        Assert.Equal([(TypeRewardAll.X_SAPPHIRE, 20), (TypeRewardAll.GOLD, 1000)],
            UIRewardAll.Instance.itemReward.Select(static reward => (reward.Kind, reward.Amount)));
        game.Settle();
        Assert.Equal((20, 2), (Mode.XSapphire, Mode.chapterData[0].rewards.Count(static reward => reward.State == REWARD_STATES.IS_CLAIMED)));
        // A second claim finds both gifts taken, so the sapphires stay at 20.
        Mode.ClaimRewards(Mode.chapterData[0]);
        Assert.Equal(20, Mode.XSapphire);
    }

    /// <summary>Where gifts wait, else at the first chapter that is not beaten. There it goes once they are taken.</summary>
    [Fact]
    public void The_map_opens_where_the_player_is()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        Mode.SetHighestWave(WAVE_MAX, 0);
        Assert.Equal(0, Open());
        // Taken after Open has loaded the scene, so that it is the road now on display.
        var road = ((UIRaduvizoZMap)UIRaduvizoZ.instance.Tabs[0]).road;
        game.Press(road.cells[0].ClaimButton);
        Assert.True(game.RunUntil(static () => UIRewardAll.IsShowing()));
        while (UIRewardAll.GoOn())
            game.Run(1);
        Assert.Equal(1, road.Page);
        Assert.Equal(1, Open());

        int Open()
        {
            game.Load("RaduvizoZHome");
            game.Run(1);
            return ((UIRaduvizoZMap)UIRaduvizoZ.instance.Tabs[0]).road.Page;
        }
    }

    [Fact]
    public void A_season_tells_when_it_ends()
    {
        using var game = new TestGame();
        Assert.Equal("", Told(0));
        // 50.5 hours are 2 days and 2.5 hours. The half hour is dropped from the text and also
        // absorbs the time that passes while the scene loads.
        Assert.Equal("Ends in 2d 2h", Told(ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddHours(50.5))));

        string Told(long end)
        {
            GAMESTATE.miniEventInfor = [new() { type = MiniEvent.UNIVERSE_X, enable = true, endTime = end }];
            game.Load("RaduvizoZHome");
            return ((UIRaduvizoZMap)UIRaduvizoZ.instance.Tabs[0]).EndsTime.Text;
        }
    }

    /// <summary>The pass is kept, and the sapphires of a day are two purchases.</summary>
    [Fact]
    public void What_is_bought_arrives()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        var present = new Present(TransactionSource.None, DetailSource.NONE);
        present.Give(TypeRewardAll.X_SAPPHIRE, 10);
        UIWatchAds.Show();
        game.Settle();
        game.Press(UIWatchAds.Instance.buyXCoinBtn);
        game.Settle();
        // The ten sapphires given above are spent on fifty coins.
        Assert.Equal((50, 0), (Mode.XCoin, Mode.XSapphire));
        Mode.SetXMapRewardIAP(true);
        // The pass must survive the restart, count for a later chapter too, and no longer be for
        // sale.
        game.Restart();
        Assert.True(Mode.XMapRewardIAP && Mode.chapterData[3].isPaid);
        UIWatchAds.Show();
        Assert.False(UIWatchAds.Instance.buttonBuyBattlePass.Interactable);
    }
}
