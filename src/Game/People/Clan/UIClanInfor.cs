/*
 * Shows one clan, the player's own or another, with its head and the list of its members.
 * ShowInfor is the way in: it fills the page from a reply and then opens it, and Visit, InitClan
 * and a successful ClickJoin lead there. Build makes the controls, Fill writes a clan into them
 * and decides which buttons show, and MakeRow and FillRow serve the list, which uses its rows
 * again for other members. Refresh reads the clan anew, but only for the page of the player's own
 * clan.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>A clan: its emblem, its place among the others, and what each member has brought it this season.</summary>
public sealed class UIClanInfor : SingletonPopup<UIClanInfor>, IFollowsPlayer
{
    public const int FromLevel = 21;

    const float Width = 680, RowHeight = 84;

    public Image emblem;
    public Label txtName, txtRank, txtPoint;
    public RecycledList members;
    public IconButton btnWrite, btnInvite;
    public Row own;
    public MainButton btnJoin;
    public Badge gift, share;

    ClanInfo clan;

    /// <summary>The player is one of its members.</summary>
    bool isOwn;

    List<MemberInfo> shown = [];

    /// <summary>
    /// Looks at hasInstance first and then at _instance, so that a mere question does not bring the
    /// page into being.
    /// </summary>
    static bool IsOwnOpen => hasInstance && _instance.isOwn;

    /// <summary>
    /// The sign on the tab adds up gifts not yet taken and what waits at the boss: 1 gift and 1
    /// share make 2.
    /// </summary>
    [Tab(Place.People, 30)]
    static PlaceTab Tab() => new("clan", "btn_clan", HomeController.EnterClan) { FromLevel = FromLevel, Sign = static () => UIClanAid.Waiting + ClanBossHome.Waiting };

    public static void ShowInfor(ReadFullClanInfoResponse reply)
    {
        var ui = Instance;
        ui.Fill(reply);
        // Fill must come first, as it sets the list searched here. In another clan the player is
        // not found, FindIndex gives -1, and Max turns that into the top row.
        ui.members.ShowEntry(Math.Max(0, ui.shown.FindIndex(static member => member.userId == GAMESTATE.user_id)));
        ui.Open();
    }

    /// <summary>The player's clan has got points: its page shows them.</summary>
    public static void Refresh()
    {
        // Asked here and again when the reply comes, since the page may by then be closed or show
        // another clan, which must not be overwritten. A failure stays silent, for the player did
        // not ask for this.
        if (IsOwnOpen)
            PavoRequestBehaviour.ReadFullClanInfor(GAMESTATE.user_id, "", static reply =>
            {
                if (IsOwnOpen)
                    _instance.Fill(reply);
            }, static _ => { });
    }

    /// <summary>With a new season all begin at nothing.</summary>
    void IFollowsPlayer.Refresh() => Refresh();

    public static void Visit(string clanId)
    {
        UIWating.Show();
        // The reverse of InitClan: no user id, but the clan's. Nothing is stored in GAMESTATE, so
        // a visit leaves the player's own clan as it was.
        PavoRequestBehaviour.ReadFullClanInfor("", clanId, static reply => UIWating.Hide(() => ShowInfor(reply)), static reason => UIWating.Hide(reason));
    }

    /// <summary>The player leaves his own for this one.</summary>
    public void ClickJoin() => DialogConfirm.Show(Text("txt_join_clan", clan.name), () =>
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new JoinClanRequest { userId = GAMESTATE.user_id, clanId = clan.clanId }, static reply => UIWating.Hide(() =>
        {
            // InitClan is handed on to run with the closing of the popups; it reads the new clan
            // and stores it as the player's own.
            if (reply.status == Reply.OK)
                ZELPlugins.PopupManager.Instance.HideAllPopup(PavoRequestBehaviour.InitClan);
            else
                ToastManager.Show(PavoRequestBehaviour.ConvertClanSttToString(reply.status));
        }));
    }, static () => { });

    /// <summary>To all of them at once.</summary>
    public void ClickWrite() =>
        PopupSentMail.Show(Text("txt_all_members"),
            string.Concat(shown.Where(static member => member.userId != GAMESTATE.user_id).Select(static member => "," + member.userId)));

    protected override Element Build()
    {
        const float ListTop = 544;
        // Head sets most of the controls that Fill writes to, so it belongs to the build and
        // cannot wait until the page opens.
        var page = new PlacePage(Place.People, "btn_clan", Text("btn_clan"), new IconButton("trophy", UIClanTour.Load, 72)) { Head() };
        // The list takes what is left below the head, which depends on whether the page has a
        // foot: without one 1280 - 544 - 20 = 716, about eight and a half rows of 84.
        var room = 1280 - ListTop - (page.foot.Host.ActiveSelf ? FootBar.Room : 20);
        page.Add(new RecycledList(Width, room, RowHeight, MakeRow, FillRow).Pin(0.5f, 1).At(0, -ListTop).Out(out members));
        return page;
    }

    /// <summary>
    /// Both counts change elsewhere, through replies about aids and the boss, so the badges are set
    /// again and again while the page is open.
    /// </summary>
    protected override void OnBegin() => Every(0, 1, () => (gift.Count, share.Count) = (UIClanAid.Waiting, ClanBossHome.Waiting));

    void Fill(ReadFullClanInfoResponse reply)
    {
        clan = reply.clan;
        emblem.Picture = GAMESTATE.GetEmblem(clan.name, clan.avatar, clan.avatarVip);
        txtName.Text = clan.name;
        txtRank.Text = Text("txt_clan_rank", clan.rank, clan.clans);
        txtPoint.Text = Grouped(clan.point);
        // shown and isOwn have to be set before members.Count, because FillRow reads both for the
        // rows of the list.
        shown = reply.members;
        isOwn = shown.Exists(static member => member.userId == GAMESTATE.user_id);
        own.Host.SetActive(isOwn);
        // The join button lies where the row of the own clan's buttons is, so the two exclude each
        // other. A visitor below the clans' level sees neither.
        btnJoin.Host.SetActive(!isOwn && PavoRequestBehaviour.IsInClan);
        members.Count = shown.Count;
        btnWrite.Host.SetActive(!UpdateProfileBehaviour.config.hMail && isOwn);
        btnInvite.Host.SetActive(InviteFriends.IsThere && isOwn);
    }

    Sheet Head() => new("Clan")
    {
        new Well(Width, 250)
        {
            new Rays(300).At(-210, 0),
            new Image(Picture.White, 200, 200).At(-210, 0).Out(out emblem),
            new Label("", 42, width: 400, height: 56, align: Align.Left) { Outline = 3 }.At(110, 70).Out(out txtName),
            new Label("", 26, Ink.Ice, 400, 36, Align.Left).At(110, 22).Out(out txtRank),
            new Row(10, 400, 50, Align.Left) { new Icon("clan", 44), new Label("", 38, Ink.Gold).Out(out txtPoint) }.At(110, -28),
            new IconButton("mail", ClickWrite, 58).Pin(1, 1).At(-14, -14).Out(out btnWrite),
            new IconButton("list", UIClans.Load, 58).WithTip(Text("title_clans")).Pin(1, 1).At(-14, -84),
            new IconButton("friends", static () => InviteFriends.Show(true, null), 58).WithTip(Text("btn_invite_fr")).Pin(1, 1).At(-14, -154)
                .Out(out btnInvite),
            new Label(Text("txt_clan_how"), 21, Ink.Dim, 400, 52, Align.Left, wrap: true).At(110, -82),
        }.At(0, 348),
        new Row(13)
        {
            new SideButton(Text("btn_clan_boss"), PavoRequestBehaviour.InitClanBoss, 264, 96, "skull").WithBadge(0, out share),
            new SideButton(Text("btn_clan_aid"), UIClanAid.Load, 195, 96, "gift").WithBadge(0, out gift),
            new SideButton(Text("btn_clan_duels"), ClanPvPChat.Load, 195, 96, "swords"),
        }.At(0, 164).Out(out own),
        new MainButton(Text("btn_join"), ClickJoin, 380, 96).At(0, 164).Out(out btnJoin),
    };

    /// <summary>
    /// Makes an empty row. The names are the only link to Fill and FillRow, which look the parts up
    /// by them, so a name changed here must change there as well.
    /// </summary>
    static SceneObject MakeRow() => new Tile(Width, RowHeight - 6)
    {
        new Label("", 26, Ink.Dim, 60, 36).Named("Place").Pin(0, 0.5f).At(8, 0),
        new Face(1, 66).Named("Face").Pin(0, 0.5f).At(74, 0),
        new Label("", 26, width: 300, height: 36, align: Align.Left).Named("Name").Pin(0, 0.5f).At(156, 0),
        new Icon("clan", 34).WithTip(Text("txt_clan_plus")).Named("Plus").Pin(1, 0.5f).At(-222, 0),
        new Icon("crown", 36).Named("Crown").Pin(1, 0.5f).At(-180, 0),
        new Label("", 26, Ink.Gold, 150, 36, Align.Right).Named("Points").Pin(1, 0.5f).At(-22, 0),
    }.Host;

    /// <summary>
    /// A row may have shown another member before, so the crown and the plus are switched both on
    /// and off here.
    /// </summary>
    void FillRow(SceneObject row, int index)
    {
        Fill(row, index, shown[index]);
        var config = UpdateProfileBehaviour.config;
        // One flag holds for the player's own clan and another for all others; where it is set,
        // the faces do not take presses.
        if (isOwn ? config.hClanIPL : config.hClanEPL)
            row.Transform.Find("Face").Host.Get<Face>().TakesPresses = false;
        row.Transform.Find("Crown").Host.SetActive(shown[index].memberType == MemberType.LEADER);
        // Compares timestamps, so both sides must be in the unit that ConvertUTCtimeToTimestamp
        // gives. A membership that ends at this very moment no longer counts.
        row.Transform.Find("Plus").Host.SetActive(shown[index].subEnd > ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow));
    }

    /// <summary>A member, his place, and what he has done.</summary>
    internal static void Fill(SceneObject row, int index, MemberInfo member)
    {
        // Needs nothing from the page itself, so it can fill any row that has the four named parts
        // and is a Tile.
        var isPlayer = member.userId == GAMESTATE.user_id;
        Find<Label>("Place").Text = $"{index + 1}";
        Find<Face>("Face").Show(member.avaOff, member.userId);
        // The service may hold no name for the player himself; then the row says so in his
        // language. Places count from 1, so index 0 shows 1.
        Find<Label>("Name").Text = isPlayer && string.IsNullOrEmpty(member.name) ? Text("txt_you") : member.name;
        Find<Label>("Points").Text = Grouped(member.point);
        // Set for every member, not just for the player, so that a row used again loses the mark.
        row.Get<Tile>().Chosen = isPlayer;

        T Find<T>(string name) where T : Component => row.Transform.Find(name).Host.Get<T>();
    }
}
