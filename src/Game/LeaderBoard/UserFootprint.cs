using System.Globalization;

namespace Torvane;

/// <summary>A small picture of a player, sent with his scores.</summary>
[StandIn]
public partial class UserFootprint
{
    public static UserFootprint CreateNewInstance() => new();

    /// <summary>62.1 is 6210. After the point there is one digit.</summary>
    public static int GetIntVersion(string version)
    {
        var parts = version.Split('.');
        if (parts.Length > 1 && int.Parse(parts[1], CultureInfo.InvariantCulture) > 9)
            throw new ArgumentException("Sub version must be less than 10.");
        return (int)Math.Round(double.Parse(version, CultureInfo.InvariantCulture) * 100);
    }
}
