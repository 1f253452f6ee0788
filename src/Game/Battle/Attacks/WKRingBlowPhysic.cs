/*
 * Runs a blow as one timed sequence: stun and first sound, a wait of blowDelay, then particles,
 * second sound, hidden objects and thrown pieces, and at last the destruction of destroyObj if
 * destroyDelay is above 0. Blow starts it, from OnEnabled or from outside. Throw turns each piece
 * into a free body that shrinks for 4 seconds.
 */
namespace Torvane;

/// <summary>Blows a ring or a shell to pieces; its boss may be stunned first.</summary>
public class WKRingBlowPhysic : Component
{
    const float Shrinking = 4, Gone = 0.001f;

    public bool isBlownOnEnable;
    public WKBossController owner;
    public float stunDuration;
    public Sound acInit;
    public float blowDelay;

    public Particles psBlow;
    public Sound acBlow;
    public SceneObject[] deactivateObjs = [];

    public SceneObject[] pieces = [];
    public bool isNonCircle;                      // they fly anywhere, not along their own up
    public float expForce = 4;
    public float[] expTorque = [2, 3];
    public float expGrav;
    public bool destroyPiecesOnComplete = true;

    public SceneObject destroyObj;
    public float destroyDelay;                    // seconds after the blow; 0 is never

    protected override void OnEnabled()
    {
        if (isBlownOnEnable)
            Blow();
    }

    public void Blow() => Run(BlowApart());

    IEnumerator<Wait> BlowApart()
    {
        if (owner != null && stunDuration > 0)
            owner.ApplyStun(stunDuration);
        if (acInit != null)
            SoundManager.instance.PlaySoundFx(acInit);
        yield return blowDelay;

        if (psBlow != null)
            psBlow.Play();
        if (acBlow != null)
            SoundManager.instance.PlaySoundFx(acBlow);
        foreach (var thing in deactivateObjs)
            thing.SetActive(false);
        foreach (var piece in pieces)
            Throw(piece);
        if (destroyDelay <= 0)
            yield break;
        yield return destroyDelay;
        destroyObj.Destroy();
    }

    void Throw(SceneObject piece)
    {
        // An animator left on could write over the movement and scale that the body and the tween
        // give the piece.
        foreach (var animator in piece.AllInChildren<Animator>(inactive: true))
            animator.On = false;
        // Without a parent the piece outlives destroyObj and shows even if the ring is hidden.
        piece.Transform.SetParent(null);
        piece.SetActive(true);
        var body = piece.GetOrAddComponent<Body>();
        body.Gravity = expGrav;
        var way = isNonCircle ? new(WKUtils.GetRandomPosOrNeg(0.5f, 1), WKUtils.GetRandomPosOrNeg(0.5f, 1)) : piece.Transform.Up;
        body.Impulse(way * (expForce * Rand.Range(0.7f, 1f)));
        // The torque is in radians: 2 to 3 become about 115 to 172 degrees, either way round.
        body.SpinImpulse(float.RadiansToDegrees(expTorque.GetRandomWithin() * (Rand.Value > 0.5f ? 1 : -1)));
        // The end size is relative to its own, and InQuad starts slowly: after 2 of the 4 seconds
        // only a quarter of the shrinking is done.
        var shrinking = piece.Transform.ScaleTo(Gone * piece.Transform.LocalScale.X, Shrinking).With(Ease.InQuad);
        if (destroyPiecesOnComplete)
            shrinking.Then(() => piece.Destroy());
    }
}
