/*
 * Describes the play field as a rectangle around the origin and tests or limits positions against
 * it. The target searches may find nothing, so callers must be ready for null or an empty result.
 */
namespace Torvane;

/// <summary>Finding targets, and what lies on the field.</summary>
public partial class GameManager
{
    // The play field, in units of the world.
    public static float screenWidth = 8, screenHeight = 14;
    /// <summary>
    /// The bounds are computed from these halves alone, so a change of the full size must set them
    /// too.
    /// </summary>
    public static float screenHalfWidth = 4, screenHalfHeight = 7;

    /// <summary>
    /// The edge counts as inside: X = 4 passes. The offset shifts the position, so 3.5 with an
    /// offset of 1 is tested as 4.5 and fails.
    /// </summary>
    public static bool IsInsideScreen(Vector2 position, Vector2 offset = default) =>
        MathF.Abs(position.X + offset.X) <= screenHalfWidth && MathF.Abs(position.Y + offset.Y) <= screenHalfHeight;

    public static Vector2 ClampInsideScreen(Vector2 position) => ClampInsideScreenOffset(position, 0, 0);

    /// <summary>
    /// Offsets here are margins on both sides: a width offset of 1 limits X to -3..3. One above the
    /// half size makes Math.Clamp throw, as its minimum exceeds its maximum.
    /// </summary>
    public static Vector2 ClampInsideScreenOffset(Vector2 position, float widthOffset, float heightOffset) => new(
        Math.Clamp(position.X, widthOffset - screenHalfWidth, screenHalfWidth - widthOffset),
        Math.Clamp(position.Y, heightOffset - screenHalfHeight, screenHalfHeight - heightOffset));

    [StandIn]
    public Enemy GetClosestEnemyInRange(Vector2 position, float searchRange, List<Enemy> exclude = null) => null;

    [StandIn]
    public Enemy GetRandomEnemyInRange(Vector2 position, float searchRange, List<Enemy> exclude = null) => null;

    [StandIn]
    public Enemy GetClosestEnemy(Vector2 position, int closestRandomRange = 1, bool ignoreShield = false, bool ignoreMGBoss = false) => null;

    [StandIn]
    public Stone GetClosestStone(Vector2 position, int closestRandomRange = 1) => null;

    [StandIn]
    public Stone[] GetStonesInRadius(Vector2 position, float radius) => [];

    [StandIn]
    public Transform GetEnemyOrStoneInCone(float angle, float dist) => null;

    [StandIn]
    public List<Enemy> GetAliveEnemiesInCircleByRaycast(Vector2 center, float radius, bool noBCtrl = false) => [];

    [StandIn]
    public static void CircleCastKillPlayer(Vector2 origin, float radius, Vector2 direction, float distance, string source) { }

    [StandIn]
    public static bool RayCastCheckPlayer(Vector2 origin, float radius, Vector2 direction, float distance) => false;

    [StandIn]
    public void ForceKillExpode(Transform attachTo, Action onExplode) => onExplode?.Invoke();

    [StandIn]
    public void StopForceKillExplosion() { }

    [StandIn]
    public void ForceKillActiveEnemies() { }
}
