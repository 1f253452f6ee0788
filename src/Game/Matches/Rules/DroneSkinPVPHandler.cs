/*
 * Puts the drone into the local player's shared match data and sends that data whole as a
 * GameDataChange event. Looks 2, 4 and 6 are sent at once, and half a second later the three
 * fields go out again as zeros.
 */
namespace Torvane;

/// <summary>Tells the other players of a match which drone has come, if its look is one that reaches them.</summary>
public sealed class DroneSkinPVPHandler : Component
{
    const float Reset = 0.5f;

    static DroneSkinPVPHandler _instance;

    public static DroneSkinPVPHandler Instance =>
        _instance != null
            ? _instance
            : _instance = Scenes.Find<DroneSkinPVPHandler>() ?? Singletons.Create<DroneSkinPVPHandler>($"[{nameof(DroneSkinPVPHandler)}]", keep: false);

    public void SendPVPDroneSkinEvent(int drone, int skin, int evolve)
    {
        if (!BattleMode.Current.SendsAttacks)
            return;
        // Written before the look is checked, so other looks stay in the shared data too, without
        // a send or a reset from here.
        Write(drone, skin, evolve);
        if (skin is not (2 or 4 or 6))
            return;
        Send();
        After(Reset, ResetPVPDroneSkinEvent);
    }

    public void ResetPVPDroneSkinEvent()
    {
        Write(0, 0, 0);
        Send();
    }

    static void Write(int drone, int skin, int evolve)
    {
        var data = PvPGameManager.localPlayerData;
        (data.dronePvP, data.skinDronePvP, data.droneEvolveLevel) = (drone, skin, evolve);
    }

    static void Send() => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, PvPGameManager.localPlayerData);
}
