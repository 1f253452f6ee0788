namespace Torvane;

/// <param name="Lag">Frames until the eye has told the hand.</param>
/// <param name="Pace">Frames between two decisions.</param>
/// <param name="Speed">Of the hand, in units a second.</param>
/// <param name="Sight">How far from the ship it looks.</param>
/// <param name="Attention">How many dangers it minds at once.</param>
/// <param name="Blur">How far off it may take one of them to be.</param>
/// <param name="Care">The room that it likes to keep.</param>
/// <param name="Foresight">How well it follows what flies in a curve.</param>
/// <param name="Sweep">Seconds in which it flies from one side to the other and back, whatever there is; 0 does not.</param>
/// <param name="Firm">How little it likes to fly back through what warns, once it is out of that.</param>
sealed record Skill(int Lag, int Pace, float Speed, float Sight, int Attention, float Blur, float Care, float Foresight, float Sweep = 0, float Firm = 0)
{
    public static readonly Skill
        Sweeper = new(14, 3, 12, 0.1f, 0, 0.3f, 0.1f, 0, 5.7f),
        Stranger = new(14, 8, 9, 2.5f, 2, 0.25f, 0.25f, 0, 5.7f),
        Beginner = new(13, 9, 10, 4.5f, 6, 0.3f, 0.4f, 0.3f),
        Average = new(8, 6, 12, 5.5f, 12, 0.15f, 0.5f, 0.7f),
        Good = new(5, 4, 13, 7, 40, 0.05f, 0.6f, 1);
}

/// <summary>Flies as a person does: late, now and then, and only by what it sees. What it wins a player can win.</summary>
sealed class Pilot(Skill skill, int seed)
{
    const int Glance = 8; // frames between two looks that tell a speed
    const float HomeY = -4.4f, Top = -1.4f, LowTop = -3.6f, Bottom = -5.8f, Width = 3.3f, BlastRadius = 1.05f, ShipRadius = 0.14f, BeamWidth = 0.3f;

    /// <param name="Along">Where the first side of a box points.</param>
    readonly record struct Seen(Collider What, Vector2 At, Vector2 Half, Vector2 Along, bool IsRound);

    readonly record struct Danger(Vector2 At, Vector2 Way, Vector2 Bend, Vector2 Half, Vector2 Along, bool IsRound, bool IsMark = false)
    {
        /// <summary>From its rim, when it has come so far.</summary>
        public float Room(Vector2 from)
        {
            if (IsRound)
                return from.Length() - Half.X;
            var off = new Vector2(MathF.Abs(Vector2.Dot(from, Along)), MathF.Abs(Along.X * from.Y - Along.Y * from.X));
            return Vector2.Max(off - Half, default).Length();
        }

        /// <summary>Nobody follows a curve for long.</summary>
        public Vector2 After(float time)
        {
            var bent = Math.Min(time, 0.4f);
            return At + Way * time + Bend * bent * (time - bent / 2);
        }
    }

    /// <summary>The pickups for which it goes out of its way.</summary>
    public Func<SceneObject, bool> Wants { get; init; } = static _ => true;

    readonly Queue<Seen[]> memory = new();
    readonly List<Hit> hits = [];
    readonly List<BombLaser> beams = [];
    readonly List<FirePillar> pillars = [];
    readonly List<WKTrailCollider> trails = [];
    readonly List<Danger> dangers = [];
    readonly Random mood = new(seed);
    Vector2 goal = new(0, HomeY);
    int frames;
    float health;                                            // of all enemies together
    double lastHit;

    public void Step()
    {
        if (!GameManager.isPlaying || GameManager.Instance.countMove != 2 || Player.Instance is not { IsDeath: false })
            return;
        var ship = PlayerController.Instance;
        var at = ship.Transform.Position;
        Look(at);
        if (memory.Count > skill.Lag + 2 * Glance && frames++ % skill.Pace == 0)
        {
            Judge(at);
            Decide(at);
        }
        var way = goal - at;
        ship.Move(way * Math.Min(1, skill.Speed / 60 / Math.Max(way.Length(), 0.001f)));
    }

    void Look(Vector2 from)
    {
        Physics.OverlapCircle(from, skill.Sight, Layers.Mask(Layers.Enemy, Layers.EnemyBullet), hits);
        memory.Enqueue([.. hits.Where(static hit => hit.Object.Tag is "Ebull" or "ShieldEnemy" or "poison" or Warnings.Tag).Select(static hit => See(hit.Collider))]);
        if (memory.Count > skill.Lag + 2 * Glance + 1)
            memory.Dequeue();
    }

    /// <summary>Everybody knows how far a bomb reaches.</summary>
    static Seen See(Collider what)
    {
        var at = what.Bounds.Center;
        if (what.Get<Ebomb>() != null)
            return new(what, at, new(BlastRadius), Vector2.UnitX, true);
        if (what is not BoxCollider box)
            return new(what, at, what.Bounds.Size / 2, Vector2.UnitX, true);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(box.Turn));
        var along = Vector2.TransformNormal(new(cos, sin), box.Transform.World);
        var across = Vector2.TransformNormal(new(-sin, cos), box.Transform.World);
        return new(what, at, box.Size * new Vector2(along.Length(), across.Length()) / 2, along == default ? Vector2.UnitX : Vector2.Normalize(along), false);
    }

    /// <summary>Guesses from what it saw a moment ago where everything is by now, and where it goes.</summary>
    void Judge(Vector2 at)
    {
        const float SharpestBend = 20;
        var late = skill.Lag / 60f;
        var earlier = Places(memory.ElementAt(Glance));
        var earliest = Places(memory.Peek());
        dangers.Clear();
        foreach (var seen in memory.ElementAt(2 * Glance))
        {
            // What has only just appeared seems to stand still.
            var before = earlier.GetValueOrDefault(seen.What, seen.At);
            var way = (seen.At - before) * 60 / Glance;
            var bend = Vector2.Zero;
            if (seen.What.Host.Layer == Layers.Enemy && earliest.TryGetValue(seen.What, out var first))
                bend = skill.Foresight * (way - (before - first) * 60 / Glance) * 60 / Glance;
            bend *= Math.Min(1, SharpestBend / Math.Max(bend.Length(), SharpestBend));
            var danger = new Danger(seen.At, way, bend, seen.Half, seen.Along, seen.IsRound, IsMark(seen.What));
            dangers.Add(danger with { At = danger.After(late) + new Vector2(Blur(), Blur()), Way = way + bend * late });
        }
        // A line that blinks says where a beam will stand. Once it blinks no more, it is too late to cross it.
        const float Steady = 0.53f;
        beams.Clear();
        Scenes.FindAll(beams);
        foreach (var beam in beams)
            if (beam.anim.On)
                dangers.Add(new(new(beam.Transform.Position.X, at.Y), default, default, new(BeamWidth, 20), Vector2.UnitX, false, IsMark: beam.anim.Progress < Steady));
        pillars.Clear();
        Scenes.FindAll(pillars);
        foreach (var pillar in pillars)
            if (pillar.main != null)
                dangers.Add(new(new(pillar.Transform.Position.X, at.Y), default, default, new(BeamWidth, 20), Vector2.UnitX, false));
        // A trail that hurts lies there for all to see.
        trails.Clear();
        Scenes.FindAll(trails);
        foreach (var trail in trails)
            for (var i = 1; i < trail.count; i++)
                Avoid(trail.points[i - 1], trail.points[i], trail.width / 2);
        if (dangers.Count <= skill.Attention)
            return;
        dangers.Sort((a, b) => Distance(a).CompareTo(Distance(b)));
        dangers.RemoveRange(skill.Attention, dangers.Count - skill.Attention);

        void Avoid(Vector2 from, Vector2 to, float radius)
        {
            var way = to - from;
            var nearest = from + way * Math.Clamp(Vector2.Dot(at - from, way) / Math.Max(way.LengthSquared(), 1e-6f), 0, 1);
            if (Vector2.Distance(nearest, at) < skill.Sight)
                dangers.Add(new(nearest, default, default, new(radius), Vector2.UnitX, true));
        }

        float Distance(in Danger danger) => danger.Room(at - danger.At - danger.Way * 0.25f);
    }

    /// <summary>A beam is marked all the time, but it looks different once it burns. So does a sign in its last moment.</summary>
    static bool IsMark(Collider what) => what.Host.Tag == Warnings.Tag && what.Get<LineLaser>() is not { IsWarning: false } && what.Get<LastSign>() == null;

    static Dictionary<Collider, Vector2> Places(Seen[] all) => all.ToDictionary(static seen => seen.What, static seen => seen.At);

    float Blur() => (mood.NextSingle() * 2 - 1) * skill.Blur;

    /// <summary>
    /// Goes where it is safest for the next moments, and rather below an enemy or a pickup than elsewhere: the more so the longer none was hit.
    /// </summary>
    void Decide(Vector2 at)
    {
        const float StepX = 0.41f, StepY = 0.55f, Constancy = 0.05f, Patience = 15, Daring = 3;
        var left = GameManager.aliveEnemies.Sum(static enemy => enemy.hp);
        if (left != health)
            (health, lastHit) = (left, Time.Now);
        var eagerness = 0.4f * (1 + Math.Clamp((float)(Time.Now - lastHit) / Patience - 1, 0, Daring));
        var wish = skill.Sweep > 0 ? 3.05f * MathF.Sin((float)Time.Now * MathF.Tau / skill.Sweep) : WishedX(at);
        if (skill.Sweep > 0)
            eagerness = 1;
        var least = float.MaxValue;
        Try(goal, -Constancy);
        for (var y = Bottom; y < (skill.Sweep > 0 ? LowTop : Top); y += StepY)
            for (var x = -Width; x <= Width; x += StepX)
                Try(new(x, y), 0);

        void Try(Vector2 place, float cost)
        {
            cost += MathF.Abs(place.X - wish) * eagerness + MathF.Abs(place.Y - HomeY) * 0.15f + Vector2.Distance(place, at) * 0.05f;
            for (var i = 0; i < dangers.Count && cost < least; i++)
                cost += Risk(dangers[i], at, place);
            if (cost < least)
                (least, goal) = (cost, place);
        }
    }

    float Risk(in Danger danger, Vector2 from, Vector2 to)
    {
        const float Horizon = 1, OnTheWay = 0.035f, There = 0.08f, Touch = 0.02f, Hit = 10, Near = 1.5f;
        var arrival = Math.Max(0.01f, Vector2.Distance(from, to)) / skill.Speed;
        var worst = danger.IsMark && skill.Firm > 0 && danger.Room(from - danger.At) > ShipRadius && IsOnTheWay(danger, from, to) ? skill.Firm : 0;
        // Out of what only warns one may still fly.
        for (var time = danger.IsMark ? Math.Min(arrival, Horizon / 2) : 0; time < Horizon; time += time < arrival ? OnTheWay : There)
        {
            var room = danger.Room(Vector2.Lerp(from, to, Math.Min(1, time / arrival)) - danger.After(time)) - ShipRadius;
            if (room < skill.Care)
                worst = Math.Max(worst, (room <= Touch ? Hit : Near * (1 - room / skill.Care)) / (1 + 1.5f * time));
        }
        return worst;
    }

    static bool IsOnTheWay(in Danger danger, Vector2 from, Vector2 to)
    {
        const int Steps = 8;
        for (var step = 1; step <= Steps; step++)
            if (danger.Room(Vector2.Lerp(from, to, step / (float)Steps) - danger.At) < ShipRadius)
                return true;
        return false;
    }

    /// <summary>Who can be hurt from there.</summary>
    public static IEnumerable<Enemy> Targets(Vector2 at) => GameManager.aliveEnemies.Where(enemy =>
        enemy.isColliderEnabled && enemy.enableDamage && enemy.dmgRecvMult > 0 && enemy.isInsideScreen && enemy.centerPos.Y > at.Y + 1);

    float WishedX(Vector2 at)
    {
        var pickups = GameManager.Instance.droppingBonuses.Where(Wants).Select(static pickup => pickup.Transform.Position)
            .Where(static place => place.Y is > -6 and < 1);
        var enemies = Targets(at).Select(static enemy => enemy.centerPos);
        return (pickups.Any() ? pickups : enemies).Select(static place => place.X).OrderBy(x => MathF.Abs(x - at.X)).FirstOrDefault();
    }
}
