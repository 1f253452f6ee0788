namespace Torvane;

/// <summary>A row of lives.</summary>
[StandIn]
public partial class GroupLife : Component
{
    public void UpdateLife(int lives) { }
}
