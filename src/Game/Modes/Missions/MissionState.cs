namespace Torvane;

// Which special mission is played. The mission sets it; the campaign map and the home screen clear it.
public partial class ItemManager
{
    /// <summary>Any of them.</summary>
    public static bool isSpecialMode;

    /// <summary>One that lends a skin.</summary>
    public static bool isSpecialSkin;

    /// <summary>One that lends drones.</summary>
    public static bool isSpecialDrone;

    /// <summary>The mission, from 1.</summary>
    public static int levelSpecial;

    /// <summary>The mission with drones, from 1.</summary>
    public static int levelDroneSpecial;

    /// <summary>How hard the mission with drones is, from 0.</summary>
    public static int droneSpecialMode;
}
