namespace Torvane;

/// <summary>An effect from the pool that follows something, and goes back when that is hidden or its time is over.</summary>
public class WKEffectAttacher : Component
{
    public Transform target;
    public float detachDelay = -1;                // seconds that it follows; -1 is for ever
    public float fadeOutDur;
    public bool copyRot;
    public Particles[] pss = [];
    public SpriteRenderer sr;

    bool isFading;

    protected override void OnEnabled() => isFading = false;

    protected override void OnFrame()
    {
        if (isFading)
            return;
        if (target == null || !target.Host.Active)
        {
            Detach();
            return;
        }
        Transform.Position = target.Position;
        if (copyRot)
            Transform.Rotation = target.Rotation;
        if (detachDelay > 0)
            detachDelay -= Time.Delta;
        if (detachDelay is > -1 and <= 0)
            Detach();
    }

    public virtual void Detach()
    {
        if (isFading)
            return;
        target = null;
        detachDelay = -1;
        if (fadeOutDur <= 0 || pss.Length == 0)
        {
            PoolUtils.Despawn(Transform, false);
            return;
        }
        isFading = true;
        foreach (var ps in pss)
            ps.Stop();
        PoolUtils.Despawn(Transform, fadeOutDur);
    }

    /// <param name="play">Plays it anew, so that no old colour is left.</param>
    public void SetFxColor(Color color, bool play = false)
    {
        foreach (var ps in pss)
        {
            ps.SetStartColor(color, withChildren: false);
            if (!play)
                continue;
            ps.Clear();
            ps.Restart();
        }
        if (sr != null)
            sr.Color = color;
    }
}
