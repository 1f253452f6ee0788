namespace Torvane;

/// <summary>The pause of a battle: clock and sound stand still while it is open. It leads on, out, and to a few switches.</summary>
public partial class UIPause : SingletonPopup<UIPause>
{
    const int MenuFromLevel = 3;

    public PushButton btnMenu;
    public Button btnResume, btnQuit, btnSound, btnMusic, btnVibrate, btnDockItem;
    public Image imgSound, imgMusic, imgVibrate, imgDockItem;
    public Picture sprEnable = Atlas.Load("ui/battle/switch-on"), sprDisable = Atlas.Load("ui/battle/switch-off");
    public int soundSetting, musicSetting;

    protected override void OnBegin()
    {
        StartS15();
        foreach (var (button, click) in new (Button, Action)[]
        {
            (btnResume, ClickResume), (btnMenu, ClickMenu), (btnSound, ClickSound), (btnMusic, ClickMusic), (btnVibrate, ClickVibrate),
            (btnDockItem, ClickDockItem), (btnQuit, ClickQuit),
        })
            if (button != null)
                button.Clicked += click;
        soundSetting = SoundManager.instance.GetSoundPref();
        musicSetting = SoundManager.instance.GetMusicPref();
        ShowSwitch(imgSound, soundSetting);
        ShowSwitch(imgMusic, musicSetting);
        ShowSwitch(imgVibrate, ItemManager.GetVibrate());
        ShowSwitch(imgDockItem, ItemManager.GetDockItem());
        if (btnMenu != null)
            btnMenu.IsClosed = ItemManager.PlayerLevel < MenuFromLevel && !BattleMode.Current.IsTrial;
    }

    /// <summary>Whoever is on his way out of the battle is not held back, and who has won cannot leave without his victory.</summary>
    internal static bool IsPossible =>
        GameManager.IsUndecided && !WaitScene.IsLeaving && ZELPlugins.BasePopup.hidingPopup.OrNull() is not { IsFollowed: true };

    public void PauseActive()
    {
        if (!IsPossible)
            return;
        Time.Scale = 0;
        ItemManager.isPause = true;
        Audio.Volume = 0;
        ShowSkills();
        Open();
    }

    public void ClickResume()
    {
        Time.Scale = 1;
        ItemManager.isPause = false;
        Audio.Volume = SoundManager.MAX_VOLUME;
        Hide();
    }

    public void ClickMenu()
    {
        if (btnMenu.IsClosed)
            ToastManager.Show(Text("msg_require_level", MenuFromLevel));
        else if (GameManager.Instance.Mode.LeaveQuestion is { } question)
            DialogConfirm.Show(question, Leave, static () => { });
        else
            Leave();
    }

    void Leave()
    {
        var battle = GameManager.Instance;
        var leave = battle.Mode.WayOut;
        battle.SetExpByTimePlay();
        if (battle.Mode.IsTrial)
            ItemManager.EndTryNow();
        ItemManager.isPause = false;
        Audio.Volume = SoundManager.MAX_VOLUME;
        // A run that goes on later stands still until its scene has gone: no shot may take it away meanwhile.
        if (!battle.Mode.KeepsRun)
        {
            ItemManager.life = false; // where the way out is to lose the ship, nothing saves it
            Time.Scale = 1;
        }
        Hide(leave);
    }

    /// <summary>Closing the game costs what leaving costs, and more where only the result would count what is reached.</summary>
    public void ClickQuit()
    {
        var mode = GameManager.Instance.Mode;
        DialogConfirm.Show(mode.CountsWhenLeft ? Text("msg_leave_battle") : mode.LeaveQuestion ?? Text("popup_quit_game"),
            static () => SyncUtils.QuitApp(true), static () => { });
    }

    public void ClickSound()
    {
        soundSetting = 1 - soundSetting;
        ShowSwitch(imgSound, soundSetting);
        SoundManager.instance.SetSoundPref(soundSetting, true);
        SoundManager.PlayClick();
    }

    public void ClickMusic()
    {
        musicSetting = musicSetting == 1 ? 0 : 1;
        ShowSwitch(imgMusic, musicSetting);
        SoundManager.instance.SetMusicPref(musicSetting);
    }

    public void ClickVibrate()
    {
        var value = 1 - ItemManager.GetVibrate();
        ItemManager.SetVibrate(value);
        ShowSwitch(imgVibrate, value);
        if (value == 1)
            UIRewardAll.Vibrate(1);
    }

    /// <summary>The boosters stand in a fixed place, or float beside the ship.</summary>
    public void ClickDockItem()
    {
        var value = 1 - ItemManager.GetDockItem();
        ItemManager.SetDockItem(value);
        ShowSwitch(imgDockItem, value);
        if (GameManager.Instance.hud != null)
            GameManager.Instance.hud.SetItemButtonAnchor(value == 1);
    }

    void ShowSwitch(Image image, int value)
    {
        if (image != null)
            image.Picture = value == 1 ? sprEnable : sprDisable;
    }
}
