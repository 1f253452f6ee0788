namespace Torvane;

/// <summary>A hole that closes by itself. On the right half of the field it turns the other way.</summary>
public class BlackHole : Component
{
    const float Life = 3;

    public Transform trap;

    protected override void OnEnabled()
    {
        trap.LocalScale = new(Transform.Position.X > 0 ? -1 : 1, 1);
        Run(Hide());
    }

    IEnumerator<Wait> Hide()
    {
        yield return Life;
        PoolUtils.Despawn(Transform, false);
    }
}
