/*
 * Shows the other players' panels, the crown and the clocks of a live match, driven by the
 * overrides that the match events call. Both countdowns end in ShowCount and share one label, kept
 * apart by two flags. Player updates go through PanelOf to the panel of that position, then to
 * Listen, which wires attacks and chat by whether the sender is the player, his mate or a rival.
 * Position 0 is the player himself, and in a team match position 1 is his mate.
 */
using System.Globalization;

namespace Torvane;

// What is seen of the others, and of the clocks.
public partial class PvPGameManager
{
    readonly HashSet<int> told = [];

    /// <summary>Who leads has the crown.</summary>
    public override void OnChangeLeaderEvent(int positionIndex)
    {
        // Mates share the crown: in a team match leader 0 crowns panels 0 and 1, while leader 2
        // crowns panel 2 alone.
        foreach (var panel in playerInGames)
            panel.Lead(panel.Position == positionIndex || pvpTeam && positionIndex == 0 && panel.Position == 1);
    }

    public override void ShowMsgWaitOptPlaying(bool active) => waitFinishMsg?.SetActive(active);

    public override void ShowMsgWaitWhileCountdownResult(bool active) => waitFinishMsg?.SetActive(active);

    // The count after a leader's fall and that of the last seconds share a place. Whichever shows first keeps it until it is over.

    public override void OnCountDownTickEvent(string remainTimeInSeconds)
    {
        // An empty text ends this count and frees the place for the last seconds.
        if (remainTimeInSeconds == "")
        {
            isCountdownTick = false;
            ShowCount("");
        }
        else if (!isCountdownEndingTick)
        {
            // Set before ShowCount, which reads it to decide whether the waiting text changes too.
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

    public override void OnCountDownEndMatchTickEvent(string remainTimeInSeconds) => timeController?.UpdatePvPRemainTime(remainTimeInSeconds);

    void ShowCount(string seconds)
    {
        if (countDown == null)
            return;
        // Text that is no whole number, the empty one included, wipes the label and leaves
        // _remainingTime as it was.
        if (!int.TryParse(seconds, NumberStyles.Integer, CultureInfo.InvariantCulture, out var left))
        {
            countDown.Text = "";
            return;
        }
        _remainingTime = timeController != null ? timeController.CorrectTime(left) : left;
        countDown.Text = _remainingTime.ToString(CultureInfo.InvariantCulture);
        if (isCountdownTick)
            txtWait.Text = Text("txt_result_in", _remainingTime);
        // A pulse still running would go on changing the scale, so it is stopped before the label
        // jumps to 1.3 and shrinks back.
        Tweens.Stop(countDown.Transform);
        countDown.Transform.LocalScale = new(1.3f);
        countDown.Transform.ScaleTo(1, 0.4f);
    }

    public override void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas, DataIn dataPlace, IReadOnlyList<PvPPlayerData> disconnectedPlayers)
    {
        // Those who left are cleared first, so a present player at the same position is drawn last
        // and stays.
        foreach (var gone in disconnectedPlayers)
            PanelOf(gone.localPosIndex)?.SetData(null, isGameStarted, gone.localPosIndex);
        foreach (var data in listPlayerDatas)
            if (data != null && PanelOf(data.localPosIndex) is { } panel)
            {
                panel.SetData(data, isGameStarted, data.localPosIndex);
                Listen(panel, data);
            }
        if (!pvpTeam || Flow.PVPController is not PVPTeamGameFlowHandler teams)
            return;
        (waveTeamA.Text, waveTeamB.Text) = ($"{teams.GetMyTeamAWave()}", $"{teams.GetTeamOptWave()}");
    }

    /// <summary>
    /// Null for a position without a panel, so callers must check.
    /// </summary>
    PVPPlayerInGame PanelOf(int position) => playerInGames.ElementAtOrDefault(position);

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
        var isMate = pvpTeam && data.localPosIndex == 1;
        // Assigned, not added: this runs at each update, and handlers would otherwise pile up.
        panel.OpponentPVPSkinStartEvent = OpponentPVPSkinStartEvent;
        panel.OpponentPVPSkinEndEvent = OpponentPVPSkinEndEvent;
        if (!isMate)
        {
            panel.OpponentPVPSuperWingStartEvent = OpponentPVPSuperWingEventStart;
            panel.OpponentPVPDroneSkillStartEvent = OpponentPVPDroneSkillEventStart;
        }
        // Checked only after the handlers are set, so attacks are wired even without a chat.
        if (chat == null || pvpTeam && !isMate)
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
        // The player's own death goes first: if both are down, the mate's bSupport decides, not
        // the player's own support.
        if (Player.Instance is { IsDeath: true })
            chat.SetRevive(0, mate.bSupport == 0);
        else if (mate.isDefeat)
            chat.SetRevive(1, ItemManager.activeSupport && ItemManager.typeActiveSupport == 0);
        else
            chat.SetRevive(0, false);
    }
}
