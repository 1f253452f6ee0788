namespace Torvane;

/// <summary>A charged blast that takes the player's ship with it.</summary>
[StandIn]
public partial class WKForceKillExplosion : Component
{
    public Enemy attachedEnemy;
    public WKAttachTransform attacher;

    public void Play(Action callback) => callback?.Invoke();

    public void Stop() { }
}
