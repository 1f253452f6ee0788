/*
 * Builds the friends page and fills the parts that change. Build lays the person list, the search
 * sheet and the talk sheet over one another, and Refresh decides which of them are visible. The
 * list asks RowOf for a row by its index in shown, while FillTalk draws the talk with currentUser.
 * FillTalk renews the partner's row on every run, but the bubbles only when read no longer matches
 * the talk and its last line.
 */
namespace Torvane;

public partial class PopupChatSocket
{
    /// <summary>
    /// Widest line of text before it wraps; with an edge of 22 on both sides a bubble grows to 504
    /// at most.
    /// </summary>
    const float BubbleRoom = 460;

    public PlacePage page;

    protected override Element Build()
    {
        page = new PlacePage(Place.People, "tab_friends", Text("tab_friends"));
        // Status casts the selected index to OnlineFriendsStatus, so these three titles must keep
        // the order of that enum.
        page.Add(new TabBar(PersonRow.Width, [Text("tab_friends"), Text("tab_strangers"), Text("tab_search")], Turn).Pin(0.5f, 1).At(0, -172).Out(out tabs));
        // The lambda reads the field shown at each call, so a replaced list is seen; whoever
        // replaces it sets shown first and list.Count after. Turn repeats this height with room
        // taken off for search, so both must change together.
        page.Add(new PersonList(1280 - ListTop - FootBar.Room, index => RowOf(shown[index])).Pin(0.5f, 1).At(0, -ListTop).Out(out list));
        page.Add(new EmptyState("friends", "") { new SideButton(Text("btn_try_again"), SocketManager.Retry).Out(out tryAgain) }.Out(out nobody));
        // Turn moves the list down by 92 and shortens it by 238 on the search tab, which leaves
        // room for this field above and the switches below.
        page.Add(new Sheet("Search")
        {
            new Row(12)
            {
                new TextBox(500, Text("txt_player_name")) { Limit = PlayersWords.Name, Submitted = _ => ClickSearch() }.Out(out inputNameUser),
                new IconButton("search", ClickSearch, 72),
            }.Pin(0.5f, 1).At(0, -ListTop - 8),
            new Column(14)
            {
                Switch("setting_friend_notices", "ReceiveNotiSocket"), Switch("setting_challenges", "ReceiveNotiSocketPvP"),
            }.Pin(0.5f, 0).At(0, FootBar.Room + 16),
        }.Hidden().Out(out search));
        // Two sheets, so that the partner's row can be renewed without touching the bubbles and
        // their scroll position.
        page.Add(new Sheet("Talk") { new Sheet("Partner").Out(out partner), new Sheet("Said").Out(out said) }.Hidden().Out(out talk));
        // With hTChat set there is no field and input stays null, which is why Talk and OnFrame
        // test it.
        if (!UpdateProfileBehaviour.config.hTChat)
            talk.Add(new Row(12)
            {
                new TextBox(600, Text("txt_write_message")) { Limit = PlayersWords.Message }.Out(out input),
                new IconButton("next", ClickSend, 72),
            }.Pin(0.5f, 0).At(0, FootBar.Room + 10));
        return page;
    }

    /// <summary>Stored as 1 where it is off.</summary>
    static CheckBox Switch(string text, string key) =>
        new(Text(text), WKEncryptedData.GetInt(key) == 0, isOn => WKEncryptedData.SetInt(key, isOn ? 0 : 1), 560);

    PersonRow RowOf(UserDataSocket user)
    {
        var (isNew, isSearch) = (DataStorage.newIDMessFr.Contains(user.k)
            || DataStorage.newIDMessOther.Contains(user.k), Status == OnlineFriendsStatus.Setting);
        var right = new Row(10);
        AddDuel(right, user.k, 130);
        // Only somebody found by search and not yet followed gets this button. Once he is
        // followed, the reload in Refresh runs this again and he gets the chat button; a press on
        // the row itself opens the talk in both cases.
        if (isSearch && !DataStorage.Follows(user.k))
            right.Add(new SmallButton(Text("btn_follow"), () => SocketManager.FollowUser(user.k), 150, height: 62));
        else
            right.Add(new IconButton("chat", () => Talk(user.k), 62).WithBadge(isNew ? -1 : 0));
        // The last line of the talk wins over the presence, which may itself be empty.
        var line = DataStorage.LinesWith(user.k).LastOrDefault()?.t ?? Presence(user.k);
        return new(new Face(user.a, 78, isHere: DataStorage.IsOnline(user.k), clicked: () => ItemManager.ShowUserProfile(user.k)),
            user.n, PlayersWords.Clean(line, PlayersWords.Message), right, isNew ? Ink.Gold : null, clicked: () => Talk(user.k));
    }

    /// <summary>Not for who is known to be away.</summary>
    static void AddDuel(Row buttons, string userId, float width, string palette = null)
    {
        // Somebody of whom nothing is known is neither online nor away, and gets the button too.
        // The invitation goes out from the callback of HideAllPopup, not at the press itself.
        if (SocketManager.CanDuel && !DataStorage.IsAway(userId))
            buttons.Add(new SmallButton(Text("btn_duel"),
                () => ZELPlugins.PopupManager.Instance.HideAllPopup(() => SocketManager.InvitePvP(userId)), width, palette, height: 62));
    }

    static string Presence(string userId) => DataStorage.IsOnline(userId) ? Text("online") : DataStorage.IsAway(userId) ? Text("txt_away") : "";

    /// <summary>What he is writing stays as it is; so does the place where he reads, until something new is said.</summary>
    void FillTalk()
    {
        DataStorage.MarkRead(currentUser);
        var lines = DataStorage.LinesWith(currentUser);
        // Show can open a talk before any list is filled, so the person is sought in shown, then
        // among those online, then in People. If all fail he has an empty name and avatar 0, but
        // keeps his id, so the talk still works.
        var who = shown.Concat(DataStorage.listUserOnline).FirstOrDefault(user => user.k == currentUser)
            ?? new(currentUser, People.Find(currentUser)?.Name ?? "", People.Find(currentUser)?.Avatar ?? 0);
        // Takes the first child until none is left, so it ends only because DestroyNow removes the
        // child at once; a delayed removal would loop for ever.
        while (partner.Transform.Count > 0)
            partner.Transform[0].Host.DestroyNow();
        var actions = new Row(10);
        AddDuel(actions, who.k, 150, "gold");
        partner.Add(new PersonRow(new Face(who.a, 78, isHere: DataStorage.IsOnline(who.k), clicked: () => ItemManager.ShowUserProfile(who.k)),
            who.n, Presence(who.k), actions).Pin(0.5f, 1).At(0, -172));
        // Refresh also runs on changes that have nothing to do with this talk; leaving here keeps
        // the bubbles and the place scrolled to. Talk resets read to default, whose null name
        // matches no open talk, so a newly opened one is drawn even if it has no lines.
        if (read == (currentUser, lines.LastOrDefault()))
            return;
        read = (currentUser, lines.LastOrDefault());
        while (said.Transform.Count > 0)
            said.Transform[0].Host.DestroyNow();
        var talked = new Column(12, PersonRow.Width, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 10) };
        foreach (var line in lines)
            talked.Add(Bubble(line));
        talked.Rebuild();
        // Height kept free under the bubbles for the row with the text field.
        const float Below = 96;
        var view = new ScrollView(PersonRow.Width, 1280 - 290 - FootBar.Room - Below, layout: talked).Pin(0.5f, 1).At(0, -286);
        said.Add(view);
        // An offset beyond any content asks for the very end, where the last line stands.
        view.Offset = new(0, float.MaxValue);
    }

    /// <summary>The player's own are blue, at the right.</summary>
    static Element Bubble(ChatReceipt line)
    {
        const float Edge = 22, Size = 25;
        var isOwn = line.fK == GAMESTATE.user_id;
        var text = new Label(PlayersWords.Clean(line.t, PlayersWords.Message), Size, null, BubbleRoom, 0, isOwn ? Align.Right : Align.Left, wrap: true) { Rich = false };
        // A text 100 wide gives a bubble of 144; one of 700 has wrapped at 460 and gives 504.
        var (wide, high) = (Math.Min(BubbleRoom, text.TextWidth) + Edge * 2, text.TextHeight + Edge);
        // The label keeps the full 460 even in a narrower bubble. Text alignment and pin are on
        // the same side, so the words still start at that bubble's edge and the spare width stays
        // empty.
        text.Rect.Size = new(BubbleRoom, text.TextHeight);
        var bubble = new Image("ui/card", wide, high, isOwn ? new(0.5f, 0.85f, 1.6f) : Color.White);
        bubble.Add(text.Pin(isOwn ? 1 : 0, 0.5f).At(isOwn ? -Edge : Edge, 0));
        var row = new Row(10, PersonRow.Width, high, isOwn ? Align.Right : Align.Left);
        if (!isOwn)
            row.Add(new Face(line.fA, 56, clicked: () => ItemManager.ShowUserProfile(line.fK)));
        row.Add(bubble);
        return row;
    }
}
