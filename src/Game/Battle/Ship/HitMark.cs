namespace Torvane;

/// <summary>Marks the place where the ship was hit. One hit is enough, so a bullet that did it stays to be seen for a moment.</summary>
sealed class HitMark : Component
{
    const float Seen = 0.8f, Fading = 0.3f;

    public SpriteRenderer bullet;

    /// <param name="by">None where the ship has run into something.</param>
    public static void Show(Vector2 at, EBull by)
    {
        if (PoolUtils.Spawn<HitMark>("HitMark", at) is not { } mark)
            return;
        PoolUtils.Despawn(mark.Transform, Seen + Fading);
        mark.Keep(by?.InChildren<SpriteRenderer>(inactive: true));
    }

    void Keep(SpriteRenderer seen)
    {
        Tweens.Stop(bullet);
        bullet.On = seen != null;
        if (seen == null)
            return;
        bullet.Picture = seen.Picture;
        bullet.Transform.Rotation = seen.Transform.Rotation;
        bullet.Transform.LocalScale = seen.Transform.Scale;
        bullet.Alpha = 1;
        bullet.FadeTo(0, Fading).Delay(Seen);
    }
}
