namespace Torvane;

/// <summary>The dark that owls bring: one sees shots, eyes and what is near the ship, and the rest only by the flash of a gun.</summary>
public sealed class Night : Component
{
    public const int Order = 25;

    /// <summary>From so many on it is darker still.</summary>
    public const int Deep = 8;

    const float Dim = 0.35f, Falling = 1.2f, Flare = 0.6f;

    static Night instance;

    readonly SpriteRenderer veil = new("effects/night") { Size = new(18, 30), Alpha = 0, Order = Order };

    int owls;

    float Dark => owls >= Deep ? 0.94f : 0.84f;

    /// <summary>One more, or one fewer, who wants it.</summary>
    public static void Call(int more)
    {
        if (instance == null)
        {
            if (more < 0)
                return;
            instance = new();
            _ = new SceneObject("Night") { instance.veil, instance }.Place();
        }
        instance.owls += more;
        instance.veil.FadeTo(instance.owls > 0 ? instance.Dark : 0, Falling);
    }

    public static void Flash()
    {
        if (instance is not { owls: > 0 } night)
            return;
        Tweens.Stop(night.veil);
        night.veil.Alpha = Dim;
        night.veil.FadeTo(night.Dark, Flare).With(Ease.InQuad);
    }

    protected override void OnLateFrame()
    {
        if (PlayerController.Instance is { } ship)
            Transform.Position = ship.Transform.Position;
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }
}

/// <summary>Grey, but for the moment in which it screams.</summary>
public sealed class Owl : Component
{
    const float Scream = 0.5f;

    public WKColorChangeGroup colours;

    public void Blink()
    {
        colours.Sat = 1;
        After(Scream, () => colours.Sat = 0);
    }

    protected override void OnEnabled()
    {
        colours.Sat = 0;
        Night.Call(1);
    }

    protected override void OnDisabled() => Night.Call(-1);
}
