using System.Globalization;

namespace Torvane.Tests;

/// <summary>
/// Tells the course of what happens on a quiet field, where the ship stands now here, now there and does not fire: who comes and where he flies, what is sent
/// out and where that goes, where it is dangerous, from when to when, and what the ship feels. Seconds count from its beginning.
/// </summary>
sealed class FieldWatch
{
    const int Look = 3;                           // frames from one look to the next
    const double Volley = 0.5, Stay = 4, Between = 2; // seconds; the last from one place of an enemy that is told to the next
    const int Most = 6;                           // that are told of one sort
    const float Nudge = 0.013f;                   // many places are round, and a hair's breadth must not turn them

    static readonly Vector2[] places = [new(1.2f, -3.6f), new(-0.9f, -4)];
    static readonly PlayerDebuff[] debuffs = [.. Enum.GetValues<PlayerDebuff>().Where(static one => one != PlayerDebuff.NONE)];

    readonly List<Collider> colliders = [];
    readonly List<Enemy> enemies = [];
    readonly Dictionary<Enemy, Flight> flights = [];
    readonly Dictionary<EBull, Shot> shots = [];
    readonly Dictionary<Component, Danger> dangers = [];
    readonly List<Flight> allFlights = [];
    readonly List<Shot> allShots = [];
    readonly List<Danger> allDangers = [];
    readonly SortedDictionary<string, (float Amount, double From, double To)> felt = new(StringComparer.Ordinal);

    /// <summary>Whatever the ship may take is told, too.</summary>
    public bool SeesHelp;

    /// <summary>Where the ship stands, if not now here, now there.</summary>
    public Vector2? Stand;

    readonly ShipGame battle;
    double begun = Time.Now;

    public FieldWatch(ShipGame battle)
    {
        this.battle = battle;
        battle.Ship.canDie = false;
        battle.Gun.shootBanned = true;
        WKDebug.publicLogExtra = true; // each hit is told
        Log.Written += Hear;
    }

    sealed class Flight
    {
        public string Name;
        public double From, Seen;
        public Vector2 First, At;
        public float Way, Health, Size;           // 1 is the usual one
        public List<string> Stops = [];

        public string Kind => $"{Name} of {Health:0}{(Size is 0 or 1 ? "" : $", {Round(Size)} times as large")}";
    }

    sealed class Shot
    {
        public string Name;
        public double From, Seen;
        public Vector2 At, Way;                   // a second
        public float Off;                         // degrees from the way to the ship
    }

    sealed class Danger
    {
        public string Name;
        public double From, Seen;
        public Vector2 First, Last, Size;
    }

    double Now => Time.Now - begun;

    Vector2 Place => Stand ?? places[(int)(Now / Stay) % places.Length];

    /// <summary>Whether something is there again after it was gone, as the pool gives it back.</summary>
    static bool IsNew(double seen) => Time.Now - seen > 0.08;

    /// <summary>Forgets all that was, but for who is there.</summary>
    public void Begin()
    {
        begun = Time.Now;
        felt.Clear();
        allShots.Clear();
        allDangers.Clear();
        allFlights.Clear();
        foreach (var (enemy, flight) in flights.ToArray())
            flights[enemy] = new() { Name = flight.Name, Seen = flight.Seen, First = flight.At, At = flight.At };
    }

    /// <summary>The same each time, whatever came before.</summary>
    public void BeginAnew()
    {
        battle.Game.RunUntil(static () => Time.Frame % 60 == 0, 2); // a step of physics has another length
        Rand.Seed(3);
        Feel(battle.Ship.Transform.Position); // what is still on the ship
        Begin();
    }

    /// <summary>Nobody and nothing is left on the field.</summary>
    public void Clear()
    {
        for (var time = 0; time < 2; time++)
        {
            foreach (var enemy in GameManager.aliveEnemies.ToArray())
                if (enemy is { hp: > 0, Host.Active: true })
                    enemy.Kill();
            battle.Run(1);
        }
        EBull.DestroyAll();
        battle.Game.RunUntil(() => !battle.Gun.isFrozen && !Scenes.FindAll<Collider>().Exists(static one => one.Host.Layer == Layers.EnemyBullet), 8);
    }

    public void Run(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            battle.Ship.Transform.Position = Place;
            var place = battle.Ship.Transform.Position;
            battle.Step();
            Feel(place);
            if (frame % Look == 0)
                LookAround();
        }
    }

    /// <summary>All of it.</summary>
    public string Tell()
    {
        List<string> all = [];
        foreach (var flight in allFlights.Where(static one => one.From < 1))
            all.Add($"{(all.Count == 0 || allFlights[0].Kind != flight.Kind ? flight.Kind + " " : "")}{string.Join(' ', Runs(flight.Stops))} way {flight.Way:0}");
        foreach (var others in allFlights.Where(static one => one.From >= 1).GroupBy(static one => one.Kind))
            all.Add($"comes {others.Key} {List(others, static one => $"{Round(one.From)} at {Round(one.First)}")}");
        all.AddRange(Volleys());
        foreach (var sort in allDangers.GroupBy(static one => $"{one.Name} {Round(one.Size.X)}x{Round(one.Size.Y)}"))
            all.Add($"{sort.Key} {List(sort, one => $"{Round(one.From)}-{Round(one.Seen - begun)} at {Round(one.First)}{(Vector2.Distance(one.First, one.Last) > 0.3f ? $" to {Round(one.Last)}" : "")}")}");
        foreach (var (what, (amount, from, to)) in felt)
            all.Add($"ship {what} {Round(Roughly(amount))} in {Round(from)}-{Round(to)}");
        return string.Join(" · ", all);
    }

    /// <summary>In a few figures.</summary>
    public string Sum()
    {
        List<string> all = [];
        Add("way", allFlights.Where(static one => one.From == 0).Sum(static one => one.Way), "0.#");
        Add("shots", allShots.Count, "0");
        foreach (var others in allFlights.Where(static one => one.From > 0).GroupBy(static one => one.Name))
            Add(others.Key, others.Count(), "0");
        foreach (var sort in allDangers.GroupBy(static one => one.Name))
            Add(sort.Key, sort.Count(), "0");
        foreach (var (what, (amount, _, _)) in felt)
            Add(what, Roughly(amount), "0.#");
        return all.Count == 0 ? "nothing" : string.Join(", ", all);

        void Add(string what, float amount, string format)
        {
            if (amount.ToString(format, CultureInfo.InvariantCulture) is var told and not "0")
                all.Add($"{what} {told}");
        }
    }

    /// <summary>What comes in each frame may come once more or less.</summary>
    static float Roughly(float amount) => amount < 20 ? amount : 10 * MathF.Round(amount / 10);

    static string Round(double number) => (number + Nudge).ToString("0.#", CultureInfo.InvariantCulture) is var told and not "-0" ? told : "0";

    static string Round(Vector2 place) => $"{Round(place.X)},{Round(place.Y)}";

    static string NameOf(SceneObject thing) => thing.Name.Replace("(Clone)", "");

    static string List<T>(IEnumerable<T> things, Func<T, string> tell)
    {
        var list = things.ToList();
        return string.Join(' ', list.Take(Most).Select(tell)) + (list.Count > Most ? $" … {list.Count} in all" : "");
    }

    /// <summary>Who stands still is told once, and how often he was seen there.</summary>
    static IEnumerable<string> Runs(List<string> stops)
    {
        for (int from = 0, to; from < stops.Count; from = to)
        {
            for (to = from + 1; to < stops.Count && stops[to] == stops[from];)
                to++;
            yield return stops[from] + (to - from > 1 ? $" x{to - from}" : "");
        }
    }

    /// <summary>Those that leave together are told as one, and like ones once, with their times.</summary>
    IEnumerable<string> Volleys()
    {
        List<(double At, string What)> volleys = [];
        var left = allShots.Where(static shot => shot.Way != default).ToList();
        while (left.Count > 0)
        {
            var first = left[0];
            var volley = left.Where(shot => shot.Name == first.Name && shot.From - first.From < Volley).ToList();
            left.RemoveAll(volley.Contains);
            var ways = volley.ConvertAll(static shot => Vector2.Normalize(shot.Way));
            var middle = ways.Aggregate(static (one, other) => one + other);
            var speed = volley.Average(static shot => shot.Way.Length());
            var off = volley.Average(static shot => shot.Off);
            var spread = volley.Max(shot => MathF.Abs(shot.Off - off));
            var where = middle.Length() < 0.3f * ways.Count ? "all round"
                : MathF.Abs(off) < 4 ? "at the ship"
                : $"to {MathF.Round(float.RadiansToDegrees(MathF.Atan2(middle.X, -middle.Y)) / 5 + 0.1f) * 5:0}°";
            volleys.Add((first.From, $"{volley.Count} {first.Name} {where}{(spread > 4 && !where.StartsWith("all") ? $" ±{spread:0}°" : "")} {Round(speed)}/s"));
        }
        foreach (var like in volleys.GroupBy(static volley => volley.What))
            yield return $"{like.Key} {List(like, static volley => Round(volley.At))}";
    }

    /// <summary>What the last frame did to the ship, which then is as it was.</summary>
    void Feel(Vector2 place)
    {
        var (ship, gun) = (battle.Ship, battle.Gun);
        var warmer = ship._temperature - Player.TEMPERATURE_DEFAULT;
        if (warmer != 0)
            Note(warmer > 0 ? "heat" : "cold", Math.Abs(warmer));
        ship._temperature = Player.TEMPERATURE_DEFAULT;
        foreach (var debuff in debuffs)
            if (gun.HasDebuff(debuff))
            {
                Note($"{debuff}", 1);
                gun.RemoveDebuff(debuff);
            }
        if (gun.isFrozen)
            Note("silent", 1 / 60f);
        if (gun.webbers.Count > 0)
            Note("tied", 1 / 60f);
        if (ship.gooAmount > 0)
            Note("goo", ship.gooAmount);
        (gun.stunDur, ship.gooAmount) = (0, 0);
        if (Vector2.Distance(ship.Transform.Position, place) is > 0.001f and < 1 and var pulled)
            Note("pulled", pulled);
    }

    void Hear(LogLine line)
    {
        const string Hit = "Player Die False ";
        if (line.Text.StartsWith(Hit, StringComparison.Ordinal))
            Note($"hit {line.Text[Hit.Length..].Replace("TH ", "").Split(' ', '(')[0]}".Trim(), 1);
    }

    void Note(string what, float more)
    {
        var (amount, from, _) = felt.GetValueOrDefault(what, (0, Now, 0));
        felt[what] = (amount + more, from, Now);
    }

    void LookAround()
    {
        enemies.Clear();
        Scenes.FindAll(enemies);
        foreach (var enemy in enemies)
            Follow(enemy);
        colliders.Clear();
        Scenes.FindAll(colliders);
        foreach (var one in colliders)
            if (one.Host.Layer == Layers.EnemyBullet && one.Running)
                if (one.Host.Get<EBull>() is { } shot)
                    Follow(shot);
                else
                    Beware(one, (one.Host.Tag == Warnings.Tag ? "sign " : "") + NameOf(one.Host), one.Bounds.Center, one.Bounds.Size);
            else if (SeesHelp && one.Host.Layer == Layers.Pickup)
                Beware(one, "help " + NameOf(one.Host), one.Bounds.Center, one.Bounds.Size);
        foreach (var beam in Scenes.FindAll<LineLaser>())
            if (beam.Running && !beam.IsWarning && (beam.mask & Layers.Mask(Layers.Player)) != 0)
                Beware(beam, "light", beam.Transform.Position, new(beam.width, beam.length));
        foreach (var blast in Scenes.FindAll<AreaBlast>())
            if (blast.ENEMY_LAYER == "Player")
                Beware(blast, "blast", blast.Transform.Position, new(2 * blast.AOERange));
        foreach (var furrow in Scenes.FindAll<Furrow>())
            if (furrow.IsCutting)
                Beware(furrow, "furrow", furrow.Transform.Position, default);
    }

    void Follow(Enemy enemy)
    {
        var at = enemy.VisualTransform.Position;
        if (!flights.TryGetValue(enemy, out var flight) || IsNew(flight.Seen))
            flights[enemy] = flight = new() { Name = NameOf(enemy.Host), From = Now, First = at, At = at };
        if (!allFlights.Contains(flight))
            allFlights.Add(flight);
        if (Vector2.Distance(at, flight.At) is < 3 and var step) // what comes again from another side has not flown there
            flight.Way += step;
        (flight.At, flight.Seen) = (at, Time.Now);
        if (flight.Health == 0 || Now - flight.From > 0.2) // some are told what they are a moment after they have come
            flight.Health = enemy.maxHp;
        if (enemy.wrapper != null && Now - flight.From > 1)
            flight.Size = Math.Max(flight.Size, enemy.wrapper.LocalScale.X * enemy.Transform.LocalScale.X);
        if ((int)(Now / Between) > flight.Stops.Count)
            flight.Stops.Add(Round(at));
    }

    void Follow(EBull bullet)
    {
        var at = bullet.Transform.Position;
        if (!shots.TryGetValue(bullet, out var shot) || IsNew(shot.Seen))
        {
            shots[bullet] = shot = new() { Name = NameOf(bullet.Host), From = Now, At = at };
            allShots.Add(shot);
        }
        else if (shot.Way == default && at != shot.At)
        {
            shot.Way = (at - shot.At) / (float)(Time.Now - shot.Seen);
            var there = Place - at;
            shot.Off = float.RadiansToDegrees(MathF.Atan2(shot.Way.X * there.Y - shot.Way.Y * there.X, Vector2.Dot(shot.Way, there)));
        }
        (shot.At, shot.Seen) = (at, Time.Now);
    }

    void Beware(Component what, string name, Vector2 at, Vector2 size)
    {
        if (!dangers.TryGetValue(what, out var danger) || IsNew(danger.Seen))
        {
            dangers[what] = danger = new() { Name = name, From = Now, First = at };
            allDangers.Add(danger);
        }
        (danger.Last, danger.Seen, danger.Size) = (at, Time.Now, Vector2.Max(danger.Size, size));
    }
}
