namespace Torvane;

/// <summary>A sequence of states that a part of a boss fires in, one after the other as time passes or as those die that fire them.</summary>
public class WKBossShotSet : Component
{
    /// <summary>What a step shows or hides.</summary>
    public sealed class Objects
    {
        public SceneObject[] gameObjects = [];
    }

    public Animator anim;
    public string[] animNames = [];        // one for each step
    public int phaseIndex;
    public float switchTime;               // seconds of a step; 0 goes by who is alive
    public Objects[] phaseActivateObjects = [], phaseDeactivateObjects = [];
    public WKBaseModule[] modules = [];
    public int discSkipPhase = -1;         // from this step on it is passed over
    public bool discSkip;
    public Action onComplete;

    Routine corQueueNextPhase;

    protected override void OnEnabled() => QueueNextPhase();

    /// <summary>Fires its present step; with none the callback comes at once.</summary>
    public void Play(Action onComplete)
    {
        this.onComplete = onComplete;
        var step = switchTime > 0 ? phaseIndex : GetFirstAlive();
        if (step >= 0)
            anim.Play(animNames[step], 0);
        else
            OnComplete();
    }

    /// <summary>For the end of its clips.</summary>
    public void OnComplete() => onComplete?.Invoke();

    /// <summary>Only ever forward.</summary>
    public void SetPhase(int phase)
    {
        if (phase <= phaseIndex || phase >= animNames.Length)
            return;
        phaseIndex = phase;
        discSkip |= phase == discSkipPhase;
        Switch(phaseActivateObjects, true);
        Switch(phaseDeactivateObjects, false);
        QueueNextPhase();
    }

    public void QueueNextPhase()
    {
        Halt(corQueueNextPhase);
        corQueueNextPhase = Run(NextPhaseLater());
    }

    /// <summary>The first step whose part is still there, or -1.</summary>
    public int GetFirstAlive() => discSkip ? -1 : Array.FindIndex(modules, static module => module == null || !module.isDead && module.Host.Active);

    void Switch(Objects[] steps, bool isOn)
    {
        if (phaseIndex < steps.Length)
            foreach (var thing in steps[phaseIndex].gameObjects)
                thing.SetActive(isOn);
    }

    IEnumerator<Wait> NextPhaseLater()
    {
        if (switchTime <= 0 || phaseIndex >= animNames.Length - 1)
            yield break;
        yield return switchTime;
        SetPhase(phaseIndex + 1);
    }
}
