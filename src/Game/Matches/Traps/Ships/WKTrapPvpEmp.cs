namespace Torvane;

/// <summary>Bubbles that silence the weapon of a ship near them. Those of an evolved ship take its shield as well.</summary>
public sealed class WKTrapPvpEmp : TrapVolley
{
    [Attacks(PvpAttackType.Ship, 1, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpEmp>("emp", "txt_attack_pvpemp");

    [Template("Traps/WKTrapPvpEmp")]
    static SceneObject Build() => new("WKTrapPvpEmp")
    {
        new WKTrapPvpEmp { numShots = [6, 8], numShotsChampions = [8, 12], timeGapRange = [1, 1.5f], timeGapRangeChampions = [1, 2.2f] },
    };

    protected override QorBaseShot MakeShot() => new QorNwayShot
    {
        _BulletPrefab = RivalBulls.Emp, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 2.6f,
        useLocalAngle = true, _InitialPooling = false, shotAudioClip = "Charge", shotAudioVolume = 0.5f,
    };

    protected override void Arm(QorBullet bullet, int level) => bullet.Get<WKEMPTrap>().canDisruptShield = level > 0;
}
