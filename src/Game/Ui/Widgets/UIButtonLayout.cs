namespace Torvane;

/// <summary>Grows a little while the pointer is on it.</summary>
public class UIButtonLayout : Component, IHover
{
    const float Quick = 0.1f;

    public float saleRate = 1.08f;

    Vector2? usual;

    public void OnPointerEnter()
    {
        usual ??= Transform.LocalScale;
        Transform.ScaleTo(usual.Value * saleRate, Quick).Unscaled();
    }

    public void OnPointerExit()
    {
        if (usual is { } scale)
            Transform.ScaleTo(scale, Quick).Unscaled();
        usual = null;
    }

    protected override void OnDisabled()
    {
        if (usual is { } scale)
            Transform.LocalScale = scale;
        usual = null;
    }
}
