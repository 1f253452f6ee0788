/*
 * Builds nets and their nodes, and throws a net out. Make returns a matrix whose inactive object
 * holds the waypoints under Places and the nodes under Nodes. Cast moves Places, shows the net and
 * sets the nodes at the thrower. Node is the pooled template that Make loads as prefabNode; in it,
 * Sign draws the line that announces a wire.
 */
namespace Torvane;

/// <summary>Nets of lightning: <see cref="WKElectroMatrix"/>. A line shows each wire before it hurts, and every net can be flown round.</summary>
static class NetTemplates
{
    const int Order = 31;

    static readonly Color hot = Color.Hex("#C86AFF");

    /// <summary>It lies in wait until it is cast, and takes itself down again.</summary>
    /// <param name="layouts">Each a row of places.</param>
    public static WKElectroMatrix Make(float stays, Vector2[][] layouts)
    {
        var matrix = new WKElectroMatrix
        {
            loops = 0, disableDelay = stays, prefabNode = Content.Load("Pools/NetNode"), waypointLists = new WKWaypointList[layouts.Length],
        };
        var places = new SceneObject("Places");
        var nodes = new SceneObject("Nodes") { new Moored() };
        for (var i = 0; i < layouts.Length; i++)
            matrix.waypointLists[i] = new() { waypoints = [.. layouts[i].Select(Place)] };
        matrix.nodeContainer = nodes.Transform;
        // The object is not returned, but it stays reachable as the matrix's Host. The caller has
        // to put it into the scene, and Cast is what shows it.
        _ = new SceneObject("Net", active: false) { matrix, places, nodes, new Furled() };
        return matrix;

        Transform Place(Vector2 at)
        {
            var place = new SceneObject("Place", at: at);
            // As children of Places, the waypoints all move with it, so Cast can shift a whole
            // layout by setting one position.
            places.Add(place);
            return place.Transform;
        }
    }

    /// <summary>Throws it out from somebody over a place of the field.</summary>
    public static void Cast(WKElectroMatrix net, Vector2 from, Vector2 over)
    {
        // A net that is still out is left alone; a new cast would move its waypoints and pull its
        // nodes back.
        if (net.Host.ActiveSelf)
            return;
        // Moved before the net is shown, so that whatever starts on activation already finds the
        // waypoints over the target.
        net.Transform.Find("Places").Position = over;
        net.Host.SetActive(true);
        // Comes after activation and puts the nodes where the thrower is, while their waypoints
        // already lie over the target.
        foreach (var node in net.nodes)
            node.Transform.Position = from;
        SoundManager.instance.PlaySoundFx("Lock On", 0.6f);
    }

    [Template("Pools/NetNode")]
    static SceneObject Node()
    {
        var wire = new LineRenderer("engine/lightning", 0.5f) { Jitter = 0.1f, Color = Color.Hex("#EBC8FF"), Look = BossKit.Light, Order = Order };
        // The box starts switched off, so a node that has just been spawned has no wire that
        // hurts.
        var area = new SceneObject("Area", Layers.EnemyBullet, tag: "Ebull") { new BoxCollider(0.12f, 0.12f) { On = false } };
        var link = new SceneObject("Link")
        {
            wire, new LineBeamAnimator { line = wire, updateSize = false, textureScrollSpeed = 2, textureLengthScale = 1.6f },
        };
        // The last preparing ring starts at 0.7 and lives 0.4 seconds, so the rings end at 1.1,
        // the same as linkNextDelay. Change these together.
        var node = new WKElectroMatrix_Node
        {
            acLinked = "Zap", linkNextDelay = 1.1f, moveSpeed = 4, floatRange = 0.1f, lbaLink = link.Get<LineBeamAnimator>(),
            lineBox = new() { box = area.Get<BoxCollider>(), width = 0.14f },
            psPrepLink = new("engine/ring")
            {
                PlayOnEnable = false, Loop = false, Bursts = [new(0, 1), new(0.35f, 1), new(0.7f, 1)], From = Emitter.Circle(),
                Lifetime = 0.4f, Speed = 0, Size = 1.3f, Sizes = new() { { 0, 1 }, { 1, 0.2f } }, InWorld = false,
                Colors = new Gradient(hot, Color.White).Fade((0, 0.2f), (1, 0.9f)), Look = BossKit.Light, Order = Order + 2,
            },
            psLinked = new("engine/spark")
            {
                PlayOnEnable = false, Rate = 14, From = Emitter.Circle(0.1f), Lifetime = (0.2f, 0.4f), Speed = (0.6f, 1.6f),
                Size = (0.06f, 0.12f), Colors = new Gradient(Color.White, hot).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = Order + 2,
            },
        };
        // The lineBox is made along with the node but must sit on Area, the object with the layer,
        // the tag and the collider.
        area.Add(node.lineBox);
        var picture = new SceneObject("Picture") { new SpriteRenderer("enemies/node") { Order = Order + 1 } };
        var afloat = new SceneObject("Afloat")
        {
            picture, link, area, new SceneObject("Sign") { node.psPrepLink }, new SceneObject("Sparks") { node.psLinked },
        };
        (node.container, node.floatContainer) = (picture.Transform, afloat.Transform);
        // Made with length 1, and placed between two nodes by Sign in each frame that shows it.
        var mark = Warnings.Line(1, hot);
        return new("NetNode") { node, afloat, mark, new Sign { node = node, mark = mark } };
    }

    /// <summary>Who falls with his net out does not bring it along into his next life.</summary>
    sealed class Furled : Component
    {
        /// <summary>
        /// Disabling a parent leaves ActiveSelf true, so without this the net would come back with
        /// its owner and Cast would refuse to throw it.
        /// </summary>
        protected override void OnDisabled() => Host.SetActive(false);
    }

    /// <summary>Shows where a wire will be, and is.</summary>
    sealed class Sign : Component
    {
        public WKElectroMatrix_Node node;
        public SceneObject mark;

        protected override void OnFrame()
        {
            // True while the next node is active and either this node's box has a target or the
            // next node still plays its preparing rings; the line thus covers both the wait and
            // the live wire.
            var isThere = node.nextNode is { Host.Active: true } next && (node.lineBox.target != null || next.psPrepLink.IsPlaying);
            mark.SetActive(isThere);
            // The ends are taken from the link objects, which sit inside Afloat, so the line
            // follows the nodes as they float.
            if (isThere)
                Warnings.Span(mark.Transform, node.lbaLink.Transform.Position, node.nextNode.lbaLink.Transform.Position);
        }
    }
}
