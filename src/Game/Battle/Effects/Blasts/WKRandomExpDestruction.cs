namespace Torvane;

/// <summary>One stage of an object's breaking up: a big blast, then its pieces, one after another.</summary>
public class WKExpDelayRange
{
    public List<SceneObject> pieces = [];
    public float[] delayRange = [0.1f, 0.2f];     // after each piece

    public Particles psBigExp;
    public Sound acBigExp;
    public bool shakeBig;

    public Particles psSmallExp;                  // moved from piece to piece
    public Sound[] acSmallExp = [];
    public bool shakeSmall;

    /// <summary>Where it is active, in place of the usual big shake.</summary>
    public CameraFollow.CameraShakeParams shakeParams = new();
}

/// <summary>Breaks an object up, stage by stage. Its pieces fly off, fall and shrink away.</summary>
public class WKRandomExpDestruction : Component
{
    const float ShrinkTime = 4, LastSize = 0.001f;

    public List<WKExpDelayRange> pieceArrays = [];

    /// <summary>Copies fly off, and the pieces stay for the next time; else the pieces themselves.</summary>
    public bool cloneObjects = true;
    public bool disableOldObjs = true;            // a copied piece is hidden
    public bool stripRigs = true;                 // a copy has no body of its own
    public bool autoFindCenter;                   // fragments turn about the middle of their picture
    public List<SpriteRenderer> removeMaskOnDes = [];

    public bool expUpOnly = true;
    public float[] expForce = [6, 8];
    public float[] expTorque = [2, 3];            // radians a second
    public float expGrav = 1;

    public bool invulWhileShaking;
    public List<SceneObject> disableOnFinish = [], enableOnFinish = [];
    public Action onFinishCallback;

    /// <summary>Runs on the battle, so that it goes on when this object is hidden.</summary>
    public void StartExploding() => GameManager.Instance.Run(BreakUp());

    IEnumerator<Wait> BreakUp()
    {
        foreach (var stage in pieceArrays)
        {
            stage.pieces.Shuffle();
            if (stage.psBigExp != null)
                stage.psBigExp.Play();
            if (stage.acBigExp != null)
                SoundManager.instance.PlaySoundFx(stage.acBigExp);
            if (stage.shakeParams.active)
                CameraFollow.Instance?.ShakeCamera(stage.shakeParams);
            else if (stage.shakeBig)
                CameraFollow.Instance?.ShakeCamera(invulWhileShaking, 1.2f, 1);

            foreach (var piece in stage.pieces)
            {
                if (piece == null)
                    continue;
                if (stage.psSmallExp != null)
                {
                    stage.psSmallExp.Transform.Position = piece.Transform.Position;
                    stage.psSmallExp.Restart();
                }
                if (stage.acSmallExp.Length > 0)
                    SoundManager.instance.PlaySoundFx(stage.acSmallExp);
                if (stage.shakeSmall)
                    CameraFollow.Instance?.ShakeCamera(invulWhileShaking);
                Explode(piece);
                yield return stage.delayRange.GetRandomWithin();
            }
        }
        enableOnFinish.ForEach(static thing => thing.SetActive(true));
        disableOnFinish.ForEach(static thing => thing.SetActive(false));
        onFinishCallback?.Invoke();
    }

    /// <summary>Turns one object into a fragment that flies off.</summary>
    public void Explode(SceneObject obj)
    {
        var center = autoFindCenter ? WKUtils.GetCenterOfObject(obj) : obj.Transform.Position;
        var fragment = new SceneObject("Fragment - " + obj.Name, at: center).Place();
        (cloneObjects ? CopyOf(obj) : obj).Transform.SetParent(fragment.Transform);
        foreach (var sprite in removeMaskOnDes)
            sprite.Mask = MaskUse.None;

        var body = new Body { Gravity = expGrav };
        fragment.Add(body);
        var force = expForce.GetRandomWithin() * Rand.Range(0.7f, 1);
        var aside = WKUtils.GetRandomPosOrNeg(0.5f, 1);
        body.Impulse(force * new Vector2(aside, expUpOnly ? Rand.Range(0.5f, 1) : WKUtils.GetRandomPosOrNeg(0.5f, 1)));
        body.SpinImpulse(float.RadiansToDegrees(WKUtils.GetRandomPosOrNeg(expTorque[0], expTorque[1])));
        fragment.Transform.ScaleTo(LastSize, ShrinkTime).With(Ease.InQuad).Then(() => fragment.Destroy());
    }

    SceneObject CopyOf(SceneObject piece)
    {
        var copy = piece.Copy();
        if (stripRigs)
            foreach (var body in copy.AllInChildren<Body>(inactive: true))
                body.Host.Remove(body);
        if (disableOldObjs)
            piece.SetActive(false);
        return copy;
    }
}
