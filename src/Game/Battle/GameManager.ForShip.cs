namespace Torvane;

public partial class GameManager
{
    public int miniLeft;             // the drone on the left

    [StandIn]
    public ExpertItemHUDSlot GetExpertItemSlot(ExpertItemId id) => null;
}
