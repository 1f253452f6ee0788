/*
 * Shows how many parts of a skin's augment the player has and applies it once they suffice. Show
 * sets the ship and skin first, because Needed, isAugmented and IsComplete look them up anew on
 * each use. RenderSlots draws the cells and the button from that state. A click saves the augment
 * at once; Craft then only plays the flight of the cells into the ship and draws everything again.
 */
namespace Torvane;

/// <summary>Augments a skin once all its parts are there: it takes on a new look, and new abilities.</summary>
public partial class UIAugment : SingletonPopup<UIAugment>
{
    const float Cell = 104, Fly = 0.5f;

    public ShipStage stage;
    public Row slotContainer;
    public Label txtAbility;
    public MainButton btnCraft;

    readonly List<ItemCell> slots = [];
    int selectedShip, selectedSkin;
    /// <summary>
    /// True from the click until the last cell has landed; Hide does nothing meanwhile.
    /// </summary>
    bool isCrafting;

    AugmentSlotType[] Needed => LocalAugmentConfig.instance.augmentSlotTypes[selectedShip][selectedSkin];

    bool isAugmented => ItemManager.GetShipSkinAugment(selectedShip, selectedSkin);

    /// <summary>
    /// Also true when no parts are needed, as no slot falls short then; OnClickCraft handles that
    /// case before it asks.
    /// </summary>
    bool IsComplete => !Needed.Where((slot, part) => GetOwnedPartCount(selectedShip, selectedSkin, part) < slot.require).Any();

    /// <summary>For a skin that can be augmented.</summary>
    public static void Show(int ship, int skin)
    {
        var ui = Instance;
        (ui.selectedShip, ui.selectedSkin) = (ship, skin);
        ui.stage.Show(ship, skin);
        ui.txtAbility.Text = Text($"desc_s{ship}k{skin}_aug");
        ui.RenderSlots();
        ui.Open();
    }

    /// <summary>Nobody leaves while the parts fly.</summary>
    public override void Hide()
    {
        if (!isCrafting)
            base.Hide();
    }

    protected override Element Build() => new PopupFrame(Text("title_augment"), 640, 860, OnCloseClick)
    {
        new HoloPad(360).At(0, 60),
        new ShipStage(280).At(0, 190).Out(out stage),
        new Label("", 26, Ink.Ice, 560, 80, wrap: true).At(0, -50).Out(out txtAbility),
        new Row(14).At(0, -170).Out(out slotContainer),
        new MainButton(Text("btn_craft"), OnClickCraft, 380).At(0, -310).Out(out btnCraft),
        new IconButton("info", size: 64) { new WKShowDetails { key = "msg_augment_info" } }.Pin(0, 1).At(24, -24),
    };

    void RenderSlots()
    {
        foreach (var slot in slots)
            slot.Host.DestroyNow();
        slots.Clear();
        // An augmented skin gets no cells, so the row stays empty.
        for (var part = 0; part < Needed.Length && !isAugmented; part++)
        {
            var (owned, needed) = (GetOwnedPartCount(selectedShip, selectedSkin, part), Needed[part].require);
            var cell = RewardLook.Cell(GetEnumFromShipSkinPart(selectedShip, selectedSkin, part), 1, Cell);
            // Surplus is not shown: 7 owned of 5 needed reads 5/5 with a full icon, 3 of 5 reads
            // 3/5 with a faded one.
            cell.amount.Text = $"{Math.Min(owned, needed)}/{needed}";
            cell.icon.Tint = Color.White.Fade(owned >= needed ? 1 : 0.4f);
            slots.Add(cell);
            slotContainer.Add(cell);
        }
        slotContainer.Rebuild();
        btnCraft.Text = Text(isAugmented ? "btn_augmented" : Needed.Length == 0 ? "txt_title_detail" : "btn_craft");
        // Without slots the button stays live, since it then opens the details instead of
        // crafting.
        btnCraft.Interactable = !isAugmented && !isCrafting && (IsComplete || Needed.Length == 0);
        stage.Skin?.SetAugment(isAugmented, showFlash: false);
    }

    /// <summary>The skin is augmented and saved before anything is seen.</summary>
    void OnClickCraft()
    {
        if (Needed.Length == 0)
        {
            UIItemInfo.Show(Enum.Parse<TypeRewardAll>($"AUGMENT_S{selectedShip}K{selectedSkin}")); // it comes whole, and this tells from where
            return;
        }
        if (isAugmented || !IsComplete)
            return;
        ItemManager.SetShipSkinAugment(selectedShip, selectedSkin, true);
        UpdateProfileBehaviour.OnAugmentCraft(selectedShip, selectedSkin, WKUtils.NewId_FromRandomLong());
        WKEncryptedData.Save();
        isCrafting = true;
        btnCraft.Interactable = false;
        Run(Craft());
    }

    IEnumerator<Wait> Craft()
    {
        foreach (var slot in slots)
        {
            SoundManager.instance.PlaySoundUI("Card Deal", false, true);
            slot.Transform.MoveTo(stage.Transform.Position, Fly).With(Ease.InQuad).Unscaled();
            slot.Transform.ScaleTo(0, Fly).With(Ease.InQuad).Unscaled();
            yield return Wait.Real(0.15f);
        }
        // The last cell needs its full flight. With four slots the last starts at 0.45 seconds and
        // lands at 0.95; this wait ends at 1.1.
        yield return Wait.Real(Fly);
        SoundManager.instance.PlaySoundUI("Evolve");
        isCrafting = false;
        // Clears away the cells that were shrunk to nothing, and sets the new look without a
        // flash; the next call adds the flash.
        RenderSlots();
        stage.Skin?.SetAugment(true, showFlash: true);
        stage.Transform.PunchScale(0.25f, 0.6f, 4).Unscaled();
        stage.loader.PlayEvolveIntro();
    }
}
