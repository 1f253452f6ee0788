/*
 * Builds the leaderboard screen and fills it from lists kept in GAMESTATE. Choosing a tab, trying
 * again or picking a country leads to Load, which either shows the stored list or queries first
 * and shows it once the answer is in. The selected tab decides which list, rank and empty state
 * apply, so late answers are checked against it. Changes of presence only refresh rows that are
 * already on view.
 */
namespace Torvane;

/// <summary>The boards: the world, the player's country, his friends. His own row stays in view.</summary>
public sealed class ManagerLeaderBoard : Component
{
    const float ListTop = 250;

    public TabBar tabs;
    public PersonList list;
    public Sheet own;
    public WaitSign waiting;
    public EmptyState noAnswer, noFriends, noCountry;

    List<User> Shown => tabs.Selected switch { 0 => GAMESTATE.USall, 1 => GAMESTATE.UScontry, _ => GAMESTATE.friend };

    [Scene("NewLeaderBoard")]
    internal static IEnumerable<SceneObject> Build()
    {
        // Created before the page, because the callbacks below capture it and the Out calls fill
        // its fields, which Load needs.
        var board = new ManagerLeaderBoard();
        var page = new PlacePage(Place.People, "btn_ranking", Text("btn_ranking"), Share.Button("ranking")) { board };
        var room = page.foot.Host.ActiveSelf ? FootBar.Room : 20;
        page.Add(new TabBar(PersonRow.Width, [Text("btn_world"), FlagManager.GetMyContryCode().Length == 2 ? FlagManager.GetMyContryName() : Text("txt_country"), Text("tab_friends")], _ => board.Load()).Pin(0.5f, 1).At(0, -172).Out(out board.tabs));
        // The height leaves a gap of 16 above the player's own row: on a page 1280 high the list
        // ends at room + High + 24 from the bottom, and the own row's top is at room + 8 + High.
        page.Add(new PersonList(1280 - ListTop - room - PersonRow.High - 24, index => board.RowOf(index)).Pin(0.5f, 1).At(0, -ListTop).Out(out board.list));
        page.Add(new Sheet("Own").Sized(PersonRow.Width, PersonRow.High).Pin(0.5f, 0).At(0, room + 8).Out(out board.own));
        page.Add(new WaitSign().Hidden().Out(out board.waiting));
        page.Add(new EmptyState("world", Text("msg_check_internet")) { new SideButton(Text("btn_try_again"), board.Load) }.Hidden().Out(out board.noAnswer));
        page.Add(new EmptyState("friends", Text("txt_how_to_follow")).Hidden().Out(out board.noFriends));
        page.Add(new EmptyState("world", Text("txt_unknown")) { new SideButton(Text("btn_country"), () => DialogSelectCountry.Show(board.Load)) }.Hidden().Out(out board.noCountry));
        yield return new Canvas("Boards") { page }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Screen } };
    }

    /// <summary>What is known is shown at once.</summary>
    public void Load()
    {
        // Kept for End, which compares it with the tab selected when the answer comes.
        var tab = tabs.Selected;
        noAnswer.Host.SetActive(false);
        noFriends.Host.SetActive(false);
        noCountry.Host.SetActive(false);
        list.Count = 0;
        // The world and the country are queried only while GEttop30 is true; friends are queried
        // on each load.
        if (tab < 2 && !FirebaseManager.GEttop30)
        {
            Show();
            return;
        }
        waiting.Host.SetActive(true);
        if (tab == 2)
            TestQueryLeaderboard.QueryLeaderBoardFriend(End);
        else
            TestQueryLeaderboard.RequestLeaderBoardGlobal(isRead =>
            {
                // The country's board is requested only after the world's was read; a failure of
                // the first ends the load.
                if (isRead)
                    TestQueryLeaderboard.RequestLeaderBoardCountry(End);
                else
                    End(false);
            });

        void End(bool isRead)
        {
            // Drops an answer that comes after the screen is gone or the tab has changed.
            if (this == null || tab != tabs.Selected)
                return;
            waiting.Host.SetActive(false);
            noAnswer.Host.SetActive(!isRead);
            if (isRead)
                Show();
        }
    }

    protected override void OnBegin() => Load();

    /// <summary>
    /// Changed outlives this component, so OnDisabled must take off the handler added here.
    /// </summary>
    protected override void OnEnabled() => SocketManager.Changed += ShowPresence;

    protected override void OnDisabled() => SocketManager.Changed -= ShowPresence;

    /// <summary>Friends come and go.</summary>
    void ShowPresence()
    {
        // Setting the count again is meant to renew the rows, whose faces ask who is online. An
        // empty list, as during a load, is left alone.
        if (list.Count > 0)
            list.Count = Shown.Count;
    }

    void Show()
    {
        list.Count = Shown.Count;
        list.Offset = default;
        // One entry still counts as no friends, since the player himself can be in this list.
        noFriends.Host.SetActive(tabs.Selected == 2 && Shown.Count <= 1);
        noCountry.Host.SetActive(tabs.Selected == 1 && FlagManager.GetMyContryCode().Length != 2);
        while (own.Transform.Count > 0)
            own.Transform[0].Host.DestroyNow();
        // Among friends the rank is the position in the list; a player who isn't found gives -1 +
        // 1 = 0, which Row shows without a number.
        var rank = tabs.Selected switch { 0 => GAMESTATE.rankGlobal, 1 => GAMESTATE.rankCountry, _ => $"{Shown.FindIndex(static user => user.k == GAMESTATE.Us.k) + 1}" };
        own.Add(Row(GAMESTATE.Us, rank, isOwn: true));
    }

    PersonRow RowOf(int index) => Row(Shown[index], $"{index + 1}", Shown[index].k == GAMESTATE.Us.k);

    static PersonRow Row(User user, string rank, bool isOwn)
    {
        // A rank that isn't a plain number leaves place at 0, and the name then gets no "0. "
        // before it.
        _ = int.TryParse(rank, out var place);
        var right = new Row(14) { PersonRow.Cup(place) };
        right.Add(new Row(4) { new Icon("star", 32), new Label(Grouped(user.d), 25, Ink.Gold) });
        right.Add(new LeagueMark(PVPPointCalculator.GetLevelPvP(user.pvpPoint), 62));
        // The player's own row says "you" until he has a name.
        var name = isOwn && string.IsNullOrEmpty(SyncDataUtil.GetNameUser("")) ? Text("txt_you") : user.n;
        var line = Text("txt_level_x", Math.Max(1, user.c)) + (string.IsNullOrEmpty(user.clanName) ? "" : "  " + user.clanName);
        return new(new Face(user.offlineAvatar, 78, user.idCountry, !isOwn && DataStorage.IsOnline(user.k), () => Open(user, isOwn)), (place > 0 ? $"{place}. " : "") + PlayersWords.Clean(name, PlayersWords.Name), line, right, isOwn: isOwn);
    }

    static void Open(User user, bool isOwn)
    {
        if (isOwn)
            UIFriendLeaderboard.ShowOwn();
        else
            ItemManager.ShowUserProfile(user.k);
    }
}
