namespace Torvane;

/// <summary>Half of ship 15: a laser that turns to its target, and three armour plates, each of which makes way for a satellite.</summary>
public sealed class Spaceship15Side : Component
{
    const float coreArmorTwnDur = 0.5f, FrontTurn = -30, RearTurn = 40, Out = 0.7f;

    public Spaceship15 owner;

    /// <summary>0 is the left one.</summary>
    public int sideIndex;
    public LineLaser laserEmitter;
    public ConeObjectDetector2D coneScanner;
    public Transform laserTarget;

    /// <summary>From the front to the back.</summary>
    public Transform[] coreArmorParts = new Transform[3];

    readonly Tween[] coreArmorTweens = new Tween[3];
    readonly float[] opened = new float[3];

    int Sign => sideIndex == 0 ? -1 : 1;

    Transform Mount => laserEmitter.Transform.Parent;

    public void ScanLaser()
    {
        laserTarget = owner.laserTarget;
        if (laserTarget == null && Spaceship15.autoMode < 2 && !owner.firingMain)
            laserTarget = owner.FindBeside(coneScanner);
    }

    /// <summary>Without a target it points where the ship does.</summary>
    public void AimLaser()
    {
        Mount.Host.SetActive(owner.MayBurn);
        if (laserTarget is { Host.Active: true } && !owner.isPlayingEvolveAnim)
            Mount.Rotation = WKUtils.Get2DRotationToward(GameManager.MiddleOf(laserTarget), Mount.Position);
        else
            Mount.LocalRotation = 0;
    }

    /// <summary>A plate slides behind its neighbour.</summary>
    public void OpenCoreArmor(int index) => Move(index, 1);

    /// <summary>While the ship charges or is evolved they stay open.</summary>
    public void CloseCoreArmor(int index)
    {
        if (!owner.isCharging && !owner.isEvolving)
            Move(index, 0);
    }

    /// <summary>Closes the doors of the armor behind which no satellite is.</summary>
    /// <param name="openFirst">Above 0 all of them stand open before that.</param>
    public void CloseAllArmorDoors(int openFirst)
    {
        for (var i = 0; i < coreArmorParts.Length; i++)
        {
            if (openFirst > 0)
                PutAtOnce(i, 1);
            if (!owner.satellites[2 * i + sideIndex].Host.ActiveSelf)
                CloseCoreArmor(i);
        }
    }

    /// <param name="closeFirst">Above 0 all of them are shut before that.</param>
    public void OpenAllArmorDoors(int closeFirst)
    {
        for (var i = 0; i < coreArmorParts.Length; i++)
        {
            if (closeFirst > 0)
                PutAtOnce(i, 0);
            OpenCoreArmor(i);
        }
    }

    void PutAtOnce(int index, float open)
    {
        coreArmorTweens[index].Stop();
        Put(index, open);
    }

    void Move(int index, float open)
    {
        coreArmorTweens[index].Stop();
        coreArmorTweens[index] = Tweens.Drive(this, opened[index], open, coreArmorTwnDur, value => Put(index, value)).With(Ease.OutCubic);
    }

    /// <param name="open">0 to 1.</param>
    void Put(int index, float open)
    {
        opened[index] = open;
        var plate = coreArmorParts[index];
        if (index == 1)
            plate.LocalPosition = new(Sign * Out * open, 0);
        else
            plate.LocalRotation = Sign * (index == 0 ? FrontTurn : RearTurn) * open;
    }
}
