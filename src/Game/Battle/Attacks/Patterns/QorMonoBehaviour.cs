namespace Torvane;

/// <summary>The base of the pattern kit's components. What stands beside them is looked up once.</summary>
public abstract class QorMonoBehaviour : Component
{
    Drawable _Renderer;
    Body _Rigidbody2D;

    public Transform transform => Transform;

    public Drawable renderer => _Renderer != null ? _Renderer : _Renderer = Get<Drawable>();

    public Body rigidbody2D => _Rigidbody2D != null ? _Rigidbody2D : _Rigidbody2D = Get<Body>();
}
