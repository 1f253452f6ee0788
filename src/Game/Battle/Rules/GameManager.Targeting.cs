namespace Torvane;

/// <summary>Finding targets for both sides, and what lies on the field.</summary>
public partial class GameManager
{
    // The play field, in units of the world.
    public const float screenWidth = 8;
    public const float screenHalfWidth = 4, screenHalfHeight = 7;

    static readonly List<Hit> hits = [];
    static readonly Comparison<Enemy> byEnemyDistance = static (a, b) =>
        Vector2.DistanceSquared(sortPoint, a.VisualTransform.Position).CompareTo(Vector2.DistanceSquared(sortPoint, b.VisualTransform.Position));
    static readonly Comparison<Stone> byStoneDistance = static (a, b) =>
        Vector2.DistanceSquared(sortPoint, a.Transform.Position).CompareTo(Vector2.DistanceSquared(sortPoint, b.Transform.Position));
    static Vector2 sortPoint;

    /// <summary>Those that the last search for the closest enemy could choose from.</summary>
    public List<Enemy> nonTpingEnemies = [];

    /// <summary>Where whoever aims at it hits it: the parts of a boss may lie far from the place at which they turn, and behind others.</summary>
    public static Vector2 MiddleOf(Transform target) => target.Host.Get<Collider>()?.Bounds.Center ?? target.Position;

    public static bool IsInsideScreen(Vector2 position, Vector2 offset = default) =>
        MathF.Abs(position.X + offset.X) <= screenHalfWidth && MathF.Abs(position.Y + offset.Y) <= screenHalfHeight;

    public static Vector2 ClampInsideScreen(Vector2 position) => ClampInsideScreenOffset(position, 0, 0);

    public static Vector2 ClampInsideScreenOffset(Vector2 position, float widthOffset, float heightOffset) => new(
        Within(position.X, screenHalfWidth - widthOffset), Within(position.Y, screenHalfHeight - heightOffset));

    /// <summary>A range below 0 has no end.</summary>
    public Enemy GetClosestEnemyInRange(Vector2 position, float searchRange, List<Enemy> exclude = null)
    {
        Enemy closest = null;
        var least = float.MaxValue;
        foreach (var enemy in aliveEnemies)
        {
            if (enemy.isProtectedByThickCloud || exclude != null && exclude.Contains(enemy))
                continue;
            var distance = Vector2.Distance(position, enemy.VisualTransform.Position);
            if (distance >= least || searchRange >= 0 && distance > searchRange)
                continue;
            least = distance;
            closest = enemy;
        }
        return closest;
    }

    /// <summary>A range of 0 or less has no end.</summary>
    public Enemy GetRandomEnemyInRange(Vector2 position, float searchRange, List<Enemy> exclude = null)
    {
        var count = 0;
        foreach (var enemy in aliveEnemies)
            count += Qualifies(enemy) ? 1 : 0;
        if (count == 0)
            return null;
        var pick = Rand.Range(0, count);
        foreach (var enemy in aliveEnemies)
            if (Qualifies(enemy) && pick-- == 0)
                return enemy;
        return null;

        bool Qualifies(Enemy enemy) =>
            !enemy.isProtectedByThickCloud && !(exclude != null && exclude.Contains(enemy))
            && (searchRange <= 0 || Vector2.Distance(position, enemy.VisualTransform.Position) <= searchRange);
    }

    /// <summary>The enemy that is closest to the ship, wherever the asking shot is; or one of the closest few.</summary>
    public Enemy GetClosestEnemy(Vector2 position, int closestRandomRange = 1, bool ignoreShield = false, bool ignoreMGBoss = false)
    {
        if (player == null || aliveEnemies.Count == 0)
            return null;
        nonTpingEnemies.Clear();
        foreach (var enemy in aliveEnemies)
            if (!enemy.isTeleporting && !(ignoreShield && enemy.protectByShield) && enemy.isInsideScreen && !enemy.isProtectedByThickCloud
                && !(ignoreMGBoss && enemy is WKBossController))
                nonTpingEnemies.Add(enemy);
        RemoveZeroHpEnemies(nonTpingEnemies);
        if (nonTpingEnemies.Count == 0)
            return null;
        SortAliveEnemiesByDistance(player.Transform.Position, nonTpingEnemies);
        return nonTpingEnemies[PickAmongClosest(closestRandomRange, nonTpingEnemies.Count)];
    }

    /// <summary>Without a list, those who died unnoticed leave the field's own.</summary>
    public void RemoveZeroHpEnemies(List<Enemy> enemies = null)
    {
        var from = enemies ?? aliveEnemies;
        for (var i = from.Count - 1; i >= 0; i--)
            if (from[i].hp <= 0)
            {
                if (enemies == null)
                    from[i].RemoveFromAlivePool();
                else
                    from.RemoveAt(i);
            }
    }

    public void SortAliveEnemiesByDistance(Vector2 position, List<Enemy> enemies = null)
    {
        sortPoint = position;
        (enemies ?? aliveEnemies).Sort(byEnemyDistance);
    }

    /// <summary>As with enemies, the ship's distance counts. Never ask while walking the stones: it changes their order.</summary>
    public Stone GetClosestStone(Vector2 position, int closestRandomRange = 1)
    {
        if (player == null || aliveStones.Count == 0)
            return null;
        SortAliveStonesByDistance(player.Transform.Position);
        return aliveStones[PickAmongClosest(closestRandomRange, aliveStones.Count)];
    }

    public void SortAliveStonesByDistance(Vector2 position)
    {
        sortPoint = position;
        aliveStones.Sort(byStoneDistance);
    }

    public Stone[] GetStonesInRadius(Vector2 position, float radius) =>
        [.. aliveStones.Where(stone => Vector2.DistanceSquared(position, stone.Transform.Position) < radius * radius)];

    /// <summary>The first enemy or stone less than an angle off the ship's bow.</summary>
    public Transform GetEnemyOrStoneInCone(float angle, float dist)
    {
        if (player == null)
            return null;
        var ship = player.Transform;
        Physics.OverlapCircle(ship.Position, dist, WKBulletConfig.instance.enemyMask, hits);
        foreach (var hit in hits)
            if ((hit.Object.GetEnemy(true) != null || hit.Object.Get<Stone>() != null) && WKUtils.Angle2D(ship.Up, hit.Point - ship.Position) < angle)
                return hit.Object.Transform;
        return null;
    }

    /// <param name="noBCtrl">Leaves out bosses that are made of parts.</param>
    public List<Enemy> GetAliveEnemiesInCircleByRaycast(Vector2 center, float radius, bool noBCtrl = false)
    {
        var found = new List<Enemy>();
        Physics.OverlapCircle(center, radius, WKBulletConfig.instance.enemyMask, hits);
        foreach (var hit in hits)
            if (hit.Object.GetEnemy(true) is { hp: > 0, isInsideScreen: true } enemy && !(noBCtrl && enemy is WKBossController))
                found.AddDistinct(enemy);
        return found;
    }

    /// <summary>Kills the ship where the cast meets it, unless something protects it.</summary>
    public static void CircleCastKillPlayer(Vector2 origin, float radius, Vector2 direction, float distance, string source)
    {
        if (RayCastCheckPlayer(origin, radius, direction, distance) && !Player.Instance.SafeLife)
            Player.Instance.Die(false, source);
    }

    public static bool RayCastCheckPlayer(Vector2 origin, float radius, Vector2 direction, float distance)
    {
        if (Player.Instance == null)
            return false;
        Physics.CastCircle(origin, radius, direction, distance, WKBulletConfig.instance.playerMask, hits);
        foreach (var hit in hits)
            if (hit.Object == Player.Instance.Host)
                return true;
        return false;
    }

    static float Within(float value, float half) => Math.Min(Math.Max(value, -half), half);

    static int PickAmongClosest(int range, int count) => range < 2 ? 0 : Rand.Range(0, Math.Min(range, count));
}
