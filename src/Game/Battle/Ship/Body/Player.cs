namespace Torvane;

/// <summary>
/// The player's ship in a battle: what touches it, what protects it, how it dies and comes back, and which of its ships is shown. It is one
/// component with a file for each topic; here are its parts, its creation and its frame.
/// </summary>
public partial class Player : Component
{
    const float TryNowDronePeriod = 27, HalfFrame = 1 / 120f;

    static Player mInstance;

    /// <summary>A pickup may change the ship.</summary>
    public static bool canTakeShip = true;

    public Transform mTransform;
    public PlayerController playerCtrl;
    public Collider col2D;                      // what hits it
    public Canvas parentCanvas;
    public Vector2 startPos;
    public Vector2 savePosition;                // where it begins, and later where a death of the tutorial happened

    /// <summary>What this ship adds to the shared pool.</summary>
    public List<PoolEntry> objsToPool = [];

    public float timeDown;                      // until the drone on trial comes again
    public float timeTrynowMini = TryNowDronePeriod;

    /// <summary>The battle's one, or nothing outside battles.</summary>
    public static Player Instance => mInstance != null ? mInstance : mInstance = Scenes.Find<Player>();

    public static bool instanceExists => mInstance != null;

    static GameManager Battle => GameManager.Instance;

    /// <summary>A match against other players. Survival rooms have rules of their own.</summary>
    static bool IsMatch => Battle is { Mode.SendsAttacks: true };

    static bool IsTryNowBattle => Battle is { Mode.IsTrial: true };

    protected override void OnWake()
    {
        parentCanvas = InParents<Canvas>();
        mTransform = Transform;
        mInstance = this;
        playerCtrl = Get<PlayerController>() ?? PlayerController.Instance;
        startPos = Transform.Position;
        if (col2D == null)
            col2D = Get<Collider>();
        TakeSkins();
        barrierTookHit = Battle is { Mode.KeepsRun: true } && WKEncryptedData.GetBool(UsedBarrier);
        LoadDeathLogs();
        InitGlitchManager();
    }

    protected override void OnEnabled()
    {
        WKTimeBody.isPlayingRewind = false;
        After(0.001f, ShowUIMerge);
        if (isEvolveWaitingS15 && evolveActivateProg != null && evolveActivateProg.progress >= 1)
            ActivateEvolve(false);
        StartGlitchRoutine();
    }

    protected override void OnFrame()
    {
        // Over in the frame in which the safe zone asks for it, whatever the sum of all frames has lost.
        if (fade && (fadeTime -= Time.Delta) <= HalfFrame)
            fade = false;
        CallTrialDroneAgain();
        StepTemperature();
        StepEvolve();
        ShowBubbleTime();
        ShowLook();
    }

    protected override void OnLateFrame()
    {
        ApplyFrameTemperature();
        ApplyFrameGoo();
        if (!queuedUpdateBarrierUI)
            return;
        queuedUpdateBarrierUI = false;
        ShowBarrier();
    }

    protected override void OnDestroyed()
    {
        Halt(corSquadBigBoy);
        GlitchManager.instance?.ClearOverlays();
    }

    public void InitPool()
    {
        foreach (var entry in objsToPool)
            if (entry.Template != null)
                PoolUtils.AddToPool(entry);
    }

    /// <summary>A battle that is recorded, or plays again what was.</summary>
    public void InitReplay()
    {
        if (ReplayManager.instance == null)
            return;
        if (ReplayManager.instance.replayState == ReplayState.Play)
            replayPlayer = Host.AddComponent<ReplayPlayer>();
        else if (ReplayManager.instance.replayState == ReplayState.Record)
            replayRecorder = Host.AddComponent<ReplayRecorder>();
    }

    public void DebugListObjsToPool()
    {
        for (var i = 0; i < objsToPool.Count; i++)
            Log.Info($"objToPool {i}: {objsToPool[i].Template?.Name}");
    }

    void CallTrialDroneAgain()
    {
        if (ItemManager.miniShipTryNow is not (7 or 8) || !IsTryNowBattle || (timeDown -= Time.Delta) > 0)
            return;
        ChangeMiniShip(ItemManager.miniShipTryNow);
        timeDown = timeTrynowMini;
    }
}
