namespace Torvane;

/// <summary>A rival who comes into the player's room, takes the same time for each wave, and sends a wing now and then.</summary>
sealed class SteadyRival : Component
{
    const int PerWave = 14, PerAttack = 22, AttackLasts = 8;

    readonly ScriptedGuest guest = new("bob");
    Dictionary<string, object> mirrored;
    float second;
    int seconds;

    /// <summary>He flies what the player flies, and does to him whatever the player does to others.</summary>
    public bool IsMirror { get; set; }

    /// <summary>Opens the road into a duel of two with him. The battle loads by itself.</summary>
    public static SteadyRival Meet()
    {
        const int filter = 69;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        var rival = new SteadyRival();
        new SceneObject("Rival") { rival }.Place().Keep();
        PvPGameFlowHandler.Instance.SetPhotoEventCallback(PVPMode.PVPSingle);
        var config = PvPGameConfig.CreateGameConfig(2, 0, BetType.Gold, "", PVPType.PvP1vs1, 1);
        config.roomFilters = [filter];
        PvPGameFlowHandler.Instance.QuickPlay(config);
        Scenes.Load("RoomPVP2");
        rival.guest.At(1, () => rival.guest.JoinRandom(filter, 2));
        return rival;
    }

    /// <summary>What he knows of the player.</summary>
    public PvPPlayerData Player => PvPPlayerData.Parse(Sent);

    Dictionary<string, object> Sent => guest.Link.Others[0].Get<Dictionary<string, object>>(PvPConst.KEY_PLAYER_DATA);

    /// <summary>Goes out with his next record.</summary>
    public void Tell(PvPPlayerData.CustomEventId what, string more) => guest.Record.AddCustomEvent(what, more);

    protected override void OnFrame()
    {
        guest.Step();
        if (GameManager.Instance is not PvPGameManager battle)
            return;
        if (!battle.isGameStarted)
        {
            if (guest.Link.Me is { } me && me.Get<int>(PvPConst.KEY_LOAD_COMPLETED) == 0)
                guest.Load();
            return;
        }
        if (IsMirror)
        {
            if (mirrored != Sent)
                guest.Say(PvPSyncDataCode.GameDataChange, new Dictionary<string, object>(mirrored = Sent) { [PvPConst.ID_KEY] = guest.Record.id });
            return;
        }
        if ((second += Time.Delta) < 1)
            return;
        second--;
        seconds++;
        var record = guest.Record;
        (record.wave, record.waveTime, record.matchTime) = (seconds / PerWave + 1, seconds % PerWave, seconds);
        (record.isSuperWingPVP, record.wingPvP) = (seconds > PerAttack && seconds % PerAttack < AttackLasts, 14);
        guest.Publish();
    }
}
