/*
 * Keeps skill objects in queues, one set for each RAVU_SKILL_OBJ, so that battle code reuses them.
 * Pop takes the next free object, places it and activates it; Push deactivates it and puts it
 * back. Transforms, bodies and scripts wait in separate queues, so an object has to return through
 * the Push that matches the way it was taken. An empty queue is logged and gives null, which
 * callers have to expect.
 */
namespace Torvane;

/// <summary>Hands out the ready-made objects of skills, placed and shown, and hides them when they come back.</summary>
public sealed class PopNPush : Component
{
    static PopNPush _inst;

    public List<RaduvizoZObject> objList = []; // in the order of RAVU_SKILL_OBJ

    public static PopNPush Inst => _inst;

    public Transform Pop(RAVU_SKILL_OBJ kind, Vector2 position, float rotation) =>
        Show(Next(objList[(int)kind].objectQueue, kind), position, rotation);

    /// <summary>
    /// Transform and body come from two queues that are paired only by their order. Returning such
    /// an object without its body would leave the queues out of step, and later transforms would
    /// get the wrong body.
    /// </summary>
    public (Transform, Body) PopNShoot(RAVU_SKILL_OBJ kind, Vector2 position, float rotation) =>
        (Pop(kind, position, rotation), Next(objList[(int)kind].rigidQueue, kind));

    public T Pop<T>(RAVU_SKILL_OBJ kind, Vector2 position, float rotation) where T : Component
    {
        var script = Next(objList[(int)kind].scriptsQueue, kind);
        Show(script?.Transform, position, rotation);
        // The object has been shown by now, even if the cast gives null because T is not the
        // script's type.
        return script as T;
    }

    /// <summary>An object that is hidden already was given back before, and is left alone.</summary>
    public void Push(RAVU_SKILL_OBJ kind, Transform transform)
    {
        // Queued only if it was still shown; a second entry for the same object would hand it to
        // two users at once.
        if (Hide(transform))
            objList[(int)kind].objectQueue.Enqueue(transform);
    }

    public void Push(RAVU_SKILL_OBJ kind, Transform transform, Body body)
    {
        if (!Hide(transform))
            return;
        objList[(int)kind].objectQueue.Enqueue(transform);
        objList[(int)kind].rigidQueue.Enqueue(body);
    }

    public void Push<T>(RAVU_SKILL_OBJ kind, T script) where T : Component
    {
        if (Hide(script.Transform))
            objList[(int)kind].scriptsQueue.Enqueue(script);
    }

    public void ResetQueue(RAVU_SKILL_OBJ kind) => objList[(int)kind].Refill();

    protected override void OnWake()
    {
        // The first instance stays, and a later one removes itself before it fills any queue.
        if (_inst != null)
        {
            Host.Destroy();
            return;
        }
        _inst = this;
        foreach (var kind in objList)
            kind.Refill();
    }

    static T Next<T>(Queue<T> free, RAVU_SKILL_OBJ kind)
    {
        if (free.TryDequeue(out var next))
            return next;
        Log.Error($"All objects of {kind} are in use.");
        return default;
    }

    static Transform Show(Transform transform, Vector2 position, float rotation)
    {
        if (transform == null)
            return null;
        transform.Position = position;
        transform.Rotation = rotation;
        transform.Host.SetActive(true);
        return transform;
    }

    static bool Hide(Transform transform)
    {
        // Read before switching off, since afterwards it would be false for each object.
        var shown = transform.Host.ActiveSelf;
        transform.Host.SetActive(false);
        return shown;
    }
}
