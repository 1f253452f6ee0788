/*
 * Follows a jet of a WKJetSpawner through launch, return to its starting height and death, with
 * the spawner's planes list showing which jets still count.
 */
namespace Torvane;

public class JetTests
{
    [Fact]
    public void Jets_are_launched_a_few_at_a_time_and_come_round_again_from_above()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step(2);
        Player.Instance.canDie = false;
        var spawner = new WKJetSpawner { prefabJetPlane = Content.Load("Bosses/HarvestJet"), startDelay = 0, spawnInterval = [0.1f, 0.1f], maxPlanes = 2 };
        new SceneObject("Hangar", at: new(0, 4)) { spawner }.Place();
        game.Run(1);
        // Ten launches would fit into this second at 0.1 apart, so two shows that maxPlanes holds.
        Assert.Equal(2, spawner.planes.Count);
        var jet = spawner.planes[0];
        Assert.True(game.RunUntil(() => !jet.isLaunched, 12));
        Assert.Equal(jet.spawnY, jet.Transform.Position.Y);
        Assert.True(game.RunUntil(() => jet.gotInScreen, 5));
        jet.enemy.Kill();
        Assert.DoesNotContain(jet, spawner.planes);
    }
}
