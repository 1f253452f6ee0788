/*
 * Checks a snake made of linked nodes: closing ranks after a loss, firing from neighbouring links,
 * and splitting off nodes that later return. Make builds a head and a tail by hand and lets the
 * snake fill in links from the template. The tests then follow the nodes list, the index and
 * prevNode of its members, and the lists of firing and split nodes while the game runs.
 */
namespace Torvane;

public class SnakeTests
{
    static readonly Template link = new("Tests/Link", static () =>
    {
        var enemy = new WKEnemy { isNotInWave = true, maxHp = 10, hp = 10, despawnOnDes = false, destOnDes = true, disableOnly = true };
        var body = new SceneObject("Body");
        var node = new WKSnakeNode
        {
            enemy = enemy, nextNodePos = body.Transform, container = body.Transform, chargeTimeMult = 0.2f,
            anim = new()
            {
                new Clip("Idle", 1, loop: true), new Clip("P0_S1", 1, loop: true), new Clip("P0_S1_Out", 0.2f),
                new Clip("TrackFire", 0.5f).At(0.4f, static (WKSnakeNode node) => node.OnFinishTrackFire()).Next("Idle"),
            },
        };
        return new("Link") { node, node.anim, body, new SceneObject("Target", Layers.Enemy) { enemy, new CircleCollider(0.2f) } };
    });

    /// <summary>
    /// A size of 5 gives 6 nodes, head and tail included. The three places decide how many nodes
    /// leave in a split.
    /// </summary>
    static WKSnake Make(int size)
    {
        var places = Enumerable.Range(0, 3).Select(static i => new SceneObject("Place", at: new(i, -2)).Place().Transform).ToArray();
        WKSnakeNode first = new(), tail = new();
        var snake = new WKSnake
        {
            nodes = [first, tail], tail = tail, prefabBody = link, beginSize = size, splitMatrix = [new() { transforms = places }],
            matrixOuterInterval = [0.1f, 0.1f], matrixLoopCount = 1, baseMatrixMoveDur = 0.3f,
        };
        var head = new SceneObject("Head", at: new(0, 3)) { first, snake, new SceneObject("Tail") { tail } };
        // The head has no body child as the links have, so the next node follows the head object
        // itself.
        first.nextNodePos = head.Transform;
        head.Place();
        return snake;
    }

    [Fact]
    public void It_closes_up_when_a_link_falls()
    {
        using var game = new TestGame();
        var snake = Make(5);
        Assert.Equal(6, snake.nodes.Count);
        var after = snake.nodes[3];
        var fallen = snake.nodes[2];
        fallen.enemy.Kill();
        Assert.False(fallen.Host.Active, "Nothing of it stays in the field.");
        // The list closes at once: the node that was at 3 now has index 2 and follows the one at
        // 1.
        Assert.Equal((5, 2, snake.nodes[1]), (snake.nodes.Count, after.index, after.prevNode));
        // Pulling the head away stretches the chain, so the nodes must move up until all gaps
        // equal maxDistance.
        snake.Transform.Position += new Vector2(2, 0);
        game.Run(3);
        for (var i = 1; i < snake.nodes.Count; i++)
            Assert.Equal(snake.maxDistance, Vector2.Distance(snake.nodes[i].Transform.Position, snake.nodes[i - 1].Transform.Position), 0.02f);
    }

    [Fact]
    public void Neighbours_fire_never_the_head_or_the_tail()
    {
        using var game = new TestGame();
        var snake = Make(9);
        // The choice varies from call to call, so it is repeated. With 10 nodes, a first index of
        // at most 5 keeps two further neighbours, 6 and 7, short of the tail at 9.
        for (var i = 0; i < 20; i++)
        {
            snake.UseSkill_1();
            Assert.Equal(3, snake.firingNodes.Count);
            Assert.InRange(snake.firingNodes[0].index, 1, 5);
            snake.StopSkill_1();
            game.Run(1.1);
            Assert.Empty(snake.firingNodes);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void It_falls_apart_and_comes_together_again(bool areShot)
    {
        using var game = new TestGame();
        var snake = Make(7);
        snake.StartMatrixLoop();
        Assert.True(game.RunUntil(() => snake.isSplitted, 2));
        Assert.Equal((3, 5), (snake.splittedNodes.Count, snake.nodes.Count));
        // Goes over a copy, because a kill may change the list during the loop.
        if (areShot)
            foreach (var node in snake.splittedNodes.ToArray())
                node.enemy.Kill();
        Assert.True(game.RunUntil(() => !snake.isSplitted, 4));
        // Three of the eight nodes had left. If they were shot, the snake goes on with five and
        // must not wait for their return.
        Assert.Equal(areShot ? 5 : 8, snake.nodes.Count);
    }
}
