/*
 * Asks the server for the player's past rolls and lists them with their time and prizes. Build
 * makes an empty list and a waiting sign, then OnBegin sends the request, and its reply hides the
 * sign and adds the rows. They keep the order of the reply, as nothing here sorts them.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Where the rolls on the tide's board have ended, the latest first.</summary>
sealed class UIEventMatrixHistory : SingletonPopup<UIEventMatrixHistory>
{
    const float Wide = 600, Cell = 64; // ten rolls may end on eight kinds

    Column rows;
    WaitSign wait;

    public static void Show()
    {
        if (!ItemManager.isBigEventMatrix)
            Instance.Open();
    }

    protected override Element Build()
    {
        rows = new(10, Wide, 0, VerticalAlign.Top) { Padding = new(0, 8, 0, 14) };
        return new PopupFrame(Text("title_event_history"), 660, 900, Hide)
        {
            new ScrollView(Wide, 790, layout: rows).At(0, -24), new WaitSign(90).Out(out wait),
        };
    }

    protected override void OnBegin() =>
        RequestBehaviour.PostRequest(new ZarozedGetHistoryRequest { u = GAMESTATE.user_id, m = UpdateProfileMessageId.RollMysticMatrix }, reply =>
    {
        // The reply may arrive after the popup has closed.
        if (this == null)
            return;
        wait.Host.SetActive(false);
        // Rolls from up to four days before the tide began are listed too. Without event info the
        // limit is below zero, so no roll with an ordinary timestamp is left out.
        var since = (GAMESTATE.eventInfo?.beginTime ?? 0) - (long)TimeSpan.FromDays(4).TotalMilliseconds;
        foreach (var past in (reply.d ?? []).Where(past => past.t >= since))
            rows.Add(Row(past));
        // Counts the rows rather than the entries of the reply, so a history that is all too old
        // also gets the empty text.
        if (rows.Transform.Count == 0)
            rows.Add(new EmptyState("matrix", Text(reply.status == Reply.OK ? "txt_nothing_yet" : "msg_check_internet")));
    });

    static Well Row(ZarozedHistoryEntry past)
    {
        var cells = new Row(8);
        foreach (var (number, count) in past.r)
        {
            // The key is the number of the reward kind written as text.
            var kind = (TypeRewardAll)int.Parse(number, CultureInfo.InvariantCulture);
            var cell = RewardLook.Cell(kind, count, Cell);
            if (BigEventMatrix.IsInPieces(kind))
                cell.Add(new Icon("piece", 28).Pin(0, 1).At(-4, 4));
            cells.Add(cell);
        }
        return new(Wide, 122)
        {
            new Label(Dated(ItemManager.ConvertTimestampToUTCtime(past.t)), 20, Ink.Dim, 400, 28, Align.Left).Pin(0, 1).At(16, -6),
            cells.Pin(0, 0).At(14, 8),
        };
    }
}
