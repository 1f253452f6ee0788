/*
 * Follows a waiting room through the pings of SurviveBase until the match begins. Each ping hands
 * the player count to SurvivalSmoothData, which feeds it step by step to OnInterpolateJoinedUsers.
 * When the last step of a started room is shown, the cost is taken once, leaving is blocked, and a
 * countdown ends in StartGame. The cost and the ledger row are static, so they outlive this scene.
 */
namespace Torvane;

/// <summary>The room before the battle. It fills up; when the service has begun the match, what it costs is taken, and a count leads into the battle.</summary>
public sealed class SurvivalRoomManager : SurviveBase
{
    const int MostTries = 2, FewestPlayers = 2;

    public static SurvivalRoomManager instance;

    /// <summary>What this match has cost, for its entry in the history.</summary>
    public static int bet;
    public static BetType betType;

    /// <summary>The match's row in the ledger.</summary>
    internal static int Ledger;

    public SurvivalSmoothData SurvivalSmoothData;
    public UISurvivalRoom UISurvivalRoom;
    public PushButton leaveButton;

    /// <summary>
    /// isStartGame is set when the room is seen to have begun, isCharged later, when the shown
    /// count has caught up. Leaving stays possible between the two.
    /// </summary>
    bool isStartGame, isCharged;
    long beginTime = -1;
    int tryLeaveRoom;

    static SurvivalEntry Entry => SurvivalSetting.IsSquad ? GameContext.Instance.survivalSquadGameConfig : GameContext.Instance.survivalGameConfig;

    protected override void OnWake()
    {
        instance = this;
        WaitScene.HideLoading();
        base.OnWake();
    }

    protected override void OnBegin()
    {
        ItemManager.isPvpFullSkill = false;
        SoundManager.instance.PlayMenuMusicBg();
        UISurvivalRoom.UpdateEstimateTime(Entry?.estBeginTime ?? 0);
    }

    protected override void OnPingSuccess(SurvivalRoom room, PvPSurvivalTrap trap)
    {
        // Only the first look at a started room gets through. Later ones find isStartGame set and
        // return below, so they don't restart the count that leads to the charge.
        if (!isStartGame && room is { roomStatus: RoomStatus.PLAYING, beginTime: >= 1 } && room.Players.Count >= FewestPlayers)
            (isStartGame, beginTime) = (true, room.beginTime);
        else if (room.roomStatus != RoomStatus.WAITING)
            return;
        var isStart = isStartGame;
        SurvivalSmoothData.UpdateData(pingCycle, room.Players.Count, (value, isLast) => OnInterpolateJoinedUsers(value, room, isStart && isLast));
    }

    void OnInterpolateJoinedUsers(int value, SurvivalRoom room, bool isComplete)
    {
        UISurvivalRoom.UpdateJoinedPlayer(value, Entry?.maxUser ?? SurvivalSetting.Size, room);
        // Each step equal to the final count is reported as the last. From 29 to 30 players,
        // rounding up makes all ten steps 30, so without isCharged the cost would be taken ten
        // times.
        if (!isComplete || isCharged)
            return;
        isCharged = true;
        leaveButton.Host.SetActive(false);
        Charge();
        GameContext.Instance.isRestrickBackSurvival = true;
        UISurvivalRoom.TriggerCountdown(beginTime, StartGame);
    }

    internal static void Charge()
    {
        // A free play wins over the chosen currency and is booked as 0 crystals. Its flag is
        // cleared only after the price is set, so it covers one match.
        var cost = new SurvivalJoinCost();
        var isGold = SurvivalJoinCost.ClickGoldButton;
        (bet, betType) = GameContext.Instance.videoFreePlay
            ? (0, BetType.Crystal)
            : isGold ? (cost.GetSecondChoiseBet(), BetType.Gold)
            : (cost.GetBetAmount(), BetType.Crystal);
        GameContext.Instance.videoFreePlay = false;
        Ledger = MatchLedger.Stake(PVPType.PVPSurvival, (betType == BetType.Gold ? "gold" : "crystal", bet), ("own energy", ItemManager.costEnergyPVP));
        SurvivalJoinCost.IncreaseMatchCount();
    }

    void StartGame()
    {
        GameContext.Instance.isRestrickBackSurvival = false;
        GAMESTATE.TimeStartSurvivalGame = TimeFromToGoogle.UtcNow;
        WaitScene.LoadScene(SurvivalSetting.IsSquad ? "LoadingSurvivalSquadGame" : "LoadingSurvivalGame");
    }

    public void OnClickLeaveRoom()
    {
        if (isCharged)
            return;
        WaitScene.ShowLoading();
        tryLeaveRoom++;
        if (SurvivalSetting.IsSquad)
            RequestBehaviour.PostRequest(new LeavePvPSurvivalSquadRequest { id = GAMESTATE.Us.k, roomId = RoomId }, Leave);
        else
            RequestBehaviour.PostRequest(new LeavePvPSurvivalRequest { id = SurvivalManager.GetSuvivalUserInfo().id, roomId = RoomId }, Leave);

        void Leave(Reply reply)
        {
            WaitScene.HideLoading();
            // A first failure is tried once more. After the second the player goes to the menu
            // even though the service has not confirmed it.
            if (reply.status != Reply.OK && tryLeaveRoom < MostTries)
                OnClickLeaveRoom();
            else
                WaitScene.LoadScene(UIMultiplayer.Scene);
        }
    }
}
