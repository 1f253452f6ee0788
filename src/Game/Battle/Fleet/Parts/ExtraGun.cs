namespace Torvane;

/// <summary>A part that answers each volley of its ship. On menus, where nothing is fired, it shows now and then what it does.</summary>
abstract class FiringPart : Component
{
    const float ShownEvery = 1.8f;

    public WKShipSkin skin;

    protected override void OnBegin()
    {
        skin.fired += Fire;
        if (skin.isUI)
            Every(ShownEvery, ShownEvery, Fire);
    }

    protected abstract void Fire();
}

/// <summary>A gun that only some skins have: with each volley it kicks back and lights up.</summary>
sealed class ExtraGun : FiringPart
{
    const float Settle = 9, Kick = 0.11f;

    public SpriteRenderer light;

    /// <summary>How bright it stays between the shots.</summary>
    public float rest;

    float heat;
    Vector2 at;

    protected override void OnWake() => at = Transform.LocalPosition;

    protected override void Fire() => heat = 1;

    protected override void OnFrame()
    {
        heat -= heat * Math.Min(1, Settle * Time.Delta);
        Transform.LocalPosition = at - WKUtils.PointOnArc(Kick * heat, -Transform.LocalRotation);
        light.Alpha = Math.Max(rest, heat);
    }
}
