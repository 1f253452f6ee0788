/*
 * Switches on one special bomb or shield in a battle and checks how long it works and what it acts
 * on. The kind is chosen through static ItemManager fields in the before callback handed to
 * ShipGame; the test then sets the booster off with a click method and moves time on with Run.
 * Times add up from the click, so changing one Run shifts the checks after it.
 */
namespace Torvane;

public class SpecialBoosterTests
{
    static ItemInGamePlay Boosters => ItemInGamePlay.Instance;

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2.5f, 3.5f)]
    public void The_dragonfire_bomb_burns_a_second_longer_than_it_is_charged(float energy, float seconds)
    {
        using var game = new ShipGame(before: static () => (ItemManager.activeBoom, ItemManager.typeActiveBomb) = (true, (int)BombType.Dragonfire));
        var stone = Boosters.dragonfireBomb;
        stone.energy = energy;
        Boosters.Give(BoosterType.Bomb);
        Boosters.BoomClick(false, false);
        // The fire must still burn at seconds + 0.9 after the click and be out at seconds + 1.4:
        // for an energy of 2.5 that is 4.4 and 4.9.
        game.Run(1.1);
        Assert.True(stone.fire.IsEmitting);
        game.Run(seconds - 0.2);
        Assert.True(stone.fire.IsEmitting);
        Assert.False(Boosters.BoomClick(false, false)); // a second one would put it out
        game.Run(0.5);
        Assert.False(stone.fire.IsEmitting);
        game.Run(3);
        Assert.False(stone.Host.Active);
        Assert.Equal(energy, stone.energy);
    }

    [Fact]
    public void Kills_charge_the_dragonfire_bomb_up_to_its_most()
    {
        using var game = new ShipGame(before: static () => (ItemManager.activeBoom, ItemManager.typeActiveBomb) = (true, (int)BombType.Dragonfire));
        var stone = Boosters.dragonfireBomb;
        stone.AddEnergy(EnemyType.Normal);
        Assert.Equal(0.05f, stone.energy, 0.001f);
        Assert.Equal("", game.Battle.hud.txtDragonfireBomb.Text);
        // Four bosses bring the charge to exactly 3 although it began at 0.05, so the 3 is an
        // upper limit and not a sum.
        for (var boss = 0; boss < 4; boss++)
            stone.AddEnergy(EnemyType.WkBoss);
        Assert.Equal(3, stone.energy);
        Assert.Equal("x3", game.Battle.hud.txtDragonfireBomb.Text);
    }

    /// <summary>A new life begins safe from all heat but that of the shield, which makes shots stronger.</summary>
    [Fact]
    public void The_fire_shield_burns_also_while_nothing_can_hurt_the_ship()
    {
        using var game = new ShipGame(before: static () => (ItemManager.activeInvi, ItemManager.typeActiveInvi) = (true, (int)ShieldType.Fire));
        game.Ship.SetInvul(2);
        Boosters.InviClick(false);
        // The burning outlasts the two seconds of SetInvul and ends between 9 and 11 seconds after
        // the click.
        game.Run(9);
        Assert.Equal(TemperatureState.burned, game.Ship.tempState);
        game.Run(2);
        Assert.Equal(TemperatureState.normal, game.Ship.tempState);
    }

    [Fact]
    public void Scales_cut_and_stop_bullets_while_the_shield_is_up_but_nothing_else()
    {
        using var game = new ShipGame(before: static () => (ItemManager.activeInvi, ItemManager.typeActiveInvi) = (true, (int)ShieldType.LA));
        Boosters.InviClick(false);
        game.Run(1);
        var scales = Boosters.objShieldLA.Get<WKShield_DidivarIrevi>();
        Assert.All(scales.sections, static scale => Assert.True(scale.bc.Host.Active));
        Assert.Equal(20, scales.sections[0].bc.dmg);
        Assert.False(ItemManager.isInvi);
        // At speed 4 the bullet could cover 2.4 units in 0.6 seconds, more than the 2 to the ship.
        // As isInvi is false, it is the scales that must stop it.
        var bullet = PoolUtils.Spawn<EBull>("BullEnemy", game.Ship.Transform.Position + new Vector2(0, 2));
        bullet.speed = 4;
        game.Run(0.6);
        Assert.False(bullet.Host.Active);
        Assert.False(game.Ship.isDie);
        game.Run(GameplayConfig.Get(GameplayConfigId.LASdur) - ItemInGamePlay.shieldFadeOutTime);
        Assert.All(scales.sections, static scale => Assert.False(scale.bc.Host.Active));
        game.Run(2);
        Assert.False(Boosters.objShied.Active);
        Assert.Null(Boosters.onFadeOutShield);
    }
}
