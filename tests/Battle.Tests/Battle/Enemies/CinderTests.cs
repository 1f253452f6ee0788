/*
 * Plays two enemies in a running battle: a vault that takes no damage while its ushers live, and a
 * cluster that marks the paths of its splinters before it bursts.
 */
namespace Torvane;

/// <summary>What the enemies of the Cinder Deep do to the ship.</summary>
public class CinderTests
{
    [Fact]
    public void A_vault_is_closed_while_an_usher_lives()
    {
        using var game = TestBattle.Load();
        // The two x in the form make two ushers, which are counted below.
        Waves.Make(game,
            Waves.Write("""{ "who": "vault", "at": [0, 3], "path": "drop" }, { "who": "usher", "form": ["x     x"], "at": [0, 2], "path": "drop" }""")).Start();
        game.Run(4);
        // The ship's own shots would change the health that is compared below.
        PlayerController.Instance.shootBanned = true;
        var vault = Scenes.Find<Vault>().enemy;
        var ushers = Scenes.FindAll<Vault.Usher>();
        Assert.Equal(2, ushers.Count);
        // The second round has one usher left, which must still keep the vault closed.
        foreach (var usher in ushers)
        {
            var before = vault.hp;
            vault.AddHealth(-1, DamageType.Projectile);
            Assert.Equal(before, vault.hp);
            usher.enemy.Kill();
            game.Step();
        }
        var whole = vault.hp;
        vault.AddHealth(-1, DamageType.Projectile);
        Assert.True(vault.hp < whole);
    }

    [Fact]
    public void A_cluster_shows_where_its_splinters_will_go()
    {
        using var game = TestBattle.Load();
        game.Run(3);
        CinderTemplates.ThrowCluster(new(0, 4), new(0, 0));
        var cluster = Scenes.Find<TZScript.TZBull>();
        Assert.True(game.RunUntil(() => cluster.isWarning, 3));
        var ways = cluster.objectsActiveOnDes.ConvertAll(static way => (Vector2)way.InChildren<SpriteRenderer>().Transform.Position);
        Assert.True(game.RunUntil(() => cluster.isShooting, 2));
        game.Run(0.3);
        // The cluster bursts at the origin, so a position serves as a direction once normalized. A
        // product above 0.999 allows a deviation of about 2.5 degrees.
        for (var i = 0; i < ways.Count; i++)
            Assert.True(Vector2.Dot(Vector2.Normalize(ways[i]), Vector2.Normalize(cluster.childBullets[i].Transform.Position)) > 0.999f);
    }
}
