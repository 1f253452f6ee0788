/*
 * Runs the lobby where clan members challenge each other to duels. Load fetches the clan, keeps
 * the members who are present in here, and only then opens the popup, whose rows Build makes from
 * that list. A challenge sent goes from ClickChallenge through the invitation to a room that is
 * created; one received goes from Hear through Accept to a room that is joined. Both ways set
 * partner in ShowWaiting, and End clears it. While partner is set, SocketManager.isCanPlay is
 * false, and the two must change together.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>The lobby of the clan's duels: who is here, and what the next one is about. Here a member waits until the other one comes.</summary>
public sealed class ClanPvPChat : SingletonPopup<ClanPvPChat>
{
    const int MostShown = 6;
    /// <summary>
    /// RowHeight counts the gap of 10 that the column puts between rows. Smaller shrinks the
    /// finished rows, so the frame's height has to use it too.
    /// </summary>
    const float Width = 660, Smaller = 0.92f, RowHeight = PersonRow.High + 10;

    public ClanRoomManager room;
    public Sheet waiting;
    public Label txtWaiting;

    /// <summary>The members who are there, as the clan service last told.</summary>
    internal static List<MemberInfo> here = [];

    /// <summary>Whoever is asked, or has asked.</summary>
    string partner;

    /// <summary>Each day begins with the first stake.</summary>
    internal override bool IsOver => IsOfAnotherDay && partner == null;

    internal override Action Anew => Load;

    /// <summary>
    /// Worked out anew at each use, so the stake shown and the stake checked both follow
    /// turnPlayClanPvP.
    /// </summary>
    static PvPGameConfig Next => ClanRoomManager.ConfigFor("", GAMESTATE.turnPlayClanPvP);

    public static void Load()
    {
        UIWating.Show();
        PavoRequestBehaviour.ReadFullClanInfor(GAMESTATE.user_id, "", static reply =>
        {
            // Has to be set before Instance is opened, because Build reads it for the rows and the
            // height.
            here = reply.members.FindAll(static member => member.isHere);
            UIWating.Hide(static () => Instance.Open());
        }, static reason => UIWating.Hide(reason));
    }

    /// <summary>Somebody asks for a duel. He waits in a room that has the player's name.</summary>
    internal static void Hear(InvitePvPRes challenge)
    {
        // A challenge is dropped without a word while the lobby is not showing or the player
        // already waits for somebody.
        if (!hasInstance || !_instance.IsShowed || _instance.partner != null)
            return;
        DialogConfirm.Show(Text(Next.bet == 0 ? "txt_clan_challenge_free" : "txt_clan_challenge", challenge.oN), () =>
        {
            // The question may stand for a while, so the lobby, the connection and the money are
            // checked when he says yes.
            if (hasInstance && _instance.IsReady())
                _instance.Accept(challenge.oK, challenge.oN);
        }, static () => { }, picture: static () => Stake(52));
    }

    public void ClickChallenge(MemberInfo member)
    {
        if (!IsReady())
            return;
        // Comes before the invitation, as both answers below compare partner with this member.
        ShowWaiting(member.userId, member.name);
        SocketManager.InviteIntoRoom(member.userId, member.userId, () =>
        {
            // The answer may come after a cancel, or when somebody else is being asked. It counts
            // only while this member is still the partner.
            if (partner == member.userId)
                room.OnClickCreate(member.userId);
        }, () =>
        {
            if (partner != member.userId)
                return;
            HideWaiting();
            ToastManager.Show(Text("txt_player_busy"));
        });
    }

    public void ClickCancel()
    {
        room.Leave();
        HideWaiting();
    }

    public void ActionBack() => Hide();

    /// <summary>The member waits for nobody any more, and can be challenged.</summary>
    public void HideWaiting()
    {
        End();
        waiting.Host.SetActive(false);
        // Asks for Online, but SetUserStatus turns that into Out_Of_Turn when the next stake
        // cannot be paid.
        SetUserStatus(ChatUserState.Online);
    }

    /// <summary>Tells the others whether he may be asked. Who cannot pay may not.</summary>
    public static void SetUserStatus(ChatUserState state) =>
        SocketManager.SetClanStatus(state == ChatUserState.Online && !CanPay ? ChatUserState.Out_Of_Turn : state);

    /// <summary>The player comes to whoever has asked him.</summary>
    public void SenMessageAccept()
    {
        // Needs partner, so it has to run before End clears it.
        SocketManager.AcceptIntoRoom(partner, GAMESTATE.user_id);
        SetUserStatus(ChatUserState.Playing);
    }

    /// <summary>The other one is there, and the battle loads. Afterwards the player comes back here.</summary>
    internal void Begin()
    {
        // Must come before the popups are hidden: OnDestroyed leaves the room while partner is
        // set, and the battle still needs that room.
        End();
        WayBack.Over(static () => PavoRequestBehaviour.InitClan(Load));
        PopupManager.Instance.HideAllPopup(static () => WaitScene.LoadScene("LoadingClanEndLessMulti"));
    }

    protected override void OnBegin() => SetUserStatus(ChatUserState.Online);

    protected override void OnDestroyed()
    {
        // Closing the lobby while waiting gives up the room, so that nobody is left waiting in it.
        if (partner != null)
            room.Leave();
        End();
        SetUserStatus(ChatUserState.Offline);
    }

    protected override Element Build()
    {
        const int FewestLines = 3;
        // Room for three rows at least and six at most: one member gives 3, eight give 6, and the
        // last two of those are not listed.
        var shown = Math.Clamp(here.Count, FewestLines, MostShown);
        var rows = new Column(10, PersonRow.Width, shown * RowHeight, VerticalAlign.Top);
        foreach (var member in here.Take(MostShown))
            rows.Add(RowOf(member));
        var frame = new PopupFrame(Text("btn_clan_duels"), Width, 276 + shown * RowHeight * Smaller, OnCloseClick)
        {
            new Row(16) { new Label(Text("txt_next_duel"), 30), Stake(36) }.Pin(0.5f, 1).At(0, -92),
            new Label(About, 22, Ink.Ice, Width - 60, 60, wrap: true).Pin(0.5f, 1).At(0, -156),
            here.Count > 0 ? rows.Scaled(Smaller).Pin(0.5f, 0).At(0, 30) : new EmptyState("friends", Text("txt_nobody_here")).At(0, -70),
            new Sheet("Waiting", dark: 0.85f)
            {
                new PressArea(1440, 2560),
                new WaitSign(),
                new Label("", 32, width: Width, height: 46).At(0, -126).Out(out txtWaiting),
                new SmallButton(Text("btn_cancel"), ClickCancel, 240, height: 84).At(0, -206),
            }.Out(out waiting),
        };
        waiting.Host.SetActive(false);
        // The room hangs on the frame, so each Build makes a new one that belongs to this popup.
        frame.Host.Add(room = new());
        return frame;
    }

    /// <summary>Of a few crystals no fee is left.</summary>
    static string About => Next.bet == 0 ? Text("txt_limit_all")
        : Next.betType != BetType.Gold ? Text("txt_clan_duel_about")
        : Text(() => $"{Text("txt_clan_duel_about")} {Text("txt_gold_fee", new PVPFeeManager().GetPlayFee(createOrJoinRoom: true, BetType.Gold, earned: 0))}");

    static PriceTag Stake(float size) => Next.bet == 0 ? new("swords", Text("btn_free"), size, Ink.Gold)
        : new(Next.betType == BetType.Gold ? "gold" : "crystal", Next.bet, size, Ink.Gold);

    static bool CanPay => Next.betType == BetType.Gold ? GoldInapp.CheckGold(Next.bet) : GoldInapp.CheckCrystal(Next.bet);

    PersonRow RowOf(MemberInfo member) => new(new Face(member.avaOff, 78, isHere: true, clicked: () => ItemManager.ShowUserProfile(member.userId)), member.name,
        member.won + member.lost > 0 ? Text("txt_duels_between", member.won, member.lost) : Text("txt_no_duel_yet"),
        new Row(0) { new SmallButton(Text("btn_duel"), () => ClickChallenge(member), 220, "green") });

    bool IsReady()
    {
        // The connection is tried before the money, so no offer to buy appears while there is
        // none.
        if (!RoomManager.CheckConnection())
            return false;
        if (CanPay)
            return true;
        if (Next.betType == BetType.Gold)
            UIDialogBuyItem.CallShowGoldEnough(Next.bet);
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(Next.bet);
        return false;
    }

    void Accept(string id, string name)
    {
        ShowWaiting(id, name);
        // The room bears the id of whoever was asked. If A challenges B, A creates room B, and B
        // joins it here under his own id.
        room.OnClickJoin(GAMESTATE.user_id);
    }

    void ShowWaiting(string id, string name)
    {
        (partner, SocketManager.isCanPlay) = (id, false);
        // A new record for each duel, so nothing from the last opponent stays in it.
        GAMESTATE.dataEndClanPvP = new() { opponentId = id };
        txtWaiting.Text = Text("txt_waiting_x_name", name);
        waiting.Host.SetActive(true);
        SetUserStatus(ChatUserState.Playing);
    }

    /// <summary>
    /// Only resets the state. Leaving the room and telling the others is left to the callers, since
    /// Begin must keep the room.
    /// </summary>
    void End() => (partner, SocketManager.isCanPlay) = (null, true);
}
