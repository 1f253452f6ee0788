/*
 * Simulates a pooled worm as a chain of nodes, head first and tail last, each trailing the one
 * before it. OnWake makes the missing middle nodes and gives the sprites one shared look to fade;
 * OnEnabled resets what the last life left behind. Each frame bends the chain, adds to
 * actualHealPercent while webber is linked, and checks whether the head has sunk to finishLifeY.
 * There OnFinishLifeCycle pays out the heal, and Leave returns the worm to the pool once it has
 * faded.
 */
namespace Torvane;

/// <summary>
/// Crawls down the field, its body behind its head. Near the ship it ties itself to it and fattens; and what it has drunk heals its master once
/// it has come past.
/// </summary>
public sealed class WKWorm : Component
{
    const float Fading = 2, Pulse = 1.2f;

    public static readonly float finishLifeY = -0.7f * GameManager.screenHalfHeight;

    public WKSpawnWorms spawner;
    public Enemy enemy;
    public SineWaveMove nav;
    public WKWebber webber;
    public Collider col;
    public Template prefabFxHeal;
    public Particles psChargeLink;         // at the ship, while they are tied

    // What it drinks, in percent of its master's full health.
    public float chargeTime = 3;
    public float maxHealPercent = 5;
    public float healPerSec, actualHealPercent;
    public Enemy healTarget;

    public float headNextY = 0.03f, bodyNextY = 0.2f;
    public int nodeCount = 6;
    public Template prefabNode;
    public List<WKWormNode> nodes = [];    // from the head to the tail
    public float maxBendAngle = 45;
    public float nodeMoveSpeed = 7, nodeRotaSpeed = 7;
    public float initScale = 0.7f, fatAddScale = 0.55f;
    public float bodyTweenDur = 1;
    public float chargeProgress;

    public List<SpriteRenderer> allSrs = [];
    public Look fadeMatInstance;

    WKFadeMaterialValue fade;
    bool isFading;

    protected override void OnWake()
    {
        // Must come before the sprites are gathered, or the nodes made here would keep their own
        // look and not fade with the rest.
        AddNodes();
        fadeMatInstance = new();
        fade = new() { mat = fadeMatInstance, dur = Fading, On = false };
        Host.Add(fade);
        Host.InChildren(allSrs, inactive: true);
        foreach (var sprite in allSrs)
            sprite.Look = fadeMatInstance;
    }

    protected override void OnEnabled()
    {
        spawner?.worms.AddDistinct(this);
        if (nodes.Count < 2)
            return;
        isFading = fade.On = false;
        fade.SetVal(0);
        col.On = true;
        foreach (var node in nodes)
            node.container.LocalScale = new(initScale);
        AddNodes();
        nav.On = true;
        nodes[0].Transform.LocalPosition = default;
        RepositionNodes();
        Run(PulseBody());
        (actualHealPercent, healPerSec) = (0, maxHealPercent / chargeTime);
    }

    protected override void OnDisabled() => spawner?.worms.Remove(this);

    protected override void OnFrame()
    {
        if (nodes.Count < 2)
            return;
        SnakeSim();
        if (webber.isLinked)
        {
            actualHealPercent += healPerSec * Time.Delta;
            chargeProgress = actualHealPercent / maxHealPercent;
            foreach (var node in nodes)
                node.container.LocalScale = new(initScale + chargeProgress * fatAddScale);
            psChargeLink.Transform.Position = PlayerController.Instance.Transform.Position;
        }
        psChargeLink.Host.SetActive(webber.isLinked);
        if (nodes[0].Transform.Position.Y <= finishLifeY)
            OnFinishLifeCycle();
    }

    /// <summary>Between the last one and the tail, as many as it should have.</summary>
    public void AddNodes()
    {
        var head = nodes[0].Host.InChildren<SpriteRenderer>(inactive: true).Order;
        while (nodes.Count < nodeCount)
        {
            // Inserting at Count - 1 keeps the tail last. With head and tail only, the first new
            // node gets index 1 and order head - 1; for six nodes the last gets index 4, and the
            // tail is then drawn at head - 5, beneath them.
            var index = nodes.Count - 1;
            var node = prefabNode.Make<WKWormNode>(parent: nodes[^1].Transform.Parent);
            node.Host.Name = $"Node ({index})";
            node.Host.InChildren<SpriteRenderer>(inactive: true).Order = head - index;
            nodes.Insert(index, node);
        }
        nodes[^1].Host.InChildren<SpriteRenderer>(inactive: true).Order = head - (nodeCount - 1);
    }

    public void RepositionNodes()
    {
        nodes[0].Transform.LocalRotation = 0;
        // Goes from front to back, because Behind(i) reads the place and rotation that the node
        // before has just been given.
        for (var i = 1; i < nodes.Count; i++)
        {
            nodes[i].Transform.Position = Behind(i);
            nodes[i].Transform.Rotation = nodes[i - 1].Transform.Rotation;
        }
    }

    public void SnakeSim()
    {
        for (var i = 1; i < nodes.Count; i++)
        {
            var (node, before) = (nodes[i].Transform, nodes[i - 1].Transform.Rotation);
            var anchor = Behind(i);
            // How far the node swings out from the line of the one before, in degrees. Right on
            // its anchor it has no direction, so it counts as straight.
            var bend = node.Position == anchor ? 0 : WKUtils.ShortWay(QorUtil.GetZangleFromTwoPosition(anchor, node.Position) - before);
            // Keeps the body from folding: with before at 0 and a bend of 60, the aim is 45.
            var aim = before + Math.Clamp(bend, -maxBendAngle, maxBendAngle);
            // Covers a share of the way each frame, 0.02 s * 7 = 14 percent. The clamp to 1 makes
            // a long frame end on the aim instead of beyond it.
            node.Rotation += WKUtils.ShortWay(aim - node.Rotation) * Math.Clamp(Time.Delta * nodeRotaSpeed, 0, 1);
            node.Position = Vector2.Lerp(node.Position, anchor, Math.Clamp(Time.Delta * nodeMoveSpeed, 0, 1));
        }
    }

    /// <summary>It has come past: its master is healed, and it fades away.</summary>
    public void OnFinishLifeCycle()
    {
        // OnFrame calls this in each frame that the head is below the line, so without this check
        // the heal would be paid again and again.
        if (isFading)
            return;
        if (actualHealPercent > 0)
        {
            // The percentage is of the target's full health: 5 with a maxHp of 2000 gives 100. A
            // dead or missing target gets nothing, but the effect still plays.
            if (healTarget is { hp: > 0 })
                healTarget.GradAddHealth(actualHealPercent * healTarget.maxHp * 0.01f);
            var effect = PoolUtils.Spawn(prefabFxHeal, nodes[0].Transform.Position);
            if (effect.Host.Get<WKAttachTransform>() is { } tie)
                tie.target = nodes[0].Transform;
        }
        isFading = true;
        col.On = false;
        fade.On = true;
        Run(Leave());
    }

    Vector2 Behind(int node) => nodes[node - 1].Transform.Position + nodes[node - 1].Transform.Up * (node == 1 ? headNextY : bodyNextY);

    IEnumerator<Wait> Leave()
    {
        yield return Fading;
        fade.On = false;
        PoolUtils.Despawn(Transform, true);
    }

    /// <summary>From the head to the tail, again and again.</summary>
    IEnumerator<Wait> PulseBody()
    {
        // A pooled worm may come back in the middle of a pulse, so old tweens are stopped and the
        // scale reset first. Fattening scales the container instead, so the two don't overwrite
        // each other.
        foreach (var node in nodes)
        {
            Tweens.Stop(node.Transform);
            node.Transform.LocalScale = new(1);
        }
        foreach (var node in nodes)
        {
            node.Transform.ScaleTo(Pulse, bodyTweenDur).With(Ease.InOutQuad).BackAndForth();
            yield return bodyTweenDur / nodes.Count;
        }
    }
}
