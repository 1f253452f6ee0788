namespace Torvane;

/// <summary>What ship 15 aims at, and the satellites that join it.</summary>
public sealed partial class Spaceship15
{
    /// <summary>Seconds from one satellite's volley to the next one's.</summary>
    float staggeredFireGap => ShipConfig.instance.s15SatSGap;

    public ConeObjectDetector2D coneScannerS, coneScannerL;

    /// <summary>The ship's own target; its sides look for others only where there is none.</summary>
    public Transform laserTarget;

    public int satelliteCount;

    Routine corFire, corCallInSatellite;

    public bool hasFullSats => satelliteCount == satellites.Length;

    /// <summary>The lasers of both sides are lit.</summary>
    public bool MayBurn => !IsBanned && !isIdle && !isOutro;

    /// <summary>Who aims himself gets a narrow one.</summary>
    ConeObjectDetector2D coneScanner => autoMode == ManualMode ? coneScannerS : coneScannerL;

    protected override void OnPhysicsStep()
    {
        if (IsPreview || Gun == null)
            return;
        var burn = Gun.GetDmg15_Laser(-1);
        foreach (var side in sides)
            side.laserEmitter.damagePerSecond = burn;
        var hit = Gun.GetDmg15_Satellite(-1);
        foreach (var satellite in satellites)
            satellite.shot.damage = hit;
        laserTarget = firingMain ? null : FindAhead(Transform, coneScanner);
        foreach (var side in sides)
            side.ScanLaser();
    }

    public Transform FindBeside(ConeObjectDetector2D cone) => FindAhead(cone.Transform, cone);

    void AimLaser()
    {
        foreach (var side in sides)
            side.AimLaser();
    }

    /// <param name="rndRng">Among how many of the nearest it chooses; 0 is the usual number.</param>
    public Transform GetMissileTarget(int rndRng) => autoMode == ManualMode ? laserTarget : FindNear(rndRng);

    // Volleys

    /// <summary>Each satellite that is there fires, one after another.</summary>
    public void SatStartFiring()
    {
        if (IsPreview || Gun == null)
            return;
        SatStopFiring();
        corFire = Run(FireAll());
    }

    public void SatStopFiring()
    {
        Halt(corFire);
        foreach (var satellite in satellites)
            satellite.StopFiring();
    }

    IEnumerator<Wait> FireAll()
    {
        var config = ShipConfig.instance;
        var shots = (config.s15SatBNum == 0 ? 0 : Level / config.s15SatBNum) + 1;
        foreach (var satellite in satellites)
            if (satellite.Host.Active)
            {
                satellite.StartFiring(shots, config.s15SatSDur / shots);
                yield return staggeredFireGap;
            }
    }

    // How they come and go

    public void StartCallingInSats()
    {
        StopCallingInSats();
        corCallInSatellite = Run(CallThemIn());
    }

    public void StopCallingInSats() => Halt(corCallInSatellite);

    /// <summary>False when all are there.</summary>
    public bool CallInSatellite()
    {
        var next = Array.Find(satellites, static satellite => !satellite.Host.ActiveSelf);
        next?.Host.SetActive(true);
        return next != null;
    }

    public void RestoreAllSats()
    {
        while (CallInSatellite()) { }
    }

    public void RemoveAllSats()
    {
        foreach (var satellite in satellites)
            satellite.Host.SetActive(false);
    }

    /// <summary>Their bullets look for another target when theirs is gone.</summary>
    public void SetSatsLockOn(bool useLockOn)
    {
        foreach (var satellite in satellites)
            satellite.shot.seekKestrunes = useLockOn;
    }

    /// <summary>A satellite has come or gone.</summary>
    public void CountSats(int index, int change)
    {
        satelliteCount += change;
        var side = sides[index % sides.Length];
        if (change < 0)
        {
            side.CloseCoreArmor(index / sides.Length);
            return;
        }
        side.OpenCoreArmor(index / sides.Length);
        if (!hasFullSats || IsPreview)
            return;
        SoundManager.Instance.PlaySoundFx("Satellites Ready");
        fxFullSat.Play();
    }

    void ReturnSats(float from)
    {
        foreach (var satellite in satellites)
            satellite.ReturnToOri(from, returnDur);
    }

    void StopReturnSats()
    {
        foreach (var satellite in satellites)
            satellite.StopReturn();
    }

    IEnumerator<Wait> CallThemIn()
    {
        while (true)
        {
            yield return ShipConfig.instance.s15SatSpGa;
            CallInSatellite();
        }
    }
}
