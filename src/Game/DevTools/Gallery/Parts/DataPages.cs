/*
 * Shows the player's currencies, reward kinds and emotes, and works on the game's own managers:
 * the buttons and the timer here really call GoldInapp, ItemManager and RewardAllManager. Wallet
 * reports the outcome of a payment in one label, while Rewards fills a recycled list, in which Row
 * builds an empty row and Fill gives it a kind. The row's labels are the only link between Fill
 * and a later press of GIVE. Emotes just lays out pictures in a grid.
 */
namespace Torvane;

/// <summary>The gallery's pages on what players own.</summary>
static class DataPages
{
    [GalleryPage("Data/Wallet")]
    static SceneObject Wallet()
    {
        static Row Line(string icon, Action less, Action more) => new(24)
        {
            new Icon(icon, 70),
            new SmallButton("PAY", less, 170, "danger"),
            new SmallButton("EARN", more, 170, "green"),
        };
        // Made before the page because the button callbacks below write to it; it also carries the
        // timer further down.
        var told = new Label("", 26, Ink.Dim).At(0, -230);
        var page = KitPages.Page(
            GoldInapp.Bar().Pin(0.5f, 0.5f).At(0, 420),
            new Panel(600, 420)
            {
                new Column(34)
                {
                    Line("gold", () => told.Text = GoldInapp.TryPayGold(2400, SpendGold.Ship) ? "Paid 2,400 gold" : "Not enough gold",
                        () => GoldInapp.UpdateGold(1500, CollectGold.Campaign, PVPType.PvP1vs1)),
                    Line("crystal", () => told.Text = GoldInapp.TryPayCrystal(40, SpendCrystal.Spin, "", TransactionSource.Spin)
                        ? "Paid 40 crystals"
                        : "Not enough crystals",
                        () => GoldInapp.UpdateCrystal(25, CollectCrystal.Event, "", true, "", TransactionSource.Event)),
                    Line("energy", () => ItemManager.SetPVPEnergy(-5), () => ItemManager.SetPVPEnergy(20, CollectEnergy.VideoAds)),
                },
            }.At(0, 30),
            told);
        // The timer hangs on the label, so it belongs to this page. If the 730 is added in full,
        // it leaves a remainder of 2 when divided by 4, so an even balance brings the notice at
        // every second tick and an odd one brings none.
        told.Every(1, 1, () =>
        {
            GoldInapp.UpdateGold(730, CollectGold.Campaign, PVPType.PvP1vs1);
            if (GoldInapp.gold % 4 == 0)
                GoldInapp.Instance.ShowNotiFriend(GoldInapp.TypeFriendNoti.CHALLENGE, "Quessa", "1", 0);
        });
        return page;
    }

    [GalleryPage("Data/Rewards")]
    static SceneObject Rewards()
    {
        var kinds = Enum.GetValues<TypeRewardAll>();
        // Rows are used again for other indexes, so a row is made with the whole array and learns
        // its kind only when Fill is called.
        var list = new RecycledList(620, 860, 72, () => Row(kinds), (row, index) => Fill(row, kinds[index]), 6);
        list.Count = kinds.Length;
        return KitPages.Page(
            new SectionHeader($"{kinds.Count(RewardAllManager.CanGrant)} OF {kinds.Length} KINDS CAN BE GRANTED", 640).At(0, 470),
            new Panel(680, 900) { list }.At(0, -10));
    }

    [GalleryPage("Data/Emotes")]
    static SceneObject Emotes()
    {
        // Comes first because the loop below reads emotionSprites.
        ItemManager.LoadDataSprites();
        var grid = new Grid(new(124, 98), 5, 5);
        foreach (var name in ItemManager.emotionSprites)
            grid.Add(new Image("emoji/" + name, 94, 94));
        return KitPages.Page(grid.At(0, -5));
    }

    static SceneObject Row(TypeRewardAll[] kinds)
    {
        // Declared ahead of its value so that the click callback can refer to the row it sits in;
        // by the time of a click it is set.
        Tile row = null;
        row = new Tile(620, 72)
        {
            new Label("", 22, Ink.Dim, 70, 36, Align.Right).Named("Number").Pin(0, 0.5f).At(6, 0),
            new Label("", 24, width: 360, height: 36, align: Align.Left).Named("Name").Pin(0, 0.5f).At(92, 0),
            new SmallButton("GIVE", () =>
            {
                // The kind is looked up at the click from the Number label, not captured, because
                // the row may have been filled anew since it was made.
                var kind = kinds[int.Parse(row.Transform.Find("Number").Host.Get<Label>().Text)];
                // A kind that can't be granted stops at the first test, so no grant is tried and
                // the name turns to the danger colour, as it does when the grant itself fails.
                var isGranted = RewardAllManager.CanGrant(kind)
                    && RewardAllManager.UpdateRewardData(kind, 1, WKUtils.NewId_FromRandomLong(), TransactionSource.Event, DetailSource.Event);
                row.Transform.Find("Name").Host.Get<Label>().Tint = isGranted ? Ink.Green : Ink.Danger;
            }, 120, height: 50).Named("Give").Pin(1, 0.5f).At(-12, 0),
        };
        return row.Host;
    }

    /// <summary>
    /// Sets the tint back to white as well as the texts, or the green or red of an earlier GIVE
    /// would stay on a row that now shows another kind. It finds the parts by the names given in
    /// Row, so both must change together.
    /// </summary>
    static void Fill(SceneObject row, TypeRewardAll kind)
    {
        row.Transform.Find("Number").Host.Get<Label>().Text = $"{(int)kind}";
        var name = row.Transform.Find("Name").Host.Get<Label>();
        (name.Text, name.Tint) = (kind.ToString(), Color.White);
        row.Transform.Find("Give").Host.Get<SmallButton>().Interactable = RewardAllManager.CanGrant(kind);
    }
}
