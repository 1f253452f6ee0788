namespace Torvane;

/// <summary>
/// One player's side of a match with everything real: lobby, waiting room, battle and
/// result. It is told everything in plain values, as <see cref="MatchSide"/> is.
/// </summary>
public static class DuelSide
{
    static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    public static void Begin(string folder, int seed) => MatchSide.Begin(folder, seed);

    public static void Enter(Func<Action<byte[]>, Action<byte[]>> service, string id, int combatPower)
    {
        PvPPhotonEventHandler.Service = service;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(GAMESTATE.PVP_POINT, 300);
        WKEncryptedData.SetInt("FirstEnergyPVP", 1);
        GoldInapp.UpdateGold(5000 - DecodeData.Get(GAMESTATE.GOLD), CollectGold.Campaign, PVPType.PvP1vs1);
        Scenes.Load(UIMultiplayer.Scene);
    }

    /// <summary>"play", "fall": the ship is lost with all its lives.</summary>
    public static void Do(string order)
    {
        if (order == "play")
        {
            Flow.SetPhotoEventCallback(PVPMode.PVPSingle);
            var config = PvPGameConfig.CreateGameConfig(2, 1000, BetType.Gold, "", PVPType.PvP1vs1, 3);
            config.roomFilters = [69];
            Flow.QuickPlay(config);
            return;
        }
        PvPGameManager.localPlayerData.life = 0;
        Player.Instance.ClearInvulStatus();
        Player.Instance.Die(true, "a test");
    }

    public static void Step() => Frame.Step();

    public static void End() => Frame.Quit();

    /// <summary>The match's number and waves, or how it ended.</summary>
    public static string Heard(bool waves) =>
        waves ? $"{Flow.PVPController.isGameStarted} {Flow.PVPController.privateKey} {PvPLevelGenerator.Instance.ToJsonString()}" : $"{GameManager.state}";

    public static string Owned() => MatchSide.Owned();
}
