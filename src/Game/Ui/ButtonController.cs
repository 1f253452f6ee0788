/*
 * Turns a sprite in the scene into a button whose effect is chosen by methodName. On waking it
 * remembers its scale and adds a press area, which grows and restores it under the pointer and
 * calls Click. Click plays the sound and runs the entry of a table shared by all buttons; the
 * entries get the pressed button as their argument, since some need its gob or indexShow. Pausing
 * and resuming go through Hold.
 */
namespace Torvane;

/// <summary>
/// The older kind of button: a sprite that lies in the scene itself, with a collider, and grows under the pointer. Screens have those of the kit.
/// </summary>
public class ButtonController : Component
{
    /// <summary>
    /// Each value needs an entry in handlers: Click indexes the table without a check, and a
    /// missing key throws. Home is 0 and so what a button does when methodName is not set.
    /// </summary>
    public enum Method
    {
        Home, NextLevel, ExitGame, Resume, Pause, ChoseLevel, Setting, LeaderBoard, Sound,
        Music, ClosePopup, CrossAds, InApp, ShopUpgrade, DailyTask, Achiverment, Vip, Event,
        Fanpage, Rate, GiftCode, More, FreeGold,
    }

    /// <summary>
    /// Sound and Music flip their preference with 1 - x, which turns 0 into 1 and 1 into 0 and so
    /// relies on those two values.
    /// </summary>
    static readonly Dictionary<Method, Action<ButtonController>> handlers = new()
    {
        [Method.Home] = static _ => Leave("Home"),
        [Method.NextLevel] = static _ => Leave("ChoseLevel"),
        [Method.ExitGame] = static _ => SyncUtils.QuitApp(restart: false),
        [Method.Resume] = static one => one.Hold(false),
        [Method.Pause] = static one => one.Hold(true),
        [Method.ChoseLevel] = static _ => WaitScene.LoadScene("ChoseLevel"),
        [Method.Setting] = static _ => UISetting.Show(),
        [Method.LeaderBoard] = static _ => WaitScene.LoadScene("NewLeaderBoard"),
        [Method.Sound] = static _ => SoundManager.instance.SetSoundPref(1 - SoundManager.instance.GetSoundPref()),
        [Method.Music] = static _ => SoundManager.instance.SetMusicPref(1 - SoundManager.instance.GetMusicPref()),
        [Method.ClosePopup] = static one => one.gob?.SetActive(false),
        [Method.CrossAds] = static _ => CrossAdsManager.ShowFloatAds(),
        [Method.InApp] = static one => DialogInapp.Show(one.indexShow, true, null, 1),
        [Method.ShopUpgrade] = static _ => WaitScene.LoadScene("Upgrade"),
        [Method.DailyTask] = static _ => UIDailyGiftNew.Show(),
        [Method.Achiverment] = static _ => WaitScene.LoadScene("Achivement"),
        [Method.Vip] = static _ => WaitScene.LoadScene("Vip"),
        [Method.Event] = static _ => WaitScene.LoadScene("Event"),
        [Method.Fanpage] = static _ => PopupSocialNetwork.Show(),
        [Method.Rate] = static _ => Links.Open(ServiceSettings.Instance.store),
        [Method.GiftCode] = static _ => UIDialogGiftCode.Show(),
        [Method.More] = static _ => MoreAdsControllerPopup.Show(),
        [Method.FreeGold] = static _ => DialogInapp.ShowItems(),
    };

    public Method methodName;

    /// <summary>What it shows or hides, as the panel of a pause.</summary>
    public SceneObject gob;

    /// <summary>The tab of the shop.</summary>
    public int indexShow;

    /// <summary>
    /// Hovering adds 0.1 to this and not to the current scale, so entering twice doesn't grow the
    /// button twice.
    /// </summary>
    Vector2 saveScale;

    protected override void OnWake()
    {
        saveScale = Transform.LocalScale;
        Host.Add(new PressArea
        {
            Clicked = Click, Entered = () => Transform.LocalScale = saveScale + new Vector2(0.1f), Exited = () => Transform.LocalScale = saveScale,
        });
    }

    /// <summary>
    /// A button switched off under the pointer, as by the scene's own panel closing, would
    /// otherwise come back enlarged.
    /// </summary>
    protected override void OnDisabled() => Transform.LocalScale = saveScale;

    void Click()
    {
        SoundManager.PlayClick();
        handlers[methodName](this);
    }

    /// <summary>
    /// Clock, flag and panel change together, so pause and resume must both come through here.
    /// Without a gob only the panel is left out.
    /// </summary>
    void Hold(bool isPause)
    {
        Time.Scale = isPause ? 0 : 1;
        ItemManager.isPause = isPause;
        gob?.SetActive(isPause);
    }

    static void Leave(string scene)
    {
        WaitScene.LoadScene(scene);
    }

    [GalleryPage("Panels/Buttons of old")]
    static SceneObject Example()
    {
        (Method Method, string Icon)[] shown =
        [
            (Method.Home, "home"), (Method.Setting, "settings"), (Method.Sound, "sound"),
            (Method.Music, "music"), (Method.InApp, "shop"), (Method.GiftCode, "ticket"),
            (Method.Achiverment, "medal"), (Method.LeaderBoard, "trophy"), (Method.Vip, "vip"),
        ];
        var page = new SceneObject("Page") { new StarBackground() };
        // Three to a row: the remainder gives x as -2, 0 or 2, the quotient lowers y by 2 for each
        // row. Index 5 lands at (2, 0).
        for (var i = 0; i < shown.Length; i++)
            page.Add(new SceneObject($"{shown[i].Method}", at: new(i % 3 * 2 - 2, 2 - i / 3 * 2))
            {
                new SpriteRenderer { Picture = Atlas.Load(Icon.PathOf(shown[i].Icon)), Size = new(1.2f, 1.2f) },
                new BoxCollider(1.4f, 1.4f), new ButtonController { methodName = shown[i].Method },
            });
        return page;
    }
}
