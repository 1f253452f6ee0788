namespace Torvane;

/// <summary>One node of a <see cref="WKSnake"/>. Its enemy lies on an object of its own below it, and can be hit while that is shown.</summary>
public partial class WKSnakeNode : Component
{
    const float IdleShift = 0.25f, FlashTime = 2;

    /// <summary>Each lies below the one before it, and its wings below its body.</summary>
    public static readonly bool waterfallOrder = true;

    public WKSnake snake;
    public int index;
    public WKSnakeNode prevNode;
    public Enemy enemy;
    public Transform mTransform;
    public Transform nextNodePos;          // where the next one hangs
    public Transform container;            // what is seen of it, and its guns
    public SpriteRenderer[] bodyPieces = [], wingPieces = [], flashSRs = [];
    public int order;
    public Animator anim;
    public bool isUsingSkill;

    bool _splitted;

    /// <summary>It has left the chain for a while, and shows its health.</summary>
    public bool splitted
    {
        get => _splitted;
        set
        {
            _splitted = value;
            if (enemy?.healthBar != null)
                enemy.healthBar.Host.SetActive(value);
        }
    }

    protected override void OnWake()
    {
        mTransform = Transform;
        if (enemy != null)
            enemy.onKilled += Die;
    }

    protected override void OnEnabled() => isMerging = splitted = false;

    protected override void OnDisabled()
    {
        HaltAll();
        CancelAll();
        StopTrackFire(true);
        twnCallIn.Stop();
        snake = null;
    }

    protected override void OnFrame()
    {
        if (snake == null)
        {
            PoolUtils.Despawn(Transform, true);
            return;
        }
        if (isMerging)
            Merge();
        else if (isTrackingPlayer)
            TrackPlayer();
    }

    public void Die()
    {
        if (splitted)
        {
            splitted = false;
            StopTrackFire(true);
            snake.splittedNodes.Remove(this);
        }
        else if (!isCallingIn && !isMerging)
        {
            snake.RemoveNode(this, true);
            return;
        }
        PoolUtils.Despawn(Transform, true);
    }

    /// <summary>Takes its place and its step from the one before it.</summary>
    public void ReorderPieces()
    {
        if (prevNode == null)
            return;
        var before = prevNode.bodyPieces.Length > 0 ? prevNode.bodyPieces[0].Order : prevNode.order;
        var wingBefore = prevNode.wingPieces.Length > 0 ? prevNode.wingPieces[0].Order : before;
        order = waterfallOrder ? before - 2 : before + 1;
        foreach (var piece in bodyPieces)
            piece.Order = order;
        foreach (var piece in wingPieces)
            piece.Order = waterfallOrder ? before - 1 : wingBefore - 1;
        index = prevNode.index + 1;
        if (!isUsingSkill && anim != null)
            anim.Play("Idle", index * IdleShift % 1);
    }

    public void Flash()
    {
        foreach (var light in flashSRs)
        {
            Tweens.Stop(light);
            light.Alpha = 1;
            light.FadeTo(0, FlashTime).With(Ease.InExpo);
        }
    }
}
