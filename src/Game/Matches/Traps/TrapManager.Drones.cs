using Torvane.TZScript;

namespace Torvane;

// The drones of the other players.
public partial class TrapManager
{
    const int FirstMinute = 239, ShieldedAttacks = 3, DefiantEvolve = 2;
    const float limitDroneSkill = 25, limitOfUnlimited = 3;

    readonly DronePVPSkill[] dronePvP = new DronePVPSkill[DronePVPSkill.Count];

    double saveTimeDroneSkill;
    int countDroneAttack;

    /// <summary>Newcomers are left in peace, and nobody is attacked by drones all the time.</summary>
    public bool AllowDroneSkill =>
        (!isNewbie || ItemManager.miniShipTryNow != 0)
            && Time.Now >= saveTimeDroneSkill + (PvpMultiverseManager.IsRunning(PvpMultiverseModeType.Unlimited) ? limitOfUnlimited : limitDroneSkill);

    /// <summary>
    /// Whether a drone may attack now. That takes the turn of all, whatever comes of it: its owner tells of his drone with all that he sends.
    /// </summary>
    public bool TakeDroneTurn(int drone)
    {
        if (!AllowDroneSkill || dronePvP.ElementAtOrDefault(drone - 1) is { Host.ActiveSelf: true })
            return false;
        saveTimeDroneSkill = Time.Now;
        return true;
    }

    /// <summary>What a drone does to an opponent. False where that is nothing.</summary>
    public bool ActiveSkillDrone(int drone, bool isTry, int skin, int evolveLevel)
    {
        if (drone < 1 || drone > dronePvP.Length || !IsPVPDroneSkill(skin) || !isTry && PvPGameFlowHandler.Instance.IsSuperLeague())
            return false;
        var attack = dronePvP[drone - 1] ??= DronePVPSkill.Make(drone, Transform);
        if (attack.Host.ActiveSelf)
            return false;
        if (IsDroneCancelled())
        {
            attack.Attack(skin, 0, isCancelled: true);
            return false;
        }
        saveTimeDroneSkill = Time.Now;
        attack.Attack(skin, evolveLevel, isCancelled: false);
        return true;
    }

    /// <summary>Two squads of pilots and ship 12 know what to do.</summary>
    bool IsDroneCancelled() => UIGameplay.Squad switch
    {
        PilotSquad.Supernova when TimeController.instanceExists && TimeController.Instance.timebonus > FirstMinute => true,
        PilotSquad.Spirit when countDroneAttack < ShieldedAttacks => ++countDroneAttack > 0,
        _ => PlayerController.Instance is { typeBull: Ship12 } && Player.Instance is { evolveLevel: >= DefiantEvolve },
    };
}
