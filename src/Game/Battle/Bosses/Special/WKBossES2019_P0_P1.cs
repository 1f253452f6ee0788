/*
 * Next is called once for each step: calls 1 to 3 tear off a random wing, the 4th plays the
 * charge, the 5th bursts what is left, and later ones do nothing. OnWake gathers the wings that
 * these steps use up. Both ways of tearing go through Explode, which turns a piece into a falling
 * body and shrinks it away.
 */
namespace Torvane;

/// <summary>A boss that tears off its limbs: three one by one, and then, after a charge, all that are left.</summary>
public sealed class WKBossES2019_P0_P1 : Component
{
    const int Torn = 3;
    const float Apart = 0.005f, Shrinking = 1.5f, Gone = 0.001f;

    public Sound acDetach, acExplode, acStarFish;
    public SceneObject[] destroyObjs = [];
    public Particles psCharge, psExplosion, psDetach;
    public float[] expTorque = [2, 3];     // radians a second, to either side
    public float expForce = 4, expGrav;
    public List<Transform> wings = [];
    public int index;
    public string wingPath = "C/Sprite";
    public Transform pieceContainer;

    public void Next()
    {
        // The step is chosen by the value before the increment, so the first call sees 0.
        switch (index++)
        {
            case < Torn:
                DetachRandomWing();
                break;
            case Torn:
                psCharge?.Play();
                break;
            case Torn + 1:
                Burst();
                break;
        }
    }

    public void DetachRandomWing()
    {
        if (wings.Count == 0)
            return;
        var wing = wings.GetRandomElement();
        // Taken off the list so that neither a later draw nor Burst throws it again.
        wings.Remove(wing);
        if (psDetach != null)
            psDetach.Transform.Position = wing.Position;
        if (acDetach != null)
            SoundManager.instance.PlaySoundFx(acDetach);
        Explode(psDetach, wing);
    }

    public void Explode(Particles effect, params Transform[] pieces)
    {
        if (effect != null)
        {
            effect.Host.SetActive(true);
            effect.Play();
        }
        foreach (var piece in pieces)
        {
            // Skips pieces that are null, destroyed or inactive.
            if (piece is not { Host: { IsDestroyed: false, Active: true } thing })
                continue;
            // Moved out of the boss's hierarchy, so the piece no longer follows the boss's
            // movement.
            piece.SetParent(pieceContainer);
            var body = thing.GetOrAddComponent<Body>();
            body.Gravity = expGrav;
            body.Impulse(piece.Up * expForce * Rand.Range(0.7f, 1));
            // expTorque is in radians and the spin in degrees: 2 to 3 become about 115 to 172, and
            // the side is drawn below.
            var spin = float.RadiansToDegrees(expTorque.GetRandomWithin());
            body.SpinImpulse(Rand.Value > 0.5f ? spin : -spin);
            // The piece is only deactivated when it has shrunk, not destroyed.
            piece.ScaleTo(Gone, Shrinking).With(Ease.InQuad).Then(() => thing.SetActive(false));
        }
    }

    protected override void OnWake()
    {
        // Searches from the parent down, so containers beside this object count as well; children
        // without anything at wingPath are left out.
        foreach (var holder in Transform.Parent.Host.AllInChildren<WKMirrorContainer>(inactive: true))
            wings.AddRange(holder.Transform.GetChildren().Select(child => child.Find(wingPath)).Where(static wing => wing != null));
        pieceContainer ??= new SceneObject("Pieces").Place().Transform;
    }

    void Burst()
    {
        psCharge?.Stop();
        if (acExplode != null)
            Run(Thunder());
        Explode(psExplosion, [.. wings]);
        wings.Clear();
        foreach (var thing in destroyObjs)
            thing.Destroy();
        var hub = InParents<WKAnimEvent>();
        hub.idleRange = [3, 3];
        hub.OnShakeScreen();
    }

    IEnumerator<Wait> Thunder()
    {
        // Three starts of the same sound, 0.005 seconds apart, overlap into one blow.
        for (var i = 0; i < 3; i++)
        {
            SoundManager.instance.PlaySoundFx(acExplode);
            yield return Apart;
        }
        if (acStarFish != null)
            SoundManager.instance.PlaySoundFx(acStarFish);
    }
}
