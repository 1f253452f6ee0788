/*
 * Runs the weekly fight of the player's clan against its boss. Only the player's own damage is
 * stored in ClanFight; what the others do is computed from the progress of the week. Each request
 * ends in ClanBoss, which first finishes the fight of an earlier week, then opens this week's
 * where needed and reports health, members and free flights. Wear adds up the damage and notes a
 * fallen boss, and Workers supplies the rows.
 */
using Torvane.Clan;

namespace Torvane;

// The boss of the player's clan, a new one each week. The others do most of the work; without the player it does not fall.
static partial class LocalWorld
{
    const int ClanBossWeek = 7, ClanBossBegins = 3, FreeFlights = 2;
    /// <summary>
    /// The others bring at most 65 percent by the end of the week, which leaves 35 for the player,
    /// about three flights of at most 12.
    /// </summary>
    const float ClanBossSize = 20, MostPerFlight = 0.12f, WorkOfTheOthers = 0.65f;

    sealed class ClanFight : IOfRound
    {
        public int id, level, fallen;

        int IOfRound.Round { get => id; set => id = value; }

        public long health, damage;
    }

    [Answers(ClanRequestType.READ_CLAN_BOSS)]
    static ReadClanBossResponse ReadClanBoss(ReadClanBossRequest request) => ClanBoss(request.userId);

    [Answers(ClanRequestType.JOIN_CLAN_BOSS)]
    static ReadClanBossResponse JoinClanBoss(JoinClanBossRequest request)
    {
        ClanBoss(request.userId);
        ClanToday.flights++;
        return ClanBoss(request.userId);
    }

    /// <summary>A flight that the end of the week has overtaken still counts for the boss that it was paid for.</summary>
    [Answers(ClanRequestType.DAMAGE_CLAN_BOSS)]
    static ReadClanBossResponse HurtClanBoss(DamageClanBossRequest request)
    {
        // This must come before ClanBoss, which finishes the old fight and turns to the new one.
        // The blow is then still counted when the old boss is settled.
        if (Keep<ClanFight>() is var last && last.id == request.bossId && last.id < RoundOf(ClanBossWeek, ClanBossBegins).Number)
            last.damage += Math.Clamp(request.damage, 0, (long)(last.health * MostPerFlight));
        var boss = ClanBoss(request.userId).boss;
        if (request.bossId == boss.id && request.damage > 0)
            Keep<ClanFight>().damage += Math.Min(request.damage, Math.Min(boss.currHp, boss.maxDamage));
        return ClanBoss(request.userId);
    }

    static ReadClanBossResponse ClanBoss(string userId)
    {
        var (mine, round, last) = (Member(userId), RoundOf(ClanBossWeek, ClanBossBegins), Keep<ClanFight>());
        // The old boss is settled at the full week, so that its fall is known before fallen is
        // copied into the new fight.
        if (last.id < round.Number)
            Wear(last, 1); // it may have fallen since the player looked
        var fight = Keep<ClanFight>(round.Number);
        if (fight.level == 0)
        {
            var (level, health) = Game.ClanBoss(round.Number);
            (fight.level, fight.health, fight.fallen) = (level, (long)(health * ClanBossSize), last.fallen);
        }
        var (members, left) = Wear(fight, round.Progress(Now));
        return new()
        {
            boss = new()
            {
                id = fight.id, level = fight.level, startHp = fight.health, currHp = left,
                maxDamage = (long)(fight.health * MostPerFlight), endTime = Stamp(round.End),
            },
            members = members, freeTurn = Math.Max(0, FreeFlights - ClanToday.flights), fallen = fight.fallen,
        };

        (List<MemberInfo> Members, long Left) Wear(ClanFight fight, double progress)
        {
            var members = Workers(fight, progress);
            var left = Math.Max(0, fight.health - members.Sum(static member => (long)member.point));
            // Without damage from the player it is not noted as fallen, which also keeps out an
            // empty record with health 0.
            if (left == 0 && fight.damage > 0)
                fight.fallen = fight.id;
            return (members, left);
        }

        List<MemberInfo> Workers(ClanFight fight, double progress)
        {
            var others = People.All.Where(person => person.Clan == People.Clans[mine.clan]).ToArray();
            var most = others.Sum(person => (float)Work(person, 1));
            // Until gets a test for whether all damage covers the health at a given progress, and
            // the rows below use the progress that it returns.
            progress = Until(progress, done => others.Sum(person => (long)PointsOf(person, done)) + fight.damage >= fight.health);
            return
            [
                .. others.Select(person => new MemberInfo
                {
                    userId = person.Id, name = person.Name, avaOff = person.Avatar,
                    point = PointsOf(person, progress),
                })
                    .Append(new() { userId = userId, name = Game.Player.Name, avaOff = Game.Player.Avatar, point = (int)fight.damage })
                    .Where(static member => member.point > 0).OrderByDescending(static member => member.point),
            ];

            // With health 1,000,000, a total of 40,000 and work of 2,000 this gives 1,000,000 *
            // 0.65 * 2,000 / 40,000 = 32,500.
            int PointsOf(Person person, double progress) => (int)(fight.health * WorkOfTheOthers * Work(person, progress) / most);

            int Work(Person person, double progress) => person.Points($"clanboss {fight.id}", progress, 10_000);
        }
    }
}
