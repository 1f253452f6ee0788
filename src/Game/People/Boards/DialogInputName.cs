/*
 * Takes a new name from a text box, checks it, charges for it and saves it. Show loads the one
 * shared popup with callbacks, the present name and the price; the button and the box's Submitted
 * both lead to ClickOk. A name that passes closes the popup with actionOK, while the plain Hide
 * runs back instead.
 */
namespace Torvane.TZScript.UI;

/// <summary>Asks for the player's name. The first change is free, each later one costs crystals.</summary>
public sealed class DialogInputName : SingletonPopup<DialogInputName>
{
    const string Changed = "ChangedName";
    const int Cost = 50, Shortest = 2;

    public TextBox inputName;
    public PriceButton btnOK;

    Action actionOK, back;

    /// <summary>
    /// The flag is set by the first rename that goes through, so this is 0 before it and 50 after.
    /// </summary>
    static int Price => WKEncryptedData.GetBool(Changed) ? Cost : 0;

    /// <param name="actionOK">Runs once he has a new name.</param>
    /// <param name="back">Runs when he thinks better of it.</param>
    public static void Show(Action actionOK, Action back = null)
    {
        // The popup is shared, so each Show must replace both callbacks; a null back also clears
        // the one left by an earlier caller.
        var ui = Instance;
        (ui.actionOK, ui.back) = (actionOK, back);
        ui.inputName.Text = SyncDataUtil.GetNameUser("");
        if (Price > 0)
            ui.btnOK.Set("crystal", Price, GoldInapp.CheckCrystal(Price));
        else
            ui.btnOK.ShowNoPrice(Text("btn_free"));
        ui.Open();
        ui.inputName.Focus();
    }

    /// <summary>Tells the player what is wrong with a name.</summary>
    public static bool CheckInputName(string name)
    {
        // Only the filter's answer can make this true; the two branches before it show their toast
        // and fall through to false. With Shortest at 2, "A" is refused and "Al" goes on to the
        // filter.
        if (name is "" or "NoName")
            ToastManager.Show(Text(LocalizationKey.msg_your_name_must_enter_first));
        else if (name.Length < Shortest)
            ToastManager.Show(Text("msg_at_least_x_chars", Shortest));
        else
            return WKProfanityFilter.Check(name, showToast: true);
        return false;
    }

    public void ClickOk()
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLICK_GETCOINDAILY);
        // Price is taken once, before Changed is set below; read again after that, a free first
        // change would already cost 50.
        var (name, price) = (PlayersWords.TrimName(inputName.Text), Price);
        // Without a saved name, GetNameUser gives back the empty default. An empty entry would
        // equal it, so it is let past here and CheckInputName asks for a name.
        if (name != "" && name == SyncDataUtil.GetNameUser(""))
            ToastManager.Show(Text("msg_same_name"));
        else if (DecodeData.Get(GAMESTATE.CRYSTAl) < price)
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
        else if (CheckInputName(name))
        {
            if (price > 0)
                GoldInapp.UpdateCrystal(-price, SpendCrystal.Rename, "Rename", true, null, TransactionSource.None);
            SyncDataUtil.SetNameUser(name);
            WKEncryptedData.SetString("InputName", name);
            WKEncryptedData.SetBool(Changed, true);
            SyncGameManager.SaveBatchData(true, false, SendSaveReason.SetName);
            // Passing actionOK matters: Hide without an argument would run back, as if he had
            // given up.
            Hide(actionOK);
        }
        else
            inputName.Focus();
    }

    public override void Hide() => Hide(back);

    protected override Element Build()
    {
        inputName = new(460, Text(LocalizationKey.msg_your_name_must_enter_first))
        {
            Limit = PlayersWords.Name, KeepsEscape = false, Submitted = _ => ClickOk(),
        };
        inputName.Add(new WKInputRestrictor { bannedCharacters = "<>" }); // no name has them
        return new PopupFrame(Text(SyncDataUtil.GetNameUser("") == "" ? "title_your_name" : "btn_rename"), 560, 380, OnCloseClick)
        {
            inputName.At(0, 60),
            new PriceButton(Text("title_ok"), ClickOk, 320, 118, "gold").At(0, -90).Out(out btnOK),
        };
    }
}
