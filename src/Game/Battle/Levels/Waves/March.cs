namespace Torvane;

/// <summary>Marches a whole wave from side to side, a step lower at each turn, and the faster the fewer are left. From the bottom it climbs again.</summary>
public sealed class March : Component
{
    const float FirstAfter = 3, Slowest = 0.55f, Haste = 1.5f, Reach = 1, Step = 0.6f, Descent = 1.4f;

    public float depth = 4;                // units from its highest place to its lowest

    double begin;
    float way = 1, down = Step, height;
    int most;

    protected override void OnEnabled() => begin = Time.Now + FirstAfter;

    protected override void OnFrame()
    {
        if (GameManager.state != GameManager.State.Playing || Time.Now < begin)
            return;
        var left = SpawnEnemy.GetEnemyCount();
        most = Math.Max(most, left);
        var at = Transform.LocalPosition;
        at.X += way * Slowest * (1 + Haste * (1 - left / Math.Max(1f, most))) * Time.Delta;
        if (at.X * way >= Reach)
        {
            way = -way;
            if (height + down > depth || height + down < 0)
                down = -down;
            height += down;
        }
        at.Y += Math.Clamp(-height - at.Y, -Descent * Time.Delta, Descent * Time.Delta);
        Transform.LocalPosition = at;
    }
}
