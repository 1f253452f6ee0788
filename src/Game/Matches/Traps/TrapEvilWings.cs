namespace Torvane;

/// <summary>Two of its dark mists, chosen by chance.</summary>
public class TrapEvilWings : Component
{
    public SceneObject[] darkMist = [];

    public void Active()
    {
        foreach (var index in WKUtils.GetRandomIndexes(darkMist.Length, 2))
            darkMist[index].SetActive(true);
    }
}
