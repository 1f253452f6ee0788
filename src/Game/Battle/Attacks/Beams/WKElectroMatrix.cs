namespace Torvane;

/// <summary>
/// Nodes that fly to places of a layout and are then linked by lightning, one
/// after the other. The net hangs there for a while, and the next layout follows.
/// </summary>
public class WKElectroMatrix : Component
{
    const float ChainDelay = 0.7f, Farewell = 0.5f;

    public Template prefabNode;
    public Transform nodeContainer;
    public WKWaypointList[] waypointLists = [];   // the layouts; none comes twice before all have come
    public bool playOnEnable = true;
    public int loops = -1;                        // layouts after the first; below 0 there is no end
    public float lingerDelay = 4, swapDelay = 3;  // seconds with the whole net, and without one
    public float disableDelay = 6;                // seconds that the last net stays

    public WKWaypointList curList;
    public List<WKElectroMatrix_Node> nodes = [];
    public bool isPlaying;

    readonly List<WKWaypointList> curWPLists = [];
    int curLoops;
    bool isFirstTime, isInited;

    public void Play()
    {
        if (isPlaying || !isInited)
            return;
        isPlaying = true;
        if (curWPLists.Count == 0)
            curWPLists.AddRange(waypointLists);
        curList = curWPLists.GetRandomElement();
        curWPLists.Remove(curList);
        for (var i = 0; i < nodes.Count; i++)
        {
            var isNeeded = i < curList.waypoints.Count;
            if (isNeeded)
                nodes[i].targetPos = curList.waypoints[i].Position;
            nodes[i].Host.SetActive(isNeeded);
        }
        // The first chain begins when its first node has appeared.
        if (isFirstTime)
            curLoops = loops;
        else
        {
            curLoops--;
            Run(DelayLinkNext());
        }
        isFirstTime = false;
    }

    public void OnLinkComplete() => Run(DelaySwap());

    protected override void OnWake()
    {
        for (var i = 0; i < waypointLists.Max(static list => list.waypoints.Count); i++)
        {
            var node = prefabNode.Make<WKElectroMatrix_Node>(parent: nodeContainer ?? Transform);
            (node.owner, node.index) = (this, i);
            if (i > 0)
                nodes[i - 1].nextNode = node;
            nodes.Add(node);
        }
        isInited = true;
    }

    protected override void OnEnabled()
    {
        isFirstTime = true;
        if (playOnEnable)
            Play();
    }

    protected override void OnDisabled() => isPlaying = false;

    IEnumerator<Wait> DelayLinkNext()
    {
        yield return ChainDelay;
        Run(nodes[0].Link());
    }

    IEnumerator<Wait> DelaySwap()
    {
        if (curLoops == 0)
        {
            Run(DelayDisable());
            yield break;
        }
        yield return lingerDelay;
        foreach (var node in nodes)
            if (node.Host.Active)
                node.ClearLink();
        yield return swapDelay;
        isPlaying = false;
        Play();
    }

    IEnumerator<Wait> DelayDisable()
    {
        yield return disableDelay;
        foreach (var node in nodes.TakeWhile(static node => node.Host.Active))
            node.Disappear();
        yield return Farewell;
        Host.SetActive(false);
    }
}
