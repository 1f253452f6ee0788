namespace Torvane;

/// <summary>A tentacle that takes hold of the ship, and reels it in to whom it belongs.</summary>
public class WKTentacle : Component
{
    public Enemy root;                            // has its health
    public float pullSpeed = 4;
    public bool grabbed;
    public Transform host;                        // where the ship is reeled to
    public SceneObject oriTentacle;               // at rest
    public WKChain chain;                         // stretched to the ship
    public Vector2 dir;

    protected override void OnFrame()
    {
        if (!grabbed || PlayerController.Instance is not { Host.Active: true } ship)
            return;
        var way = host.Position - ship.Transform.Position;
        dir = way == default ? default : Vector2.Normalize(way);
        WKPullPlayer.Drag(ship.Transform, host.Position, pullSpeed);
        if (chain.lastNode != null)
            chain.lastNode.Position = ship.Transform.Position;
    }

    public void Spawn()
    {
        Host.SetActive(true);
        Show(false);
        if (root.healthBar != null)
            root.healthBar.Host.SetActive(true);
        root.hp = root.maxHp;
    }

    public void Grab()
    {
        if (!grabbed)
            Show(true);
    }

    public void CancelGrab()
    {
        grabbed = false;
        chain.Host.SetActive(false);
        Host.SetActive(false);
    }

    void Show(bool isGrabbing)
    {
        grabbed = isGrabbing;
        chain.Host.SetActive(isGrabbing);
        oriTentacle.SetActive(!isGrabbing);
    }
}
