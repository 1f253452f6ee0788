namespace Torvane;

/// <summary>Heals the weakest part of a boss with a beam.</summary>
public class WKHealer : WKEnemy
{
    const float BeamLife = 0.1f;           // seconds that a spark of the beam flies, for each unit of its way

    public WKBossController targetShip;
    public Transform healingToolContainer; // turns to that part
    public Particles healingTool;
    public WKBaseModule targetModule;
    public float healingRate = 0.01f;      // of its full health, a second
    public float acTarcDelay = 2;          // seconds between two searches
    public float curAcTarcdelay = -1;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (curAcTarcdelay > 0)
            curAcTarcdelay -= Time.Delta;
        else
        {
            curAcTarcdelay = acTarcDelay;
            targetModule = AcquireTarget();
        }
        // It may have died since.
        if (targetModule is { isDead: false, hp: > 0 } && targetModule.hp < targetModule.maxHp)
            Heal();
        else
            StopHealing();
    }

    /// <summary>The one with the least of its health left, of those that live.</summary>
    public WKBaseModule AcquireTarget() => targetShip == null || GameManager.state != GameManager.State.Playing ? null
        : targetShip.childModules.Where(static part => part.hp > 0).MinBy(static part => part.hp / part.maxHp);

    public void StartHealing()
    {
        if (healingTool != null && !healingTool.IsEmitting)
            healingTool.Play();
    }

    public void StopHealing()
    {
        if (healingTool != null && healingTool.IsEmitting)
            healingTool.Stop();
    }

    void Heal()
    {
        targetModule.health = Math.Clamp(targetModule.hp + targetModule.maxHp * healingRate * Time.Delta, 0, targetModule.maxHp);
        StartHealing();
        var way = targetModule.centerPos - healingToolContainer.Position;
        healingToolContainer.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        if (healingTool != null)
            healingTool.Lifetime = BeamLife * way.Length();
    }
}
