namespace Torvane;

/// <summary>What only one costume has of a skin's parts.</summary>
public class WKShipCostume : Component
{
    public bool isShown;

    public virtual void Show(bool isShown) => this.isShown = isShown;
}
