/*
 * Plays chosen battles in the test game and sets down, line by line, what came, what it could do
 * and what it left, for Kept to compare with the file of that mode. The battles table says which
 * scene, level and choice make a battle; Enter starts one, Reach skips ahead to a wanted wave, and
 * Watch observes it and sums it up in one line. Prepare must run once per game before the first
 * Enter. State is shared through the game's own singletons, so a battle's choice is made after
 * Sortie is renewed and before its scene loads.
 */
using System.Globalization;
using Torvane.Tests;

namespace Torvane;

/// <summary>
/// Who comes in the first, a middle and the last wave of a battle, what they can do and leave behind, what else is dangerous there, and what the screen says.
/// A file in Fields holds the battles of a mode in turn, from its first stages to its last and at each difficulty. See <see cref="Kept"/>.
/// </summary>
public class FieldTests
{
    const string Folder = "Fields";
    /// <summary>
    /// Told is handed to PageText when the screen is read. Most caps the index of the last wave
    /// looked at, so a mode with far more waves is watched at index 40 at the latest.
    /// </summary>
    const int PlayerLevel = 61, Told = 20, Most = 40;

    /// <summary>
    /// Keyed by mode, in the order in which the battles are flown. Choose is kept as a delegate
    /// because what it writes to must be set just before the scene loads, not when this table is
    /// built.
    /// </summary>
    internal static readonly Dictionary<string, (string Scene, int Level, Action Choose)[]> battles = new()
    {
        ["campaign"] = [.. Levels("Level", 2, 40, 200), .. Of(static hard => Battle("Level", 40, () => Sortie.Now.difficulty = hard), 1, 2)],
        ["tide"] = [.. Levels("LevelEvent", 1, 5, 12, 20)],
        ["endless"] = [.. Of(static stage => Battle("EndLess", PlayerLevel, () => BeginStage(stage)), 1, 2, 3, 5, 7)],
        ["tournament"] = [.. Levels("GameTournament", PlayerLevel)],
        ["heroes"] =
        [
            .. Enumerable.Range(1, HeroWorld.Count).Select(static world =>
                Battle($"{HeroWorld.Of(world).Mode}", world * HeroWorld.Levels / HeroWorld.Count, () => ItemManager.planetHero = world)),
        ],
        ["inferno"] = [.. Levels("LevelHell", 1, 4, 5)],
        ["bosses"] = [.. Bosses(4, 1), .. Bosses(60, 1, 2, 3), .. Bosses(200, 3)],
        ["boss rush"] = [.. Of(static level => Battle("BossRush", PlayerLevel, () => NewbieEventManager.bossRushLevel = level), 1, 4, 30, 60)],
        ["mini-bosses"] = [.. Of(static stage => Battle("MiniBossMode", PlayerLevel, () => ItemManager.stageMiniSelect = stage), 1, 3, 10, 20)],
        ["hunts"] = [.. Hunts(TypeChallenge.Crystal, 0, 1, 2), .. Hunts(TypeChallenge.Gold, 0), .. Hunts(TypeChallenge.Ticket, 1)],
        ["missions"] =
        [
            .. Of(static ship => Mission(BattleMode.Of<MissionMode>(), ship, 0), 1, 10), Mission(BattleMode.Of<SkinMissionMode>(), 5, 0),
            .. Of(static hard => Mission(BattleMode.Of<DroneMissionMode>(), 4, hard), 0, 1, 2),
        ],
        ["run"] = [.. Of(static chapter => Battle("RaduvizoZ", chapter, () => RaduvizoZManager.Instance.Prepare(chapter - 1)), 1, 5, 8)],
    };

    public static TheoryData<string> Modes => [.. battles.Keys];

    /// <summary>
    /// Null in scenes without a wave manager, so callers test for null before they ask for waves.
    /// </summary>
    static LevelManager Waves => LevelManager.instanceExists ? LevelManager.Instance : null;

    static BattleMode Mode => GameManager.Instance.Mode;

    /// <summary>Once for all battles of a game.</summary>
    internal static void Prepare()
    {
        DecodeData.Set(GAMESTATE.LEVEL, PlayerLevel);
        Videos.UseUp();
        RaduvizoZManager.CheckingCurrentSeason();
    }

    /// <summary>
    /// Leaves the battle in play, with a player who can't die and a ship that doesn't wear down, so
    /// that watching isn't cut short.
    /// </summary>
    internal static void Enter(TestGame game, (string Scene, int Level, Action Choose) battle)
    {
        // The same seed before every battle keeps chance alike between runs, whichever battles
        // went before.
        Rand.Seed(1);
        Sortie.Renew(battle.Level);
        // Has to follow Renew, since several choices write into Sortie.Now, and to precede Load,
        // since the scene starts from them.
        battle.Choose();
        game.Load(battle.Scene);
        Assert.True(game.RunUntil(static () => GameManager.Instance is { countMove: >= ShipFlight.InPlay }, 30));
        (Player.Instance.canDie, ShipStatsManager.Instance.isUndying) = (false, true);
    }

    [Theory, MemberData(nameof(Modes))]
    public void Who_comes_is_as_many_and_as_strong_as_before(string mode)
    {
        List<string> found = [];
        using var game = new TestGame();
        Prepare();
        foreach (var battle in battles[mode])
        {
            Enter(game, battle);
            game.Run(0.5);
            // What the screen says at the start goes into the heading; Watch then reports just
            // what is new against it.
            var head = Said();
            found.Add(string.Join(" · ", head));
            // Zero when there is no wave manager or the mode names no last wave; the battle is
            // then watched once, without a wave number. A last index of 40 gives waves 0, 20 and
            // 40, written as 1, 21 and 41; a last index of 1 gives 0, 0 and 1, and Distinct drops
            // the double.
            var last = Waves == null ? 0 : Math.Min(Mode.LastWave(Waves), Most);
            if (last < 1)
                found.Add("    " + Watch(game, head));
            else
                foreach (var wave in new[] { 0, last / 2, last }.Distinct())
                {
                    Reach(game, wave);
                    found.Add($"    {wave + 1}: {Watch(game, head)}");
                }
        }
        Kept.Check(Folder, mode, found);
    }

    /// <summary>No run of the last one goes on.</summary>
    static void BeginStage(int stage)
    {
        WKEncryptedData.SetInt("mileStoneWave", stage);
        WKEncryptedData.SetInt("SaveLife", 0);
    }

    static IEnumerable<T> Of<T>(Func<int, T> battle, params int[] numbers) => numbers.Select(battle);

    static (string, int, Action) Battle(string scene, int level, Action choose) => (scene, level, choose);

    /// <summary>
    /// Nothing is left to choose here, as the level reaches the game through Sortie.Renew in Enter.
    /// </summary>
    static IEnumerable<(string, int, Action)> Levels(string scene, params int[] levels) => Of(level => Battle(scene, level, static () => { }), levels);

    static IEnumerable<(string, int, Action)> Bosses(int level, params int[] strengths) =>
        Of(strength => Battle("BossCampaign", level, () => Sortie.Now.bossDifficulty = strength), strengths);

    static IEnumerable<(string, int, Action)> Hunts(TypeChallenge kind, params int[] difficulties) =>
        Of(hard => Battle("LevelDailyChalenge", PlayerLevel, () => (ItemManager.typeChallenge, ItemManager.DificultMode) = (kind, hard)), difficulties);

    /// <summary>
    /// The level isn't picked by hand but follows from the mission's number and from whether it is
    /// one for drones.
    /// </summary>
    static (string, int, Action) Mission(BattleMode mode, int number, int hard) => Battle("Level", Missions.LevelOf(number, mode is DroneMissionMode),
        () => (Sortie.Now.mode, Sortie.Now.mission, Sortie.Now.missionDifficulty) = (mode, number, hard));

    /// <summary>Those between are passed over.</summary>
    static void Reach(TestGame game, int wave) => Assert.True(game.RunUntil(() =>
    {
        // Done on each poll, because an open choice of cards would hold up the waves until the
        // time limit.
        TakeCards();
        if (Waves is not { nextWaveSpawed: true } || Waves.assignedWaveObj == null)
            return false;
        if (Waves.waveIndex == wave)
            return true;
        if (Mode.Known > wave)
            Waves.LoadAhead(wave);
        // One less than wanted, because clearing the present wave moves the index on by one: for
        // wave 20 it is set to 19, and a later poll finds 20.
        Waves.waveIndex = wave - 1;
        // Goes through a copy, as leaving may change the list of the living.
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            enemy.LeaveWave();
        Waves.assignedWaveObj.Destroy();
        return false;
    }, 60), $"wave {wave + 1} of {Mode.Kind}");

    /// <summary>A run waits for that.</summary>
    internal static void TakeCards()
    {
        if (UIRaduvizoZGameplay.instance is { IsShowingCards: true } run)
            run.OnChooseCard(run.Cards[0].Skill);
        Scenes.Find<RaduvizoZSkillBox>()?.TakeDamage(1, null);
    }

    /// <summary>For as long as a wave needs to be there; then all fall.</summary>
    static string Watch(TestGame game, string[] head)
    {
        // 8 seconds at 60 frames make 480 steps.
        const int Seconds = 8;
        Dictionary<Enemy, (string Kind, float Health, string[] Does)> came = [];
        Dictionary<string, int> dangers = [], left = [];
        HashSet<string> said = [];
        var (rocks, shots) = (0, 0);
        for (var frame = 0; frame < Seconds * 60; frame++)
        {
            game.Step();
            TakeCards();
            // An enemy is noted when first seen and again if its full health has since grown, so
            // the higher figure counts. Those that fall during the watch stay in the tally.
            foreach (var enemy in GameManager.aliveEnemies)
                if (!came.TryGetValue(enemy, out var known) || known.Health < enemy.maxHp)
                    came[enemy] = (NameOf(enemy.Host) + (enemy.boss || enemy.typeEnemy == 0 ? "" : $" {enemy.typeEnemy}"), enemy.maxHp, [.. Does(enemy)]);
            rocks = Math.Max(rocks, GameManager.aliveStones.Count);
            // Searching the whole scene is left to every twentieth frame, 24 times in a watch; a
            // peak between two looks goes unseen.
            if (frame % 20 == 0)
            {
                shots = Math.Max(shots, Scenes.FindAll<EBull>().Count);
                Note(dangers, Layers.EnemyBullet);
            }
            if (frame is 60 or 240)
                said.UnionWith(Said().Except(head));
        }
        // Enemies still outside the screen are spared, so what they carry isn't counted among what
        // is left.
        foreach (var enemy in GameManager.aliveEnemies.Where(static enemy => enemy.isInsideScreen).ToArray())
            if (enemy.hp > 0) // some fall with others
                enemy.TakeDame(1_000_000);
        // Gives the fallen ten steps to drop their things before the pickups are counted.
        game.Step(10);
        Note(left, Layers.Pickup);
        return string.Join(" · ",
        [
            .. said,
            .. came.Values.GroupBy(static enemy => enemy.Kind)
                .Select(static kind => $"{kind.Count()} {kind.Key} of {Round(kind.Average(static enemy => enemy.Health))}"),
            .. came.Values.SelectMany(static enemy => enemy.Does).GroupBy(static deed => deed).OrderBy(static deed => deed.Key, StringComparer.Ordinal)
                .Select(static deed => $"{deed.Count()} {deed.Key}"),
            $"{rocks} rocks", $"{shots} shots at once",
            .. List("beware", dangers), .. List("left", left),
        ]);
    }

    /// <summary>Without what counts on by itself, or comes by chance.</summary>
    static string[] Said() => [.. PageText.Now(Told).Split(" · ")
        .Where(static text => !text.Contains("[clock]") && !text.Contains("[orb]") && text is not (['+', ..] or "[skull]"))];

    /// <summary>
    /// Keeps the highest number seen at one time, not a sum: 3, 5 and 2 of a kind in three looks
    /// give 5.
    /// </summary>
    static void Note(Dictionary<string, int> things, int layer)
    {
        // Shapes with an EBull are left out, since Watch counts those as shots.
        var shapes = Scenes.FindAll<Collider>().Where(shape => shape.Host.Layer == layer && shape.Get<EBull>() == null);
        foreach (var kind in shapes.GroupBy(static shape => NameOf(shape.Host)))
            things[kind.Key] = Math.Max(things.GetValueOrDefault(kind.Key), kind.Count());
    }

    /// <summary>
    /// An empty tally gives no entry, so the line doesn't mention it. Names are sorted ordinally to
    /// keep the text the same from run to run.
    /// </summary>
    static string[] List(string what, Dictionary<string, int> things)
    {
        var list = things.OrderBy(static thing => thing.Key, StringComparer.Ordinal).Select(static thing => $"{thing.Value} {thing.Key}");
        return things.Count == 0 ? [] : [$"{what}: {string.Join(", ", list)}"];
    }

    /// <summary>
    /// Without the suffix, copies of one object and the object itself fall into one group.
    /// </summary>
    static string NameOf(SceneObject thing) => thing.Name.Replace("(Clone)", "");

    static string Round(float number) => number.ToString("0", CultureInfo.InvariantCulture);

    /// <summary>
    /// One enemy may yield several deeds, and Watch counts each deed by itself, so the numbers can
    /// add up to more than the enemies that came. They are read when the enemy is noted, not at the
    /// end.
    /// </summary>
    static IEnumerable<string> Does(Enemy enemy)
    {
        if (enemy.isFire)
            yield return "fire";
        if (enemy.isFireBomb)
            yield return "throw bombs";
        if (enemy.isFrozenAttack)
            yield return "silence";
        if (enemy.isShield)
            yield return "have shields";
        if (enemy.bigEnemy > 0)
            yield return "lead";
        if (enemy.dropBonusEnemy != DropBonusEnemy.normal)
            yield return $"carry {enemy.dropBonusEnemy}";
    }
}
