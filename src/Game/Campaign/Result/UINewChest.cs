/*
 * Presents a chest on the result and opens it without being asked. Build ties the component to a
 * sheet and a ChestOpening; enabling picks the chest by GameManager.levelScene and starts a short
 * wait. A tap, Enter or that wait calls ClickOpen, which leads to the prizes and then through
 * ClickClose to UIEndgameController.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Shows on a result the chest that the level has brought, and opens it there, by itself.</summary>
public class UINewChest : Component
{
    const float Shown = 0.8f, Seen = 3;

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
            new Button(1440, 2560, ui.ClickOpen) { TakesHaste = true },
        };
        (ui.imgChest, ui.txtChest) = (sheet.item, sheet.text);
        sheet.Add(ui.opening = new() { Seen = Seen });
        return sheet;
    }

    /// <summary>Shows all at once, and goes on.</summary>
    public void ClickOpen()
    {
        // The first call opens the chest, a later one moves the opening on. With null from
        // Chests.Open there is nothing to show, so the result goes on at once.
        if (opening.IsOpen)
            opening.GoOn();
        else if (Chests.Open(chest) is { } prizes)
            opening.Show(chest, prizes.Select(static prize => RewardLook.Cell(prize.Kind, prize.Amount, ChestOpening.Cell)), null, ClickClose);
        else
            ClickClose();
    }

    public void ClickClose() => UIEndgameController.Instance.GoOnFrom(Host);

    protected override void OnWake() => instance = this;

    protected override void OnDisabled()
    {
        // Drops the pending wait, which could otherwise open the chest after the panel is gone.
        Tweens.Stop(this);
        ItemManager.isNewChest = false;
    }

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
        // Level 7 gives the normal chest, level 20 the epic one; NONE leaves picture and text
        // untouched.
        if (kind != NONE)
        {
            imgChest.Picture = RewardLook.Of(kind).Icon;
            txtChest.Text = Text(text);
        }
        UIChestController.first = chest; // for who opens it later
        ItemManager.isNewChest = true;
        Tweens.Wait(this, Shown).Unscaled().Then(() =>
        {
            // A tap in the first 0.8 seconds has opened it already, and another ClickOpen would
            // cut the prizes short.
            if (!opening.IsOpen)
                ClickOpen();
        });
    }

    protected override void OnFrame()
    {
        if (Input.Down(Key.Enter) && PopupManager.IsScreenFree)
            ClickOpen();
    }
}
