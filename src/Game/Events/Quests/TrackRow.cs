/*
 * Shows one step of the tracks that a TrackPopup lists. The constructor lays out a cell for each
 * gift and then calls Refresh, which reads all states from the tracks. A click goes to the popup's
 * claim callback, and after a successful claim the popup builds new rows.
 */
namespace Torvane;

/// <summary>One step of a <see cref="RewardTrack"/>, or of two side by side: how far it is, and its gifts, which are pressed to claim them.</summary>
public sealed class TrackRow : Tile
{
    public const float Width = 640, High = 106;

    const float Cell = 82, Gap = 12;

    readonly int step;
    readonly RewardTrack[] tracks;
    readonly List<(GiftCell Gift, RewardTrack Of)> gifts = [];

    public ProgressBar bar;
    public Label why;

    TrackRow() { }

    /// <param name="write">Writes a number of what the track counts.</param>
    public TrackRow(int step, RewardTrack[] tracks, string icon, Func<int, string> write, Action<RewardTrack, int> claim) : base(Width, High)
    {
        (this.step, this.tracks) = (step, tracks);
        var row = new Row(Gap);
        foreach (var track in tracks)
            foreach (var gift in track.Steps[step].Gifts)
            {
                // Each cell claims the whole step of its own track, not just the one gift.
                var cell = new GiftCell(step, gift, Cell) { _OnClicked = _ => claim(track, step) };
                row.Add(cell);
                gifts.Add((cell, track));
            }
        Add(row.Pin(1, 0.5f).At(-22, 0));
        // The cells take their width from the bar: three gifts leave 574 - 3 * 94 = 292.
        var room = Width - 66 - gifts.Count * (Cell + Gap);
        Add(new PriceTag(icon, write(tracks[0].Steps[step].Need), 27).Pin(0, 0.5f).At(24, 18));
        Add(new ProgressBar(room, height: 24).Pin(0, 0.5f).At(22, -24).Out(out bar));
        Add(new Label("", 21, Ink.Gold, room, 30, Align.Left) { Outline = 2 }.Pin(0, 0.5f).At(24, -24).Out(out why));
        Refresh();
    }

    public void Refresh()
    {
        // A step that was claimed or kept stays full even if the total has fallen since. The cast
        // avoids whole-number division: 30 of 40 gives 0.75.
        bar.Value = tracks[0].IsReached(step) ? 1 : tracks[0].Total / (float)tracks[0].Steps[step].Need;
        foreach (var (gift, track) in gifts)
        {
            var state = track.GetState(step);
            // Reached gifts of an unbought track would look claimable, as GetState leaves IsOpen
            // out.
            gift.SetState(state == UIChest.State.Close && !track.IsOpen ? UIChest.State.Disable : state);
            gift.padlock.Host.SetActive(!track.IsOpen || track.IsEarly(step));
        }
        // The reason stands where the bar is, so only one of them is shown.
        var closed = tracks[0].Steps[step].Closed?.Invoke();
        bar.Host.SetActive(closed == null);
        why.Text = closed ?? "";
        Chosen = Array.Exists(tracks, track => track.IsOpen && track.GetState(step) == UIChest.State.Close);
    }
}
