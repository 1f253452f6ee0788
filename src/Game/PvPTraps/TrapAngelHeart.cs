namespace Torvane;

/// <summary>Hearts that count for the player.</summary>
[StandIn]
public partial class TrapAngelHeart : Component
{
    public int TotalHeart;

    public void ActivateMain() { }
}
