namespace Torvane.Engine;

/// <summary>What the player's finger or mouse does, as the thing under it is told.</summary>
public readonly record struct Touch(SceneObject Target, Vector2 At, Vector2 Start, Vector2 Moved)
{
    /// <summary>The point in the space of an object: local units, seen from its pivot.</summary>
    public Vector2 On(Transform transform) => transform.ToLocal(Pointer.PointFor(transform, At));
}

// Each call goes to the nearest object, from the thing that was touched upwards, that has a component for it.

public interface IHover
{
    void OnPointerEnter();
    void OnPointerExit();
}

public interface IPress
{
    void OnPointerDown(Touch touch);

    /// <summary>The finger left the screen, or went on to drag something else.</summary>
    void OnPointerUp(Touch touch);
}

public interface IClick
{
    /// <summary>Pressed and let go on the same thing.</summary>
    void OnPointerClick(Touch touch);
}

public interface IDrag
{
    /// <summary>Does it follow a finger that sets out in this direction? If not, the next one above is asked.</summary>
    bool Follows(Vector2 direction) => true;

    void OnDragBegin(Touch touch) { }

    void OnDrag(Touch touch);

    void OnDragEnd(Touch touch) { }
}

public interface IWheel
{
    /// <summary>False lets the next one above have it.</summary>
    bool OnWheel(float notches);
}
