/*
 * Runs a lightning net in rounds. Play picks a layout and sends the nodes there, Link passes from
 * node to node, and the last one calls OnLinkComplete. DelaySwap then clears the links and plays
 * again, or DelayDisable shrinks the nodes and turns the object off. Play does nothing until
 * OnWake has built the nodes.
 */
namespace Torvane;

/// <summary>
/// Nodes that float to the places of a layout, and lightning from one to the next. Then the net comes down, and goes up somewhere else.
/// </summary>
public sealed class WKElectroMatrix : Component
{
    const float Settling = 0.7f, Shrinking = 0.5f;

    public int loops = -1;                 // nets after the first one; below 0 it never ends
    public int curLoops = -1;
    public float disableDelay = 6;         // how long the last one stays
    public float lingerDelay = 4, swapDelay = 3;
    public Transform nodeContainer;
    public WKWaypointList[] waypointLists = [];
    public List<WKWaypointList> curWPLists = []; // not used yet in this round
    public WKWaypointList curList;
    public List<WKElectroMatrix_Node> nodes = [];
    public bool isInited;
    public Template prefabNode;
    public bool playOnEnable = true;
    public bool isFirstTime = true;
    public bool isPlaying;

    public void Play()
    {
        if (isPlaying || !isInited)
            return;
        isPlaying = true;
        // Refilled only when used up, so each entry gets its turn before one comes back.
        if (curWPLists.Count == 0)
            curWPLists.AddRange(waypointLists);
        curList = curWPLists[Rand.Range(0, curWPLists.Count)];
        curWPLists.Remove(curList);
        for (var i = 0; i < nodes.Count; i++)
        {
            if (i < curList.waypoints.Count)
                nodes[i].targetPos = curList.waypoints[i].Position;
            nodes[i].Host.SetActive(i < curList.waypoints.Count);
        }
        if (isFirstTime)
            curLoops = loops; // the first node links itself once it has appeared
        else
        {
            curLoops--;
            // Node 0 is already active in later rounds, so its appearing cannot start the chain;
            // this does, once the nodes have had time to drift.
            Run(DelayLinkNext());
        }
        isFirstTime = false;
    }

    public void OnLinkComplete() => Run(DelaySwap());

    protected override void OnWake()
    {
        // The longest layout sets the number: layouts of 4 and 6 waypoints give 6 nodes, and the
        // shorter one leaves two inactive.
        for (var i = 0; i < waypointLists.Max(static list => list.waypoints.Count); i++)
        {
            var node = prefabNode.Build().Get<WKElectroMatrix_Node>();
            (node.owner, node.index) = (this, i);
            // Switched off before it joins the container, so that it does not appear before Play
            // gives it a place.
            node.Host.SetActive(false);
            nodeContainer.Host.Add(node.Host);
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

    protected override void OnDisabled()
    {
        isPlaying = false;
        foreach (var node in nodes)
            node.Host.SetActive(false);
    }

    IEnumerator<Wait> DelayLinkNext()
    {
        yield return Settling;
        Run(nodes[0].Link());
    }

    IEnumerator<Wait> DelaySwap()
    {
        // With loops at 2, curLoops goes 2, 1, 0 and three nets are shown. From -1 it only falls,
        // so it does not meet 0.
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
        // Play returns at once while this is set, so it has to be cleared first.
        isPlaying = false;
        Play();
    }

    IEnumerator<Wait> DelayDisable()
    {
        yield return disableDelay;
        foreach (var node in nodes.TakeWhile(static node => node.Host.Active))
            node.Disappear();
        // Longer than the 0.3 that a node takes to shrink, so the nodes are gone before the whole
        // object is.
        yield return Shrinking;
        Host.SetActive(false);
    }
}
