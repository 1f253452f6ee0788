namespace Torvane;

/// <summary>Settings of shots that a clip puts on, one at a time.</summary>
public class WKShotConfigurator : Component
{
    public List<WKBossVariant_ShotSetting> settings = [];

    public void ApplyShotSetting(int index) => settings[index].ApplySettings(null);

    public void SetDefaults()
    {
        foreach (var setting in settings)
            setting.SetDefaults();
    }
}
