/*
 * Builds the web's object: the puller, its collider and picture, and four strands that the link
 * component stretches to the ship.
 */
namespace Torvane;

/// <summary>A web that hangs in the field for a few seconds: <see cref="WKSpiderWeb"/>.</summary>
static class WebTemplates
{
    const int Beneath = -8, Strands = 4;
    const float Reach = 0.62f;

    [Template("Pools/SpiderWeb")]
    static SceneObject Web()
    {
        var web = new WKSpiderWeb { pullForce = 3 };
        var link = new WKSpiderWebLink { lrs = new LineRenderer[Strands] };
        // Inactive at first; the web's Hold switches it on and off.
        web.objLink = new("Strands", active: false) { link };
        // The strands start at 45, 135, 225 and 315 degrees, on the collider's rim.
        for (var i = 0; i < Strands; i++)
            web.objLink.Add(new SceneObject("Strand", at: WKUtils.PointOnArc(Reach, i * 360f / Strands + 45))
            {
                (link.lrs[i] = new() { Width = 0.035f, Color = Color.Hex("#FFC8F0").Fade(0.9f), Order = Beneath + 1 }),
            });
        // Its release time is 4.6 + 0.3 = 4.9 s, which leaves room for the shrinking.
        return new("SpiderWeb", Layers.EnemyBullet)
        {
            web,
            new CircleCollider(Reach),
            new SpriteRenderer("effects/web") { Order = Beneath },
            web.objLink,
            new EffectRelease { time = web.lifeTime + web.timeScaleEnd },
        };
    }
}
