/*
 * Shows the clan's total in the big event and a row for each member in the reply. Load asks the
 * service and passes the members to Show, which stores them and their sum in GAMESTATE and opens
 * the page. Build takes its content from GAMESTATE and not from arguments, so the data must be
 * stored before Instance is first touched.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>What the player's clan has reached in the tide, and who has brought it.</summary>
public sealed class UIClanBigEvent : SingletonPopup<UIClanBigEvent>
{
    public static void Load()
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new ReadTopClanBigEventRequest { userId = GAMESTATE.user_id }, static reply =>
        {
            // An OK without a list is handled as a failure, because Show adds up the scores
            // without a check for null.
            if (reply.status == Reply.OK && reply.users != null)
                UIWating.Hide(() => Show(reply.users));
            else
                UIWating.Hide(PavoRequestBehaviour.ConvertClanSttToString(reply.status));
        });
    }

    public static void Show(List<ClanBigEventScore> users)
    {
        (GAMESTATE.clanEventUserInfo, GAMESTATE.totalClanScore) = (users, users.Sum(static user => user.score));
        Instance.Open();
    }

    protected override Element Build()
    {
        const float Top = 250;
        var rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        // Places follow the order of the reply, as nothing is sorted here: index 0 becomes #1.
        foreach (var (i, user) in GAMESTATE.clanEventUserInfo.Index())
            rows.Add(Row(user, i + 1));
        return new Sheet("Clan")
        {
            new PageBackground("green-space"), new PlaceHead(Text("btn_clan")),
            new Row(12) { new Icon("clan", 48), new Label(Grouped(GAMESTATE.totalClanScore), 44, Ink.Gold) { Outline = 3 } }.Pin(0.5f, 1).At(0, -176),
            new ScrollView(720, 1280 - Top, layout: rows).Pin(0.5f, 1).At(0, -Top),
        };
    }

    static PersonRow Row(ClanBigEventScore user, int place)
    {
        var isOwn = user.userId == GAMESTATE.user_id;
        // An empty country is passed as null, and the player's own face gets no click, so only the
        // others lead to a profile.
        var face = new Face(user.avaOff, 78, string.IsNullOrEmpty(user.country) ? null : user.country,
            clicked: isOwn ? null : () => ItemManager.ShowUserProfile(user.userId));
        // Only the player's own row falls back on a word for him; another member without a name
        // keeps it empty.
        return new(face, isOwn && string.IsNullOrEmpty(user.name) ? Text("txt_you") : user.name, $"#{place}",
            new Label(Grouped(user.score), 32, Ink.Gold, 170, 44, Align.Right) { Outline = 3 }, isOwn: isOwn);
    }
}
