namespace Torvane;

/// <summary>The ship flies apart. Where a death is undone, time runs backwards and the pieces come together again.</summary>
public partial class WKShipSkin
{
    const float explodeDuration = 1.5f, Recorded = 0.75f, Gone = 0.001f;

    public Action invokeOnExplode;

    /// <summary>Hidden with the explosion until the skin is shown anew: a ship that lives on must not lose its body by it.</summary>
    public List<SceneObject> deactivateOnExplode = [];

    public List<SceneObject> deadExpPieces = [];
    public float[] expTorque = [2, 3];
    public float expForce = 4, expGrav;
    public WKTimeBodyGroup tbg;
    public Routine corRewind, corCheckRewind;

    public void Explode(bool rewind)
    {
        invokeOnExplode?.Invoke();
        if (Player.Instance is { canDie: true })
            foreach (var part in deactivateOnExplode)
                part?.SetActive(false);
        if (costumeExtension != null)
        {
            costumeExtension.Explode(false);
            return;
        }
        if (deadExpPieces.Count == 0)
            return;
        List<SceneObject> kept = [];
        foreach (var template in deadExpPieces)
            if (template != null)
                Throw(template, rewind, kept);
        if (rewind)
            PlayTimeRewind(kept);
    }

    public void PlayTimeRewind(List<SceneObject> pieces)
    {
        if (tbg == null)
        {
            WKTimeBody.maxRecordTime = Recorded;
            tbg = Host.AddComponent<WKTimeBodyGroup>();
        }
        Player.Instance?.SetHtc(false);
        anim.Host.SetActive(false);
        tbg.SetBodies([.. pieces.Select(static piece => piece.AddComponent<WKTimeBody>())]);
        tbg.StartRecording();
        Halt(corRewind);
        Halt(corCheckRewind);
        corRewind = Run(Rewind());
        corCheckRewind = Run(CheckRewind());
    }

    static int AnySign() => Rand.Value > 0.5f ? 1 : -1;

    void Throw(SceneObject template, bool rewind, List<SceneObject> kept)
    {
        var piece = template.Copy();
        piece.Transform.SetParent(null);
        piece.SetActive(true);
        piece.Get<DestroyedShipPart>()?.PostExplode();
        var body = piece.GetOrAddComponent<Body>();
        body.Gravity = expGrav;
        body.Impulse(new Vector2(Push(), Push()));
        body.SpinImpulse(Rand.Range(expTorque[0], expTorque[1]) * AnySign() * (180 / MathF.PI));
        var shrink = piece.Transform.ScaleTo(Gone, explodeDuration).With(Ease.InQuad);
        if (rewind)
            kept.Add(piece);
        else
            shrink.Then(() => piece.Destroy());

        float Push() => Rand.Range(0.5f, 1) * AnySign() * expForce * Rand.Range(0.7f, 1);
    }

    IEnumerator<Wait> Rewind()
    {
        yield return Recorded;
        tbg.PlayBackward(true);
    }

    /// <summary>The ship is there again when the pieces have come back.</summary>
    IEnumerator<Wait> CheckRewind()
    {
        do
            yield return Wait.Frame;
        while (WKTimeBody.isPlayingRewind);
        EndRewind();
    }

    /// <summary>Also when it is cut short, by another skin or the battle's end.</summary>
    void EndRewind()
    {
        if (tbg is not { bodies.Length: > 0 })
            return;
        tbg.Clear();
        anim.Host.SetActive(true);
        Player.Instance?.SetHtc(true);
    }
}
