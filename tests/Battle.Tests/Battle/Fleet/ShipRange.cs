namespace Torvane;

/// <summary>
/// Enemies before the ship, and shots that fall past it. The ship stands below them, a little to the left, to the right, and then among them. Tells in round
/// figures what it, and all that flies with it, does to them, what it fires, and how many texts are read on it, as those of a countdown.
/// </summary>
sealed class ShipRange(ShipGame game)
{
    const float Health = 20_000, BossSize = 2.5f;
    const int Turn = 60, Gone = 9; // frames at each place; above the field

    static readonly Vector2[] stations = [new(0, -4), new(-1.3f, -4), new(1.3f, -4), new(-1, 1.3f)];

    static readonly (string Name, Vector2 At)[] places = [("ahead", new(0, 0)), ("boss", new(0, 3.6f)), ("left", new(-2.3f, 1.4f)), ("right", new(2.3f, 1.4f))];

    /// <summary>Near enough for any shield, and none hits the ship.</summary>
    static readonly float[] past = [0.45f, -1.1f, 1.1f, -0.45f];

    static readonly (string Name, Func<Enemy, bool> Holds)[] troubles =
    [
        ("held", static enemy => enemy.checkFrozen || enemy.eFly is { isHeld: true }), ("silent", static enemy => enemy.curEmpDur > 0),
        ("slowed", static enemy => enemy.slowedDuration > 0), ("burning", static enemy => enemy.burnedDuration > 0), ("pulled", static enemy => enemy.isPulled),
        ("stunned", static enemy => enemy.stunDuration > 0), ("small", static enemy => enemy.IsHasSmallerDebuff),
    ];

    readonly EBull[] shots = [.. Enumerable.Range(0, 2 * past.Length).Select(static _ => PoolUtils.Spawn<EBull>("BullEnemy", new(0, Gone)))];
    readonly List<BulletController> flying = [];
    readonly List<BonusController> falling = [];
    readonly HashSet<Component> known = [];

    /// <summary>What stands there in place of the enemies: by name, what it has lost since the last time.</summary>
    public Func<IEnumerable<(string Name, float Lost)>> Others { get; set; }

    /// <summary>Lets a ship fly, armed as at first, and nothing of the last one in the air.</summary>
    public void Take(int ship, int skin)
    {
        ItemManager.SetSpaceshipSkinIndex(ship, skin);
        Clear();
        game.Gun.shootBanned = true;
        Rand.Seed(ship);
        game.Gun.countSpecial11 = 0; // what comes by turns
        game.Ship.SetShip(ship - 1, 3);
        Assert.True(game.Game.RunUntil(() => !game.Gun.super, 10)); // merged ships come with it
        game.Run(1.5);
        game.Gun.shootBanned = game.Ship.checkActive = false; // shields that rest
    }

    /// <summary>What happens in so many seconds.</summary>
    /// <param name="weapon">The level of the ship's; below 0 it is left alone.</param>
    /// <param name="begin">What the pilot does at first.</param>
    /// <param name="act">Whatever else he does, in each frame.</param>
    public string Tell(double seconds, int weapon = -1, Action begin = null, Action<Enemy> act = null)
    {
        Rand.Seed(1);
        SortedDictionary<string, double> harm = new(StringComparer.Ordinal), enemies = new(harm.Comparer), ship = new(harm.Comparer), fired = new(harm.Comparer), pickups = new(harm.Comparer);
        var targets = Others == null ? Array.ConvertAll(places, Stand) : [];
        Look();
        HashSet<string> said = [];
        var labels = new[] { game.Ship.Host, ItemInGamePlay.Instance.Host }.SelectMany(static part => part.AllInChildren<Label>(inactive: true)).ToArray();
        var (before, isSilent) = (game.Gun.levelBull, game.Gun.shootBanned);
        begin?.Invoke();
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            if (weapon >= 0)
                game.Gun.levelBull = weapon;
            game.Ship.Transform.Position = stations[frame / Turn % stations.Length];
            for (var i = 0; i < targets.Length; i++)
                targets[i].Transform.Position = places[i].At;
            Drop(frame, ship);
            act?.Invoke(targets.ElementAtOrDefault(1));
            game.Step();
            for (var i = 0; i < targets.Length; i++)
                if (targets[i] is { Host.Active: true, hp: > 0 } target)
                {
                    Count(harm, places[i].Name, StandingEnemy.Lost(target));
                    target.hp = target.maxHp;
                    foreach (var (name, holds) in troubles)
                        Count(enemies, name, holds(target) ? 1 / 60d : 0);
                }
                else
                {
                    Count(enemies, "fallen", 1);
                    targets[i] = Stand(places[i]);
                }
            foreach (var (name, lost) in Others?.Invoke() ?? [])
                Count(harm, name, lost);
            foreach (var (name, holds) in ShipSigns.All)
                if (name != "enemy held" && !(isSilent && name == "silent"))
                    Count(ship, name, holds(game) ? 1 / 60d : 0);
            Look(fired, pickups);
            foreach (var label in labels)
                if (label is { IsDestroyed: false, Host.Active: true, Text: not "" })
                    said.Add($"{Array.IndexOf(labels, label)} {label.Text}");
        }
        Count(ship, "texts", said.Count);
        if (weapon < 0)
            Count(ship, "weapon raised by", game.Gun.levelBull - before);
        Clear();
        foreach (var target in targets)
        {
            target.boss = false;
            PoolUtils.Despawn(target.Transform, 0);
        }
        string[] told = [.. Join("hurts", harm, harm.Values.Max() / 50), .. Join("enemies", enemies), .. Join("ship", ship), .. Join("pickups", pickups), .. Join("fires", fired)];
        return told.Length == 0 ? "nothing" : string.Join(", ", told);

        static IEnumerable<string> Join(string what, IEnumerable<KeyValuePair<string, double>> figures, double least = 0.5)
        {
            var seen = figures.Where(one => one.Value >= Math.Max(least, 0.5)).Select(static one => $"{one.Key} {Round(one.Value)}").ToArray();
            return seen.Length == 0 ? [] : [$"{what} {string.Join(" ", seen)}"];
        }
    }

    static void Count(IDictionary<string, double> figures, string name, double more) =>
        figures[name] = (figures.TryGetValue(name, out var before) ? before : 0) + more;

    /// <summary>Two digits say enough.</summary>
    static string Round(double figure)
    {
        var step = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(figure)) - 1));
        return $"{Math.Round(figure / step) * step:0}";
    }

    static Enemy Stand((string Name, Vector2 At) one)
    {
        var enemy = StandingEnemy.Stand(one.At.X, one.At.Y, isBoss: one.Name == "boss", Health);
        enemy.Transform.LocalScale = new(enemy.boss ? BossSize : 1);
        if (enemy.boss)
            GameManager.aliveBosses.AddDistinct(enemy);
        return enemy;
    }

    /// <summary>Counts what is new in the field.</summary>
    void Look(IDictionary<string, double> fired = null, IDictionary<string, double> pickups = null)
    {
        flying.Clear();
        falling.Clear();
        Scenes.FindAll(flying);
        Scenes.FindAll(falling);
        flying.RemoveAll(static shot => !shot.Running);
        falling.RemoveAll(static pickup => !pickup.Running);
        if (fired != null)
        {
            foreach (var shot in flying)
                if (!known.Contains(shot))
                    Count(fired, NameOf(shot.mSpriteRenderer?.Picture) ?? (shot.InParents<InstantShell>()?.Host ?? shot.Host).Name.Replace("(Clone)", ""), 1);
            foreach (var pickup in falling)
                if (!known.Contains(pickup))
                    Count(pickups, NameOf(pickup.render.Picture) ?? "?", 1);
        }
        known.Clear();
        known.UnionWith(flying);
        known.UnionWith(falling);
    }

    static string NameOf(Picture picture) => picture?.Path is { } path ? path[(path.LastIndexOf('/') + 1)..].Trim() : null;

    /// <summary>No shot is left to fly into.</summary>
    void Clear()
    {
        foreach (var shot in shots)
        {
            shot.Host.SetActive(false);
            shot.Transform.Position = new(0, Gone);
        }
    }

    /// <summary>Four a second, each for two. They fall beside the ship, wherever it is by then.</summary>
    void Drop(int frame, IDictionary<string, double> ship)
    {
        const float Above = 6, Speed = 5;
        foreach (var shot in shots)
            if (!shot.Host.Active && shot.Transform.Position.Y < Gone)
            {
                Count(ship, shot.canIgnoreDestroyers ? "stops iron" : "stops", 1);
                shot.Transform.Position = new(0, Gone);
            }
        var next = frame / (Turn / 4) % shots.Length;
        if (frame % (Turn / 4) == 0)
        {
            (shots[next].speed, shots[next].canIgnoreDestroyers) = (0, next == 0); // they are not given back to the pool
            shots[next].Host.SetActive(true);
            shots[next].Transform.Position = new(0, game.Ship.Transform.Position.Y + Above);
        }
        foreach (var (shot, i) in shots.Select(static (shot, i) => (shot, i)))
            if (shot.Host.Active)
                shot.Transform.Position = new(game.Ship.Transform.Position.X + past[i % past.Length], shot.Transform.Position.Y - Speed / 60);
    }
}
