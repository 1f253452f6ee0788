namespace Torvane;

/// <summary>Two nodes and what links them. It glides to the middle of its wave, turning, and shrinks away before it arrives.</summary>
public class WKAttack_PowerMatrix_NodePair : Component
{
    public LineRenderer link;
    public WKAttack_PowerMatrix_Node[] nodes = [];
    public WKSpin spin;
    public float moveDuration = 8, shrinkDuration = 0.5f;
    public Vector2 spinDelayRange = new(1.5f, 2);
    public bool shrinkOnEnable;                   // for one that stays where it is

    public void Move()
    {
        spin.On = true;
        Transform.LocalMoveTo(default, moveDuration).With(Ease.InQuad);
        Run(CorDelayShrink());
    }

    protected override void OnEnabled()
    {
        spin.On = false;
        spin.startDelay = Rand.Range(spinDelayRange.X, spinDelayRange.Y);
        link.On = true;
        if (!shrinkOnEnable)
            return;
        spin.On = true;
        Run(CorDelayShrink());
    }

    IEnumerator<Wait> CorDelayShrink()
    {
        yield return moveDuration - shrinkDuration;
        link.On = false;
        foreach (var node in nodes)
            node.Transform.ScaleTo(0, shrinkDuration).With(Ease.InQuad);
    }
}
