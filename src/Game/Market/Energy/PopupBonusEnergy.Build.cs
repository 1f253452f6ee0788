/*
 * Lays out the energy popup from one tile for each offer, with the video first where there is one,
 * and leaves the changing parts in the fields that UpdateText fills.
 */
namespace Torvane;

public partial class PopupBonusEnergy
{
    protected override Element Build()
    {
        const float Width = 600;

        var tiles = new Row(18);
        // Without a video to play there is no tile for it, and btnVideo stays null, which
        // UpdateText tests before it writes to that tile.
        if (IronSourceManager.IsRewardVideoAvailable)
            tiles.Add(Offer(VideoEnergy, "energy", new SmallButton(Text("btn_free"), ClickVideo, 150, "green", RewardVideo.Sign).Out(out btnVideo),
                new Label("", 20, Ink.Dim, 166, 26).Out(out txtVideosLeft)));
        for (var i = 0; i < offers.Length; i++)
        {
            // The click comes after the loop has ended. A lambda over i itself would then see 2,
            // one past the last of the two offers, and ClickBuy would index out of range.
            var offer = i;
            tiles.Add(Offer(offers[i].Energy, "energy", new SmallButton($"{offers[i].Crystals}", () => ClickBuy(offer), 150, "gold", "crystal")));
        }
        return new PopupFrame(Text("title_energy"), Width + 40, 634, Hide)
        {
            new Rays(360, Ink.Green).At(0, 174),
            new Icon("energy", 120).Pin(0.5f, 1).At(0, -76),
            new Label("", 44).Pin(0.5f, 1).At(0, -206).Out(out txtEnergy),
            new ProgressBar(460, 0, Ink.Green, 26).Pin(0.5f, 1).At(0, -268).Out(out progress),
            new Label("", 22, Ink.Ice).Pin(0.5f, 1).At(0, -304).Out(out txtTime),
            tiles.Pin(0.5f, 0).At(0, 40),
        };
    }

    static Tile Offer(int energy, string icon, Element button, Element foot = null)
    {
        var tile = new Tile(182, 224)
        {
            new Icon(icon, 58).Pin(0.5f, 1).At(0, -12),
            new Label($"+{energy}", 36, Ink.Green).Pin(0.5f, 1).At(0, -72),
            button.Pin(0.5f, 0).At(0, foot == null ? 20 : 34),
        };
        if (foot != null)
            tile.Add(foot.Pin(0.5f, 0).At(0, 8));
        return tile;
    }
}
