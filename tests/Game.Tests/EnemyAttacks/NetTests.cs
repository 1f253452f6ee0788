/*
 * Builds small electric nets out of waypoint layouts and watches them run: which layout is in use
 * as they swap, and how a single wire goes from a harmless link to a deadly line and then away
 * with its host.
 */
namespace Torvane;

public class NetTests
{
    static WKElectroMatrix Cast(Vector2[][] layouts, Action<WKElectroMatrix> setUp = null)
    {
        var net = NetTemplates.Make(stays: 1, layouts);
        // Settings go in before the host is placed and switched on, so the net starts with them.
        setUp?.Invoke(net);
        net.Host.Place();
        net.Host.SetActive(true);
        return net;
    }

    [Fact]
    public void A_net_uses_each_of_its_layouts_before_it_repeats_one()
    {
        using var game = new TestGame();
        var net = Cast([[new(0, 1), new(1, 1)], [new(0, 2), new(1, 2)], [new(0, 3), new(1, 3)]], static net => (net.loops, net.lingerDelay, net.swapDelay) = (-1, 0.2f, 0.2f));
        List<WKWaypointList> used = [];
        // A layout is noted when it differs from the last one noted; three distinct entries mean
        // that none came back early.
        game.RunUntil(() =>
        {
            if (used.Count == 0 || used[^1] != net.curList)
                used.Add(net.curList);
            return used.Count == 3;
        }, 20);
        Assert.Equal(3, used.Distinct().Count());
    }

    [Fact]
    public void A_wire_warns_then_kills_and_comes_down_with_its_net()
    {
        using var game = new TestGame();
        var net = Cast([[new(-1, 0), new(1, 0)]]);
        var areas = net.Host.AllInChildren<WKBoxCol2DLine>(inactive: true);
        Assert.True(game.RunUntil(() => net.nodes[0].IsLinking, 3));
        Assert.DoesNotContain(areas, static area => area.box.On);
        Assert.True(game.RunUntil(() => areas[0].box.On, 3));
        game.Run(0.1);
        // The wire runs from -1 to 1 at height 0, so a circle at the origin must touch it.
        Assert.True(Physics.OverlapCircle(default, 0.4f, Layers.Mask(Layers.EnemyBullet), out var hit) && hit.Object.Tag is "Ebull" or Warnings.Tag);
        Assert.True(game.RunUntil(() => !net.Host.ActiveSelf, 4));
    }
}
