namespace Torvane;

/// <summary>Lets a sprite's picture run through it, once in so many seconds.</summary>
public class ScrollSprite : Component
{
    public float duration = 10;
    public bool scrollY;

    protected override void OnBegin()
    {
        var look = Get<SpriteRenderer>().OwnLook;
        Tweens.Drive(this, 0, 1, duration, part => look.TextureOffset = scrollY ? new(0, part) : new(part, 0)).With(Ease.Linear).Loop();
    }
}
