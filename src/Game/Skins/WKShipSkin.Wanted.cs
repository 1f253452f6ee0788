namespace Torvane;

public partial class WKShipSkin
{
    public float outroDelay;
    public bool isPlayingIntro;
    public int selectedCostume;
    public Particles[] fxMuzzleFlashes = [];

    /// <summary>False where it has no way of its own to leave.</summary>
    [StandIn]
    public virtual bool PlayOutro() => false;

    [StandIn]
    public virtual void ActivateLasers(bool on) { }
}
