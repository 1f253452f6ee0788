namespace Torvane;

/// <summary>An entry of the list of ships that a random bonus can give.</summary>
public class BonusShipInfo
{
    public int id;
    public float percentBonus;
    public bool isOwned;
    public float percent;
}
