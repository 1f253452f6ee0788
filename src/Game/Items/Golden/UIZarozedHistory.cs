/*
 * Shows a popup with one tab for each kind of record and asks the server for that tab's entries
 * whenever a tab is loaded. Opening it loads the first tab, and the tab bar calls the same loading
 * method later. Each entry of the reply becomes a well with its date and a grid of part pictures.
 */
using System.Globalization;
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

/// <summary>What chests, merging and crafting brought and took, the latest first.</summary>
public class UIZarozedHistory : SingletonPopup<UIZarozedHistory>
{
    const float Wide = 600, Side = 86, Gap = 8;
    const int InRow = 6;

    /// <summary>
    /// Indexed by the tab's number, so the order must match that of the tabs in Build: tab 1 asks
    /// for ZarozedCraftShip.
    /// </summary>
    static readonly UpdateProfileMessageId[] kinds = [OpenChestSS, ZarozedCraftShip, ZarozedMergePart];

    public TabBar tabs;
    public ScrollView list;
    public WaitSign objLoading;
    public Label txtEmpty;

    public static void Show()
    {
        var ui = Instance;
        ui.Load(0);
        ui.Open();
    }

    public void ClickClose() => Hide();

    protected override Element Build() => new PopupFrame(Capitals(Text("btn_history")), 680, 940, ClickClose)
    {
        new TabBar(Wide, [Text("btn_chests"), Text("btn_golden"), Text("txt_merged")], Load, height: 64).At(0, 366).Out(out tabs),
        new ScrollView(Wide, 740).At(0, -60).Out(out list),
        new WaitSign(90).At(0, -40).Out(out objLoading),
        new Label("", 26, Ink.Dim, Wide - 60, 90, wrap: true).At(0, -40).Out(out txtEmpty),
    };

    void Load(int tab)
    {
        // The loop ends only because DestroyNow takes the line out of the content at once.
        while (list.Content.Count > 0)
            list.Content[0].Host.DestroyNow();
        txtEmpty.Text = "";
        objLoading.Host.SetActive(true);
        RequestBehaviour.PostRequest(new ZarozedGetHistoryRequest { u = GAMESTATE.user_id, m = kinds[tab] }, reply =>
        {
            // The reply may come after the popup is gone or another tab was chosen; it is dropped
            // then, so that its lines don't land under the wrong tab.
            if (this == null || tabs.Selected != tab)
                return;
            objLoading.Host.SetActive(false);
            foreach (var past in reply.status == Reply.OK ? reply.d ?? [] : [])
                list.Add(Line(past));
            txtEmpty.Text = reply.status != Reply.OK ? Text("msg_check_internet") : list.Content.Count == 0 ? Text("txt_nothing_yet") : "";
        }, timeout: 5);
    }

    /// <summary>Parts that were won are golden, those that were spent grey.</summary>
    static Well Line(ZarozedHistoryEntry past)
    {
        var cells = new Grid(new(Side), Gap, InRow);
        // Descending order puts gains before losses. Keys that are no number or no part are left
        // out.
        foreach (var (name, change) in past.r.OrderByDescending(static pair => pair.Value))
            if (int.TryParse(name, CultureInfo.InvariantCulture, out var number) && ZarozedManager.IsPart((TypeRewardAll)number))
                for (var i = 0; i < Math.Abs(change); i++)
                {
                    var cell = UIZarozed.Cell((TypeRewardAll)number, Side);
                    // A change of -3 gives three grey, faded cells.
                    if (change < 0)
                        (cell.Tier, cell.icon.Tint) = (Tier.Common, Color.White.Fade(0.5f));
                    cells.Add(cell);
                }
        // The grid is laid out before its height is read, as the well is sized from it with 64
        // more for the date.
        cells.Rebuild();
        return new Well(Wide, cells.Rect.Height + 64)
        {
            new Label(DateTimeOffset.FromUnixTimeMilliseconds(past.t).LocalDateTime.ToString("g", CultureInfo.GetCultureInfo(Font.Language)), 21, Ink.Dim, Wide - 40, 30, Align.Left).Pin(0, 1).At(18, -8),
            cells.Pin(0.5f, 0).At(0, 14),
        };
    }
}
