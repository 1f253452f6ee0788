/*
 * Runs one timed strike for each call of Fire: the mark stands at the place for 1.6 s, the shot
 * jumps there, its collider swells and stays on for 0.5 s, and the object goes back to the pool
 * 1.5 s later.
 */
namespace Torvane;

/// <summary>A shot that marks its target first, and strikes it out of the sky.</summary>
public class BulletFlashGun : Component
{
    const float Warning = 1.6f, Blast = 0.5f, Fading = 1.5f;
    const float BlastSize = 0.65f, BlastGrowth = 0.2f;

    public Particles psTrail, psExplosion;
    public CircleCollider col;
    public SceneObject target;

    public void Fire(Vector2 at) => Run(DelayMove(at));

    IEnumerator<Wait> DelayMove(Vector2 at)
    {
        col.On = false;
        target.Transform.Position = at;
        target.SetActive(true);
        yield return Warning;
        target.SetActive(false);
        psTrail.Play();
        // The trail starts at the old place and gets one frame there before the jump.
        yield return Wait.Frame;
        Transform.Position = at;
        Explode();
        yield return Blast;
        col.On = false;
        yield return Fading;
        PoolUtils.Despawn(Transform, false);
    }

    void Explode()
    {
        var area = col.Transform;
        Tweens.Stop(area);
        area.LocalScale = new(0.01f);
        col.On = true;
        area.ScaleTo(BlastSize, BlastGrowth);
        psExplosion.Play();
    }
}
