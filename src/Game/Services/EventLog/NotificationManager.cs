namespace Torvane;

/// <summary>
/// Plans what calls a player back: anew whenever he turns away from the
/// game, and nothing while he is in it. His system tells him as long as the
/// game is open; once it is closed nobody does. The gallery shows the plan.
/// </summary>
public class NotificationManager : TSingleton<NotificationManager>
{
    public sealed record Reminder(DateTime At, string Title, string Text);

    const int EpicChest = 13, NormalChest = 14, GoodHour = 20;
    const float ShortestVisit = 30;
    const string Name = "Kestrune!", textInviteComeBack = "Haven't seen you for so long. Come and play! We have a gift for you!";

    /// <summary>The days of the series. On some of them he is told that he is missed.</summary>
    static readonly (int Id, int Day, bool IsMissed)[] series =
        [(1, 1, false), (2, 2, false), (3, 4, false), (4, 8, true), (5, 12, false), (6, 15, true), (7, 18, false), (8, 18, false), (9, 22, true),
            (10, 26, false), (11, 30, true)];

    static readonly string[] message =
    [
        "You don’t wanna miss your daily gifts. Open the game and claim them now!",
        "Don’t forget your Matrix ticket. Come back and play PvP to get it!",
        "Tournament doesn’t last long. Come play to get some chests!",
        "Clanmates are awaiting you to come back. Don’t let them down!",
        "Howdy Kestrune! We’ve got gifts for you. Check your mail now!",
        "Hope you’re doing well. Stay home, be safe, and play Kestrune!",
        "Don’t go away for too long! Your friends are crushing the game here",
        "Thousands of players are joining PvP. Don’t miss out the fun, come play!",
        "Battle Pass is about to reset. You’re only a few quests away from rewards ",
        "Your ships get a bit rusty here, Captain. Your friends and we miss you on the battlefield",
    ];

    public readonly SortedDictionary<int, Reminder> planned = [];

    /// <summary>Plans a reminder, in the place of the one with this number.</summary>
    public void Repeating(int id, TimeSpan timeDelay, string title, string text) => planned[id] = new(TimeFromToGoogle.Now + timeDelay, title, text);

    public void Stop(int id) => planned.Remove(id);

    public void PushNotification()
    {
        planned.Clear();
        PushChest(NormalChest, TypeChest.NormalChest, "txt_noti_normal_chest");
        PushChest(EpicChest, TypeChest.EpicChest, "txt_noti_epic_chest");
        PushNoti12H();
        foreach (var (id, day, isMissed) in series)
        {
            var (title, text) = isMissed && IsEnglish ? (AnyMessage().Title, textInviteComeBack) : AnyMessage();
            Repeating(id, TimeSpan.FromDays(day), title, text);
        }
        if (BestSale.IsOn)
            PushNotificationBestSale();
    }

    /// <summary>The sale comes before anything else.</summary>
    public void PushNotificationBestSale()
    {
        const int Second = 8;
        Stop(Second);
        Repeating(1, TimeSpan.FromDays(1), AnyMessage().Title, Text("txt_notifications1"));
    }

    /// <summary>Who leaves around noon hears of it at nine in the evening, who leaves in the evening at nine in the morning.</summary>
    public void PushNoti12H()
    {
        const int Evening = 21, Morning = 33;
        var hour = TimeFromToGoogle.Now.Hour;
        if (hour is >= 10 and <= 14 or >= 16 and <= 20)
            Repeating(GoodHour, TimeSpan.FromHours((hour <= 14 ? Evening : Morning) - hour), AnyMessage().Title, Text("txt_notifications1"));
    }

    protected override void OnFocus(bool focused)
    {
        if (focused)
            planned.Clear();
        else if (Time.Real > ShortestVisit)
            PushNotification();
    }

    protected override void OnBegin() => Run(TellWhatIsDue());

    /// <summary>Shows each reminder when it is due, also while a battle is paused.</summary>
    IEnumerator<Wait> TellWhatIsDue()
    {
        while (true)
        {
            yield return Wait.Real(1);
            foreach (var (id, reminder) in planned.Where(static one => one.Value.At <= TimeFromToGoogle.Now).ToArray())
            {
                planned.Remove(id);
                SystemNotice.Show(reminder.Title, reminder.Text);
            }
        }
    }

    /// <summary>The player can do without these.</summary>
    void PushChest(int id, TypeChest chest, string text)
    {
        if (Chests.FreeIn(chest) is { TotalMinutes: >= 1 } left && WKEncryptedData.GetInt("ReciveNotifications") == 0)
            Repeating(id, TimeSpan.FromMinutes((int)left.TotalMinutes), Text(text), Name);
    }

    static bool IsEnglish => LocalizationManager.GetLanguage() == (int)LanguageSetting.English;

    /// <summary>One of them has a title of its own.</summary>
    static (string Title, string Text) AnyMessage()
    {
        const int Translated = 7, First = 3, Titled = 2;
        var at = Rand.Looks.Range(0, Translated + (IsEnglish ? message.Length : 0));
        return (at == Titled ? Text("txt_notifications2") : Name, at < Translated ? Text($"txt_notifications{at + First}") : message[at - Translated]);
    }

    [GalleryPage("World/Reminders")]
    static SceneObject Example()
    {
        Instance.PushNotification();
        var rows = new ScrollView(700, 1000, gap: 10);
        foreach (var (id, one) in Instance.planned)
            rows.Add(new Well(680, 120)
            {
                new Label($"{id}", 30, Ink.Gold, 60, 40).Pin(0, 0.5f).At(12, 0),
                new Label($"{one.At:d MMM HH:mm}  {one.Title}", 24, Ink.Cyan, 570, 34, Align.Left).Pin(0, 0.5f).At(84, 34),
                new Label(one.Text, 22, Ink.Ice, 570, 64, Align.Left, wrap: true).Pin(0, 0.5f).At(84, -18),
            });
        return new Canvas("Page") { new PageBackground(), rows }.Host;
    }
}
