namespace Torvane;

/// <summary>What only one costume brings to a skin.</summary>
public class WKShipCostume : Component
{
    public bool isShown;

    public virtual void Show(bool isShown)
    {
        this.isShown = isShown;
        Host.SetActive(isShown);
    }
}
