/*
 * Shows the id that the player goes by and lets him copy it. The constructor lays out empty labels
 * and keeps the parts for the old id hidden; OnWake then chooses between the account's number and
 * its primary id and fills them in. The main copy button takes the label's text, while the smaller
 * one takes the whole primary id, of which its label shows only the beginning.
 */
namespace Torvane;

/// <summary>
/// The player's id, the same that his profile shows, with a button that copies it. An account that comes from elsewhere has its old one beside it.
/// </summary>
public sealed class AccountCard : Well
{
    const int ShownOfOldId = 5;

    public Label txtUserID, txtOldUserID;
    public IconButton copyOld;

    AccountCard() { }

    public AccountCard(float width) : base(width, 92)
    {
        Add(new Icon("user", 44, Ink.Ice).Pin(0, 0.5f).At(20, 0));
        Add(new Label(Text("txt_player_id"), 19, Ink.Dim, 220, 26, Align.Left).Pin(0, 0.5f).At(80, 21));
        Add(new Label("", 24, Ink.White, width - 170, 34, Align.Left).Pin(0, 0.5f).At(80, -12).Out(out txtUserID));
        Add(new Label("", 19, Ink.Dim, 150, 26, Align.Right).Pin(1, 0.5f).At(-146, 21).Hidden().Out(out txtOldUserID));
        Add(new IconButton("copy", ClickCopyOldUserID, 44).Pin(1, 0.5f).At(-92, 0).Hidden().Out(out copyOld));
        Add(new IconButton("copy", ClickCopyUserID, 60).Pin(1, 0.5f).At(-16, 0));
    }

    public void ClickCopyUserID()
    {
        ToastManager.Show(Text("txt_copied_user_id"));
        Clipboard.Text = txtUserID.Text;
    }

    public void ClickCopyOldUserID()
    {
        ToastManager.Show(Text("txt_copied_old_id", WKMonoAccount.primeAccountId));
        Clipboard.Text = WKMonoAccount.primeAccountId;
    }

    protected override void OnWake()
    {
        var id = WKMonoAccount.primeAccountId;
        // A number counts only if the config allows short ids and it is neither null, empty nor
        // "0"; otherwise the primary id stands in the main label.
        var hasNumber = UpdateProfileBehaviour.config.sShortId && WKMonoAccount.numId is not (null or "" or "0");
        txtUserID.Text = hasNumber ? WKMonoAccount.numId : id;
        // Math.Min keeps the range inside a short id: "abc" gives "abc...", "abcdefgh" gives
        // "abcde...".
        txtOldUserID.Text = id[..Math.Min(id.Length, ShownOfOldId)] + "...";
        // Without a number the primary id is already in the main label, so there is nothing to
        // show beside it.
        var hasOld = hasNumber && id != SyncUtils.GetDeviceId();
        txtOldUserID.Host.SetActive(hasOld);
        copyOld.Host.SetActive(hasOld);
    }
}
