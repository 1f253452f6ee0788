namespace Torvane;

/// <summary>All objects of one kind, and queues of those that are free: by transform, by body and by script.</summary>
public sealed class RaduvizoZObject
{
    public string name;
    public List<Transform> objectTf = [];
    public List<Body> rigidbody2d = []; // beside the transforms, for kinds that are shot
    public List<Component> scripts = [];

    public readonly Queue<Transform> objectQueue = new();
    public readonly Queue<Body> rigidQueue = new();
    public readonly Queue<Component> scriptsQueue = new();

    /// <summary>All are free again, wherever they are.</summary>
    public void Refill()
    {
        Refill(objectQueue, objectTf);
        Refill(rigidQueue, rigidbody2d);
        Refill(scriptsQueue, scripts);
    }

    static void Refill<T>(Queue<T> queue, List<T> all)
    {
        queue.Clear();
        foreach (var item in all)
            queue.Enqueue(item);
    }
}
