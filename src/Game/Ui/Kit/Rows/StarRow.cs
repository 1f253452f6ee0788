/*
 * Shows a score as a row of icons, filled up to the count, which can be set again later and played
 * in as an animation.
 */
namespace Torvane;

/// <summary>Stars won out of those to be had.</summary>
public sealed class StarRow : Row
{
    public List<Icon> stars = [];

    int count;

    StarRow() { }

    public StarRow(int count, int of = 3, float size = 36) : base(size * 0.08f)
    {
        for (var i = 0; i < of; i++)
        {
            var star = new Icon(i < count ? "star" : "star-empty", size);
            stars.Add(star);
            Add(star);
        }
        this.count = count;
    }

    public int Count
    {
        get => count;
        set
        {
            for (var i = 0; i < stars.Count; i++)
                stars[i].Set(i < value ? "star" : "star-empty");
            count = value;
        }
    }

    /// <summary>Lets the stars fall into their places one after the other.</summary>
    public void Celebrate(float delay = 0)
    {
        // The count is kept as given, so 5 of 3 must stop at the third icon.
        for (var i = 0; i < Math.Min(count, stars.Count); i++)
        {
            var star = stars[i].Transform;
            star.LocalScale = Vector2.Zero;
            // Starts are 0.18 seconds apart: with a delay of 0.5 they come at 0.5, 0.68 and 0.86.
            star.ScaleTo(1, 0.45f).With(Ease.OutBackBy(3)).Delay(delay + i * 0.18f).Unscaled();
        }
    }
}
