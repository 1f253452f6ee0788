/*
 * Shows what the next expert rank gives a ship and takes the payment for it. Show stores the ship
 * and the callback and fills the labels that Build has made, comparing the present rank with rank
 * + 1. ClickUpgrade then raises the rank and closes the popup with the callback, which lets the
 * caller redraw itself.
 */
namespace Torvane;

/// <summary>Raises a ship's expert rank: what that brings, and what it costs.</summary>
public class UIRankUp : SingletonPopup<UIRankUp>
{
    public Label txtRank, txtEnergy, txtSlot, txtDamage;
    public PriceButton btnUpgrade;

    int shipCurrent;
    Action whenDone;

    /// <summary>From what is to what will be; Arabic runs to the left.</summary>
    static string Arrow => Font.Language == "ar" ? "←" : "→";

    public static void Show(int ship, Action whenDone)
    {
        var ui = Instance;
        (ui.shipCurrent, ui.whenDone) = (ship, whenDone);
        var rank = Inventory.GetUnlockRank(ship);
        var (stones, gold) = ExpertRank.Cost(ship);
        ui.txtRank.Text = Text(() => $"{Text("txt_ranknew", rank)}  {Arrow}  {Text("txt_ranknew", rank + 1)}");
        ui.txtEnergy.Text = Text(() => Text("txt_rank_energy", $"{ExpertRank.Energy(rank)} {Arrow} {ExpertRank.Energy(rank + 1)}"));
        ui.txtDamage.Text = Text("txt_rank_damage", ExpertRank.Damage(rank + 1));
        // Slots open at set ranks, so this line stays empty unless the coming rank is exactly the
        // one that opens slot 1 or 2.
        ui.txtSlot.Text = rank + 1 == ExpertRank.OfSlot(1) ? Text("txt_unlock_slot", 1) : rank + 1 == ExpertRank.OfSlot(2) ? Text("txt_unlock_slot", 2) : "";
        ui.btnUpgrade.Set("gold", gold, GoldInapp.CheckGold(gold));
        ui.btnUpgrade.SetStones(stones, ExpertRank.HasStones(ship));
        ui.btnUpgrade.stone.Picture = ShipPrice.PictureOfStone(ship);
        ui.btnUpgrade.Interactable = ExpertRank.CanRise(ship);
        ui.Open();
    }

    protected override Element Build() => new PopupFrame(Text("btn_rank_up"), 600, 480, OnCloseClick)
    {
        new Label("", 36, Ink.Gold, 540, 50).At(0, 140).Out(out txtRank),
        new Label("", 28, Ink.Ice, 540, 40).At(0, 76).Out(out txtDamage),
        new Label("", 28, Ink.Ice, 540, 40).At(0, 30).Out(out txtEnergy),
        new Label("", 28, Ink.Green, 540, 40).At(0, -18).Out(out txtSlot),
        new PriceButton(Text("btn_rank_up"), ClickUpgrade, 420, 118, "gold", "up").At(0, -130).Out(out btnUpgrade),
    };

    void ClickUpgrade()
    {
        // Rise decides again at the press and reports whether it was done. On false the popup
        // stays open, with no sound and without running whenDone.
        if (!ExpertRank.Rise(shipCurrent))
            return;
        IconPickUpgrade.instance.OrNull()?.UpdateCP(true);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UNLOCK);
        Hide(whenDone);
    }
}
