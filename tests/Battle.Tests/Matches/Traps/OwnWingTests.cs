/*
 * Checks the wings whose gifts serve the player: hearts that become shields, shields of the turkey
 * and presents. The tests set hearts directly or let the traps throw their gifts, then move ship
 * and gift together and read the counts on the traps. The ship begins invulnerable; tests in which
 * it has to be touched, or in which its protection is measured, clear that first.
 */
namespace Torvane.Tests;

/// <summary>Wings that help the player himself against others.</summary>
public sealed class OwnWingTests : IDisposable
{
    readonly TestGame game = TestBattle.Load();

    public OwnWingTests()
    {
        TrapManager.InitInstance();
        GameManager.state = GameManager.State.Playing;
        Player.Instance.SetInvul(1000);
    }

    static TrapManager Traps => TrapManager.instance;

    static Vector2 Ship => Player.Instance.Transform.Position;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 1)]
    [InlineData(5, 1)]
    [InlineData(6, 2)]
    [InlineData(9, 3)]
    public void Hearts_make_shields(int hearts, int shields)
    {
        // Setting the hearts also sets the shields, one for three hearts, rounded down: 5 give 1,
        // 9 give 3.
        Traps.trapAngelHeart.TotalHeart = hearts;
        Assert.Equal(shields, Traps.trapAngelHeart.totalShield);
    }

    [Fact]
    public void A_shield_keeps_off_all_attacks_of_a_kind_for_a_moment()
    {
        var hearts = Traps.trapAngelHeart;
        Assert.False(hearts.BlockShipWing27());
        hearts.TotalHeart = 9;
        Assert.True(hearts.BlockShipWing27());
        Assert.True(hearts.BlockShipWing27());
        // The two blocks together cost one shield of three, since the second falls into the moment
        // that the first opened. The hearts are at 5 by now, so after a block the shields are no
        // longer a third of them.
        Assert.Equal((2, 5), (hearts.totalShield, hearts.TotalHeart));
        // Another kind of attack is kept off as well, and with minusHeart false it costs no
        // shield.
        Assert.True(hearts.BlockWingWing27(minusHeart: false));
        Assert.Equal(2, hearts.totalShield);
        // After 3.1 seconds the moment is over, and the next block takes a shield again.
        game.Run(3.1);
        Assert.True(hearts.BlockShipWing27());
        Assert.Equal(1, hearts.totalShield);
    }

    [Fact]
    public void Hearts_and_shields_are_collected_like_bullets()
    {
        // The ship has to be open to touch, as hearts and shields reach it the way bullets do.
        Player.Instance.ClearInvulStatus();
        Traps.trapAngelHeart.ShootSup();
        Traps.trapAngelHeart.ShootSup(); // too soon
        game.Run(0.4);
        // Single also proves that the second call shot nothing: two hearts on the field would make
        // it throw.
        Player.Instance.Transform.Position = Scenes.FindAll<EBull>().Single(static bullet => bullet.isSupHeartBull).Transform.Position;
        game.Run(0.3);
        Assert.Equal(3, Traps.trapAngelHeart.TotalHeart);
        Assert.False(Player.Instance.isDie);
        Traps.trapChickenRain.ActivateSupport(false);
        game.Run(1);
        Player.Instance.Transform.Position = Scenes.FindAll<EBull>().First(static bullet => bullet.isGainShieldBull).Transform.Position;
        game.Run(0.3);
        Assert.True(Traps.trapChickenRain.shieldStack > 0);
        game.Run(11);
        Assert.True(Traps.trapChickenRain.shieldActivate);
    }

    [Theory]
    [InlineData("HeartGift", true), InlineData("GreatHeartGift", true), InlineData("Orb", false)]
    public void An_arrow_takes_hearts_along_and_no_bullets(string what, bool isTaken)
    {
        var met = Content.Load("EnemyBulls/" + what).Make(new Vector2(0, 3));
        Content.Load("Pools/Arrow").Make(new Vector2(0, 3));
        game.Run(0.1);
        // A thing that is taken may be destroyed or only switched off, so either counts.
        Assert.Equal(isTaken, met.IsDestroyed || !met.Active);
    }

    [Fact]
    public void The_first_of_three_presents_ends_the_others()
    {
        var presents = Traps.trapChristmasGift;
        presents.Active(false);
        Assert.Equal(3, presents.giftDrops.Select(static gift => gift.wingDrop).Distinct().Count());
        // Only one present is brought to the ship, yet all three have to go.
        presents.giftDrops[1].Transform.Position = Ship;
        game.Run(0.1);
        Assert.True(presents.activated);
        Assert.DoesNotContain(presents.giftDrops, static gift => gift.Host.Active);
        // This time nobody touches them, and they have to leave by themselves within six seconds.
        presents.Active(false);
        game.Run(6);
        Assert.DoesNotContain(presents.giftDrops, static gift => gift.Host.Active);
    }

    /// <summary>Whoever wears the costume of that feast gets one thing more with each present.</summary>
    [Theory, InlineData(BonusDrop.POWER), InlineData(BonusDrop.SHIELD), InlineData(BonusDrop.BOMB), InlineData(BonusDrop.GOLDEN_SHIP)]
    public void A_present_brings_more_to_who_is_dressed_for_it(BonusDrop drawn)
    {
        var (ship, gun) = (Player.Instance, PlayerController.Instance);
        ship.ClearInvulStatus();
        // The rates follow the order of the enum's values. With 100 for one and 0 for the others
        // the draw is certain.
        PvpConfig.instance.bnsRates = [.. Enum.GetValues<BonusDrop>().Select(one => one == drawn ? 100 : 0)];
        ship.ChangePlayer(ShipIndex.Ship10);
        // Undressed first, to show that the present alone brings none of this, then dressed twice,
        // to show that it works again.
        foreach (var isDressed in new[] { false, true, true })
        {
            ItemManager.SetShipCostumeUsing(10, isDressed ? (int)ShipCostume.CHRISTMAS24 : 0);
            // Lets the effects of the round before run out, so that they aren't taken for those of
            // this one.
            game.Run(12);
            var power = gun.levelBull;
            Traps.trapChristmasGift.Active(false);
            Traps.trapChristmasGift.Catch(6);
            game.Run(0.2);
            // Power is compared with its level before the present, as it may carry over between
            // rounds. A bomb protects the ship just as a shield does, and sets isInvi besides.
            Assert.Equal((isDressed && drawn == BonusDrop.POWER ? 1 : 0, isDressed && drawn is BonusDrop.SHIELD or BonusDrop.BOMB, isDressed && drawn == BonusDrop.BOMB, isDressed && drawn == BonusDrop.GOLDEN_SHIP),
                (gun.levelBull - power, ship.SafeLife, ItemManager.isInvi, UIGameplay.instance?.wingActiveGolden ?? false));
        }
    }
}
