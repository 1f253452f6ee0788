namespace Torvane;

/// <summary>
/// Plays clips called prefix0, prefix1 and so on in random order. Each of them calls <see cref="PlayNext"/> at its end, and after the
/// last one comes the final clip.
/// </summary>
public class WKRandomAnim : Component
{
    public Animator anim;
    public string prefix, finishState;
    public int variants;
    public int loops = 1;                         // how many clips in one go
    public List<int> varMults = [];               // how often each is in the bag; without one for each, once
    public bool pseudo = true;                    // none comes again before the bag is empty
    public List<Particles> pss = [];              // begin anew with each clip
    public int curLoops, curVar;

    readonly List<int> availVars = [];

    public void StartPlaying()
    {
        curLoops = loops;
        FillBag();
        PlayNext();
    }

    public void PlayNext()
    {
        if (curLoops < 1)
        {
            StopPlaying();
            Finish();
            return;
        }
        curLoops--;
        if (availVars.Count == 0)
            FillBag();
        curVar = availVars.GetRandomElement();
        if (pseudo)
            availVars.Remove(curVar);
        anim.Play(FormattableString.Invariant($"{prefix}{curVar}"), 0);
        foreach (var effect in pss)
            effect.Restart();
    }

    public void StopPlaying()
    {
        HaltAll();
        curLoops = 0;
    }

    public void Finish()
    {
        if (!string.IsNullOrEmpty(finishState))
            anim.Play(finishState);
    }

    void FillBag()
    {
        availVars.Clear();
        for (var i = 0; i < variants; i++)
            availVars.AddRange(Enumerable.Repeat(i, varMults.Count == variants ? varMults[i] : 1));
    }
}
