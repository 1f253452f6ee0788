/*
 * Runs the settings popup: each click handler changes one setting where it is kept and then brings
 * the control that shows it up to date. OnBegin copies the stored values onto the switches before
 * it fills the labels, and UpdateText fills them again after a change of steering, position, name
 * or language. Sound and music also have a copy in fields here, while the other settings are read
 * from their owners at each click. The full screen switch follows the window in OnFrame instead.
 */
namespace Torvane;

/// <summary>The settings: sound, screen, controls and language.</summary>
public partial class UISetting : SingletonPopup<UISetting>
{
    public Switch btnSound, btnMusic, btnFullScreen, btnMoreInfo, btnShowChat, btnNotifications;
    public SettingRow btnPosition;
    public Label txtName, txtControl, txtPosition, txtLanguage, txtRegion;

    UpdateTextValue control, position;

    /// <summary>1 on, 0 off.</summary>
    public int soundSetting, musicSetting;

    public static void Show() => Instance.Open();

    protected override void OnBegin()
    {
        ItemManager.UpdateValue();
        soundSetting = SoundManager.instance.GetSoundPref();
        musicSetting = SoundManager.instance.GetMusicPref();
        btnSound.SetQuietly(soundSetting != 0);
        btnMusic.SetQuietly(musicSetting != 0);
        btnMoreInfo.SetQuietly(ItemManager.GetMoreInfo() != 0);
        btnShowChat.SetQuietly(ItemManager.GetShowChat() != 0);
        // Turned round against the switches above: a stored 0 puts this one on.
        btnNotifications.SetQuietly(WKEncryptedData.GetInt("ReciveNotifications") == 0);
        // Position has a choice only while isDrag is on; without it UpdateTextValue tells
        // "setting_center", whatever isBottom says.
        btnPosition.Interactable = ItemManager.isDrag;
        UpdateText();
        UpdateRegion();
    }

    /// <summary>A key switches the screen, too.</summary>
    protected override void OnFrame() => btnFullScreen.SetQuietly(Window.IsFull);

    /// <summary>The click comes last, so that it is heard when the sound has just come on.</summary>
    public void ClickSound()
    {
        // Whatever is not 0 becomes 0, so a stored 2 goes to 0 and then to 1, where Flipped would
        // leave it at 2.
        soundSetting = soundSetting != 0 ? 0 : 1;
        btnSound.SetQuietly(soundSetting != 0);
        SoundManager.instance.SetSoundPref(soundSetting);
        SoundManager.PlayClick();
    }

    public void ClickMusic()
    {
        musicSetting = Flipped(musicSetting);
        btnMusic.SetQuietly(musicSetting != 0);
        SoundManager.instance.SetMusicPref(musicSetting);
    }

    /// <summary>
    /// Changes the window alone; the next OnFrame carries the result to the switch.
    /// </summary>
    public void ClickFullScreen() => Window.IsFull = !Window.IsFull;

    public void ClickMoreInfo()
    {
        ItemManager.SetMoreInfo(Flipped(ItemManager.GetMoreInfo()));
        // Read again after the write, so that the switch shows what ItemManager now holds.
        btnMoreInfo.SetQuietly(ItemManager.GetMoreInfo() != 0);
    }

    public void ClickShowChat()
    {
        ItemManager.SetShowChat(Flipped(ItemManager.GetShowChat()));
        btnShowChat.SetQuietly(ItemManager.GetShowChat() != 0);
    }

    /// <summary>Stored is 0 for somebody who wants them.</summary>
    public void ClickNotifications()
    {
        var value = Flipped(WKEncryptedData.GetInt("ReciveNotifications"));
        WKEncryptedData.SetInt("ReciveNotifications", value);
        btnNotifications.SetQuietly(value == 0);
    }

    public void ClickControl()
    {
        ItemManager.ChangeDrag();
        btnPosition.Interactable = ItemManager.isDrag;
        UpdateText();
    }

    public void ClickPosition()
    {
        ItemManager.ChangePositionDrag();
        UpdateText();
    }

    public void ClickLanguage() => UIChooseLanguage.Show();

    public void ClickRegion() => UIChooseRegion.Show();

    /// <summary>Where duels are looked for.</summary>
    public void UpdateRegion() => txtRegion.Text = PhotonRegionSelector.TitleOf(PhotonRegionSelector.Choice);

    public void ClickTerms() => Links.Open(ServiceSettings.Instance.terms);

    public void ClickPolicy() => Links.Open(ServiceSettings.Instance.policy);

    public void ClickNewGame()
    {
        const string Word = "TORVANE";
        // The word goes in twice, once for the message and once for the dialog itself.
        // CreateNewGame is only handed over here, not called.
        DialogConfirmDelete.Show(Text("title_new_game"), Text("msg_new_game_word", Word), Word, SyncGameManager.CreateNewGame, btnConfirm: Text("btn_delete"));
    }

    public void ClickRename() => TZScript.UI.DialogInputName.Show(UpdateText);

    public void ClickClose() => Hide();

    public void ChangeLanguage(int indexLanguage)
    {
        // Has to come before UpdateText, which reads the current language.
        LocalizationManager.ChangeLaguage((LanguageSetting)indexLanguage);
        UpdateText();
    }

    public void UpdateText()
    {
        txtName.Text = SyncDataUtil.GetNameUser("…");
        control.UpdateText();
        position.UpdateText();
        // A negative language falls back to the first name: -1 gives entry 0.
        txtLanguage.Text = LocalizationManager.languageName[Math.Max(0, LocalizationManager.GetLanguage())];
    }

    /// <summary>A cloud save that was started from here has ended.</summary>
    public void OnSaveCompleteCallback(bool success, bool accepted)
    {
        WaitScene.HideLoading();
        Hide(() => DialogConfirm.Show(Text(success ? "txt_success" : "txt_cant_connect_host")));
    }

    /// <summary>
    /// Swaps 0 and 1 and leaves other numbers alone, so a stored 2 stays 2.
    /// </summary>
    static int Flipped(int value) => value switch { 0 => 1, 1 => 0, _ => value };
}
