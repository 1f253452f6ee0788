namespace Torvane;

/// <summary>A ball that rises through the whole field.</summary>
public class BulletJoker : Component
{
    const float Top = 8;

    public SpriteRenderer sprBall;
    public Picture[] listSprBall = [];     // the last one is not for balls

    protected override void OnEnabled()
    {
        sprBall.Picture = listSprBall[Rand.Range(0, Math.Max(1, listSprBall.Length - 1))];
        Transform.MoveYTo(Top, Rand.Range(6, 10)).With(Ease.Linear).Then(() => PoolUtils.Despawn(Transform, false));
    }

    protected override void OnDisabled() => Tweens.Stop(Transform);
}
