/*
 * Builds the list of video gifts and keeps it current. Build makes one row for each entry of
 * gifts, in the same order, so a row's index is also its kind. Refresh then writes amounts, counts
 * and waiting times into the rows, on a timer and whenever the other half of the class calls it.
 */
namespace Torvane;

public partial class UIVideoRecord
{
    const float Width = 600, RowHigh = 108, Gap = 12;

    public VideoGiftRow[] rows = [];
    public PushButton btnSkipAds;

    protected override Element Build()
    {
        // The index is handed to the click as the kind, so rows must keep the order of gifts.
        rows = [.. gifts.Select(static (gift, kind) => new VideoGiftRow(gift.Reward, () => ClickWatchVideo(kind)))];
        var list = new Column(Gap);
        foreach (var row in rows)
            list.Add(row);
        // Six gifts make 6 * (108 + 12) + 250 = 970 high.
        return new PopupFrame(Text("btn_videos"), Width + 70, gifts.Length * (RowHigh + Gap) + 250, ClickClose)
        {
            list.Pin(0.5f, 1).At(0, -72),
            new PushButton(Text(static () => $"{Text("txt_no_videos")}  {InAppManager.GetPrice(SkuSkip)}"), ClickBuySkipAds, 420, 88, icon: "credit")
                .Pin(0.5f, 0).At(0, 44).Out(out btnSkipAds),
        };
    }

    protected override void OnBegin() => Every(1, 1, Refresh);

    void Refresh()
    {
        for (var kind = 0; kind < rows.Length; kind++)
        {
            var row = rows[kind];
            var remain = RemainToday(kind);
            // The gold grows with the player's level, so it is asked for anew; other kinds give
            // one piece.
            row.cell.amount.Text = kind == GoldKind ? Grouped(RewardVideo.Gold) : "x1";
            row.remain.Text = Text("txt_videos_left", remain);
            row.progress.Count(ItemManager.GetVideoRecordWatched(Counter(kind)), gifts[kind].Videos);
            // Null stands for a used-up day, whatever pause is still running.
            row.Wait(remain > 0 ? Left(kind) : null);
        }
        btnSkipAds.Host.SetActive(!ItemManager.IsAdFree);
    }

    /// <summary>One gift: what it is, how many videos it still asks for, and the button for the next.</summary>
    public sealed class VideoGiftRow : Well
    {
        public ItemCell cell;
        public ProgressBar progress;
        public SmallButton watch;
        public Label remain;

        VideoGiftRow() { }

        public VideoGiftRow(TypeRewardAll reward, Action clicked) : base(Width, RowHigh)
        {
            var look = RewardLook.Of(reward);
            Add(new ItemCell("gift", "", look.Tier, 92, () => UIItemInfo.Show(reward)).Pin(0, 0.5f).At(10, 0).Out(out cell));
            cell.icon.Picture = look.Icon;
            Add(new Label("", 22, Ink.Ice, 260, 32, Align.Left).Pin(0, 0.5f).At(124, 22).Out(out remain));
            Add(new ProgressBar(260, 0, Ink.Cyan, 30, "").Pin(0, 0.5f).At(122, -16).Out(out progress));
            Add(new SmallButton("", clicked, 176, "green", RewardVideo.Sign, 68).Pin(1, 0.5f).At(-14, 0).Out(out watch));
        }

        /// <param name="left">Until the next video; null where the day has no more.</param>
        public void Wait(TimeSpan? left)
        {
            // A comparison with null is false, so the button is also off when the day has no more.
            watch.Interactable = left <= TimeSpan.Zero;
            watch.icon.Set(RewardVideo.Sign);
            // A pause of 90 seconds reads 01:30. The format has no hours, which suffices for the
            // longest pause of 1800 seconds.
            watch.Text = left > TimeSpan.Zero ? $"{left:mm\\:ss}" : Text(left == null ? "btn_done" : ItemManager.IsAdFree ? "btn_claim" : "btn_video");
        }
    }
}
