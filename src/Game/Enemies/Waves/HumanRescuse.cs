namespace Torvane;

/// <summary>Somebody to rescue: the ship has to stay with him for five seconds in all.</summary>
public sealed class HumanRescuse : Component
{
    const float Needed = 5;

    public SceneObject fxRescuse, barRescuse;
    public Transform fillBar;
    public bool isCollis, isSave;
    public float timeCount;

    protected override void OnContactEnter(Collider other) => Touch(other, true);

    protected override void OnContactExit(Collider other) => Touch(other, false);

    protected override void OnFrame()
    {
        if (isSave)
        {
            isSave = false;
            Host.SetActive(false);
            return;
        }
        if (!isCollis)
            return;
        timeCount += Time.Delta;
        fillBar.LocalScale = new(timeCount / Needed, 1);
        isSave = timeCount >= Needed;
    }

    /// <summary>The bar stays, and shows how far it is.</summary>
    void Touch(Collider other, bool touches)
    {
        if (other.Host.Tag != "Player")
            return;
        isCollis = touches;
        fxRescuse.SetActive(touches);
        if (touches)
            barRescuse.SetActive(true);
    }
}
