namespace Torvane;

/// <summary>A boss's health, as players tell it each other.</summary>
public class WKBossData
{
    public string id;
    public float totalHP;
    public WKModuleData[] moduleDatas = [];
}
