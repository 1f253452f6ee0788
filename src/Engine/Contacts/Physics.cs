namespace Torvane.Engine;

/// <summary>Bodies, contacts and casts. Nothing is ever pushed apart.</summary>
public static partial class Physics
{
    /// <summary>Units per second, each second, that pull a body of gravity 1 down.</summary>
    public const float Gravity = 9.81f;

    static readonly ColliderGroup[] groups = [.. Enumerable.Range(0, Layers.Count).Select(_ => new ColliderGroup())];
    static readonly List<Collider> newcomers = [];
    static readonly Bag<Component> bodies = ComponentType.Of(typeof(Body)).Live;

    /// <summary>Every frame, else the fifty steps of a second would stutter in its sixty pictures.</summary>
    internal static void MoveBodies()
    {
        Settle();
        if (Time.Delta == 0)
            return;
        var end = bodies.BeginWalk();
        for (var i = 0; i < end; i++)
            if (bodies[i] is Body { Running: true } body)
                body.Move(Time.Delta);
        bodies.EndWalk();
    }

    internal static void Show(Collider collider)
    {
        groups[collider.Host.Layer].Add(collider);
        collider.fresh = true;
        newcomers.Add(collider);
    }

    internal static void Hide(Collider collider)
    {
        collider.group.Remove(collider);
        for (var i = 0; i < collider.contacts.Count;)
        {
            var contact = collider.contacts[i];
            if (contact.Telling)
                i++;
            End(contact);
        }
    }

    internal static void ChangeLayer(SceneObject changed)
    {
        foreach (var component in changed.components)
            if (component is Collider { group: not null } collider)
            {
                collider.group.Remove(collider);
                groups[changed.Layer].Add(collider);
            }
    }

    /// <summary>The ways of new colliders start where those who showed them have left them.</summary>
    static void Settle()
    {
        foreach (var collider in newcomers)
            if (collider.group is not null)
            {
                collider.swept.Begin(collider.Shape);
                collider.fresh = false;
            }
        newcomers.Clear();
    }
}
