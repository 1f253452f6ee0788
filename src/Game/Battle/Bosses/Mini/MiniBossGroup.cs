namespace Torvane;

/// <summary>
/// Goes with the last of its mini-bosses, and of what they have split into. That sweeps the field, so that nobody is hit by whom he has beaten.
/// </summary>
public sealed class MiniBossGroup : Component
{
    public SceneObject[] bosses = [];

    Vector2 last;

    protected override void OnFrame()
    {
        if ((Array.Find(bosses, static boss => boss != null)
            ?? Host.AllInChildren<Enemy>(inactive: true).Find(static enemy => !enemy.isNotInWave)?.Host) is { } left)
        {
            last = left.Transform.Position;
            return;
        }
        PhaseWave.Send(last);
        Host.Destroy();
    }
}
