namespace Torvane;

/// <summary>Light at the edges of the screen while time runs slowly. It comes and goes by the player's own time.</summary>
public class SlowMotionVeil : Component
{
    const float Coming = 0.12f, Going = 0.35f;

    public SpriteRenderer edge;

    [Template("Effects/SlowMotionVeil")]
    static SceneObject Build()
    {
        var edge = new SpriteRenderer("effects/veil") { Size = new(7.4f, 13), Alpha = 0, Order = 90, Look = new() { Additive = 0.7f } };
        return new("SlowMotionVeil") { edge, new SlowMotionVeil { edge = edge } };
    }

    public void Show(bool isOn)
    {
        Tweens.Stop(edge);
        edge.FadeTo(isOn ? 1 : 0, isOn ? Coming : Going).Unscaled();
    }
}
