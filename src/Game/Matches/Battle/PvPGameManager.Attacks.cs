using System.Globalization;
using Torvane.TZScript;
using static Torvane.PvPPlayerData;

namespace Torvane;

// Nobody sends an attack: the others see what a player does, and each lets it happen on his own field, a moment after he was told.
public partial class PvPGameManager
{
    const double SameAttack = 1;

    static readonly PvpAttack droneAttack = new("drone", "txt_try_drone", null);

    public double lastAttackTime;
    public string lastAttackParams;

    static TrapManager Traps
    {
        get
        {
            TrapManager.InitInstance();
            return TrapManager.instance;
        }
    }

    /// <summary>On some days nobody attacks.</summary>
    internal static bool IsPeace => PvpMultiverseManager.IsRunning(PvpMultiverseModeType.NoAttack);

    /// <summary>Whether the players of this match may attack one another so. Rivals without a game of their own ask here, too.</summary>
    internal static bool Allows(PvpAttackType attack) =>
        !IsPeace && Config?.pvpType != PVPType.PvPCoUp && (attack != PvpAttackType.Drone || !Flow.IsSuperLeague());

    // A ship's skin attacks again and again, as long as it is flown.

    public void OpponentPVPSkinStartEvent(int attackerPosIndex, int ship, int skin, int evolveLvl, int expertSkill)
    {
        if (!Allows(PvpAttackType.Ship) || Traps.trapCorruptAttack.activate && !PvPGameFlowHandler.isChampionsLeague)
            return;
        Log.Info($"OpponentPVPSkin Start {ship}, skin {skin}, evolveLvl {evolveLvl}, expertSkill {expertSkill}");
        Traps.ActivatePvpSkill(attackerPosIndex);
    }

    public void OpponentPVPSkinEndEvent(int playerIndex) => Traps.DeactivatePvpSkill(playerIndex);

    public void OpponentPVPSuperWingEventStart(int attackerPosIndex, int wingPvP)
    {
        if (Allows(PvpAttackType.Wing) && SuperWingPVPHandler.IsAttacking(wingPvP) && PvpAttack.Of(PvpAttackType.Wing, wingPvP) is { } attack)
            Receive(attackerPosIndex, attack, PvpAttackType.Wing, $"{wingPvP}", () => ForcePVPSuperWingEventStart(attackerPosIndex, wingPvP, true));
    }

    public void OpponentPVPDroneSkillEventStart(int attackerPosIndex, int drone, int skin, int evolveLevel)
    {
        if (Allows(PvpAttackType.Drone) && TrapManager.IsPVPDroneSkill(skin) && Traps.TakeDroneTurn(drone) && !Traps.trapAngelHeart.BlockDroneWing27())
            Receive(attackerPosIndex, droneAttack, PvpAttackType.Drone, string.Join(CUSTOM_EVENT_SEP_2, drone, skin, evolveLevel),
                () => ForcePVPDroneSkillEventStart(attackerPosIndex, drone, skin, evolveLevel));
    }

    public void PVPBoosterEventStart(int attackerPosIndex, BoosterType boosterType, int boosterIndex, bool isOpponent, params float[] parameters)
    {
        if (boosterType == BoosterType.Support && !isOpponent)
        {
            // A mate helps, on peaceful days, too, and at once.
            CallOut(Text("title_celestial_blessing"), Ink.Gold);
            Traps.ActivateBoosterAttack(boosterType, boosterIndex, isOpponent, parameters);
            return;
        }
        if (!Allows(PvpAttackType.Booster) || PvpAttack.OfBooster(boosterType, boosterIndex) is not { } attack)
            return;
        if (isOpponent)
            Receive(attackerPosIndex, attack, PvpAttackType.Booster,
                string.Join(CUSTOM_EVENT_SEP_2, (int)boosterType, boosterIndex, 1,
                    string.Join(CUSTOM_EVENT_SEP_3, parameters.Select(static one => one.ToString("0.00", CultureInfo.InvariantCulture)))),
                Strike);
        else
            Announce(attackerPosIndex, attack, Strike);

        void Strike()
        {
            Traps.ActivateBoosterAttack(boosterType, boosterIndex, isOpponent, parameters);
            Confirm(attackerPosIndex, PvpAttackType.Booster);
        }
    }

    public void ForcePVPDroneSkillEventStart(int attackerPosIndex, int drone, int skin, int evolveLevel)
    {
        if (Traps.ActiveSkillDrone(drone, false, skin, evolveLevel))
            Confirm(attackerPosIndex, PvpAttackType.Drone);
    }

    public void ForcePVPSuperWingEventStart(int attackerPosIndex, int wingPvP, bool isOpponent)
    {
        const int SpendsNoHeart = 25;
        Log.Info("ForcePVPSuperWingEventStart " + wingPvP);
        if (Traps.trapAngelHeart.BlockWingWing27(wingPvP != SpendsNoHeart))
            return;
        Traps.ActivateWing(wingPvP, isOpponent);
        Confirm(attackerPosIndex, PvpAttackType.Wing);
    }

    /// <param name="blocked">Nothing of it has come through. It still counts, and may be thrown back.</param>
    /// <param name="record">The attacker's id, the kind, and what more there is to say, as <see cref="AttackRecord"/> puts it together.</param>
    public void OnReceiveAttack(bool blocked, string record)
    {
        if (record == lastAttackParams && Clock - lastAttackTime < SameAttack)
            return;
        (lastAttackParams, lastAttackTime) = (record, Clock);
        var parts = record.Split(CUSTOM_EVENT_SEP_1);
        if (GameManager.Instance is { hud: { } hud })
            (blocked ? hud.PlayFxPvpAtkBlock : (Action)hud.PlayFxPvpAtkTaken)();
        if (Traps.canQueueReflect)
            After(0, () =>
            {
                if (Clock >= Traps.reflectEndTime)
                    return;
                localPlayerData.AddCustomEvent(CustomEventId.OnReflectAttack, record);
                UIPvpMatchSummary.AddEvent(PvpSumEventType.Reflect, parts[1], 0, parts[2]);
            });
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Attacked, parts[1], blocked ? 1 : 0, parts[2]);
    }

    public static string AttackRecord(string attacker, PvpAttackType kind, string details) => string.Join(CUSTOM_EVENT_SEP_1, attacker, (int)kind, details);

    /// <summary>Tells the player who attacks and with what; the attack itself comes a little later.</summary>
    public void Announce(int attacker, PvpAttack attack, Action strike)
    {
        notice.Show(PanelOf(attacker)?.playerData, attack, PvpConfig.instance.attackDelay);
        After(PvpConfig.instance.attackDelay, strike);
    }

    /// <summary>All but ships, which have rules of their own.</summary>
    void Receive(int attacker, PvpAttack attack, PvpAttackType kind, string details, Action strike) => Announce(attacker, attack, () =>
    {
        var isBlocked = Player.Instance is { hasCelestialSetBonus: true } ship && Time.Now < ship.celestialBlessingEnd || Traps.CheckSquadImmune();
        OnReceiveAttack(isBlocked, AttackRecord(PanelOf(attacker)?.playerData?.id ?? "", kind, details));
        if (isBlocked)
            localPlayerData.AddCustomEvent(CustomEventId.OnBlockAttack, "");
        else
            strike();
    });

    /// <summary>The attacker sees that it has come through.</summary>
    static void Confirm(int attacker, PvpAttackType kind)
    {
        if (attacker >= 0)
            localPlayerData.AddCustomEvent(CustomEventId.OnAttacked, $"{(int)kind}");
    }
}
