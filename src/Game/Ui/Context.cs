namespace Torvane;

/// <summary>The sound switches of the older screens: 0 is on.</summary>
public class Context : Component
{
    public static int musicSetting, soundSetting;
}
