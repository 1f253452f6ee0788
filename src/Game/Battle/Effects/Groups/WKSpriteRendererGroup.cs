/*
 * Holds one alpha for a list of sprites. The pulse runs two looping tweens of equal length, one
 * for the scale and one for the alpha, so that both begin again together. Each frame also compares
 * the field with the first sprite, which catches a clip that writes it without the property.
 */
namespace Torvane;

/// <summary>Sprites that fade as one, and may pulse: growing while they fade, again and again.</summary>
public class WKSpriteRendererGroup : Component
{
    public List<SpriteRenderer> srs = [];
    public bool pulseOnStart = true;
    public float alpha = 1;
    public Vector2 pulseScale = new(1, 1.3f);     // from, to
    public float pulseFromAlpha = 0.5f, pulseDur = 1;

    Tween twnAlpha, twnScale;

    public float Alpha
    {
        get => alpha;
        set
        {
            alpha = value;
            foreach (var sprite in srs)
                if (sprite != null)
                    sprite.Alpha = value;
        }
    }

    public void UpdateProperties()
    {
        if (srs.Count > 0 && srs[0] != null && srs[0].Alpha != alpha)
            Alpha = alpha;
    }

    /// <summary>
    /// Each old tween stops before its start value is set, or it could overwrite that. By default
    /// the scale goes from 1 to 1.3 while alpha falls from 0.5 to 0.
    /// </summary>
    public void PlayPulse()
    {
        twnScale.Stop();
        Transform.LocalScale = new(pulseScale.X);
        twnScale = Transform.ScaleTo(pulseScale.Y, pulseDur).Loop();
        twnAlpha.Stop();
        Alpha = pulseFromAlpha;
        twnAlpha = Tweens.Drive(this, pulseFromAlpha, 0, pulseDur, value => Alpha = value).Loop();
    }

    protected override void OnBegin()
    {
        if (pulseOnStart)
            PlayPulse();
    }

    protected override void OnFrame() => UpdateProperties();
}
