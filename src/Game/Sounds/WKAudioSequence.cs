namespace Torvane;

/// <summary>One step of a <see cref="WKAudioSequence"/>: one of the clips, and what happens with it.</summary>
public sealed class WKAudioSequenceStep
{
    /// <summary>Waited before the step.</summary>
    public float delay;

    public Sound[] clips = [];
    public Action action;
}

/// <summary>Sounds and calls one after the other. Started again while it runs, it runs twice.</summary>
public class WKAudioSequence : Component
{
    public WKAudioSequenceStep[] steps = [];
    public bool playOnEnable = true;

    public void Play() => Run(PlaySteps());

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    IEnumerator<Wait> PlaySteps()
    {
        foreach (var step in steps)
        {
            yield return WaitForSecondCache.Get(step.delay);
            SoundManager.instance.PlaySoundFx(step.clips);
            step.action?.Invoke();
        }
    }
}
