namespace Torvane;

/// <summary>The stars won at a level of the map, side by side under it.</summary>
public class StarOfLevel : Component
{
    const float Size = 38, Drop = 1.55f;

    /// <summary>By the number of stars, how far each stands from the middle.</summary>
    static readonly float[][] places = [[], [0], [20, -20], [0, -40, 40]];

    public SceneObject star1, star2, star3;

    public void Show(int star)
    {
        var places = star >= 0 && star < StarOfLevel.places.Length ? StarOfLevel.places[star] : [];
        SceneObject[] stars = [star1, star2, star3];
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].SetActive(i < places.Length);
            if (i < places.Length)
                stars[i].Transform.LocalPosition = new(places[i], 0);
        }
    }

    /// <summary>The star that was won last comes with a blow.</summary>
    public void DropLast(float delay)
    {
        const float Fall = 0.28f, Far = 3.5f;
        if (Array.FindLast([star1, star2, star3], static star => star.ActiveSelf) is not { } star)
            return;
        star.Transform.LocalScale = default;
        Tweens.Drive(star, Far, 1, Fall, Shrink).With(Ease.InQuad).Delay(delay).Then(static () => SoundManager.instance.PlaySoundUI("Star 1"));

        // Round its middle, which lies below its place.
        void Shrink(float scale)
        {
            star.Transform.LocalScale = new(scale);
            star.Transform.LocalPosition = star.Transform.LocalPosition with { Y = (scale - 1) * Size * (Drop - 0.5f) };
        }
    }

    [Template("Levels/Stars")]
    static SceneObject Build()
    {
        var stars = new StarOfLevel();
        return new SceneObject("Stars") { stars, Star(out stars.star1), Star(out stars.star2), Star(out stars.star3) };

        // They hang below their places, on the rim of the level.
        static Icon Star(out SceneObject star)
        {
            var icon = new Icon("star", Size).Hidden().Out(out star);
            icon.Rect.Pivot = new(0.5f, Drop);
            return icon;
        }
    }
}
