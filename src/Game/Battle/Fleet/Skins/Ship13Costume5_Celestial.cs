namespace Torvane;

/// <summary>The celestial costume of ship 13 burns, and its hull lies in front of the flames.</summary>
public class Ship13Costume5_Celestial : WKShipCostume
{
    const int Usual = ShipModel.HullOrder, InFront = Usual + 2;

    public SceneObject[] fire = [];
    public SpriteRenderer srHead;

    public override void Show(bool isShown)
    {
        base.Show(isShown);
        srHead.Order = isShown ? InFront : Usual;
        foreach (var flame in fire)
            flame.SetActive(isShown);
    }
}
