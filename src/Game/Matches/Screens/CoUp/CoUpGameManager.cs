using static Torvane.PvPGameFlowEvent;

namespace Torvane;

/// <summary>
/// Two fly the same waves side by side, and each sees the other's ship on his own field. Nobody wins: a flight ends with one's own ship, with the clock or
/// with the last wave, and costs and brings nothing.
/// </summary>
public sealed class CoUpGameManager : PvPGameManager
{
    const float BeforeEnd = 2;

    bool isOver;

    public override void OnGameFlowEvent(PvPGameFlowEvent eventType)
    {
        Log.Info("OnGameFlowEvent: " + eventType);
        switch (eventType)
        {
            case Disconnected or MatchEndedWhileInBackground:
                CheckOnDisconnect();
                break;
            case OptDisconnected:
                Notify(Text("txt_mate_left"));
                break;
            case StartGame:
                Notify(Text("txt_ready"));
                StartMatch();
                InitCharacter();
                break;
            case WinGame or LoseGame when !isLoseCalled:
                isLoseCalled = true;
                if (Flow.PVPController.MatchTime > (PvPConst.TOTAL_MATCH_TIME_IN_MINUTES * 60) - 5)
                    EndFlight();
                break;
            case LoadGamePlayFaildCauseTimeOut or WaitOptLoadingTimeOut or ReplayTimeOut or StartGameFailed or LoadingWaitingRoom:
                base.OnGameFlowEvent(eventType);
                break;
        }
    }

    /// <summary>Nobody ranks above the other, so nobody who falls keeps the other from flying on.</summary>
    public override bool IsFirstHigherSecondResult(PvPPlayerData first, PvPPlayerData second) => true;

    public override bool IsLoseSoFarCompareWithLeader(PvPPlayerData localPlayer, PvPPlayerData leader) => false;

    public override void OnChangeLeaderEvent(int positionIndex) { }

    public override void AskToLeave() => DialogConfirm.Show(Text("msg_leave_together"), CheckOnDisconnect, static () => { });

    /// <summary>The player's own part of it is over.</summary>
    public void EndFlight()
    {
        if (isOver)
            return;
        isOver = true;
        After(BeforeEnd, () => DialogConfirm.Show(Text("msg_together_end", localPlayerData.wave), null, CheckOnDisconnect, title: Text("title_together")));
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        ShowMsgWaitOptPlaying(true);
    }

    /// <summary>A mate attacks nobody.</summary>
    protected override bool IsMate(PvPPlayerData data) => true;

    void InitCharacter()
    {
        var mate = Flow.PVPController.mCachedPlayerDatas.ElementAtOrDefault(1);
        if (mate != null)
            CoUpCharacter.Build(mate).Place(LevelManager.Instance.Transform.Parent);
    }

    void Notify(string text)
    {
        txtWait.Text = text;
        ShowMsgWaitOptPlaying(true);
        Cancel(HideNotice);
        After(TimeToRead(text), HideNotice);
    }

    void HideNotice() => ShowMsgWaitOptPlaying(false);

    static void CheckOnDisconnect() => Flow.LeaveRoom(static () =>
    {
        if (Config is { } config)
            UIGameplay.LoadPvPHome(config);
        else
            WaitScene.LoadScene("ChoseLevel");
    });
}
