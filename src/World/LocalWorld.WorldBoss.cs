using System.Text.Json;

namespace Torvane;

// The boss that all players wear down: a new one each week, which the world has brought to its knees by the fifth day.
static partial class LocalWorld
{
    const long BossHealth = 30_000_000;
    const int BestDamage = 400_000, BossWeek = 7, BossDays = 6;

    /// <summary>What the others leave: the last blow is for whoever comes.</summary>
    internal const long LastStand = 8_000;

    sealed class BossFight : IOfRound
    {
        public int id;

        int IOfRound.Round { get => id; set => id = value; }

        public long damage, lastDamage; // in the last stand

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
            if (boss.currHp <= LastStand)
                fight.lastDamage += mine.damage;
            else if (mine.damage >= boss.currHp)
                fight.lastDamage = LastStand;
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
        var week = Round.At(Now, BossWeek);
        return (week.Contains(Now) && Now < week.Begin.AddDays(BossDays) ? week : Round.At(week.End, BossWeek)).Open(BossDays);
    }

    static WorldBossConfig Boss()
    {
        var round = BossRound();
        var fight = Keep<BossFight>(round.Number);
        var there = People.All.Where(person => DamageOf(person, round) > 0).ToArray();
        var left = BossHealth - there.Sum(person => (long)DamageOf(person, round)) - fight.damage;
        if (left <= LastStand)
            left = LastStand - fight.lastDamage;
        if (fight.IsWon)
            left = 0;
        return new()
        {
            id = round.Number, beginTime = Stamp(round.Begin), endTime = Stamp(round.End), bossType = round.Number % 2,
            startHp = BossHealth, currHp = left, dead = left <= 0, userCount = there.Length + (fight.damage > 0 ? 1 : 0), luckyUser = LuckyPilot(there, fight),
        };
    }

    static int DamageOf(Person person, Round round) => person.Points($"worldboss {round.Number}", round.Progress(Now), BestDamage);

    /// <summary>Who is too far down to be seen comes last.</summary>
    static List<WorldBossUser> BossBoard(string id, string name, int avatar, int size, out int place)
    {
        var round = BossRound();
        var fight = Keep<BossFight>(round.Number);
        var others = People.All.Select(person => new WorldBossUser(person.Id, person.Name, round.Number, 0, DamageOf(person, round), person.Avatar))
            .Where(static row => row.totalDamage > 0);
        var mine = fight.damage > 0 ? new WorldBossUser(id, name, round.Number, 0, fight.damage, avatar) : null;
        var rows = People.Board(others, mine, static row => row.totalDamage, size, out place);
        if (place > rows.Count)
            rows.Add(mine);
        return rows;
    }

    /// <summary>One of those who fight, another one each day.</summary>
    static string LuckyPilot(Person[] there, BossFight fight)
    {
        const float OfThePlayer = 0.1f;
        if (there.Length == 0)
            return "";
        var day = $"lucky {Now:yyyyMMdd}";
        var lucky = there.MaxBy(person => person.Luck(day));
        var isPlayer = fight.damage > 0 && lucky.Luck(day + " player") < OfThePlayer;
        return JsonSerializer.Serialize(isPlayer ? new UserLucky { id = Game.Player.Id, name = Game.Player.Name } : new() { id = lucky.Id, name = lucky.Name },
            form);
    }
}
