namespace Torvane;

public partial class Player
{
    public static float TEMP_BURNED_DMGMULT = 1;
    public static float[] relativeDpsSingle = new float[20];

    public TemperatureState tempState;
    public bool isElementalShieldOn;
    public Ship10Controller ship10Controller;
    public float evolve_currentActiveTime;

    public void ActiveSafeZone(float duration) { }

    public void WeakenBossSize(float invincibleDur) { }
}
