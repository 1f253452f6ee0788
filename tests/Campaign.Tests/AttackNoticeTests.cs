/*
 * Measures how long something near a motionless ship has been in view before an attack hurts it.
 * The test plays the attacks at three places through Meet, which steps the game, has Look update
 * the table seen after each step, and at the first harm asks First since when the danger was
 * there. The shortest time by name goes into soonest, which the asserts judge at the end. Clear
 * has to follow an attack before the next one, since harm or bullets left over would count for
 * that one.
 */
namespace Torvane.Tests;

/// <summary>Nothing that other players send hurts sooner than it can be seen and left: a ship that stands still had most of a second each time.</summary>
[Trait("Category", "Long")]
public sealed class AttackNoticeTests : IDisposable
{
    const float Soonest = 0.8f, Seconds = 16, Near = 1.6f;

    static readonly Vector2[] places = [new(0, -3), new(-2, -4.5f), new(2, -0.5f)];

    static readonly PlayerDebuff[] debuffs = Enum.GetValues<PlayerDebuff>();

    readonly TestGame game = new();
    readonly Dictionary<Collider, (double First, double Last, Bounds Where)> seen = [];
    readonly Dictionary<string, double> soonest = [];

    static PlayerController Gun => PlayerController.Instance;

    static bool IsHurt =>
        Player.Instance.isDie || Gun.isFrozen || Player.Instance._temperature != Player.TEMPERATURE_DEFAULT
            || Array.Exists(debuffs, static debuff => Gun.HasDebuff(debuff));

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_hurts_has_been_seen_for_a_while()
    {
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(3);
        LevelManager.Instance.Host.SetActive(false);
        TrapManager.InitInstance();
        foreach (var place in places)
        {
            foreach (var attack in PvpAttack.All.DistinctBy(static attack => attack.Picture))
                Meet(attack.Picture, place, () => attack.Strike(1));
            for (var drone = 1; drone <= DronePVPSkill.Count; drone++)
                for (var skin = 2; skin <= 6; skin += 2)
                    Meet($"drone {drone}/{skin}", place, () => TrapManager.instance.ActiveSkillDrone(drone, isTry: true, skin, 0));
        }
        var report = string.Join(", ", soonest.OrderBy(static one => one.Value).Select(static one => $"{one.Key} {one.Value:0.00}"));
        if (Environment.GetEnvironmentVariable("REPORT") is { } file)
            File.WriteAllText(file, report.Replace(", ", "\n"));
        // Guards against a run that proves little because hardly anything hit, and keeps Min below
        // from an empty table.
        Assert.True(soonest.Count > 40, "Most attacks hurt nobody: " + report);
        Assert.True(soonest.Values.Min() >= Soonest, report);
    }

    void Meet(string name, Vector2 place, Action strike)
    {
        GameManager.state = GameManager.State.Playing;
        Player.Instance.ClearInvulStatus();
        var start = Time.Now;
        strike();
        while (Time.Now < start + Seconds && !IsHurt)
        {
            // Set again before each step, so that a pull or push cannot carry the ship off the
            // place that First is asked about.
            Player.Instance.Transform.Position = place;
            game.Step();
            Look();
        }
        // Where nothing was near, the time counts from the strike. The least of the three places
        // stays: 1.4, 0.9 and 2 s leave 0.9.
        if (IsHurt)
            soonest[name] = Math.Min(soonest.GetValueOrDefault(name, Seconds), Time.Now - (First(place, Near) ?? start));
        Clear();
    }

    /// <summary>
    /// Remembers since when each danger, and each sign of one, is within the field. A sign also speaks for what comes out of it, and may end as that begins.
    /// </summary>
    void Look()
    {
        const double Gone = 0.3;
        // A collider last seen less than 0.05 s ago keeps its first time. Otherwise it takes over
        // the earliest time of whatever was within 0.5 of it: if a sign is seen from 2 s on and a
        // bullet starts beside it at 3 s, the bullet counts as known since 2 s.
        foreach (var one in Scenes.FindAll<Collider>())
            if (one.Running && one.Host.Layer == Layers.EnemyBullet && GameManager.IsInsideScreen(one.Transform.Position))
                seen[one] = (seen.TryGetValue(one, out var before) && Time.Now - before.Last < 0.05
                    ? before.First
                    : First(one.Transform.Position, 0.5f) ?? Time.Now,
                    Time.Now, one.Bounds);
        // Entries outlast what they stand for by 0.3 s, so that a bullet can still inherit from a
        // sign that ended just before it.
        foreach (var (one, when) in seen.ToArray())
            if (Time.Now - when.Last > Gone)
                seen.Remove(one);
    }

    /// <summary>Since when there has been something about a place.</summary>
    double? First(Vector2 place, float near)
    {
        // The clamp finds the point of the box nearest to the place, so a place inside the box has
        // distance zero.
        var about = seen.Values.Where(one => Vector2.Distance(place, Vector2.Clamp(place, one.Where.Min, one.Where.Max)) < near).Select(static one => one.First)
            .ToArray();
        return about.Length > 0 ? about.Min() : null;
    }

    void Clear()
    {
        if (Player.Instance.isDie)
        {
            game.RunUntil(static () => UIGameplay.instance.isShowSaveMe, 5); // which halts the battle
            UIGameplay.instance.HideSaveMe();
            GameManager.Instance.Relife(0.1f);
        }
        // Lets the rest of the attack run out without a new hit. It must precede the resets below,
        // or a late bullet could undo them.
        Player.Instance.SetInvul(1000);
        game.Run(Seconds);
        Player.Instance._temperature = Player.TEMPERATURE_DEFAULT;
        foreach (var debuff in debuffs)
            Gun.RemoveDebuff(debuff);
        game.RunUntil(static () => !IsHurt, 10);
        seen.Clear();
    }
}
