using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Shows on a result the chest that the level has brought, and opens it there.</summary>
public class UINewChest : Component
{
    public static UINewChest instance;

    public Icon imgChest;
    public Label txtChest;

    ChestOpening opening;
    TypeChest chest;

    public static GiftSheet Build()
    {
        var ui = new UINewChest();
        var sheet = new GiftSheet(Text("title_new_chest"), "chest")
        {
            ui,
            new MainButton(Text("btn_open"), ui.ClickOpen).At(0, -260),
            new SmallButton(Text("btn_later"), ui.ClickClose, 220, "dark").At(0, -375),
        };
        (ui.imgChest, ui.txtChest) = (sheet.item, sheet.text);
        sheet.Add(ui.opening = new());
        return sheet;
    }

    public void ClickOpen()
    {
        if (opening.IsOpen)
            opening.GoOn();
        else if (Chests.Open(chest) is { } prizes)
            opening.Show(chest, prizes.Select(static prize => RewardLook.Cell(prize.Kind, prize.Amount, ChestOpening.Cell)), null, ClickClose);
    }

    public void ClickClose() => UIEndgameController.Instance.GoOnFrom(Host);

    protected override void OnWake() => instance = this;

    protected override void OnDisabled() => ItemManager.isNewChest = false;

    protected override void OnEnabled()
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        (var kind, var text, chest) = GameManager.levelScene switch
        {
            30 => (MYTHICAL_CHEST, "txt_mythical_chest", TypeChest.MythicalChest),
            20 => (EPIC_CHEST, "txt_epic_chest", TypeChest.EpicChest),
            <= 10 => (NORMAL_CHEST, "txt_normal_chest", TypeChest.NormalChest),
            _ => (NONE, null, default),
        };
        if (kind != NONE)
        {
            imgChest.Picture = RewardLook.Of(kind).Icon;
            txtChest.Text = Text(text);
        }
        UIChestController.first = chest; // for who opens it later
        ItemManager.isNewChest = true;
    }
}
