/*
 * Plays the effects of a battle at a given place; an explosion is made from its content when its
 * id is first asked for, then kept and set off again at each new place.
 */
namespace Torvane;

/// <summary>The effects that a battle plays at a place.</summary>
public partial class GameManager
{
    [StandIn]
    public void PlayHeadshotEffect(Vector2 position) { }

    [StandIn]
    public void PlayPierceEffect(Vector2 position) { }

    [StandIn]
    public void PlayEvadeEffect(Vector2 position) { }

    [StandIn]
    public void PlayCritEffect(Vector2 position) { }

    [StandIn]
    public void PlayRuptureEffect(Vector2 position) { }

    [StandIn]
    public void Bull6InjExplode(Vector2 position, float damage, float scale) { }

    [StandIn]
    public void PlayEIPopUpEffect(Vector2 position, ExpertItemId id, float scale = 1, Picture iconTex = null) { }

    [StandIn]
    public void PlayPowerSaverEffect() { }

    [StandIn]
    public Transform PlayOneShotExplosion(string id, Vector2 position, bool usePool = true, float scale = 1)
    {
        // Content that does not exist is remembered as null, so its path is looked up once and
        // later calls end early.
        if (!oneShotExplosions.TryGetValue(id, out var explosion))
        {
            var path = "OneShotExplosions/" + id;
            oneShotExplosions.Add(id, explosion = Content.Exists(path) ? Content.Load(path).Make<WKOneShotExplosion>() : null);
        }
        if (explosion == null)
            return null;
        // There is one object for each id, so a second call moves the explosion that an earlier
        // caller may still hold.
        explosion.ExplodeAt(position);
        return explosion.Transform;
    }

    readonly Dictionary<string, WKOneShotExplosion> oneShotExplosions = [];
}
