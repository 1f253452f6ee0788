namespace Torvane;

/// <summary>The expert items: what each does, and the two that the hangar's ship carries. Its expert rank opens the slots and gives the energy.</summary>
public partial class UIInventory : SingletonPopup<UIInventory>, IFollowsPlayer
{
    /// <summary>Those that the player has come first, then those of which he has pieces, then the others in the order in which he can have them.</summary>
    readonly List<ExpertItemInfo> kinds =
    [
        .. WKExpertItemManager.expertItemInfos.OrderByDescending(static info => Inventory.GetTypeItemOwned(info.itemId))
            .ThenByDescending(static info => MatrixPieces.Owned(MatrixRank.EXPERT_ITEM, (int)info.itemId))
            .ThenBy(static info => info.boss == 0 ? ItemManager.PlayerLevel : info.boss * LevelManager.BossEvery),
    ];

    int currentSlot = 1, currentItemSelect;

    static int Ship => IconPickUpgrade._index;

    ExpertItemInfo Chosen => kinds[currentItemSelect];

    public static void Show()
    {
        var ui = Instance;
        ui.ChooseSlot();
        ui.Refresh();
        ui.Open();
    }

    /// <summary>The first one that is open and empty.</summary>
    void ChooseSlot() => currentSlot = ExpertRank.Fitted(Ship, 1) != null && ExpertRank.IsOpen(Ship, 2) && ExpertRank.Fitted(Ship, 2) == null ? 2 : 1;

    /// <summary>A slot shows what it holds, and takes the next item.</summary>
    void ClickSlot(int slot)
    {
        if (!ExpertRank.IsOpen(Ship, slot))
        {
            ToastManager.Show(Text("txt_require_expert_rank", ExpertRank.OfSlot(slot)));
            return;
        }
        currentSlot = slot;
        if (ExpertRank.Fitted(Ship, slot) is { } item && kinds.FindIndex(info => (int)info.itemId == item.id) is >= 0 and var place)
            ClickSelectItem(place);
        else
            Refresh();
    }

    void ClickSelectItem(int index)
    {
        currentItemSelect = index;
        strip.GlideTo(cells[index].Rect);
        Refresh();
    }

    void ClickMain()
    {
        if (Inventory.GetItemExpertById(Chosen.itemId) is not { } item)
        {
            ClickPieces();
            return;
        }
        var slot = item.shipUsing == Ship ? item.slotUsing : currentSlot;
        if (item.shipUsing > 0)
            ExpertRank.TakeOff(Chosen.itemId);
        else if (!ExpertRank.Fit(Ship, currentSlot, Chosen.itemId))
        {
            energy.Transform.PunchScale(0.2f, 0.4f, 5).Unscaled();
            SoundManager.instance.PlaySoundUI("Error");
            return;
        }
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        sockets[slot - 1].Transform.PunchScale(0.2f, 0.4f, 5).Unscaled();
        IconPickUpgrade.instance.OrNull()?.UpdateCP(true);
        ChooseSlot();
        Refresh();
    }

    /// <summary>To where its pieces are won.</summary>
    void ClickPieces()
    {
        var boss = Chosen.boss;
        if (boss == 0)
            MatrixController.Show();
        else
            Hide(() => BossTreasure.GoTo(boss));
    }

    void ClickRankUp() => UIRankUp.Show(Ship, Refresh);

    /// <summary>The signs of the hangar follow what was fitted.</summary>
    protected override void OnDestroyed()
    {
        if (IconPickUpgrade.instance.OrNull() is { } hangar)
        {
            hangar.SetNotiSpaceship();
            hangar.UpdateNextBack();
        }
        base.OnDestroyed();
    }
}
