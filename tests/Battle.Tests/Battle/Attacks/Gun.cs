namespace Torvane;

/// <summary>A place to fire pattern shots from, and what has left it.</summary>
static class Gun
{
    /// <summary>Puts a shot into the scene, with bullets that write down how they were launched.</summary>
    public static (T Shot, List<QorBullet> Fired) Place<T>(T shot, Vector2 at = default) where T : QorBaseShot
    {
        var fired = new List<QorBullet>();
        shot._BulletPrefab ??= EnemyBulls.Orb;
        shot.onGetBullet += fired.Add;
        new SceneObject("Gun", at: at) { shot }.Place();
        return (shot, fired);
    }

    /// <summary>Headings from 0 to 359, in the order in which they left.</summary>
    public static string Headings(IEnumerable<QorBullet> fired) => string.Join(' ', fired.Select(bullet => MathF.Round(bullet.Transform.Angle) % 360));
}
