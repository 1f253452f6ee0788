/*
 * Checks what a player finds on coming back: a gift that grows with the days away, and the gold
 * gathered meanwhile. Both are tested by handing in the time away, without moving the clock.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>Popups that give something to who comes back.</summary>
public class GiftPopupTests
{
    [Theory]
    [InlineData(6, 0, 0)]
    [InlineData(14, 2000, 1)]
    [InlineData(15, 5000, 2)]
    [InlineData(30, 10000, 3)]
    public void Who_was_away_for_long_gets_more(int days, int gold, int chest)
    {
        using var game = new TestGame();
        game.Load("Gallery");
        int before = DecodeData.Get(GAMESTATE.GOLD), ended = 0;
        UIWelcomeBack.Show(days, () => ended++);
        game.Settle();
        // After six days no window opens, and the callback still has to be called once.
        if (UIWelcomeBack.hasInstance)
            UIWelcomeBack.Instance.ClickClaim();
        game.Run(1);
        Assert.Equal((gold, 1), (DecodeData.Get(GAMESTATE.GOLD) - before, ended));
        Assert.Equal([chest == 1 ? 1 : 0, chest == 2 ? 1 : 0, chest == 3 ? 1 : 0],
            [ItemManager.GetNormalChest(), ItemManager.GetEpicChest(), ItemManager.GetMythicalChest()]);
    }

    [Fact]
    public void Gold_gathers_while_the_game_is_closed()
    {
        using var game = new TestGame();
        Table.Check(
            ("100 minutes", 120, After(100, 0)), ("two days at level 90", 2592, After(2880, 90)),
            ("level 300", 1440 * 12 / 5, After(1440, 300)), ("a clock set back", 0, After(-50, 5)));

        // Returns the gold for a time away. Level 90 earns 1.8 a minute, and 2592 is 1440 * 1.8,
        // so two days count as one. Negative minutes put the timestamp into the future, which must
        // give nothing.
        static int After(int minutes, int level)
        {
            DecodeData.Set(GAMESTATE.LEVEL, level);
            ItemManager.WriteTimestamp(GAMESTATE.TIME_OFFLINE_GOLD, ItemManager.Now.AddMinutes(-minutes));
            return OfflineGold.goldOff;
        }
    }
}
