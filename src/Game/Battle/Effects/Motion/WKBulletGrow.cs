namespace Torvane;

/// <summary>Lets something grow all the time that it is shown, from its first size on.</summary>
public class WKBulletGrow : Component
{
    public Transform target;
    public Vector2 oriScale = Vector2.One;
    public float growRate = 1;                    // of that, each second
    public float curGrow = 1;

    protected override void OnEnabled()
    {
        curGrow = 1;
        target.LocalScale = oriScale;
    }

    protected override void OnFrame()
    {
        curGrow += growRate * Time.Delta;
        target.LocalScale = oriScale * curGrow;
    }
}
