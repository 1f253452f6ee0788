namespace Torvane;

/// <summary>What one side wants after the match, as this game sees it.</summary>
public enum RegisterStatus { None, Registed, Waiting, OK }

/// <summary>
/// Signals to the other players of a match, behind a press on the own panel: faces, emotes, a few words, and in the
/// last part of the match the wish for a rematch or a chat. They travel in the player's record.
/// </summary>
public sealed partial class InGameChatManager : SimpleSingleton<InGameChatManager>
{
    /// <summary>Opens it without the pointer, which flies the ship.</summary>
    public const Key OpeningKey = Key.C;

    const int ClearAfter = 2, Cooldown = 6, CloseAfter = 3, Nothing = -1;

    public Button controlButton;
    public Toggle chatSetting;
    public SceneObject controlPanel, replayNoti, goChatNoti, panelNoti;
    public Button[] emotionButtons = [], moodMsgButtons = [];
    public ChatMood myChatMood;

    /// <summary>By place; the first is the player's own, and empty.</summary>
    public ChatMood[] optChatMoods = [];

    public SmallButton replayAfterMatchButton, goChatAfterMatchButton, btnRevive;
    public bool isRegisterReplay, isOptRegisterReplay, isRegisterGoChat, isOptRegisterGoChat;
    public string optChatSenderId = "";

    int myCurrentChatCode = Nothing;
    readonly Dictionary<int, int> optCurrentChatCodes = [];

    static GameManager Battle => GameManager.Instance;

    static bool IsArena => ItemManager.pvpMode == PvPMode.PVPArena;

    public bool isHiding => !controlPanel.ActiveSelf;

    public static RegisterStatus GetRegisterStatus(bool isMyRegisterStatus, bool isOptRegisterStatus) =>
        (RegisterStatus)((isMyRegisterStatus ? 1 : 0) + (isOptRegisterStatus ? 2 : 0));

    public bool IsReplayAfterMatch() => isRegisterReplay && isOptRegisterReplay;

    public bool IsGoChatAfterMatch() => isRegisterGoChat && isOptRegisterGoChat;

    /// <summary>What follows the match is settled, and begins by itself.</summary>
    public bool IsAgreed => IsReplayAfterMatch() || IsGoChatAfterMatch();

    protected override void OnFrame()
    {
        if (Input.Down(OpeningKey) && controlButton.Interactable && ZELPlugins.PopupManager.IsScreenFree)
            ToggleControlPanel();
    }

    public void HideControlButton()
    {
        HideControlPanel();
        Cancel(Open);
        controlButton.Interactable = false;
    }

    public void ToggleControlPanel()
    {
        Cancel(HideControlPanel);
        if (IsReplayAfterMatch())
            replayNoti.SetActive(false);
        if (IsGoChatAfterMatch())
            goChatNoti.SetActive(false);
        panelNoti.SetActive(false);
        controlPanel.SetActive(isHiding);
        if (!isHiding)
            After(CloseAfter, HideControlPanel);
    }

    // What is said. Each code is followed by one that says nothing, so that the same can be said again.

    public void ShowMyShortChat(int chatCode)
    {
        if (chatCode == myCurrentChatCode)
            return;
        myCurrentChatCode = chatCode;
        myChatMood.ShowMessage(chatCode, isMine: true);
    }

    public void ShowOptShortChat(int chatCode, int position = 1)
    {
        if (ItemManager.GetShowChat() != 1 || chatCode == optCurrentChatCodes.GetValueOrDefault(position, Nothing)
            || optChatMoods.ElementAtOrDefault(position) is not { } bubble)
            return;
        optCurrentChatCodes[position] = chatCode;
        bubble.ShowMessage(chatCode, isMine: false);
    }

    public void OnEmotionClick(int index)
    {
        SendMessageWithCode(index);
        CoolDown();
    }

    public void SendMessageWithCode(int code)
    {
        Cancel(ResetState);
        Battle.SendShortChat(code);
        After(ClearAfter, ResetState);
        HideControlPanel();
    }

    static void ResetState() => Battle.SendShortChat(Nothing);

    void CoolDown()
    {
        controlButton.Interactable = false;
        Cancel(Open);
        After(Cooldown, Open);
    }

    void Open() => controlButton.Interactable = true;

    void HideControlPanel() => controlPanel.SetActive(false);

    /// <summary>A team's last message is about the one who has fallen.</summary>
    public void SetRevive(int type, bool isOn)
    {
        btnRevive.Text = Text(type == 0 ? "msg_revive_please" : "msg_revive_coming");
        btnRevive.Interactable = isOn;
    }

    public void AskRevive() => SendMessageWithCode(ChatMood.RevivePlease);

    // What follows the match: one wish at most, and only if the other has it, too.

    public void RegisterReplay()
    {
        var config = PvPGameFlowHandler.Instance.Config;
        var isGold = config.betType == BetType.Gold;
        if (!(isGold ? GoldInapp.CheckGold(config.bet) : GoldInapp.CheckCrystal(config.bet)))
        {
            DialogConfirm.Show(Text(isGold ? "msg_not_enough_gold_1" : "msg_not_enough_crystal_1", ""), null, static () => { });
            return;
        }
        isRegisterReplay = true;
        goChatAfterMatchButton.Interactable = false;
        Battle.RegisterReplay();
        ShowWish(replayAfterMatchButton, replayNoti, isRegisterReplay, isOptRegisterReplay, firstMessage: 3);
        CoolDown();
    }

    public void RegisterGoChat()
    {
        isRegisterGoChat = true;
        replayAfterMatchButton.Interactable = false;
        Battle.RegisterGoChat();
        ShowWish(goChatAfterMatchButton, goChatNoti, isRegisterGoChat, isOptRegisterGoChat, firstMessage: 5);
        CoolDown();
    }

    public void OpponentRegisterReplay()
    {
        if (isOptRegisterReplay || IsArena)
            return;
        isOptRegisterReplay = true;
        goChatAfterMatchButton.Interactable = false;
        TakeWish(replayAfterMatchButton, replayNoti, isRegisterReplay);
    }

    public void OpponentRegisterGoChat(string optChatSenderId)
    {
        if (isOptRegisterGoChat || IsArena)
            return;
        isOptRegisterGoChat = true;
        this.optChatSenderId = optChatSenderId;
        replayAfterMatchButton.Interactable = false;
        TakeWish(goChatAfterMatchButton, goChatNoti, isRegisterGoChat);
    }

    void ShowWish(SmallButton button, SceneObject notice, bool mine, bool theirs, int firstMessage)
    {
        notice.SetActive(false);
        button.Interactable = false;
        button.Text = Text(theirs ? "txt_accepted" : "txt_waiting");
        SendMessageWithCode(ChatMood.Emotions + 1 + firstMessage + (GetRegisterStatus(mine, theirs) == RegisterStatus.OK ? 1 : 0));
    }

    void TakeWish(SmallButton button, SceneObject notice, bool isMine)
    {
        button.Text = Text(isMine ? "txt_accepted" : "txt_accept");
        button.Interactable = !isMine;
        notice.SetActive(!isMine);
        panelNoti.SetActive(!isMine);
        Open();
    }

    protected override void OnWake()
    {
        base.OnWake();
        controlButton.Clicked += ToggleControlPanel;
        if (IsArena)
            replayAfterMatchButton.Interactable = goChatAfterMatchButton.Interactable = false;
        if (Battle is { Mode.HasTeams: true })
            SetRevive(0, false);
    }
}
