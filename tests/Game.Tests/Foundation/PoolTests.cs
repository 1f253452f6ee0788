/*
 * Covers three ways of reusing objects: pools found by template name through PoolUtils and filled
 * by WKExtraPool, the numbered copies of an ObjectContainer, and the queues of PopNPush. The
 * attributed methods supply the templates that the first kind makes its objects from. Each test
 * starts its own TestGame and places what it needs.
 */
namespace Torvane.Tests;

public class PoolTests
{
    [Template("Pools/Spark")]
    static SceneObject Spark() => new("Spark");

    /// <summary>
    /// The pool's id matches the last part of the template path, and it asks for 5 sparks, the
    /// number the tests expect to find idle.
    /// </summary>
    [Template("ExtraPool/Sparks")]
    static SceneObject Extra() => new("Extra") { new WKExtraPool { extraPoolId = "Sparks", objsToPool = [new(Content.Load("Pools/Spark"), 5)] } };

    /// <summary>
    /// Looks the pool up at each use, so the test never holds on to one from before a scene change.
    /// </summary>
    static Pool Sparks => Pools.Find("Pools/Spark");

    [Fact]
    public void AnObjectComesBackOnce()
    {
        using var game = new TestGame().Expect("There is no template");
        var holder = new SceneObject("Holder").Place().Transform;
        var spark = PoolUtils.Spawn("Spark", new(1, 2), 90);
        Assert.Equal((new Vector2(1, 2), 90f), (spark.Position, spark.Rotation));
        spark.SetParent(holder);
        Assert.True(PoolUtils.Despawn(spark, false));
        // The spark is already back, so this call is refused and its true has no effect: the
        // parent stays until the next Spawn clears it.
        Assert.False(PoolUtils.Despawn(spark, true));
        Assert.Same(holder, spark.Parent);
        Assert.Same(spark, PoolUtils.Spawn("Spark", default));
        Assert.Null(spark.Parent);
        Assert.Null(PoolUtils.Spawn("No such", default));
    }

    [Fact]
    public void ADelayedReturnEndsOnlyTheLifeThatAskedForIt()
    {
        using var game = new TestGame();
        var spark = PoolUtils.Spawn("Spark", default);
        // The whole number is a delay, unlike the bool of the next call. The spark returns at once
        // and is spawned again, so when the delay runs out within the two seconds the same object
        // is in a second life, which must go on.
        PoolUtils.Despawn(spark, 1);
        PoolUtils.Despawn(spark, false);
        PoolUtils.Spawn("Spark", default);
        game.Run(2);
        Assert.True(spark.Host.Active);
    }

    [Fact]
    public void AnExtraPoolFillsOnceInABattle()
    {
        using var game = new TestGame();
        // Without a GameManager in the scene the pool is neither filled nor recorded.
        new WKExtraPool { extraPoolId = "Sparks" }.InitPool();
        Assert.Empty(WKExtraPool.loadedExtraPools);

        new SceneObject("Battle") { new GameManager() }.Place();
        WKExtraPool.CreatePool("Sparks");
        WKExtraPool.CreatePool("Sparks");
        // Two calls by id and one direct Make all aim at the same pool, but only one fills it: 5
        // sparks, not 15.
        Content.Load("ExtraPool/Sparks").Make();
        Assert.Equal(5, Sparks.Idle);
        Assert.Equal(["Sparks"], WKExtraPool.loadedExtraPools);

        // The next battle's scene has none of those objects any more.
        game.Load("Test/Empty");
        // A recorded id is not filled again, so the list has to be emptied before the next battle
        // can get its sparks.
        WKExtraPool.loadedExtraPools.Clear();
        new SceneObject("Battle") { new GameManager() }.Place();
        WKExtraPool.CreatePool("Sparks");
        Assert.Equal(5, Sparks.Idle);
        Assert.All(Enumerable.Range(0, 5), _ => Assert.True(PoolUtils.Spawn("Spark", default) != null));
        Assert.Equal(0, Sparks.Idle);
    }

    [Fact]
    public void AContainerHandsItsObjectsOutInTurn()
    {
        using var game = new TestGame();
        var main = new SceneObject("Blade", active: false).Place();
        var container = new ObjectContainer { MainObjects = [main], Amounts = [3] };
        new SceneObject("Container") { container }.Place();
        container.OnInit();
        // The three copies have ids 0 to 2, and 0 is the main object itself. After 0 and 1 are
        // handed out only 2 waits. Pushing 0 puts it behind 2, which gives 2, 0. With just 2
        // pushed back, the second Pop finds nobody waiting and takes 0, the one that follows 2.
        int Pop() => container.Pop(0).Id;

        Assert.Same(main, container.Data[0][0].Tf.Host);
        Assert.Equal([0, 1], [Pop(), Pop()]);
        container.Push(0, container.Data[0][0].Tf);
        Assert.Equal([2, 0], [Pop(), Pop()]);
        container.Push(0, 2);
        Assert.Equal([2, 0], [Pop(), Pop()]); // none was left: the next in turn is taken from its user
        container.ResetContainer(ObjectContainer.RESET_ACTION.SET_ACTIVE_TRUE);
        Assert.Equal(0, Pop());
        Assert.All(container.Data[0], one => Assert.True(one.Tf.Host.Active));
    }

    [Fact]
    public void AHiddenObjectIsNotQueuedTwice()
    {
        using var game = new TestGame().Expect("All objects of BouncyGun are in use");
        var ball = new SceneObject("Ball", active: false).Place().Transform;
        var pool = new PopNPush { objList = [new(), new() { objectTf = [ball] }] };
        new SceneObject("Pool") { pool }.Place();
        const RAVU_SKILL_OBJ Kind = RAVU_SKILL_OBJ.BouncyGun;

        Assert.Same(ball, PopNPush.Inst.Pop(Kind, new(1, 1), 45));
        Assert.True(ball.Host.Active);
        pool.Push(Kind, ball);
        // The second push must leave no second entry, or the later Pop would hand out the ball
        // twice instead of returning null.
        pool.Push(Kind, ball);
        Assert.Same(ball, pool.Pop(Kind, default, 0));
        Assert.Null(pool.Pop(Kind, default, 0));
        // Resetting the queue makes the ball available again although it was never pushed back.
        pool.ResetQueue(Kind);
        Assert.Same(ball, pool.Pop(Kind, default, 0));
    }
}
