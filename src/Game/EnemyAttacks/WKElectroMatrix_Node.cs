namespace Torvane;

/// <summary>One of the nodes that <see cref="WKElectroMatrix"/> ties together. It drifts a little, and lights up before the lightning comes to it.</summary>
public sealed class WKElectroMatrix_Node : Component
{
    const float Hidden = 0.01f, BeforeIt = 0.3f, Growing = 0.4f, There = 1e-10f;

    public Sound acLinked;
    public WKElectroMatrix owner;
    public int index = -1;
    public WKElectroMatrix_Node nextNode;
    public LineBeamAnimator lbaLink;
    public Particles psPrepLink, psLinked;
    public float linkNextDelay = 1;        // between the sign at the next node and the lightning
    public Transform container;            // what is seen of it
    public WKBoxCol2DLine lineBox;
    public Vector2 targetPos;
    public float moveSpeed = 1.5f;         // of the way that is left, in a second
    public Transform floatContainer;
    public float floatRange = 0.25f, floatDur = 1;

    Tween twn, twnFloat;

    /// <summary>Whether the next node only warns so far.</summary>
    public bool IsLinking { get; private set; }

    /// <summary>On to the next node, and from there on to the last one.</summary>
    public IEnumerator<Wait> Link()
    {
        if (nextNode == null)
        {
            owner.OnLinkComplete();
            yield break;
        }
        IsLinking = true;
        nextNode.PlayPrepAnim();
        yield return linkNextDelay;
        IsLinking = false;
        lbaLink.endObj = nextNode.lbaLink.Transform;
        lbaLink.Host.SetActive(true);
        lbaLink.UpdateBeam();
        lineBox.box.On = lineBox.On = true;
        lineBox.target = nextNode.lbaLink.Transform;
        lineBox.UpdateLine();
        nextNode.PlayAnimLinked();
        if (index == 0)
            PlayAnimLinked();
        owner.Run(nextNode.Link());
    }

    public void ClearLink()
    {
        IsLinking = false;
        lbaLink.endObj = lbaLink.startObj;
        lbaLink.startPos = lbaLink.endPos = default;
        lbaLink.Host.SetActive(false);
        lineBox.target = null;
        lineBox.box.On = lineBox.On = false;
        psLinked.Stop();
    }

    public void Disappear()
    {
        ClearLink();
        twn.Stop();
        twn = container.ScaleTo(Hidden, 0.3f).Then(() => Host.SetActive(false));
    }

    public void PlayPrepAnim() => psPrepLink.Play();

    public void PlayAnimLinked()
    {
        psLinked.Play();
        SoundManager.instance.PlaySoundFx(acLinked, 0.6f);
    }

    protected override void OnEnabled()
    {
        ClearLink();
        twn.Stop();
        container.LocalScale = new(Hidden);
        container.Host.SetActive(false);
        Run(DelayAppear());
        twnFloat.Stop();
        DoFloat();
    }

    protected override void OnFrame()
    {
        var way = targetPos - Transform.Position;
        if (way.LengthSquared() >= There)
            Transform.Position += way * Math.Clamp(Time.Delta * moveSpeed, 0, 1);
    }

    IEnumerator<Wait> DelayAppear()
    {
        yield return BeforeIt;
        container.Host.SetActive(true);
        twn = container.ScaleTo(1, Growing).With(Ease.OutElastic).Then(() =>
        {
            if (index == 0)
                owner.Run(Link());
        });
    }

    void DoFloat() =>
        twnFloat = floatContainer.LocalMoveTo(new(Rand.Range(-floatRange, floatRange), Rand.Range(-floatRange, floatRange)), floatDur).With(Ease.InOutQuad).Then(DoFloat);
}
