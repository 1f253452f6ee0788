/*
 * Flies each kind of enemy in a wave of its own and hands what FieldWatch saw to Kept.Check. One
 * test leaves a kind alone, then flies it once more after its first enemies went out troubled; the
 * other takes two enemies through shots, ice, jamming, slowing and death. Begin and End frame each
 * flight and share the field wave, so they must come in pairs. Between them the watch runs the
 * battle and sums up what happened.
 */
using System.Text.Json.Nodes;

namespace Torvane.Tests;

/// <summary>What each kind of enemy does from second to second, alone and troubled. See <see cref="Kept"/>.</summary>
public sealed class KindCourseTests : IDisposable
{
    const string Folder = "Enemies";
    const double Alone = 14;
    /// <summary>
    /// A trouble that lasts is laid on for both together, 8.5 s: the first 1.5 s go untold, the
    /// next 7 s are told.
    /// </summary>
    const float Held = 7, Settles = 1.5f;         // seconds; what has begun before comes to its end

    readonly ShipGame battle = new();
    readonly FieldWatch watch;

    SpawnEnemy wave;

    public KindCourseTests() => watch = new(battle);

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// The kinds of all chapters first, then those in Kinds.json; only the names are used. A
    /// chapter without kinds adds nothing.
    /// </summary>
    static IEnumerable<string> Kinds => Chapter.All.SelectMany(static chapter => chapter.Find("kinds") ?? [])
        .Concat(JsonNode.Parse(Content.Text("levels/Kinds.json")).AsObject()).Select(static kind => kind.Key);

    [Fact]
    public void Each_kind_flies_its_way_and_sends_out_what_it_did()
    {
        List<string> found = [];
        foreach (var kind in Kinds)
        {
            Begin(kind);
            watch.Run(Alone);
            found.Add($"{kind}: {watch.Tell()}");
            var first = watch.Sum();
            // They go out of their first life jammed, slowed, stunned and frozen. Whatever of that
            // clings to an enemy that is used again makes the second flight differ from the first.
            foreach (var enemy in GameManager.aliveEnemies.ToArray())
            {
                enemy.GotHitByEMP(Held);
                enemy.ApplySlowed(Held, 0.3f);
                enemy.ApplyStun(Held);
                enemy.eFly?.BeFrozen(Held);
            }
            End();
            Begin(kind);
            watch.Run(Alone);
            // The second life is told only if its sum differs, so a kind that comes back clean
            // keeps a short line.
            if (watch.Sum() is var second && second != first)
                found[^1] += $" · in its second life: {second}";
            End();
        }
        Kept.Check(Folder, "alone", found);
    }

    /// <summary>Shot at, held, slowed, and without its partner; and what it leaves.</summary>
    [Fact]
    public void Each_kind_bears_its_troubles_as_before()
    {
        List<string> found = [];
        foreach (var kind in Kinds)
        {
            Begin(kind);
            watch.Run(3);
            // Only children of the wave are taken, which leaves out company that a kind brings
            // along. The same two are followed to the end, dead or alive.
            Enemy[] two = [.. GameManager.aliveEnemies.Where(enemy => enemy.Transform.Parent == wave.Transform).Take(2)];
            List<string> course = [];
            // A fifth of full health for each, whatever the kind has: where a shot takes its full
            // damage, 80% is left.
            Go("shot", 3, static enemy => PoolUtils.Spawn<BulletController>("BullPlayer", enemy.centerPos).dmg = enemy.maxHp / 5);
            // The mean of both shares: one at 80% and one at 60% give "70% whole".
            course[^1] += $", {100 * two.Sum(static enemy => enemy.hp / enemy.maxHp) / two.Length:0}% whole";
            Go("in ice", Settles, static enemy => enemy.eFly.BeFrozen(Held + Settles));
            // The count is taken after the settling, so it tells how many the ice really holds.
            Go($"{two.Count(static enemy => enemy.checkFrozen)} in ice", Held);
            Go("free", 4);
            Go("jammed", Settles, static enemy => enemy.GotHitByEMP(Held + Settles));
            Go("jammed", Held);
            Go("free", 4);
            Go("slowed", 4, static enemy => enemy.ApplySlowed(4, 0.3f));
            foreach (var enemy in two)
            {
                // Set before the kill, while the enemy still has its place.
                watch.Stand = enemy == two[^1] ? enemy.VisualTransform.Position : null; // in what the last one leaves
                // Go offers the deed to both, so it must pick out the one whose turn it is.
                Go(enemy == two[0] ? "one gone" : "both gone", 4, fallen =>
                {
                    if (fallen == enemy)
                        fallen.Kill();
                });
                course[^1] += $", {SpawnEnemy.count} left";
            }
            watch.Stand = null;
            found.Add($"{kind}: {string.Join(" · ", course)}");
            End();

            // The watch begins before the trouble is laid on, so what the trouble sets off at once
            // is counted. The fallen are passed over. A stretch of exactly Settles is run but not
            // written down.
            void Go(string name, double seconds, Action<Enemy> trouble = null)
            {
                watch.Begin();
                foreach (var enemy in two)
                    if (enemy is { hp: > 0, Host.Active: true })
                        trouble?.Invoke(enemy);
                watch.Run(seconds);
                if (seconds != Settles)
                    course.Add($"{name}: {watch.Sum()}");
            }
        }
        Kept.Check(Folder, "troubled", found);
    }

    /// <summary>
    /// The form has two places, so two enemies of the kind come.
    /// </summary>
    void Begin(string kind)
    {
        watch.BeginAnew();
        wave = Waves.Make(battle.Game, Waves.Write($$"""{ "who": "{{kind}}", "form": ["x     x"], "at": [0.2, 3.2], "path": "drop" }""")).Start();
    }

    void End()
    {
        wave.On = false; // some have company that it would wait for
        watch.Clear();
        wave.Host?.Destroy();
    }
}
