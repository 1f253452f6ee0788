/*
 * Takes a typed text and either carries it out on the spot or sends it to the server as a gift
 * code. checkcode asks CheckSecret first, which tries settings with a prefix, then commands, then
 * switches; a text that none of them takes goes out as a request. Take handles the reply and shows
 * either the present or an error. isAsking holds back a second request while one is under way.
 */
namespace Torvane;

/// <summary>Takes the codes that stand in letters and in the news. Some words are no codes, but switches for whoever looks into a trouble.</summary>
public sealed class UIDialogGiftCode : SingletonPopup<UIDialogGiftCode>
{
    const int Longest = 40;
    /// <summary>
    /// The key under which used codes are noted: Take passes it to HandleAward and IsTaken looks it
    /// up, so both have to use the same one.
    /// </summary>
    const string Taken = "TitGiftCode";

    /// <summary>What stands before a value, and what is done with that. It gives what is said then, or null for a value that makes no sense.</summary>
    static readonly (string Start, Func<string, string> Do)[]
        settings = [("kf:", SetPassword), ("tamvol:", SetRegion)],
        developers = [("brinop:", SetFailing), ("mkLuth:", SetSaving), ("fulDirva:", AddMessages)];

    /// <summary>Words, what they switch, and what is said when it is on and off.</summary>
    static readonly (string Word, string Key, string On, string Off)[] switches =
    [
        ("quorvid", "ShowEnemyHp", "Kestrune HP is shown!", "Kestrune HP is hidden!"), ("lantreku", "ShowPing", "Ping is shown!", "Ping is hidden!"),
        ("tenrouk", "ShowDPS", "DPS is shown!", "DPS is hidden!"), ("qnTorbGelka", "ShowWaveTimes", "DC Wave Times shown!", "DC Wave Times hidden!"),
        ("kx781", "test_b200", "Gatekeeper difficulties are unlocked!", "Gatekeeper difficulties are locked!"),
        ("zemuchaf", "PublicLogExtra", "Extra Log enabled!", "Extra Log disabled!"),
        ("vastorek", "PublicDebugLog", "Debug Log enabled!", "Debug Log disabled!"),
        ("milquab", "ShowFPS", "FPS is shown!", "FPS is hidden!"), (Inspect, "Inspector", "Inspector is enabled!", "Inspector is disabled!"),
    ];

    /// <summary>Only for accounts that may.</summary>
    const string Inspect = "gulvermax";

    /// <summary>
    /// CheckSecret just runs these and shows no message itself, unlike with the settings and
    /// switches.
    /// </summary>
    static readonly (string Word, Action Do)[] commands = [("brathim", ItemManager.ToggelDebug), ("plosyrt", static () => DialogNewGame.Instance.Show())];

    public TextBox _InputFiled;
    public Label TextEr;

    bool isAsking;

    public static void Show() => Show("");

    /// <param name="code">Stands there already.</param>
    public static void Show(string code)
    {
        // Opened before the box is filled and focused. The lines below read the field _instance,
        // not the property, and count on it being set by now.
        Instance.Open();
        _instance._InputFiled.Text = code;
        _instance._InputFiled.Focus();
    }

    /// <summary>
    /// Take hands codes on in the cleaned form that checkcode makes, "AB12" and not "ab-12", so ask
    /// with that form.
    /// </summary>
    public static bool IsTaken(string code) => Stored.IsNoted(Taken, code);

    public void checkcode()
    {
        var text = _InputFiled.Text.Trim();
        // The order matters: CheckSecret acts on what it recognises, so it is reached only when no
        // request is waiting and there is some text. What it took is not sent.
        if (isAsking || text == "" || CheckSecret(text))
            return;
        isAsking = true;
        // Drops everything but ASCII letters and digits, so "ab-12 c" becomes "AB12C". CheckSecret
        // has to see the text before this, since the colon of a prefix would be lost here.
        var code = string.Concat(text.Where(char.IsAsciiLetterOrDigit)).ToUpperInvariant();
        UIWating.Show();
        // The cleaned code is kept for the reply, so that an award is noted under the very code
        // that was asked for.
        RequestBehaviour.PostRequest(new GetGiftcodeAwardRequest { code = code, uf = GameContext.Instance.UserFootprint },
            reply => UIWating.Hide(() => Take(reply, code)));
    }

    /// <summary>Carries out a command, which is no code.</summary>
    public static bool CheckSecret(string text)
    {
        // Array.Find gives a default tuple with a null Do when nothing fits, hence the pattern.
        // The developers' prefixes are tried only while a WKDebugHotkey exists, and they mind the
        // case: "KF:" works like "kf:", but "BRINOP:" is not "brinop:".
        if (Array.Find(settings, one => text.StartsWith(one.Start, StringComparison.OrdinalIgnoreCase)) is not { Do: { } } setting)
            setting = WKDebugHotkey.instance == null ? default : Array.Find(developers, one => text.StartsWith(one.Start, StringComparison.Ordinal));
        if (setting.Do != null)
        {
            // Only what follows the prefix is handed over, "abc" for "kf:abc". A null answer means
            // no message, yet the text still counts as taken and is not sent as a gift code.
            if (setting.Do(text[setting.Start.Length..]) is { } said)
                ToastManager.Show(said);
            return true;
        }
        if (Array.Find(commands, one => one.Word.Equals(text, StringComparison.OrdinalIgnoreCase)) is { Do: { } command })
        {
            command();
            return true;
        }
        var (word, key, on, off) = Array.Find(switches, one => one.Word.Equals(text, StringComparison.OrdinalIgnoreCase));
        // A null key means that no switch fits. The inspector's word is also refused unless pxc is
        // there with an i above 0; it then goes the way of any unknown text and is sent as a code.
        if (key == null || word == Inspect && GameManager.pxc is not { i: > 0 })
            return false;
        var isOn = !WKEncryptedData.GetBool(key);
        // Stored first, because the lines below and ShowFigures read the store again. They refresh
        // their flags whichever word was typed; a switch without a flag there, such as "ShowPing",
        // is only stored.
        WKEncryptedData.SetBool(key, isOn);
        (WKDebug.showEnemyHp, WKDebug.publicLogExtra, WKDebug.publicDebugLog) = (WKEncryptedData.GetBool("ShowEnemyHp"),
            WKEncryptedData.GetBool("PublicLogExtra"), WKEncryptedData.GetBool("PublicDebugLog"));
        WKDebug.showWaveTimes = WKEncryptedData.GetBool("ShowWaveTimes");
        ShowFigures();
        ToastManager.Show(isOn ? on : off);
        return true;
    }

    static string SetPassword(string password)
    {
        SyncUtils.SetPassword(password);
        return "New password is set!";
    }

    static string SetRegion(string region)
    {
        WKEncryptedData.SetString(GAMESTATE.SELECTED_REGION, region);
        return "Region set: " + region;
    }

    /// <summary>
    /// The assignment sits inside the message, so setting and reporting are one step. Anything but
    /// "true" or "false", in whatever case, gives null and changes nothing.
    /// </summary>
    static string SetFailing(string value) =>
        bool.TryParse(value, out var isOn) ? $"Test exception is set to: {UpdateProfileBehaviour.TEST_EXCEPTION = isOn}" : null;

    static string SetSaving(string value) => bool.TryParse(value, out var isOn) ? $"UdSave is set to: {UpdateProfileBehaviour.config.saveUd = isOn}" : null;

    static string AddMessages(string value)
    {
        if (!int.TryParse(value, out var count))
            return null;
        UpdateProfileBehaviour.TestSend(count);
        return $"messages are being added: {value}";
    }

    /// <summary>Those that the player wants to see in battle, and over all screens.</summary>
    public static void ShowFigures()
    {
        ExtraConfig.instance.mdps |= WKEncryptedData.GetBool("ShowDPS");
        if (WKEncryptedData.GetBool("ShowFPS"))
            FpsCounter.Show();
        else
            FpsCounter.Hide();
    }

    /// <summary>
    /// Typing hides an earlier error through Changed, so a message does not stay beside a new code.
    /// </summary>
    protected override Element Build() => new PopupFrame(Text("btn_gift_code"), 600, 620, OnCloseClick)
    {
        new Image("offers/gift-code", 210, 210).At(0, 150),
        new TextBox(480, Text("txt_enter_code")) { Limit = Longest, KeepsEscape = false, Changed = _ => ShowError(false) }.At(0, -16).Out(out _InputFiled),
        new Label(Text("txt_wrong_code"), 23, Ink.Danger, 500, 62, wrap: true).At(0, -92).Hidden().Out(out TextEr),
        new PushButton(Text("btn_claim"), checkcode, 320, 108, "green").At(0, -196),
    };

    protected override void OnFrame()
    {
        // Enter counts only while this box has the focus; checkcode itself turns away a repeat
        // during a request.
        if (Input.Down(Key.Enter) && InputField.Focused == _InputFiled)
            checkcode();
    }

    void Take(GetGiftcodeAwardResponse reply, string code)
    {
        // The award is taken before anything asks about the popup, so a player who has closed it
        // meanwhile still gets his present.
        var present = reply.status == Reply.OK ? HandleAward.Take(reply.data?.getAward(), Taken, code) : null;
        // Asks whether the popup still lives, as it may have been destroyed while the request ran.
        // Its fields and labels are touched only in this branch. An OK reply that yields no
        // present is reported as a wrong code, and only a missing answer points to the connection.
        if (this != null)
        {
            isAsking = false;
            if (present != null)
                Hide(() => present.Show());
            else
                ShowError(true, reply.status == Reply.NO_ANSWER ? "msg_check_internet" : "txt_wrong_code");
        }
        else
            present?.Show();
    }

    void ShowError(bool isShown, string why = "txt_wrong_code")
    {
        TextEr.Host.SetActive(isShown);
        TextEr.Text = Text(why);
        if (isShown)
            _InputFiled.Transform.ShakePlace(0.12f, 0.4f).Unscaled();
    }
}
