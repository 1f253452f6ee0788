namespace Torvane;

/// <summary>
/// Leads from a loading scene into a battle, no sooner than the player has seen where he is going, or presses to go on. At the start of the
/// game it leads to the first screen instead.
/// </summary>
public sealed partial class LoadingController : Component
{
    /// <summary>The scene it leads to.</summary>
    public string battle = "Level";

    /// <summary>The start of the game: it leaves when <see cref="loadEnable"/> is set.</summary>
    public bool loadStart;

    public ProgressBar imageUi;
    public float dumpProgress, timeLoad, currentFill;

    /// <summary>The bar takes so long for its first, slow half, and so long in all; the load itself is quicker.</summary>
    public float TIME_FAKE_LOAD = 3, TIME_LOAD_MIN = 5;

    public bool fakeLoad = true;
    public SceneLoad asyncOperation;

    bool homeLoaded, isPrepared, isHurried;

    public bool loadEnable { get; set; }

    protected override void OnBegin()
    {
        // A battle that was left while it paused has stopped the clock on which all this runs.
        Time.Scale = 1;
        imageUi = LoadingScreen.Open().bar;
        if (loadStart)
        {
            loadEnable = false;
            imageUi.Value = dumpProgress = WKEncryptedData.GetFloat(FirstScene.Reached);
            return;
        }
        SetInfoTip();
        loadEnable = true;
        if (battle == "Level" && GameManager.levelScene > 0)
            LoadingScreen.Open().ShowLevel(GameManager.levelScene, BattleMode.Of(battle) as MissionMode);
        Run(LoadScene(battle, 3, 2));
        Run(Prepare());
        Log.Info("Load" + battle);
    }

    protected override void OnFrame()
    {
        if (loadStart && !homeLoaded)
        {
            if (!loadEnable || StoreNotice.IsBeingRead)
                return;
            homeLoaded = true;
            BattleFare.GiveBack();
            Run(LoadScene(FirstScreen(), 5, 3));
        }
        isHurried |= Input.PointerDown || Input.Down(Key.Enter) || Input.Down(Key.Space);
        if (hasTip)
            tipLeft = isHurried ? 0 : tipLeft - Time.Delta;
        timeLoad += Time.Delta;
        fakeLoad = timeLoad <= TIME_FAKE_LOAD;
        if (fakeLoad)
            currentFill = timeLoad / (2 * TIME_FAKE_LOAD) + dumpProgress;
        imageUi.Value = fakeLoad ? currentFill
            : timeLoad >= TIME_LOAD_MIN ? 1
            : dumpProgress + 0.5f + (timeLoad - TIME_FAKE_LOAD) / (TIME_LOAD_MIN - TIME_FAKE_LOAD);
    }

    internal static string FirstScreen() =>
        GameContext.Instance.isTutorial ? GAMESTATE.tutPVPFirst ? "PVPTutorial" : "Level"
        : WonLevel.TakeUp() ? "Level"
        : DecodeData.Get(GAMESTATE.LEVEL) < 5 ? "ChoseLevel"
        : "Home";

    /// <summary>
    /// Puts together what battles will show, some things each frame, so that their
    /// pictures are drawn while the bar still runs. Only the first one has to wait for it.
    /// </summary>
    IEnumerator<Wait> Prepare()
    {
        const int EachFrame = 2;
        var skins = Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Where(ItemManager.OwnsShip)
            .Select(static ship => $"ShipSkins/{ship}/{ItemManager.GetSpaceshipSkinIndex(ship)}").Where(Content.Exists);
        foreach (var few in skins.Append("TrapManager").Select(Content.Load).Concat(Content.All("Battle/")).Concat(Content.All("Pools/"))
            .Where(static template => !template.HasSample).Chunk(EachFrame))
        {
            foreach (var template in few)
                _ = template.Sample;
            yield return Wait.Frame;
        }
        isPrepared = true;
    }

    IEnumerator<Wait> LoadScene(string scene, float least, float slowHalf)
    {
        const float Spread = 0.5f;
        TIME_FAKE_LOAD = Rand.Looks.Range(slowHalf - Spread, slowHalf + Spread);
        TIME_LOAD_MIN = Rand.Looks.Range(least - Spread, least + Spread);
        if (GAMESTATE.countLoading++ == 0 || WKDebugHotkey.instance != null)
            TIME_FAKE_LOAD = TIME_LOAD_MIN = 0;
        yield return Wait.Frame;
        asyncOperation = Scenes.LoadAsync(scene);
        asyncOperation.Hold = true;
        LoadingScreen.Open().LeaveWith(asyncOperation);
        while (asyncOperation.Progress < 0.9f || timeLoad < TIME_LOAD_MIN && !(isHurried && isPrepared))
            yield return Wait.Frame;
        asyncOperation.Hold = false;
    }
}
