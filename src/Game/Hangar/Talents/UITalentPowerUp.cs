/*
 * Sells the next level of the starting power. Show fills the popup from Talents and ItemManager
 * before it opens, and the same Refresh can be reached through IFollowsPlayer while the player's
 * stock changes. ClickUpgrade tests the conditions itself instead of relying on the look of the
 * button, and hides the popup once RaisePower has succeeded.
 */
namespace Torvane;

/// <summary>Raises the power with which battles begin: what it brings, what the other talents must have, and its price in crystals and stars.</summary>
public class UITalentPowerUp : SingletonPopup<UITalentPowerUp>, IFollowsPlayer
{
    const float Inner = 520;

    public Label txtLevelOld, txtLevelNew, txtDetail, txtRequire, txtStar;
    public PriceButton main;

    public static void Show()
    {
        Instance.Refresh();
        Instance.Open();
    }

    public void ClickUpgrade()
    {
        // The first condition that fails is the one reported: other talents, then crystals, then
        // stars. One price is held against both currencies, so a price of 50 needs 50 crystals and
        // 50 stars.
        if (!Talents.IsPowerReady)
            ToastManager.Show(Text("txt_require_all_sub_talent", Talents.PowerNeeds));
        else if (!GoldInapp.CheckCrystal(Talents.PowerPrice))
            UIDialogBuyItem.ShowNotEnoughCrystal(Talents.PowerPrice);
        else if (ItemManager.GetAllCurrentStar() < Talents.PowerPrice)
            ToastManager.Show(Text("msg_not_enough_star"));
        else if (Talents.RaisePower())
            Hide(static () => TalentManager.instance.OrNull()?.ShowPower());
    }

    public void ClickClose() => Hide();

    void IFollowsPlayer.Refresh() => Refresh();

    protected override Element Build() => new PopupFrame(Text("txt_talent_power_up"), 620, 680, ClickClose)
    {
        new Image("ui/hex", 190, 190, palette: "legend").At(0, 190),
        new Icon("powerup", 100).At(0, 195),
        new Row(18)
        {
            new Label("", 32, Ink.Ice).Out(out txtLevelOld),
            new Icon("next", 36, Ink.Cyan),
            new Label("", 36, Ink.Green).Out(out txtLevelNew),
        }.At(0, 70),
        new Label("", 24, Ink.Dim, Inner, 34).At(0, 24).Out(out txtDetail),
        new Well(Inner, 70)
        {
            new Icon("talent", 44).Pin(0, 0.5f).At(16, 0),
            new Label("", 23, Ink.Ice, Inner - 96, 56, Align.Left, wrap: true).Pin(0, 0.5f).At(74, 0).Out(out txtRequire),
        }.At(0, -44),
        new Well(Inner, 70)
        {
            new Icon("star", 44).Pin(0, 0.5f).At(16, 0),
            new Label("", 26, Ink.Ice, Inner - 96, 44, Align.Left).Pin(0, 0.5f).At(74, 0).Out(out txtStar),
        }.At(0, -124),
        new PriceButton(Text("title_upgrade"), ClickUpgrade, 384, 112, "gold").At(0, -238).Out(out main),
    };

    void Refresh()
    {
        // The new level and the detail both look one step ahead: at power 3 the popup shows levels
        // 3 and 4, and tells what 4 brings.
        var (look, power, price, stars) = (TalentLook.Of(TalentID.POWER_UP), Talents.Power, Talents.PowerPrice, ItemManager.GetAllCurrentStar());
        (txtLevelOld.Text, txtLevelNew.Text, txtDetail.Text) = (Text("txt_lv_x", power), Text("txt_lv_x", power + 1), look.Tell(power + 1));
        txtRequire.Text = Text("txt_require_all_sub_talent", Talents.PowerNeeds);
        txtRequire.Tint = Talents.IsPowerReady ? Ink.Green : Ink.Danger;
        txtStar.Text = $"{Grouped(stars)} / {Grouped(price)}";
        txtStar.Tint = stars >= price ? Ink.Green : Ink.Danger;
        main.Set("crystal", price, GoldInapp.CheckCrystal(price));
        // Missing crystals do not close the button. They are passed to Set above, and ClickUpgrade
        // answers them with a dialog of its own.
        main.IsClosed = !Talents.IsPowerReady || stars < price;
    }
}
