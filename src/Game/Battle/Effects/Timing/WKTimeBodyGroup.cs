/*
 * Passes recording and playback on to its bodies, and for a recording drives Time.Scale down and
 * up again with one tween. The group owns its bodies: SetBodies and Clear destroy their hosts.
 */
namespace Torvane;

/// <summary>Records many things at once, in slow motion, and lets time run backwards for them.</summary>
public sealed class WKTimeBodyGroup : Component
{
    const float Slowest = 0.1f;

    public WKTimeBody[] bodies = [];
    public bool sloMo = true;

    Tween twnSloMo;

    /// <summary>What it had before is destroyed.</summary>
    public void SetBodies(WKTimeBody[] next)
    {
        Clear();
        bodies = next;
    }

    public void StartRecording()
    {
        if (sloMo)
        {
            twnSloMo.Stop();
            // The pace goes from 1 to 0.1 and back to 1, each way lasting maxRecordTime.
            twnSloMo = Tweens.Drive(this, 1, Slowest, WKTimeBody.maxRecordTime, SetPace).With(Ease.InQuart).BackAndForth(2);
        }
        foreach (var body in bodies)
            body.StartRecording();
    }

    public void PlayForward(bool fromStart)
    {
        foreach (var body in bodies)
            body.PlayForward(fromStart);
    }

    public void PlayBackward(bool fromEnd)
    {
        foreach (var body in bodies)
            body.PlayBackward(fromEnd);
    }

    public void Clear()
    {
        // A body may already be gone, hence the test for null.
        foreach (var body in bodies)
            if (body != null)
                body.Host.Destroy();
        bodies = [];
    }

    protected override void OnDisabled()
    {
        if (!twnSloMo.Running)
            return;
        twnSloMo.Stop();
        // Without this, a group hidden halfway would leave the battle at the slowed pace.
        SetPace(1);
    }

    /// <summary>A pause stays one.</summary>
    static void SetPace(float pace)
    {
        if (Time.Scale > 0)
            Time.Scale = pace;
    }
}
