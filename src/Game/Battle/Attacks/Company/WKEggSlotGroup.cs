namespace Torvane;

/// <summary>The slots of one boss. Its clips launch one of them.</summary>
public class WKEggSlotGroup : Component
{
    public List<WKEggSlot> availSlots = [];

    public void Launch()
    {
        if (availSlots.Count > 0)
            availSlots[Rand.Range(0, availSlots.Count)].Launch();
    }
}
