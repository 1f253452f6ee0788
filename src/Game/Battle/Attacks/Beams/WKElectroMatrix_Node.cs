namespace Torvane;

/// <summary>A node of a net: it glides to its place, hovers there, and is linked to the next one by lightning that hurts.</summary>
public class WKElectroMatrix_Node : Component
{
    const float Appearing = 0.4f, AppearDelay = 0.3f, Leaving = 0.3f, Tiny = 0.01f;

    public WKElectroMatrix owner;
    public int index = -1;
    public WKElectroMatrix_Node nextNode;

    public LineBeamAnimator lbaLink;              // the lightning that leaves it
    public WKBoxCol2DLine lineBox;                // what hurts of that
    public Particles psPrepLink, psLinked;        // before and while lightning reaches it
    public Sound acLinked;
    public float linkNextDelay = 1;               // seconds that the next one warns

    public Transform container;                   // all that is seen of it
    public Transform floatContainer;
    public float floatRange = 0.25f, floatDur = 1;
    public Vector2 targetPos;
    public float moveSpeed = 1.5f;

    Tween twn, twnFloat;

    /// <summary>Links it to the next one, and then that to the one after it.</summary>
    public IEnumerator<Wait> Link()
    {
        if (nextNode is not { Host.Active: true })
        {
            owner.OnLinkComplete();
            yield break;
        }
        nextNode.PlayPrepAnim();
        yield return linkNextDelay;
        lbaLink.endObj = nextNode.lbaLink.Transform;
        lbaLink.UpdateBeam();
        lineBox.target = nextNode.lineBox.Transform;
        lineBox.UpdateLine();
        nextNode.PlayAnimLinked();
        owner.Run(nextNode.Link());
        if (index == 0)
            psLinked?.Play();
    }

    public void ClearLink()
    {
        lbaLink.endObj = lbaLink.startObj ?? lbaLink.Transform;
        lbaLink.UpdateBeam();
        lineBox.target = null;
        lineBox.UpdateLine();
        psLinked?.Stop();
    }

    public void Disappear()
    {
        ClearLink();
        twn.Stop();
        twn = container.ScaleTo(Tiny, Leaving).Then(() => Host.SetActive(false));
    }

    public void PlayPrepAnim() => psPrepLink?.Play();

    public void PlayAnimLinked()
    {
        psLinked?.Play();
        if (acLinked != null)
            SoundManager.instance.PlaySoundFx(acLinked);
    }

    protected override void OnEnabled()
    {
        ClearLink();
        twn.Stop();
        container.LocalScale = new(Tiny);
        container.Host.SetActive(false);
        Run(DelayAppear());
        twnFloat.Stop();
        DoFloat();
    }

    protected override void OnDisabled() => twnFloat.Stop();

    protected override void OnFrame()
    {
        if (Vector2.DistanceSquared(Transform.Position, targetPos) >= 1e-10f)
            Transform.Position = Vector2.Lerp(Transform.Position, targetPos, Math.Clamp(Time.Delta * moveSpeed, 0, 1));
    }

    void DoFloat() => twnFloat = floatContainer.LocalMoveTo(new(Rand.Range(-floatRange, floatRange), Rand.Range(-floatRange, floatRange)), floatDur)
        .With(Ease.InOutQuad).Then(DoFloat);

    IEnumerator<Wait> DelayAppear()
    {
        yield return AppearDelay;
        container.Host.SetActive(true);
        twn = container.ScaleTo(1, Appearing).With(Ease.OutElastic).Then(() =>
        {
            if (index == 0)
                owner.Run(Link());
        });
    }
}
