/*
 * Flies each battle that FieldTests lists for a mode, frame by frame, and turns what each wave
 * brought into lines of text, which go to Kept.Check under the mode's name. Fly is an iterator, so
 * a battle runs only while AddRange draws from it, and that has to finish before the next battle
 * is entered. Each frame belongs to the wave that LevelManager names at that moment, and its Wave
 * record gathers the counts. Find adds the pickups, and Die brings the ship down and back.
 */
using System.Globalization;
using Torvane.Tests;

namespace Torvane;

/// <summary>
/// When the waves of a battle begin and end for a player who shoots each enemy down two seconds after it has come into view: how many come, for how long the next
/// wave is waited for, and what stays dangerous. In the second wave he dies and comes back, and in the third he pauses. See <see cref="Kept"/>.
/// </summary>
public class WaveCourseTests
{
    /// <summary>
    /// Seconds in view before an ordinary enemy and a boss are shot, and the most a battle may
    /// take: 80 * 60 = 4800 frames.
    /// </summary>
    const double InView = 2, OfBoss = 6, Longest = 80;
    /// <summary>
    /// Death and Pause are compared with waveIndex, so 1 is the second wave. Waves is how many are
    /// reported; Fly goes on until the sixth has begun, so that the end of the fifth is known.
    /// </summary>
    const int Waves = 5, Death = 1, Pause = 2;    // from 0

    /// <summary>A death ends the others.</summary>
    static readonly string[] revives = ["campaign", "tide", "endless", "heroes", "inferno", "missions"];

    public static TheoryData<string> Modes => ["campaign", "tide", "endless", "tournament", "heroes", "inferno", "missions", "hunts", "run"];

    sealed class Wave
    {
        /// <summary>
        /// Seconds since Fly began. From stays -1 until the first enemy outside a mini wave, or the
        /// first rock, appears.
        /// </summary>
        public double From = -1, To;
        public int Came, Rocks, Most, Hazards, Number;
        public float Health;                      // of all who come
        public SortedDictionary<string, int> Left = new(StringComparer.Ordinal);
        /// <summary>
        /// Who has been counted already. An enemy that is shot leaves the set, so the same object
        /// counts again if it comes back.
        /// </summary>
        public HashSet<Enemy> Now = [];
        public HashSet<Stone> Fall = [];
    }

    [Theory, MemberData(nameof(Modes))]
    public void Waves_follow_one_another_as_they_did(string mode)
    {
        List<string> found = [];
        using var game = new TestGame();
        FieldTests.Prepare();
        var battles = FieldTests.battles[mode];
        foreach (var battle in battles)
        {
            FieldTests.Enter(game, battle);
            // The gun must not shorten a wave; Fly deals the deadly damage by its own clock.
            PlayerController.Instance.shootBanned = true;
            found.AddRange(Fly(game, mayDie: revives.Contains(mode)));
        }
        Kept.Check("Waves", mode, found);
    }

    static IEnumerable<string> Fly(TestGame game, bool mayDie)
    {
        var level = LevelManager.Instance;
        Dictionary<Enemy, double> seen = [];
        HashSet<Collider> pickups = [];
        List<Wave> waves = [];
        var (begun, hasDied, hasPaused) = (Time.Now, false, false);
        for (var frame = 0; frame < Longest * 60 && (waves.Count <= Waves || waves[Waves].From < 0) && !GameManager.IsWon; frame++)
        {
            game.Step();
            FieldTests.TakeCards();
            if (UISpinEndless.hasInstance)
                UISpinEndless.Instance.ClickSkip();
            // The index may jump. From 1 to 3 it adds two records, and the skipped wave is
            // reported as -1-0 s.
            while (waves.Count <= level.waveIndex)
                waves.Add(new());
            var wave = waves[level.waveIndex];
            wave.To = Time.Now - begun;
            wave.Number = level.coutWave;
            if (frame % 6 == 0)
                Find(wave, pickups);
            foreach (var enemy in GameManager.aliveEnemies.ToArray())
            {
                if (enemy.isMiniWave)
                    continue;
                if (wave.From < 0)
                    wave.From = Time.Now - begun;
                if (wave.Now.Add(enemy))
                {
                    wave.Came++;
                    wave.Health += Math.Max(enemy.hp, enemy.maxHp);
                }
                if (!enemy.isInsideScreen || enemy.hp <= 0)
                    continue;
                // TryAdd succeeds on the first frame in view, which starts the clock. Leaving the
                // view does not reset it, as the entry stays.
                if (!seen.TryAdd(enemy, Time.Now) && Time.Now - seen[enemy] > (enemy.boss ? OfBoss : InView))
                {
                    enemy.TakeDame(1_000_000);
                    seen.Remove(enemy);
                    wave.Now.Remove(enemy);
                }
            }
            foreach (var rock in GameManager.aliveStones)
                if (wave.Fall.Add(rock))
                {
                    wave.Rocks++;
                    if (wave.From < 0)
                        wave.From = Time.Now - begun;
                }
            // Rocks that are gone are forgotten, so one that falls again as the same object is
            // counted anew.
            wave.Fall.RemoveWhere(static rock => !rock.Host.Active);
            wave.Most = Math.Max(wave.Most, GameManager.aliveEnemies.Count);
            if (frame % 30 == 0)
                wave.Hazards = Math.Max(wave.Hazards, Scenes.FindAll<DestroySpawn>().Count);
            // Death and pause wait until the wave has been under way for 1.5 seconds.
            if (wave.From < 0 || Time.Now - begun < wave.From + 1.5)
                continue;
            if (mayDie && !hasDied && level.waveIndex == Death)
            {
                hasDied = true;
                Die(game);
            }
            if (!hasPaused && level.waveIndex == Pause && UIPause.IsPossible)
            {
                hasPaused = true;
                UIGameplay.instance.ClickPause();
                game.Run(20);
                game.Press(UIPause.Instance.btnResume);
                game.RunUntil(static () => Time.Scale > 0, 5);
            }
        }
        yield return $"{GameManager.Instance.Mode.Kind} {GameManager.levelScene}{(GameManager.IsWon ? ", won" : "")}";
        for (var number = 0; number < Math.Min(Waves, waves.Count); number++)
        {
            var wave = waves[number];
            // Math.Max keeps a wave of rocks alone from dividing by zero; its average health is 0.
            yield return $"    {(wave.Number > 0 ? wave.Number : number + 1)}: {Round(wave.From)}-{Round(wave.To)} s, {wave.Came} come of {wave.Health / Math.Max(1, wave.Came):0}, {wave.Most} at once, {wave.Rocks} rocks, "
                + $"{wave.Hazards} hazards{string.Concat(wave.Left.Select(static kind => $", {kind.Value} {kind.Key}"))}";
        }
    }

    /// <summary>What lies on the field since the last look.</summary>
    static void Find(Wave wave, HashSet<Collider> known)
    {
        // Only what was not there at the last look, six frames ago, is new. A pickup that lies
        // through several looks counts once, even across waves.
        var there = Scenes.FindAll<Collider>().Where(static one => one.Host.Layer == Layers.Pickup).ToHashSet();
        foreach (var one in there.Except(known))
        {
            var name = one.Host.Name.Replace("(Clone)", "");
            wave.Left[name] = wave.Left.GetValueOrDefault(name) + 1;
        }
        known.Clear();
        known.UnionWith(there);
    }

    /// <summary>He flies on at once, or is asked first.</summary>
    static void Die(TestGame game)
    {
        var ship = Player.Instance;
        ship.Die(true, "a test");
        game.Run(1);
        // Either the offer to be saved appears or the ship is active again. Only the offer needs
        // the relife by hand below.
        Assert.True(game.RunUntil(() => UIGameplay.instance.isShowSaveMe || ship.Host.Active, 6));
        if (!UIGameplay.instance.isShowSaveMe)
            return;
        game.Run(10);
        UIGameplay.instance.HideSaveMe();
        GameManager.Instance.Relife(3);
    }

    static string Round(double seconds) => seconds.ToString("0.#", CultureInfo.InvariantCulture);
}
