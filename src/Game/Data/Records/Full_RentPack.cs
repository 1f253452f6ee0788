namespace Torvane;

/// <summary>A rent offer as its screen shows it.</summary>
public class Full_RentPack
{
    public string _name, _reference;
    public Picture _avatar;
}
