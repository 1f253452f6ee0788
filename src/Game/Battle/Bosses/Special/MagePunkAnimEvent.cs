/*
 * Passes the events of animation clips on to BossMagePunk, which owns the weapons, effects and
 * state. The clips thereby set the timing: a spell or attack begins in the boss with a trigger or
 * clip, and its shots, sounds and ending arrive here. Several of the ending events also take back
 * the trigger that began the spell.
 */
namespace Torvane;

/// <summary>Takes what the clips of both shapes call.</summary>
public class MagePunkAnimEvent : Component
{
    public BossMagePunk boss;
    public Animator anim, animPhase2;

    public void OnChargeIn()
    {
        // Stored in the boss so that OnChargeShoot fires the very gun whose charge was shown;
        // SpreadCharge therefore needs an entry for each spread gun.
        boss.curSpreadShot = Rand.Range(0, boss.spreadShot.Count);
        boss.PlayVFXCharge(boss.curSpreadShot);
    }

    public void OnChargeShoot()
    {
        SpreadShoot(boss.curSpreadShot);
        boss.PlaySound(0, 0.8f);
    }

    public void OnHomingShoot()
    {
        boss.homingShot[0].Shot();
        boss.homingShot[1].Shot();
        boss.PlaySound(1);
    }

    public void OnStartSpin() => boss.StartSpin();

    public void OnStopSpin() => boss.StopSpin();

    public void StartPhaseChange() => boss.PlaySound(6, 1.2f);

    public void OnPhaseChanged() => boss.TakeSecondShape();

    public void OnCastSpell1() { }

    public void ExecuteSpell1() => boss.BurstFear();

    public void OnEndSpell1() => animPhase2.Unpull("Spell1");

    public void OnCastSpell2() => boss.EnableTrailHand(true);

    public void PlayMetalSound() => boss.PlaySound(7, 1.2f);

    public void LinearShoot(int gun)
    {
        boss.linearShot[gun].Shot();
        boss.PlaySound(8);
    }

    public void SpreadShoot(int gun) => boss.spreadShot[gun].Shot();

    public void OnEndSpell2() => boss.HideHandsSoon();

    public void OnCastSpell3()
    {
        boss.redCharge.Play();
        boss.PlaySound(9);
    }

    public void ExecuteSpell3() => boss.FireAtRandom();

    public void OnEndSpell3()
    {
        boss.redCharge.Stop();
        animPhase2.Unpull("Spell3");
    }

    public void Spell4CastDone()
    {
        animPhase2.Unpull("Spell4");
        // The shield stays up through all the marking, until OnEndSpell4 drops it.
        boss.Shield(true);
    }

    public void ExecuteSpell4() => boss.MarkZone();

    public void Spell4Explosion() => boss.StartSpell4Explosion();

    /// <summary>
    /// Once enough casts are counted, this pulls "Spell4ToIdle", which OnEndSpell4 takes back.
    /// </summary>
    public void OnEndExecuteSpell4() => boss.CountCast();

    public void OnEndSpell4()
    {
        animPhase2.Unpull("Spell4ToIdle");
        boss.Shield(false);
        // CastSpell4 had stopped the pattern, so it has to be started again here.
        boss.StartPatternMoving();
    }
}
