/*
 * Keeps one list per template of the bullets made from it, those in use and those hidden alike.
 * GetGameObject wakes a hidden one or makes another; ReleaseGameObject only hides it, and being
 * inactive is what marks it as free.
 */
namespace Torvane;

/// <summary>The pattern bullets of a scene, by template. One that is hidden waits for its next use, whoever hid it.</summary>
public sealed class QorObjectPool : QorSingletonMonoBehavior<QorObjectPool>
{
    readonly Dictionary<Template, List<SceneObject>> _PooledGoDic = [];

    public SceneObject GetGameObject(Template prefab, Vector2 position, float rotation, bool forceInstantiate = false)
    {
        if (prefab == null)
            return null;
        if (!_PooledGoDic.TryGetValue(prefab, out var made))
            _PooledGoDic.Add(prefab, made = []);
        // Filling the pool ahead needs forceInstantiate: MakeBullet hides each bullet at once, so
        // the next call would otherwise get the same one back.
        var bullet = forceInstantiate ? null : FindIdle(made);
        if (bullet != null)
        {
            bullet.Transform.Position = position;
            bullet.Transform.Rotation = rotation;
            bullet.SetActive(true);
            return bullet;
        }
        bullet = prefab.Make(position, rotation, Transform);
        made.Add(bullet);
        return bullet;
    }

    public void ReleaseGameObject(SceneObject go, bool destroy = false)
    {
        if (destroy)
            go.Destroy();
        else
            go.SetActive(false);
    }

    static SceneObject FindIdle(List<SceneObject> made)
    {
        // Counting down lets RemoveAt drop destroyed ones without skipping any.
        for (var i = made.Count - 1; i >= 0; i--)
            if (made[i].IsDestroyed)
                made.RemoveAt(i);
            else if (!made[i].ActiveSelf)
                return made[i];
        return null;
    }
}
