/*
 * Lays out the scene with three ranking tabs and fills it from the lists in GAMESTATE. Build makes
 * the page and hands its parts to the board through Out. OnBegin, a chosen tab and the buttons of
 * the empty states then call Load, which clears the view, shows the wait sign and gives Read a
 * callback. Read lets the shared lists be filled where needed, and the callback ends in Show,
 * which sets the row count and makes the player's own row anew. Rows come from RowOf, which reads
 * whatever list Shown names at that moment, so list.Count has to fit that list.
 */
namespace Torvane;

/// <summary>The boards: the world, the player's country, his friends. His own row stays in view.</summary>
public class ManagerLeaderBoard : Component
{
    const float ListTop = 250;

    public TabBar tabs;
    public PersonList list;
    public Sheet own;
    public WaitSign waiting;
    public EmptyState noAnswer, noFriends, noCountry;

    /// <summary>
    /// Looked up anew at each use, so it follows the open tab. It hands out the shared list itself,
    /// which TestQueryLeaderboard refills in place.
    /// </summary>
    protected virtual List<User> Shown => tabs.Selected switch { 0 => GAMESTATE.USall, 1 => GAMESTATE.UScontry, _ => GAMESTATE.friend };

    /// <summary>The player's place on the open board; empty or a dash where he has none.</summary>
    protected virtual string Rank => tabs.Selected switch { 0 => GAMESTATE.rankGlobal, 1 => GAMESTATE.rankCountry, _ => PlaceIn(Shown) };

    [Scene("NewLeaderBoard")]
    internal static IEnumerable<SceneObject> Build() => Build(new ManagerLeaderBoard(), Share.Button("ranking"));

    /// <summary>
    /// A derived class can pass its own board and keep this page, since Shown, Rank, Read and Open
    /// are virtual.
    /// </summary>
    protected static IEnumerable<SceneObject> Build(ManagerLeaderBoard board, Element helper)
    {
        var page = new PlacePage(Place.People, "btn_ranking", Text("btn_ranking"), helper) { board };
        // With the foot bar hidden a margin of 20 is enough. The height of the list and the place
        // of the own row both hang on this value.
        var room = page.foot.Host.ActiveSelf ? FootBar.Room : 20;
        // The tab bears the country's name only if the code has two letters. Show applies the same
        // test before it fills that tab, so the two have to change together.
        page.Add(new TabBar(PersonRow.Width,
            [Text("btn_world"), FlagManager.GetMyContryCode().Length == 2 ? FlagManager.GetMyContryName() : Text("txt_country"), Text("tab_friends")],
            _ => board.Load()).Pin(0.5f, 1).At(0, -172).Out(out board.tabs));
        // Of 1280 the list gets what ListTop, the foot, the own row and 24 for gaps leave over.
        // The own row stands 8 above the foot, so 16 remain between it and the list.
        page.Add(new PersonList(1280 - ListTop - room - PersonRow.High - 24, index => board.RowOf(index)).Pin(0.5f, 1).At(0, -ListTop).Out(out board.list));
        page.Add(new Sheet("Own").Sized(PersonRow.Width, PersonRow.High).Pin(0.5f, 0).At(0, room + 8).Out(out board.own));
        page.Add(new WaitSign().Hidden().Out(out board.waiting));
        page.Add(new EmptyState("world", Text("msg_check_internet")) { new SideButton(Text("btn_try_again"), board.Load) }.Hidden().Out(out board.noAnswer));
        page.Add(new EmptyState("friends", Text("txt_how_to_follow")).Hidden().Out(out board.noFriends));
        page.Add(new EmptyState("world", Text("txt_which_country")) { new SideButton(Text("btn_country"), () => DialogSelectCountry.Show(board.Load)) }.Hidden()
            .Out(out board.noCountry));
        yield return new Canvas("Boards") { page }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Screen } };
    }

    /// <summary>What is known is shown at once.</summary>
    public void Load()
    {
        // Kept for End, which may run long after this call.
        var tab = tabs.Selected;
        noAnswer.Host.SetActive(false);
        noFriends.Host.SetActive(false);
        noCountry.Host.SetActive(false);
        // The rows go before the request starts, because the reply clears and refills the list
        // behind them. A count of 0 also keeps ShowPresence from bringing rows back in the
        // meantime.
        list.Count = 0;
        waiting.Host.SetActive(true);
        Read(tab, End);

        void End(bool isRead)
        {
            // A late reply is dropped if the board is gone or another tab is open: after a change
            // from 0 to 2, the reply for 0 must not end the waiting of 2.
            if (this == null || tab != tabs.Selected)
                return;
            waiting.Host.SetActive(false);
            noAnswer.Host.SetActive(!isRead);
            if (isRead)
                Show();
        }
    }

    /// <summary>
    /// GEttop30 tells that the world and country boards have to be read again. Both are read in one
    /// go, the country only after the world has succeeded, and only the country's success clears
    /// the flag; after a failure the next Load asks for both. With the flag down, whenDone runs
    /// before Read returns.
    /// </summary>
    protected virtual void Read(int tab, Action<bool> whenDone)
    {
        FirebaseManager.GetDataUser(); // what he has reached since the last time
        if (tab == 2)
            TestQueryLeaderboard.QueryLeaderBoardFriend(whenDone);
        else if (!FirebaseManager.GEttop30)
            whenDone(true);
        else
            TestQueryLeaderboard.RequestLeaderBoardGlobal(isRead =>
            {
                if (isRead)
                    TestQueryLeaderboard.RequestLeaderBoardCountry(whenDone);
                else
                    whenDone(false);
            });
    }

    protected virtual void Open(User user)
    {
        if (user.k == GAMESTATE.Us.k)
            UIFriendLeaderboard.ShowOwn();
        else
            ItemManager.ShowUserProfile(user.k);
    }

    /// <summary>
    /// FindIndex gives -1 for a missing player, so he gets "0", and Row prints no place for 0. At
    /// index 2 he gets "3".
    /// </summary>
    protected static string PlaceIn(List<User> board) => $"{board.FindIndex(static user => user.k == GAMESTATE.Us.k) + 1}";

    protected override void OnBegin() => Load();

    protected override void OnEnabled() => SocketManager.Changed += ShowPresence;

    /// <summary>
    /// The event is static and would go on calling a board that is no longer shown.
    /// </summary>
    protected override void OnDisabled() => SocketManager.Changed -= ShowPresence;

    /// <summary>Friends come and go.</summary>
    void ShowPresence()
    {
        // An empty list is left alone: it is still loading, got no answer or has nobody to show.
        if (list.Count > 0)
            list.Count = Shown.Count;
    }

    void Show()
    {
        var hasBoard = tabs.Selected != 1 || FlagManager.GetMyContryCode().Length == 2;
        list.Count = hasBoard ? Shown.Count : 0;
        // A newly shown board starts at its top.
        list.Offset = default;
        // A single entry counts as no friends, too, since the player himself can be in this list;
        // PlaceIn looks for him there.
        noFriends.Host.SetActive(tabs.Selected == 2 && Shown.Count <= 1);
        noCountry.Host.SetActive(!hasBoard);
        // The loop counts the children again after each round, so they have to be destroyed at
        // once; a delayed removal would keep it running.
        while (own.Transform.Count > 0)
            own.Transform[0].Host.DestroyNow();
        own.Add(Row(GAMESTATE.Us, Rank, isOwn: true));
    }

    PersonRow RowOf(int index) => Row(Shown[index], $"{index + 1}", Shown[index].k == GAMESTATE.Us.k);

    PersonRow Row(User user, string rank, bool isOwn)
    {
        // "7" gives place 7 and the prefix "7. ". "300+" is no number, so place stays 0, but its
        // plus sign lets it stand as "300+ ". A dash, an empty text or "0" gives no prefix.
        _ = int.TryParse(rank, out var place);
        var right = new Row(14) { PersonRow.Cup(place) };
        // In the order in which they count.
        right.Add(new Column(2)
        {
            new Label(Text("txt_level_short", Math.Max(1, user.c)), 27, width: 190, height: 36, align: Align.Right) { Outline = 2 },
            new Row(14, 190, 32, Align.Right) { Figure("star", user.d), Figure("map/endless", user.b) },
        });
        right.Add(new LeagueMark(PVPPointCalculator.GetLevelPvP(user.pvpPoint), 62));
        // Only the own row asks for the stored name; while there is none, it says "you" in place
        // of user.n.
        var name = isOwn && string.IsNullOrEmpty(SyncDataUtil.GetNameUser("")) ? Text("txt_you") : user.n;
        // The own face is never marked as online. A level below 1 is shown as 1.
        var face = new Face(user.offlineAvatar, 78, user.idCountry, !isOwn && DataStorage.IsOnline(user.k), () => Open(user), Face.FrameOf(user.userLv))
            .WithLevel(Math.Max(1, user.userLv));
        return new(face, (place > 0 ? $"{place}. " : rank is [.., '+'] ? $"{rank} " : "") + PlayersWords.Clean(name, PlayersWords.Name), UIPVPRanking.About(user.clanName, user.vip), right,
            isOwn: isOwn, clicked: () => Open(user),
            emblem: GAMESTATE.GetEmblem(user.clanName, user.clanAvatar, user.clanAvatarVip));

        static Row Figure(string icon, int number) => new(4) { new Icon(icon, 28), new Label(Grouped(number), 23, Ink.Gold) };
    }
}
