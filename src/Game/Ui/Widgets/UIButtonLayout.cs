namespace Torvane;

/// <summary>Grows a little while the pointer is on it.</summary>
public class UIButtonLayout : Component, IHover
{
    const float Quick = 0.1f;

    public float saleRate = 1.08f;

    /// <summary>Its size without the pointer, until it is back there.</summary>
    Vector2? usual;

    Tween motion;

    public void OnPointerEnter()
    {
        usual ??= Transform.LocalScale;
        Glide(usual.Value * saleRate);
    }

    public void OnPointerExit()
    {
        if (usual is { } scale)
            Glide(scale).Then(() => usual = null);
    }

    protected override void OnDisabled()
    {
        motion.Stop();
        Transform.LocalScale = usual ?? Transform.LocalScale;
        usual = null;
    }

    Tween Glide(Vector2 scale)
    {
        motion.Stop();
        return motion = Transform.ScaleTo(scale, Quick).Unscaled();
    }
}
