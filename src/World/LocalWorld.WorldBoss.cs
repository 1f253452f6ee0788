using System.Text.Json;

namespace Torvane;

// The boss that all players wear down: a new one each week, which the world has brought to its knees by the fifth day.
static partial class LocalWorld
{
    const long BossHealth = 30_000_000;
    const int BestDamage = 400_000, BossWeek = 7, BossDays = 6;

    /// <summary>So many fight for each who is on the board: more in all than the game ever shows at the boss at once.</summary>
    const int Crowd = 20;

    /// <summary>What the others leave: the last blow is for whoever comes.</summary>
    internal const long LastStand = 8_000;

    sealed class BossFight : IOfRound
    {
        public int id;

        int IOfRound.Round { get => id; set => id = value; }

        public long damage, lastDamage; // in the last stand, which others leave to the player

        public bool IsWon => lastDamage >= LastStand;
    }

    [Answers(ZelRequestType.READ_WORLD_BOSS_CONFIG)]
    static ReadWorldBossConfigResponse ReadBoss(ReadWorldBossConfigRequest request) => new() { boss = Boss() };

    [Answers(ZelRequestType.JOIN_WORLD_BOSS)]
    static JoinWorldBossResponse JoinBoss(JoinWorldBossRequest request) => new() { boss = Boss() };

    [Answers(ZelRequestType.DAMAGE_WORLD_BOSS)]
    static DamageWorldBossResponse HurtBoss(DamageWorldBossRequest request)
    {
        var (boss, fight) = (Boss(), Keep<BossFight>());
        if (request.user is { damage: > 0 } mine && mine.bossId == boss.id && !boss.dead && Now >= TimeOf(boss.beginTime))
        {
            fight.damage += mine.damage;
            fight.lastDamage += Math.Max(0, mine.damage - Math.Max(0, boss.currHp - LastStand));
            boss = Boss();
        }
        var rows = BossBoard(request.user?.id, request.user?.name, request.user?.avaOff ?? 0, request.size, out var place);
        return new() { boss = boss, records = rows, rank = place == 0 ? null : Place(place) };
    }

    [Answers(ZelRequestType.READ_TOP_WORLD_BOSS)]
    static ReadTopWorldBossResponse ReadBossBoard(ReadTopWorldBossRequest request)
    {
        var rows = BossBoard(request.id, Game.Player.Name, Game.Player.Avatar, request.size, out var place);
        return new() { records = rows, rank = Place(place) };
    }

    /// <summary>On its last day the next one is announced.</summary>
    static Round BossRound()
    {
        var week = RoundOf(BossWeek);
        return (week.Contains(Now) && Now < week.Begin.AddDays(BossDays) ? week : RoundOf(BossWeek, at: week.End)).Open(BossDays);
    }

    static WorldBossConfig Boss()
    {
        var round = BossRound();
        var fight = Keep<BossFight>(round.Number);
        var done = FoughtOf(round, fight);
        var left = BossHealth - DamageOfOthers(round, done) - fight.damage;
        if (left <= LastStand)
            left = LastStand - fight.lastDamage;
        if (fight.IsWon)
            left = 0;
        return new()
        {
            id = round.Number, beginTime = Stamp(round.Begin), endTime = Stamp(round.End), bossType = round.Number % 2,
            startHp = BossHealth, currHp = left, dead = left <= 0, luckyUser = LuckyPilot(round, fight),
            userCount = Crowd * People.All.Count(person => DamageOf(person, round, done) > 0) + (fight.damage > 0 ? 1 : 0),
        };
    }

    static int DamageOf(Person person, Round round, double done) => person.Points($"worldboss {round.Number}", done, BestDamage);

    static long DamageOfOthers(Round round, double done) => People.All.Sum(person => (long)DamageOf(person, round, done));

    /// <summary>How much of the round the others fight: until only the last stand is left.</summary>
    static double FoughtOf(Round round, BossFight fight) =>
        Until(round.Progress(Now), done => DamageOfOthers(round, done) + fight.damage - fight.lastDamage >= BossHealth - LastStand);

    /// <summary>What has passed of a round, or when something has come true in it that stays so.</summary>
    static double Until(double passed, Func<double, bool> isOver)
    {
        if (!isOver(passed))
            return passed;
        var from = 0d;
        while (passed - from > 1e-5)
            if ((from + passed) / 2 is var middle && isOver(middle))
                passed = middle;
            else
                from = middle;
        return passed;
    }

    /// <summary>Who is too far down to be seen comes last.</summary>
    static List<WorldBossUser> BossBoard(string id, string name, int avatar, int size, out int place)
    {
        var round = BossRound();
        var fight = Keep<BossFight>(round.Number);
        var done = FoughtOf(round, fight);
        var others = People.All.Select(person => new WorldBossUser(person.Id, person.Name, round.Number, 0, DamageOf(person, round, done), person.Avatar))
            .Where(static row => row.totalDamage > 0);
        var mine = fight.damage > 0 ? new WorldBossUser(id, name, round.Number, 0, fight.damage, avatar) : null;
        var rows = People.Board(others, mine, static row => row.totalDamage, size, out place);
        if (place > rows.Count)
            rows.Add(mine);
        return rows;
    }

    /// <summary>One of those who have fought by the end of the day, another one each day.</summary>
    static string LuckyPilot(Round round, BossFight fight)
    {
        const float OfThePlayer = 0.1f;
        if (!round.Contains(Now))
            return "";
        var (day, evening) = ($"lucky {TimeOfPlayer:yyyyMMdd}", round.Progress(RoundOf(days: 1).End));
        var lucky = People.All.Where(person => DamageOf(person, round, evening) > 0).MaxBy(person => person.Luck(day));
        var isPlayer = fight.damage > 0 && lucky.Luck(day + " player") < OfThePlayer;
        return JsonSerializer.Serialize(isPlayer ? new UserLucky { id = Game.Player.Id, name = Game.Player.Name } : new() { id = lucky.Id, name = lucky.Name },
            form);
    }
}
