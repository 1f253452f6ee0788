namespace Torvane;

/// <summary>
/// An invitation into the game, to be copied and passed on. Where the game has no address there is nothing to invite to, and whoever asked goes on at once.
/// </summary>
public sealed class InviteFriends : SingletonPopup<InviteFriends>
{
    bool isClan;
    Action actionEnd;

    public static bool IsThere => ServiceSettings.Instance.store != "";

    /// <summary>Says who invited, and whether into his clan.</summary>
    string Link
    {
        get
        {
            var store = ServiceSettings.Instance.store;
            return $"{store}{(store.Contains('?') ? '&' : '?')}utm_source=invite&utm_medium=Invite&utm_content={(isClan ? 2 : 3)}&{AppsFlyerObjectScript.InvitationOf(WKMonoAccount.primeAccountId, SyncDataUtil.GetNameUser(""))}";
        }
    }

    public static void Show(bool isClan, Action whenClosed)
    {
        if (!IsThere)
        {
            whenClosed?.Invoke();
            return;
        }
        (Instance.isClan, Instance.actionEnd) = (isClan, whenClosed);
        Instance.Open();
    }

    public void ClickCopy()
    {
        Clipboard.Text = Text("msg_invitation", Link);
        ToastManager.Show(Text("txt_copied"));
    }

    public override void OnHideFinish()
    {
        base.OnHideFinish();
        actionEnd?.Invoke();
    }

    protected override Element Build() => new PopupFrame(Text("btn_invite_fr"), 600, 470, OnCloseClick)
    {
        new Icon("friends", 130).At(0, 96),
        new Label(Text("msg_invite_friends"), 27, Ink.Ice, 500, 110, wrap: true).At(0, -34),
        new MainButton(Text("btn_copy"), ClickCopy, 320).At(0, -148),
    };
}
