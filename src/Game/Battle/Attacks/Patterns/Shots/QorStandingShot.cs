namespace Torvane;

/// <summary>Bullets that fly to their places in the field, stand there for all to see, and leave together.</summary>
public abstract class QorStandingShot : QorBaseShot
{
    const float Coming = 0.45f;

    public float _StandTime = 1;                  // from the shot until they leave

    readonly List<(QorBullet Bullet, Vector2 From, Vector2 To, double Since)> coming = [];

    protected override string Missing => _BulletNum < 1 || _BulletSpeed <= 0 ? "BulletNum or BulletSpeed" : null;

    protected override void OnFrame()
    {
        foreach (var (bullet, from, to, since) in coming)
            // A bomb may have taken it, and another gun may have it by now.
            if (bullet.owner == this && bullet.Host.Active)
                bullet.Transform.Position = Vector2.Lerp(from, to, MathF.Sin(Math.Min(1, (float)(Time.Now - since) / Coming) * MathF.PI / 2));
        coming.RemoveAll(static one => Time.Now - one.Since > Coming);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        coming.Clear();
    }

    /// <param name="from">Where it is first seen.</param>
    /// <param name="angle">Where it flies to in the end.</param>
    protected bool Stand(Vector2 from, Vector2 to, float angle)
    {
        var bullet = GetBullet(from, angle);
        if (bullet == null)
            return false;
        (_UsePauseAndResume, _PauseTime, _ResumeTime) = (true, 0, _StandTime);
        ShotBullet(bullet, _BulletSpeed, angle);
        AutoReleaseBulletGameObject(bullet);
        coming.Add((bullet, from, to, Time.Now));
        return true;
    }
}
