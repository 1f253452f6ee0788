/*
 * Brings nine helper stars into the last fight and lets them hit the target one by one. Rewinding
 * calls Rise once its final rewind is over, and target must be set by then. Rise builds the stars,
 * fills the shared list and starts Strike, which spends them in that same order. While one is on
 * its way Strike keeps it in flying, and OnFrame uses that to clear the shots around it.
 */
namespace Torvane;

/// <summary>
/// The nine stars that the player has freed come to his aid when the last one lies bare. They rise beside him, and strike one after the other,
/// through all shots on their way. The last blow is his.
/// </summary>
sealed class FreedStars : Component
{
    const int Stars = 9;
    const float Rising = 1.6f, First = 4, Between = 4, Flight = 0.75f;
    const float Blow = 0.024f, Least = 0.03f;       // of the star's health
    const float Edge = 3.2f, Highest = 1, Step = 1.45f, Below = -8, Reach = 0.9f;

    public WKBaseModule target;

    readonly List<SceneObject> stars = [];
    readonly List<EBull> shots = [];
    Transform flying;

    public void Rise()
    {
        SoundManager.instance.PlaySoundFx("Evolve");
        for (var i = 0; i < Stars; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            // Even numbers go right, odd ones left and half a step lower, and the last goes to the
            // middle beneath them all: star 2 ends at (3.2, -0.45), star 3 at (-3.2, -1.175), star
            // 8 at (0, -5.67).
            var place = i == Stars - 1 ? new Vector2(0, Highest - 4.6f * Step) : new(Edge * side, Highest - i / 2 * Step - (side > 0 ? 0 : Step / 2));
            var light = Color.Lerp(Region.LightOf(i), Color.White, 0.5f);
            var star = new SceneObject("FreedStar", at: new(place.X, Below))
            {
                new SpriteRenderer("engine/flare") { Size = new(0.9f), Color = light, Look = BossKit.Light, Order = -6 },
                new SceneObject("Halo") { new SpriteRenderer("engine/glow") { Size = new(1.7f), Color = light.Fade(0.4f), Look = BossKit.Light, Order = -7 } },
                new TrailRenderer("engine/trail", 0.5f) { Lifetime = 0.35f, Color = light.Fade(0.7f), Order = -7 },
            };
            star.Place();
            star.Transform.MoveTo(place, Rising).Delay(0.08f * i).With(Ease.OutQuad);
            star.Transform.SpinTo(360, 9).Loop(-1);
            stars.Add(star);
        }
        Run(Strike());
    }

    protected override void OnFrame()
    {
        if (flying == null)
            return;
        Scenes.FindAll(shots);
        foreach (var shot in shots)
            if (shot.Get<QorBullet>() != null && Vector2.Distance(shot.Transform.Position, flying.Position) < Reach)
                shot.HitFlore();
    }

    protected override void OnDisabled()
    {
        flying = null;
        // The list still holds the stars that have struck, because Strike destroys them without
        // taking them out.
        foreach (var star in stars)
            if (star != null)
                star.Destroy();
        stars.Clear();
    }

    IEnumerator<Wait> Strike()
    {
        yield return First;
        for (var i = 0; i < Stars && !target.isDead; i++)
        {
            var star = stars[i];
            flying = star.Transform;
            star.Transform.ScaleTo(1.9f, Flight);
            var from = flying.Position;
            // The goal is read anew at each step while the start stays fixed, so the star arrives
            // even if the boss has moved meanwhile.
            Tweens.Drive(this, 0, 1, Flight, share => star.Transform.Position = Vector2.Lerp(from, target.Transform.Position, share)).With(Ease.InQuad);
            yield return Flight;
            flying = null;
            star.Destroy();
            BulletController.SpawnImpact("Explosion", target.Transform.Position, 0, ImpactType.DeadExplosion, true, 1.5f);
            SoundManager.instance.PlaySoundFx($"Star {1 + i / 3}", 1, 0, 1 + i % 3 * 0.12f);
            // A blow takes 2.4% of full health but stops at 3%, and leaves health alone that is
            // already lower. Of 1000, 500 becomes 476, 40 becomes 30 and 20 stays 20, so a star
            // cannot kill.
            if (!target.isDead)
                target.health = Math.Max(target.hp - target.maxHp * Blow, Math.Min(target.hp, target.maxHp * Least));
            // The flight counts towards the pause, so the stars set out 4 seconds apart.
            yield return Between - Flight;
        }
    }
}
