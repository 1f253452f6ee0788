namespace Torvane;

/// <summary>Goes with the last of its mini-bosses.</summary>
public sealed class MiniBossGroup : Component
{
    public SceneObject[] bosses = [];

    protected override void OnFrame()
    {
        if (Array.TrueForAll(bosses, static boss => boss == null))
            Host.Destroy();
    }
}
