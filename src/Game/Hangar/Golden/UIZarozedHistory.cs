/*
 * Shows the player's past draws, crafts and merges, one kind to a tab. Show and the tab bar both
 * go through Load, which empties the list, asks the service and fills the list when the reply
 * comes. ZarozedHistoryOpenChest splits an entry into lines, and UIZarozedHistoryCell draws them.
 */
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

/// <summary>What chests, merging and crafting brought and took, the latest first.</summary>
public class UIZarozedHistory : SingletonPopup<UIZarozedHistory>
{
    const float Wide = 600;

    /// <summary>
    /// Indexed by tab, so the order must match the captions given to the TabBar in Build.
    /// </summary>
    static readonly UpdateProfileMessageId[] kinds = [OpenChestSS, ZarozedCraftShip, ZarozedMergePart];

    public TabBar tabs;
    public WKRecyclableList<ZarozedHistoryOpenChest> list;
    public WaitSign objLoading;
    public Label txtEmpty;

    public static void Show()
    {
        var ui = Instance;
        ui.Load(0);
        ui.Open();
    }

    public void ClickClose() => Hide();

    protected override Element Build() => new PopupFrame(Text("btn_history"), 680, 940, ClickClose)
    {
        new TabBar(Wide, [Text("btn_chests"), Text("btn_golden"), Text("txt_merged")], Load, height: 64).At(0, 366).Out(out tabs),
        new RecycledList(Wide, 740, UIZarozedHistoryCell.High, UIZarozedHistoryCell.Make, null).At(0, -60).Out(out RecycledList lines),
        (list = new() { recyclableScrollRect = lines }),
        new WaitSign(90).At(0, -40).Out(out objLoading),
        new Label("", 26, Ink.Dim, Wide - 60, 90, wrap: true).At(0, -40).Out(out txtEmpty),
    };

    void Load(int tab)
    {
        // Emptied before asking, so that lines of the former tab do not stand under the new one
        // while the request runs.
        list.RenderList([]);
        txtEmpty.Text = "";
        objLoading.Host.SetActive(true);
        RequestBehaviour.PostRequest(new ZarozedGetHistoryRequest { u = GAMESTATE.user_id, m = kinds[tab] }, reply =>
        {
            // The reply may come after the popup is gone or another tab was chosen; that tab has
            // its own request, and this reply must not overwrite its lines.
            if (this == null || tabs.Selected != tab)
                return;
            objLoading.Host.SetActive(false);
            list.RenderList(reply.status == Reply.OK ? [.. (reply.d ?? []).SelectMany(ZarozedHistoryOpenChest.LinesOf)] : []);
            txtEmpty.Text = reply.status != Reply.OK ? Text("msg_check_internet") : list.GetItemCount() == 0 ? Text("txt_nothing_yet") : "";
        }, timeout: 5);
    }
}
