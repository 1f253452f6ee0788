namespace Torvane;

/// <summary>Tells somebody when one certain object touches it.</summary>
public class WKOnTriggerEnter2D : Component
{
    public Action onTriggerEnter2D;
    public SceneObject matchObject;
    public bool matchPlayer;                      // without another one it is the ship

    protected override void OnContactEnter(Collider other)
    {
        if (matchPlayer && matchObject == null && Player.Instance != null)
            matchObject = Player.Instance.Host;
        if (matchObject != null && other.Host == matchObject)
            onTriggerEnter2D?.Invoke();
    }
}
