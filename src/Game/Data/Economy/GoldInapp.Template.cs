namespace Torvane;

public partial class GoldInapp
{
    /// <summary>The bar for the top of a screen: energy, gold and crystals, each with the way to more.</summary>
    public static Row Bar(bool inGame = false, bool invitePvP = false)
    {
        var bar = new GoldInapp { inGame = inGame, InvitePvP = invitePvP };
        var row = new Row(14)
        {
            new CurrencyPill("energy", ItemManager.GetPVPEnergy(), 180, bar.ClickEnergy).Out(out bar.energyPill),
            new CurrencyPill("gold", ReadGold(), 236, bar.ClickGold).Out(out bar.goldPill),
            new CurrencyPill("crystal", ReadCrystal(), 210, bar.ClickCrystal).Out(out bar.crystalPill),
        };
        bar.crystalPill.Add(new Ribbon("SALE").Pin(1, 0).At(6, -16).Scaled(0.7f).Floating().Out(out bar.labelCrystalSale));
        row.Add(bar);
        return row.Pin(0.5f, 1).At(0, -18);
    }

    static Element ReminderNotice(Reminder reminder) => new IconButton(reminder.Icon, reminder.Tap, 76).WithBadge(-1).Breathing().Pin(1, 0).At(0, -92).Floating();

    Element FriendNotice(string friendName, string status, Picture avatar, TypeFriendNoti type)
    {
        var isChallenge = type == TypeFriendNoti.CHALLENGE;
        var panel = new Panel(600, 116)
        {
            new Icon("user", 76).Pin(0, 0.5f).At(22, 0).Out(out Icon face),
            new Label(friendName, 28, width: 260, height: 38).Pin(0, 0.5f).At(116, 18),
            new Label(status, 22, Ink.Ice, 260, 32).Pin(0, 0.5f).At(116, -20),
            new Row(10)
            {
                isChallenge ? new SmallButton("PLAY", ClickFriendYes, 110, "gold") : new SmallButton("VIEW", ClickViewUserOnline, 110),
                new CloseButton(ClickFriendNo),
            }.Pin(1, 0.5f).At(-18, 0),
        };
        if (avatar != null)
            face.Picture = avatar;
        return panel.Pin(0.5f, 0).At(0, -134).Floating();
    }
}
