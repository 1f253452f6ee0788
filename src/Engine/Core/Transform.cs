using System.Numerics;

namespace Torvane.Engine;

/// <summary>Where an object stands, in the plane of the screen: x right, y up, positive angles turn left.</summary>
public class Transform
{
    static readonly List<Transform> none = [];

    Vector2 localPosition, localScale = Vector2.One;
    float localRotation;
    Transform parent;
    List<Transform> children;
    Matrix3x2 world;
    // A clean transform has clean ancestors, and a stale one only stale descendants.
    bool stale = true;

    public SceneObject Host { get; internal set; }

    public Vector2 LocalPosition
    {
        get => localPosition;
        set
        {
            localPosition = value;
            Moved();
        }
    }

    public float LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            Moved();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            Moved();
        }
    }

    public Vector2 Position
    {
        get => parent is null ? localPosition : World.Translation;
        set => LocalPosition = parent is null ? value : parent.ToLocal(value);
    }

    /// <summary>Degrees in the world; not brought into 0 to 360, so that turning on is smooth.</summary>
    public float Rotation
    {
        get => parent is null ? localRotation : parent.Rotation + (parent.Mirrored ? -localRotation : localRotation);
        set => LocalRotation = parent is null ? value : parent.Mirrored ? parent.Rotation - value : value - parent.Rotation;
    }

    /// <summary>The rotation in the world brought into 0 to 360.</summary>
    public float Angle
    {
        get
        {
            var angle = Rotation % 360;
            return angle < 0 ? angle + 360 : angle;
        }
    }

    /// <summary>The scale in the world, as far as turned parents allow one.</summary>
    public Vector2 Scale => parent is null ? localScale : parent.Scale * localScale;

    /// <summary>True where the scales up to the root turn left into right.</summary>
    public bool Mirrored
    {
        get
        {
            var mirrored = false;
            for (var t = this; t is not null; t = t.parent)
                mirrored ^= t.localScale.X * t.localScale.Y < 0;
            return mirrored;
        }
    }

    public Vector2 Up => Direction(new(0, 1));

    public Vector2 Right => Direction(new(1, 0));

    public ref readonly Matrix3x2 World
    {
        get
        {
            if (stale)
                Refresh();
            return ref world;
        }
    }

    public Transform Parent => parent;

    public int Count => children?.Count ?? 0;

    public Transform this[int index] => children[index];

    /// <summary>The place among its siblings: the first is drawn behind the others.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            if (!siblings.Remove(this))
                return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Scenes.TreeChanged();
        }
    }

    List<Transform> Siblings => parent is null ? Scenes.Roots : parent.children;

    public List<Transform>.Enumerator GetEnumerator() => (children ?? none).GetEnumerator();

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, World);

    public Vector2 ToLocal(Vector2 inWorld) =>
        Matrix3x2.Invert(World, out var inverse) ? Vector2.Transform(inWorld, inverse) : Vector2.Zero;

    /// <summary>Turns it further, in small steps for days on end: next to all the degrees of those such a step would be none.</summary>
    public void Spin(float degrees) => LocalRotation = (LocalRotation + degrees) % 360;

    /// <summary>The child, or child's child, at a path like "a/b"; hidden ones too.</summary>
    public Transform Find(string path)
    {
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan(part);
            Transform next = null;
            foreach (var child in at)
                if (name.SequenceEqual(child.Host.Name))
                {
                    next = child;
                    break;
                }
            if (next is null)
                return null;
            at = next;
        }
        return at;
    }

    /// <summary>Hangs this object below another (or on none). With <paramref name="keepWorld"/> it stays where it is on the screen.</summary>
    public void SetParent(Transform next, bool keepWorld = true)
    {
        if (ReferenceEquals(next, parent) && (next is not null || Host.IsRoot) || Host.IsDestroyed)
            return;
        for (var t = next; t is not null; t = t.parent)
            if (ReferenceEquals(t, this))
                throw new InvalidOperationException($"{Host.Path} cannot hang below itself.");

        var (position, rotation, scale) = (Position, Rotation, Scale);
        Host.LeaveParent();
        parent = next;
        if (next is not null)
            (next.children ??= []).Add(this);
        ParentChanged();
        Moved();
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            var outer = next?.Scale ?? Vector2.One;
            LocalScale = new(outer.X == 0 ? scale.X : scale.X / outer.X, outer.Y == 0 ? scale.Y : scale.Y / outer.Y);
        }
        Host.EnterParent();
        Scenes.TreeChanged();
    }

    internal void Detach()
    {
        if (parent is null)
            return;
        parent.children?.Remove(this);
        parent = null;
    }

    /// <summary>Called when the object hangs below another one, before it is put back to its place in the world.</summary>
    protected virtual void ParentChanged() { }

    /// <summary>For one picture; <see cref="Moved"/> puts it back.</summary>
    internal void Show(in Matrix3x2 place) => world = place;

    /// <summary>Called whenever the place in the world may have changed.</summary>
    protected internal void Moved()
    {
        if (stale)
            return;
        stale = true;
        if (children is null)
            return;
        foreach (var child in children)
            child.Moved();
    }

    Vector2 Direction(Vector2 local)
    {
        var direction = Vector2.TransformNormal(local, World);
        var length = direction.Length();
        return length > 0 ? direction / length : local;
    }

    void Refresh()
    {
        Matrix3x2 local;
        if (localRotation == 0)
            local = new(localScale.X, 0, 0, localScale.Y, localPosition.X, localPosition.Y);
        else
        {
            var (sin, cos) = MathF.SinCos(localRotation * (MathF.PI / 180));
            local = new(cos * localScale.X, sin * localScale.X, -sin * localScale.Y, cos * localScale.Y, localPosition.X, localPosition.Y);
        }
        world = parent is null ? local : local * parent.World;
        stale = false;
    }

    public static bool operator ==(Transform a, Transform b) => Life.Same(a, a is null || a.Host.IsDestroyed, b, b is null || b.Host.IsDestroyed);

    public static bool operator !=(Transform a, Transform b) => !(a == b);

    public override bool Equals(object other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
