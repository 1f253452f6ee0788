namespace Torvane;

/// <summary>Holds things that belong together, and goes when all of them have gone. One that holds bullets only hides, for its next use.</summary>
public sealed class BulletAutoRelease : Component
{
    /// <summary>It holds bullets.</summary>
    public bool bull;

    /// <summary>Those that keep it alive; none means all that hang on it.</summary>
    public SceneObject[] coreObjects = [];

    protected override void OnEnabled()
    {
        if (!bull)
            return;
        foreach (var child in Transform)
            child.Host.SetActive(true);
    }

    protected override void OnFrame()
    {
        if (bull && !IsAnyActive())
            Host.SetActive(false);
        if (bull || Transform.Count > 0)
            return;
        Transform.Parent?.Host.Get<LoadWaveHellMode>()?.StartWave();
        Host.Destroy();
    }

    bool IsAnyActive()
    {
        foreach (var thing in coreObjects)
            if (thing != null && thing.ActiveSelf)
                return true;
        if (coreObjects.Length == 0)
            foreach (var child in Transform)
                if (child.Host.ActiveSelf)
                    return true;
        return false;
    }
}
