namespace Torvane;

/// <summary>Lines from each object of a list to the next one.</summary>
public class WKSimpleLineChain : Component
{
    public LineRenderer[] lrs = [];               // one for each gap between two
    public Transform[] nodes = [];
    public bool loop = true;                      // the last one is joined to the first
    public Look scrollMat;
    public float textureScrollSpeed = 10;
    public bool autoRefresh = true;

    protected override void OnFrame()
    {
        if (autoRefresh)
            Refresh();
    }

    public void Refresh()
    {
        if (nodes.Length >= 2)
        {
            for (var i = 1; i < nodes.Length; i++)
                Connect(nodes[i - 1], nodes[i], lrs[i - 1]);
            if (loop)
                Connect(nodes[^1], nodes[0], lrs[^1]);
        }
        if (scrollMat != null)
            scrollMat.TextureOffset -= new Vector2(Time.Delta * textureScrollSpeed, 0);
    }

    public void Connect(Transform from, Transform to, LineRenderer lr)
    {
        lr.On = IsThere(from) && IsThere(to);
        if (lr.On)
            lr.Set(from.Position, to.Position);
    }

    static bool IsThere(Transform node) => node is { Host: { IsDestroyed: false, Active: true } };
}
