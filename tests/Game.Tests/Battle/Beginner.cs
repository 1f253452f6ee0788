/*
 * Steers the player's ship in tests from what it saw a while ago. Each Step records the dangers
 * around the ship in memory, picks a new goal on some frames and moves a little towards the goal.
 * Decide compares two old records to get each danger's speed, and weighs places on a grid by Risk
 * and by the wish from WishedX.
 */
namespace Torvane;

/// <summary>
/// Flies as somebody who is new to the game: sees everything a quarter of a second late, thinks a few times a second, and moves the ship no
/// faster than a careful hand. What it wins a player can win.
/// </summary>
sealed class Beginner(int seed)
{
    const int Lag = 15, Glance = 11, Pace = 8; // frames
    const float Speed = 10, Sight = 5, HomeY = -4.4f, BlastRadius = 1.05f, ShipRadius = 0.2f;

    readonly record struct Seen(Collider What, Vector2 At, float Radius);

    /// <summary>
    /// Holds up to 27 records, oldest first. Once full, the first is 26 frames old and the one at
    /// Glance is 15 frames old, which is the lag.
    /// </summary>
    readonly Queue<Seen[]> memory = new();
    readonly List<Hit> hits = [];
    readonly Random mood = new(seed);
    Vector2 goal = new(0, HomeY);
    int frames;

    public void Step()
    {
        if (!GameManager.isPlaying || GameManager.Instance.countMove != 2 || Player.Instance is not { IsDeath: false })
            return;
        var ship = PlayerController.Instance;
        var at = ship.Transform.Position;
        Look(at);
        if (memory.Count > Lag + Glance && frames++ % Pace == 0)
            Decide(at);
        var way = goal - at;
        // A frame moves at most 10 / 60, about 0.17, and the cap of 1 keeps the ship from
        // overshooting. The 0.001 avoids a division by zero at the goal.
        ship.Move(way * Math.Min(1, Speed / 60 / Math.Max(way.Length(), 0.001f)));
    }

    void Look(Vector2 from)
    {
        Physics.OverlapCircle(from, Sight, Layers.Mask(Layers.Enemy, Layers.EnemyBullet), hits);
        memory.Enqueue([.. hits.Where(hit => hit.Object.Tag is "Ebull" or "ShieldEnemy").Select(hit => new Seen(hit.Collider, hit.Collider.Bounds.Center, RadiusOf(hit.Collider)))]);
        if (memory.Count > Lag + Glance + 1)
            memory.Dequeue();
    }

    /// <summary>Everybody knows how far a bomb reaches.</summary>
    static float RadiusOf(Collider danger) =>
        danger.Get<Ebomb>() != null ? BlastRadius : Math.Max(danger.Bounds.Size.X, danger.Bounds.Size.Y) / 2;

    /// <summary>Goes where it is safest for the next moments, and rather below an enemy or a pickup than elsewhere.</summary>
    void Decide(Vector2 at)
    {
        const float Lateness = Lag / 60f, Width = 3.2f;
        var before = memory.Peek().ToDictionary(seen => seen.What, seen => seen.At);
        // A danger without an earlier sighting has no known speed and is left out. One that moved
        // 1.1 in 11 frames goes 6 a second.
        var dangers = memory.ElementAt(Glance).Where(seen => before.ContainsKey(seen.What))
            .Select(seen => (seen.At, Way: (seen.At - before[seen.What]) * 60 / Glance, seen.Radius)).ToArray();
        var wish = WishedX(at);
        var least = float.MaxValue;
        for (var y = -5.6f; y < -1.9f; y += 0.6f)
            for (var x = -Width; x <= Width; x += 0.4f)
            {
                var place = new Vector2(x, y);
                var cost = MathF.Abs(x - wish) * 0.3f + MathF.Abs(y - HomeY) * 0.25f + Vector2.Distance(place, at) * 0.1f + mood.NextSingle() * 0.3f;
                // Each danger is carried forward by the lag: at 6 a second it is taken to be 1.5
                // further than it was seen.
                foreach (var danger in dangers)
                    cost += Risk(danger.At + danger.Way * Lateness, danger.Way, danger.Radius, at, place);
                if (cost < least)
                    (least, goal) = (cost, place);
            }
    }

    static float Risk(Vector2 danger, Vector2 way, float radius, Vector2 from, Vector2 to)
    {
        const float Near = 0.4f;
        var length = Math.Max(0.01f, Vector2.Distance(from, to));
        var risk = 0f;
        for (var time = 0f; time < 0.85f; time += 0.1f)
        {
            var ship = Vector2.Lerp(from, to, Math.Min(1, Speed * time / length));
            var room = Vector2.Distance(danger + way * time, ship) - radius - ShipRadius;
            // Room under 0.4 costs, and sooner costs more: a touch now adds 1.6, one in half a
            // second 0.8.
            risk += Math.Max(0, Near - room) * 4 / (1 + 2 * time);
        }
        return risk;
    }

    static float WishedX(Vector2 at)
    {
        var pickups = GameManager.Instance.droppingBonuses.Select(static pickup => pickup.Transform.Position).Where(static place => place.Y is > -6 and < 1);
        var enemies = GameManager.aliveEnemies.Where(enemy => enemy.isColliderEnabled && enemy.enableDamage && enemy.isInsideScreen && enemy.centerPos.Y > at.Y + 1).Select(static enemy => enemy.centerPos);
        // Pickups come before enemies, and the nearest sideways wins. With neither, the default 0
        // is the middle.
        return (pickups.Any() ? pickups : enemies).Select(static place => place.X).OrderBy(x => MathF.Abs(x - at.X)).FirstOrDefault();
    }
}
