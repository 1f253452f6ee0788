/*
 * Shows the ranking of the clans' tournament. Load asks for the first places and hands the reply
 * to Show, which keeps it in GAMESTATE, fills the page and opens it. Build only lays out an empty
 * list, a countdown and a hidden note, and Show decides which of them the player sees.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>The clans' tournament: who has won most duels this weekend, or the last one.</summary>
public sealed class UIClanTour : SingletonPopup<UIClanTour>
{
    const int Size = 100;

    /// <summary>
    /// The bounds rise and end at Size, which is also how many places Load asks for, so a change of
    /// Size moves both.
    /// </summary>
    internal static readonly PlaceAwards Awards = new((1, "CRYSTAL 10, MYTHICAL_CHEST 1"), (3, "CRYSTAL 6, EPIC_CHEST 1"),
        (10, "CRYSTAL 3, EPIC_CHEST 1"), (50, "CRYSTAL 1, GOLD 5000"), (Size, "GOLD 3000"));

    public Column rows;
    public CountdownPill left;
    public EmptyState nobody;

    internal override Action Anew => Load;

    public static void Load()
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new ReadTopClanTourRequest { userId = GAMESTATE.user_id, size = Size }, static reply =>
        {
            if (reply.status == Reply.OK)
                UIWating.Hide(() => Show(reply));
            else
                UIWating.Hide(PavoRequestBehaviour.ConvertClanSttToString(reply.status));
        });
    }

    public static void Show(ReadTopClanTourResponse reply)
    {
        GAMESTATE.clanTourInfo = reply;
        // Comes before the lines below because Build, which sets left, rows and nobody, must have
        // run.
        var ui = Instance;
        ui.left.Host.SetActive(reply.onTime);
        // Given as a function, so the time left is worked out whenever the pill asks: an end at
        // 12:00 gives 15 minutes at 11:45.
        ui.left.Left = () => ItemManager.ConvertTimestampToUTCtime(reply.tillEndMs) - TimeFromToGoogle.UtcNow;
        // Places follow the order of the reply, counted from 1.
        foreach (var (i, user) in reply.users.Index())
            ui.rows.Add(new UiShowUserTourInfor(i + 1, user).Row);
        // An empty tournament gets the note instead of a blank page.
        ui.nobody.Host.SetActive(reply.users.Count == 0);
        ui.Open();
    }

    protected override Element Build()
    {
        const float Top = 250;
        // Kept in a field, as the rows come only with Show.
        rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        return new PlacePage(Place.People, "btn_clan", Text("title_clan_tour"),
            new IconButton("gift", static () => UIPvpTourInfo.Show(Text("title_clan_tour"), Awards), 72))
        {
            new Label(Text("txt_clan_tour_how"), 23, Ink.Ice, 460, 66, Align.Left, wrap: true).Pin(0, 1).At(24, -168),
            new CountdownPill("", 200).Out(out left).Pin(1, 1).At(-20, -176),
            new ScrollView(720, 1280 - Top - FootBar.Room, layout: rows).Pin(0.5f, 1).At(0, -Top),
            new EmptyState("trophy", Text("txt_clan_tour_empty")).Hidden().Out(out nobody),
        };
    }
}
