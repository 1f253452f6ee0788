namespace Torvane;

/// <summary>
/// A web that grows, hangs for a while and withers. It draws in the ship that flies into it, until the time is over or the ship tears itself
/// away. Only one web holds the ship at a time.
/// </summary>
public class WKSpiderWeb : Component
{
    const float Seed = 0.1f, Withered = 0.001f, Free = -1;

    /// <summary>The one that holds the ship.</summary>
    public static WKSpiderWeb pullingWeb;

    public SceneObject objLink;                   // the strands, shown while it holds the ship
    public float breakDistance = 4;               // beyond it the ship is free; 0 is never
    public float stickDuration = 3, pullForce = 30;
    public float timeScaleStart = 0.5f, timeScaleEnd = 0.3f, lifeTime = 4.6f;
    public float curDur = Free;                   // how long it still holds the ship
    public WKPullPlayer puller;

    protected override void OnEnabled()
    {
        puller = Host.GetOrAddComponent<WKPullPlayer>();
        puller.speed = pullForce;
        StopPulling();
        Transform.LocalScale = new(Seed);
        Transform.ScaleTo(1, timeScaleStart).With(Ease.InElastic);
        Run(Wither());
    }

    protected override void OnFrame()
    {
        if (curDur <= Free)
            return;
        curDur = Math.Max(0, curDur - Time.Delta);
        if (curDur == 0 || HasTornAway())
            StopPulling();
    }

    protected override void OnContactEnter(Collider other)
    {
        if (curDur <= Free && pullingWeb == null && GameManager.state == GameManager.State.Playing
            && PlayerController.Instance is { } ship && other.Host == ship.Host)
            StartPulling();
    }

    protected override void OnDisabled() => StopPulling();

    public void StartPulling()
    {
        if (pullingWeb != null)
            pullingWeb.StopPulling();
        pullingWeb = this;
        Hold(stickDuration);
    }

    public void StopPulling()
    {
        if (pullingWeb == this)
            pullingWeb = null;
        Hold(Free);
    }

    bool HasTornAway() => breakDistance > 0 && PlayerController.Instance is { } ship
        && Vector2.DistanceSquared(ship.Transform.Position, Transform.Position) > breakDistance * breakDistance;

    void Hold(float duration)
    {
        curDur = duration;
        puller.On = duration > Free;
        if (objLink != null)
            objLink.SetActive(duration > Free);
    }

    IEnumerator<Wait> Wither()
    {
        yield return lifeTime;
        Transform.ScaleTo(Withered, timeScaleEnd);
    }
}
