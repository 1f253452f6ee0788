namespace Torvane.Torm.Utilitys;

/// <summary>A row of ready items: the one that has rested longest comes first.</summary>
public class SimplePool<T>
{
    readonly Queue<T> queue;

    public SimplePool(IEnumerable<T> items = null) => queue = new(items ?? []);

    public void Push(T item, bool checkDuplicate)
    {
        if (!checkDuplicate || !queue.Contains(item))
            queue.Enqueue(item);
    }

    /// <summary>Nothing, and a logged error, when all are in use.</summary>
    public T Pop()
    {
        if (queue.TryDequeue(out var item))
            return item;
        Log.Error("Out of item");
        return default;
    }
}
