namespace Torvane;

/// <summary>
/// The player's friends: who is here comes first. A press on one opens the talk with him; a second page has strangers who wrote, a third finds people.
/// </summary>
public sealed partial class PopupChatSocket : SingletonPopup<PopupChatSocket>
{
    public enum OnlineFriendsStatus { Friends, Other, Setting }

    const float ListTop = 250;

    public TabBar tabs;
    public PersonList list;
    public Sheet search, talk, partner, said;
    public EmptyState nobody;
    public SideButton tryAgain;
    public TextBox inputNameUser, input;

    /// <summary>With whom the player talks; nobody while he looks at a list.</summary>
    public string currentUser = "";

    List<UserDataSocket> shown = [];

    /// <summary>Whose talk stands there, up to which line.</summary>
    (string With, ChatReceipt Last) read;

    public static bool IsShown => hasInstance && _instance.IsShowed;

    OnlineFriendsStatus Status => (OnlineFriendsStatus)tabs.Selected;

    [Tab(Place.People, 15)]
    static PlaceTab Tab() => new("friends", "tab_friends", static () => Show(""))
    {
        FromLevel = SocketManager.FirstLevel, Sign = static () => DataStorage.newIDMessFr.Count + DataStorage.newIDMessOther.Count,
    };

    /// <param name="userId">Whose talk is opened at once, or empty.</param>
    public static void Show(string userId)
    {
        SocketManager.Login();
        var ui = Instance;
        ui.Open();
        if (!string.IsNullOrEmpty(userId))
            ui.Talk(userId);
        else
            ui.Refresh();
    }

    /// <summary>From a talk back leads to the list.</summary>
    public override void Hide()
    {
        if (currentUser == "")
        {
            base.Hide();
            return;
        }
        currentUser = "";
        Refresh();
    }

    public void Talk(string userId)
    {
        if (input != null && userId != currentUser)
            input.Text = "";
        (currentUser, read) = (userId, default);
        Refresh();
    }

    public void ClickSearch()
    {
        var name = PlayersWords.TrimName(inputNameUser.Text);
        if (name == "")
            return;
        if (WKMonoAccount.numId is { Length: > 1 } own && name.EndsWith(own, StringComparison.Ordinal))
        {
            UIFriendLeaderboard.ShowOwn();
            return;
        }
        UIWating.Show();
        SocketManager.Search(name, () => UIWating.Hide(() => ShowFound(DataStorage.resultSearch)), () => UIWating.Hide(() => ShowFound([])));
    }

    /// <summary>What could not be sent stays in the field.</summary>
    public void ClickSend()
    {
        var text = PlayersWords.Clean(input.Text, PlayersWords.Message);
        if (text == "")
            return;
        if (SocketManager.Say(currentUser, text))
            input.Text = "";
        else
            ToastManager.Show(Text("txt_not_sent"));
    }

    protected override void OnEnabled() => SocketManager.Changed += Refresh;

    protected override void OnDisabled()
    {
        SocketManager.Changed -= Refresh;
        base.OnDisabled();
    }

    protected override void OnFrame()
    {
        if (currentUser == "" || !Input.Down(Key.Enter) || input is not { IsFocused: true })
            return;
        Input.Use(Key.Enter); // he goes on writing
        ClickSend();
    }

    internal void ShowFound(List<UserDataSocket> people)
    {
        if (this == null)
            return;
        shown = people;
        list.Count = people.Count;
        ShowNobody("txt_player_missing");
    }

    /// <param name="why">What it says if the line is open.</param>
    void ShowNobody(string why)
    {
        nobody.Host.SetActive(shown.Count == 0);
        nobody.InChildren<Label>(inactive: true).Text = Text(SocketManager.IsOpen ? why : "msg_check_internet");
        tryAgain.Host.SetActive(!SocketManager.IsOpen);
    }

    void Refresh()
    {
        var isTalk = currentUser != "";
        talk.Host.SetActive(isTalk);
        foreach (var part in new Component[] { tabs, list })
            part.Host.SetActive(!isTalk);
        search.Host.SetActive(!isTalk && Status == OnlineFriendsStatus.Setting);
        if (!search.Host.ActiveSelf)
            nobody.Host.SetActive(false);
        tabs.badges[0].Count = DataStorage.newIDMessFr.Count;
        tabs.badges[1].Count = DataStorage.newIDMessOther.Count;
        if (isTalk)
        {
            FillTalk();
            return;
        }
        if (Status == OnlineFriendsStatus.Setting)
        {
            list.Reload(); // whom he follows by now has no button for it any more
            return;
        }
        shown = Status == OnlineFriendsStatus.Friends ? [.. DataStorage.listUserOnline.Concat(Away())] : [.. DataStorage.listOtherUserSendText];
        list.Count = shown.Count;
        ShowNobody(Status == OnlineFriendsStatus.Friends ? "txt_no_friend_online" : "txt_no_stranger");
    }

    void Turn(int _)
    {
        // The search has its field above the people, and the switches below them.
        var (above, below) = Status == OnlineFriendsStatus.Setting ? (92, 146) : (0, 0);
        list.At(0, -ListTop - above);
        list.Rect.Height = 1280 - ListTop - FootBar.Room - above - below;
        (shown, list.Count) = ([], 0);
        nobody.Host.SetActive(false);
        Refresh();
        if (Status == OnlineFriendsStatus.Setting && inputNameUser.Text == "")
            SocketManager.Search("", () => // somebody to begin with
            {
                if (this != null && Status == OnlineFriendsStatus.Setting)
                    ShowFound(DataStorage.resultSearch);
            }, static () => { });
    }

    /// <summary>Friends who are not here now: whom the player follows, or has talked with in this run.</summary>
    static IEnumerable<UserDataSocket> Away() =>
        from id in DataStorage.Friends.Union(DataStorage.dataChatFriends.Keys)
        where !DataStorage.IsOnline(id)
        select People.Find(id) into person
        where person != null
        select new UserDataSocket(person.Id, person.Name, person.Avatar);
}
