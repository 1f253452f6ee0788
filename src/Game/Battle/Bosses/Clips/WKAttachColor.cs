namespace Torvane;

/// <summary>Gives its sprite the colour of another one.</summary>
public class WKAttachColor : Component
{
    public SpriteRenderer target, mine;

    protected override void OnWake()
    {
        if (mine == null)
            mine = Get<SpriteRenderer>();
    }

    protected override void OnFrame()
    {
        if (target != null && mine != null)
            mine.Color = target.Color;
    }
}
