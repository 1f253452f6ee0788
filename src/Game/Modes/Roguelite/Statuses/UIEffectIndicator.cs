/*
 * Shows a short sign above a target, then gives itself back to the pool. Enabling counts it in
 * alive and starts the Release timer, Play supplies icon, colour and target, and disabling takes
 * it off the count. HasRoom only reads that count, so the limit holds just for callers that ask
 * before they spawn.
 */
namespace Torvane;

/// <summary>A sign over an enemy for what has just taken hold of it.</summary>
public sealed class UIEffectIndicator : Component
{
    const int Most = 10;
    const float Shown = 0.56f, Above = 0.55f;

    static int alive;

    public SpriteRenderer iconRender, backgroundRenderer;
    public Picture[] effectIcons = [];
    public Color[] backgroundColors = [];

    Transform targetTranform;

    /// <summary>More of them at once nobody could read.</summary>
    public static bool HasRoom => alive < Most;

    public void Play(int effect, Transform target)
    {
        targetTranform = target;
        iconRender.Picture = effectIcons[effect];
        // Starts invisible; the clip's fade brings the background up.
        backgroundRenderer.Color = backgroundColors[effect].Fade(0);
    }

    public void OnRelease()
    {
        targetTranform = null;
        PoolUtils.Despawn(Transform, false);
    }

    protected override void OnEnabled()
    {
        alive++;
        Run(Release());
    }

    protected override void OnDisabled() => alive--;

    protected override void OnPhysicsStep()
    {
        // Once the target is gone or inactive, the sign stays where it last was until its time
        // runs out.
        if (targetTranform != null && targetTranform.Host.Active)
            Transform.Position = targetTranform.Position + new Vector2(0, Above);
    }

    IEnumerator<Wait> Release()
    {
        yield return Shown;
        OnRelease();
    }
}
