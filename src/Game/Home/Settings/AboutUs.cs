/*
 * Tells the player how to fly and shows the device's id and the version, with a way to copy the
 * saved game behind the help sign. Build makes the labels and the id's box empty, and OnBegin
 * fills them. Presses on the sign go to OnClickShowData, which counts the quick ones and calls
 * ShowData at the fifth.
 */
using System.Text;

namespace Torvane;

/// <summary>
/// How to fly, and what support asks for: the device's id and the game's version. Five quick taps on the sign copy the saved game, enciphered.
/// </summary>
public class AboutUs : SingletonPopup<AboutUs>
{
    const int Taps = 5;
    const float TapGap = 0.5f, SendGap = 29;

    public Label deviceId, gameVersion;
    public InputField deviceIdInput;
    public int tapCount;
    public float tapTime, nextDataSendTime;

    public static void Show()
    {
        ItemManager.isHome = false;
        Instance.Open();
    }

    public void OnClickShowData()
    {
        // The gap is measured from the tap before, not from the first: taps at 0, 0.4, 0.8, 1.2
        // and 1.6 seconds make five. After a pause of 0.6 the count falls to 0 and this tap is the
        // first of a new run.
        if (Time.Real - tapTime > TapGap)
            tapCount = 0;
        tapTime = (float)Time.Real;
        if (++tapCount < Taps)
            return;
        // Without this each further quick tap would copy again; now it takes five more.
        tapCount = 0;
        ShowData();
    }

    public void ShowData()
    {
        if (Time.Real < nextDataSendTime)
            Toast("txt_data_copied");
        else
        {
            // Set before the answer comes, so a second run of taps within 29 seconds sends
            // nothing, even if the first sending failed. The copy to the clipboard below is made
            // each time.
            nextDataSendTime = (float)Time.Real + SendGap;
            LocalSaveBehaviour.Request(static isSent => Toast(isSent ? "txt_data_copied_sent" : "txt_data_copied"));
        }
        var stored = new StoreText();
        stored.Take(WKEncryptedData.encData, hasWorld: false);
        // The enciphered bytes are read as UTF-8, so the copy is true only as long as Encipher
        // yields bytes that are valid text.
        Clipboard.Text = Encoding.UTF8.GetString(stored.Encipher());
        Log.Info("COPIED ENC DATA TO CLIPBOARD, length: " + Clipboard.Text.Length);

        static void Toast(string key) => ToastManager.Show(Text(key));
    }

    protected override void OnBegin()
    {
        deviceId.Text = Text("txt_device_id");
        // Comes from the stored data, with "1.00" where none is stored, and not from
        // WKUtils.AppVersion as on the service panel.
        gameVersion.Text = Text("txt_version_x", WKEncryptedData.GetString("buildVersion", "1.00"));
        deviceIdInput.SetQuietly(SyncUtils.GetDeviceId());
    }

    protected override Element Build() => new PopupFrame(Text("title_support"), 640, 590, OnCloseClick)
    {
        new Button(110, 110, OnClickShowData) { new Icon("help", 84) }.At(0, 176),
        new Label(Text("msg_tutorial_move"), 26, Ink.Ice, 540, 110, wrap: true).At(0, 62),
        new Label(Text("hint_pause"), 24, Ink.Ice, 540, 40).At(0, -20),
        new Label("", 22, Ink.Dim).At(0, -82).Out(out deviceId),
        new TextBox(540, height: 60).At(0, -132).Out(out deviceIdInput),
        new Label(ServiceSettings.Instance.feedback == "" ? "" : Text("txt_device_id_why"), 20, Ink.Dim, 540, 50, wrap: true).At(0, -190),
        new Label("", 22, Ink.Dim).At(0, -238).Out(out gameVersion),
    };
}
