/*
 * Plays out what accompanies the ship for a limited time: drone wings, a fish with bubbles,
 * support guns and lasers, and a pulse buoy, besides the glitch of a teleport. A test creates the
 * helper, lets time run in measured pieces, and looks shortly before and after the moment at which
 * something has to change. Harm is read from the health that enemies have lost, or from
 * damageTaken for the parts of a boss. Some tests ban the ship's own guns, so that its fire does
 * not blur the result.
 */
using Torvane.TZScript.Gameplay.Companion;

namespace Torvane;

/// <summary>What flies with the ship for a while.</summary>
public class CompanyTests
{
    /// <summary>
    /// Place and health are all that varies; the other values of SetInfo are the same for each
    /// enemy made here.
    /// </summary>
    static Enemy Spawn(Vector2 at, int health)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", at);
        enemy.SetInfo(health, 30, 1, 10, 0, 4, false, false, false, 0, false, 0.1f, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        return enemy;
    }

    [Fact]
    public void The_wings_of_a_drone_catch_shots_until_they_close()
    {
        using var game = new ShipGame();
        var wings = UIGameplay.instance.droneWings;
        wings.SetInfo(2);
        game.Run(1);
        var shot = PoolUtils.Spawn<EBull>("BullEnemy", wings.Transform.Position);
        game.Run(0.1);
        Assert.False(shot.Host.Active);
        // This makes 2.2 seconds since SetInfo(2). The box has stopped catching after its 2
        // seconds, while the wings may take until 3.5 seconds to disappear.
        game.Run(1.1);
        Assert.False(wings.box.On);
        game.Run(1.3);
        Assert.False(wings.Host.Active);
    }

    [Fact]
    public void A_fish_blows_bubbles_that_shield_the_ship_and_swims_away()
    {
        using var game = new ShipGame();
        var fish = Content.Load("Companion/FishSummer25").Make<BaseCompanion>(new Vector2(0, 100), parent: game.Ship.Transform.Parent);
        Assert.True(game.Game.RunUntil(static () => Scenes.Find<BubbleSummer25>() != null, 5));
        // The bubble is put onto the ship, so the test does not depend on where it would have
        // drifted.
        Scenes.Find<BubbleSummer25>().Transform.Position = game.Ship.Transform.Position;
        game.Run(0.1);
        Assert.True(game.Ship.isShieldBubbleActive);
        Assert.Equal(ShipConfig.instance.cpnd[0], fish.lifetime);
        game.Run(fish.lifetime + 3);
        Assert.True(fish.IsDestroyed);
    }

    [Fact]
    public void A_glitch_mends_by_itself_also_in_a_pause()
    {
        using var game = new ShipGame();
        game.Ship.PlayTeleportEffect(0.5f, 1);
        game.Step();
        var look = WKShipSkin.instance.InChildren<SpriteRenderer>().Look;
        Assert.True(look.Glitch.Amount > 0 && look.Flash > 0);
        // Scaled time stands still from here on, so the half second of the effect can end only if
        // it is counted without the scale.
        Time.Scale = 0;
        game.Run(0.6);
        Assert.True(look is { Glitch.Amount: 0, Flash: 0 });
    }

    [Fact]
    public void A_support_gun_must_be_touched_for_two_seconds_on_end_and_then_fires_for_thirty()
    {
        using var game = new ShipGame();
        var gun = Content.Load("Battle/SupportGun").Make<SupportGunController>(game.Ship.Transform.Position);
        game.Run(1.9);
        var back = game.Ship.Transform.Position;
        // A tenth of a second out of reach starts the count anew. If the two stays were added up,
        // 1.9 + 1.9 seconds would be enough to activate the gun.
        game.Ship.Transform.Position += new Vector2(0, 5);
        game.Run(0.1);
        game.Ship.Transform.Position = back;
        game.Run(1.9);
        Assert.False(gun.isActive);
        Assert.True(game.Game.RunUntil(() => gun.isActive, 4));
        // The first bullet comes about 3 seconds after activation: none at 2.9, one by 3.4.
        game.Run(2.9);
        Assert.Null(gun.attack.qorShot.lastBullet);
        game.Run(0.5);
        Assert.NotNull(gun.attack.qorShot.lastBullet);
        // 2.9 + 0.5 + 27 = 30.4 seconds since activation, just past the thirty.
        game.Run(27);
        Assert.True(gun.isDie);
        Assert.True(game.Game.RunUntil(() => gun.IsDestroyed, 8));
    }

    /// <summary>What it does to one before it is taken, and within half a minute after that, and to another one behind; whether guns fall silent.</summary>
    [Theory]
    [InlineData("SupportGun", 1080, 1080, false)]
    [InlineData("SupportFlame", 2913, 0, false)]
    [InlineData("SupportLaser", 1635, 0, false)]
    [InlineData("PulseBuoy", 10_000, 10_000, true)]
    public void Help_that_drifts_by_waits_for_who_stays_with_it(string help, float damage, float beside, bool silences)
    {
        using var game = new ShipGame();
        game.Gun.shootBanned = true;
        Enemy[] enemies = [StandingEnemy.Stand(2, 0), StandingEnemy.Stand(2, 2)];
        Content.Load("Hazards/" + help).Make();
        game.Run(1.5);
        // In the first 1.5 seconds nobody has stayed with the helper, so it must not have done
        // anything yet.
        Assert.All(enemies, static enemy => Assert.Equal((0, false), (StandingEnemy.Lost(enemy), enemy.curEmpDur > 0)));
        var drifting = Scenes.Find<DriftingHelp>();
        var silent = false;
        for (var frame = 0; frame < 40 * 60; frame++)
        {
            // 150 frames, or 2.5 seconds, of staying together are enough to take it. Later the
            // helper is no longer asked for its position, since it is gone by the end.
            if (frame < 150)
                game.Ship.Transform.Position = drifting.Transform.Position;
            // Pinned anew in each frame, 2 units apart, so that movement of their own cannot
            // change who is hit.
            for (var i = 0; i < enemies.Length; i++)
                enemies[i].Transform.Position = new(2, 2 * i);
            game.Step();
            // Gathered over all frames, because a silence may be long over when the 40 seconds
            // end.
            silent |= enemies[0].curEmpDur > 0;
        }
        Assert.Equal(silences, silent);
        var lost = enemies.Select(StandingEnemy.Lost).OrderDescending().ToArray(); // whom it chooses is chance
        Assert.InRange(lost[0], 0.8f * damage, 1.2f * damage);
        // For an expected 1080 anything from 864 to 1296 passes. An expected 0 leaves no room at
        // all: the second enemy must be unharmed.
        Assert.InRange(lost[1], 0.8f * beside, 1.2f * beside);
        Assert.Null(Scenes.Find<DriftingHelp>());
    }

    [Fact]
    public void A_support_laser_burns_the_enemy_that_it_turns_to()
    {
        using var game = new ShipGame();
        var gun = Content.Load("Battle/SupportLaser").Make<SupportGunController>(game.Ship.Transform.Position);
        Assert.True(game.Game.RunUntil(() => gun.isActive, 8));
        var enemy = Spawn(new(2, 3), 500);
        game.Run(4.5);
        // The laser must have taken at least 40 of the 500, but not all of them.
        Assert.InRange(enemy.hp, 1, 460);
    }

    /// <summary>Neither to its heart, which stays shut as long as they live, nor to the boss himself, who has nothing to be hit.</summary>
    [Fact]
    public void A_support_laser_turns_to_the_petals_of_a_boss()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (88, 1);
        game.Load("BossCampaign");
        game.Run(1);
        Assert.Null(Player.Instance.AcquireEvolve3Target()); // he flies in, and all of him is shut
        game.Run(4);
        // The ship must neither do the damage itself nor die before the laser has become active
        // and turned.
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        var gun = Content.Load("Battle/SupportLaser").Make<SupportGunController>(Player.Instance.Transform.Position);
        Assert.True(game.RunUntil(() => gun.isActive, 8));
        game.Run(8);
        Assert.Contains(WKBossController.instances[0].childModules, static part => part.damageTaken > 0);
    }

    [Fact]
    public void A_buoys_pulse_weakens_enemies_and_silences_them_for_a_while()
    {
        using var game = new ShipGame();
        var enemy = Spawn(new(2, 3), 500);
        Content.Load("Battle/PulseBuoy").Make(game.Ship.Transform.Position);
        // The pulse comes between 1.8 and 2.2 seconds after the buoy is placed. Its silence has
        // less than 5 seconds left then, so 5 more see the end of it.
        game.Run(1.8);
        Assert.False(enemy.curEmpDur > 0);
        game.Run(0.4);
        Assert.InRange(enemy.curEmpDur, 4, 5);
        game.Run(5);
        Assert.Equal(450, enemy.hp);
        Assert.False(enemy.curEmpDur > 0);
    }
}
