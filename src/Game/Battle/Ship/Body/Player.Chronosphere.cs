namespace Torvane;

/// <summary>An item that turns one death back: time runs backwards, and the ship is whole again.</summary>
public partial class Player
{
    public bool isReleasingChrono;              // deaths are ignored meanwhile
    public Particles psChronosphere, psChronosphereRelease;
    public Routine corPostChrono;

    bool _isChronoProtected;

    /// <summary>It is armed.</summary>
    public bool isChronoProtected
    {
        get => _isChronoProtected;
        set
        {
            _isChronoProtected = value;
            if (value)
                psChronosphere?.Play();
            else
                psChronosphere?.Stop();
        }
    }

    public bool ReleaseChrono()
    {
        if (!isChronoProtected)
            return false;
        isReleasingChrono = true;
        Battle.GetExpertItemSlot(ExpertItemId.Chronoshpere)?.DeactivateSlot();
        psChronosphereRelease?.Play();
        Restart(ref corPostChrono, PostReleaseChrono());
        PlayDeadExplosion(true, "chrono");
        isChronoProtected = false;
        QueueEvolve(false);
        playerCtrl.isPlayingTransAnim = false;
        return true;
    }
}
