namespace Torvane;

/// <summary>Moves several sets of shots on together.</summary>
public class WKBossShotSetManager : Component
{
    public WKBossShotSet[] shotSets = [];

    public void SetPhase(int index)
    {
        foreach (var set in shotSets)
            set.SetPhase(index);
    }
}
