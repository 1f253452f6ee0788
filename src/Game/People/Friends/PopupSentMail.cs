using Torvane.TZScript.UI;

namespace Torvane;

/// <summary>A letter to another player, or to the whole clan. What is written is seen below as it will be read.</summary>
public sealed class PopupSentMail : SingletonPopup<PopupSentMail>
{
    const float Width = 640;

    public Label txtToUserName, preview;
    public TextBox ipfTittle, ipfContent;
    public PushButton btnSend;

    /// <summary>What was not sent waits here for the next letter to the same player.</summary>
    static (string To, string Title, string Text) draft;

    string toUserID, toUserName;

    /// <summary>Whoever has no name gives himself one first.</summary>
    /// <param name="toUserId">Several have commas before them.</param>
    public static void Show(string toUserName, string toUserId)
    {
        if (SyncDataUtil.GetNameUser("") == "")
        {
            DialogInputName.Show(() => Show(toUserName, toUserId));
            return;
        }
        var ui = Instance;
        (ui.toUserName, ui.toUserID) = (toUserName, toUserId);
        ui.txtToUserName.Text = Text("txt_mail_to", toUserName);
        if (draft.To == toUserId)
            (ui.ipfTittle.Text, ui.ipfContent.Text) = (draft.Title, draft.Text);
        ui.Open();
        ui.ipfTittle.Focus();
    }

    public void ClickSend()
    {
        var (title, text) = (PlayersWords.Clean(ipfTittle.Text, PlayersWords.LetterTitle), PlayersWords.Clean(ipfContent.Text, PlayersWords.LetterText));
        if (title == "" || text == "")
        {
            ToastManager.Show(Text("txt_must_enter_title"));
            (title == "" ? ipfTittle : ipfContent).Focus();
            return;
        }
        var letter = new Inbox(GAMESTATE.user_id, GAMESTATE.name, toUserID, title, text, GAMESTATE.Us.offlineAvatar);
        Mail.Ask(new SendInboxRequest { data = letter }, () =>
        {
            draft = default;
            ToastManager.Show($"{Text("market_5")} {toUserName}");
            if (this != null)
                Hide();
        });
    }

    protected override void OnFrame()
    {
        if (Input.Down(Key.Tab))
            (ipfTittle.IsFocused ? ipfContent : ipfTittle).Focus();
    }

    protected override Element Build() => new PopupFrame(Text("btn_write"), Width, 700, OnCloseClick)
    {
        new Label("", 28, Ink.Gold, Width - 80, 40) { Rich = false }.Pin(0.5f, 1).At(0, -64).Out(out txtToUserName),
        Box("txt_mail_title", PlayersWords.LetterTitle, null, () => ipfContent.Focus()).Pin(0.5f, 1).At(0, -124).Out(out ipfTittle),
        Box("txt_mail_text", PlayersWords.LetterText, text => preview.Text = WKProfanityFilter.Parse(text), ClickSend).Pin(0.5f, 1).At(0, -208).Out(out ipfContent),
        // All of the text; who presses here wants to write, too.
        new Button(Width - 80, 220, () => ipfContent.Focus())
        {
            new Well(Width - 80, 220) { new Label("", 24, Ink.Ice, Width - 120, 190, wrap: true) { Rich = false }.Out(out preview) },
        }
            .Pin(0.5f, 1).At(0, -296),
        new MainButton(Text("btn_send"), ClickSend).Pin(0.5f, 0).At(0, 40).Out(out btnSend),
    };

    /// <summary>Offensive words are masked as soon as he goes on to something else.</summary>
    /// <param name="next">What Enter leads to.</param>
    TextBox Box(string about, int most, Action<string> changed, Action next)
    {
        var box = new TextBox(Width - 80, Text(about)) { Limit = most, KeepsEscape = false, Changed = changed, Submitted = _ => next() };
        box.Changed += _ => draft = (toUserID, ipfTittle.Text, ipfContent.Text);
        box.Add(new WKProfanityFilterInput());
        return box;
    }
}
