/*
 * Checks what moves or binds the ship, and a chain of lines drawn between nodes. Ship tests begin
 * with Start, which sets the state to Playing by hand and bans shooting; they then place ship and
 * hazard at a chosen distance and step the game. Some of the holding state is static, such as
 * WKSpiderWeb.pullingWeb, and is read only after the game has stepped.
 */
namespace Torvane;

/// <summary>What pulls, holds or slows the ship.</summary>
public class HoldTests
{
    static T Place<T>(T component, Vector2 at) where T : Component
    {
        new SceneObject("Thing", at: at) { component }.Place();
        return component;
    }

    static ShipGame Start()
    {
        var game = new ShipGame();
        GameManager.state = GameManager.State.Playing;
        game.Gun.shootBanned = true;
        return game;
    }

    /// <summary>
    /// Linear ignores distance, and a speed of 30 comes out as 12. The other rows fit speed × 4 /
    /// distance for additive and speed × distance / 4 for elastic: at 8 units, 0.5 and 2.
    /// </summary>
    [Theory]
    [InlineData(PullType.linear, 1, 30, 12)]
    [InlineData(PullType.linear, 8, 1, 1)]
    [InlineData(PullType.additive, 2, 1, 2)]
    [InlineData(PullType.additive, 8, 1, 0.5f)]
    [InlineData(PullType.elastic, 2, 1, 0.5f)]
    [InlineData(PullType.elastic, 8, 1, 2)]
    public void A_pull_follows_its_law(PullType law, float distance, float speed, float expected)
    {
        using var game = Start();
        game.Ship.Transform.Position = new(0, -4);
        var pull = Place(new WKPullPlayer { pullType = law, speed = speed }, new(0, -4 + distance));
        game.Step();
        Assert.Equal(expected, pull.spd, 3);
        // One step lasts 1/60 second, so a speed of 12 lifts the ship by 0.2, from -4 to -3.8.
        Assert.Equal(-4 + expected / 60, game.Ship.Transform.Position.Y, 3);
    }

    [Fact]
    public void Nothing_drags_a_dead_ship()
    {
        using var game = Start();
        game.Ship.Transform.Position = new(0, -4);
        Place(new WKPullPlayer(), new(0, 4));
        Place(new WKAttack_StickyBlob(), new(1, -4));
        game.Step();
        // Without this the last check could pass merely because the blob had never taken hold.
        Assert.True(WKAttack_StickyBlob.IsPlayerBeingPulled);
        game.Ship.Die(true, "a test");
        var at = game.Ship.Transform.Position;
        game.Run(0.5);
        Assert.Equal(at, game.Ship.Transform.Position);
        Assert.False(WKAttack_StickyBlob.IsPlayerBeingPulled);
    }

    [Fact]
    public void One_web_holds_the_ship_until_it_tears_itself_away()
    {
        using var game = Start();
        game.Ship.Transform.Position = new(0, -4);
        WKSpiderWeb first = PoolUtils.Spawn<WKSpiderWeb>("SpiderWeb", new(0, -3.8f)), second = PoolUtils.Spawn<WKSpiderWeb>("SpiderWeb", new(0.2f, -4));
        game.Run(1);
        // Either web may win, so they are told apart by role and not by the order in which they
        // were spawned.
        var (holding, idle) = WKSpiderWeb.pullingWeb == first ? (first, second) : (second, first);
        Assert.True(holding.puller.On && holding.objLink.Active);
        Assert.False(idle.puller.On || idle.objLink.Active);
        // A jump to 4.1 units from the web's centre is enough to break its hold.
        game.Ship.Transform.Position = holding.Transform.Position + new Vector2(0, 4.1f);
        game.Step();
        Assert.Null(WKSpiderWeb.pullingWeb);
        game.Run(5);
        Assert.False(first.Host.Active || second.Host.Active);
    }

    [Fact]
    public void Ties_slow_the_ship_together_and_only_nearby()
    {
        using var game = Start();
        game.Ship.Transform.Position = new(0, -4);
        // The first two stand one unit from the ship, the third eight units away, so it must not
        // be in the list.
        WKWebber[] webbers = [Place(new WKWebber(), new(1, -4)), Place(new WKWebber(), new(-1, -4)), Place(new WKWebber(), new(0, 4))];
        game.Step();
        Assert.Equal(webbers[..2], game.Gun.webbers);
        webbers[0].Host.Destroy();
        game.Run(0.05);
        Assert.Equal([webbers[1]], game.Gun.webbers);
    }

    [Fact]
    public void A_line_skips_what_is_hidden()
    {
        using var game = new TestGame();
        SceneObject[] nodes = [.. Enumerable.Range(0, 3).Select(static x => new SceneObject("Node", at: new(x, 0)).Place())];
        LineRenderer[] lines = [new(), new(), new()];
        foreach (var line in lines)
            Place(line, default);
        Place(new WKSimpleLineChain { lrs = lines, nodes = [.. nodes.Select(static node => node.Transform)] }, default);
        game.Step();
        Assert.All(lines, static line => Assert.True(line.On));
        nodes[0].SetActive(false);
        game.Step();
        // Three lines for three nodes form a closed ring: 0–1, 1–2 and 2–0. Hiding node 0 puts out
        // the first and the last.
        Assert.Equal([false, true, false], lines.Select(static line => line.On));
    }
}
