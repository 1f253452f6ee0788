namespace Torvane;

/// <summary>
/// The way from scene to scene: <c>WaitScene.LoadScene("Home")</c>. The screen darkens, the scenes change, and it clears again. Battles are reached
/// through their loading scenes, such as "Loading".
/// </summary>
public sealed partial class WaitScene : Singleton<WaitScene>
{
    const float Darken = 0.14f, Clear = 0.28f;
    const double LongestCover = 1; // while the new scene's pictures are drawn

    /// <summary>The dark cover, and what waits on the screen without hiding it.</summary>
    public CanvasGroup cgrp;
    public SceneObject lite, contentLoading, objLoadInapp;

    public SceneLoad checkLoad;
    public string nameSceneNext;
    public float waitHideProgress = 30;

    double uncoverAt;

    /// <summary>Shown because somebody asked for it, until he hides it.</summary>
    public bool isForceShowLoading;

    /// <summary>The way to another scene has begun. The keys rest until it is there.</summary>
    public static bool IsLeaving => instanceExists && _instance.checkLoad is { Done: false };

    public static void LoadScene(string scene)
    {
        Log.Info(scene);
        WayBack.Leave(scene, FootBar.IsPressed);
        Instance.Cover();
        Instance.nameSceneNext = scene;
        Instance.Load();
        CrossAdsManager.HideFloatAds();
    }

    /// <summary>Covers the screen until <see cref="HideLoading"/>.</summary>
    public static void ShowLoading()
    {
        Instance.isForceShowLoading = true;
        Instance.Cover();
    }

    /// <summary>Keeps the player from pressing anything until <see cref="HideLoading"/>, and lets him see the screen.</summary>
    public static void ShowLoadingLite()
    {
        Instance.isForceShowLoading = true;
        Tweens.Stop(Instance.cgrp);
        Instance.cgrp.Alpha = 0;
        Instance.lite.SetActive(true);
        Instance.contentLoading.SetActive(true);
    }

    public static void HideLoading()
    {
        Instance.isForceShowLoading = false;
        Instance.Uncover();
    }

    /// <summary>Keeps the player from pressing anything while a purchase is under way, half a minute at the most.</summary>
    public static void ShowProcessInapp()
    {
        Instance.objLoadInapp.SetActive(true);
        Instance.Cancel(HideProcessInapp);
        Instance.After(Instance.waitHideProgress, HideProcessInapp);
    }

    public static void HideProcessInapp() => Instance.objLoadInapp.SetActive(false);

    public void Load() => checkLoad = Scenes.LoadAsync(nameSceneNext);

    protected override void OnWake()
    {
        base.OnWake();
        Host.Keep();
        cgrp = new();
        var cover = new Canvas("WaitScene", order: 200, layer: SortingLayers.Of("dialog"))
        {
            new Sheet("Loading")
            {
                new PressArea(1440, 2560),
                new Sheet("Full", dark: 1) { cgrp, new WaitSign() },
                new Sheet("Lite") { new WaitSign() }.Hidden().Out(out lite),
            }.Hidden().Out(out contentLoading),
            new Sheet("Purchase") { new PressArea(1440, 2560), new WaitSign() }.Hidden().Out(out objLoadInapp),
        };
        Host.Add(cover.Host);
    }

    protected override void OnFrame()
    {
        if (uncoverAt > 0 && (Renderer.IsWhole || Time.Real > uncoverAt))
        {
            uncoverAt = 0;
            Uncover();
        }
        if (checkLoad is not { Done: true })
            return;
        checkLoad = null;
        if (Time.Scale == 0)
            Time.Scale = 1;
        if (!isForceShowLoading)
            uncoverAt = Time.Real + LongestCover;
        if (Scenes.Find<LoadingController>() == null) // there the key hurries
            Input.Rest(Key.Enter);
        PlaceTab.Arrive();
    }

    void Cover()
    {
        uncoverAt = 0;
        Tweens.Stop(cgrp); // the last scene may still be clearing, and would take the cover away at its end
        lite.SetActive(false);
        if (!contentLoading.ActiveSelf)
            cgrp.Alpha = 0;
        contentLoading.SetActive(true);
        cgrp.FadeTo(1, Darken).Unscaled();
    }

    void Uncover() => cgrp.FadeTo(0, Clear).Unscaled().Then(() => contentLoading.SetActive(false));
}
