using Torvane.TZScript;

namespace Torvane;

/// <summary>What is seen of an enemy: its pictures, its animation, the flash of a hit.</summary>
public partial class Enemy
{
    const float FlashTime = 0.12f;

    public SpriteRenderer sprBody, sprLeft, sprRight;
    public Picture[] sprBodyEnemyType = [], sprWingEnemyType = [];
    public Color white = Color.White;
    public float timeDelayAnim;      // the longest rest before it moves its wings; 0 is two seconds, -1 for ever

    public Animator mAnimatior;
    public Transform childrenTrans;  // what the animation moves
    public float visibleTime = -1;   // when it left the screen; -1 while it is seen

    public bool checkFrozen;         // held in ice
    public SceneObject frozenObj;    // the ice over it
    public SpriteRenderer frozenSpr;
    public Picture[] sprFrozen = [];
    public int randomFrozen;

    Transform _visualContainer;
    Vector2 visualRest;
    ImageChange _imgChange;
    SpriteRenderer[] parts = [];
    Look[] ownLooks = [];            // what somebody has given each part, in place of its paint
    HullPaint paint = HullPaint.None;
    float flashLeft;
    double hitAt;

    /// <summary>What hops when it is hit.</summary>
    public Transform visualContainer => _visualContainer != null ? _visualContainer : _visualContainer = FindVisualContainer();

    public ImageChange imgChange => _imgChange != null ? _imgChange : _imgChange = InChildren<ImageChange>(inactive: true);

    /// <summary>Seconds of the battle since it left the screen, without its pauses; 0 while it is seen, and for the dead.</summary>
    public float InvisibleTime => visibleTime < 0 || hp <= 0 ? 0 : (float)Time.Now - visibleTime;

    /// <summary>Its picture came into the camera's view, or left it.</summary>
    public void OnVisible(bool visible)
    {
        if (visible)
            visibleTime = -1;
        else if (hp > 0)
            visibleTime = (float)Time.Now;
    }

    public void StartAnim()
    {
        if (mAnimatior == null)
            return;
        mAnimatior.Set("state", 1);
        mAnimatior.Speed = 1;
    }

    public void StopAnim()
    {
        if (mAnimatior != null)
            mAnimatior.Speed = 0;
    }

    /// <summary>Neither behind a shield nor too near the left and lower edge.</summary>
    public bool canBeFrozen => !protectByShield && GameManager.IsInsideScreen(Transform.Position, new(-1));

    public void ShowFrozen()
    {
        if (frozenObj != null)
        {
            randomFrozen = Rand.Range(0, sprFrozen.Length);
            frozenSpr.Picture = sprFrozen[randomFrozen];
            frozenObj.SetActive(true);
        }
        StopAnim();
    }

    void WakeLooks()
    {
        mAnimatior = InChildren<Animator>(inactive: true);
        childrenTrans = mAnimatior != null ? mAnimatior.Transform : null;
        if (visualContainer != null)
            visualRest = visualContainer.LocalPosition;
        parts = Array.FindAll([sprBody, sprLeft, sprRight], static part => part != null);
        ownLooks = new Look[parts.Length];
        if (sprBody != null && !boss)
            sprBody.Host.GetOrAddComponent<Visibility>().Changed = OnVisible;
    }

    void ResetLooks()
    {
        if (sprBody != null && sprBody.Color != white)
            Tint(white);
        EndFlash();
        if (visualContainer != null)
        {
            // It may have died in the middle of a hop.
            Tweens.Stop(visualContainer);
            visualContainer.LocalPosition = visualRest;
        }
        visibleTime = -1;
        if (frozenObj != null)
            frozenObj.SetActive(false);
        if (!enemy18 && !isBoss)
            Transform.LocalScale = Vector2.One;
        if (IsMultiverse(PvpMultiverseModeType.AttackOnTitan))
            Transform.LocalScale = new(1.2f);
    }

    internal void TakePaint(HullPaint paint)
    {
        EndFlash();
        this.paint = paint;
        Wear();
    }

    /// <summary>As that of its kind are painted where the battle is.</summary>
    void TakePaint() => TakePaint(sprBody == null || isBoss ? HullPaint.None
        : EnemyLooks.ComesEverywhere(sprBody.Picture) ? Region.Around(Battle).hulls : Region.Around(Battle).hulls.Natives);

    void Tint(Color color)
    {
        foreach (var part in parts)
            part.Color = color;
    }

    /// <summary>Enemies of one wave do not flap in step.</summary>
    void ScheduleStartAnim()
    {
        Cancel(StartAnim);
        if (timeDelayAnim != -1)
            After(Rand.Range(0.7f, timeDelayAnim == 0 ? 2 : timeDelayAnim), StartAnim);
    }

    /// <summary>What burns it without a pause lets it glow; it flashes only for blows. A boss is under fire all the time and has to be seen: it shimmers.</summary>
    protected void Flash()
    {
        var (noPause, steady) = isBoss ? (0.4f, 0.3f) : (0.04f, 0.4f); // in seconds, and of the flash, whose last third is the dimmest
        KeepOwnLooks();
        flashLeft = Time.Now - hitAt < noPause ? Math.Max(flashLeft, FlashTime * steady) : FlashTime;
        hitAt = Time.Now;
    }

    void FadeFlash()
    {
        if (flashLeft <= 0)
            return;
        var look = paint.Flashes[Math.Min((int)(flashLeft / FlashTime * paint.Flashes.Length), paint.Flashes.Length - 1)];
        foreach (var part in parts)
            part.Look = look;
        flashLeft -= Time.Delta;
        if (flashLeft <= 0)
            Wear();
    }

    /// <summary>Takes back the flash of a hit at once, before somebody paints the enemy anew.</summary>
    internal void EndFlash()
    {
        KeepOwnLooks();
        flashLeft = 0;
        Wear();
    }

    void KeepOwnLooks()
    {
        if (flashLeft > 0)
            return;
        for (var i = 0; i < parts.Length; i++)
            ownLooks[i] = parts[i].Look != paint.Plain ? parts[i].Look : null;
    }

    void Wear()
    {
        for (var i = 0; i < parts.Length; i++)
            parts[i].Look = ownLooks[i] ?? paint.Plain;
    }

    Transform FindVisualContainer()
    {
        var first = Transform.Count > 0 ? Transform[0] : null;
        return boxCollider != null && boxCollider.Host != Host && first is { Count: > 0 } ? first[0] : first;
    }
}
