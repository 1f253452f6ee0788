namespace Torvane;

/// <summary>The ship's shield of fire or ice, while the shield booster lasts.</summary>
public class WKElementalShield : Component
{
    const float Hot = 70, Cold = 30, EnemiesSlow = 10;

    public static WKElementalShield instance;

    public bool isActivated, activateOnEnabled;
    public Particles psShieldFire, psShieldIce;

    public void Activate(bool on)
    {
        var type = PlayerController.Instance.shieldType;
        var (isFire, isIce) = (on && type == ShieldType.Fire, on && type is not (ShieldType.Basic or ShieldType.Fire));
        // What it brings itself is kept away neither by the shield nor by the safety after a bomb or a new life.
        isActivated = false;
        var ship = Player.Instance;
        ship.temperature = ship._temperature = isFire ? Hot : isIce ? Cold : Player.TEMPERATURE_DEFAULT;
        isActivated = on;
        Switch(psShieldFire, isFire);
        Switch(psShieldIce, isIce);
        if (isIce)
            GameManager.Instance.SuperSlowAll(EnemiesSlow);

        static void Switch(Particles effect, bool isOn)
        {
            if (isOn)
                effect?.Play();
            else
                effect?.Stop();
        }
    }

    protected override void OnWake() => instance = this;

    protected override void OnEnabled()
    {
        if (activateOnEnabled)
            Activate(true);
    }

    protected override void OnDisabled()
    {
        if (isActivated && Player.Instance != null && PlayerController.Instance != null)
            Activate(false);
    }
}
