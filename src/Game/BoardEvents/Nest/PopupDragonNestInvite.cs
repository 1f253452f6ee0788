namespace Torvane;

/// <summary>Who might help with a nest: some of those who are here.</summary>
sealed class PopupDragonNestInvite : ZELPlugins.SingletonPopup<PopupDragonNestInvite>
{
    const int Suggestions = 20;
    const float AnswerTime = 5;

    static int nestIndex;

    public static void Show(int nest)
    {
        nestIndex = nest;
        Instance.Open();
    }

    protected override Element Build()
    {
        var rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        var now = ItemManager.Now;
        foreach (var person in People.All.OrderByDescending(person => person.IsHere(now)).ThenBy(static _ => Rand.Looks.Value).Take(Suggestions))
        {
            var button = new SmallButton(Text("btn_invite"), null, 170, "green");
            button.Clicked = () => ClickInvite(person, button);
            rows.Add(new PersonRow(new Face(person.Avatar, 78, person.Country, person.IsHere(now), () => ItemManager.ShowUserProfile(person.Id)), person.Name, Text("txt_level_x", person.Level(now)), new Row(0) { button }));
        }
        return new Sheet("Invite") { new PageBackground(), new PlaceHead(Text("btn_invite")), new ScrollView(720, 1090, layout: rows).Pin(0.5f, 1).At(0, -180) };
    }

    /// <summary>Whoever is asked first comes. He takes a while to say so; the nest can be played meanwhile.</summary>
    static void ClickInvite(Person person, SmallButton button)
    {
        button.Hidden();
        if (!DragonNestManager.Instance.Invite(nestIndex, person.Avatar, person.Name))
            return;
        button.Transform.Parent.Host.Add(new WaitSign(64).Host);
        var asked = _instance;
        TimerManager.inst.WaitForTime(AnswerTime, () =>
        {
            ToastManager.Show(Text("msg_invitation_accepted"), 3);
            if (hasInstance && _instance == asked) // not the list for another nest
                asked.Hide();
        }, isUncaleTime: true);
    }
}
