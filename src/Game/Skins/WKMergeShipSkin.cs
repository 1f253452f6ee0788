namespace Torvane;

/// <summary>The skin that two others of a ship were merged into.</summary>
public class WKMergeShipSkin : WKShipSkin
{
    SkinMerge merge;

    protected override void OnWake()
    {
        base.OnWake();
        merge = new(this);
        merge.Measure();
    }

    protected override void OnFrame() => merge.Step();

    protected override void OnDisabled()
    {
        if (isUI)
            merge.Stop();
    }

    /// <summary>In a battle it comes like any other, and nobody waits for its flash.</summary>
    public override void PlayIntro(bool forced, float flashDur, Action onFlashEnd)
    {
        if (isUI)
            merge.Play(onFlashEnd);
        else
            base.PlayIntro(forced, flashDur, null);
    }
}
