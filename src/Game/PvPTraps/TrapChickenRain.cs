/*
 * Drops eggs on a player under attack, or shields for the side that owns the wing. The registered
 * attack runs Fire, which shoots one egg at a time from a randomly chosen gun. ActivateSupport
 * fires all shields as one shot and waits until they have come down. Only then does it turn the
 * number in shieldStack, which is counted up elsewhere, into protection for the ship.
 */
namespace Torvane;

/// <summary>Eggs that disturb the ship; for its owner and his mates shields to catch in their place.</summary>
public sealed class TrapChickenRain : Component
{
    const int Guns = 7;
    const float Above = 7.2f, Apart = 1.1f, Settles = 2;

    public QorBaseShot[] disruptShot = [];
    public QorRandomShot shieldShot;

    /// <summary>Shields that the ship has caught: each is a second.</summary>
    public int shieldStack;

    public bool shieldActivate;

    [Attacks(PvpAttackType.Wing, SuperWings.Turkey)]
    static PvpAttack Attack() => new("chicken-rain", "txt_attack_chickenrain", static _ => TrapManager.instance.trapChickenRain.ActivateAttack(true));

    public void ActivateAttack(bool isOpponent)
    {
        // The two Activate methods read the flag in opposite ways: eggs fall only when it is true,
        // shields only when it is false.
        if (isOpponent)
            Run(Fire());
    }

    public void ActivateSupport(bool isOpponent)
    {
        if (isOpponent)
            return;
        var config = PvpConfig.instance;
        // Must be cleared before the shot, or catches from an earlier rain would count again.
        shieldStack = 0;
        shieldActivate = true;
        shieldShot.Shot();
        // Waits for the whole series and 2 seconds more, so that the last shields can still be
        // caught. With 10 shields at 0.3 seconds each that would be 3 + 2 = 5 seconds.
        After(config.shieldTimePerShot * config.shieldTotalShot + Settles, () =>
        {
            // The ship may be gone by now, and then the caught shields lapse.
            if (Player.Instance is not { } ship)
                return;
            if (shieldStack > 0)
                ship.ActiveChickenWingShield(shieldStack);
            ship.chickenIcon?.SetActive(false);
        });
    }

    IEnumerator<Wait> Fire()
    {
        for (var left = PvpConfig.instance.disruptTotalShot; left > 0; left--)
        {
            disruptShot[Rand.Range(0, disruptShot.Length)].Shot();
            yield return PvpConfig.instance.disruptTimePerShot;
        }
    }

    [Template("Traps/TrapChickenRain")]
    static SceneObject Build()
    {
        // Speeds and counts are read once, when the trap is built. For the shields, minimum and
        // maximum are equal, so only the angle is random, and the delay is the same value
        // ActivateSupport reckons with.
        var config = PvpConfig.instance;
        var trap = new TrapChickenRain
        {
            disruptShot = [.. Enumerable.Range(0, Guns).Select(_ => new QorLinearShot { _BulletPrefab = RivalBulls.Egg, _BulletNum = 1, _BulletSpeed = config.disruptBulletSpeed * 0.9f, _Angle = 180, _InitialPooling = false, shotAudioClip = "Enemy Shot 2", shotAudioVolume = 0.4f })],
            shieldShot = new()
            {
                _BulletPrefab = RivalBulls.Shield, _BulletNum = config.shieldTotalShot, _RandomCenterAngle = 180, _RandomRangeSize = 40, _InitialPooling = false,
                _RandomSpeedMin = config.shieldBulletSpeed, _RandomSpeedMax = config.shieldBulletSpeed, _RandomDelayMin = config.shieldTimePerShot, _RandomDelayMax = config.shieldTimePerShot,
            },
        };
        // Guns / 2 is the whole number 3, so gun 3 sits in the middle and guns 0 and 6 at -3.3 and
        // 3.3.
        return new("TrapChickenRain", at: new(0, Above)) { trap, trap.shieldShot, trap.disruptShot.Select(static (shot, gun) => new SceneObject("Gun", at: new(Apart * (gun - Guns / 2), 0)) { shot }) };
    }
}
