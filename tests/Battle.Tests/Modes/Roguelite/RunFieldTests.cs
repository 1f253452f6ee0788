/*
 * Visits two points of the mode, wave 1 of the first chapter and wave 30 of the last, and tells
 * what appears there. For each, Watch steps the game until every small formation has come and
 * notes the flights in Flocks, Fire follows one shot of each kind, and Visit brings a lucky enemy,
 * fells it and reads its gift. All three return or add plain text to one list, which goes to
 * Kept.Check. They share the scene, so each clears away what could be mistaken for its own.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>
/// What else is on the field of a run, early in the first chapter and late in the last: the small formations in each of their shapes, the shots of its enemies,
/// and the lucky ones with what they leave. See <see cref="Kept"/>.
/// </summary>
public class RunFieldTests
{
    const int Shapes = 8, Gifts = 8;

    static readonly Vector2 muzzle = new(2, 4);

    sealed class Flock
    {
        public readonly Dictionary<Enemy, (Vector2 From, Vector2 To, double Since, double Until)> Flights = [];
        public int Shape;
        public double Since;

        /// <summary>How many there were, and how the first and the last of them flew.</summary>
        public override string ToString()
        {
            // By the time each was first seen. There must be at least one flight, or the first and
            // last cannot be told.
            var flights = Flights.Values.OrderBy(static one => one.Since).ToArray();
            return $"shape {Shape}: {flights.Length}, {Tell(flights[0])}, {Tell(flights[^1])}";

            string Tell((Vector2 From, Vector2 To, double Since, double Until) one) =>
                $"after {one.Since - Since:0.0} s {one.From.X:0} {one.From.Y:0} to {one.To.X:0} {one.To.Y:0} in {one.Until - one.Since:0.0} s";
        }
    }

    static RaduvizoZManager Run => RaduvizoZManager.Instance;

    [Fact]
    public void Formations_shots_and_lucky_enemies_come_as_they_did()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        List<string> found = [];
        var visits = 0;
        foreach (var (chapter, wave) in new[] { (0, 1), (RaduvizoZ.CONSTANTS.CHAPTER_MAX - 1, 30) })
        {
            // Reset so that the wait below is for the new run and not met by the old one.
            Run.currentWave = 0;
            Run.PlayRaduvizoZ(chapter);
            Assert.True(game.RunUntil(static () => Run.currentWave == 1));
            // The index counts from 0, so wave 30 is 29. The waves before it are skipped, not
            // flown.
            LevelManager.Instance.waveIndex = wave - 1;
            Player.Instance.SetHtc(false);
            // With the weapon still, its shots cut no flight short.
            RaduvizoZCallSkill.instance.Weapon.Stop();
            found.Add($"chapter {chapter + 1}, wave {wave}");
            Watch();
            foreach (var shot in new[] { "UniXEBullNormal", "UniXEBullChase", "UniXEBullSpread" })
                found.Add($"    {shot}: {Fire(shot)}");
            // Equal outcomes are counted together: three alike and five alike among the eight
            // visits give two entries, with 3 and 5 in front.
            for (var tier = 0; tier < 3; tier++)
                found.Add($"    lucky {tier}: {string.Join(", ", Enumerable.Range(0, Gifts).Select(_ => Visit(tier)).GroupBy(static left => left)
                    .Select(static same => $"{same.Count()} {same.Key}"))}");
        }
        Kept.Check("Runs", "field", found);

        void Watch()
        {
            const float Longest = 9;
            var spawner = RaduvizoZEnemySpawner.instance;
            // Its shape of -1 sorts before all others, which is why the first one is skipped when
            // the flocks are told.
            List<Flock> flocks = [new() { Shape = -1 }]; // what has come before
            var wanted = LevelManager.GetWaveIndex() < 8 ? Shapes - 1 : Shapes; // those that come from below wait some waves
            // The end is open until all wanted shapes have come, and then nine seconds remain for
            // the last to fly out. The flock of -1 counts among the distinct shapes, hence more
            // than wanted: nine for eight shapes.
            for (var until = double.MaxValue; Time.Now < until;)
            {
                // Cleared before each step, so a value of 0 or more means that a formation came in
                // this very step, even if its shape is the same as before.
                spawner.pathIndex = -1;
                // The seed changes only when a flock is added, so the next formation is drawn
                // differently from the last.
                Rand.Seed(flocks.Count);
                game.Step();
                if (spawner.pathIndex >= 0)
                {
                    flocks.Add(new() { Shape = spawner.pathIndex, Since = Time.Now });
                    if (until == double.MaxValue && flocks.DistinctBy(static flock => flock.Shape).Count() > wanted)
                        until = Time.Now + Longest;
                    Assert.True(flocks.Count < 100);
                }
                // The others get so much health that they stay, and only the small formations are
                // followed.
                foreach (var enemy in GameManager.aliveEnemies)
                    if (!enemy.isMiniWave)
                        enemy.SetHp(1e9f);
                    else
                        Follow(enemy);
            }
            // Only the first flock of each shape is told.
            found.AddRange(flocks.DistinctBy(static flock => flock.Shape).OrderBy(static flock => flock.Shape).Skip(1)
                .Select(static flock => $"    {flock}"));

            void Follow(Enemy enemy)
            {
                var at = enemy.Transform.Position;
                // An enemy object can come back in a later flock. If it was seen within the last
                // 0.1 s it stays in its flock, otherwise it goes to the newest.
                var flock = flocks.Find(flock => flock.Flights.TryGetValue(enemy, out var known) && known.Until > Time.Now - 0.1) ?? flocks[^1];
                if (!flock.Flights.TryGetValue(enemy, out var flight))
                    flight = (at, at, Time.Now, Time.Now);
                flock.Flights[enemy] = flight with { To = at, Until = Time.Now };
            }
        }

        // Where it is each half second, and what comes of it.
        string Fire(string kind)
        {
            // Other shots go first, so that those found at the end come from this one.
            foreach (var other in Scenes.FindAll<EBull>())
                PoolUtils.Despawn(other.Transform, true);
            var shot = PoolUtils.Spawn<EBull>(kind, muzzle);
            List<string> places = [];
            for (var frame = 1; shot.Host.Active && frame < 600; frame++)
            {
                game.Step();
                if (frame % 30 == 0 && shot.Host.Active)
                    places.Add($"{shot.Transform.Position.X:0.#} {shot.Transform.Position.Y:0.#}");
            }
            // What is active close to where the shot ended counts as its parts. A shot that is
            // still flying after 599 steps counts itself.
            var parts = Scenes.FindAll<EBull>().FindAll(part => part.Host.Active && Vector2.Distance(part.Transform.Position, shot.Transform.Position) < 0.5f);
            var turns = string.Join(' ', parts.Select(static part => $"{part.Transform.Rotation:0}"));
            return string.Join(" · ", places) + (parts.Count == 0 ? "" : $" · {parts.Count} parts, turned {turns}");
        }

        // What one leaves who is shot after some seconds.
        string Visit(int tier)
        {
            // Each visit gets a seed of its own: with 11 lines told, the first one has 11 * 8 + 1
            // = 89. Another line in the list changes the gifts after it.
            Rand.Seed(found.Count * Gifts + ++visits);
            RaduvizoZEnemySpawner.instance.SpawnLucky(tier);
            RaduvizoZEnemyLucky lucky = null;
            Assert.True(game.RunUntil(() => (lucky = Scenes.Find<RaduvizoZEnemyLucky>()) != null, 3));
            game.Run(2);
            var health = lucky.enemy.maxHp;
            lucky.enemy.TakeDame(1_000_000_000);
            ItemRaduvizoZLucky gift = null;
            Assert.True(game.RunUntil(() => (gift = Scenes.Find<ItemRaduvizoZLucky>()) != null, 3));
            var left = $"{gift.uniLucky} {gift.itemTier} from {health:0}";
            // Removed so that the next visit does not find this gift instead of its own.
            PoolUtils.Despawn(gift.Transform, true);
            game.Run(0.5);
            return left;
        }
    }
}
