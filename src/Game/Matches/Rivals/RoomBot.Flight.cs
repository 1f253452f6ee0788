using Torvane.TZScript;
using static Torvane.PvPPlayerData;
using static Torvane.PvPSyncDataCode;
using static Torvane.PvpSumEventType;

namespace Torvane;

// How he flies: second by second, as near to the player as he likes it, and never quite as planned.
public sealed partial class RoomBot
{
    const float Wave = 13.5f, Boss = 55, Spread = 0.2f, Temper = 0.12f;
    const float Pull = 0.3f, FinalePull = 0.8f, MostPull = 0.4f, GentlePull = 0.9f, MostHaste = 1, GentleHaste = 0.45f, GentleLead = 2, Hit = 5;
    const float ItemsOfWave = 13; // as many as a pilot catches
    const float Courtesy = 2; // of two who are as far, to the second, the one who took less time is first: no player loses by a tie
    const float Form = 0.1f, Risk = 0.003f; // for each wave of his freedom he is so much quicker today, or slower, and likelier to lose his last life
    const int Unhurt = 10, Shortest = 150, BossEvery = 6, Finale = 220, Clock = 299, LastAttack = 25, FindsFrom = 20, FindsTo = 60;
    const int Respite = 30; // after a lost life he takes care: only an attack costs him the next one sooner

    bool hasStake, isGentle, isOut, wasLeading, isClaiming, isMateOnly;
    float pace, clumsiness, haste, patience, temper, freedom, form, left, whole;
    double nextWord, nextRemark;
    int second, safeUntil, nextStrike, playerLives, playerHits, playerSince, shipStrikes, league;

    /// <summary>The seconds that each wave has taken the player.</summary>
    readonly Dictionary<int, int> took = [];

    static bool IsTeams => PvPGameFlowHandler.Instance.Config is { } config && DuelKind.Of(config.pvpType).IsOfTeams;

    /// <summary>How far he is: the wave, and how much of it is done.</summary>
    float Far => Record.wave + 1 - Math.Max(0, left) / whole;

    static float FarOf(PvPPlayerData player) => player.wave + Math.Min(0.9f, player.waveTime / (player.wave % BossEvery == 0 ? Boss : Wave));

    void TakeOff()
    {
        Turn(Stage.Flying);
        (Record.wave, Record.countItem) = (1, 0);
        isMateOnly = PvPGameFlowHandler.Instance.Config is { pvpType: PVPType.PvPCoUp };
        var type = PvPGameFlowHandler.Instance.Config?.pvpType ?? PVPType.PvP1vs1;
        (second, isOut, wasLeading, isClaiming, nextRemark) = (0, false, false, false, 0);
        league = PVPPointCalculator.GetLevelPvP(Record.pvpPoint);
        temper = person.Luck("temper") < 0.5f ? -Temper : Temper;
        pace = IsMate(Player)
            ? 1
            : RivalForm.Pace(type, hasStake) * (type == PVPType.PVPArena ? Player?.arenaWin switch { < 4 => 1.06f, < 8 => 1, _ => 0.95f } : 1);
        clumsiness = RivalForm.Clumsiness(type, hasStake);
        isGentle = RivalForm.IsNewcomer;
        (haste, patience) = isGentle ? (GentleHaste, GentlePull) : (MostHaste, MostPull);
        freedom = isMateOnly || IsTeams ? 0 : person.Freedom; // of teams, a few waves more would soon decide
        form = Form * freedom * (isGentle || chance.Value < 0.5f ? 1 : -1); // nobody runs away from a newcomer
        Record.bSupport = IsMate(Player) ? Brings(person, PvPBooster.Support) : -1;
        (playerLives, playerHits, playerSince, shipStrikes) = (Player?.life ?? 0, 0, 0, 0);
        nextStrike = 50 + (int)Between(0, 10 * Link.Others.Count);
        safeUntil = Unhurt; // before, nothing has reached him
        took.Clear();
        left = whole = SecondsFor(1);
        if (!PvpMultiverseManager.IsRunning(PvpMultiverseModeType.Equality))
            Plan(Between(FindsFrom, FindsTo), () => Record.ownedShip = person.Ship);
        PlanLook();
        if (PvpMultiverseManager.IsRunning(PvpMultiverseModeType.TorvaneFootball))
            PlayBall();
        BeginReport();
        LocalWorld.Keep<MetRivals>().Add(person.Id);
        Publish();
    }

    /// <summary>Everybody begins with it, or with the one that chance gave him.</summary>
    void TakeFirstShip()
    {
        Record.ownedShip = ItemManager.IsPVPRandomShip() ? person.Ship : 1;
        Publish(ForceRoomDataChange);
    }

    void Land()
    {
        if (second > 20)
            RivalForm.Count(playerHits, second, PlayerPace / Rule);
    }

    /// <summary>
    /// Some are quicker with bosses and slower with swarms, others the reverse. A boss
    /// whom the player has beaten already is nearly as hard for them as he was for him, the next one as the last.
    /// </summary>
    float SecondsFor(int wave)
    {
        var isBoss = wave % BossEvery == 0;
        var his = PlayerPace is > 0 and var seen ? seen : pace * Rule;
        var own = RivalForm.Near(pace * Rule, his);
        var usual = !isBoss ? Wave
            : took.TryGetValue(wave, out var known) || took.TryGetValue(wave - BossEvery, out known) ? MathF.Sqrt(Boss * known / his) : Boss;
        return usual * own * MathF.Exp(Spread * Normal() + (isBoss ? temper : -temper) + form);
    }

    /// <summary>How fast the player flies in this match, 0 before that is known.</summary>
    float PlayerPace
    {
        get
        {
            int[] swarms = [.. took.Where(static one => one.Key % BossEvery != 0).Select(static one => one.Value)];
            return swarms.Length < 2 ? 0 : Math.Max(RivalForm.Fastest, (float)swarms.Average() / Wave);
        }
    }

    /// <summary>The player is through with a wave. Nobody hangs at a boss who was easy for him.</summary>
    void NoticeWave(PvPPlayerData before, PvPPlayerData now)
    {
        if (now.wave <= before.wave || before.wave < 1)
            return;
        (took[before.wave], playerSince) = (Math.Max(1, second - playerSince), second);
        if (Record.wave != before.wave || before.wave % BossEvery != 0)
            return;
        var spent = whole - left;
        left = Math.Min(left, Math.Max(SecondsFor(before.wave) - spent, Between(1, Hit)));
        whole = spent + left;
    }

    /// <summary>How much longer a wave takes under the rule of the match.</summary>
    static float Rule => PvpMultiverseManager.IsRunning(PvpMultiverseModeType.AttackOnTitan) ? 1.2f : 1;

    float Normal() => MathF.Sqrt(-2 * MathF.Log(Math.Max(1e-6f, chance.Value))) * MathF.Cos(MathF.Tau * chance.Value);

    void Fly()
    {
        while (stage == Stage.Flying && Now - since >= second + 1)
        {
            second++;
            if (second > Clock + 8)
            {
                EndMatch();
                return;
            }
            if (Player is not { } player)
                return;
            // He is out and behind: nobody tells of it.
            if (player.isDefeat && !IsTeams && Record.IsAheadOf(player))
                Plan(NoticeTime, EndMatch);
            Live(player);
        }
    }

    /// <summary>He sweeps over his half of the field, and now and then over the other.</summary>
    void Accompany()
    {
        const double Word = 0.1;
        if (!isMateOnly || isOut || Now < nextWord)
            return;
        nextWord = Now + Word;
        var time = (float)(Now - since);
        Link.Raise(CoUpCharacter.Moved, new[] { 1 + 1.9f * MathF.Sin(time * 0.9f) + 0.4f * MathF.Sin(time * 2.3f), -4.4f + 0.5f * MathF.Sin(time * 0.7f) });
    }

    void Live(PvPPlayerData player)
    {
        if (isOut)
        {
            CheckOvertaken();
            CheckClaim();
            return;
        }
        var gap = Far - FarOf(player);
        var free = freedom * second / Clock;
        var beyond = gap - Math.Clamp(gap, -free, isGentle ? 0 : free);
        Record.matchTime = second + Courtesy;
        Record.waveTime++;
        left -= 1 - Math.Clamp((second < Finale ? Pull : FinalePull) * beyond, gap < -GentleLead ? -MostHaste : -haste, patience);
        if (left <= 0)
        {
            (Record.wave, Record.waveTime) = (Record.wave + 1, 0);
            left = whole = SecondsFor(Record.wave);
            ReportWave();
            if (Record.wave > LevelManager.ShipRaceWaves && PvpMultiverseManager.IsRunning(PvpMultiverseModeType.F1ShipRace))
            {
                ClaimWin();
                return;
            }
        }
        if (PvpMultiverseManager.IsRunning(PvpMultiverseModeType.ChickenDinner))
            Record.countItem = Math.Max(Record.countItem, (int)(ItemsOfWave * (1 + temper) * (Far - 1)));
        if (second > safeUntil && chance.Value < Frailty(player, gap))
            LoseLife();
        if (isOut)
            return;
        Strike(player, gap);
        NoticeShip(player);
        Comment(gap > 0);
        Publish();
        CheckClaim();
    }

    /// <summary>
    /// The chance of a hit in this second. Who is ahead grows careless, but not with his last life, and no duel is over before it is
    /// well under way. Of four each has only one: all are careful at first, in teams all the time, a mate most of all: a fall there soon
    /// decides the match, and nobody likes to lose by that of another. A newcomer's rival soon loses what the newcomer has lost.
    /// </summary>
    float Frailty(PvPPlayerData player, float gap)
    {
        const float Careless = 0.02f, MateAlone = 0.02f, RivalsAlone = 0.04f, OfFour = 0.9f, OfTeams = 0.3f, OfMate = 0.25f, AsNewcomer = 0.06f;
        var more = isGentle && player.life < Record.life ? AsNewcomer : 0;
        if (Record.life > 1)
            return RivalForm.Hits * clumsiness * 0.9f + (gap > 0.2f ? Careless : 0) + more;
        if (Link.Places == 2)
            return second < Shortest ? 0 : RivalForm.Hits * clumsiness * 0.7f + more + Risk * freedom;
        var care = IsMate(player) ? OfMate : (IsTeams ? OfTeams : OfFour) * Math.Max(1, clumsiness);
        var usual = RivalForm.Hits * care * Math.Clamp((second - (IsTeams ? 60 : 20)) / 30f, 0, 1);
        // A player who has fallen need not look on for minutes.
        return IsTeams && player.isDefeat ? Math.Max(usual, IsMate(player) ? MateAlone : RivalsAlone) : usual;
    }

    void LoseLife()
    {
        left += Hit;
        whole += Hit;
        safeUntil = second + Respite;
        Report(Die);
        if (--Record.life > 0)
        {
            Remark(0.4f, ChatMood.Oops);
            Report(Revived);
            return;
        }
        isOut = true;
        var isLeading = IsTeams ? IsTeamAhead : others.Values.All(other => !other.IsAheadOf(Record));
        Fall();
        wasLeading = isLeading;
        if (isLeading && !isMateOnly && others.Values.Any(static other => !other.isDefeat) && !(IsTeams && Mate is { isDefeat: false }))
            Publish(StartCountDown);
    }

    /// <summary>He has fallen as the leader, and somebody gets further now.</summary>
    void CheckOvertaken()
    {
        if (!wasLeading || IsTeams || others.Values.All(other => !other.IsAheadOf(Record)))
            return;
        wasLeading = false;
        Say(StopCountDown);
        Publish();
        Publish(Death);
    }

    /// <summary>What he says of the match, when there is something to say.</summary>
    void Comment(bool isAhead)
    {
        const float Polite = 0.4f, Excited = 0.5f;
        if (second == 4)
            Remark(Polite, ChatMood.GoodLuck);
        else if (isAhead != wasLeading && second > 40)
            Remark(Excited, isAhead || chance.Value < 0.5f ? AnyFace : ChatMood.Wow);
        wasLeading = isAhead;
    }

    int AnyFace => 1 + (int)(ChatMood.Emotions * chance.Value);

    /// <summary>A face or a few words, never many in a row.</summary>
    void Remark(float likes, int code)
    {
        const int Silence = -1, Shown = 2, Pause = 25;
        if (Now < nextRemark || chance.Value >= likes)
            return;
        nextRemark = Now + Pause;
        var when = Between(0.6f, 1.8f);
        Plan(when, () => Show(code));
        Plan(when + Shown, () => Show(Silence));

        void Show(int said)
        {
            Record.chatCode = said;
            if (stage == Stage.Flying && !isOut)
                Publish();
        }
    }

    // Teams: the strongest and the weakest fly against the two others, unless friends have chosen their sides.

    PvPPlayerData Mate => others.Values.FirstOrDefault(IsMate);

    bool IsMate(PvPPlayerData other)
    {
        if (other == null || !IsTeams || Link.Places != 4)
            return false;
        PvPPlayerData[] all = [.. others.Values.Append(Record).Order()];
        if (ItemManager.isPvP22Invite && all.Count(static player => player.isRedTeam) == 2)
            return other.isRedTeam == Record.isRedTeam;
        return Array.IndexOf(all, other) is 0 or 3 == Array.IndexOf(all, Record) is 0 or 3;
    }

    /// <summary>Of equal teams that of the best pilot.</summary>
    bool IsTeamAhead
    {
        get
        {
            var sides = others.Values.Append(Record).ToLookup(player => player == Record || IsMate(player));
            var lead = Sums(sides[true]).CompareTo(Sums(sides[false]));
            return lead > 0 || lead == 0 && sides[true].Any(mine => sides[false].All(other => mine.IsAheadOf(other)));

            static (int, int) Sums(IEnumerable<PvPPlayerData> team) => (team.Sum(static player => player.countItem), team.Sum(static player => player.wave));
        }
    }

    void ClaimWin()
    {
        Claim(others.Values, IsMate);
        EndMatch();
    }

    /// <summary>As players' games do, the leading team says that it has won: when both others are out and behind, and at the end of the clock.</summary>
    void CheckClaim()
    {
        if (!IsTeams || isClaiming || others.Count < 3 || Mate is not { } mate || IsMate(Player))
            return;
        var rivals = others.Values.Where(other => !IsMate(other)).ToArray();
        if (!IsTeamAhead || !(Array.TrueForAll(rivals, static rival => rival.isDefeat) || second >= Clock + 1) || string.CompareOrdinal(Record.id, mate.id) > 0)
            return;
        isClaiming = true;
        ClaimWin();
    }
}
