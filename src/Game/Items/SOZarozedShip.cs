namespace Torvane;

/// <summary>A ship that is crafted from parts.</summary>
public class SOZarozedShip
{
    public int idShip;
    public TypeZarozedShip typeZarozed;

    /// <summary>How many parts it takes.</summary>
    public int totalPart;

    public Picture iconShip;

    /// <summary>One picture for each part.</summary>
    public List<Picture> sprPart = [];
}
