namespace Torvane.Engine;

/// <summary>
/// An area that meets others on the layers that <see cref="Layers"/> names. Every component on both objects is told,
/// each with the other's collider. Switch it singly with <see cref="Component.On"/>.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>The centre, seen from the object.</summary>
    public Vector2 Offset;

    /// <summary>What it touches at the moment, as the last physics step left it.</summary>
    internal readonly List<Contact> contacts = [];
    internal ColliderGroup group;
    internal int place;

    /// <summary>Shown since the last physics step, so that nothing found before concerns it.</summary>
    internal bool fresh;
    internal SweptShape swept;

    public Bounds Bounds
    {
        get
        {
            var shape = Shape;
            return new(shape.Center - shape.Extent, shape.Center + shape.Extent);
        }
    }

    /// <summary>Where it stands at this moment.</summary>
    internal abstract Shape Shape { get; }

    public bool Contains(Vector2 point, float around = 0) => Shape.Overlap(Shape, new Shape(point, around));

    protected internal sealed override void OnEnabled() => Physics.Show(this);

    protected internal sealed override void OnDisabled() => Physics.Hide(this);

    internal bool Touches(Collider other)
    {
        var (mine, sought) = contacts.Count <= other.contacts.Count ? (contacts, other) : (other.contacts, this);
        foreach (var contact in mine)
            if (ReferenceEquals(contact.Older, sought) || ReferenceEquals(contact.Younger, sought))
                return true;
        return false;
    }
}
