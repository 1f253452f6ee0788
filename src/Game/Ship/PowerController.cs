namespace Torvane;

/// <summary>Shows the power of the ship's weapon.</summary>
[StandIn]
public partial class PowerController : SimpleSingleton<PowerController>
{
    public void ShowBossCrawl(int level) { }

    public void HideBossCrawl() { }
}
