namespace Torvane;

public class BoosterTests
{
    static TestGame Battle()
    {
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        GameManager.levelScene = 1;
        ItemManager.activeBoom = ItemManager.activeInvi = true;
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.aliveEnemies.Count > 0));
        return game;
    }

    static ItemInGamePlay Boosters => ItemInGamePlay.Instance;

    [Fact]
    public void A_bomb_clears_the_field_once_and_guards_the_ship_for_two_seconds()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        var (killed, there) = (battle.totalEnemiesKilled, GameManager.aliveEnemies.Count);
        Boosters.BoomClick(false, false);
        Assert.True(ItemManager.isInvi);
        Assert.False(ItemManager.activeBoom);
        game.Run(1.1);
        Assert.InRange(battle.totalEnemiesKilled, killed + there, int.MaxValue);
        Assert.True(ItemManager.isInvi);
        game.Run(1);
        Assert.False(ItemManager.isInvi);

        Boosters.BoomClick(false, false);
        Assert.False(ItemManager.isInvi);
        Boosters.BoomClick(false, true);
        Assert.True(ItemManager.isInvi);
    }

    [Fact]
    public void A_shield_holds_ten_seconds_whatever_else_ends_before_it()
    {
        using var game = Battle();
        Boosters.InviClick(false);
        Assert.True(ItemManager.isInvi && Boosters.objShied.Active);
        game.Run(5);
        Boosters.BoomClick(false, false);
        game.Run(3);
        Assert.True(ItemManager.isInvi);
        game.Run(1.9);
        Assert.True(Boosters.objShied.Active);
        game.Run(0.2);
        Assert.False(ItemManager.isInvi || Boosters.objShied.Active);
    }

    [Fact]
    public void A_bubble_that_bursts_leaves_the_safety_of_a_bomb_alone()
    {
        using var game = Battle();
        Player.Instance.ActivateShieldBubble(true, 1);
        Boosters.BoomClick(false, false);
        game.Run(1.5);
        Assert.False(Player.Instance.isShieldBubbleActive);
        Assert.True(ItemManager.isInvi);
        game.Run(0.7);
        Assert.False(ItemManager.isInvi);
    }

    [Fact]
    public void A_bomb_near_the_end_of_a_shield_guards_its_full_time()
    {
        using var game = Battle();
        Boosters.InviClick(false);
        game.Run(9);
        Boosters.BoomClick(false, false);
        game.Run(1.5);
        Assert.False(Boosters.objShied.Active);
        Assert.True(ItemManager.isInvi);
        game.Run(0.6);
        Assert.False(ItemManager.isInvi);
    }

    [Fact]
    public void A_booster_that_is_found_after_its_use_works_again()
    {
        using var game = Battle();
        Boosters.BoomClick(false, false);
        game.Run(2.1);
        Boosters.Give(BoosterType.Bomb);
        Assert.True(ItemManager.activeBoom && GameManager.Instance.hud.btnBomb.Host.Active);
        Boosters.BoomClick(false, false);
        Assert.True(ItemManager.isInvi);
        Assert.False(ItemManager.activeBoom);
    }

    [Theory]
    [InlineData(100, 54)]
    [InlineData(10_000, 9)]
    [InlineData(1_000_000, 4)]
    public void Strong_bosses_lose_a_smaller_share_to_a_bomb(float health, float percent)
    {
        using var game = Battle();
        Assert.Equal(percent, Boosters.GetBombDmgPerc(health));
    }

    /// <summary>Pressed on the screen: it goes with its last use, unless it is only lent.</summary>
    [Theory, InlineData(BoosterType.Bomb), InlineData(BoosterType.Shield), InlineData(BoosterType.Support)]
    public void Each_works_as_often_as_it_is_there_and_one_that_is_lent_without_end(BoosterType booster)
    {
        const int Most = 4;
        Assert.Equal((2, false), Use(isLent: false));
        Assert.Equal((Most, true), Use(isLent: true));

        static int Left() => Boosters.bombUseCount + Boosters.shieldUseCount + Boosters.supportUseCount;

        (int Times, bool IsLeft) Use(bool isLent)
        {
            using var game = TestBattle.Load(() =>
            {
                (ItemManager.activeBoom, ItemManager.activeInvi, ItemManager.activeSupport) =
                    (booster == BoosterType.Bomb, booster == BoosterType.Shield, booster == BoosterType.Support);
                if (isLent)
                    (ItemManager.bombTryNow, ItemManager.shieldTryNow, ItemManager.supportTryNow) = (1, 1, 0);
            });
            Assert.True(game.RunUntil(static () => GameManager.Instance.countMove == ShipFlight.InPlay, 10));
            var hud = GameManager.Instance.hud;
            var button = booster switch { BoosterType.Bomb => hud.btnBomb, BoosterType.Shield => hud.btnShield, _ => hud.btnSupport };
            Boosters.Give(booster); // one more
            var before = Left();
            for (var press = 0; press < Most && button.Host.Active; press++)
            {
                button.Click();
                game.Run(13);
            }
            return (before - Left(), button.Host.Active);
        }
    }
}
