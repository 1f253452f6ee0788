/*
 * Lays a 720 by 1280 backdrop in order: flat colour, two glows, two star fields, then the
 * twinkles. The twinkles run on tweens started in the constructor. OnFrame moves the star fields
 * on unscaled time, so they drift on while the game's clock is slowed or stopped.
 */
namespace Torvane;

/// <summary>Deep space behind a screen: colour, two clouds, and stars that drift in two layers.</summary>
public sealed class PageBackground : Image
{
    const float Far = 6, Near = 15;

    static readonly (float X, float Y, float Size)[] twinkles = [(-265, 520, 26), (190, 385, 18), (300, 90, 30), (-310, -60, 16), (-120, -420, 24), (240, -540, 20)];

    public Image far, near;

    PageBackground() { }

    public PageBackground(Color? cloud = null, Color? other = null) : base(Picture.White, 720, 1280, Color.Hex("#151F52"))
    {
        Foot = Color.Hex("#050818");
        TakesPresses = true;
        Add(new Image("ui/glow", 1100, 900, (cloud ?? Color.Hex("#7A2E9E")).Fade(0.34f)).At(-260, 320));
        Add(new Image("ui/glow", 1200, 1000, (other ?? Color.Hex("#1287A8")).Fade(0.3f)).At(320, -300));
        Add(Stars("ui/stars-far").Out(out far));
        Add(Stars("ui/stars-near").Out(out near));
        foreach (var (x, y, size) in twinkles)
        {
            var star = new Image("ui/twinkle", size, size, Color.White.Fade(0.9f)).At(x, y);
            // Time grows with size, from 2 seconds at 16 to 2.7 at 30, so the stars fall out of
            // step.
            star.FadeTo(0.15f, 1.2f + size * 0.05f).With(Ease.InOutSine).BackAndForth().Unscaled();
            Add(star);
        }
    }

    protected override void OnFrame()
    {
        Drift(far, Far);
        Drift(near, Near);
    }

    static Image Stars(string picture) => new(picture, 1024, 2048) { Kind = ImageKind.Tiled };

    static void Drift(Image stars, float speed)
    {
        var y = stars.Transform.LocalPosition.Y - speed * Time.UnscaledDelta;
        // Keeps y between -256 and 256: -256.1 becomes 255.9. The jump is unseen only if the
        // picture repeats every 512 units.
        stars.Transform.LocalPosition = new(0, y < -256 ? y + 512 : y);
    }
}
