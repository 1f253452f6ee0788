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
