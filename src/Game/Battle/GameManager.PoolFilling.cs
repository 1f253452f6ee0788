namespace Torvane;

/// <summary>Fills the pools a few objects at a time, so that no frame waits for them.</summary>
public partial class GameManager
{
    /// <summary>The callback hears how many steps are left after its own.</summary>
    [StandIn]
    public void QueueProgPool(int count, Action<int> callback)
    {
        while (count > 0)
            callback(--count);
    }
}
