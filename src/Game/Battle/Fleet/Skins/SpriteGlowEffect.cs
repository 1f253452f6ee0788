namespace Torvane;

/// <summary>Lets the sprite beside it shine round its outline.</summary>
public class SpriteGlowEffect : Component
{
    const int StepOfWidth = 6;      // interface units for one step of the outline

    SpriteRenderer sprite;

    public float BrightnessMult { get; set => Set(ref field, value); } = 1;
    public Color GlowColor { get; set => Set(ref field, value); } = Color.White;
    public float GlowBrightness { get; set => Set(ref field, value); } = 2;
    public int OutlineWidth { get; set => Set(ref field, value); } = 1;

    /// <summary>Fainter parts of the picture do not shine. The outline follows the picture's shape, so it is not asked.</summary>
    public float AlphaThreshold { get; set => Set(ref field, value); } = 0.01f;

    /// <summary>Otherwise the light lies over the sprite too.</summary>
    public bool DrawOutside { get; set => Set(ref field, value); }

    protected override void OnEnabled() => Refresh();

    protected override void OnDisabled()
    {
        if (sprite?.Look != null)
            sprite.OwnLook.Glow = 0;
    }

    void Set<T>(ref T field, T value)
    {
        field = value;
        if (Running)
            Refresh();
    }

    void Refresh()
    {
        if ((sprite ??= Get<SpriteRenderer>()) == null)
            return;
        var look = sprite.OwnLook;
        // A layer that is itself hardly visible still shines fully.
        look.Glow = sprite.Alpha > 0 ? BrightnessMult * GlowBrightness / sprite.Alpha : 0;
        look.GlowColor = GlowColor;
        look.GlowWidth = OutlineWidth * StepOfWidth;
        look.GlowOver = !DrawOutside;
    }
}
