namespace Torvane;

/// <summary>Shows the other players of a match that a super wing is out whose attack reaches them. It shows until the super power ends.</summary>
public sealed class SuperWingPVPHandler : Singleton<SuperWingPVPHandler>
{
    const float Again = 0.5f;

    /// <summary>The others bring help, or nothing.</summary>
    static readonly int[] attacking = [6, 8, 14, 15, 16, 18, 20, 21, 22, 23, 28, 31];

    /// <summary>The flag may stand beside a wing that strikes in another way.</summary>
    public static bool IsAttacking(int wing) => attacking.Contains(wing);

    static PvPPlayerData Mine => PvPGameManager.localPlayerData;

    public void SendPVPSuperWingEvent()
    {
        if (!BattleMode.Current.SendsAttacks)
            return;
        Mine.wingPvP = ItemManager.indexSuperWing;
        if (!IsAttacking(Mine.wingPvP))
            return;
        Mine.isSuperWingPVP = true;
        ResetPVPSuperWingEvent();
        After(Again, ResetPVPSuperWingEvent);
    }

    public void ResetPVPSuperWingEvent() => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, Mine);
}
