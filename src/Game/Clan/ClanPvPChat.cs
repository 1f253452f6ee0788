/*
 * Lets the player challenge clan members to duels for a stake. Build makes the page with its rows
 * and a hidden waiting sheet; OnBegin fills the rows from GAMESTATE. The button in a row runs Ask,
 * which checks connection and balance, raises the waiting sheet and posts the request. Answer then
 * either lowers the sheet with a message, or records the opponent and has the ClanRoomManager
 * create the room.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>The lobby of a clan's own duels: whoever is here can be asked, and comes or has something else to do. They are for a stake that falls with each of a day.</summary>
public sealed class ClanPvPChat : Singleton<ClanPvPChat>
{
    internal const string Scene = "PvPClan";

    /// <summary>
    /// Counted from the reply's arrival, so the waiting sheet stays at least this long, however
    /// fast the reply is.
    /// </summary>
    const float Thinks = 2;

    public ClanRoomManager room;
    public Column rows;
    public SceneObject waiting;
    public Label txtWaiting;

    [Scene(Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        const float Top = 240;
        var ui = new ClanPvPChat { room = new(), rows = new(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) } };
        yield return new Canvas("Clan duels")
        {
            ui, ui.room,
            new PlacePage([new("clan", "btn_clan") { Scene = "ClanHome" }, new("swords", "title_clan_duels")], "title_clan_duels", Text("title_clan_duels"), palette: "red-space")
            {
                new Label(Text("txt_clan_duels_about"), 24, Ink.Ice, 660, 64, wrap: true).Pin(0.5f, 1).At(0, -168),
                new ScrollView(720, 1280 - Top - FootBar.Room, layout: ui.rows).Pin(0.5f, 1).At(0, -Top),
            },
            new Sheet("Waiting", 0.75f) { new WaitSign().At(0, 60), new Label("", 32, width: 620, height: 90, wrap: true) { Outline = 3, Rich = false }.At(0, -60).Out(out ui.txtWaiting) }.Hidden().Out(out ui.waiting),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.ClanPvPLobby } };
    }

    protected override void OnBegin()
    {
        SoundManager.instance.PlayMenuMusicBg();
        // Row reads the match's list of duels, so without a match no rows can be built: the data
        // is requested and the list stays empty.
        if (GAMESTATE.clanPvPMatch == null)
        {
            PavoRequestBehaviour.InitClanPvP(); // and here again
            return;
        }
        // True comes first in descending order, and the sort is stable, so members keep their
        // listed order among those here and those away.
        foreach (var member in GAMESTATE.listOpClanPvP.OrderByDescending(IsHere))
            rows.Add(Row(member));
    }

    static bool IsHere(UserPvPClan member) => People.Find(member.id)?.IsHere(LocalWorld.Now) == true;

    PersonRow Row(UserPvPClan member)
    {
        // The duels fought against this member: two wins and one loss read "2 : 1". With none, the
        // text is empty for a member who is here and says away for one who is not.
        var (isHere, duels) = (IsHere(member), GAMESTATE.clanPvPMatch.matches.FindAll(match => match.opId == member.id));
        PriceButton ask = null;
        if (isHere)
        {
            // The stake is worked out only for a member who is here; the row of one who is away
            // gets a null button.
            var stake = ClanRoomManager.ConfigFor(member.id, GAMESTATE.turnPlayClanPvP);
            var purse = stake.betType == BetType.Gold ? "gold" : "crystal";
            ask = new PriceButton(Text("btn_duel"), () => Ask(member, stake), 190, 84);
            ask.Set(purse, stake.bet, GoldInapp.Balance(purse) >= stake.bet);
        }
        return new(new Face(member.avaOff, 78, isHere: isHere, clicked: () => ItemManager.ShowUserProfile(member.id)), member.name,
            duels.Count == 0 ? isHere ? "" : Text("txt_away") : $"{duels.Count(static match => match.win)} : {duels.Count(static match => !match.win)}", ask);
    }

    void Ask(UserPvPClan member, PvPGameConfig stake)
    {
        if (!RoomManager.CheckConnection())
            return;
        // Checked again at the tap, since the balance may have changed after the row was drawn.
        if (stake.betType == BetType.Gold && !GoldInapp.CheckGold(stake.bet))
            UIDialogBuyItem.CallShowGoldEnough(stake.bet);
        else if (stake.betType == BetType.Crystal && !GoldInapp.CheckCrystal(stake.bet))
            UIDialogBuyItem.ShowNotEnoughCrystal(stake.bet);
        else
        {
            txtWaiting.Text = Text("txt_waiting_x_name", member.name);
            waiting.SetActive(true);
            RequestBehaviour.PostRequest(new AskClanPvPRequest { userId = GAMESTATE.user_id, memberId = member.id }, reply => After(Thinks, () => Answer(member, reply)));
        }
    }

    void Answer(UserPvPClan member, AskClanPvPResponse reply)
    {
        if (reply is not { status: Reply.OK, comes: true })
        {
            HideWaiting();
            // OK at this point means that the request went through but the member does not come;
            // any other status is shown as its own text.
            ToastManager.Show(reply.status == Reply.OK ? Text("msg_clan_duel_declined", member.name) : PavoRequestBehaviour.ConvertClanSttToString(reply.status));
            return;
        }
        // The waiting sheet is not lowered on this path, so ActionBack stays blocked until
        // something calls HideWaiting.
        GAMESTATE.dataEndClanPvP = new() { opId = member.id };
        RoomBot.Invite(member.id, People.Find(member.id));
        room.OnClickCreate(member.id);
    }

    public void ActionBack()
    {
        if (!waiting.ActiveSelf)
            WaitScene.LoadScene("ClanHome");
    }

    /// <summary>The player waits for nobody any more, and can ask somebody else.</summary>
    public void HideWaiting() => waiting?.SetActive(false);
}
