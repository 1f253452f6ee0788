/*
 * Ties one reference to two prices; unfilled numbers are 0, the text null.
 */
namespace Torvane;

/// <summary>A rent offer.</summary>
public class Mini_RentPack
{
    public int _id, index;
    public string _reference;
    public int _price1, _price2;
}
