namespace Torvane;

public partial class GoldInapp
{
    /// <summary>Whether the bar leads to more of each.</summary>
    internal static bool HasShop => ItemManager.PlayerLevel >= FirstLevelWithShop;

    /// <summary>The bar for the top of a screen: energy, gold and crystals, each with the way to more.</summary>
    public static Row Bar()
    {
        var bar = new GoldInapp();
        var row = new Row(14)
        {
            new CurrencyPill("energy", ItemManager.GetPVPEnergy(), 180, HasShop ? bar.ClickEnergy : null).Out(out bar.energyPill),
            new CurrencyPill("gold", ReadGold(), 236, HasShop ? bar.ClickGold : null).Out(out bar.goldPill),
            new CurrencyPill("crystal", ReadCrystal(), 210, HasShop ? bar.ClickCrystal : null).Out(out bar.crystalPill),
        };
        bar.crystalPill.Add(new Ribbon(Text("btn_sale")).Pin(0, 0).At(0, -18).Scaled(0.7f).Floating().Out(out bar.labelCrystalSale));
        row.Add(new SyncSign(18).Pin(1, 0).At(-8, -22).Floating().Out(out SyncSign sign));
        bar.moreInfo = sign.Host;
        row.Add(new EnergyTimeManager { pill = bar.energyPill });
        row.Add(bar);
        return row.Pin(0.5f, 1).At(0, -18);
    }

    /// <summary>In the shop: what can be spent there.</summary>
    public static Row ShopBar()
    {
        var bar = new GoldInapp { InvitePvP = true };
        return new Row(16)
        {
            new CurrencyPill("gold", ReadGold(), 236).Out(out bar.goldPill),
            new CurrencyPill("crystal", ReadCrystal(), 200).Out(out bar.crystalPill),
            new CurrencyPill("credit", 0, 200) { Form = static credit => Product.Write((int)credit) }.Out(out bar.creditPill),
            bar,
        }.Pin(0.5f, 1).At(0, -18);
    }

    /// <summary>Below the cards that the screen has at its edge: the home screen at the right, the map, which is full there, at the left.</summary>
    static Element ReminderNotice(Reminder reminder)
    {
        var notice = new IconButton(reminder.Icon, reminder.Tap, 76).WithBadge(-1).Breathing().Floating();
        return HomeController.instanceExists ? notice.Pin(1, 0).At(0, -462) : notice.Pin(0, 0).At(0, -352);
    }

    Element FriendNotice(string friendName, string status, Picture avatar, bool isChallenge)
    {
        var texts = new Column(2);
        if (friendName != "")
            texts.Add(new Label(friendName, 28, width: 300, height: 38, align: Align.Left));
        if (status != "")
            texts.Add(new Label(status, 22, Ink.Ice, 300, 32, Align.Left));
        var panel = new Panel(600, 116)
        {
            new Icon("user", 76).Pin(0, 0.5f).At(22, 0).Out(out Icon face),
            texts.Pin(0, 0.5f).At(120, 0),
            new Row(12)
            {
                isChallenge ? new IconButton("swords", ClickFriendYes, 68).Breathing() : new IconButton("chat", ClickViewUserOnline, 68),
                new CloseButton(ClickFriendNo),
            }.Pin(1, 0.5f).At(-18, 0),
        };
        if (avatar != null)
            face.Picture = avatar;
        return panel.Pin(0.5f, 0).At(0, -236).Floating();
    }
}
