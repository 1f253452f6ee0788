/*
 * Chooses one of three acts each time the drone fires: throw itself, raise the ship's weapon, or
 * send for another drone. Fire rolls once and falls back to the raid when the chosen act can't be
 * done. A raid hides the picture and hands this drone to what it throws; ShowImageMini10 or the
 * next enabling shows it again.
 */
namespace Torvane;

/// <summary>Drone 10: hurls itself at the enemies like a boomerang. Now and then it raises the ship's weapon instead, or calls another drone.</summary>
public sealed class Falcon : MiniShipController
{
    const int Raids = 60, Upgrades = 80;          // out of 100, the rest calls
    const float UntilCall = 1;

    static readonly float[] damages = [16, 18.4f, 20.8f, 23.2f, 25.6f, 28, 30.4f, 32.8f, 35.2f, 37.6f, 40];

    public SceneObject look;
    public Particles fxCallSupport, fxAttack;

    protected override float[] Damages => damages;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The drone may have been disabled while a raid had its picture hidden.
        look.SetActive(true);
    }

    protected override void Tune(int power) => shootDelay = 4.5f - 0.1f * power;

    protected override IEnumerator<Wait> Fire()
    {
        var choice = Rand.Range(0, 100);
        if (choice >= Upgrades && (Battle.miniLeft == 0 || Battle.miniRight == 0))
            return CallSupport();
        // A roll of 85 with both places beside the ship taken fails here too and ends in a raid,
        // as does 70 when the weapon is at its cap.
        if (choice is >= Raids and < Upgrades && CanUpgrade())
            Upgrade();
        else
            Raid();
        // The act is done by now, but the caller needs a routine to run, so it gets an empty one.
        return Nothing();
    }

    /// <summary>It is back.</summary>
    public void ShowImageMini10()
    {
        fxAttack.Play();
        look.SetActive(true);
    }

    static IEnumerator<Wait> Nothing()
    {
        yield break;
    }

    static bool CanUpgrade()
    {
        var weapon = PlayerController.Instance;
        return weapon != null && weapon.levelBulletSave < PlayerController.CapOf(weapon.typeBull + 1);
    }

    void Upgrade()
    {
        SoundManager.Instance.PlaySoundFx(GAMESTATE.SOUND_COIN);
        Player.Instance.fxUpgradeBullet?.SetActive(true);
        PlayerController.Instance.LevelBullUp(1);
        PowerController.Instance?.UpdateText();
    }

    void Raid()
    {
        Play("Falcon");
        look.SetActive(false);
        fxAttack.Play();
        var y = Rand.Range(5f, 6f);
        foreach (var aside in (float[])(IsSupreme ? [1.5f, -1.5f] : [0]))
        {
            var thrown = PoolUtils.Spawn<BulletDrone10>("BulletDrone10", Transform.Position);
            thrown.SetInfo(damage, this);
            thrown.Shoot(aside, y);
        }
    }

    IEnumerator<Wait> CallSupport()
    {
        const int Callable = 9;
        fxCallSupport.Play();
        Play(GAMESTATE.SOUND_CALL_DRONE10);
        yield return UntilCall;
        // The ship may be gone after the second of waiting.
        if (Player.Instance is { } ship)
            PoolUtils.Spawn<BonusMiniController>("BonusMini", ship.Transform.Position).SetType(Rand.Range(0, Callable));
    }
}
