namespace Torvane;

/// <summary>The shield that comes and goes.</summary>
public partial class Enemy
{
    public bool isShield;                  // raises it again and again
    public float delayTimeShield;          // seconds up, and seconds down
    public float delayDisableShield;       // seconds that it is up just once; 0 is the cycle
    public SceneObject objShield;
    public Animator animatorShield;
    public SpriteRenderer sprShield;
    public bool protectByShield;           // it is up

    protected Wait waitDelayShield, waitDisableShield;

    /// <summary>A pale shield while it flies in.</summary>
    [StandIn]
    public void SetShielProtecedEne(bool enable) { }

    [StandIn]
    public void enableShield() { }

    [StandIn]
    public void disableShield() { }

    [StandIn]
    public void DisruptShield() { }

    [StandIn]
    public static void BreakShield(SceneObject shieldObj) { }
}
