/*
 * Keeps one shared pair of guns, a row and a fan, that static calls place, load and fire. The
 * overloads with a position first move the gun and turn it toward the target or to a given angle,
 * then go on to the plain ones, which end in Fire. What a call sets on a gun stays there for the
 * calls after it.
 */
namespace Torvane;

/// <summary>One gun for a row and one for a fan, shared by all who only need to fire once, from anywhere.</summary>
public sealed class WKQorShotCollection : Component
{
    static WKQorShotCollection _Instance;

    public QorLinearShot linearShot;
    public WKQorSpreadNwayShot spreadShot;

    /// <summary>
    /// Built on first use from the template that Build registers under the same path, then kept in
    /// _Instance.
    /// </summary>
    public static WKQorShotCollection Instance => _Instance != null ? _Instance : _Instance = Content.Load("WK/QorShotCollection").Make<WKQorShotCollection>();

    /// <param name="speed">Below 0 the gun's own; likewise without a template.</param>
    public static void LinearFire(float speed, Template bullet) => Fire(Instance.linearShot, speed, bullet);

    public static void LinearFire(Vector2 fromPos, float rot, float speed, Template bullet)
    {
        Place(Instance.linearShot, fromPos, rot);
        LinearFire(speed, bullet);
    }

    /// <summary>
    /// The angle is the one the fan gets, plus half a turn: 30 becomes 210.
    /// </summary>
    public static void LinearFire(Vector2 fromPos, Vector2 targetPos, float speed, Template bullet) =>
        LinearFire(fromPos, WKUtils.Get2DRotationToward(targetPos, fromPos) + 180, speed, bullet);

    /// <param name="numBull">0 leaves the fan's own.</param>
    public static void WKFire(float speed, int numBull, Template bullet)
    {
        var fan = Instance.spreadShot;
        // Bullets and ways are set together, so 7 gives seven bullets on seven ways. A later call
        // with 0 fires that seven again.
        if (numBull > 0)
            fan._BulletNum = fan._WayNum = numBull;
        Fire(fan, speed, bullet);
    }

    public static void WKFire(Vector2 fromPos, Vector2 targetPos, float speed, Template bullet, int numBull)
    {
        Place(Instance.spreadShot, fromPos, WKUtils.Get2DRotationToward(targetPos, fromPos));
        WKFire(speed, numBull, bullet);
    }

    [Template("WK/QorShotCollection")]
    static SceneObject Build()
    {
        var collection = new WKQorShotCollection
        {
            linearShot = new() { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1, _BulletSpeed = 4, useLocalAngle = true },
            spreadShot = new() { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 5, _WayNum = 5, _BulletSpeed = 4, useLocalAngle = true },
        };
        // Each gun sits on an object of its own, so Place can move one without the other.
        return new($"[{nameof(WKQorShotCollection)}]")
        {
            collection, new SceneObject("Row") { collection.linearShot }, new SceneObject("Fan") { collection.spreadShot },
        };
    }

    static void Place(QorBaseShot gun, Vector2 at, float rotation)
    {
        gun.Transform.Position = at;
        gun.Transform.Rotation = rotation;
    }

    /// <summary>
    /// No template or a negative speed leaves the gun's present value, which may come from an
    /// earlier call. A speed of 0 counts as given. Shot comes last, after the values are in place.
    /// </summary>
    static void Fire(QorBaseShot gun, float speed, Template bullet)
    {
        if (bullet != null)
            gun._BulletPrefab = bullet;
        if (speed >= 0)
            gun._BulletSpeed = speed;
        gun.Shot();
    }
}
