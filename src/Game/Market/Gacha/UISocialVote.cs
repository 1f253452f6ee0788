/*
 * Lists the portraits in two columns of recycled cells, either all of them or just those the
 * player voted for. Show reads the data behind the waiting popup and opens the page only if that
 * worked and ebl is set, then Refresh writes the texts and the count of the list. FillCell looks
 * up its portrait in Shown by index, and UISocialVoteDraw uses the same list and index, so both
 * must agree on the filter. After a vote there, Refresh is called from outside.
 */
using Torvane.TZScript.UI;

namespace Torvane;

/// <summary>
/// The portraits that players vote on, below a banner that says what for and can be folded away. A press shows one alone, where the vote is given.
/// </summary>
public sealed class UISocialVote : SingletonPopup<UISocialVote>
{
    const float CellWide = 336, CellHigh = 470, ListTop = 262, BannerHigh = 92;

    public Label txtTurns;
    public SmallButton btnVote;
    public RecycledList list;
    public CountdownPill left;
    public Well banner;
    public IconButton btnShowBanner;

    /// <summary>Only those that have the player's vote.</summary>
    public bool isVotedImage;

    readonly bool wasOver = SocialVoteManager.IsOver;

    /// <summary>
    /// True once the vote has begun or ended since this popup was made, as wasOver keeps the state
    /// of that moment.
    /// </summary>
    internal override bool IsOver => SocialVoteManager.IsOver != wasOver;

    internal override Action Anew => Show;

    /// <summary>Where the player was among all of them.</summary>
    Vector2 place;

    /// <summary>
    /// Worked out anew at each read. With the filter on, positions shift when the votes change, so
    /// an index holds only until then.
    /// </summary>
    public List<SocialVoteItem> Shown =>
        isVotedImage ? SocialVoteManager.data.items.FindAll(static item => SocialVoteManager.data.voted.Contains(item.id)) : SocialVoteManager.data.items;

    public static void Show()
    {
        UIWating.Show();
        SocialVoteManager.ReadData(static isRead => UIWating.Hide(() =>
        {
            if (!isRead)
                ToastManager.Show(Text("txt_vote_failed"));
            else if (!SocialVoteManager.data.ebl)
                ToastManager.Show(Text("msg_require_level", UIWatchNews.FromLevel));
            else
            {
                Instance.Open();
                Refresh();
            }
        }));
    }

    public static void Refresh()
    {
        // UISocialVoteDraw calls this too, and without a page there is nothing to write.
        if (!hasInstance)
            return;
        var (ui, left) = (_instance, SocialVoteManager.VotesLeft);
        // The end of the vote goes before the count: votes that are left no longer matter then.
        ui.txtTurns.Text = SocialVoteManager.IsOver ? Text("txt_vote_over") : left > 0 ? Text("txt_vote_left", left) : Text("txt_vote_thanks");
        ui.btnVote.Text = Text(ui.isVotedImage ? "btn_all_portraits" : "btn_my_votes");
        ui.left.Host.SetActive(!SocialVoteManager.IsOver);
        ui.list.Count = ui.Shown.Count;
    }

    public void ShowVoted()
    {
        // Only the place in the full list is kept. The filtered list starts at the top, and coming
        // back restores the place, after Refresh has set the new count.
        if (!isVotedImage)
            place = list.Offset;
        isVotedImage = !isVotedImage;
        Refresh();
        list.Offset = isVotedImage ? default : place;
    }

    public void ClickBanner()
    {
        banner.Host.SetActive(!banner.Host.ActiveSelf);
        LayOut();
    }

    void LayOut()
    {
        // With the banner the list starts at 262 + 92 + 12 = 366 and is 1280 - 366 - 16 = 898
        // high; folded away, it starts at 262 and is 1002 high.
        var top = ListTop + (banner.Host.ActiveSelf ? BannerHigh + 12 : 0);
        btnShowBanner.icon.Set(banner.Host.ActiveSelf ? "up" : "down");
        list.Rect.Height = 1280 - top - 16;
        list.At(0, -top);
        // Not idle: it runs the setter again after the size and position have changed.
        list.Count = list.Count;
    }

    protected override Element Build()
    {
        var page = new PlacePage(Place.People, "tab_news", Text("vote_name"),
            new CountdownPill("", 150) { Left = static () => ItemManager.ConvertTimestampToUTCtime(SocialVoteManager.data.end) - TimeFromToGoogle.UtcNow }
                .Out(out left));
        page.foot.Host.SetActive(false);
        page.Add(new Label("", 22, Ink.Ice, 350, 76, Align.Left, wrap: true).Pin(0.5f, 1).At(-164, -173).Out(out txtTurns));
        page.Add(new IconButton("up", ClickBanner, 60).Pin(0.5f, 1).At(50, -180).Out(out btnShowBanner));
        page.Add(new SmallButton("", ShowVoted, 250, height: 66).Pin(0.5f, 1).At(216, -178).Out(out btnVote));
        page.Add(new RecycledList(CellWide * 2 + 14, 1280 - ListTop - 16, CellHigh, static () => new Sheet("Portrait").Host, FillCell, 14, 2).Pin(0.5f, 1)
            .Out(out list));
        page.Add(new Well(CellWide * 2 + 14, BannerHigh)
        {
            new Icon("trophy", 64).Pin(0, 0.5f).At(22, 0),
            new Label(Text("txt_vote_about"), 24, Ink.Gold, 560, 72, Align.Left, wrap: true).Pin(0, 0.5f).At(106, 0),
        }.Pin(0.5f, 1).At(0, -ListTop).Out(out banner));
        // Needs the list, the banner and its button, which the lines above have just assigned.
        LayOut();
        return page;
    }

    void FillCell(SceneObject cell, int index)
    {
        const float High = 392;
        // A recycled cell still holds its last portrait. The children must go at once, because the
        // loop ends only when the count has fallen to zero.
        while (cell.Transform.Count > 0)
            cell.Transform[0].Host.DestroyNow();
        var item = Shown[index];
        var tile = new Tile(CellWide, CellHigh, () => UISocialVoteDraw.Show(index))
        {
            new WebImage(item.tUrl, High * 620 / 868, High, "Vote").Pin(0.5f, 1).At(0, -14),
            new Label(item.at, 22, width: 200, height: 32, align: Align.Left) { Rich = false }.Pin(0, 0).At(20, 16),
            new Row(6) { new Icon("heart", 30), new Label($"{item.c}", 24, Ink.Gold) }.Pin(1, 0).At(-20, 16),
        };
        tile.Chosen = SocialVoteManager.data.voted.Contains(item.id);
        cell.Add(tile);
    }
}
