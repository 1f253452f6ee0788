namespace Torvane;

/// <summary>
/// Switches on the managers that live as long as the game, in an order that they rely on. Some tell when they have loaded what they need; once all
/// have, or after a while without one of them, the first screen may come.
/// </summary>
public sealed class StartupLanguageLoader : Component
{
    const int Reports = 4;
    const float Longest = 15;

    public ItemManager itemManager;
    public TimeEvent timeEvent;
    public Rentmanager rentManager;
    public LoadLevelDesign loadLevelDesign;
    public AchivermentManager achivermentManager;
    public FirebaseManager FirebaseManager;
    public LoadingController loadController;
    public int loadDoneCounter;

    protected override void OnBegin() => Run(WaitForTexts());

    IEnumerator<Wait> WaitForTexts()
    {
        _ = LocalizationManager.Instance;
        do
            yield return Wait.EndOfFrame;
        while (!LocalizationManager.isReady);
        LoadNextScene();
    }

    void LoadNextScene()
    {
        WKEncryptedData.SetInt("loadAds", 0);
        GameContext.Instance.isTutorial = Player.IsFirstToutorial();
        GAMESTATE.tutPVPFirst = GameplayConfig.instance.tutPvP;

        itemManager.On = timeEvent.On = true;
        rentManager.Host.SetActive(true);

        loadLevelDesign.LoadDoneEvent += OnLoadDone;
        loadLevelDesign.On = true;
        achivermentManager.LoadDoneEvent += OnLoadDone;
        achivermentManager.On = true;
        FirebaseManager.LoadDoneEvent += OnLoadDone;
        FirebaseManager.On = true;

        After(Longest, ForceLoad);
        OnLoadDone();
    }

    void OnLoadDone()
    {
        if (++loadDoneCounter < Reports)
            return;
        Cancel(ForceLoad);
        if (loadController != null)
            loadController.loadEnable = true;
    }

    void ForceLoad()
    {
        Log.Error("ForceLoad");
        if (loadController != null)
            loadController.loadEnable = true;
    }
}
