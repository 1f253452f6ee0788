/*
 * Raises or lowers a shield through Engage, which plays or stops psShield, switches the collider
 * and notes the state. Show fades the start colour of psImpact on the way, between the two colours
 * that OnWake reads, so OnWake has to come first. Contacts flash psImpact halfway between the two
 * objects.
 */
namespace Torvane;

/// <summary>A shield that somebody raises and lowers, and that flashes where it is touched.</summary>
public class WKShield : Component
{
    public float fadeDur;                         // seconds that its colour takes to come and go
    public bool isEngaged;
    public Particles psShield, psImpact;
    public Collider col;                          // there as long as it is raised

    Color cOn, cOff;
    Tween twnFade;

    public void Engage(bool engaged)
    {
        if (engaged == isEngaged)
            return;
        if (psShield != null)
            Show(engaged);
        col?.On = engaged;
        isEngaged = engaged;
    }

    protected virtual void OnCollide(Collider other)
    {
        if (psImpact == null)
            return;
        psImpact.Transform.Position = (Transform.Position + other.Transform.Position) / 2;
        psImpact.Play();
    }

    protected override void OnWake()
    {
        if (psImpact != null)
            (cOn, cOff) = (psImpact.StartColor, psImpact.StartColor.Fade(0));
    }

    protected override void OnContactEnter(Collider other) => OnCollide(other);

    void Show(bool engaged)
    {
        if (fadeDur > 0 && psImpact != null)
        {
            twnFade.Stop();
            if (engaged)
                psImpact.StartColor = cOff;
            // It starts from the colour of this moment, so a shield lowered halfway through its
            // rise fades on without a jump.
            Color from = psImpact.StartColor, to = engaged ? cOn : cOff;
            twnFade = Tweens.Drive(this, 0, 1, fadeDur, share => psImpact.StartColor = Color.Lerp(from, to, share)).With(Ease.Linear);
        }
        // Lowered with a fade, psShield stops only when the tween made above ends; otherwise at
        // once.
        if (engaged)
            psShield.Play();
        else if (fadeDur > 0 && psImpact != null)
            twnFade.Then(() => psShield.Stop());
        else
            psShield.Stop();
    }
}
