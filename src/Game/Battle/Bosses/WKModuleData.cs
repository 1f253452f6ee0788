namespace Torvane;

/// <summary>The health of one part of a boss, as players tell it each other.</summary>
public class WKModuleData
{
    public string id;
    public float hp;
}
