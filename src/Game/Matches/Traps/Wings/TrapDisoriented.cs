/*
 * Fires a volley of waving shots from a row of guns high up: the attack calls Active, which starts
 * Fire, and Fire lets one random gun shoot after each pause.
 */
namespace Torvane;

/// <summary>Hollow shots that snake down the field. Whoever flies into one steers the wrong way for a while.</summary>
public sealed class TrapDisoriented : Component
{
    const float Above = 7;

    public QorSinWaveBulletNwayShot[] sinShots = [];

    Routine volley;

    [Attacks(PvpAttackType.Wing, SuperWings.Lover)]
    static PvpAttack Attack() => new("disoriented", "txt_attack_disoriented", static _ => TrapManager.instance.Trap<TrapDisoriented>().Active()) { Sound = "Glitch 2" };

    public void Active()
    {
        // A second attack starts the volley afresh; without the halt both would fire at once.
        Halt(volley);
        volley = Run(Fire());
    }

    IEnumerator<Wait> Fire()
    {
        for (var left = WingConfig.instance.TotalShot; left > 0; left--)
        {
            yield return WingConfig.instance.TimePerShot;
            sinShots[Rand.Range(0, sinShots.Length)].Shot();
        }
    }

    [Template("Traps/TrapDisoriented")]
    static SceneObject Build()
    {
        const int Guns = 5;
        // Gun indexes 0 to 4 minus 2, times 1.3, put the guns at -2.6, -1.3, 0, 1.3 and 2.6;
        // flipAll is set on those with even index, so neighbours differ.
        const float Apart = 1.3f;
        var trap = new TrapDisoriented
        {
            sinShots = [.. Enumerable.Range(0, Guns).Select(static gun => new QorSinWaveBulletNwayShot
            {
                _BulletPrefab = EnemyBulls.Dizzy, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 24, _BulletSpeed = 3,
                _WaveRangeSize = 50, _WaveSpeed = 5, flipAll = gun % 2 == 0, _InitialPooling = false,
            })],
        };
        return new("TrapDisoriented", at: new(0, Above))
        {
            trap, trap.sinShots.Select(static (shot, gun) => new SceneObject("Gun", at: new(Apart * (gun - Guns / 2), 0)) { shot }),
        };
    }
}
