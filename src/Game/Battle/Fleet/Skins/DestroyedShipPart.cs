namespace Torvane;

/// <summary>Stands on a piece of a ship's wreck, and takes off it what only the moment of the explosion shows.</summary>
public sealed class DestroyedShipPart : Component
{
    public SceneObject[] destroyOnExplode = [];
    public Component[] desCompOnExplode = [];

    /// <summary>The piece has just been torn off.</summary>
    public void PostExplode() => Run(Strip());

    IEnumerator<Wait> Strip()
    {
        yield return Wait.Frame;
        foreach (var thing in destroyOnExplode)
            thing?.Destroy();
        foreach (var component in desCompOnExplode)
            Host.Remove(component);
    }
}
