/*
 * Runs the pulse as an endless routine that ends once the battle mode no longer allows it. Without
 * an active ice or fire shield it hides the bar and looks again every LookAgain seconds; otherwise
 * it charges for a random time and calls Pulse. Relife and RealiveOnTutorial start it anew, as
 * hiding the ship ends its routines.
 */
namespace Torvane;

/// <summary>With an elemental shield the ship sends out a pulse of cold or heat every now and then.</summary>
public partial class Player
{
    const float LookAgain = 0.5f;

    public float[] shieldPulseInterval = [20, 25];
    public WKProgressBar shieldPulse_prog;      // shows the next one coming
    public Animator shieldPulse_anim;
    public Particles shieldPulseIce_ps, shieldPulseFire_ps;
    public BulletController shieldPulseBulletCtrl;

    public IEnumerator<Wait> ShieldPulse()
    {
        while (BattleMode.Current.May(ShipTrick.Pulse))
        {
            if (playerCtrl.shieldType is not (ShieldType.Ice or ShieldType.Fire) || !ItemManager.activeInvi)
            {
                ShowPulseBar(false);
                yield return LookAgain;
                continue;
            }
            // Needs exactly two entries, least and most; any other length gives no charging time.
            var charge = shieldPulseInterval is [var least, var most] ? Rand.Range(least, most) : 0;
            ShowPulseBar(true);
            // The tween only moves the bar; the wait below sets the time of the pulse.
            if (shieldPulse_prog != null)
                Tweens.Drive(shieldPulse_prog, 0, 1, charge, v => shieldPulse_prog.progress = v).With(Ease.Linear);
            yield return charge;
            // The shield may have gone or changed while charging, so both are read afresh, and any
            // type but ice now pulses hot.
            if (ItemManager.activeInvi)
                Pulse(playerCtrl.shieldType == ShieldType.Ice);
        }
    }

    void Pulse(bool cold)
    {
        (cold ? shieldPulseIce_ps : shieldPulseFire_ps)?.Play();
        shieldPulse_anim?.Play("Pulse", 0);
        if (shieldPulseBulletCtrl != null)
            shieldPulseBulletCtrl.tempState = cold ? TemperatureState.chilled : TemperatureState.burned;
    }

    void ShowPulseBar(bool shown)
    {
        // The bars are laid out again only when this one really appears or goes.
        if (shieldPulse_prog == null || shieldPulse_prog.Host.ActiveSelf == shown)
            return;
        shieldPulse_prog.Host.SetActive(shown);
        RepositionProgBars();
    }
}
