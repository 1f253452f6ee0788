namespace Torvane;

/// <summary>Ending enemies without a fight, where a wave has lasted too long.</summary>
public partial class GameManager
{
    public WKForceKillExplosion forceKillExplosion;

    /// <summary>Charges a blast that goes off around the ship and at what it is attached to, if anything.</summary>
    public void ForceKillExpode(Transform attachTo, Action onExplode)
    {
        if (forceKillExplosion == null && (forceKillExplosion = Content.Load("WK/ForceKillExplosion")?.Make<WKForceKillExplosion>()) == null)
            return;
        if (attachTo == null)
            forceKillExplosion.Transform.Position = Vector2.Zero;
        else
            forceKillExplosion.attachedEnemy = attachTo.Host.GetEnemy(true);
        if (forceKillExplosion.attacher != null)
            forceKillExplosion.attacher.target = attachTo;
        forceKillExplosion.Play(onExplode);
    }

    public void StopForceKillExplosion()
    {
        if (forceKillExplosion != null)
            forceKillExplosion.Stop();
    }

    public void ForceKillActiveEnemies()
    {
        foreach (var enemy in Scenes.FindAll<Enemy>())
            enemy.Des();
    }
}
