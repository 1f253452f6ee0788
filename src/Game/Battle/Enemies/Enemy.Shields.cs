namespace Torvane;

/// <summary>The shield that comes and goes. While it is up, bullets end on it, and beams and areas do nothing.</summary>
public partial class Enemy
{
    const float ShieldOfMiniWave = 4, PaleShield = 0.156f;

    public bool isShield;                  // raises it again and again
    public float delayTimeShield;          // seconds up, and seconds down
    public float delayDisableShield;       // seconds that it is up, just once; 0 is the cycle
    public SceneObject objShield;
    public Animator animatorShield;
    public SpriteRenderer sprShield;
    public bool protectByShield;           // it is up

    protected Routine corShield;

    /// <summary>Some stages of the daily challenge allow no shields.</summary>
    static bool MayShield => BattleMode.Current.May(EnemyTrick.Shield);

    /// <summary>A pale shield for as long as it flies in.</summary>
    public void SetShielProtecedEne(bool enable)
    {
        if (enable && !MayShield)
            return;
        if (animatorShield != null)
            animatorShield.On = !enable;
        if (sprShield != null)
            sprShield.Alpha = enable ? PaleShield : 1;
        ShowShield(enable);
    }

    public void enableShield()
    {
        if (MayShield)
            ShowShield(true);
    }

    public void disableShield() => ShowShield(false);

    /// <summary>Takes the shield down. A cycle goes on, and raises it again at its next turn.</summary>
    public void DisruptShield()
    {
        if (enemySpecial != null && enemySpecial.objShield != null)
            enemySpecial.objShield.SetActive(false);
        if (!isShield)
            return;
        ShowShield(false);
        WKEffectManager.PlayShieldDisruptEffect(VisualTransform.Position);
    }

    public static void BreakShield(SceneObject shieldObj)
    {
        var owner = shieldObj.InParents<Enemy>();
        if (owner != null)
            owner.DisruptShield();
    }

    void ShowShield(bool shown)
    {
        if (objShield != null)
            objShield.SetActive(shown);
        protectByShield = shown;
    }

    void StartShieldCycle()
    {
        Halt(corShield);
        corShield = Run(CycleShield());
    }

    IEnumerator<Wait> CycleShield()
    {
        do
        {
            if (!MayShield)
                yield break;
            yield return delayTimeShield;
            if (curEmpDur <= 0)
                ShowShield(true);
            yield return spawnEnemy is { isTrap: true } ? ShieldOfMiniWave
                : delayDisableShield > 0 ? delayDisableShield
                : delayTimeShield;
            ShowShield(false);
        }
        while (isShield && delayDisableShield <= 0);
    }
}
