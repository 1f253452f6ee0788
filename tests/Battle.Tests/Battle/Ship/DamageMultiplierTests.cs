/*
 * Checks the factor by which ApplyDmgMults changes a hit, depending on gear, ship, skin, pilots,
 * evolve level, account and the kind of hit. Cases holds a row for each condition, with an action
 * that brings it about and the factor expected. The theory loads a level, runs the action on the
 * live battle and gun, and compares the result. Two more tests call the same method for a rock and
 * for a shot that grows with the weapon.
 */
namespace Torvane.Tests;

public class DamageMultiplierTests
{
    /// <summary>
    /// The conditions are actions because the battle and the gun exist only once a level is loaded.
    /// typeBull counts from zero, so ship 5 is 4. waveIndex does too: the third wave is 2, and 0.1
    /// for each wave gives 1 + 3 * 0.1 = 1.3. In the pilot rows each pilot adds one percent, so 25
    /// make 1.25.
    /// </summary>
    public static TheoryData<string, Action<GameManager, PlayerController>, DamageType, bool, float> Cases => new()
    {
        // what holds, the kind of the hit, whether a boss is hit, the factor
        { "nothing", (_, _) => { }, DamageType.Projectile, false, 1 },
        { "an amplifier", (battle, _) => battle.mod_Damage.total = 0.3f, DamageType.Projectile, false, 1.3f },
        { "a charger in the third wave", (battle, _) => (battle.mod_DamageMultWave.total, LevelManager.Instance.waveIndex) = (0.1f, 2), DamageType.Projectile, false, 1.3f },
        { "a heat seeker, and a plain shot", (battle, _) => battle.mod_DamageHoming.total = 0.5f, DamageType.Projectile, false, 1 },
        { "a heat seeker, and a homing shot", (battle, _) => battle.mod_DamageHoming.total = 0.5f, DamageType.Homing, false, 1.5f },
        { "a weapon gear of level 10", (_, _) => WKEncryptedData.SetInt("BAGELEVEL__0_0_", 10), DamageType.Projectile, false, 1.2f },
        { "the phantom wing", (_, gun) => gun.damageMult = 1.2f, DamageType.Projectile, false, 1.2f },
        { "ship 5", (_, gun) => gun.typeBull = 4, DamageType.Beam, false, 0.748125f },
        { "ship 5 against a boss", (_, gun) => gun.typeBull = 4, DamageType.Beam, true, 0.7875f },
        { "ship 5 with the super power against a boss", (_, gun) => (gun.typeBull, gun.super) = (4, true), DamageType.Beam, true, 0.40425f },
        { "ship 7", (_, gun) => gun.typeBull = 6, DamageType.Projectile, false, 1.0611f },
        { "ship 9 against a boss", (_, gun) => gun.typeBull = 8, DamageType.Projectile, true, 1.1358f },
        { "ship 10 against a boss", (_, gun) => gun.typeBull = 9, DamageType.Projectile, true, 0.9f },
        { "the third evolve level", (_, gun) => ItemManager.evolveLevel[0] = 3, DamageType.Projectile, false, 1.07f },
        { "the third evolve level, evolved", (_, gun) => (ItemManager.evolveLevel[0], gun.player.evolve_currentActiveTime) = (3, 1), DamageType.Projectile, false, 1.2f },
        { "pilots", (_, _) => PilotManager.pilotIndex[2] = 25, DamageType.Projectile, false, 1.25f },
        { "PvP pilots, and a skin that takes them", (_, _) => { PilotManager.pilotIndex[4] = 10; ItemManager.SetSpaceshipSkinIndex(1, 5); }, DamageType.Projectile, false, 1.1f },
        { "PvP pilots, and a skin that does not", (_, _) => { PilotManager.pilotIndex[4] = 10; ItemManager.SetSpaceshipSkinIndex(1, 4); }, DamageType.Projectile, false, 1 },
        { "an account that hits weaker", (_, _) => GameManager.pxc = new() { d = 0.5f }, DamageType.Projectile, false, 0.5f },
        { "an account that hits stronger outside the testers' view", (_, _) => GameManager.pxc = new() { d = 1.5f }, DamageType.Projectile, false, 1 },
        { "levels beyond the cap", (_, gun) => { gun.typeBull = 9; ItemManager.SetSpaceshipSkinIndex(10, 5); gun.pvpLevelBullExtra = 40; }, DamageType.Projectile, false, 1.5f },
    };

    [Theory, MemberData(nameof(Cases))]
    public void What_multiplies_a_hit(string holds, Action<GameManager, PlayerController> state, DamageType kind, bool boss, float factor)
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        // Runs after the load and a first frame, so that setting up the level cannot undo what the
        // action sets.
        state(GameManager.Instance, PlayerController.Instance);
        // The hit goes in as -100 and keeps its sign: a factor of 1.3 gives -130, and adding 100 *
        // 1.3 leaves 0. The enemy is never placed in the scene; it only carries the boss flag.
        var damage = GameManager.ApplyDmgMults(-100, kind, new Enemy { boss = boss }, null, null);
        Assert.True(MathF.Abs(damage + 100 * factor) < 0.01f, $"With {holds}: {damage}");
    }

    [Fact]
    public void A_rock_is_hit_without_what_concerns_enemies()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        PlayerController.Instance.typeBull = 6;
        // Against an enemy this ship has a factor of 1.0611. With a stone in the enemy's place the
        // 10 must come back as it was.
        Assert.Equal(10, GameManager.ApplyDmgMults(10, DamageType._NONE, null, new Stone(), null), 0.001f);
    }

    [Fact]
    public void A_shot_may_grow_with_the_weapon()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        PlayerController.Instance.levelBull = 5;
        // Weapon level 5 at 0.2 a level doubles the hit: 10 * (1 + 5 * 0.2) = 20. Neither an enemy
        // nor a stone is given, so nothing that depends on them mixes in.
        Assert.Equal(20, GameManager.ApplyDmgMults(10, DamageType._NONE, null, null, new() { powerDmgMultAdd = 0.2f }), 0.001f);
    }
}
