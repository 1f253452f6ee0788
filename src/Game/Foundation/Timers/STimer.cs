namespace Torvane.Torm.Utilitys.Timer;

/// <summary>
/// Counts seconds, frames or physics steps and calls back at the end. Take one from <see cref="TimerManager"/> and give it
/// back; a timer that was given back belongs to somebody else.
/// </summary>
public sealed class STimer
{
    public enum EVENT_TYPE { FRAME_UPDATE, FRAME_FIXED_UPDATE }

    /// <summary>Whether times are moments from the start, or gaps after the entry before.</summary>
    public enum CAL_TYPE { SEQUENCE, ADD }

    const float Rounding = 1e-5f;

    /// <summary>Called at the end, after <see cref="TimeOut"/>.</summary>
    public Action CallBack;

    /// <summary>Called at the end with the timer's code.</summary>
    public Action<int> TimeOut;

    /// <summary>Called in each frame, or physics step, while the timer runs.</summary>
    public Action FrameUpdate, FrameFixedUpdate;

    /// <summary>How fast the time passes here; 0 halts the countdown.</summary>
    public float TimeScale = 1;

    /// <summary>Goes on while the game stands still.</summary>
    public bool IsUnscaleTime;

    internal bool inPool;

    readonly List<STimerData> batch = [];
    int eventIndex, timeFrame, timeFixedFrame, code = -1;
    float maxTime, loopTime;
    bool isLoop, isStartFrame, isEnding;
    int life; // tells a countdown from the next one on this timer, which a callback may have started

    internal STimer(Action<STimer> push) => GiveBack = () => push(this);

    /// <summary>Returns this timer to the pool.</summary>
    internal Action GiveBack { get; }

    public float TimeRemaining { get; private set; }

    public bool IsStart { get; private set; }

    public void Start(float time, Action action, bool isLoop = false)
    {
        CallBack = action;
        loopTime = time;
        this.isLoop = isLoop;
        Start(time);
    }

    public void Start(float time, int code)
    {
        this.code = code;
        Start(time);
    }

    /// <summary>Counts seconds; none end at once. Where an end starts it anew, the next frame comes first.</summary>
    public void Start(float time)
    {
        Begin();
        if (time > 0 || isEnding)
            TimeRemaining = Math.Max(time, Rounding);
        else if (Complete())
            Stop();
    }

    public void Start(int frame, Action action, EVENT_TYPE type)
    {
        CallBack = action;
        Start(frame, type);
    }

    public void Start(int frame, int code, EVENT_TYPE type)
    {
        this.code = code;
        Start(frame, type);
    }

    /// <summary>Counts frames or physics steps; none end at once.</summary>
    public void Start(int frame, EVENT_TYPE type)
    {
        Begin();
        if (frame < 1)
        {
            if (Complete())
                Stop();
        }
        else if (type == EVENT_TYPE.FRAME_UPDATE)
        {
            timeFrame = frame;
            FrameUpdate?.Invoke();
        }
        else
        {
            timeFixedFrame = frame;
            FrameFixedUpdate?.Invoke();
        }
    }

    /// <summary>Runs each action at its time. Where all times are 0 they run at once, and nothing calls back.</summary>
    public void Start(List<float> times, List<Action> events, Action callBack = null, CAL_TYPE type = CAL_TYPE.SEQUENCE)
    {
        batch.Clear();
        var sum = 0f;
        for (var i = 0; i < times.Count; i++)
        {
            sum += times[i];
            batch.Add(new(type == CAL_TYPE.ADD ? sum : times[i], events[i]));
        }
        StartBatch(callBack);
    }

    public void Start(List<STimerData> sTimerData, Action callBack = null)
    {
        batch.Clear();
        batch.AddRange(sTimerData);
        StartBatch(callBack);
    }

    /// <summary>Ends the countdown without a call. The per-frame actions stay for the next start.</summary>
    public void Stop()
    {
        IsStart = isLoop = false;
        CallBack = null;
        TimeRemaining = 0;
        timeFrame = timeFixedFrame = 0;
        batch.Clear();
    }

    public void ClearEvent(EVENT_TYPE type)
    {
        if (type == EVENT_TYPE.FRAME_UPDATE)
            FrameUpdate = null;
        else
            FrameFixedUpdate = null;
    }

    /// <summary>As if it had just been made, for its next user.</summary>
    internal void Reset()
    {
        Stop();
        life++;
        code = -1;
        TimeScale = 1;
        IsUnscaleTime = isEnding = false;
        TimeOut = null;
        FrameUpdate = FrameFixedUpdate = null;
    }

    internal void Tick()
    {
        if (!IsStart)
            return;
        var eachFrame = FrameUpdate;
        if (TimeRemaining > 0)
        {
            TimeRemaining -= (IsUnscaleTime ? Time.UnscaledDelta : Time.Delta) * TimeScale;
            RunBatch(maxTime - TimeRemaining);
            if (IsStart && TimeRemaining <= Rounding && Complete())
                TimeRemaining = loopTime;
        }
        if (timeFrame > 0 && --timeFrame == 0)
            Complete();
        if (!isStartFrame)
            eachFrame?.Invoke();
    }

    internal void FixedTick()
    {
        if (!IsStart)
            return;
        var eachStep = FrameFixedUpdate;
        if (timeFixedFrame > 0 && --timeFixedFrame == 0)
            Complete();
        if (!isStartFrame)
            eachStep?.Invoke();
    }

    internal void EndFrame() => isStartFrame = false;

    void Begin()
    {
        life++;
        IsStart = isStartFrame = true;
    }

    void StartBatch(Action callBack)
    {
        CallBack = callBack;
        eventIndex = 0;
        maxTime = batch.Count == 0 ? 0 : batch[^1].Time;
        if (maxTime > 0)
            Start(maxTime);
        else
            RunBatch(0);
    }

    void RunBatch(float elapsed)
    {
        for (var started = life; started == life && eventIndex < batch.Count && batch[eventIndex].Time <= elapsed + Rounding;)
            Guarded(batch[eventIndex++].Action);
    }

    /// <summary>Calls back, then stops. True where the same countdown is to start over.</summary>
    bool Complete()
    {
        var ended = life;
        isEnding = true;
        if (TimeOut != null)
            Guarded(() => TimeOut(code));
        if (ended == life)
            Guarded(CallBack);
        isEnding = false;
        if (ended != life)
            return false;
        if (isLoop)
            return true;
        Stop();
        return false;
    }

    /// <summary>One that fails must not keep the others, or the timer itself, from ending.</summary>
    static void Guarded(Action action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Error(exception, "The action of a timer");
        }
    }
}
