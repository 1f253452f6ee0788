namespace Torvane;

/// <summary>Goes with the last of its mini-bosses, and of what they have split into.</summary>
public sealed class MiniBossGroup : Component
{
    public SceneObject[] bosses = [];

    protected override void OnFrame()
    {
        if (Array.TrueForAll(bosses, static boss => boss == null) && !Host.AllInChildren<Enemy>(inactive: true).Exists(static enemy => !enemy.isNotInWave))
            Host.Destroy();
    }
}
