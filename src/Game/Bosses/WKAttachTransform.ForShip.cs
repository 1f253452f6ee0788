namespace Torvane;

public partial class WKAttachTransform
{
    public Transform attacher;      // what is moved; none is its own object
}
