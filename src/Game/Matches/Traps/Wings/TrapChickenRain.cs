/*
 * Holds two effects of one wing, each with its own guns. ActivateAttack is run by the attack that
 * Attack describes, and fires disturbing shots from random lanes. ActivateSupport drops shields to
 * catch; shieldStack counts from zero for each such run, and Protect turns it into seconds of
 * protection when the rain is over. The flag isOpponent has to be true for the first and false for
 * the second, or the call does nothing.
 */
namespace Torvane;

/// <summary>To opponents it sends a storm of shots that disturb the ship; to the player himself shields to catch, each worth a second.</summary>
public sealed class TrapChickenRain : Component
{
    const float Above = 7, AfterLast = 2;

    public int shieldStack;
    public bool shieldActivate;
    public QorLinearShot[] disruptShot = [];
    public QorRandomShot shieldShot;

    [Attacks(PvpAttackType.Wing, SuperWings.Turkey)]
    static PvpAttack Attack() => new("chicken-rain", "txt_attack_chickenrain", static _ => TrapManager.instance.trapChickenRain.ActivateAttack(true));

    public void ActivateAttack(bool isOpponent)
    {
        if (isOpponent)
            Run(Storm());
    }

    public void ActivateSupport(bool isOpponent)
    {
        if (isOpponent)
            return;
        var config = PvpConfig.instance;
        shieldStack = 0;
        shieldShot._BulletNum = config.shieldTotalShot;
        // Least and greatest are set alike, so rhythm and speed are even, and only the direction
        // is left to chance, within the range given in Build.
        shieldShot._RandomDelayMin = shieldShot._RandomDelayMax = config.shieldTimePerShot;
        shieldShot._RandomSpeedMin = shieldShot._RandomSpeedMax = config.shieldBulletSpeed / 2;
        shieldShot.Shot();
        // Waits for all the shots and two seconds more, in which the last shield can still come
        // down. 10 shots at 0.5 seconds make 7 seconds.
        After(config.shieldTimePerShot * config.shieldTotalShot + AfterLast, Protect);
    }

    void Protect()
    {
        if (Player.Instance is not { } ship)
            return;
        // The icon goes in any case, even if nothing was caught and no protection follows.
        ship.chickenIcon?.SetActive(false);
        if (shieldStack == 0)
            return;
        shieldActivate = true;
        ship.ActiveChickenWingShield(shieldStack);
    }

    IEnumerator<Wait> Storm()
    {
        for (var left = PvpConfig.instance.disruptTotalShot; left > 0; left--)
        {
            // The lane is drawn anew for each shot, so one lane may fire several times running.
            disruptShot[Rand.Range(0, disruptShot.Length)].Shot();
            yield return PvpConfig.instance.disruptTimePerShot;
        }
    }

    [Template("Traps/TrapChickenRain")]
    static SceneObject Build()
    {
        // Lanes / 2 is a whole division and gives 3, so the lanes stand at -3 to 3, with the
        // fourth in the middle. An odd number keeps them centred.
        const int Lanes = 7;
        const float Apart = 1;
        var trap = new TrapChickenRain
        {
            disruptShot = [.. Enumerable.Range(0, Lanes).Select(static _ => new QorLinearShot
            {
                _BulletPrefab = Content.Load("EnemyBulls/Jolt"), _BulletNum = 1,
                _BulletSpeed = PvpConfig.instance.disruptBulletSpeed / 2, _Angle = 180, _InitialPooling = false,
            })],
            shieldShot = new()
            {
                _BulletPrefab = Content.Load("EnemyBulls/ShieldGift"), _RandomCenterAngle = 180, _RandomRangeSize = 40, _InitialPooling = false,
            },
        };
        return new("TrapChickenRain", at: new(0, Above))
        {
            trap, trap.shieldShot, trap.disruptShot.Select(static (shot, lane) => new SceneObject("Lane", at: new(Apart * (lane - Lanes / 2), 0)) { shot }),
        };
    }
}
