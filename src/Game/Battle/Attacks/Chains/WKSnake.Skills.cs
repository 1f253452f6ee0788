/*
 * Runs three skills that move nodes between lists. A firing block stays in nodes and is only noted
 * in firingNodes, while nodes that split off leave nodes for splittedNodes until StopSkill_2 puts
 * them back. MatrixOuterLoop splits them off, then MatrixInnerLoop and MatrixActivate call each
 * other once a round, and after the last round the outer loop starts anew. Nodes called in join
 * only when they have merged. The endless loops end with HaltAll, when the snake is disabled.
 */
namespace Torvane;

/// <summary>
/// What a snake does with its nodes: some of them fire, new ones come from above, and every second one leaves for a while. Clips begin all of it.
/// </summary>
public partial class WKSnake
{
    const float FireOut = 1, CallGap = 0.2f, Above = 2, Watch = 0.1f;

    // A block of neighbours opens and fires.
    public List<WKSnakeNode> firingNodes = [];
    public int nodesPerFire = 4;           // the longer the snake, the larger the block

    // New ones are called in.
    public int[] callInCount = [1, 3];
    public float[] callInGap = [15, 20];
    public Sound acCallInWarning;

    // Every second one leaves, and fires from the places of a figure.
    public WKArrayTransform[] splitMatrix = [];
    public float[] matrixOuterInterval = [12, 17];
    public int matrixLoopCount = 3, curMatrixLoops;
    public bool isSplitted;
    public List<WKSnakeNode> splittedNodes = [];
    public float baseMatrixMoveDur = 1, matrixMoveDur = 1;

    /// <summary>How many more it may have.</summary>
    int Room => maxNodeCount - nodes.Count - splittedNodes.Count;

    /// <summary>Neither the head nor the tail fires.</summary>
    public void UseSkill_1()
    {
        // Emptied even if the snake is too short to fire, so that StopSkill_1 then finds nothing
        // to do.
        firingNodes.Clear();
        if (nodes.Count < 3)
            return;
        // Ten nodes at 4 per fire give 10 / 4 + 1 = 3 that fire, starting anywhere from 1 to 5.
        // The upper limit leaves out head and tail.
        var count = Math.Clamp(nodes.Count / nodesPerFire + 1, 1, nodes.Count - 2);
        var first = Rand.Range(1, Math.Max(1, nodes.Count - count - 2) + 1);
        firingNodes.AddRange(nodes.GetRange(first, count));
        foreach (var node in firingNodes)
        {
            // While this is set, ReorderPieces does not play "Idle" over the firing clip.
            node.isUsingSkill = true;
            node.anim.Play("P0_S1");
            node.enemy.Host.SetActive(true);
        }
    }

    public void StopSkill_1()
    {
        if (firingNodes.Count == 0)
            return;
        foreach (var node in firingNodes)
        {
            node.onStopUsingSkill_1?.Invoke();
            node.anim.Play("P0_S1_Out", 0);
            node.enemy.Host.SetActive(false);
        }
        After(FireOut, () =>
        {
            // Nodes can die during this second, and RemoveNode takes them off the list, so it may
            // be empty by now.
            if (firingNodes.Count == 0)
                return;
            foreach (var node in firingNodes)
                node.isUsingSkill = false;
            // The flags must be off before this, or the nodes would not go back to "Idle" in step
            // with the rest.
            ReorderNodes(firingNodes[0].index);
            firingNodes.Clear();
        });
    }

    public void StartCallingIn() => Run(CallInLoop());

    public void StartMatrixLoop() => Run(MatrixOuterLoop());

    /// <summary>All come back.</summary>
    public void StopSkill_2()
    {
        isSplitted = false;
        foreach (var node in splittedNodes)
        {
            node.StopTrackFire(false);
            node.splitted = false;
            // Without a teleport it stays where it is, and the snake's Follow draws it in over the
            // next frames. AddNode also fills up its health.
            AddNode(node, false);
            node.Flash();
        }
        splittedNodes.Clear();
    }

    IEnumerator<Wait> CallInLoop()
    {
        while (true)
        {
            yield return callInGap.GetRandomWithin();
            if (Room > 0)
                Run(CallIn());
        }
    }

    IEnumerator<Wait> CallIn()
    {
        WKDebug.Log(DevId.Sibrel, "Call in");
        // At least one is asked for, but no more than there is room for: a draw of 3 with room for
        // 2 gives 2.
        var count = Math.Min(Math.Max(1, callInCount.GetRandomBetween()), Room);
        for (var i = 0; i < count; i++)
        {
            var from = new Vector2(Rand.Range(-GameManager.screenHalfWidth, GameManager.screenHalfWidth), GameManager.screenHalfHeight + Above);
            var node = PoolUtils.Spawn<WKSnakeNode>(prefabBody, from);
            // Needed at once, as a node without a snake sends itself back to the pool in its next
            // frame.
            node.snake = this;
            node.CallIn(baseNodeEnemy.maxHp);
            yield return CallGap;
        }
        if (count > 0 && acCallInWarning != null)
            SoundManager.instance.PlaySoundFx(acCallInWarning);
    }

    IEnumerator<Wait> MatrixOuterLoop()
    {
        yield return matrixOuterInterval.GetRandomWithin() / Tempo;
        // Waits until no block fires and the nodes between head and tail are at least as many as
        // the first figure has places: 8 places need 10 nodes.
        while (firingNodes.Count > 0 || nodes.Count <= 2 || isSplitted || nodes.Count - 2 < splitMatrix[0].transforms.Length)
            yield return Watch;
        isSplitted = true;
        // Each removal moves the rest up by one while i goes on, so every second node is taken: of
        // a, b, c, d it takes a and c. Counting up to the figure's length keeps them from
        // outnumbering its places.
        for (var i = 1; i < nodes.Count - 1 && i <= splitMatrix[0].transforms.Length; i++)
        {
            var node = nodes[i];
            RemoveNode(node, false);
            splittedNodes.Add(node);
        }
        curMatrixLoops = 0;
        MatrixInnerLoop();
    }

    void MatrixInnerLoop()
    {
        if (curMatrixLoops < matrixLoopCount)
        {
            curMatrixLoops++;
            MatrixMove();
            Run(MatrixActivate());
            return;
        }
        StopSkill_2();
        StartMatrixLoop();
    }

    void MatrixMove()
    {
        // Any figure may be drawn, though the nodes were counted by the first, so each needs a
        // place for every node that left.
        var places = splitMatrix.GetRandomELement().transforms;
        places.Shuffle();
        for (var i = 0; i < splittedNodes.Count; i++)
        {
            splittedNodes[i].splitted = true;
            splittedNodes[i].FlyTo(places[i].Position, matrixMoveDur);
        }
    }

    /// <summary>Waits until all that are left have fired.</summary>
    IEnumerator<Wait> MatrixActivate()
    {
        yield return matrixMoveDur;
        // The nodes begin to aim just as the flight ends, so one wait comes before the first look.
        // If all have been shot down, nobody is aiming and the round ends.
        do
            yield return Watch;
        while (splittedNodes.Exists(static node => node.isTrackingPlayer));
        MatrixInnerLoop();
    }
}
