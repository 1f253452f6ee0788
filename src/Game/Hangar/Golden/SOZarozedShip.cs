namespace Torvane;

/// <summary>A ship that is crafted from parts.</summary>
public class SOZarozedShip
{
    /// <summary>The golden ships, by their index.</summary>
    public static SOZarozedShip[] soGoldenShip => field ??= [.. ZarozedManager.totalPart.Select(static (count, index) => Golden(index + 1, count))];

    public int idShip;
    public TypeZarozedShip typeZarozed;

    /// <summary>How many parts it takes.</summary>
    public int totalPart;

    public Picture iconShip;

    /// <summary>One picture for each part.</summary>
    public List<Picture> sprPart = [];

    /// <summary>Its parts are pieces of the ship, and splinters.</summary>
    static SOZarozedShip Golden(int ship, int count)
    {
        const string Gold = "golden";
        string[] pieces = ["ships/shard-1", "ships/augment", "ships/shard-2", "ships/shard-3"];
        if (ShipModel.Of(ship) is { } model)
            pieces = [.. model.Pictures(null).Select(static part => part.Path).Distinct(), .. pieces];
        return new()
        {
            idShip = ship, totalPart = count, iconShip = IconConfig.GetShipSprite(ship, Gold),
            sprPart = [.. Enumerable.Range(0, count).Select(part => Atlas.Load(pieces[part % pieces.Length], Gold))],
        };
    }
}
