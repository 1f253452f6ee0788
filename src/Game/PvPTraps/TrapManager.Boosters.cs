namespace Torvane;

public partial class TrapManager
{
    /// <summary>Until then, in the time of the match, attacks are thrown back.</summary>
    public float reflectEndTime;

    [StandIn]
    public void OnUsePvpBooster(float cooldown) => pvpBoosterNextAvail = (float)Time.Now + cooldown;
}
