using System.Globalization;
using Torvane.TZScript;

namespace Torvane;

// What is seen of the others, and of the clocks.
public partial class PvPGameManager
{
    const int LastSeconds = 30, Final = 10;
    const float FirstCall = 10_000, CallSeconds = 1.8f, BetweenCalls = 4, Steady = 1.5f;

    int leader = -1, crowned = -1, ahead = -1;
    double lastCall = double.NegativeInfinity, aheadSince;

    /// <param name="positionIndex">Of a player; in team matches 0 for the own team, and 1 for the others.</param>
    public override void OnChangeLeaderEvent(int positionIndex)
    {
        leader = positionIndex;
        Crown();
    }

    /// <summary>
    /// The crown is with the leader, and that it has changed hands is called out. Of two who are as far to the second, each is ahead by
    /// turns: so it only goes to who stays ahead. Among equals it stays where it is, and nobody has it before the match begins. A leader who
    /// leaves loses it to the next.
    /// </summary>
    void Crown()
    {
        var isAlone = isGameStarted
            && (Mode.HasTeams || PanelOf(leader)?.playerData is { } first
                && Flow.PVPController.mCachedPlayerDatas.All(other => other == null || other.id == first.id || IsFirstHigherSecondResult(first, other)));
        var now = isAlone ? leader : -1;
        if (now != ahead)
            (ahead, aheadSince) = (now, Time.Now);
        if (now < 0 || now == crowned || crowned >= 0 && Time.Now < aheadSince + Steady)
            return;
        var isNew = crowned >= 0;
        crowned = now;
        foreach (var panel in playerInGames)
            panel.Lead((Mode.HasTeams ? panel.Position / 2 : panel.Position) == crowned);
        if (isNew && gameTime >= FirstCall && Time.Now >= lastCall + BetweenCalls)
            CallLeader();
    }

    void CallLeader()
    {
        if (crowned == 0)
            CallOut(Text("txt_you_lead"), Ink.Cyan);
        else if (Mode.HasTeams)
            CallOut(Text("txt_x_leads", RoomManager.TeamName(isMine: false)), Ink.Rival);
        else if (PanelOf(crowned)?.playerData is { } data)
            CallOut(Text("txt_x_leads", data.name), Ink.Rival);
    }

    internal void CallOut(string text, Color ink)
    {
        lastCall = Time.Now;
        (txtLead.Text, txtLead.Tint) = (text, ink);
        Tweens.Stop(txtLead);
        txtLead.Transform.PunchScale(0.3f, 0.4f, 4);
        txtLead.FadeTo(0, 0.4f).Delay(CallSeconds);
    }

    public override void ShowMsgWaitOptPlaying(bool active) => waitFinishMsg?.SetActive(active);

    public override void ShowMsgWaitWhileCountdownResult(bool active) => waitFinishMsg?.SetActive(active);

    // The count after a leader's fall and that of the last seconds share a place. Whichever shows first keeps it until it is over.

    public override void OnCountDownTickEvent(string remainTimeInSeconds)
    {
        if (remainTimeInSeconds == "")
        {
            isCountdownTick = false;
            ShowCount("");
        }
        else if (!isCountdownEndingTick)
        {
            if (!isCountdownTick) // who still flies wants to know what is counted
                CallOut(Text("txt_result_in", remainTimeInSeconds), Ink.Gold);
            isCountdownTick = true;
            ShowCount(remainTimeInSeconds);
        }
    }

    public override void OnCountDownEndingMatchTickEvent(string remainTimeInSeconds)
    {
        if (isCountdownTick)
            return;
        isCountdownEndingTick = true;
        ShowCount(remainTimeInSeconds);
    }

    public override void OnCountDownEndMatchTickEvent(string remainTimeInSeconds)
    {
        timeController?.UpdatePvPRemainTime(remainTimeInSeconds);
        if (remainTimeInSeconds == $"{LastSeconds}")
            CallOut(Text("txt_last_seconds", LastSeconds), Ink.Gold);
    }

    void ShowCount(string seconds)
    {
        if (countDown == null)
            return;
        if (!int.TryParse(seconds, NumberStyles.Integer, CultureInfo.InvariantCulture, out var left))
        {
            countDown.Text = "";
            return;
        }
        _remainingTime = timeController != null ? timeController.CorrectTime(left) : left;
        countDown.Text = _remainingTime.ToString(CultureInfo.InvariantCulture);
        countDown.Tint = Ink.Gold.Fade(_remainingTime > Final ? 0.5f : 1); // the field behind it still counts
        if (isCountdownTick)
            txtWait.Text = Text("txt_result_in", _remainingTime);
        Tweens.Stop(countDown.Transform);
        countDown.Transform.LocalScale = new(1.3f);
        countDown.Transform.ScaleTo(1, 0.4f);
    }

    public override void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas,
        DataIn dataPlace, IReadOnlyList<PvPPlayerData> disconnectedPlayers)
    {
        foreach (var gone in disconnectedPlayers)
            PanelOf(gone.localPosIndex)?.SetData(null, isGameStarted, gone.localPosIndex);
        foreach (var data in listPlayerDatas)
            if (data != null && PanelOf(data.localPosIndex) is { } panel)
            {
                panel.SetData(data, isGameStarted, data.localPosIndex);
                Listen(panel, data);
            }
        Crown();
        if (!Mode.HasTeams || Flow.PVPController is not PVPTeamGameFlowHandler teams)
            return;
        (waveTeamA.Text, waveTeamB.Text) = PvpMultiverseManager.IsRunning(PvpMultiverseModeType.ChickenDinner)
            ? ($"x{teams.GetMyTeamItems()}", $"x{teams.GetTeamOptItems()}")
            : ($"{teams.GetMyTeamAWave()}", $"{teams.GetTeamOptWave()}");
    }

    PVPPlayerInGame PanelOf(int position) => playerInGames.ElementAtOrDefault(position);

    protected virtual bool IsMate(PvPPlayerData data) => Mode.HasTeams && data.localPosIndex == 1;

    /// <summary>A mate attacks nobody here, and talks; rivals of a team are not heard.</summary>
    void Listen(PVPPlayerInGame panel, PvPPlayerData data)
    {
        var chat = InGameChatManager.Instance;
        if (data.localPosIndex == 0)
        {
            if (data.chatCode != 0)
                chat?.ShowMyShortChat(data.chatCode);
            return;
        }
        var isMate = IsMate(data);
        panel.OpponentPVPSkinStartEvent = OpponentPVPSkinStartEvent;
        panel.OpponentPVPSkinEndEvent = OpponentPVPSkinEndEvent;
        if (!isMate)
        {
            panel.OpponentPVPSuperWingStartEvent = OpponentPVPSuperWingEventStart;
            panel.OpponentPVPDroneSkillStartEvent = OpponentPVPDroneSkillEventStart;
        }
        if (chat == null || Mode.HasTeams && !isMate)
            return;
        if (isMate)
            OfferRevive(chat, data);
        else
        {
            if (data.chatAfterMacth)
                chat.OpponentRegisterGoChat(data.chatSenderID);
            if (data.replayAfterMath)
                chat.OpponentRegisterReplay();
        }
        if (data.chatCode != 0)
            chat.ShowOptShortChat(data.chatCode, data.localPosIndex);
    }

    static void OfferRevive(InGameChatManager chat, PvPPlayerData mate)
    {
        if (Player.Instance is { IsDeath: true })
            chat.SetRevive(0, mate.bSupport == 0);
        else if (mate.isDefeat)
            chat.SetRevive(1, ItemManager.activeSupport && ItemManager.typeActiveSupport == 0);
        else
            chat.SetRevive(0, false);
    }
}
