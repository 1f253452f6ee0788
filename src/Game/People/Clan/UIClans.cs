/*
 * Shows the clans' ranking with the season's countdown and the awards for each rank. Load is the
 * way in: it requests the ranking, keeps the reply in a static field and only then opens the page.
 * Build, the countdown and IsOver all read that field, so the page must not be built before a good
 * reply has come.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>All clans as they stand this season, and what it brings their members. Each row leads to a clan, which the player may join.</summary>
public sealed class UIClans : SingletonPopup<UIClans>
{
    /// <summary>
    /// Serves both the gift button's table and the gifts drawn in the rows, so a change here shows
    /// in both.
    /// </summary>
    internal static readonly PlaceAwards Awards = new((1, "CRYSTAL 10, EPIC_CHEST 2"),
        (3, "CRYSTAL 6, EPIC_CHEST 1"), (6, "CRYSTAL 3, GOLD 8000"), (12, "GOLD 5000"));

    /// <summary>
    /// The last good reply. A failed request leaves it as it was.
    /// </summary>
    static ReadTopClanResponse news;

    /// <summary>
    /// Computed anew at each call, so the countdown moves on; it turns negative once endTime has
    /// passed.
    /// </summary>
    static TimeSpan Left => ItemManager.ConvertTimestampToUTCtime(news.endTime) - TimeFromToGoogle.UtcNow;

    internal override bool IsOver => Left <= TimeSpan.Zero;

    internal override Action Anew => Load;

    public static void Load()
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new ReadTopClanRequest { userId = GAMESTATE.user_id }, static reply =>
        {
            if (reply is { status: Reply.OK, clans: not null })
            {
                // Must be set before Instance is touched in the next step, because Build reads it.
                news = reply;
                UIWating.Hide(static () => Instance.Open());
            }
            else
                UIWating.Hide(PavoRequestBehaviour.ConvertClanSttToString(reply.status));
        });
    }

    protected override Element Build()
    {
        // Used both as the list's offset and in its height, so that the list ends where the foot
        // bar's room begins.
        const float Top = 240;
        var rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        foreach (var clan in news.clans)
        {
            var row = Row(clan);
            // Marks the player's own clan.
            row.Chosen = clan.clanId == GAMESTATE.clanInfo.clanId;
            rows.Add(row);
        }
        return new PlacePage(Place.People, "btn_clan", Text("title_clans"),
            new IconButton("gift", static () => UIPvpTourInfo.Show(Text("title_clans"), Awards), 72))
        {
            new CountdownPill("", 230) { Left = static () => Left }.Pin(0.5f, 1).At(0, -176),
            new ScrollView(720, 1280 - Top - FootBar.Room, layout: rows).Pin(0.5f, 1).At(0, -Top),
        };
    }

    static Tile Row(ClanInfo clan)
    {
        var gifts = new Row(10);
        foreach (var gift in Awards.Of(clan.rank))
            gifts.Add(RewardLook.Cell(gift.Kind, gift.Amount, 72));
        return new(PersonRow.Width, PersonRow.High, () => UIClanInfor.Visit(clan.clanId))
        {
            new Image(GAMESTATE.GetAvatarClan(clan.avatar, 0), 84, 84).Pin(0, 0.5f).At(14, 0),
            new Label($"{clan.rank}. {clan.name}", 27, null, 380, 37, Align.Left) { Outline = 2, Rich = false }.Pin(0, 0.5f).At(112, 18),
            new Label(Grouped(clan.point), 24, Ink.Gold, 380, 32, Align.Left) { Outline = 2 }.Pin(0, 0.5f).At(112, -20),
            gifts.Pin(1, 0.5f).At(-16, 0),
        };
    }
}
