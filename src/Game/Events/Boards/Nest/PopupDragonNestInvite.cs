/*
 * Lists the people who may help with one nest, on two tabs: suggestions to invite, and requests to
 * accept or reject. Show stores the nest's index before it opens the popup, and inviting or
 * accepting someone passes that index to DragonNestManager. Build makes the rows of both tabs at
 * once, so turning a tab only hides one list and shows the other. The requests come from
 * LocalWorld and are counted again on opening, on each turn and after a rejection.
 */
namespace Torvane;

/// <summary>Who might help with a nest: some of those who are here, and friends who ask for it.</summary>
sealed class PopupDragonNestInvite : ZELPlugins.SingletonPopup<PopupDragonNestInvite>
{
    const int Suggestions = 20;
    const float AnswerTime = 5;

    static int nestIndex;

    public TabBar tabs;
    public ScrollView suggestScroll, inviteScroll;

    EmptyState nobody;

    public static void Show(int nest)
    {
        nestIndex = nest;
        Instance.Open();
    }

    protected override Element Build() => new Sheet("Invite")
    {
        new PageBackground(),
        new PlaceHead(Text("btn_invite")),
        new TabBar(PersonRow.Width, [Text("tab_suggestions"), Text("tab_invitations")], Turn).Pin(0.5f, 1).At(0, -180).Out(out tabs),
        List(Suggested()).Out(out suggestScroll),
        List(LocalWorld.AskingForNest().Select(Asking)).Hidden().Out(out inviteScroll),
        new EmptyState("friends", Text("txt_how_to_follow")).Hidden().Out(out nobody),
    };

    /// <summary>
    /// Needs the tabs and the empty state that Build has put into their fields.
    /// </summary>
    protected override void OnBegin() => CountInvitations();

    static ScrollView List(IEnumerable<PersonRow> people)
    {
        var rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        foreach (var row in people)
            rows.Add(row);
        return new ScrollView(720, 1010, layout: rows).Pin(0.5f, 1).At(0, -260);
    }

    static IEnumerable<PersonRow> Suggested()
    {
        var now = ItemManager.Now;
        // True sorts above false, so those who are here come first, and chance orders each group.
        // With 7 here and enough others, all 7 lead and 13 more fill the 20.
        foreach (var person in People.All.OrderByDescending(person => person.IsHere(now)).ThenBy(static _ => Rand.Looks.Value).Take(Suggestions))
        {
            var button = new SmallButton(Text("btn_invite"), null, 170, "green");
            // Set after the button is made, because the handler has to hide that same button.
            button.Clicked = () => ClickInvite(person, button);
            yield return Row(person, button);
        }
    }

    PersonRow Asking(Person person)
    {
        // Declared before it is filled, so that the reject handler can capture it; the handler
        // reads it only on a press, when it holds the finished row.
        PersonRow row = null;
        return row = Row(person, new SmallButton(Text("txt_accept"), () => ClickAccept(person), 190, "green"),
            new IconButton("close", () => ClickReject(person, row), 64));
    }

    static PersonRow Row(Person person, params Element[] buttons)
    {
        var right = new Row(12);
        foreach (var button in buttons)
            right.Add(button);
        var isHere = person.IsHere(ItemManager.Now);
        return new(new Face(person.Avatar, 78, person.Country, isHere, () => ItemManager.ShowUserProfile(person.Id)),
            person.Name, Text("txt_level_x", person.Level(ItemManager.Now)), right);
    }

    void Turn(int tab)
    {
        suggestScroll.Host.SetActive(tab == 0);
        inviteScroll.Host.SetActive(tab == 1);
        CountInvitations();
    }

    void CountInvitations()
    {
        var count = LocalWorld.AskingForNest().Length;
        tabs.badges[1].Count = count;
        // The second tab alone can be empty in this sense; the suggestions never show the sign.
        nobody.Host.SetActive(tabs.Selected == 1 && count == 0);
    }

    void ClickAccept(Person person)
    {
        LocalWorld.AnswerForNest(person.Id);
        DragonNestManager.Instance.Invite(nestIndex, person.Avatar, person.Name);
        Hide();
    }

    void ClickReject(Person person, PersonRow row)
    {
        LocalWorld.AnswerForNest(person.Id);
        row.Host.Destroy();
        // Comes after the answer, so that the badge, and the sign for an empty list, follow what
        // LocalWorld now holds.
        CountInvitations();
    }

    /// <summary>Whoever is asked first comes. He takes a while to say so; the nest can be played meanwhile.</summary>
    static void ClickInvite(Person person, SmallButton button)
    {
        button.Hidden();
        if (!DragonNestManager.Instance.Invite(nestIndex, person.Avatar, person.Name))
            return;
        button.Transform.Parent.Host.Add(new WaitSign(64).Host);
        // Remembers which popup asked, since another may be open when the timer ends. The toast
        // appears either way.
        var asked = _instance;
        TimerManager.inst.WaitForTime(AnswerTime, () =>
        {
            ToastManager.Show(Text("msg_invitation_accepted"), 3);
            if (hasInstance && _instance == asked) // not the list for another nest
                asked.Hide();
        }, isUncaleTime: true);
    }
}
