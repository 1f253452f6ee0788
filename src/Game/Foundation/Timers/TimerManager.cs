namespace Torvane.Torm.Utilitys.Timer;

/// <summary>Delayed and repeated actions for the whole game, without a routine for each wait. Lives from scene to scene.</summary>
public sealed class TimerManager : Component
{
    public enum LOOP_TYPE { UPDATE, FIXED_UPDATE }

    /// <summary>How many timers are made whenever none is left.</summary>
    public const int INIT_STIMER = 50;

    static TimerManager _inst;

    readonly List<STimer> timers = []; // all of them, ticked in the order in which they were made
    readonly Queue<STimer> sTimers = new();
    readonly List<STimer> inUseSTimers = [];
    readonly List<STimerData> scaleTimeSTimerDatas = [], unScaleTimeSTimerDatas = [], starting = [];

    public static TimerManager inst => _inst != null ? _inst : Singletons.Create<TimerManager>(nameof(TimerManager), keep: true);

    internal int Idle => sTimers.Count;

    internal int InUse => inUseSTimers.Count;

    public STimer PopSTimer()
    {
        if (sTimers.Count == 0)
            AddSTimerToPool();
        var timer = sTimers.Dequeue();
        timer.inPool = false;
        inUseSTimers.Add(timer);
        return timer;
    }

    /// <summary>Stops a timer and takes it back; one that is back already, or missing, is left alone.</summary>
    public void PushSTimer(STimer timer)
    {
        if (timer == null || timer.inPool)
            return;
        inUseSTimers.Remove(timer);
        TakeBack(timer);
    }

    public void StopTimer(ref STimer timer)
    {
        PushSTimer(timer);
        timer = null;
    }

    /// <summary>Takes back every timer in use, whoever holds it.</summary>
    public void RecallAllSData()
    {
        foreach (var timer in inUseSTimers)
            TakeBack(timer);
        inUseSTimers.Clear();
    }

    /// <summary>Runs an action after some seconds, counted from the end of this frame. It cannot be cancelled.</summary>
    public void WaitForTime(float time, Action action, bool isUncaleTime = false) =>
        (isUncaleTime ? unScaleTimeSTimerDatas : scaleTimeSTimerDatas).Add(new(time, action));

    /// <summary>Runs each action at its moment, counted from now.</summary>
    public STimer WaitForTime(List<float> times, List<Action> events)
    {
        var timer = PopSTimer();
        timer.Start(times, events, timer.GiveBack);
        GiveBackUnlessRunning(timer);
        return timer;
    }

    public void WaitForFrame(int frame, Action action)
    {
        var timer = PopSTimer();
        timer.Start(frame, () =>
        {
            action?.Invoke();
            PushSTimer(timer);
        }, STimer.EVENT_TYPE.FRAME_UPDATE);
        GiveBackUnlessRunning(timer);
    }

    /// <summary>Runs an action several times, first after <paramref name="time"/> seconds, then every so many.</summary>
    public void TriggerLoopAction(Action action, float time, int num, bool isUnscaleTime = false)
    {
        if (action == null || num <= 0)
            return;
        var timer = PopSTimer();
        timer.IsUnscaleTime = isUnscaleTime;
        timer.Start(MathF.Max(time, float.Epsilon), () =>
        {
            if (--num == 0)
                PushSTimer(timer);
            action();
        }, isLoop: true);
    }

    /// <summary>Runs an action in each of the coming frames or physics steps.</summary>
    public void TriggerLoopAction(Action action, int frame, LOOP_TYPE type)
    {
        var timer = PopSTimer();
        if (type == LOOP_TYPE.UPDATE)
            timer.FrameUpdate = action;
        else
            timer.FrameFixedUpdate = action;
        timer.Start(frame, timer.GiveBack, type == LOOP_TYPE.UPDATE ? STimer.EVENT_TYPE.FRAME_UPDATE : STimer.EVENT_TYPE.FRAME_FIXED_UPDATE);
    }

    protected override void OnWake()
    {
        if (_inst != null)
        {
            Host.Destroy();
            return;
        }
        _inst = this;
        Host.Keep();
        AddSTimerToPool();
    }

    protected override void OnFrame()
    {
        for (int i = 0, count = timers.Count; i < count; i++)
            timers[i].Tick();
    }

    protected override void OnPhysicsStep()
    {
        for (int i = 0, count = timers.Count; i < count; i++)
            timers[i].FixedTick();
    }

    protected override void OnLateFrame()
    {
        StartWaitForTime(scaleTimeSTimerDatas, false);
        StartWaitForTime(unScaleTimeSTimerDatas, true);
        foreach (var timer in timers)
            timer.EndFrame();
    }

    /// <summary>All waits of one frame share a timer.</summary>
    void StartWaitForTime(List<STimerData> waits, bool isUnscaleTime)
    {
        if (waits.Count == 0)
            return;
        var timer = PopSTimer();
        timer.IsUnscaleTime = isUnscaleTime;
        // Those of no length run inside the start, and may ask for further waits.
        starting.Clear();
        starting.AddRange(waits);
        starting.Sort(STimerData.Comparer);
        waits.Clear();
        timer.Start(starting, timer.GiveBack);
        GiveBackUnlessRunning(timer);
    }

    void GiveBackUnlessRunning(STimer timer)
    {
        if (!timer.IsStart)
            PushSTimer(timer);
    }

    void TakeBack(STimer timer)
    {
        timer.Reset();
        timer.inPool = true;
        sTimers.Enqueue(timer);
    }

    void AddSTimerToPool()
    {
        for (var i = 0; i < INIT_STIMER; i++)
        {
            var timer = new STimer(PushSTimer);
            timers.Add(timer);
            timer.inPool = true;
            sTimers.Enqueue(timer);
        }
    }
}
