namespace Torvane;

/// <summary>Moves sets of shots on when the last of some parts has died.</summary>
public class WKBossShotSet_DieNextPhase : Component
{
    public WKBossShotSetManager manager;
    public int toPhase = 1;
    public WKBaseModule[] modules = [];

    /// <summary>For the deaths of its parts.</summary>
    public void OnDie()
    {
        if (Array.TrueForAll(modules, static module => module.hp <= 0))
            manager.SetPhase(toPhase);
    }
}
