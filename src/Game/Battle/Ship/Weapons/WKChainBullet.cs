namespace Torvane;

/// <summary>
/// Lightning of the player's side. It rides on a bullet that does not fly but jumps from enemy to enemy, and hurts each as any bullet does.
/// </summary>
public class WKChainBullet : Component
{
    public bool shootOnEnable = true;
    public int maxLength = 3;                     // most points that are drawn at once
    public int maxJumps = 7;                      // 0 goes on until it has hit all
    public bool isTeleport = true;
    public float gapDur = 0.05f;                  // seconds between jumps
    public float chainRange = -1;                 // of all jumps but the first; 0 or less has no end
    public LineRenderer lrChain;                  // what its links look like
    public Sound acHit;
    public float linkAnimSpeed = 5, textureLengthScale = 2; // copies of the picture a second; length of one
    public BulletController bulletController;
    public string chainHitId = "PSChainHit";
    public WKLiteExplosion liteExplosion;         // goes off on what is wet
    public bool playShipElectFx = true;

    readonly List<Enemy> enemies = [], passed = []; // whom it has hit; with them, whom it cannot touch
    readonly List<Vector2> points = [];
    readonly List<LineRenderer> lrs = [];
    int curJumps = -1;
    Vector2 startPos;
    Transform startTrans;

    /// <param name="startTrans">Where it is given, the lightning hangs on it.</param>
    public void Shoot(Vector2 startPos, Transform startTrans)
    {
        if (!On)
            return;
        (this.startPos, this.startTrans) = (startPos, startTrans);
        HaltAll();
        enemies.Clear();
        passed.Clear();
        curJumps = maxJumps;
        Run(MainLoop());
        bulletController.speed = 0;
    }

    protected override void OnWake()
    {
        bulletController ??= Get<BulletController>();
        if (lrChain == null)
            return;
        lrChain.TextureLength = textureLengthScale;
        lrChain.ScrollSpeed = linkAnimSpeed;
        lrs.Add(lrChain);
        for (var i = 2; i < maxLength; i++)
        {
            var link = lrChain.Host.Copy();
            link.Transform.SetParent(lrChain.Transform.Parent, keepWorld: false);
            lrs.Add(link.Get<LineRenderer>());
        }
    }

    protected override void OnEnabled()
    {
        foreach (var link in lrs)
            link.On = false;
        if (shootOnEnable)
            Shoot(Transform.Position, null);
    }

    protected override void OnFrame() => RefreshPoints();

    IEnumerator<Wait> MainLoop()
    {
        while (Jump())
            yield return gapDur;
        bulletController.Destroy2(false);
    }

    /// <summary>False when the chain is over.</summary>
    bool Jump()
    {
        if (maxJumps >= 1 && curJumps <= 0 || !GameManager.hasInstance)
            return false;
        var isFirst = enemies.Count == 0;
        Enemy target;
        do
        {
            target = isFirst
                ? GameManager.Instance.GetClosestEnemyInRange(Transform.Position, -1, passed)
                : GameManager.Instance.GetRandomEnemyInRange(Transform.Position, chainRange, passed);
            if (target == null)
                return false;
            passed.Add(target);
        }
        while (!target.isColliderEnabled);
        if (isFirst && playShipElectFx && Player.Instance != null)
            Player.Instance.fxElectric?.Restart();
        enemies.Add(target);
        if (isTeleport)
            Strike(target);
        curJumps--;
        return true;
    }

    void Strike(Enemy target)
    {
        var at = target.centerPos;
        RefreshPoints();
        if (PoolUtils.Spawn<WKChainBullet_Hit>(chainHitId, at) is { } hit)
            hit.Follow(target.VisualTransform);
        if (liteExplosion != null && target.HasElementalStatus(ElementalStatus.Wet))
            liteExplosion.ExplodeAt(at);
        // Shown anew, it touches only what stands there, and nothing on the way.
        bulletController.hitBox.On = false;
        Transform.Position = at;
        bulletController.hitBox.On = true;
        SoundManager.instance.PlaySoundFx(acHit, 1, gapDur);
    }

    /// <summary>Its links follow what they join.</summary>
    void RefreshPoints()
    {
        if (lrs.Count == 0)
            return;
        points.Clear();
        points.Add(startTrans != null ? startTrans.Position : startPos);
        foreach (var enemy in enemies)
            if (enemy != null)
                points.Add(enemy.centerPos);
        if (points.Count > maxLength)
            points.RemoveRange(0, points.Count - maxLength);
        for (var i = 0; i < lrs.Count; i++)
        {
            lrs[i].On = i < points.Count - 1;
            if (lrs[i].On)
                lrs[i].Set(points[i], points[i + 1]);
        }
    }
}
