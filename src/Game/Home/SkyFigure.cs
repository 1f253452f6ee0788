/*
 * Lets the player draw a line over the sky that gathers stars and then fades. The pen collects the
 * points, OnFrame puts a star on each, and letting go starts a tween that dims everything through
 * Shine and ends in Clear.
 */
namespace Torvane;

/// <summary>Who draws a line over the free sky of the home screen finds stars along it, until they fade.</summary>
sealed class SkyFigure : Component
{
    const float Stay = 1.6f, Thin = 0.035f, Star = 0.5f;

    readonly DrawMesh pen = new() { lineThickness = Thin, smoothness = 0.1f, samplePeriodicDistance = 0.8f };
    readonly List<SpriteRenderer> stars = [];
    Tween fading;

    protected override void OnWake() => Host.Add(pen);

    protected override void OnFrame()
    {
        if (Input.PointerDown)
        {
            fading.Stop();
            Clear();
        }
        // Star and point share an index, so this catches up when several points are new: with 3
        // stars and 5 points it adds stars at points 3 and 4.
        while (stars.Count < pen.pointsData.Count)
        {
            stars.Add(new("engine/flare") { Size = new(Star), Order = -9, Look = BossKit.Light });
            var star = new SceneObject("Star", at: pen.pointsData[stars.Count - 1]) { stars[^1] };
            Host.Add(star);
            star.Transform.PunchScale(0.6f, 0.4f);
        }
        if (Input.PointerUp && pen.line.Count > 0)
            fading = Tweens.Drive(this, 1, 0, Stay, Shine).Then(Clear);
    }

    void Shine(float light)
    {
        pen.line.Color = Ink.Cyan.Fade(light * 0.5f);
        foreach (var star in stars)
            star.Alpha = light;
    }

    void Clear()
    {
        foreach (var star in stars)
            star.Host.Destroy();
        stars.Clear();
        pen.ResetData();
        // The fade left the line at 0; without this the next one would be drawn unseen.
        Shine(1);
    }
}
