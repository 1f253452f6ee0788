/*
 * Passes waking, frames and disabling on to a SkinMerge, which plays the intro only in the
 * interface.
 */
namespace Torvane;

/// <summary>The merged skin of ship 3: it has side guns, too.</summary>
public class WKShipSkin_3Sub_Merge : WKShipSkin_3Sub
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

    public override void PlayIntro(bool forced, float flashDur, Action onFlashEnd)
    {
        // In a battle the base gets null, so onFlashEnd is not called from here.
        if (isUI)
            merge.Play(onFlashEnd);
        else
            base.PlayIntro(forced, flashDur, null);
    }
}
