namespace Torvane;

/// <summary>A sound or music that follows the switches of the older screens.</summary>
[StandIn]
public partial class SoundFollow : Component
{
    public void PlaySound() { }
}
