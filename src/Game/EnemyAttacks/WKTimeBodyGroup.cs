namespace Torvane;

/// <summary>Records many things at once, and lets time run backwards for them.</summary>
[StandIn]
public partial class WKTimeBodyGroup : Component
{
    public WKTimeBody[] bodies = [];

    public void SetBodies(WKTimeBody[] bodies)
    {
        Clear();
        this.bodies = bodies;
    }

    public void StartRecording() => WKTimeBody.isPlayingRewind = true;
    public void PlayBackward(bool fromEnd) => WKTimeBody.isPlayingRewind = false;

    public void Clear()
    {
        foreach (var body in bodies)
            if (body != null)
                body.Host.Destroy();
        bodies = [];
    }
}
