namespace Torvane;

public partial class TrapManager
{
    [StandIn]
    public static void InitInstance()
    {
        if (instance == null)
            instance = Singletons.Create<TrapManager>(nameof(TrapManager));
    }

    /// <summary>Uses the skill of an opponent's ship on the player's own.</summary>
    [StandIn]
    public void ForceActivateOppSkill(int ship, int skin, int evolveLevel, int expertSkill, int skinLevel) { }
}
