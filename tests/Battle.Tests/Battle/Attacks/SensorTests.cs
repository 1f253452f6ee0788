/*
 * Checks the components that act on contact: a trail that reports what lies on it, a trigger box
 * with filters, armour that wears down shots, and a thorn that puts a debuff on the ship. The
 * tests place colliders that overlap, step the game so that the contacts are found, and read the
 * callback or the state that was changed.
 */
namespace Torvane;

/// <summary>What reacts to being touched.</summary>
public class SensorTests
{
    [Fact]
    public void A_trail_tells_of_each_thing_on_it_once()
    {
        using var game = new TestGame();
        var told = new List<Hit[]>();
        var head = new SceneObject("Head")
        {
            new TrailRenderer { Lifetime = 5 },
            new WKTrailCollider { width = 0.3f, layer = Layers.Mask(Layers.Player), onCollide = told.Add },
        }.Place();
        // Two ships lie on the path along X, the second slightly beside it but within reach of the
        // trail's width. The third is two units away and must not be told.
        foreach (var at in new Vector2[] { new(0.5f, 0), new(1.5f, 0.1f), new(1, 2) })
            new SceneObject("Ship", Layers.Player, at) { new CircleCollider(0.2f) }.Place();
        game.Step();
        Assert.Empty(told);
        for (var x = 0f; x < 2; x += 0.1f)
        {
            head.Transform.Position = new(x, 0);
            game.Step();
        }
        // The trail lives for 5 s, so its whole length still counts at the end. A ship crossed by
        // several pieces of it appears once in the list.
        Assert.Equal(2, told[^1].Length);
    }

    /// <summary>
    /// A null filter lets anything through. When both are given, both must match: the last two
    /// cases fail by the name alone and by the tag alone.
    /// </summary>
    [Theory]
    [InlineData(null, null, true)]
    [InlineData("Player", null, true)]
    [InlineData("Player", "Other", false)]
    [InlineData("Ebull", "Ship", false)]
    public void A_trigger_fires_for_its_tag_and_name(string tag, string name, bool expected)
    {
        using var game = new TestGame();
        var isTriggered = false;
        new SceneObject("Box", Layers.Enemy) { new CircleCollider(1), new WKTriggerBox { triggerTag = tag, triggerName = name, onTriggered = () => isTriggered = true } }.Place();
        new SceneObject("Ship", Layers.Player, tag: "Player") { new CircleCollider(1) }.Place();
        game.Step(2);
        Assert.Equal(expected, isTriggered);
    }

    /// <summary>The hits that a shot has left when it has met armour; 0 is its end.</summary>
    [Theory]
    [InlineData(3, GameManager.State.Playing, false, 2)]
    [InlineData(1, GameManager.State.Playing, false, 0)]
    [InlineData(1, GameManager.State.Playing, true, 1)]
    [InlineData(1, GameManager.State.GameOver, false, 1)]
    public void Armour_ends_shots(int hits, GameManager.State state, bool isBossRush, int left)
    {
        using var game = new ShipGame();
        // The ship's own fire would add bullets that meet the armour too.
        game.Gun.shootBanned = true;
        game.Battle.Mode = BattleMode.Of(isBossRush ? GamePlayMode.BossRush : GamePlayMode.Campaign);
        new SceneObject("Armour", Layers.Enemy, new(0, 3)) { new CircleCollider(0.5f), new WKObstructor() }.Place();
        var bullet = PoolUtils.Spawn<BulletController>("BullPlayer", new(0, 3));
        bullet.hitsBeforeDes = hits;
        // The state is static, so every case sets its own. Armour costs a hit only while the game
        // is being played and outside a boss rush.
        GameManager.state = state;
        game.Step();
        // A shot that has used its last hit is taken out of the scene, so an inactive host is read
        // as 0.
        Assert.Equal(left, bullet.Host.Active ? bullet.hitsBeforeDes : 0);
    }

    [Fact]
    public void Whoever_touches_it_is_troubled()
    {
        using var game = new ShipGame();
        new SceneObject("Thorn", Layers.Enemy, game.Ship.Transform.Position) { new CircleCollider(0.5f), new WKSetPlayerDebuff { debuffType = PlayerDebuff.Slow } }.Place();
        game.Run(0.1);
        Assert.True(game.Gun.HasDebuff(PlayerDebuff.Slow));
    }
}
