/*
 * Gives small waves one special instruction each and hands what their enemies then do to
 * Kept.Check. An instruction is either a piece of the wave's JSON or an action on the enemies once
 * they are there. Tell flies each on both difficulties and writes the second only where it
 * differs. Fly fills the piece up to a whole wave, watches it for three rounds that each end with
 * a shot, and clears the field for the next.
 */
using System.Text.Json.Nodes;

namespace Torvane.Tests;

/// <summary>What two enemies do of whom a wave asks something special, on the easiest difficulty and, where that is another thing, on the hardest. See <see cref="Kept"/>.</summary>
public sealed class ManoeuvreTests : IDisposable
{
    const string Folder = "Enemies";
    const double Watched = 12;
    /// <summary>
    /// Twelve seconds in three rounds: a shot every 4 s.
    /// </summary>
    const int Shots = 3;

    /// <summary>
    /// Named because Fly compares with it: this is the only piece that gets a second group beside
    /// the first.
    /// </summary>
    const string Neighbours = "'isSwapped': true";

    /// <summary>
    /// Pieces of a JSON object, with single quotes for readability. Fly turns every one of them
    /// into a double quote, so no value may contain an apostrophe. What a piece doesn't say is
    /// filled in there.
    /// </summary>
    static readonly string[] words =
    [
        "'path': 'swoop'", "'path': '-swoop'", "'path': 'dip'", "'path': 'loop'", "'path': 'drop', 'speed': 3", "'path': 'drop', 'gap': 2, 'order': 'back'",
        "'path': 'drop', 'again': [1, 3]", "'path': 'drop', 'twin': true", "'path': 'drop', 'count': 2, 'gap': 1",
        "'isFire': true", "'isFire': true, 'isLoop': false", "'isFire': true, 'timeLoop': 1, 'speedBullet': 6", "'isFire': true, 'fire': 'together'", "'isFire': true, 'fire': 'row'",
        "'isFire': true, 'isFireBomb': true", "'isShield': true, 'timeDelayShield': 2", "'isShield': true, 'timeDelayShield': 2, 'delayDisableShield': 3", "'protectedEne': true, 'speed': 1",
        "'isNewApear': 1", "'isNewApear': 2", "'hitToFly': true", "'jumpToChar': true, 'delayJump': 2", "'flyEndless': 3", "'moveToChar': true", "'isSquidMove': true",
        "'isMoveRound': true", "'isMoveRound': true, 'isLoopMoveAroud': false", Neighbours, "'form': ['x x x'], 'isSwappedEnemy': true",
        "'next': ['x   x'], 'durationTransit': 1", "'next': ['x   x'], 'restV2': 1", "'next': ['x   x'], 'restV2': 1, 'jumpToChar': true, 'delayJump': 1",
        "'isTeleEnemy': true, 'timeBetwenMove': 1", "'elemTrailType': 1", "'elemTrailType': 3", "'typeEnemy': 12",
        "'bigEnemy': 1",
    ];

    /// <summary>What the battle chooses for some of them.</summary>
    static readonly (string Name, Action<Enemy> Choose)[] chosen =
    [
        ("dives", static enemy => (enemy.isFast, enemy.rateTargetPlayer) = (true, 0)),
        ("dives at the ship", static enemy => (enemy.isFast, enemy.rateTargetPlayer) = (true, 100)),
        ("appears beside the ship", static enemy => enemy.isTeleAttack = true),
        ("flies about", static enemy =>
        {
            // The limits sit on the one shared design, so they are set before it is asked to let
            // this enemy fly.
            var design = EnemyAttackDesign.instance;
            (design.maxEnemyFly, design.maxFlyAttack, design.goGroup, design.typeFlyPath) = (9, 100, 0, -1);
            design.CheckActiveFly(enemy.Transform, false, enemy);
        }),
        ("flies about in a group", static enemy =>
        {
            var design = EnemyAttackDesign.instance;
            (design.maxEnemyFly, design.maxFlyAttack, design.goGroup, design.typeFlyPath) = (9, 100, 1, 0);
            // The places of the group are set before an enemy is sent to fly in it.
            design.SetPosGroup(false);
            design.CheckActiveFly(enemy.Transform, false, enemy);
        }),
    ];

    readonly ShipGame battle = new();
    readonly FieldWatch watch;

    public ManoeuvreTests() => watch = new(battle);

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Who_is_told_something_does_it_as_before()
    {
        List<string> found = [];
        foreach (var said in words)
            Tell(said, said, null);
        foreach (var (name, choose) in chosen)
            Tell(name, "", choose);
        Kept.Check(Folder, "manoeuvres", found);

        void Tell(string name, string said, Action<Enemy> choose)
        {
            // Set before Fly, since the wave is made in there under the difficulty of that moment.
            GameManager.difficultLevelCampaign = 0;
            var usual = Fly(said, choose);
            GameManager.difficultLevelCampaign = CampaignDifficulty.Crazy;
            var crazy = Fly(said, choose);
            found.Add($"{name}: {usual}");
            if (crazy != usual)
                found.Add($"    on Crazy: {crazy}");
        }
    }

    string Fly(string said, Action<Enemy> choose)
    {
        watch.BeginAnew();
        // The design outlives the wave, so its count is set back for each flight.
        EnemyAttackDesign.instance.countEnemy = 0;
        // "'path': 'dip'" becomes { "path": "dip" }. An empty text, as the chosen ones have,
        // becomes an empty object.
        var group = JsonNode.Parse($$"""{ {{said.Replace('\'', '"')}} }""").AsObject();
        // Fills only what the piece left open: one with its own form or path keeps it, and the
        // rest is a pair of darts that drop in.
        group["who"] ??= "dart";
        group["form"] ??= new JsonArray("x     x");
        group["at"] ??= new JsonArray(0.2, 3.2);
        group["path"] ??= "drop";
        // A second group is simply joined on with a comma, as part of the same wave.
        var beside = said == Neighbours ? ", { \"who\": \"dart\", \"at\": [0.2, 4], \"path\": \"drop\" }" : "";
        var wave = Waves.Make(battle.Game, Waves.Write(group.ToJsonString() + beside)).Start();
        List<string> health = [];
        for (var time = 0; time < Shots; time++)
        {
            // The enemies must be there before anything can be chosen for them, so the first round
            // begins with 0.2 s of flight.
            if (time == 0)
            {
                watch.Run(0.2);
                foreach (var enemy in Mine())
                    choose?.Invoke(enemy);
            }
            // Sent in each flight at the start of the second round, whether or not its enemies
            // have anything to swap.
            if (time == 1)
                EventManager.TriggerEvent("SwappedEnemy");
            // The first round has had its 0.2 s and runs for 3.8 s more, so the rounds stay
            // equally long.
            watch.Run(Watched / Shots - (time == 0 ? 0.2 : 0));
            // A tenth of full health each time: where each shot takes its full damage, the rounds
            // read 90%, 80%, 70%. A lower loss shows a shield or a miss.
            foreach (var enemy in Mine())
                PoolUtils.Spawn<BulletController>("BullPlayer", enemy.centerPos).dmg = enemy.maxHp / 10;
            watch.Run(0.1);
            health.Add(string.Join(' ', Mine().Select(static enemy => $"{100 * enemy.hp / enemy.maxHp:0}%")));
        }
        // Told before the field is cleared, as clearing would change what there is to tell.
        var told = $"{watch.Tell()} · {string.Join(", ", health)}";
        wave.On = false;
        watch.Clear();
        wave.Host?.Destroy();
        return told;

        // Asked anew each time, so those who have gone drop out and the list of health gets
        // shorter.
        Enemy[] Mine() => [.. GameManager.aliveEnemies.Where(enemy => enemy.Transform.Parent == wave.Transform)];
    }
}
