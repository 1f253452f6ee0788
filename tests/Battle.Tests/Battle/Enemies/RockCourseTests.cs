/*
 * Lets real waves of rocks fall and writes down for Kept.Check what came, what was shot and what
 * was left. First finds a wave for each letter, and Fall plays one wave: it notes each rock as it
 * comes into view, measures it 1.2 s later and then shoots it, save every third. Pieces that burst
 * out of a rock go through the same steps as the rocks themselves. Shots and pickups are counted
 * by name as they appear, and the field is cleared before the next wave.
 */
using System.Globalization;

namespace Torvane.Tests;

/// <summary>
/// How the rocks of some waves fall, on the easiest difficulty and the hardest: how large, strong and fast they are, what bursts out of those that are shot, and what
/// they leave. Every third one flies by. See <see cref="Kept"/>.
/// </summary>
public sealed class RockCourseTests : IDisposable
{
    const double Shot = 1.2, Longest = 20;        // seconds after it has come into view

    /// <summary>All sorts: small and large ones, of iron, of powder, under current, hens and eggs.</summary>
    const string Letters = "oO@ixzcCe";

    readonly ShipGame battle = new();

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// Several letters can lead to the same wave; Distinct lets it be played once for each
    /// difficulty.
    /// </summary>
    [Fact]
    public void Rocks_fall_burst_and_leave_what_they_did()
    {
        List<string> found = [];
        battle.Ship.canDie = false;
        battle.Gun.shootBanned = true;
        foreach (var (level, wave) in Letters.Select(First).Distinct())
            foreach (var difficulty in new[] { CampaignDifficulty.Medium, CampaignDifficulty.Crazy })
            {
                (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, difficulty);
                found.Add($"{level}-{wave}{(difficulty == CampaignDifficulty.Crazy ? " on Crazy" : "")}: {Fall($"Level{level}-{wave}")}");
            }
        Kept.Check("Enemies", "rocks", found);
    }

    /// <summary>The first wave with such rocks.</summary>
    static (int Level, int Wave) First(char letter)
    {
        // Looks for the letter in the text of the wave's rocks. Capitals matter: "o" and "O" are
        // different rocks. Levels without a file or waves are passed over, and waves are numbered
        // from 1.
        for (var level = 1; level <= SyncDataUtil.MAX_LEVEL; level++)
            if (LevelFile.Find("Level" + level)?.Waves is { } waves)
                for (var wave = 0; wave < waves.Count; wave++)
                    if (waves[wave].AsObject().TryGetPropertyValue("rocks", out var rocks) && rocks.ToString().Contains(letter))
                        return (level, wave + 1);
        throw new InvalidOperationException($"No wave has \"{letter}\".");
    }

    string Fall(string name)
    {
        Rand.Seed(4);
        var spawner = new SpawnRock { nameData = name };
        new SceneObject("Wave") { spawner }.Place();
        battle.Step();
        spawner.Host.SetActive(true);
        spawner.StartSpawn();
        // Rocks and eggs in view, with health, time and height at first sight. An entry whose Kind
        // is null has been dealt with already.
        Dictionary<SceneObject, (string Kind, float Health, double From, float At)> there = [];
        SortedDictionary<string, int> shots = new(StringComparer.Ordinal), left = new(StringComparer.Ordinal);
        List<string> kinds = [];
        // What Note has counted and is still there, so that a shot or pickup seen in many steps
        // counts once.
        HashSet<Component> known = [];
        var (begun, number, shot) = (Time.Now, 0, 0);
        while (!spawner.Host.IsDestroyed && Time.Now - begun < Longest)
        {
            battle.Step();
            // A copy, as the shots below can change the lists. Eggs are looked up in the scene,
            // because they are not among the stones.
            foreach (var host in Scenes.FindAll<EggController>().Select(static egg => egg.Host).Concat(GameManager.aliveStones.Select(static rock => rock.Host)).ToArray())
            {
                if (!there.TryGetValue(host, out var rock))
                {
                    // Still above the view; its time begins once it is at 6 or below.
                    if (host.Transform.Position.Y > 6)
                        continue;
                    var stone = host.Get<Stone>();
                    var width = (stone?.hitBox ?? host.Get<Collider>()).Bounds.Size.X;
                    there[host] = ($"{host.Name.Replace("(Clone)", "")}{(stone is { isIron: true } ? " of iron" : stone is { isExplose: true } ? " of powder" : "")} {Round(width)} wide",
                        stone?.hp ?? host.Get<EggController>().hp, Time.Now, host.Transform.Position.Y);
                    continue;
                }
                // The second test is needed because an emptied entry has a From of 0 and would
                // pass for long overdue.
                if (Time.Now - rock.From < Shot || rock.Kind == null)
                    continue;
                // The mean speed since first sight: from 6 down to 3 in 1.2 s is "2.5/s".
                kinds.Add($"{rock.Kind} of {rock.Health:0} at {Round((rock.At - host.Transform.Position.Y) / (Time.Now - rock.From))}/s");
                // Emptied, not removed: without an entry the rock would be taken for a new one in
                // the next step.
                there[host] = default;
                // The third, sixth and ninth are measured but not shot.
                if (++number % 3 == 0)
                    continue;
                shot++;
                // Far more than a rock should bear, so one shot is enough and its bursting can be
                // seen.
                PoolUtils.Spawn<BulletController>("BullPlayer", host.Transform.Position).dmg = 100_000;
            }
            // Entries of what has gone are dropped, so an object that is used again later counts
            // as a new rock.
            foreach (var host in there.Keys.Where(static host => host.IsDestroyed || !host.Active).ToArray())
                there.Remove(host);
            Note(shots, Scenes.FindAll<EBull>().Where(static bullet => bullet.Host.Active));
            Note(left, Scenes.FindAll<Collider>().Where(static one => one.Host.Layer == Layers.Pickup));
            // For the same reason: a shot or pickup that comes back after being switched off is
            // counted anew.
            known.RemoveWhere(static one => one.Host == null || !one.Host.Active);
        }
        // Taken before the field is given time to settle, which is not part of the wave.
        var over = Round(Time.Now - begun);
        battle.Run(3);
        EBull.DestroyAll();
        foreach (var pickup in Scenes.FindAll<Collider>().Where(static one => one.Host.Layer == Layers.Pickup).ToArray())
            pickup.Host.Destroy();
        battle.Run(1);
        // Equal rocks are told together with their number, such as "2 Rock 1.5 wide of 30 at
        // 2.5/s". Rounding to one decimal is what makes nearly equal ones equal.
        return $"{string.Join(", ", kinds.GroupBy(static kind => kind).OrderBy(static kind => kind.Key, StringComparer.Ordinal).Select(static kind => $"{kind.Count()} {kind.Key}"))}"
            + $" · {shot} shot · {List(shots)} · leave {List(left)} · over after {over} s";

        void Note(SortedDictionary<string, int> all, IEnumerable<Component> seen)
        {
            foreach (var one in seen)
                if (known.Add(one))
                    all[one.Host.Name.Replace("(Clone)", "")] = all.GetValueOrDefault(one.Host.Name.Replace("(Clone)", "")) + 1;
        }
    }

    static string List(SortedDictionary<string, int> all) => all.Count == 0 ? "nothing" : string.Join(" ", all.Select(static kind => $"{kind.Value} {kind.Key}"));

    /// <summary>
    /// At most one decimal, and a point whatever the culture: 2.04 becomes "2", 2.46 becomes "2.5".
    /// </summary>
    static string Round(double number) => number.ToString("0.#", CultureInfo.InvariantCulture);
}
