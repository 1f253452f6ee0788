/*
 * Builds the VIP screen and refills its list of perks and gifts for the level on view. Build makes
 * one controller, hands it the labels and buttons through Out, and binds the presses to its
 * methods. Show calls ShowContent when the page is redrawn, with the state VipRewards holds for
 * that level. The claim and shop buttons share one spot, so Show turns on at most one of them, by
 * that state.
 */
namespace Torvane;

public partial class VipController
{
    const float Width = 660, Cell = 116, LargeCell = 150;

    [Scene("Vip")]
    internal static IEnumerable<SceneObject> Build()
    {
        // Made ahead of the canvas, since the Out calls and button handlers inside it refer to
        // this object.
        var ui = new VipController();
        yield return new Canvas("Vip")
        {
            ui,
            new PageBackground("gold-space"),
            new Rays(560).At(0, 300),
            new Icon("ui/crown", 200).At(0, 312),
            new Label("", 54, Ink.Gold) { Outline = 3 }.At(0, 180).Out(out ui.txtVipNumber),
            new ProgressBar(520, 0, Ink.Gold, 38, "").At(0, 124).Out(out ui.progressVip),
            new Label("", 25, Ink.Ice, 600, 36).At(0, 82).Out(out ui.txtProgress),
            new Panel(Width + 30, 490)
            {
                new Label("", 42, Ink.Gold).Pin(0.5f, 1).At(0, -22).Out(out ui.title),
                new Label("", 23, Ink.Dim, 420, 34).Pin(0.5f, 1).At(0, -74).Out(out ui.requirePoint),
                new IconButton("back", ui.Previous, 76).Pin(0, 1).At(20, -22).Out(out ui.previous),
                new IconButton("next", ui.Next, 76).Pin(1, 1).At(-20, -22).Out(out ui.next),
                new Column(8, Width, 364).At(0, -54).Out(out ui.content),
            }.At(0, -196),
            new MainButton(Text("btn_claim"), ui.ClickClaim, 384, 118).At(0, -514).Out(out ui.btnClaim),
            new SideButton(Text("btn_shop"), ui.ClickForDetail, 384, 104, "shop").At(0, -514).Out(out ui.btnShop),
            new PlaceHead(Text("btn_vip"), new IconButton("info", UIDialogHelpVip.Show, 72)),
            GoldInapp.ShopBar(),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Screen } };
    }

    void ShowContent(int state)
    {
        // The loop takes the first child until none is left, so DestroyNow has to remove it at
        // once.
        while (content.Transform.Count > 0)
            content.Transform[0].Host.DestroyNow();
        const float Small = 50, Left = 16;
        // Of is a lazy iterator, and the perks are counted as well as walked, hence the list.
        var perks = VipPerks.Of(index).ToList();
        PackItem[] daily = [.. UIDailyGiftNew.AddedBy(index)];
        // The daily gifts share one row, so three perks with daily gifts make four rows and get 48
        // instead of 58.
        var height = perks.Count + (daily.Length > 0 ? 1 : 0) > 3 ? 48 : 58; // the gifts below stay within the frame
        if (daily.Length > 0)
        {
            var things = new Row(8);
            foreach (var (kind, amount, _) in daily)
                things.Add(new Row(4)
                {
                    new Icon("gift", Small - 6) { Picture = RewardLook.Of(kind).Icon }, new Label(ItemRewardAll.ValueText(kind, amount), 25, Ink.Gold),
                });
            content.Add(new Well(Width - 40, height)
            {
                new Label(Text("vip_every_day"), 25, Ink.White, 280, 44, Align.Left).Pin(0, 0.5f).At(Left + 6, 0),
                things.Pin(1, 0.5f).At(-Left, 0),
            });
        }
        foreach (var (pictures, text) in perks)
        {
            var row = new Row(2);
            foreach (var picture in pictures)
                row.Add(new Icon("gift", Small - 8) { Picture = picture });
            // The label below takes its place and width from this row's width, so the row is laid
            // out first. A row 42 wide leaves the text 660 - 40 - 42 - 48 = 530.
            row.Rebuild();
            content.Add(new Well(Width - 40, height)
            {
                row.Pin(0, 0.5f).At(Left, 0),
                new Label(text, 25, Ink.White, Width - 40 - row.Rect.Width - 3 * Left, 44, Align.Left).Pin(0, 0.5f).At(row.Rect.Width + 2 * Left, 0),
            });
        }
        var size = perks.Count + daily.Length == 0 ? LargeCell : Cell;
        var gifts = new Row(14);
        foreach (var (kind, amount) in VipRewards.Of(index))
        {
            var cell = RewardLook.Cell(kind, amount, size);
            cell.Chosen = state == VipRewards.Claimed;
            gifts.Add(cell);
        }
        content.Add(gifts);
    }
}
