/*
 * Holds one offer as plain values; unfilled numbers are 0, texts null.
 */
namespace Torvane;

/// <summary>A live-operation offer.</summary>
public class LiveOps
{
    public int id;
    public string reference, referenceShip;
    public int price;
}
