namespace Torvane;

/// <summary>Plays states of animators in steps; each step waits for the end of its state.</summary>
public class WKAnimSequenceGroup : Component
{
    public string playOnEnable;                   // the name of a sequence
    public WKAnimSequence[] sequences = [];

    Routine corPlay;

    public void RemotePlay(string id)
    {
        if (Array.Find(sequences, sequence => sequence.id == id) is not { } wanted)
            return;
        if (wanted.stopOtherSeqs)
            Halt(corPlay);
        corPlay = Run(Play(wanted));
    }

    protected override void OnEnabled()
    {
        if (!string.IsNullOrEmpty(playOnEnable))
            RemotePlay(playOnEnable);
    }

    static IEnumerator<Wait> Play(WKAnimSequence sequence)
    {
        foreach (var step in sequence.steps)
            for (var pass = 0; pass < Math.Max(step.loops, 1); pass++)
            {
                step.action?.Invoke();
                var state = string.IsNullOrEmpty(step.stateName) ? sequence.id : step.stateName;
                foreach (var anim in step.anims)
                    anim.Play(state, 0);
                var rest = step.duration;
                if (rest == 0 && step.anims.Length > 0)
                {
                    // Another way into the state may take a while.
                    var began = Time.Now;
                    while (step.anims[0].State != state)
                        yield return Wait.Frame;
                    step.duration = step.anims[0].LengthOf(state);
                    rest = step.duration - (float)(Time.Now - began);
                }
                if (rest > 0)
                    yield return rest;
            }
    }
}

public sealed class WKAnimSequence
{
    public string id;
    public bool stopOtherSeqs = true;
    public WKAnimSequenceStep[] steps = [];
}

public sealed class WKAnimSequenceStep
{
    public int loops;                             // so often, but at least once
    public Animator[] anims = [];
    public string stateName;                      // the name of the sequence, where there is none
    public float duration;                        // 0: as long as the state
    public Action action;
}
