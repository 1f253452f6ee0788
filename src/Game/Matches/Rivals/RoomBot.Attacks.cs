using System.Globalization;
using static Torvane.PvPPlayerData;
using static Torvane.PvpSumEventType;

namespace Torvane;

// How he attacks, and what attacks do to him.
public sealed partial class RoomBot
{
    const double WingTime = 8, NoticeTime = 2, DroneTime = 0.5;
    const float LikesRematch = 0.7f, LikesTalk = 0.4f, Scores = 0.4f;
    const float Blocks = 0.25f, Reflects = 0.1f;
    const int ReflectsFrom = 2;
    const float ByDrone = 0.25f, ByBlow = 0.25f, HasBooster = 0.6f;
    const int LookFrom = 100, LookTo = 200, Blessing = 0, EarlyDrones = 10, LateDronesFrom = 3;

    /// <summary>
    /// By league, three at a time: attacks in a match, wings, looks of his ship that
    /// attack, and those of his drone. A higher one may do all that the lower ones do.
    /// </summary>
    static readonly (int Attacks, int[] Wings, int[] Looks, int Drone)[] arms =
    [
        (1, [6, 14, 8, 15], [], 0), (2, [20, 21], [3], 2), (3, [16, 22], [3, 5], 4), (3, [18, 23], [5], 4), (4, [28, 31], [5, 7], 6),
    ];

    /// <summary>What strikes once, as boosters, costumes and some wings do: from which rank on, and what is said with it.</summary>
    static readonly (int Rank, CustomEventId Sent, string More)[] blows =
    [
        (1, CustomEventId.OnDFBombAttack, "3"), (1, CustomEventId.OnVWActivate, ""), (1, CustomEventId.OnGWActivate, "18"),
        (2, CustomEventId.OnLAShieldAttack, "0"), (2, CustomEventId.OnTKWSuppActivate, "0"), (2, CustomEventId.OnGWActivate, "16"),
        (3, CustomEventId.OnCVS4Activate, ""), (3, CustomEventId.OnCorruptSuper, "10"),
        (4, CustomEventId.OnCCS5Activate, ""), (4, CustomEventId.OnS15K3Attack, ""),
    ];

    /// <summary>Until when each event, sent again, belongs to the same attack.</summary>
    readonly double[] felt = new double[CustomEvents];

    int Rank => Math.Min(league / 3, arms.Length - 1);

    /// <summary>In the super league all ships are plain.</summary>
    static bool HasLooks => !PvPGameFlowHandler.Instance.IsSuperLeague();

    /// <summary>One that attacks nobody.</summary>
    static int PlainLook(Person person) => HasLooks ? Math.Min(person.Skin, 2) : 0;

    /// <summary>Enemies of a wave that he has flown, as ship 15 swallows them and lets them out on the other side.</summary>
    string Swallowed
    {
        get
        {
            var waves = PvPLevelGenerator.Instance.Levels;
            var swarm = waves[(Record.wave - 1) / BossEvery * BossEvery % waves.Length]; // the first after each boss
            return $"{{\"{swarm.ToLevelNamePath()}\":[0,1,2,3,4]}}";
        }
    }

    /// <summary>
    /// When the player fights a boss or leads, or has been left in peace for long. Several rivals share their strikes. A mate sends him hearts.
    /// </summary>
    void Strike(PvPPlayerData player, float gap)
    {
        if (second < nextStrike || player.wave % BossEvery != 0 && gap > 0 && second < nextStrike + LastAttack)
            return;
        var arm = arms[Rank];
        nextStrike = second + 240 / arm.Attacks * Math.Max(1, Link.Others.Count);
        if (IsMate(player))
        {
            Tell(CustomEventId.OnHSWSuppActivate, "");
            return;
        }
        if (!PvPGameManager.Allows(PvpAttackType.Wing))
            return;
        var way = chance.Value;
        if (arm.Drone > 0 && way < ByDrone && PvPGameManager.Allows(PvpAttackType.Drone))
        {
            (Record.dronePvP, Record.skinDronePvP) = (1 + (int)((Rank < LateDronesFrom ? EarlyDrones : DronePVPSkill.Count) * chance.Value), arm.Drone);
            Plan(DroneTime, () => (Record.dronePvP, Record.skinDronePvP) = (0, 0));
            return;
        }
        if (arm.Drone > 0 && way < ByDrone + ByBlow)
        {
            var known = Array.FindAll(blows, blow => blow.Rank <= Rank && Has(blow.Sent));
            var (_, sent, more) = known[(int)(known.Length * chance.Value)];
            Tell(sent, sent == CustomEventId.OnS15K3Attack ? Swallowed : more);
            return;
        }
        int[] wings = [.. arms.Take(Rank + 1).SelectMany(static one => one.Wings)];
        (Record.wingPvP, Record.isSuperWingPVP) = (wings[(int)(wings.Length * chance.Value)], true);
        Plan(WingTime, () =>
        {
            Record.isSuperWingPVP = false;
            Tell(CustomEventId.OnSuperExpire, "");
            Publish();
        });
    }

    static int Brings(Person person, PvPBooster booster) => MatchMode.AllowsBoosters && person.Luck(booster.Flag) < HasBooster ? booster.Kind : -1;

    /// <summary>Boosters must have been brought along, and what single ships do needs more than the first one.</summary>
    bool Has(CustomEventId attack) => AttackOf(Record, attack).Kind switch
    {
        PvpAttackType.Booster => (attack == CustomEventId.OnDFBombAttack ? Record.bBomb : Record.bShield) >= 0,
        PvpAttackType.Ship => Record.ownedShip > 1 && HasLooks,
        _ => true,
    };

    /// <summary>A ship with such a look attacks by itself, so he wears it only for a while.</summary>
    void PlanLook()
    {
        if (!HasLooks || !PvPGameManager.Allows(PvpAttackType.Ship) || arms[Rank].Looks is not { Length: > 0 } looks)
            return;
        var plain = Record.shipSkill;
        Plan(LookFrom, () =>
        {
            Record.shipSkill = looks[(int)(looks.Length * chance.Value)];
            nextStrike = Math.Max(nextStrike, second + 60);
        });
        Plan(LookTo, () => Record.shipSkill = plain);
    }

    /// <summary>A mate who has been asked for it brings a fallen ship back, once.</summary>
    void Bless()
    {
        if (stage != Stage.Flying || isOut || Record.bSupport != Blessing)
            return;
        Record.bSupport = -1;
        Tell(CustomEventId.OnCBSuppActivate, "0");
        Publish();
    }

    /// <summary>The player's own blessing does the same for him.</summary>
    void Return()
    {
        if (stage != Stage.Flying || !isOut)
            return;
        isOut = false;
        (Record.life, Record.isDefeat) = (1, false);
        Report(Revived);
        Publish();
    }

    /// <summary>Somebody's record has changed: he was hit, or he attacks.</summary>
    void Notice(PvPPlayerData before, PvPPlayerData now, bool isHuman)
    {
        if (!isHuman)
            return;
        if (now.life < playerLives)
            playerHits += playerLives - now.life;
        playerLives = now.life;
        NoticeWave(before, now);
        if (now.chatCode > 0 && now.chatCode != before.chatCode && now is { isDefeat: false, replayAfterMath: false, chatAfterMacth: false })
            Remark(0.8f, now.chatCode switch { ChatMood.GoodLuck => ChatMood.GoodLuck, ChatMood.WellPlayed => ChatMood.Thanks, _ => AnyFace });
        if (now.isDefeat && now.chatCode == ChatMood.RevivePlease && before.chatCode != now.chatCode && IsMate(now))
            Plan(Between(0.8f, 2), Bless);
        const int Blessed = (int)CustomEventId.OnCBSuppActivate;
        if (isOut && now.customEvents[Blessed] != before.customEvents[Blessed] && IsMate(now))
            Plan(NoticeTime, Return);
        const int Goal = (int)CustomEventId.OnFootballSend;
        if (now.customEvents[Goal] != before.customEvents[Goal] && !IsMate(now))
            PlayBall();
        if (now.replayAfterMath && !before.replayAfterMath)
            Wish(LikesRematch, () => Record.replayAfterMath = true);
        else if (now.chatAfterMacth && !before.chatAfterMacth)
            Wish(LikesTalk, () => (Record.chatAfterMacth, Record.chatSenderID) = (true, person.Id));
        for (var sent = 0; sent < CustomEvents; sent++)
            if (now.customEvents[sent] != before.customEvents[sent])
                NoticeEvent(now, (CustomEventId)sent, now.customEventsParams[sent] ?? "");
        if (now.isSuperWingPVP && !before.isSuperWingPVP && SuperWingPVPHandler.IsAttacking(now.wingPvP))
            Expect(now, PvpAttackType.Wing, $"{now.wingPvP}");
        else if (TrapManager.IsPVPDroneSkill(now.skinDronePvP) && !TrapManager.IsPVPDroneSkill(before.skinDronePvP))
            Expect(now, PvpAttackType.Drone, $"{now.dronePvP}|{now.skinDronePvP}");
    }

    /// <summary>Attacks that are sent one by one. What comes again and again, like arrows, counts as one for a while.</summary>
    void NoticeEvent(PvPPlayerData from, CustomEventId sent, string more)
    {
        if (sent == CustomEventId.OnReflectAttack)
        {
            if (more.Split(CUSTOM_EVENT_SEP_1) is [var attacker, var kind, var what] && attacker == Record.id && int.TryParse(kind, out var number))
                Expect(from, (PvpAttackType)number, what);
            return;
        }
        var attack = AttackOf(from, sent);
        if (attack.Kind == PvpAttackType.NONE || Now < felt[(int)sent])
            return;
        felt[(int)sent] = Now + WingTime;
        Expect(from, attack.Kind, attack.What);
    }

    static (PvpAttackType Kind, string What) AttackOf(PvPPlayerData from, CustomEventId sent) => sent switch
    {
        CustomEventId.OnLAShieldAttack => (PvpAttackType.Booster, $"{(int)BoosterType.Shield}|{(int)ShieldType.LA}"),
        CustomEventId.OnDFBombAttack => (PvpAttackType.Booster, $"{(int)BoosterType.Bomb}|{(int)BombType.Dragonfire}"),
        CustomEventId.OnTKWSuppActivate or CustomEventId.OnGWActivate or CustomEventId.OnVWActivate or CustomEventId.OnTWBAttack =>
            (PvpAttackType.Wing, $"{from.wingPvP}"),
        CustomEventId.OnCorruptSuper or CustomEventId.OnCVS4Activate or CustomEventId.OnCCS5Activate or CustomEventId.OnS15K3Attack =>
            (PvpAttackType.Ship, $"{from.ownedShip}|{from.shipSkill}"),
        _ => default,
    };

    /// <summary>The player's ship attacks by itself, again and again; no record tells of it.</summary>
    void NoticeShip(PvPPlayerData player)
    {
        var strikes = TrapManager.instance?.pvpTrapCtrls.FirstOrDefault()?.strikes ?? 0;
        if (strikes > shipStrikes)
            Expect(player, PvpAttackType.Ship, $"{player.ownedShip}|{player.shipSkill}");
        shipStrikes = strikes;
    }

    void Expect(PvPPlayerData from, PvpAttackType kind, string what)
    {
        if (!isOut && !IsMate(from) && PvPGameManager.Allows(kind))
            Plan(NoticeTime, () => Suffer(from.id, kind, what));
    }

    /// <summary>The player would like something after the match: he may, too.</summary>
    void Wish(float likes, Action agree)
    {
        if (chance.Value >= likes || Record.replayAfterMath || Record.chatAfterMacth || Link.Places != 2)
            return;
        Plan(Between(2, 5), () =>
        {
            agree();
            if (!isOut && stage == Stage.Flying)
                Publish();
        });
    }

    /// <summary>He may block it, or throw back what a wing has sent.</summary>
    void Suffer(string attacker, PvpAttackType kind, string what)
    {
        if (stage != Stage.Flying || isOut)
            return;
        var luck = chance.Value;
        Report(Attacked, (int)kind, luck < Blocks ? 1 : 0, what);
        if (luck < Reflects && Rank >= ReflectsFrom && kind == PvpAttackType.Wing)
        {
            Tell(CustomEventId.OnReflectAttack, PvPGameManager.AttackRecord(attacker, kind, what));
            Report(Reflect, (int)kind, 0, what);
        }
        else if (luck < Blocks)
            Tell(CustomEventId.OnBlockAttack, "");
        else
        {
            Tell(CustomEventId.OnAttacked, $"{kind}");
            left += Hit;
            whole += Hit;
            if (luck < 0.4f)
                LoseLife();
        }
        if (!isOut)
            Publish();
    }

    /// <summary>Now and then he scores, and the others have to play. Else it has only cost him time.</summary>
    void PlayBall() => Plan(Between(5, 14), () =>
    {
        if (stage != Stage.Flying || isOut)
            return;
        if (chance.Value < Scores)
            Tell(CustomEventId.OnFootballSend, string.Create(CultureInfo.InvariantCulture, $"{Between(-4, 4):0.##}{CUSTOM_EVENT_SEP_1}{Between(4, 7):0.##}"));
        else
        {
            left += Hit;
            whole += Hit;
        }
    });

    /// <summary>Goes out with the next record.</summary>
    void Tell(CustomEventId what, string more)
    {
        Record.customEvents[(int)what] = chance.Value;
        Record.customEventsParams[(int)what] = more;
    }
}
