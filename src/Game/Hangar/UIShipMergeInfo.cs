/*
 * Explains a merged ship and lets its owner decide whether it joins battles. Show fills the popup
 * and remembers the ship, which ClickMerging later needs to store the choice. The hangar's
 * IconPickUpgrade is told of a change if it exists.
 */
namespace Torvane;

/// <summary>Tells which two ships a merged one is made of, and how it comes into a battle. Who owns it may keep it out of there.</summary>
public partial class UIShipMergeInfo : SingletonPopup<UIShipMergeInfo>
{
    public ShipStage imgMain;
    public Image imgSub1, imgSub2;
    public Label contentShip;

    PopupFrame frame;
    CheckBox merging;
    int ship;

    public static void Show(int ship)
    {
        // A ship that is not made of two others leaves here, before the popup is touched.
        if (Player.PartsOf(ship) is not var (first, second))
            return;
        var ui = Instance;
        ui.ship = ship;
        ui.imgMain.Show(ship, 0);
        (ui.imgSub1.Picture, ui.imgSub2.Picture) = (IconConfig.GetShipSkinSprite(first, 0), IconConfig.GetShipSkinSprite(second, 0));
        ui.frame.title.Text = ShipName(ship);
        ui.contentShip.Text = Text("txt_merge_how", ShipName(first), ShipName(second), ShipName(ship));
        ui.merging.Host.SetActive(ItemManager.OwnsShip(ship));
        // Set quietly, because filling the box is not a choice by the player that ClickMerging
        // should store. A value other than 0 counts as on.
        ui.merging.SetQuietly(ItemManager.GetShipUsePvP(ship) != 0);
        ui.Open();
    }

    public void ClickClose() => Hide();

    void ClickMerging(bool isOn)
    {
        ItemManager.SetShipUsePvP(ship, isOn ? 1 : 0);
        IconPickUpgrade.instance.OrNull()?.CheckShowShipUsePVP();
    }

    /// <summary>
    /// The frame is kept because its title is a placeholder until Show writes the ship's name into
    /// it.
    /// </summary>
    protected override Element Build() => frame = new("Ship", 600, 780, ClickClose)
    {
        new HoloPad(340).At(0, 84),
        new ShipStage(210).At(0, 196).Out(out imgMain),
        new Row(26)
        {
            new Image(Picture.White, 120, 120).Out(out imgSub1),
            new Icon("plus", 54, Ink.Cyan),
            new Image(Picture.White, 120, 120).Out(out imgSub2),
        }.At(0, -30),
        new Label("", 26, Ink.Ice, 520, 110, wrap: true).At(0, -146).Out(out contentShip),
        new CheckBox(Text("txt_merge_in_battle"), true, ClickMerging, 460).At(0, -226).WithTip(Text("tip_merging")).Out(out merging),
        new MainButton(Text("title_ok"), ClickClose, 300).At(0, -316),
    };
}
