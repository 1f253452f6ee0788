/*
 * Lets stars flare up one at a time at fixed places. Build makes one inactive sprite for each
 * place, in the same order, and OnBegin starts a chain in which Twinkle lights a star and
 * WaitForNext sets the time of the following one.
 */
namespace Torvane;

/// <summary>Now and then one of some far stars flares up behind the home screen, never the same twice in a row.</summary>
public sealed class StarFxHome : Component
{
    const float Soonest = 0.1f, Latest = 4.5f, Flare = 1.4f, Size = 0.9f;

    static readonly Vector2[] places = [new(-2.9f, 4.1f), new(-1.1f, 5.2f), new(-3, 0.6f), new(-1.6f, 2.9f), new(2.6f, -1.2f), new(3.1f, -0.2f)];

    SpriteRenderer[] fxStar;
    int currentStarActive = -1;

    public static SceneObject Build()
    {
        var sky = new StarFxHome
        {
            fxStar = [.. places.Select(static _ => new SpriteRenderer("engine/flare") { Size = new(Size), Order = -11, Look = new() { Additive = 1 } })],
        };
        var all = new SceneObject("Stars") { sky };
        for (var i = 0; i < places.Length; i++)
            all.Add(new SceneObject("Star", at: places[i], active: false) { sky.fxStar[i] });
        return all;
    }

    protected override void OnBegin() => WaitForNext();

    void WaitForNext() => After(Rand.Looks.Range(Soonest, Latest), Twinkle);

    void Twinkle()
    {
        var next = Rand.Looks.Range(0, fxStar.Length - 1);
        // Numbers from the last star on move up by one, which skips it: after star 2 a draw of 2
        // lights star 3, while 1 stays 1.
        currentStarActive = next >= currentStarActive && currentStarActive >= 0 ? next + 1 : next;
        var star = fxStar[currentStarActive];
        star.Host.SetActive(true);
        // A wait can be shorter than a flare, so this star may still be moving from its last turn.
        Tweens.Stop(star.Transform);
        star.Transform.LocalScale = default;
        star.Transform.LocalRotation = 0;
        star.Transform.TurnTo(90, Flare);
        star.Transform.ScaleTo(1, Flare / 2).BackAndForth(2).Then(() => star.Host.SetActive(false));
        WaitForNext();
    }
}
