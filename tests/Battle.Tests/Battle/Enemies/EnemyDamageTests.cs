/*
 * Checks what a hit really takes from an enemy: limits, multipliers, shields, damage types,
 * refills and beams, and how its health is scaled and healed. Make places an enemy with known
 * health in a game that is already running, and the tests then call AddHealth, OnGetHit or
 * TakeDamageByLazer directly instead of shooting. No bullet flies, so the difference in hp is the
 * result of that call.
 */
namespace Torvane;

public class EnemyDamageTests
{
    static Enemy Make(float health, Action<Enemy> setUp = null)
    {
        var enemy = new Enemy();
        // What setUp changes is in place before the enemy enters the scene, whereas health is set
        // after that and before the first frame.
        setUp?.Invoke(enemy);
        new SceneObject("Enemy", Layers.Enemy) { new CircleCollider(0.4f), enemy }.Place();
        enemy.SetHp(health);
        Frame.Step();
        return enemy;
    }

    [Fact]
    public void Half_a_second_takes_no_more_than_the_enemy_allows()
    {
        using var game = new TestGame();
        var enemy = Make(1000, e => e.maxDmgTakenHalfSec = 100);
        // With 100 allowed, the first 80 goes through whole, the second is cut to 20 and the third
        // to nothing. After 0.6 seconds the allowance is fresh, and 80 counts in full again.
        foreach (var left in new[] { 920, 900, 900 })
        {
            enemy.AddHealth(-80, DamageType.Projectile);
            Assert.Equal(left, enemy.hp);
        }
        game.Run(0.6);
        enemy.AddHealth(-80, DamageType.Projectile);
        Assert.Equal(820, enemy.hp);
        // Writing health goes straight into hp, past the limit on damage.
        enemy.health = 1000;
        Assert.Equal(1000, enemy.hp);
    }

    /// <summary>
    /// The taken amount is for a hit of 50 on 100 health. Burning adds a quarter (62.5) except to
    /// Final damage, while dmgRecvMult applies to Final too (75). Pure passes blocksNormalDamage,
    /// but not a laser shield, enableDamage or a pause.
    /// </summary>
    public static TheoryData<string, Action<Enemy>, DamageType, float> Hits => new()
    {
        { "plain", _ => { }, DamageType.Projectile, 50 },
        { "no more than a share of its health", e => (e.maxHealthPercPerShot, e.maxHp) = (0.1f, 100), DamageType.Projectile, 10 },
        { "burning", e => e.ApplyBurned(5, 1), DamageType.Projectile, 62.5f },
        { "burning, but final", e => e.ApplyBurned(5, 1), DamageType.Final, 50 },
        { "softened", e => e.dmgRecvMult = 1.5f, DamageType.Final, 75 },
        { "invincible", e => e.SetInvincible(1), DamageType.Final, 0 },
        { "switched off", e => e.enableDamage = false, DamageType.Pure, 0 },
        { "behind a laser shield", e => e.hasLaserShield = true, DamageType.Pure, 0 },
        { "closed to normal damage", e => e.blocksNormalDamage = true, DamageType.Beam, 0 },
        { "closed, but pure", e => e.blocksNormalDamage = true, DamageType.Pure, 50 },
        { "paused", _ => ItemManager.isPause = true, DamageType.Pure, 0 },
    };

    [Theory, MemberData(nameof(Hits))]
    public void What_a_hit_of_fifty_takes(string enemyIs, Action<Enemy> state, DamageType type, float taken)
    {
        using var game = new TestGame();
        var enemy = Make(100);
        // The state comes right before the hit, with no frame between, so timed ones such as
        // burning or SetInvincible(1) are still in force.
        state(enemy);
        enemy.AddHealth(-50, type);
        Assert.True(taken == 100 - enemy.hp, enemyIs);
        Assert.Equal(taken > 0, enemy.damageTaken > 0);
    }

    [Fact]
    public void One_that_cannot_die_is_refilled()
    {
        using var game = new TestGame();
        var refills = 0;
        var enemy = Make(100, e => (e.canDie, e.onRefillHp) = (false, () => refills++));
        enemy.AddHealth(-500, DamageType.Projectile);
        // Health was refilled by the blow, so a further check must neither kill the enemy nor
        // refill it a second time.
        enemy.CheckDie();
        Assert.Equal((1, 100), (refills, enemy.hp));
        Assert.True(enemy.Host.Active);
    }

    [Fact]
    public void A_bullet_hurts_once_and_only_without_a_shield()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        var enemy = Make(100);
        var bullet = new BulletController { dmg = 30, reHitSameTarget = false };
        // The shot is inactive and takes no part in the scene; it hits only when it is passed to
        // OnGetHit.
        var shot = new SceneObject("Bullet", Layers.PlayerBullet, tag: "bull", active: false) { bullet }.Place();
        enemy.protectByShield = true;
        enemy.OnGetHit(shot);
        Assert.Equal(100, enemy.hp);
        enemy.protectByShield = false;
        enemy.OnGetHit(shot);
        // The same bullet may not hurt the same target again, so 100 - 30 = 70 remains and not 40.
        // The blow on the shield has not used up its one hit.
        enemy.OnGetHit(shot);
        Assert.Equal(70, enemy.hp);
    }

    [Fact]
    public void A_beam_takes_a_share_of_a_boss()
    {
        using var game = new TestGame();
        var enemy = Make(1000, e => e.boss = true);
        // Ten percent of 1000, times 2, is 200, and the flat 7 is not added. With no percentage,
        // the second call takes 7 × 2 = 14.
        enemy.TakeDamageByLazer(7, 10, DamageType.Beam, 2);
        Assert.Equal(800, enemy.hp);
        enemy.TakeDamageByLazer(7, 0, DamageType.Beam, 2);
        Assert.Equal(786, enemy.hp);
    }

    [Fact]
    public void Health_is_scaled_from_the_first_maximum_and_heals_short_of_it()
    {
        using var game = new TestGame();
        var enemy = Make(100);
        enemy.hp = 50;
        enemy.SetHealthMult(4);
        Assert.Equal((200, 400), (enemy.hp, enemy.maxHp));
        // The factor replaces the last one and counts from the first maximum: 100 × 2 = 200, not
        // 400 × 2. Health keeps its share of one half each time.
        enemy.SetHealthMult(2);
        Assert.Equal((100, 200), (enemy.hp, enemy.maxHp));
        enemy.GradAddHealth(500);
        game.Run(1.5);
        // From 100 it could gain 500, but it ends 0.1 below its maximum of 200.
        Assert.Equal(199.9f, enemy.hp, 0.01f);
    }
}
