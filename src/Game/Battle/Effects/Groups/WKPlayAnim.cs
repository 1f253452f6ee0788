namespace Torvane;

/// <summary>Starts a clip some time after its object is shown, on one animator or on several.</summary>
public class WKPlayAnim : Component
{
    public string stateName;
    public Animator anim;
    public List<Animator> anims = [];             // these, where there are any
    public float delay, startTime;                // the time in the clip, 0 to 1
    public bool playOnEnable = true;

    public void Play() => Run(PlayLater());

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    IEnumerator<Wait> PlayLater()
    {
        yield return delay;
        if (anims.Count == 0)
            anim.Play(stateName, startTime);
        foreach (var each in anims)
            each.Play(stateName, startTime);
    }
}
