/*
 * Lays out the page of the expert items and fills it with the state of the hangar's ship. Build
 * makes the sockets, a cell for each entry of kinds, the panel and the buttons, with most texts
 * still empty. Refresh then writes them from Inventory and ExpertRank by way of ShowSlot, ShowCell
 * and ShowItem. What is chosen lives in currentSlot and currentItemSelect; the click handlers
 * change these or the fitted items and call Refresh again, so the Show methods here only read the
 * game's state.
 */
namespace Torvane;

// How the page of the expert items looks.
public partial class UIInventory
{
    const float Cell = 112;

    public Bench bench;
    public Socket[] sockets;
    public ItemCell[] cells;
    public Label txtNameItem, txtContentItem, txtEnergyItem, txtRankCurrent, energy;
    public ProgressBar exp;
    public PriceButton main;
    public SideButton rankUp;
    public SmallButton pieces;

    Badge rankArrow;
    ScrollView strip;

    protected override Element Build()
    {
        sockets = [new(Text("txt_slot_x", 1), () => ClickSlot(1)), new(Text("txt_slot_x", 2), () => ClickSlot(2))];
        // cells[i] and kinds[i] stand for the same item, and currentItemSelect indexes both. The
        // order of kinds is settled when the object is made, so a cell keeps its item while the
        // page lives.
        cells = new ItemCell[kinds.Count];
        for (var i = 0; i < cells.Length; i++)
        {
            // A copy for the lambda, which would otherwise share the loop's i, so that each click
            // would pass cells.Length, one past the last cell.
            var index = i;
            cells[i] = new("core", "", size: Cell, clicked: () => ClickSelectItem(index));
            cells[i].icon.Rect.Size = new(Cell * 0.78f);
            cells[i].tick.Host.SetActive(false); // it would say that the chosen one is fitted
        }
        bench = new Bench("", new ShipPicture(Ship, ItemManager.GetSpaceshipSkinIndex(Ship), 300),
            helper: new IconButton("help", static () => DialogConfirm.Show(ExpertRank.About), 72))
        {
            Bench.Strip(cells).Out(out strip),
            Bench.Panel(
                new Label("", 32, width: 350, height: 44).At(0, 82).Out(out txtNameItem),
                new SmallButton("", ClickPieces, 118, icon: "piece", height: 50).At(256, 82).Out(out pieces),
                new Label("", 24, Ink.Ice, 620, 104, wrap: true).At(0, 10).Out(out txtContentItem),
                new Label("", 22, Ink.Dim, 380, 32, Align.Left).At(-118, -82).Out(out txtEnergyItem),
                new Label("", 22, Ink.Gold, 220, 32, Align.Right).At(200, -82).Out(out energy)),
            Bench.Buttons(new PriceButton("", ClickMain, 384, 118, "gold").Out(out main),
                new SideButton(Text("btn_rank_up"), ClickRankUp, 278, 118, "up").WithArrow(out rankArrow).Out(out rankUp)),
        };
        bench.under.Add(new Label("", 24, Ink.Purple, 130, 34, Align.Right).Out(out txtRankCurrent));
        bench.under.Add(new ProgressBar(320, 0, Ink.Purple, 28, "").Out(out exp));
        rankUp.caption.Size = 32;
        bench.left.Add(sockets[0]);
        bench.right.Add(sockets[1]);
        return new PlacePage(Place.Hangar, HangarTabs.Ships) { bench };
    }

    public void Refresh()
    {
        var rank = Inventory.GetUnlockRank(Ship);
        bench.head.title.Text = ShipName(Ship);
        txtRankCurrent.Text = Text("txt_ranknew", rank);
        // At the highest rank the bar is simply full. Below it the experience is cut to what rank
        // + 1 needs: 130 of 100 shows as 100 of 100.
        if (rank >= SyncDataUtil.MAX_EXPERT_RANK)
            (exp.Value, exp.text.Text) = (1, Text("title_max"));
        else
            exp.Count(Math.Min(Inventory.GetExpNEW(Ship), Inventory.expPointUI[rank + 1]), Inventory.expPointUI[rank + 1]);
        if (ExpertRank.IsReady(Ship))
            exp.Count(Inventory.expPointUI[rank + 1], Inventory.expPointUI[rank + 1]);
        rankUp.Interactable = ExpertRank.IsReady(Ship);
        // The button needs only IsReady, while the arrow waits for CanRise, the test that also
        // enables the button in UIRankUp. So the player can open that popup and see the cost
        // before he can rise.
        rankArrow.Count = ExpertRank.CanRise(Ship) ? -1 : 0;
        energy.Text = Text("txt_item_energy", ExpertRank.EnergyUsed(Ship), ExpertRank.Energy(rank));
        energy.Host.SetActive(ExpertRank.IsOpen(Ship, 1));
        for (var slot = 1; slot <= sockets.Length; slot++)
            ShowSlot(sockets[slot - 1], slot);
        for (var i = 0; i < cells.Length; i++)
            ShowCell(cells[i], kinds[i], i == currentItemSelect);
        ShowItem();
    }

    /// <summary>
    /// Slots count from 1 and sockets from 0. A closed slot names the rank that opens it; an item
    /// whose id is not in expertItemInfoDic shows as an empty slot.
    /// </summary>
    void ShowSlot(Socket socket, int slot)
    {
        socket.name.Tint = slot == currentSlot ? Ink.Gold : Ink.Ice;
        if (!ExpertRank.IsOpen(Ship, slot))
        {
            socket.Lock(1);
            socket.note.Text = Text("txt_ranknew", ExpertRank.OfSlot(slot));
        }
        else if (ExpertRank.Fitted(Ship, slot) is { } item && WKExpertItemManager.expertItemInfoDic.TryGetValue((ExpertItemId)item.id, out var info))
        {
            socket.Fit("core", ExpertItemInfo.TierOf(item.type), Text(info.itemNameLoc));
            socket.icon.Picture = info.PictureOf((ExpertItemRarity)item.type);
        }
        else
            socket.Empty();
    }

    static void ShowCell(ItemCell cell, ExpertItemInfo info, bool isChosen)
    {
        var item = Inventory.GetItemExpertById(info.itemId);
        info.ShowIn(cell);
        cell.icon.Tint = cell.frame.Tint = Color.White.Fade(item == null ? 0.4f : 1);
        // Any ship counts here, not just the present one.
        cell.amount.Text = item is { shipUsing: > 0 } ? Text("title_inuse") : "";
        cell.Chosen = isChosen;
    }

    void ShowItem()
    {
        var item = Inventory.GetItemExpertById(Chosen.itemId);
        // An item that is not owned is described at rarity 0.
        var rarity = (ExpertItemRarity)(item?.type ?? 0);
        txtNameItem.Text = Text(Chosen.itemNameLoc);
        txtNameItem.Tint = item == null ? Ink.Dim : Ink.Gold;
        txtContentItem.Text = Chosen.GetDescription(rarity);
        txtEnergyItem.Text = item == null
            ? RewardText.Write(Chosen.Source)
            : item.shipUsing > 0 ? Text("txt_item_on_ship", ShipName(item.shipUsing))
            : Text("txt_item_costs", ExpertRank.EnergyOf(item));
        var isOpen = ExpertRank.IsOpen(Ship, currentSlot);
        pieces.Host.SetActive(item != null && Chosen.Pieces != "");
        pieces.Text = Chosen.Pieces;
        main.Text = item == null
            ? Capitals(Text(Chosen.boss == 0 ? "title_matrix" : BossTreasure.WayTo(Chosen.boss).Name))
            : Text(item.shipUsing > 0 ? "btn_take_off" : "btn_fit");
        main.ShowNoPrice(item == null ? Text("txt_pieces_owned", MatrixPieces.Owned(MatrixRank.EXPERT_ITEM, (int)Chosen.itemId),
            MatrixPieces.Needed(MatrixRank.EXPERT_ITEM, (int)Chosen.itemId))
            : item.shipUsing > 0 ? Text("txt_slot_x", item.slotUsing)
            : isOpen ? Text("txt_slot_x", currentSlot) : Text("txt_ranknew", ExpertRank.OfSlot(currentSlot)));
        // Disabled in one case only: an owned, unfitted item while the current slot is closed.
        // Without the item the pattern does not match null, so the press stays open and leads to
        // its pieces; a fitted item can be taken off whatever the slot.
        main.Interactable = item is not { shipUsing: 0 } || isOpen;
    }
}
