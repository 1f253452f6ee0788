namespace Torvane;

/// <summary>Heat, cold, goo and poison on the ship.</summary>
public partial class Player
{
    public const float TEMPERATURE_DEFAULT = 50, TEMPERATURE_MAX = 100, TEMPERATURE_BURNED = 70, TEMPERATURE_CHILLED = 30, TEMPERATURE_MIN = 0;

    public static float gooPerSec = 0.15f, gooMaxShakeDec = 0.3f, gooShakeMult = 0.15f;

    public TemperatureState tempState;
    public float nextPoisonTime;                // poison does nothing until then
    public SceneObject frozenSpr;

    public static float TEMP_BURNED_DMGMULT => 1.66f;

    [StandIn]
    public float temperature { get; set; } = TEMPERATURE_DEFAULT;

    [StandIn]
    public float gooAmount { get; set; }

    [StandIn]
    public void AddGooInFrame(float delta, bool bypassLimit) { }

    [StandIn]
    public void Poisoned() { }

    [StandIn]
    public void HideFxPoison() { }

    /// <summary>It cannot move, and its weapon is frozen.</summary>
    public void BeFrozenMove() => Run(WaitRefreshMove());

    [StandIn]
    public void RefreshFrozenStatus()
    {
        if (playerCtrl.currentWKShipSkin != null)
            playerCtrl.currentWKShipSkin.SetSpeed(playerCtrl.isFrozen ? 0 : 1);
    }

    /// <summary>Back towards neutral, a little in each frame.</summary>
    [StandIn]
    void StepTemperature() { }

    /// <summary>What the hazards of a frame have gathered works late in it.</summary>
    [StandIn]
    void ApplyFrameTemperature() { }

    [StandIn]
    void ApplyFrameGoo() { }
}
