/*
 * Shows the player's letters on three tabs and lets him read, claim and delete them. Load asks for
 * the current tab's letters page by page through Ask, sorts out those that belong there and passes
 * them to Fill, which redraws list, badges and buttons. Two tabs share one request, since help
 * from clan members comes among the letters from people. Clicks change the letters in memory, tell
 * the mail service and call Fill or Load again. Whether a gift is still there is decided by Mail,
 * not by the read mark.
 */
namespace Torvane;

/// <summary>The player's letters. Those that he has not read are bright, and what is in them is seen at once.</summary>
public sealed class PopupBoxInbox : SingletonPopup<PopupBoxInbox>
{
    public const int FromLevel = 5;

    const float ListTop = 250, GiftSize = 62;
    const int MostGifts = 3;

    /// <summary>
    /// The values are indexes into the tab bar and its badges, so their order must match the labels
    /// in Build.
    /// </summary>
    public enum Tab { User, System, GiveTake }

    public TabBar tabs;
    public PersonList list;
    public EmptyState emptyMail, noAnswer;
    public WaitSign waiting;
    public IconButton btnDeleteAll;
    public PushButton btnClaimAll;

    Badge gifts;

    /// <summary>
    /// What the list draws, by index. It is a separate list from received, though both hold the
    /// same letter objects.
    /// </summary>
    List<Inbox> shown = [];

    /// <summary>All that people have written, on two tabs.</summary>
    List<Inbox> received = [];

    public Tab Current => (Tab)tabs.Selected;

    /// <summary>
    /// Enter claims only while the claim button is visible.
    /// </summary>
    internal override Button EnterButton => btnClaimAll.Host.Active ? btnClaimAll : null;

    [Tab(Place.People, 20)]
    static PlaceTab PeopleTab() => new("mail", "tab_mail", Show)
    {
        FromLevel = FromLevel, IsQuiet = true, Sign = static () => ItemManager.totalMailUser + ItemManager.totalMailGlobal,
    };

    /// <summary>Opens where something new is, or else where any letter lies. Whoever has no name gives himself one first.</summary>
    public static void Show()
    {
        if (SyncDataUtil.GetNameUser("") == "")
        {
            // The page that he came from goes as this one comes. Who would rather have no name comes back to it.
            var from = ZELPlugins.PopupManager.Instance.Top.OrNull()?.InChildren<FootBar>().OrNull()?.Lit;
            // If he declines to name himself, the tab that was lit before is pressed again; if
            // none is found, nothing happens.
            TZScript.UI.DialogInputName.Show(Show, () => Array.Find(TabAttribute.Of(Place.People), tab => tab.Name == from)?.Press());
            return;
        }
        var ui = Instance;
        // The system tab comes first only if it alone has something waiting.
        ui.tabs.Open((int)(ItemManager.totalMailUser == 0 && ItemManager.totalMailGlobal > 0 ? Tab.System : Tab.User));
        ui.Open();
        // With three tabs this allows three moves: from User to System, GiveTake and back to User,
        // so if all are empty it ends where it began.
        ui.Load(ui.tabs.buttons.Count);
    }

    /// <summary>Whoever leaves a tab before its letters have come sees only those of the next.</summary>
    /// <param name="further">To so many tabs it goes on from empty ones.</param>
    public void Load(int further = 0)
    {
        var tab = Current;
        Fill([]);
        emptyMail.Host.SetActive(false);
        noAnswer.Host.SetActive(false);
        waiting.Host.SetActive(true);
        // Ask adds to the list it is given, so each load starts with a new one.
        Ask(tab, [], all =>
        {
            waiting.Host.SetActive(false);
            noAnswer.Host.SetActive(all == null);
            if (all == null)
                return;
            // System letters are kept out, so the badges of the two people's tabs stay right while
            // the system tab is open.
            if (tab != Tab.System)
                received = all;
            var letters = all.FindAll(letter => tab == Tab.System || Mail.IsGiveAndTake(letter) == (tab == Tab.GiveTake));
            if (letters.Count == 0 && further > 0)
            {
                tabs.Open(((int)tab + 1) % tabs.buttons.Count);
                Load(further - 1);
                return;
            }
            Fill(letters);
            emptyMail.Host.SetActive(letters.Count == 0);
        });
    }

    /// <summary>Asks until it has all letters, as one answer holds only some.</summary>
    /// <param name="known">The latest first.</param>
    /// <param name="whenDone">Hears null where there was no answer, and nothing once the player is elsewhere.</param>
    void Ask(Tab tab, List<Inbox> known, Action<List<Inbox>> whenDone)
    {
        // The number of letters already known is the offset of the next page. Letters from people
        // are requested for both the account and the device.
        IRequest<FetchInboxResponse> request = tab == Tab.System ? new FetchGlobalInboxRequest { userId = GAMESTATE.user_id, skip = known.Count }
            : new FetchReceivedInboxRequest { userId = $"{GAMESTATE.user_id},{SyncUtils.GetDeviceId()}", skip = known.Count };
        RequestBehaviour.PostRequest(request, reply =>
        {
            // The popup is gone or the tab has changed: the answer is dropped and whenDone is not
            // called.
            if (this == null || tab != Current)
                return;
            // Letters already known are dropped, as pages can overlap when the mailbox changes
            // between two requests. Each page is turned round before it is added: a, b, c goes in
            // as c, b, a.
            var more = (reply.records ?? []).ExceptBy(known.Select(static letter => letter.ibId), static letter => letter.ibId).Reverse().ToList();
            known.AddRange(more);
            // Going on needs something new as well as a higher total; without the first check an
            // empty or repeated page would be requested forever. With a total of 45 and pages of
            // 20 it stops after the third.
            if (more.Count > 0 && known.Count < reply.total)
                Ask(tab, known, whenDone);
            else
                whenDone(reply.status == Reply.OK || known.Count > 0 ? known : null);
        });
    }

    public void ClickLetter(Inbox letter)
    {
        // A letter already read opens without a request.
        if (letter.read)
        {
            Open();
            return;
        }
        // Must come before the request: once the service has marked the letter as read, only this
        // note reminds the player of an untaken gift.
        Mail.Begin(letter);
        Mail.Ask(new ReadInboxRequest { userId = ReaderOf(letter), ibId = letter.ibId }, Open);

        // Within ClickLetter this name means the local function, not the popup's own Open. For an
        // unread letter it runs only after the service has agreed.
        void Open()
        {
            PopupOpenMail.Show(letter);
            // Set by hand, so that Fill can redraw the row without fetching the letters again.
            letter.read = true;
            Mail.Count();
            if (this != null)
                Fill(shown);
        }
    }

    /// <summary>Takes what is in all letters, and shows it together. They can still be read.</summary>
    public void ClickClaimAll()
    {
        // Picked out before anything is taken, because Mail.Take makes HasGift false.
        var full = shown.FindAll(Mail.HasGift);
        var left = full.Count;
        // The spread runs Take on all the letters at once, so the gifts are saved before the
        // service hears that they were read.
        Present.Show([.. full.Select(Mail.Take)]);
        foreach (var letter in full)
        {
            letter.read = true;
            RequestBehaviour.PostRequest(new ReadInboxRequest { userId = ReaderOf(letter), ibId = letter.ibId }, _ =>
            {
                // Counts answers, good or bad, so the unread letters are counted once, after the
                // last.
                if (--left == 0)
                    Mail.Count();
            });
        }
        Fill(shown);
    }

    public void ClickDelete(Inbox letter) => Mail.Ask(new DeleteInboxRequest { userId = GAMESTATE.user_id, ibId = letter.ibId }, () =>
    {
        if (this == null)
            return;
        // Both lists must lose it, or the badges would go on counting from received.
        shown.Remove(letter);
        received.Remove(letter);
        Fill(shown);
        emptyMail.Host.SetActive(shown.Count == 0);
    });

    /// <summary>Gifts that were not taken stay.</summary>
    public void ClickDeleteAll() => DialogConfirm.Show(Text("msg_delete_mails"), () =>
    {
        // Covers the open tab, not the whole mailbox.
        var old = shown.FindAll(static letter => !Mail.HasGift(letter));
        var left = old.Count;
        // Must return before the waiting sign appears, since only an answer to a request takes it
        // away.
        if (left == 0)
            return;
        UIWating.Show();
        foreach (var letter in old)
            RequestBehaviour.PostRequest(new DeleteInboxRequest { userId = GAMESTATE.user_id, ibId = letter.ibId }, _ =>
            {
                // Failed deletions count too; the Load that follows brings back whatever the
                // service still has.
                if (--left > 0)
                    return;
                UIWating.Hide();
                Mail.Count();
                if (this != null)
                    Load();
            });
    }, static () => { });

    protected override Element Build()
    {
        var page = new PlacePage(Place.People, "tab_mail", Text("tab_mail"), new IconButton("delete", ClickDeleteAll, 72).Out(out btnDeleteAll));
        page.Add(new TabBar(PersonRow.Width, [Text("tab_mail_players"), Text("tab_mail_system"), Text("tab_mail_give_take")], _ => Load()).Pin(0.5f, 1)
            .At(0, -172).Out(out tabs));
        page.Add(new PushButton(Text("btn_claim"), ClickClaimAll, 170, 72, "gold").WithBadge(0, out gifts).Pin(1, 1).At(-16, -92).Hidden()
            .Out(out btnClaimAll));
        page.Add(new PersonList(1280 - ListTop - FootBar.Room, index => RowOf(shown[index])).Pin(0.5f, 1).At(0, -ListTop).Out(out list));
        page.Add(new EmptyState("mail", Text("txt_no_mail")).Hidden().Out(out emptyMail));
        page.Add(new EmptyState("world", Text("msg_check_internet")) { new SideButton(Text("btn_try_again"), () => Load()) }.Hidden().Out(out noAnswer));
        page.Add(new WaitSign().Hidden().Out(out waiting));
        return page;
    }

    /// <summary>
    /// The system badge is blank while its own tab is open. The other two count from received and
    /// so stay at zero until letters from people have come.
    /// </summary>
    void Fill(List<Inbox> letters)
    {
        (tabs.badges[(int)Tab.User].Count, tabs.badges[(int)Tab.System].Count, tabs.badges[(int)Tab.GiveTake].Count) = (Waiting(isHelp: false),
            Current == Tab.System ? 0 : ItemManager.totalMailGlobal, Waiting(isHelp: true));
        // Must be set before the count, as the list builds its rows from shown by index.
        shown = letters;
        list.Count = letters.Count;
        btnDeleteAll.Host.SetActive(Current != Tab.System && letters.Count > 0);
        gifts.Count = letters.Count(Mail.HasGift);
        // Claiming all is offered on the system tab, deleting all on the other two.
        btnClaimAll.Host.SetActive(Current == Tab.System && gifts.Count > 0);
    }

    int Waiting(bool isHelp) => received.Count(letter => Mail.IsWaiting(letter) && Mail.IsGiveAndTake(letter) == isHelp);

    /// <summary>
    /// A personal letter may be addressed to the account or to the device, so its own addressee is
    /// used.
    /// </summary>
    static string ReaderOf(Inbox letter) => letter.global ? GAMESTATE.user_id : letter.toUserId;

    /// <summary>"5m", "2h", "3d".</summary>
    static string Age(long time) => (TimeFromToGoogle.UtcNow - ItemManager.ConvertTimestampToUTCtime(time)) switch
    {
        { TotalDays: >= 1 } age => Text("txt_days_x", (int)age.TotalDays),
        { TotalHours: >= 1 } age => Text("txt_hours_x", (int)age.TotalHours),
        { TotalMinutes: >= 1 } age => Text("txt_minutes_x", (int)age.TotalMinutes),
        _ => "",
    };

    PersonRow RowOf(Inbox letter)
    {
        var (isWaiting, right) = (Mail.IsWaiting(letter), new Row(8));
        // Zip ends with the shorter list, so an item without an amount is not drawn here.
        if (Mail.HasGift(letter))
            foreach (var (item, amount) in letter.itemsType.Zip(letter.itemsAmount).Take(MostGifts))
                right.Add(PopupOpenMail.Cell(item, amount, GiftSize));
        right.Add(new Label(Age(letter.time), 20, Ink.Dim));
        // A letter can be deleted singly only once it is read and its gift taken.
        if (!letter.global && !isWaiting)
            right.Add(new IconButton("delete", () => ClickDelete(letter), 56));
        var line = letter.global ? letter.text : letter.name; // the picture tells who wrote it, and stars all write under one title
        var row = new PersonRow(PopupOpenMail.Writer(letter, 78), PlayersWords.Clean(letter.title, PlayersWords.LetterTitle),
            line, right, isWaiting ? Ink.Gold : null, clicked: () => ClickLetter(letter));
        row.mark.Tint = Ink.Green;
        row.Chosen = isWaiting;
        if (!isWaiting)
            row.name.Tint = Ink.Dim;
        return row;
    }
}
