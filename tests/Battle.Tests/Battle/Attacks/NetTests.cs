/*
 * Follows a net's single wire through its life by asking physics for the tag at its middle: first
 * the warning, then the harmful one, and none once the net is inactive.
 */
namespace Torvane;

public class NetTests
{
    [Fact]
    public void A_wire_warns_then_hurts_and_comes_down_with_its_net()
    {
        using var game = new TestGame();
        var net = NetTemplates.Make(stays: 1, [[new(-1, 0), new(1, 0)]]);
        net.Host.Place();
        net.Host.SetActive(true);
        Assert.True(game.RunUntil(() => Tag() == Warnings.Tag, 3));
        Assert.True(game.RunUntil(() => Tag() == "Ebull", 3));
        Assert.True(game.RunUntil(() => !net.Host.ActiveSelf, 4));
        Assert.Null(Tag());
    }

    /// <summary>Of what lies in its middle; a wire that hurts still shows its line.</summary>
    static string Tag()
    {
        // The wire runs through the origin. Sorting makes the choice among several hits
        // repeatable, and no hit gives null.
        List<Hit> hits = [];
        Physics.OverlapCircle(default, 0.3f, Layers.Mask(Layers.EnemyBullet), hits);
        return hits.Select(static hit => hit.Object.Tag).Order(StringComparer.Ordinal).FirstOrDefault();
    }
}
