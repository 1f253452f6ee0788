/*
 * Sets dangerous templates on a motionless ship one by one and records their effects as lines of
 * text for Kept.Check. For each template Meet resets the ship, spawns the thing and steps the
 * battle; Feel samples the ship's state after every step, and Hear picks hits out of the log. Both
 * add to felt, which Meet clears before the watch and turns into text afterwards. One battle
 * serves the whole list, so traces of one template must be removed before the next.
 */
namespace Torvane.Tests;

/// <summary>
/// What each dangerous thing that comes from a pool, and each bullet, does to a ship that stays where it appears: how often it is hit, and for how many seconds it bears
/// what. Then the same under a fire shield and an ice shield, where that is something else. See <see cref="Kept"/>.
/// </summary>
public sealed class HarmCourseTests : IDisposable
{
    const float Watched = 6;

    static readonly Vector2 at = new(1, -2);
    static readonly PlayerDebuff[] debuffs = [.. Enum.GetValues<PlayerDebuff>().Where(static one => one != PlayerDebuff.NONE)];

    readonly ShipGame battle = new();
    /// <summary>
    /// Effects of the thing now being watched: a count for hits, seconds for lasting states, summed
    /// distance for pulls and the peak for temperature. Ordinal order keeps the text the same under
    /// any culture.
    /// </summary>
    readonly SortedDictionary<string, float> felt = new(StringComparer.Ordinal);

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Each_danger_does_to_the_ship_what_it_did()
    {
        // With death off the ship can be hit again and again, and lasts for the whole list.
        battle.Ship.canDie = false;
        battle.Gun.shootBanned = true;
        WKDebug.publicLogExtra = true; // each hit is told
        Log.Written += Hear;
        List<string> found = [];
        foreach (var template in Content.All("EnemyBulls/").Concat(Content.All("Pools/")).Where(static one => !one.Path.EndsWith("Gift", StringComparison.Ordinal))
            .Where(IsDanger).OrderBy(static one => one.Path, StringComparer.Ordinal).ToArray()) // gifts need a match
        {
            // What does nothing under the basic shield is left out, and the other two shields are
            // not tried on it.
            if (Meet(template, ShieldType.Basic) is not { } usual)
                continue;
            found.Add($"{template.Path}: {usual}");
            foreach (var shield in new[] { ShieldType.Fire, ShieldType.Ice })
                if (Meet(template, shield) is var other && other != usual)
                    found[^1] += $" · {shield} shield: {other ?? "nothing"}";
        }
        Kept.Check("Enemies", "harm", found);
    }

    /// <summary>
    /// Inactive children are searched too, since a part may be switched off until its attack
    /// begins. Anything that contains an Enemy is ruled out before the other two signs are looked
    /// at.
    /// </summary>
    static bool IsDanger(Template template)
    {
        var sample = template.Build();
        return sample.InChildren<Enemy>(inactive: true) == null
            && (sample.InChildren<Torm.SilentSkill>(inactive: true) != null || sample.AllInChildren<Collider>(inactive: true).Any(static one => one.Host.Layer == Layers.EnemyBullet));
    }

    /// <summary>Null for what does nothing by itself.</summary>
    string Meet(Template template, ShieldType shield)
    {
        // Starting on a frame number divisible by 60 and with a fixed seed makes a watch depend
        // less on what ran before it.
        battle.Game.RunUntil(static () => Time.Frame % 60 == 0, 2);
        Rand.Seed(7);
        Free();
        battle.Gun.shieldType = shield;
        battle.Ship.Transform.Position = at;
        var isPooled = template.Path.StartsWith("Pools/", StringComparison.Ordinal);
        var thing = isPooled ? PoolUtils.Spawn(template, at).Host : template.Make(at);
        // Cleared only after the spawn, so that nothing noted while the ship was being freed is
        // counted.
        felt.Clear();
        for (var frame = 0; frame < Watched * 60; frame++)
        {
            // Put back before each step, so a pull is measured as one frame's shift and does not
            // build up.
            battle.Ship.Transform.Position = at;
            battle.Step();
            Feel();
        }
        if (isPooled && thing is { IsDestroyed: false, Active: true })
            PoolUtils.Despawn(thing.Transform, false);
        else if (!isPooled && !thing.IsDestroyed)
            thing.Destroy();
        EBull.DestroyAll();
        battle.Run(0.1);
        battle.Gun.shieldType = ShieldType.Basic;
        // Three frames sum to about 0.05, right on the edge of rounding to one decimal. Adding
        // 0.013, less than one frame, makes that 0.063 and so 0.1, while two frames reach 0.046
        // and stay 0; a tiny error in the sum cannot change the text.
        return felt.Count == 0 ? null
            : string.Join(", ", felt.Select(static one => FormattableString.Invariant($"{one.Key} {one.Value + 0.013f:0.#}")));
    }

    void Feel()
    {
        var (ship, gun) = (battle.Ship, battle.Gun);
        foreach (var debuff in debuffs)
            if (gun.HasDebuff(debuff))
                Note($"{debuff}", 1 / 60f);
        if (gun.isFrozen)
            Note("silent", 1 / 60f);
        if (gun.webbers.Count > 0)
            Note("tied", 1 / 60f);
        if (ship.gooAmount > 0)
            Note("goo", 1 / 60f);
        if (Vector2.Distance(ship.Transform.Position, at) > 0.001f)
            Note("pulled", Vector2.Distance(ship.Transform.Position, at));
        // Temperature keeps its greatest deviation instead of a sum, with separate entries for
        // warmer and colder, so a thing that does both shows both.
        var warmer = ship._temperature - Player.TEMPERATURE_DEFAULT;
        if (MathF.Abs(warmer) > 0.01f)
            felt[warmer > 0 ? "warmer by" : "colder by"] = Math.Max(felt.GetValueOrDefault(warmer > 0 ? "warmer by" : "colder by"), MathF.Abs(warmer));
    }

    void Free()
    {
        var (ship, gun) = (battle.Ship, battle.Gun);
        foreach (var debuff in debuffs)
            if (gun.HasDebuff(debuff))
                gun.RemoveDebuff(debuff);
        (gun.stunDur, ship.gooAmount, ship._temperature) = (0, 0, Player.TEMPERATURE_DEFAULT);
        // The frozen state is not cleared directly; game time has to run until it ends, for 8
        // seconds at most.
        battle.Game.RunUntil(() => !gun.isFrozen, 8);
    }

    void Hear(LogLine line)
    {
        // Hits are known from the log alone, so this must match the game's wording, and
        // publicLogExtra must be on.
        if (line.Text.StartsWith("Player Die False ", StringComparison.Ordinal))
            Note("hits", 1);
    }

    void Note(string what, float more) => felt[what] = felt.GetValueOrDefault(what) + more;
}
