/*
 * Shows one letter with its writer, text, gifts and link. Show fills the window, opens it and then
 * takes what the letter holds. Fill puts the letter into data, from which HasCode, HasAid and the
 * click handlers later decide what the buttons do. It also works out how much height the gifts and
 * the link need before the text is written. Writer and Cell are static and need no open window.
 */
namespace Torvane;

/// <summary>One letter. Whoever opens it for the first time has what is in it.</summary>
public sealed class PopupOpenMail : SingletonPopup<PopupOpenMail>
{
    /// <summary>
    /// Head, Foot, GiftsHigh and LinkHigh are the heights that Fill adds up around the text;
    /// CellSize is the upper limit for a gift cell.
    /// </summary>
    const float Width = 640, Head = 250, Foot = 50, CellSize = 112, GiftsHigh = 140, LinkHigh = 130;

    public RectTransform rtDialog;
    public Label fromName, txtTitle, txtContent, txtTime, txtUrl;
    public Sheet sender;
    public Row ojReward, link;
    public IconButton btnBlock;
    public SmallButton btnCopy, btnGo;

    public Inbox data;

    /// <summary>What the letter brings along is no address, but a gift code.</summary>
    bool HasCode => data.linkAttach is { Length: > 0 } code && !code.Contains("://");

    /// <summary>It tells of a gift that still waits in the clan.</summary>
    bool HasAid => Mail.IsGiveAndTake(data) && UIClanAid.Waiting > 0;

    /// <summary>Nothing that leaves the game.</summary>
    internal override Button EnterButton => btnGo.Host.Active && !btnCopy.Host.Active ? btnGo : null;

    public static void Show(Inbox letter)
    {
        var ui = Instance;
        ui.Fill(letter);
        ui.Open();
        // Comes after Open, so that whatever is shown for the gifts follows the letter; Take may
        // return null, and then nothing more appears.
        Mail.Take(letter)?.Show();
    }

    /// <summary>How a writer is shown: people have a face that leads to their profile.</summary>
    public static Face Writer(Inbox letter, float size)
    {
        var face = new Face(letter.avaOff, size, clicked: letter.global ? null : () => ItemManager.ShowUserProfile(letter.userId));
        // The last word of ibId is read as a number counted from 1: one ending in " 3" asks for
        // world 2. If it is no number, the star icon stands in. The switch binds tighter than the
        // plus, so it picks only the icon's name.
        if (letter.global)
            face.picture.Picture = letter.userId == "letter_from_star"
                && int.TryParse(letter.ibId.Split(' ')[^1], out var star) ? NewsElement.WorldOf(star - 1, size)
                : Atlas.Load("ui/icons/" + letter.userId switch { "letter_from_star" => "star", "letter_from_desk" => "bell", _ => "trophy" });
        return face;
    }

    public static ItemCell Cell(InboxItem item, int amount, float size)
    {
        var look = RewardLook.Of(MailGifts.KindOf(item));
        // Gold and VIP points show the grouped amount alone, other items an x before it.
        var cell = new ItemCell("gift", item is InboxItem.GOLD or InboxItem.VIP_POINT ? Grouped(amount) : $"x{amount}", look.Tier, size);
        // Only the picture differs for CLAN_PLUS; its tier still comes from the look.
        cell.icon.Picture = item == InboxItem.CLAN_PLUS ? Atlas.Load("ui/icons/clan") : look.Icon;
        return cell;
    }

    /// <summary>
    /// Nothing changes locally until the request has succeeded: then the writer is forgotten, the
    /// follow list is read anew and the letter closes.
    /// </summary>
    public void ClickBlock() => DialogConfirm.Show(Text("msg_block_player"),
        () => Mail.Ask(new BlockUserSpamInboxRequest { userId = GAMESTATE.user_id, spamUserId = data.userId, spam = true }, () =>
        {
            DataStorage.Forget(data.userId);
            SocketManager.ReadListFollow();
            Hide();
        }), static () => { });

    public void ClickCopy()
    {
        Clipboard.Text = data.linkAttach;
        ToastManager.Show(Text("txt_link_copied"));
    }

    /// <summary>
    /// The order matters: waiting clan aid goes before any link, and a gift code must be caught
    /// before it is tried as an address. The first two open their target once the letter is hidden.
    /// An address that AppsFlyerObjectScript does not open goes to Links, and the letter stays
    /// open.
    /// </summary>
    public void ClickGo()
    {
        if (HasAid)
            Hide(UIClanAid.Load);
        else if (HasCode)
            Hide(() => UIDialogGiftCode.Show(data.linkAttach));
        else if (AppsFlyerObjectScript.Open(data.linkAttach))
            Hide();
        else
            Links.Open(data.linkAttach);
    }

    /// <summary>
    /// The rows for gifts and link start at the same place above the foot; Fill lifts the gifts
    /// when both are needed. The content label has no height here, as Fill writes its text later.
    /// </summary>
    protected override Element Build() => new PopupFrame(Text("tab_mail"), Width, 600, OnCloseClick)
    {
        new Sheet("Sender").Out(out sender),
        new Label("", 27, width: 340, height: 38, align: Align.Left) { Rich = false }.Pin(0, 1).At(150, -62).Out(out fromName),
        new Label("", 21, Ink.Dim, 340, 30, Align.Left).Pin(0, 1).At(150, -102).Out(out txtTime),
        new IconButton("mute", ClickBlock, 64).WithTip(Text("btn_block")).Pin(1, 1).At(-34, -64).Out(out btnBlock),
        new Label("", 31, Ink.Gold, Width - 90, 46) { Rich = false }.Pin(0.5f, 1).At(0, -170).Out(out txtTitle),
        new Label("", 27, Ink.Ice, Width - 90, wrap: true) { Rich = false }.Pin(0.5f, 1).At(0, -226).Out(out txtContent),
        new Row(12).Pin(0.5f, 0).At(0, Foot).Out(out ojReward),
        new Row(16)
        {
            new Label("", 21, Ink.Cyan, 190, 30) { Rich = false }.Out(out txtUrl),
            new SmallButton(Text("btn_copy_link"), ClickCopy, 190).Out(out btnCopy),
            new SmallButton(Text("btn_go"), ClickGo, 190, "green").Out(out btnGo),
        }.Pin(0.5f, 0).At(0, Foot).Out(out link),
    }.Out(out rtDialog);

    void Fill(Inbox letter)
    {
        // Must come first, since HasAid and HasCode below read data and not the parameter.
        data = letter;
        sender.Add(Writer(letter, 96).Pin(0, 1).At(36, -54));
        (fromName.Text, txtTime.Text) = (letter.name, ItemManager.ConvertTimestampToUTCtime(letter.time).ToString_yyyyMMddHHmmssF());
        txtTitle.Text = PlayersWords.Clean(letter.title, PlayersWords.LetterTitle);
        btnBlock.Host.SetActive(!letter.global);
        // Zip ends with the shorter array, so an item without an amount gets no cell.
        foreach (var (item, amount) in letter.itemsType.Zip(letter.itemsAmount))
        {
            // Cells shrink so that all fit side by side, with 12 taken off each for the gap: four
            // would have 128 and are held at 112, five get 100.
            var cell = Cell(item, amount, Math.Min(CellSize, (Width - 80) / letter.itemsType.Length - 12));
            cell.Chosen = true; // by the time he sees it, it is his
            ojReward.Add(cell);
        }
        // Clan aid shows the row even without a link; otherwise there must be a link, and not a
        // code already taken.
        var hasLink = HasAid || !string.IsNullOrEmpty(letter.linkAttach) && !UIDialogGiftCode.IsTaken(letter.linkAttach);
        link.Host.SetActive(hasLink);
        txtUrl.Text = letter.linkAttach;
        // These targets stay within the game, so address and copy button go. With the copy button
        // hidden, EnterButton can offer btnGo; for a foreign address it offers nothing.
        if (HasAid || HasCode || AppsFlyerObjectScript.IsOwn(letter.linkAttach))
        {
            txtUrl.Host.SetActive(false);
            btnCopy.Host.SetActive(false);
            btnGo.Text = Text(letter.global || HasAid ? "btn_go" : "btn_follow");
        }
        var gifts = letter.itemsType.Length > 0 ? GiftsHigh : 0;
        // Puts the gifts 180 above the bottom edge, clear of the link row.
        if (hasLink)
            ojReward.At(0, Foot + LinkHigh);
        // The second argument is the height taken by all but the text: 300 for a plain letter, 570
        // with gifts and a link.
        txtContent.Write(rtDialog, Head + Foot + gifts + (hasLink ? LinkHigh : 0), PlayersWords.Clean(letter.text, PlayersWords.LetterText),
            Align.Center, 27, 2);
    }
}
