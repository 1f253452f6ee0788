namespace Torvane;

/// <summary>
/// Lets a chain of nodes follow its first one like a rope: whoever flies the head leads them all. Each keeps its distance from the one before
/// it, and bends only so far. Nodes can leave the chain and join it again. What it does with them has a file of its own.
/// </summary>
public partial class WKSnake : Component
{
    const float FarBehind = 3;             // times faster is who has lost touch

    public WKBossController boss;          // its tempo is theirs; a snake of its own has none
    public List<WKSnakeNode> nodes = [];   // the head first; it brings the head and the tail
    public WKSnakeNode tail;
    public Template prefabBody;
    public Transform nodeContainer;        // holds all but the head
    public int beginSize = 5, maxNodeCount = 20;
    public float maxDistance = 0.3f, maxScalableDistance;
    public float maxDistanceSqr, maxScalableDistanceSqr;
    public float maxBendAngle = 45;
    public float nodeMoveSpeed = 5, nodeRotaSpeed = 5; // a second: units, and the share of a turn
    public Enemy baseNodeEnemy;

    float Tempo => boss != null ? boss.anim.Speed : 1;

    protected override void OnEnabled()
    {
        foreach (var node in nodes)
            node.snake = this;
        tail.Transform.SetParent(nodeContainer);
        maxScalableDistance = 2 * maxDistance;
        (maxDistanceSqr, maxScalableDistanceSqr) = (maxDistance * maxDistance, maxScalableDistance * maxScalableDistance);
        matrixMoveDur = baseMatrixMoveDur / Tempo;
        for (var body = 1; body < beginSize; body++)
            AddNode(null, true);
        RearrangeTail();
        baseNodeEnemy = nodes[^2].enemy;
    }

    /// <summary>Whoever hangs on it goes with it.</summary>
    protected override void OnDisabled()
    {
        HaltAll();
        foreach (var node in nodes.Concat(splittedNodes).ToArray())
            if (node != nodes[0] && node != tail)
                Release(node);
        nodes.RemoveRange(1, nodes.Count - 2);
        splittedNodes.Clear();
        firingNodes.Clear();
        isSplitted = false;
    }

    protected override void OnFrame()
    {
        for (var i = 1; i < nodes.Count; i++)
            Follow(nodes[i].Transform, nodes[i - 1].Transform.Rotation, nodes[i - 1].nextNodePos.Position);
    }

    /// <summary>Puts a node in before the tail; without one it makes one.</summary>
    /// <param name="teleport">Otherwise it is pulled in from where it is.</param>
    public void AddNode(WKSnakeNode newNode, bool teleport)
    {
        var last = nodes[^2];
        var behind = last.Transform.Position + last.Transform.Up * maxDistance;
        if (newNode == null)
            newNode = PoolUtils.Spawn<WKSnakeNode>(prefabBody, behind, last.Transform.Rotation);
        else if (teleport)
            (newNode.Transform.Position, newNode.Transform.Rotation) = (behind, last.Transform.Rotation);
        newNode.snake = this;
        newNode.anim.Speed = Tempo;
        newNode.isCallingIn = newNode.isUsingSkill = false;
        newNode.enemy.hp = newNode.enemy.maxHp;
        newNode.Host.SetActive(true);
        newNode.Transform.SetParent(nodeContainer);
        newNode.prevNode = last;
        newNode.ReorderPieces();
        nodes.Insert(nodes.Count - 1, newNode);
        RearrangeTail();
    }

    public void RemoveNode(WKSnakeNode node, bool despawn)
    {
        firingNodes.Remove(node);
        nodes.Remove(node);
        if (despawn)
            Release(node);
        ReorderNodes(node.index);
    }

    public void ReorderNodes(int fromIndex)
    {
        for (var i = fromIndex; i < nodes.Count; i++)
        {
            nodes[i].index = i;
            if (i == 0)
                continue;
            nodes[i].prevNode = nodes[i - 1];
            nodes[i].ReorderPieces();
        }
    }

    public void RearrangeTail()
    {
        var last = nodes[^2];
        tail.prevNode = last;
        tail.Transform.Position = last.Transform.Position + last.Transform.Up * maxDistance;
        tail.Transform.Rotation = last.Transform.Rotation;
        tail.ReorderPieces();
    }

    /// <summary>Back to the pool, without any death.</summary>
    static void Release(WKSnakeNode node)
    {
        if (node != null && node.Host.Active)
            PoolUtils.Despawn(node.Transform, true);
    }

    void Follow(Transform node, float turnBefore, Vector2 anchor)
    {
        var away = node.Position - anchor;
        var bend = WKUtils.ShortWay(WKUtils.Get2DRotationToward(node.Position, anchor) - turnBefore);
        var turn = turnBefore + Math.Clamp(bend, -maxBendAngle, maxBendAngle);
        node.Rotation += WKUtils.ShortWay(turn - node.Rotation) * Math.Min(1, nodeRotaSpeed * Time.Delta);
        var speed = away.LengthSquared() > maxScalableDistanceSqr ? nodeMoveSpeed * FarBehind : nodeMoveSpeed;
        node.Position = WKAttractMine.Toward(node.Position, anchor + WKUtils.Normalized(away) * maxDistance, speed * Time.Delta);
    }
}
