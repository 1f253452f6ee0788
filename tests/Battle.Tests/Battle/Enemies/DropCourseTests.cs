/*
 * Kills the same series of victims in the last battle of each mode, counts the pickups that
 * appear, and gives one line per mode to Kept.Check. The table victims says what is killed, how
 * often and how; Leave does the killing and counting, and NameOf turns a pickup into a word. The
 * result must be the same on each run, so Leave seeds the random numbers and sorts the kinds it
 * found.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>What kills leave behind in each kind of battle: a hundred plain enemies in a row, some who carry something, rocks and hens. See <see cref="Kept"/>.</summary>
public class DropCourseTests
{
    /// <summary>
    /// Between is the time from one kill to the next: 2 frames until the pickups are gathered and
    /// 13 after that.
    /// </summary>
    const int Kills = 100, Rocks = 40, Birds = 5, Between = 15; // frames

    static readonly Vector2 at = new(0, 3);

    /// <summary>
    /// The groups run in this order within one game. The last two set the ship's weapon level and
    /// leave it so, which any group placed after them would meet.
    /// </summary>
    static readonly (string Name, int Count, Action Kill)[] victims =
    [
        ("plain ones", Kills, static () => Enemy(4, 0, DropBonusEnemy.normal, 0)),
        ("rich ones", Kills / 4, static () => Enemy(100, 0, DropBonusEnemy.normal, 0)),
        ("bombers", Kills / 10, static () => Enemy(4, 1, DropBonusEnemy.normal, 11)),
        ("old ones", Kills / 10, static () => Enemy(4, 0, DropBonusEnemy.normal, 0, isOld: true)),
        ("who carry power", 2, static () => Enemy(0, 0, DropBonusEnemy.bullet, 0)),
        ("who carry super power", 2, static () => Enemy(0, 0, DropBonusEnemy.super, 0)),
        ("rocks", Rocks, static () =>
        {
            var rock = PoolUtils.Spawn<Stone>("Rock", at);
            rock.SetInfo(1, 10, 0, true, 50, 10, false, false);
            rock.TakeDame(1000);
        }),
        ("hens", Birds, static () => Content.Load("Enemies/Hen").Make(at).Get<Stone>().TakeDame(1000)),
        ("poor ones for a weak ship", Kills / 4, static () => Fall(weapon: 0)),
        ("poor ones for a strong ship", Kills / 2, static () => Fall(weapon: 3)),
    ];

    [Fact]
    public void Kills_leave_as_much_as_before()
    {
        List<string> found = [];
        foreach (var (mode, battles) in FieldTests.battles)
        {
            // A new game for each mode, so that nothing carries over from the one before.
            using var game = new TestGame();
            FieldTests.Prepare();
            FieldTests.Enter(game, battles[^1]);
            PlayerController.Instance.shootBanned = true;
            found.Add($"{mode}: {string.Join(" · ", victims.Select(victim => $"{victim.Count} {victim.Name} {Leave(game, victim.Count, victim.Kill)}"))}");
        }
        Kept.Check("Enemies", "drops", found);
    }

    static string Leave(TestGame game, int count, Action kill)
    {
        // Seeded for each group, so a change in the number of kills of one group does not shift
        // the random draws of the next.
        Rand.Seed(5);
        GameManager.Instance.stateDropStone = 1; // one is due
        // Ordinal order keeps the text independent of which kind fell first and of the machine's
        // language.
        SortedDictionary<string, int> left = new(StringComparer.Ordinal);
        // Pickups that already lie about are known from the start and so are not credited to the
        // kills.
        HashSet<Collider> known = [.. Pickups()];
        for (var i = 0; i < count; i++)
        {
            kill();
            game.Step(2);
            foreach (var pickup in Pickups())
            {
                // Add is true just the first time a collider is met, so one that is found again is
                // not counted twice.
                if (known.Add(pickup))
                    left[NameOf(pickup)] = left.GetValueOrDefault(NameOf(pickup)) + 1;
                // Taken away before the ship can collect it and change its own state.
                pickup.Host.Destroy();
            }
            FieldTests.TakeCards();
            game.Step(Between - 2);
        }
        return left.Count == 0 ? "nothing" : string.Join(", ", left.Select(static kind => $"{kind.Value} {kind.Key}"));
    }

    static List<Collider> Pickups() => Scenes.FindAll<Collider>().FindAll(static one => one.Host.Layer == Layers.Pickup);

    /// <summary>
    /// Bonuses are named by their type: the two fixed items first, then ships, and any other number
    /// as it is, such as "kind 7". Pickups without a bonus controller go by the name of their
    /// object.
    /// </summary>
    static string NameOf(Collider pickup) => pickup.Get<BonusController>() is { } bonus
        ? bonus.type switch
        {
            BonusController.BULLET_ITEM_INDEX => "power",
            BonusController.SUPER_ITEM_INDEX => "super power",
            var kind when BonusController.IsShip(kind) => "ship",
            var kind => $"kind {kind}",
        }
        : pickup.Host.Name.Replace("(Clone)", "");

    /// <summary>
    /// Both uses kill the same enemy, which carries nothing and has a percent of 0, so the weapon
    /// level is what sets the two groups apart.
    /// </summary>
    static void Fall(int weapon)
    {
        PlayerController.Instance.levelBull = weapon;
        Enemy(0, 0, DropBonusEnemy.normal, 0);
    }

    static void Enemy(int percent, int dropType, DropBonusEnemy carries, int typeEnemy, bool isOld = false)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", at);
        enemy.SetInfo(10, percent, dropType, 10, 0, 4, false, false, false, 0, false, 1, false, typeEnemy, 0, carries, false, 100, 0, false, 0, 0);
        (enemy.isNotInWave, enemy.enemyOld) = (true, isOld);
        // Started after its flags are set, so they already hold when it starts and is killed.
        enemy.StartNew(0, 0);
        enemy.Kill();
        enemy.isNotInWave = false; // a wave may take it from the pool
    }
}
