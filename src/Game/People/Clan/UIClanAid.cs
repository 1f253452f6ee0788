/*
 * Shows the wishes of the clan's members and the player's own, and lets him give, ask and claim.
 * Each exchange with the service goes through Ask, which keeps the last good reply in news before
 * it calls back; Show then paints everything anew from news. Mine filters the player's wish by the
 * id saved under Claimed, so a gift already taken stays hidden even if the service still lists it.
 * Refresh follows each deed and, after a refusal, fetches the list again.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>What the members of the clan ask each other for. The player gives what he can spare, and has one wish of his own.</summary>
public sealed class UIClanAid : SingletonPopup<UIClanAid>
{
    const float Width = 600, RowHeight = 104, CellSize = 68, LetterSize = 58, RoomForLetters = 140;
    const int Columns = 7, MostRows = 4;
    const string Claimed = "ClanAidClaimed";

    /// <summary>What the service said last.</summary>
    internal static ClanAidResponse news = new() { records = [] };

    public Sheet content;

    /// <summary>The tide's letters make the popup higher while it runs.</summary>
    float more;

    /// <summary>What was given to the player and he has taken already is over, whether the clan knows it or not.</summary>
    static ClanAid Mine => news.mine is { } mine && mine.aidId != WKEncryptedData.GetInt(Claimed) ? mine : null;

    /// <summary>A gift that the player has not taken yet.</summary>
    public static int Waiting => Mine is { approved: true } ? 1 : 0;

    /// <summary>Asks whether there is one.</summary>
    public static void Count()
    {
        // Fetches without a sign of waiting or a message: the only result is that news, and so
        // Waiting, is up to date.
        if (PavoRequestBehaviour.IsInClan)
            Ask(new FetchClanAidRequest { userId = GAMESTATE.user_id }, static _ => { });
    }

    public static void Load()
    {
        UIWating.Show();
        Ask(new FetchClanAidRequest { userId = GAMESTATE.user_id }, static status =>
        {
            if (status == Reply.OK)
                UIWating.Hide(static () => Instance.Open());
            else
                UIWating.Hide(PavoRequestBehaviour.ConvertClanSttToString(status));
        });
    }

    /// <summary>A gift leaves the player's stock when the clan has taken it: somebody else may have been quicker.</summary>
    public void ClickGive(ClanAid aid)
    {
        Button.Forget(); // the next wish comes up in this one's place
        // Checked before the request, so a gift the player does not have is never offered to the
        // service.
        if (!ClanAids.CheckValidAcceptClanAid(aid.aidType))
            ToastManager.Show(Text("txt_aid_nothing"));
        else
            Ask(new AcceptClanAidRequest { userId = GAMESTATE.user_id, aidId = aid.aidId }, status =>
            {
                if (status == Reply.OK)
                {
                    // Ask has put this reply into news before calling back, so news.point is what
                    // this very gift was worth.
                    ClanAids.MinusClanAid(aid.aidType);
                    PavoRequestBehaviour.CountDonation(news.point);
                    ToastManager.Show(Text("txt_clan_points_more", news.point));
                }
                // Also after a refusal, for instance when another member was quicker: Refresh
                // names the reason and has the list fetched again.
                Refresh(status);
            });
    }

    /// <summary>Nobody takes a wish back.</summary>
    public void ClickAsk(ClanAidType type) => DialogConfirm.Show(Text("txt_aid_ask_this"),
        () => Ask(new AskClanAidRequest { userId = GAMESTATE.user_id, aidType = type }, Refresh), static () => { }, picture: () => Cell(type, 150));

    public void ClickClaim()
    {
        // Only an approved wish that was not taken yet gets through; a second press finds Mine
        // null and ends here.
        if (Mine is not { approved: true } mine)
            return;
        // The id is saved before the gift is handed out and before the service hears of it. Should
        // the request get lost, the gift cannot be taken twice, and the next fetch sends the claim
        // again.
        WKEncryptedData.SetInt(Claimed, mine.aidId);
        ClanAids.AddItemClanAid(mine.aidType);
        Ask(new ClaimClanAidRequest { userId = GAMESTATE.user_id, aidId = mine.aidId }, Refresh);
    }

    protected override Element Build()
    {
        // Has to be set before the frame and Wish use it: during the tide the popup is 920 + 140 =
        // 1060 high.
        more = ClanAids.IsTide ? RoomForLetters : 0;
        return new PopupFrame(Text("btn_clan_aid"), Width + 50, 920 + more, OnCloseClick) { new Sheet("Content").Out(out content) };
    }

    protected override void OnBegin()
    {
        Show();
        // Show has painted what news held; from here on the list is fetched again at intervals,
        // since others give and ask meanwhile.
        Every(30, 30, Look);
    }

    static void Ask(ClanBaseRequest<ClanAidResponse> request, Action<int> whenDone) => RequestBehaviour.PostRequest(request, reply =>
    {
        // An OK without records is treated as no answer. This keeps null out of news.records,
        // which Show searches without a check.
        if (reply is { status: Reply.OK, records: null })
            reply.status = Reply.NO_ANSWER;
        // A failed request leaves the older news in place, so the popup still has something to
        // show.
        if (reply.status == Reply.OK)
            news = reply;
        // Example: Claimed is 7 and the fetch still brings wish 7 as approved. Mine is then null
        // although mine is not, so the claim is sent again, without adding the gift once more.
        // Only a fetch may lead here; if a claim's own reply could, a service that kept listing
        // the wish would be asked without end. The caller then hears the status of the claim.
        if (reply is { status: Reply.OK, mine: { approved: true } old } && Mine == null && request is FetchClanAidRequest)
            Ask(new ClaimClanAidRequest { userId = GAMESTATE.user_id, aidId = old.aidId }, whenDone); // the clan has not heard of it
        else
            whenDone(reply.status);
    });

    /// <summary>
    /// Passes OK whatever came back: a look nobody asked for shows no message, and Refresh cannot
    /// start another look from it.
    /// </summary>
    void Look() => Ask(new FetchClanAidRequest { userId = GAMESTATE.user_id }, _ => Refresh(Reply.OK));

    /// <summary>A refusal says that the clan knows more than the player: he sees it, too.</summary>
    void Refresh(int status)
    {
        if (status != Reply.OK)
            ToastManager.Show(PavoRequestBehaviour.ConvertClanSttToString(status));
        // The message above needs no popup, but the rest does, and it may have been closed while
        // the reply was on its way.
        if (this == null)
            return;
        Show();
        // Without an answer there is no point in asking again at once; any other refusal means
        // that news is out of date.
        if (status is not (Reply.OK or Reply.NO_ANSWER))
            Look();
    }

    void Show()
    {
        // The child must be gone at once, for the loop ends only when the count falls to 0.
        while (content.Transform.Count > 0)
            content.Transform[0].Host.DestroyNow();
        content.Add(Wish().At(0, 246));
        content.Add(new SectionHeader(Text("txt_aid_others"), Width).At(0, 66 - more / 2));
        // Wishes for things not open now are left out before the rows are counted. With 6 open
        // wishes the first 4 show, and the others move up as those are met.
        var asked = news.records.FindAll(static aid => ClanAids.IsOpen(aid.aidType));
        var rows = new Column(8, Width, MostRows * (RowHeight + 8), VerticalAlign.Top);
        foreach (var aid in asked.Take(MostRows))
            rows.Add(RowOf(aid));
        content.Add(asked.Count > 0 ? rows.At(0, -190 - more / 2) : new EmptyState("friends", Text("txt_aid_nobody")).At(0, -170 - more / 2));
    }

    Well Wish()
    {
        var well = new Well(Width, 300 + more);
        // A wish of a type that ClanAids does not know is passed over, and the player sees the
        // choice instead.
        if (Mine is { } mine && ClanAids.Of(mine.aidType) != null)
        {
            well.Add(Cell(mine.aidType, 150).At(-180, 0));
            well.Add(new Label(Text(mine.approved ? "txt_aid_from" : "txt_aid_comes", mine.aidedName), 28, Ink.Ice, 330, 80, wrap: true).At(100, 60));
            well.Add(mine.approved ? new SmallButton(Text("btn_claim"), ClickClaim, 240, "green", height: 84).Breathing().At(100, -46)
                : new CountdownPill("", 230) { Left = () => ItemManager.ConvertTimestampToUTCtime(mine.aidedTime) - TimeFromToGoogle.UtcNow }.At(100, -40));
            return well;
        }
        var choice = new Grid(new(CellSize), 10, Columns);
        foreach (var type in ClanAids.All)
        {
            var thing = ClanAids.Of(type);
            var look = RewardLook.Of(thing.Thing);
            var cell = new ItemCell("gift", RewardLook.CountOf(thing.Thing, thing.Amount), look.Tier, CellSize, () => ClickAsk(type));
            cell.icon.Picture = look.Icon;
            choice.Add(cell);
        }
        well.Add(new Label(Text("txt_aid_ask"), 27, Ink.Ice, Width - 40, 40).At(0, 122 + more / 2));
        well.Add(choice.At(0, -8 + more / 2));
        // The three words of letters appear only during the tide, in the room that more has added.
        if (more > 0)
        {
            well.Add(new Row(26) { Word(0), Word(1) }.At(0, -92));
            well.Add(Word(2).At(0, -158));
        }
        well.Add(new Label(Text("txt_aid_sooner"), 21, Ink.Dim, Width - 40, 30).At(0, -132 - more / 2));
        return well;

        // The letter is an offset from LETTER_1: 0 asks for LETTER_1 itself, 2 for the type two
        // after it. The letter types must therefore stay in one unbroken run.
        Row Word(int word) => UILetterManager.Word(word, LetterSize, letter => () => ClickAsk(ClanAidType.LETTER_1 + letter));
    }

    /// <summary>
    /// Letters have tiles of their own. For anything else ClanAids.Of must know the type, since its
    /// result is used unchecked.
    /// </summary>
    static Button Cell(ClanAidType type, float size) =>
        ClanAids.LetterOf(type) is { } letter ? UILetterManager.Tile(letter, size) : RewardLook.Cell(ClanAids.Of(type).Thing, ClanAids.Of(type).Amount, size);

    /// <summary>
    /// The green button is only a hint from the moment of painting: ClickGive checks the player's
    /// stock again when pressed.
    /// </summary>
    Tile RowOf(ClanAid aid) => new(Width, RowHeight)
    {
        new Face(aid.avaOff, 74, clicked: () => ItemManager.ShowUserProfile(aid.userId)).Pin(0, 0.5f).At(14, 0),
        new Label(aid.name, 26, width: 210, height: 40, align: Align.Left).Pin(0, 0.5f).At(104, 0),
            Cell(aid.aidType, 84).Pin(1, 0.5f).At(-190, 0),
        new SmallButton(Text("btn_give"), () => ClickGive(aid), 160, ClanAids.CheckValidAcceptClanAid(aid.aidType) ? "green" : null, height: 70).Pin(1, 0.5f)
            .At(-16, 0),
    };
}
